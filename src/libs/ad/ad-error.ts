import type { NetError } from '../net/game-server-client.ts';
import { isObject } from '../utils/type-util.ts';

export const refusal = (errMsg: string, errCode = -1): NetError => ({ errCode, errMsg });

/** Hosts fail with a record, with a text or with nothing at all. */
export function adError(error: unknown, text: string): NetError {
  if (isObject(error)) return error as unknown as NetError;
  return refusal(error ? String(error) : text);
}
