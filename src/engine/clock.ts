/**
 * Wall-clock time, time that only goes forward, and plain timers, which run on while the game is paused.
 *
 * Everything that waits or looks at the time asks here, so that the play driver can let time pass at once.
 */
import { device } from '#device';
import { reportError } from './events.ts';

interface PlainTimer {
  due: number;
  every: number;
  callback: () => void;
}

/** Browsers fire at once what is to wait longer. */
const LONGEST_SLEEP = 2 ** 31 - 1;

class Clock {
  /** What was let pass beyond real time. */
  private ahead = 0;
  private frozen: { date: number; uptime: number } | null = null;
  private serial = 0;
  private readonly timers = new Map<number, PlainTimer>();
  private wake: ReturnType<typeof setTimeout> | undefined;

  /** Milliseconds since the epoch, as the player has set the device: it can jump, in either direction. */
  now(): number {
    return (this.frozen?.date ?? Date.now()) + this.ahead;
  }

  /** Milliseconds since some moment before the start, whatever the device's clock is set to. For lengths of time. */
  uptime(): number {
    return (this.frozen?.uptime ?? Math.floor(device.uptime())) + this.ahead;
  }

  setTimeout(callback: () => void, milliseconds = 0): number {
    return this.add(callback, milliseconds, 0);
  }

  /** A period that passes while the device sleeps is due once, and the next one begins then. */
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
    this.timers.set(id, { due: this.uptime() + Math.max(0, milliseconds || 0), every, callback });
    this.sleep();
    return id;
  }

  private sleep(): void {
    clearTimeout(this.wake);
    if (this.frozen || !this.timers.size) return;
    const wait = Math.min(...[...this.timers.values()].map(timer => timer.due)) - this.uptime();
    this.wake = setTimeout(() => this.fireDue(), Math.min(Math.max(0, wait), LONGEST_SLEEP));
  }

  /** In the order in which they fell due. A callback that throws ends no other. */
  private fireDue(): void {
    const now = this.uptime();
    const due = [...this.timers].filter(([, timer]) => timer.due <= now).sort(([, a], [, b]) => a.due - b.due);
    for (const [id, timer] of due) {
      if (!this.timers.has(id)) continue;
      const next = timer.due + timer.every;
      if (timer.every) timer.due = next > now ? next : now + timer.every;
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

  /** Real time tells nothing about the game's. */
  get isFrozen(): boolean {
    return !!this.frozen;
  }

  /** Stops real time: from now on only `advance` moves it. Another date is what a player does who sets the device. */
  freeze(date = this.now()): void {
    this.frozen = { date: date - this.ahead, uptime: this.uptime() - this.ahead };
    clearTimeout(this.wake);
  }

  unfreeze(): void {
    this.frozen = null;
    this.sleep();
  }

  /** Lets time pass at once. */
  advance(milliseconds: number): void {
    this.ahead += milliseconds;
    this.fireDue();
  }
}

export const clock = new Clock();
