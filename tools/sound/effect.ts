/** Plays the recipes of small sounds. */
import type { Effect, Layer } from '#art/sound/index';
import { equalise, Filter } from './filter.ts';
import { type Random, seededRandom } from './random.ts';
import { inRoom } from './room.ts';
import { along, fade, foldTail, mix, RATE, silence, trim } from './samples.ts';
import { source } from './source.ts';

export function makeEffect({ recipe, loop }: Effect): Float32Array {
  const random = seededRandom(recipe.layers.length);
  const turn = Math.max(...recipe.layers.map(endOf));
  const dry = silence(turn + 0.1);
  for (const layer of recipe.layers) playLayer(layer, dry, random);
  // What no phone's speaker gives would only take room from the rest.
  const wet = inRoom(equalise(dry, new Filter('high', 70)), recipe.room ?? 0);
  return loop ? foldTail(wet, turn) : fade(trim(wet), 0.002, 0.03);
}

/** A repeated layer's turn ends with the pause after its last repeat. */
function endOf({ at = 0, seconds, repeat }: Layer): number {
  return at + (repeat ? Math.max(repeat.times * repeat.every, seconds) : seconds);
}

function playLayer(layer: Layer, into: Float32Array, random: Random): void {
  const { times, every, uneven = 0 } = layer.repeat ?? { times: 1, every: 0 };
  for (let i = 0; i < times; i++) {
    const differ = (share = 1) => 1 + (random() * 2 - 1) * uneven * share;
    const at = (layer.at ?? 0) + every * (i + (differ() - 1) * 0.5);
    mix(into, playOnce(layer, differ(0.5), random), Math.max(0, at), (layer.loudness ?? 1) * differ());
  }
}

export function playOnce(layer: Layer, pitch: number, random: Random): Float32Array {
  const samples = source(layer, pitch, random);
  const { filter, tremolo } = layer;
  const pass = filter && new Filter(filter.pass, along(filter.hertz, 0), filter.q);
  for (let i = 0; i < samples.length; i++) {
    const share = i / samples.length;
    if (pass) {
      if (i % 32 === 0) pass.tune(along(filter.hertz, share) * pitch);
      samples[i] = pass.next(samples[i]);
    }
    if (tremolo) samples[i] *= 1 - tremolo.depth * (0.5 - 0.5 * Math.cos((2 * Math.PI * tremolo.hertz * i) / RATE));
    samples[i] *= envelope(layer, i / RATE, share);
  }
  return samples;
}

/** Attacks are soft curves: a hard edge clicks. */
function envelope({ attack = 0.004, seconds, shape = 'fall' }: Layer, time: number, share: number): number {
  const rise = time < attack ? Math.sin((time / attack) * (Math.PI / 2)) ** 2 : 1;
  const end = Math.min(1, (1 - share) * 12);
  if (shape === 'swell') return share * share * end;
  if (shape === 'hold') return rise * Math.min(1, (seconds - time) / Math.min(0.25 * seconds, 0.5));
  const fallen = Math.max(0, time - attack) / Math.max(0.001, seconds - attack);
  return rise * Math.exp(-4.5 * fallen) * end;
}
