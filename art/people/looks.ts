/** Who can be drawn: a look says what a person is made of, and any of it can be changed for a new one. */
import type { BuildName } from './build.ts';
import type { ClothesName } from './clothes.tsx';
import type { beards, frontHair, hats, moustaches, rearHair } from './hair.tsx';

/**
 * The required fields are enough for a whole person, and the optional ones add to it. Part names
 * are taken from the tables that draw them, so a look can ask only for hair, hats or clothes that
 * exist there.
 */
export interface Look {
  build: BuildName;
  skin: string;
  /**
   * Required, so a head without hair has to say so: oldMan is bald, and thief has none under the
   * beanie.
   */
  hair: keyof typeof frontHair;
  /** What hangs behind the shoulders. */
  rearHair?: keyof typeof rearHair;
  /**
   * Required even with bald or none; both looks of that kind still have a moustache or a beard.
   */
  hairColour: string;
  beard?: keyof typeof beards;
  moustache?: keyof typeof moustaches;
  hat?: keyof typeof hats;
  /**
   * Optional even with a hat: cook wears one and names no colour for it.
   */
  hatColour?: string;
  /**
   * One thing at a time before the eyes: a mask takes the place of glasses.
   */
  glasses?: 'round' | 'square' | 'dark' | 'mask';
  lashes?: boolean;
  cheeks?: boolean;
  wrinkles?: boolean;
  /**
   * In the table below, looks in a dress, gown or robe give no trousers, and all the others do.
   */
  clothes: ClothesName;
  colour: string;
  /** Collar, apron, tie or stripes. */
  trim?: string;
  /** Trousers; without them the legs are bare. */
  trousers?: string;
  /**
   * Without a colour for shoes, foot draws in the colour of the skin; ghost is the one look here
   * that leaves them out.
   */
  shoes?: string;
}

/**
 * Tones shared between looks: changing light recolours child, littleGirl, nurse, bride and student
 * together. A tone written out inside several looks, like the skin of boy, doctor and sleeper, has
 * to be changed in each of them.
 */
const light = '#f8d3b4';
const fair = '#f4c9a8';
const tanned = '#e8b48f';
/**
 * Hair from here on; the three above are skin.
 */
const black = '#2d2320';
const brown = '#4a2f21';
const silver = '#b9b6b4';

/**
 * The satisfies check refuses unknown parts and missing required fields, yet keeps the exact keys,
 * which LookName is made from. It also keeps each entry as narrow as it is written: ghost has no
 * trousers field at all in its type. Code that picks a look by a variable name and asks for
 * optional parts should treat it as a Look first.
 */
