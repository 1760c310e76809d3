/** A named-event hub: listeners are called in the order they were added, on the spot. */
// biome-ignore lint/suspicious/noExplicitAny: listeners of different events take different arguments
export type Listener = (...args: any[]) => void;

interface Entry {
  listener: Listener;
  target: unknown;
  once: boolean;
  live: boolean;
}

export class Events {
  private entries = new Map<string | number, Entry[]>();

  /** Registering the same listener and target for one event twice leaves one registration. */
  on(event: string | number, listener: Listener, target?: unknown): void {
    this.add(event, listener, target, false);
  }

  once(event: string | number, listener: Listener, target?: unknown): void {
    this.add(event, listener, target, true);
  }

  private add(event: string | number, listener: Listener, target: unknown, once: boolean): void {
    const list = this.entries.get(event) ?? [];
    if (list.some(entry => entry.listener === listener && entry.target === target)) return;
    // Lists are replaced, never changed, so that an emit under way keeps walking its own.
    this.entries.set(event, [...list, { listener, target, once, live: true }]);
  }

  /** Without a listener, every listener of the event goes; without a target, that listener for any target. */
  off(event: string | number, listener?: Listener, target?: unknown): void {
    this.removeWhere(
      event,
      entry => (!listener || entry.listener === listener) && (target === undefined || entry.target === target),
    );
  }

  /** Removes every listener that was registered for the target. */
  targetOff(target: unknown): void {
    for (const event of [...this.entries.keys()]) this.removeWhere(event, entry => entry.target === target);
  }

  has(event: string | number): boolean {
    return this.entries.has(event);
  }

  emit(event: string | number, ...args: unknown[]): void {
    for (const entry of this.entries.get(event) ?? []) {
      if (!entry.live) continue;
      if (entry.once) this.removeWhere(event, other => other === entry);
      try {
        entry.listener.apply(entry.target, args);
      } catch (error) {
        reportError(error);
      }
    }
  }

  private removeWhere(event: string | number, gone: (entry: Entry) => boolean): void {
    const kept = (this.entries.get(event) ?? []).filter(entry => {
      if (gone(entry)) entry.live = false;
      return entry.live;
    });
    if (kept.length) this.entries.set(event, kept);
    else this.entries.delete(event);
  }
}

type ErrorReporter = (error: unknown) => void;
let reporter: ErrorReporter = error => console.error(error);

/** Where errors of handlers, hooks and timers go: one handler's fault ends that call alone. */
export function reportError(error: unknown): void {
  reporter(error);
}

/** Tests and the play driver collect errors through this; the previous reporter is returned. */
export function setErrorReporter(next: ErrorReporter): ErrorReporter {
  const previous = reporter;
  reporter = next;
  return previous;
}
