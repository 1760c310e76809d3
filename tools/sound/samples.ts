/** Sound as plain arrays of samples, one channel, all at one rate. */

/** Samples a second; enough for all that a phone's speaker gives. */
export const RATE = 32000;

export const silence = (seconds: number): Float32Array => new Float32Array(Math.max(1, Math.round(seconds * RATE)));

/** Adds a sound to a longer one; what reaches past its end is lost. */
export function mix(into: Float32Array, sound: Float32Array, at = 0, gain = 1): void {
  const start = Math.round(at * RATE);
  const end = Math.min(sound.length, into.length - start);
  for (let i = Math.max(0, -start); i < end; i++) into[start + i] += sound[i] * gain;
}

export function amplify(samples: Float32Array, gain: number): Float32Array {
  for (let i = 0; i < samples.length; i++) samples[i] *= gain;
  return samples;
}

/** Softens both ends in place. */
export function fade(samples: Float32Array, secondsIn: number, secondsOut: number): Float32Array {
  const fadeIn = Math.min(samples.length, Math.round(secondsIn * RATE));
  const fadeOut = Math.min(samples.length, Math.round(secondsOut * RATE));
  for (let i = 0; i < fadeIn; i++) samples[i] *= Math.sin((i / fadeIn) * (Math.PI / 2)) ** 2;
  for (let i = 0; i < fadeOut; i++) samples[samples.length - 1 - i] *= Math.sin((i / fadeOut) * (Math.PI / 2)) ** 2;
  return samples;
}

/** Lays what sounds on after `seconds` over the beginning, so that the piece can follow itself without a gap. */
export function foldTail(samples: Float32Array, seconds: number): Float32Array {
  const length = Math.round(seconds * RATE);
  const folded = samples.slice(0, length);
  for (let i = length; i < samples.length; i++) folded[i % length] += samples[i];
  return folded;
}

/** Cuts the silence off both ends, leaving a breath of it. */
export function trim(samples: Float32Array, threshold = 0.004, left = 0.01): Float32Array {
  const peak = samples.reduce((max, x) => Math.max(max, Math.abs(x)), 0);
  const loud = (x: number) => Math.abs(x) > peak * threshold;
  const first = samples.findIndex(loud);
  let last = samples.length - 1;
  while (last > first && !loud(samples[last])) last--;
  const margin = Math.round(left * RATE);
  return samples.slice(Math.max(0, first - margin), last + 1 + margin);
}

/** The value of a glide at a share (0 to 1) of its course; its points lie evenly. */
export function along(glide: number | number[], share: number): number {
  if (typeof glide === 'number') return glide;
  const place = Math.min(Math.max(share, 0), 1) * (glide.length - 1);
  const index = Math.min(Math.floor(place), glide.length - 2);
  // Pitches are heard as ratios, so they glide as ratios.
  return glide.length === 1 ? glide[0] : glide[index] * (glide[index + 1] / glide[index]) ** (place - index);
}

/** Brings samples to our rate from one that is `ratio` times as high. */
export function resample(samples: Float32Array, ratio: number): Float32Array {
  const cutoff = Math.min(1, 1 / ratio) * 0.95;
  const reach = Math.ceil(16 / cutoff);
  const kernel = lowPass(cutoff, reach);
  return new Float32Array(Math.floor(samples.length / ratio)).map((_, i) => {
    const centre = i * ratio;
    const from = Math.max(0, Math.ceil(centre - reach));
    const to = Math.min(samples.length - 1, Math.floor(centre + reach));
    let sum = 0;
    for (let j = from; j <= to; j++) sum += samples[j] * kernel[Math.round(Math.abs(j - centre) * FINE)];
    return sum;
  });
}

/** Steps of the filter's table in one sample. */
const FINE = 1024;

/** One side of a windowed low-pass filter. */
function lowPass(cutoff: number, reach: number): Float32Array {
  return new Float32Array(reach * FINE + 1).map((_, i) => {
    const x = i / FINE;
    const window = 0.5 + 0.5 * Math.cos((Math.PI * x) / reach);
    return window * cutoff * (x === 0 ? 1 : Math.sin(Math.PI * x * cutoff) / (Math.PI * x * cutoff));
  });
}
