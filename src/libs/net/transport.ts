import { clock } from '#engine/clock';

/** One HTTP exchange. Rejects when no whole answer arrives in time. */
export interface Exchange {
  url: string;
  method: string;
  headers?: Record<string, string>;
  body?: string;
  /** Milliseconds. */
  timeout: number;
  binary?: boolean;
  /** Not what the browser remembers of an earlier answer. */
  isFresh?: boolean;
}

export interface Reply {
  status: number;
  content: string | ArrayBuffer;
}

export async function exchange({ url, method, headers, body, timeout, binary, isFresh }: Exchange): Promise<Reply> {
  const abort = new AbortController();
  const timer = clock.setTimeout(() => abort.abort(), timeout);
  try {
    const response = await fetch(url, {
      method,
      headers,
      body,
      signal: abort.signal,
      ...(isFresh && { cache: 'no-store' }),
    });
    return { status: response.status, content: binary ? await response.arrayBuffer() : await response.text() };
  } finally {
    clock.clear(timer);
  }
}
