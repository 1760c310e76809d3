/** The timers of one component. They stand still while it is off, and go with it. */
import type { Component } from './component.ts';
import { reportError } from './events.ts';

export type Callback = (seconds: number) => void;

interface Timer {
  callback: Callback;
  interval: number;
  /** Calls left after the next one. */
  repeat: number;
  wait: number;
  live: boolean;
  /** The frame in which it was set: it begins to run with the next. */
  born: number;
  /** Game time since the last call. */
  elapsed: number;
}

/** Sums of frame times fall a hair short of round numbers; a timer must not lose a frame to that. */
const HAIR = 1e-6;

/** Components that have timers; the loop walks these alone. */
export const ticking = new Set<Component>();

let frame = 0;

export function beginFrame(): void {
  frame += 1;
}

export class TimerList {
  private timers: Timer[] = [];

  constructor(private readonly owner: Component) {}

  add(callback: Callback, interval: number, repeat: number, delay: number): void {
    if (!this.owner.isValid) return;
    this.remove(callback);
    this.timers.push({ callback, interval, repeat, wait: delay, live: true, born: frame, elapsed: 0 });
    ticking.add(this.owner);
  }

  remove(callback: Callback): void {
    this.drop(timer => timer.callback === callback);
  }

  clear(): void {
    this.drop(() => true);
  }

  private drop(gone: (timer: Timer) => boolean): void {
    if (!this.timers.length) return;
    this.timers = this.timers.filter(timer => {
      if (gone(timer)) timer.live = false;
      return timer.live;
    });
    if (!this.timers.length) ticking.delete(this.owner);
  }

  /** Each timer fires at most once a frame; a timer that an earlier callback cancelled does not fire. */
  tick(seconds: number): void {
    for (const timer of this.timers) {
      if (!timer.live || timer.born === frame || !this.owner.isRunning) continue;
      timer.wait -= seconds;
      timer.elapsed += seconds;
      if (timer.wait > HAIR) continue;
      this.fire(timer);
    }
  }

  private fire(timer: Timer): void {
    const elapsed = timer.elapsed;
    timer.elapsed = 0;
    if (timer.repeat <= 0) this.drop(other => other === timer);
    else {
      timer.repeat -= 1;
      // The rest of the frame counts towards the next call, but missed calls are not made up for.
      timer.wait = Math.max(timer.wait + timer.interval, 0);
    }
    try {
      timer.callback.call(this.owner, elapsed);
    } catch (error) {
      reportError(error);
    }
  }
}
