/** What browsers and Node have in common. */
import type { Device, LoadedFile, Reply, Request, Socket, SocketListeners, UnderWay } from '../device.ts';

/**
 * `run` starts at once, not when `result` is awaited. After `abort` the signal makes a fetch or
 * read under way reject, and `result` with it.
 */
function underWay<Result>(run: (signal: AbortSignal) => Promise<Result>): UnderWay<Result> {
  const ending = new AbortController();
  return { result: run(ending.signal), abort: () => ending.abort() };
}

/**
 * Hands over each part as it comes, with its offset: parts of 100 and 50 bytes arrive at 0 and
 * 100. The same arrays make up the file in the end, so `arrived` must not change them.
 */
const download = (url: string, arrived: (part: Uint8Array, at: number) => void) =>
  underWay<{ status: number; file: LoadedFile }>(async signal => {
    const { status, headers, body } = await fetch(url, { signal });
    const parts: BlobPart[] = [];
    const reader = body?.getReader();
    // An answer without a body has no reader: the loop is skipped and the file is empty.
    for (let at = 0; reader; ) {
      const { done, value } = await reader.read();
      if (done) break;
      arrived(value, at);
      at += value.length;
      parts.push(value);
    }
    // The status is left to the caller: a 404 settles just like a 200, and only a failed or
    // aborted transfer rejects.
    return { status, file: new Blob(parts, { type: headers.get('content-type') ?? '' }) };
  });

const request = ({ url, binary, isFresh, ...options }: Request): UnderWay<Reply> =>
  underWay(async signal => {
    const response = await fetch(url, { ...options, signal, ...(isFresh && { cache: 'no-store' }) });
    return { status: response.status, content: binary ? await response.arrayBuffer() : await response.text() };
  });

function openSocket(url: string, { opened, received, closed, failed }: SocketListeners): Socket {
  const socket = new WebSocket(url);
  socket.onopen = opened;
  socket.onmessage = ({ data }) => received(String(data));
  socket.onclose = closed;
  socket.onerror = failed;
  return {
    get isOpen() {
      return socket.readyState === WebSocket.OPEN;
    },
    send: text => socket.send(text),
    close: () => socket.close(),
  };
}

export const network = { download, request, openSocket } satisfies Partial<Device>;
