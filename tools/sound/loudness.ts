/** One loudness over all sounds, measured as broadcasters do: weighted like the ear, pauses left out. */
import { equalise, Filter } from './filter.ts';
import { amplify, RATE } from './samples.ts';

const BLOCK = 0.4;
const PEAK = 0.89;

/** In LUFS. A sound shorter than a block counts with the energy that it has within half a block. */
export function loudness(samples: Float32Array): number {
  const heard = equalise(samples.slice(), new Filter('highShelf', 1681, 0.71, 4), new Filter('high', 38, 0.5));
  const powers = blockPowers(heard);
  const audible = powers.filter(power => decibels(power) > -70);
  if (!audible.length) return -Infinity;
  const gate = decibels(mean(audible)) - 10;
  return decibels(mean(audible.filter(power => decibels(power) > gate)));
}

const decibels = (power: number) => -0.691 + 10 * Math.log10(power);
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

function blockPowers(samples: Float32Array): number[] {
  const length = Math.round(BLOCK * RATE);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + length <= samples.length; start += length / 4) {
    const block = samples.subarray(start, start + length);
    const energy = block.reduce((sum, x) => sum + x * x, 0);
    powers.push(energy / Math.max(block.length, length / 2));
  }
  return powers;
}

/** Brings the sound to the wished loudness in place; peaks bend softly instead of clipping. */
export function level(samples: Float32Array, lufs: number): Float32Array {
  amplify(samples, 10 ** ((lufs - loudness(samples)) / 20));
  return limit(samples);
}

/** Turns the loudness down around each peak that is too high: 4 ms ahead of it, and slowly up again after it. */
function limit(samples: Float32Array): Float32Array {
  const ahead = Math.round(0.004 * RATE);
  const wanted = new Float32Array(samples.length + ahead).fill(1);
  for (let i = 0; i < samples.length; i++) {
    const gain = Math.min(1, PEAK / Math.abs(samples[i] || 1e-9));
    if (gain < 1) for (let j = Math.max(0, i - ahead); j <= i; j++) wanted[j] = Math.min(wanted[j], gain);
  }
  const release = 1 - Math.exp(-1 / (0.06 * RATE));
  let gain = 1;
  let sum = ahead;
  const recent = new Float32Array(ahead).fill(1);
  for (let i = 0; i < samples.length; i++) {
    gain = Math.min(wanted[i], gain + (1 - gain) * release);
    // The mean over the time ahead turns each sudden step into a ramp that has arrived when the peak comes.
    sum += gain - recent[i % ahead];
    recent[i % ahead] = gain;
    samples[i] *= Math.min(1, sum / ahead);
  }
  return samples;
}
