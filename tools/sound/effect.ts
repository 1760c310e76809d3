/** Plays the recipes of small sounds. */
import { type Effect, type Layer, type Recorded, recorded } from '#art/sound/index';
import { type Random, seededRandom } from '#engine/random';
import { equalise, Filter } from './filter.ts';
import { openOrchestra, type Play } from './orchestra.ts';
import { inRoom } from './room.ts';
import { along, fade, foldTail, mix, RATE, silence, trim } from './samples.ts';
import { source } from './source.ts';

export async function makeEffect({ recipe, loop }: Effect): Promise<Float32Array> {
  const random = seededRandom(recipe.layers.length);
  const play = recipe.layers.some(isRecorded) ? await openOrchestra() : null;
  const turn = Math.max(...recipe.layers.map(turnOf));
  const layers = loop
    ? recipe.layers.map(layer => (layer.seconds === turn ? overlapping(layer) : layer))
    : recipe.layers;
  const dry = silence(Math.max(...layers.map(endOf)) + 0.1);
  for (const layer of layers) playLayer(layer, dry, random, play);
  // What no phone's speaker gives would only take room from the rest.
  const wet = inRoom(equalise(dry, new Filter('high', 70)), recipe.room ?? 0);
  return loop ? foldTail(wet, turn) : fade(trim(wet), 0.002, 0.03);
}

const endOf = ({ at = 0, seconds, repeat }: Sounding) => at + seconds + (repeat ? repeat.times * repeat.every : 0);

/** When a layer begins anew in a looping effect: after a series, the pause behind its last sound counts too. */
const turnOf = ({ at = 0, seconds, repeat }: Layer) => (repeat ? repeat.times * repeat.every : at + seconds);

/** Seconds in which a lasting sound such as wind passes over into its next turn. */
const OVERLAP = 0.4;

/** In place of its own beginning and end it gets a part that sounds together with the next turn. */
const overlapping = (layer: Layer): Sounding => ({ ...layer, seconds: layer.seconds + OVERLAP, shape: 'overlap' });

type Sounding = Omit<Layer, 'shape'> & { shape?: Layer['shape'] | 'overlap' };

function playLayer(layer: Sounding, into: Float32Array, random: Random, play: Play | null): void {
  const { times, every, uneven = 0 } = layer.repeat ?? { times: 1, every: 0 };
  for (let i = 0; i < times; i++) {
    const differ = (share = 1) => 1 + (random() * 2 - 1) * uneven * share;
    const at = (layer.at ?? 0) + every * (i + (differ() - 1) * 0.5);
    mix(into, playOnce(layer, differ(0.5), random, play), Math.max(0, at), (layer.loudness ?? 1) * differ());
  }
}

const isRecorded = ({ source }: { source: string }) => (recorded as readonly string[]).includes(source);

/** The stretch that the layer wants, higher or lower. */
function recording({ source, seconds, pitch: hertz = 262 }: Sounding, detune: number, play: Play): Float32Array {
  const pitch = Math.round(69 + 12 * Math.log2((along(hertz, 0) * detune) / 440));
  const sound = play({ player: source as Recorded, pitch, seconds });
  return sound.slice(0, Math.round(seconds * RATE));
}

function playOnce(layer: Sounding, pitch: number, random: Random, play: Play | null): Float32Array {
  const samples = play && isRecorded(layer) ? recording(layer, pitch, play) : source(layer, pitch, random);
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
function envelope({ attack = 0.004, seconds, shape = 'fall' }: Sounding, time: number, share: number): number {
  const rise = time < attack ? Math.sin((time / attack) * (Math.PI / 2)) ** 2 : 1;
  const end = Math.min(1, (1 - share) * 12);
  if (shape === 'overlap') return Math.sin(Math.min(1, time / OVERLAP, (seconds - time) / OVERLAP) * (Math.PI / 2));
  if (shape === 'swell') return share * share * end;
  if (shape === 'hold') return rise * Math.min(1, (seconds - time) / Math.min(0.25 * seconds, 0.5));
  const fallen = Math.max(0, time - attack) / Math.max(0.001, seconds - attack);
  return rise * Math.exp(-4.5 * fallen) * end;
}
