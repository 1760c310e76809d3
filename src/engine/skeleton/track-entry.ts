import { Events } from '../events.ts';
import type { Animation } from './rig.ts';

/**
 * One play of an animation. Emits "complete" with itself at the end of a single play and of every round, and "event"
 * with the name of each moment that the animation names. Once another play has taken its place it stays silent.
 */
export class TrackEntry extends Events {
  /** Seconds since the start of the present round. */
  time = 0;
  completions = 0;
  /** A single play has come to its end and holds its last pose. */
  isDone = false;
  /** What the figure is to do after it, for whoever interrupts it; "" when that is not known. */
  follower = '';

  private isReplaced = false;
  private nextEvent = 0;

  constructor(
    readonly animation: Animation,
    readonly loop: boolean,
  ) {
    super();
  }

  get name(): string {
    return this.animation.name;
  }

  replace(): void {
    this.isReplaced = true;
  }

  advance(seconds: number): void {
    if (this.isDone) return;
    const length = this.animation.seconds;
    this.time += seconds;
    while (!this.isReplaced) {
      this.announceEvents();
      // Sums of frame times fall a hair short of round numbers.
      if (this.isReplaced || this.time < length - 1e-6) return;
      this.completions += 1;
      this.isDone = !this.loop || length <= 0;
      this.time = this.isDone ? length : Math.max(0, this.time - length);
      this.nextEvent = 0;
      this.emit('complete', this);
      if (this.isDone) return;
    }
  }

  private announceEvents(): void {
    const { events } = this.animation;
    while (!this.isReplaced && this.nextEvent < events.length && events[this.nextEvent]![0] <= this.time + 1e-6) {
      this.emit('event', events[this.nextEvent++]![1]);
    }
  }
}
