/** Two-pole filters after the well-known audio equaliser formulas. */
import { RATE } from './samples.ts';

export type FilterKind = 'low' | 'high' | 'band' | 'peak' | 'lowShelf' | 'highShelf';

/**
 * The last two inputs and outputs stay in the object, so one filter belongs to one run of samples,
 * fed in order. A second sound sent through the same instance would begin with the ringing of the
 * first.
 */
export class Filter {
  private b0 = 1;
  private b1 = 0;
  private b2 = 0;
  private a1 = 0;
  private a2 = 0;
  private x1 = 0;
  private x2 = 0;
  private y1 = 0;
  private y2 = 0;

  constructor(
    private kind: FilterKind,
    hertz: number,
    private q = Math.SQRT1_2,
    private decibels = 0,
  ) {
    this.tune(hertz);
  }

  /** Moves the filter; may be called while samples pass. */
  tune(hertz: number): void {
    // The cap keeps w at no more than 0.94 of pi, where its sine is still positive. Beyond pi
    // alpha would turn negative and the feedback would make the output swell without end.
    const w = (2 * Math.PI * Math.min(hertz, RATE * 0.47)) / RATE;
    const cos = Math.cos(w);
    const alpha = Math.sin(w) / (2 * this.q);
    // Only the peak and the shelves use this. It is the square root of the wanted boost, because
    // their formulas apply it twice: 4 decibels give 1.26 here and 1.26 * 1.26 = 1.58 in the
    // sound.
    const gain = 10 ** (this.decibels / 40);
    const [b0, b1, b2, a0, a1, a2] = coefficients(this.kind, cos, alpha, gain);
    this.b0 = b0 / a0;
    this.b1 = b1 / a0;
    this.b2 = b2 / a0;
    this.a1 = a1 / a0;
    this.a2 = a2 / a0;
  }

  next(x: number): number {
    const y = this.b0 * x + this.b1 * this.x1 + this.b2 * this.x2 - this.a1 * this.y1 - this.a2 * this.y2;
    // The older values move first; the other way round both places would hold the newest one.
    this.x2 = this.x1;
    this.x1 = x;
    this.y2 = this.y1;
    this.y1 = y;
    return y;
  }
}

type Coefficients = [b0: number, b1: number, b2: number, a0: number, a1: number, a2: number];

function coefficients(kind: FilterKind, cos: number, alpha: number, gain: number): Coefficients {
  const slope = 2 * Math.sqrt(gain) * alpha;
  const up = gain + 1;
  const down = gain - 1;
  switch (kind) {
    case 'low':
      return [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha];
    case 'high':
      return [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha];
    case 'band':
      return [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha];
    case 'peak':
      return [1 + alpha * gain, -2 * cos, 1 - alpha * gain, 1 + alpha / gain, -2 * cos, 1 - alpha / gain];
    case 'lowShelf':
      return [
        gain * (up - down * cos + slope),
        2 * gain * (down - up * cos),
        gain * (up - down * cos - slope),
        up + down * cos + slope,
        -2 * (down + up * cos),
        up + down * cos - slope,
      ];
    case 'highShelf':
      return [
        gain * (up + down * cos + slope),
        -2 * gain * (down + up * cos),
        gain * (up + down * cos - slope),
        up - down * cos + slope,
        2 * (down - up * cos),
        up - down * cos - slope,
      ];
  }
}

/** Sends the samples through the filters, one after the other, in place. */
export function equalise(samples: Float32Array, ...filters: Filter[]): Float32Array {
  // Overwrites the caller's array, so whoever still needs the raw samples passes a copy, as
  // loudness does.
  for (const filter of filters) for (let i = 0; i < samples.length; i++) samples[i] = filter.next(samples[i]);
  return samples;
}
