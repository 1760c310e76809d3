interface Analytics {
  onEvent?(eventId: string, label: null, values: Record<string, unknown>): void;
}

/** Hands events to the outside analytics object, where the host loads one. */
export class TDSDK {
  static onEvent(eventId: string, values: Record<string, unknown>): void {
    (globalThis as { TDAPP?: Analytics }).TDAPP?.onEvent?.(eventId, null, values);
  }
}
