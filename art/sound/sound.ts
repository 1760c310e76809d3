/**
 * Sounds written down as text. A declaration carries everything that shapes its sound, voice and recipe included,
 * so that its JSON is a key under which the made sound can be kept.
 */
import { named } from '../unknown-name.ts';
import { cast, type Speaker, type Voice } from './cast.ts';
import { type EffectName, effects, type Recipe } from './effects.ts';
import { type Mood, type MoodName, moods } from './moods.ts';
import type { Song } from './song.ts';

/** A line spoken in Mandarin. */
export interface Line {
  kind: 'line';
  text: string;
  speaker: Speaker;
  speed: number;
  pitch: number;
  seconds?: number;
  /** The speaker's own, for the synthesiser. */
  voice: Voice;
}

export interface Effect {
  kind: 'effect';
  recipe: Recipe;
  /** Repeats without a gap; its end would else fade out. */
  loop: boolean;
}

/** A piece of music that repeats without a gap. */
export interface Tune {
  kind: 'tune';
  mood: Mood;
  seed: number;
  seconds: number;
  /** In eighths, see `readScore`; it has its own length. Without one the melody follows from the seed. */
  melody?: string[];
}

export type Sound = Line | Effect | Tune | Song;

export interface SayOptions {
  /** 1 is the speaker's own pace, 1.3 is hurried. */
  speed?: number;
  /** 1 is the speaker's own pitch, 1.2 is excited, 0.9 is grave. */
  pitch?: number;
  /** How long it may last: the recorded voice fits its pace to that. */
  seconds?: number;
}

/** `say('girl', '快看那里')` */
export function say(speaker: Speaker, text: string, { speed = 1, pitch = 1, seconds }: SayOptions = {}): Line {
  const own = named('speaker', cast, speaker);
  const voice = { ...own, speed: own.speed * speed, pitch: own.pitch * pitch };
  return { kind: 'line', text, speaker, speed, pitch, seconds, voice };
}

export interface EffectOptions {
  /** 1 leaves the recipe's pitch, 2 is an octave up. */
  pitch?: number;
  /** 1 leaves the recipe's pace, 2 is twice as long. */
  stretch?: number;
  loop?: boolean;
}

/** `effect('tap')`, or a recipe of one's own. */
export function effect(
  recipe: EffectName | Recipe,
  { pitch = 1, stretch = 1, loop = false }: EffectOptions = {},
): Effect {
  const own = typeof recipe === 'string' ? named<Recipe>('effect', effects, recipe) : recipe;
  return { kind: 'effect', recipe: { ...own, layers: own.layers.map(layer => vary(layer, pitch, stretch)) }, loop };
}

function vary(layer: Recipe['layers'][number], pitch: number, stretch: number): Recipe['layers'][number] {
  const glide = (hertz: number | number[]) => (typeof hertz === 'number' ? hertz * pitch : hertz.map(h => h * pitch));
  return {
    ...layer,
    seconds: layer.seconds * stretch,
    ...(layer.at !== undefined && { at: layer.at * stretch }),
    ...(layer.pitch !== undefined && { pitch: glide(layer.pitch) }),
    ...(layer.filter && { filter: { ...layer.filter, hertz: glide(layer.filter.hertz) } }),
    ...(layer.repeat && { repeat: { ...layer.repeat, every: layer.repeat.every * stretch } }),
  };
}

export interface TuneOptions {
  mood: MoodName;
  seed?: number;
  seconds?: number;
  melody?: string[];
}

/** `tune({ mood: 'cosy', seed: 7 })`: another seed is another melody of the same mood. */
export function tune({ mood, seed = 1, seconds = 30, melody }: TuneOptions): Tune {
  return { kind: 'tune', mood: named('mood', moods, mood), seed, seconds, melody };
}
