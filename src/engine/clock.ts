/**
 * Wall-clock time and plain timers, which run on while the game is paused.
 *
 * Everything that waits or looks at the time asks here, so that the play driver can let time pass at once.
 */
import { reportError } from './events.ts';

interface PlainTimer {
  due: number;
  every: number;
  callback: () => void;
}

const realTime = (): number => Date.now();

class Clock {
  private ahead = 0;
  private frozenAt: number | null = null;
  private serial = 0;
  private readonly timers = new Map<number, PlainTimer>();
  private wake: ReturnType<typeof setTimeout> | undefined;

  /** Milliseconds since the epoch. */
  now(): number {
    return (this.frozenAt ?? realTime()) + this.ahead;
  }

  setTimeout(callback: () => void, milliseconds = 0): number {
    return this.add(callback, milliseconds, 0);
  }

  setInterval(callback: () => void, milliseconds: number): number {
    return this.add(callback, milliseconds, Math.max(1, milliseconds));
  }

  /** Ends a timer of either kind; an unknown or missing one is no fault. */
  clear(timer: number | null | undefined): void {
    if (timer) this.timers.delete(timer);
  }

  /** A promise of the same. */
  wait(milliseconds: number): Promise<void> {
    return new Promise(resolve => this.setTimeout(resolve, milliseconds));
  }

  private add(callback: () => void, milliseconds: number, every: number): number {
    const id = ++this.serial;
    this.timers.set(id, { due: this.now() + Math.max(0, milliseconds || 0), every, callback });
    this.sleep();
    return id;
  }

  private sleep(): void {
    clearTimeout(this.wake);
    if (this.frozenAt !== null || !this.timers.size) return;
    const next = Math.min(...[...this.timers.values()].map(timer => timer.due));
    this.wake = setTimeout(() => this.fireDue(), Math.max(0, next - this.now()));
  }

  /** In the order in which they fell due. A callback that throws ends no other. */
  private fireDue(): void {
    const now = this.now();
    const due = [...this.timers].filter(([, timer]) => timer.due <= now).sort(([, a], [, b]) => a.due - b.due);
    for (const [id, timer] of due) {
      if (!this.timers.has(id)) continue;
      if (timer.every) timer.due = Math.max(timer.due + timer.every, now + 1);
      else this.timers.delete(id);
      try {
        timer.callback();
      } catch (error) {
        reportError(error);
      }
    }
    this.sleep();
  }

  // ---- for tests and the play driver

  /** Stops real time: from now on only `advance` moves it. */
  freeze(at = this.now()): void {
    this.frozenAt = at;
    this.ahead = 0;
    clearTimeout(this.wake);
  }

  unfreeze(): void {
    this.frozenAt = null;
    this.sleep();
  }

  /** Lets time pass at once. */
  advance(milliseconds: number): void {
    this.ahead += milliseconds;
    this.fireDue();
  }
}

export const clock = new Clock();
