/** Seventeen relatives. Who belongs together looks alike: red curls, round glasses, hair that stands on end. */
import { type Look, looks, type MotionName, person, type SkeletonSource } from '#art';
import { family } from '../family.ts';

const red = '#a8502a';
const glasses = { glasses: 'round', hairColour: '#33291f' } as const;
const blond = '#d9a441';

interface Relative {
  look: Look;
  /** How he sits there. */
  feels: MotionName;
}

export const relatives: Record<string, Relative> = {
  1: {
    look: { ...looks.child, hair: 'curls', hairColour: red, colour: '#5fae7c', trim: '#fff1d6' },
    feels: 'proud',
  },
  2: {
    look: { ...looks.littleGirl, hairColour: red, colour: '#8fcf9f', shoes: '#3f8f6a' },
    feels: 'glad',
  },
  3: {
    look: { ...looks.child, hair: 'curls', hairColour: red, clothes: 'overalls', colour: '#fff1d6', trim: '#3f8f6a' },
    feels: 'happy',
  },
  4: { look: looks.oldMan, feels: 'content' },
  5: { look: looks.grandma, feels: 'happy' },
  6: { look: looks.littleGirl, feels: 'happy' },
  7: { look: { ...looks.mother, hairColour: '#5a3424' }, feels: 'nervous' },
  8: { look: { ...looks.father, colour: '#f2a33a', trim: '#fff4dc' }, feels: 'glad' },
  9: { look: { ...looks.auntie, hairColour: red, colour: '#3f8f6a' }, feels: 'shy' },
  10: {
    look: { ...looks.clerk, build: 'lanky', hair: 'curls', hairColour: red, glasses: undefined },
    feels: 'afraid',
  },
  11: {
    look: { ...looks.student, ...glasses, colour: '#8d6be0', trousers: '#8d6be0' },
    feels: 'wink',
  },
  12: { look: { ...looks.boss, ...glasses }, feels: 'proud' },
  13: {
    look: { ...looks.teacher, ...glasses, build: 'stout', colour: '#7a5bb0', trousers: '#5c4a8e' },
    feels: 'content',
  },
  14: {
    look: {
      ...looks.waitress,
      hairColour: blond,
      clothes: 'jumper',
      colour: '#6fc0d8',
      trim: '#ffffff',
      trousers: '#48617e',
    },
    feels: 'nervous',
  },
  15: {
    look: { ...looks.child, hair: 'spiky', hairColour: blond, colour: '#6fc0d8', trim: '#ffffff' },
    feels: 'glad',
  },
  16: { look: { ...looks.tenant, hairColour: blond, colour: '#4f8fd0' }, feels: 'wondering' },
  17: { look: { ...looks.child, colour: '#f9a13e', trim: '#fff1d6' }, feels: 'pleading' },
};

const seated = (name: string, { look, feels }: Relative): SkeletonSource =>
  person({
    look,
    height: family[name]!.height,
    shadow: false,
    animations: {
      daiji: ['sit', feels],
      shuohua: ['sit', 'talk'],
      xiao: ['sit', 'happy'],
      jing: ['sit', 'shocked'],
    },
  });

export const people = Object.fromEntries(Object.entries(relatives).map(([name, one]) => [name, seated(name, one)]));
