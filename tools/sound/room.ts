/** A small, soft room: parallel echoes of uneven lengths, blurred. */
import { Filter } from './filter.ts';
import { RATE } from './samples.ts';

const echoes = [0.0297, 0.0371, 0.0411, 0.0437, 0.0503, 0.0571];
const blurs = [0.0051, 0.0127, 0.0083];

/** The sound with the room's answer, which needs some time after it. `amount` 0 to 1 is its loudness and length. */
export function inRoom(samples: Float32Array, amount: number): Float32Array {
  // Without a room the caller gets its own array back, neither copied nor longer.
  if (amount === 0) return samples;
  const fadeSeconds = 0.35 + 1.6 * amount;
  const result = new Float32Array(samples.length + Math.round(fadeSeconds * 1.1 * RATE));
  const wet = new Float32Array(result.length);
  // Longer loops lose more in each round, so that all fall to a thousandth within fadeSeconds,
  // even before damping. An amount of 0.18 gives 0.638 seconds, and the loop of 0.0297 keeps 0.725
  // a round.
  for (const delay of echoes) addEchoes(samples, wet, delay, 10 ** ((-3 * delay) / fadeSeconds));
  for (const delay of blurs) blur(wet, delay);
  const low = new Filter('high', 180);
  for (let i = 0; i < result.length; i++) result[i] = (samples[i] ?? 0) + low.next(wet[i]) * amount * 0.3;
  return result;
}

function addEchoes(dry: Float32Array, wet: Float32Array, delay: number, feedback: number): void {
  const line = new Float32Array(Math.round(delay * RATE));
  let damped = 0;
  for (let i = 0, at = 0; i < wet.length; i++, at = (at + 1) % line.length) {
    const echo = line[at];
    // A running average dulls each round, so high tones die sooner than low ones.
    damped += (echo - damped) * 0.55;
    line[at] = (dry[i] ?? 0) + damped * feedback;
    wet[i] += echo;
  }
}

/**
 * An all-pass filter, in place: it smears echoes in time but keeps the balance of pitches. A lone
 * 1 becomes -0.6, then 0.64 and 0.384, one delay apart.
 */
function blur(samples: Float32Array, delay: number): void {
  const line = new Float32Array(Math.round(delay * RATE));
  for (let i = 0, at = 0; i < samples.length; i++, at = (at + 1) % line.length) {
    const old = line[at];
    const value = samples[i] + old * 0.6;
    line[at] = value;
    samples[i] = old - value * 0.6;
  }
}
