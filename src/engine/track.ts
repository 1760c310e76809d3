/** A number over time: keys, and between them easings. Ready for looking it up frame by frame. */
import { type Ease, easing } from './easing.ts';

/** Seconds, value, and the easing by which the value is reached from the key before. */
type Key = [seconds: number, value: number, easing?: string];

export class Track {
  private readonly eases: Ease[];
  /** Where the last look ended: time mostly moves on by a little. */
  private near = 0;

  constructor(private readonly keys: Key[]) {
    this.eases = keys.map(([, , ease]) => easing(ease as Parameters<typeof easing>[0]));
  }

  at(time: number): number {
    const { keys } = this;
    if (keys[this.near]![0] > time) this.near = 0;
    while (this.near < keys.length - 1 && keys[this.near + 1]![0] <= time) this.near += 1;
    const [start, from] = keys[this.near]!;
    const next = keys[this.near + 1];
    if (!next || time <= start) return from;
    return from + (next[1] - from) * this.eases[this.near + 1]!((time - start) / (next[0] - start));
  }
}
