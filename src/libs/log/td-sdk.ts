import { callSafely } from '../core/settle.ts';

interface Analytics {
  onEvent?(eventId: string, label: null, values: Record<string, unknown>): void;
}

/** Hands events to the outside analytics object, where the host loads one. */
export class TDSDK {
  static onEvent(eventId: string, values: Record<string, unknown>): void {
    callSafely(() => (globalThis as { TDAPP?: Analytics }).TDAPP?.onEvent?.(eventId, null, values));
  }
}