export const looks = {
  girl: { build: 'woman', skin: fair, hair: 'bangs', rearHair: 'long', hairColour: brown, lashes: true, cheeks: true, clothes: 'dress', colour: '#f0717d', trim: '#fff1e0', shoes: '#c9435a' },
  boy: { build: 'man', skin: '#f1c3a5', hair: 'parted', hairColour: black, clothes: 'jumper', colour: '#4f8fd0', trim: '#d5f0f9', trousers: '#3b4a6b', shoes: '#f4f0ea' },
  woman: { build: 'woman', skin: fair, hair: 'fringe', rearHair: 'shoulder', hairColour: '#3a2520', lashes: true, clothes: 'blouse', colour: '#fdf3e4', trim: '#8d6be0', trousers: '#5c4a8e', shoes: '#3d3260' },
  man: { build: 'man', skin: tanned, hair: 'short', hairColour: black, beard: 'stubble', clothes: 'shirt', colour: '#5fae7c', trim: '#4c9468', trousers: '#6b5443', shoes: '#3a2d27' },
  boss: { build: 'stout', skin: tanned, hair: 'parted', hairColour: '#3b3a40', moustache: 'twirl', clothes: 'suit', colour: '#4b5069', trim: '#d8434f', trousers: '#41465c', shoes: '#23252f' },
  oldMan: { build: 'man', skin: '#eebd9a', hair: 'bald', hairColour: '#e9e5e0', moustache: 'goatee', wrinkles: true, glasses: 'round', clothes: 'cardigan', colour: '#8a6f52', trim: '#f2e8d4', trousers: '#5f5a58', shoes: '#3e332c' },
  oldWoman: { build: 'woman', skin: '#f1c6a6', hair: 'bun', hairColour: silver, wrinkles: true, lashes: false, clothes: 'cardigan', colour: '#a8577e', trim: '#f7dfe6', trousers: '#59486a', shoes: '#3c2f48' },
  grandma: { build: 'stout', skin: '#f1c6a6', hair: 'curls', hairColour: '#d3cfcc', wrinkles: true, glasses: 'round', cheeks: true, clothes: 'apron', colour: '#c0668f', trim: '#fff1d6', trousers: '#5d5470', shoes: '#7a3f5c' },
  auntie: { build: 'stout', skin: fair, hair: 'curls', hairColour: '#6b3a26', lashes: true, clothes: 'blouse', colour: '#e05a6d', trim: '#ffd36b', trousers: '#3f3a52', shoes: '#a32f45' },
  child: { build: 'child', skin: light, hair: 'bowl', hairColour: black, cheeks: true, clothes: 'tee', colour: '#ffc23c', trim: '#ee5f5b', trousers: '#4fa3e3', shoes: '#ee5f5b' },
  littleGirl: { build: 'child', skin: light, hair: 'bangs', rearHair: 'pigtails', hairColour: '#5a3424', lashes: true, cheeks: true, clothes: 'dress', colour: '#f9a13e', trim: '#fff1d6', shoes: '#d8653b' },
  doctor: { build: 'man', skin: '#f1c3a5', hair: 'parted', hairColour: '#4b3a31', glasses: 'square', clothes: 'coat', colour: '#ffffff', trim: '#6fc0d8', trousers: '#48617e', shoes: '#2c3a4d' },
  nurse: { build: 'woman', skin: light, hair: 'fringe', rearHair: 'neck', hairColour: '#5a3424', hat: 'nurse', hatColour: '#ee5f5b', lashes: true, cheeks: true, clothes: 'dress', colour: '#a9d8ea', trim: '#ffffff', shoes: '#ffffff' },
  teacher: { build: 'woman', skin: fair, hair: 'bun', hairColour: '#3a2520', lashes: true, glasses: 'square', clothes: 'suit', colour: '#3f7f86', trim: '#f4b942', trousers: '#35656c', shoes: '#27464b' },
  policeman: { build: 'man', skin: tanned, hair: 'short', hairColour: black, hat: 'police', hatColour: '#34508a', clothes: 'uniform', colour: '#5f8fd6', trim: '#24355f', trousers: '#2b3c68', shoes: '#1d2233' },
  guard: { build: 'stout', skin: tanned, hair: 'short', hairColour: black, hat: 'cap', hatColour: '#39424f', clothes: 'uniform', colour: '#6d7a8c', trim: '#39424f', trousers: '#39424f', shoes: '#1f242c' },
  worker: { build: 'man', skin: '#dca67f', hair: 'short', hairColour: black, hat: 'helmet', hatColour: '#ffc23c', beard: 'stubble', clothes: 'vest', colour: '#5c7fae', trim: '#ff8a3a', trousers: '#46597a', shoes: '#6b4a2d' },
  cook: { build: 'stout', skin: fair, hair: 'short', hairColour: black, hat: 'chef', moustache: 'twirl', clothes: 'apron', colour: '#ffffff', trim: '#ee5f5b', trousers: '#4c4c58', shoes: '#2f2f38' },
  thief: { build: 'man', skin: '#e6b491', hair: 'none', hairColour: black, hat: 'beanie', hatColour: '#3a3d4c', glasses: 'mask', beard: 'stubble', clothes: 'stripes', colour: '#f2efe8', trim: '#3a3d4c', trousers: '#3a3d4c', shoes: '#1f212a' },
  ghost: { build: 'woman', skin: '#dfeaf2', hair: 'fringe', rearHair: 'long', hairColour: '#1f2130', lashes: true, clothes: 'robe', colour: '#f4f7fb', trim: '#c3d2e3' },
  sleeper: { build: 'man', skin: '#f1c3a5', hair: 'spiky', hairColour: brown, clothes: 'pyjamas', colour: '#8fb8e8', trim: '#ffffff', trousers: '#8fb8e8', shoes: '#f3d9a4' },
  bride: { build: 'woman', skin: light, hair: 'bun', hairColour: '#3a2520', hat: 'crown', hatColour: '#ffd36b', lashes: true, cheeks: true, clothes: 'gown', colour: '#fffaf4', trim: '#f4d9de', shoes: '#ffffff' },
  student: { build: 'woman', skin: light, hair: 'fringe', rearHair: 'ponytail', hairColour: black, lashes: true, cheeks: true, clothes: 'tracksuit', colour: '#3f77c8', trim: '#ffffff', trousers: '#3f77c8', shoes: '#ffffff' },
} satisfies Record<string, Look>;

/**
 * Grows with the table: a new entry can be named at once, and removing or renaming one turns its
 * typed uses into type errors.
 */
export type LookName = keyof typeof looks;
