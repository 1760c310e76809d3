/** What a voice passes on its way to the ear. */
import type { Voice } from '#art/sound/index';
import { equalise, Filter } from './filter.ts';
import { inRoom } from './room.ts';
import { RATE } from './samples.ts';

/** A second, softer voice that wanders a few milliseconds behind takes the buzz out of a made one. */
export function chorus(samples: Float32Array, share = 0.22, milliseconds = 11): Float32Array {
  return samples.map((x, i) => {
    const wander = 0.7 * Math.sin((2 * Math.PI * 0.9 * i) / RATE);
    const behind = i - ((milliseconds + wander) / 1000) * RATE;
    const index = Math.floor(behind);
    const part = behind - index;
    return x + share * ((samples[index] ?? 0) * (1 - part) + (samples[index + 1] ?? 0) * part);
  });
}

const ring = (samples: Float32Array, hertz: number, depth: number) =>
  samples.map((x, i) => x * (1 - depth + depth * Math.sin((2 * Math.PI * hertz * i) / RATE)));

export const comeThrough: Record<NonNullable<Voice['through']>, (samples: Float32Array) => Float32Array> = {
  phone(samples) {
    const narrow = () => [new Filter('high', 420, 0.9), new Filter('low', 3100, 0.9)];
    const pressed = equalise(samples, ...narrow()).map(x => Math.tanh(x * 4) / 4);
    return equalise(pressed, ...narrow());
  },
  robot: samples => inRoom(chorus(ring(samples, 47, 0.35), 0.6, 7), 0.1),
  // More of either, and nobody understands the words.
  grave: samples => inRoom(ring(samples, 6, 0.12), 0.3),
  hall: samples => inRoom(samples, 0.22),
};
