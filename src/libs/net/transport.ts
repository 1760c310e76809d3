import { device } from '#device';
import { clock } from '#engine/clock';
import type { Reply, Request } from '#engine/device/device';

export type { Reply };

export interface Exchange extends Request {
  /** Milliseconds. */
  timeout: number;
}

/** One HTTP exchange. Rejects when no whole answer arrives in time. */
export async function exchange({ timeout, ...request }: Exchange): Promise<Reply> {
  const { result, abort } = device.request(request);
  const timer = clock.setTimeout(abort, timeout);
  try {
    return await result;
  } finally {
    clock.clear(timer);
  }
}
