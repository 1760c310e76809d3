/** Everybody twice: as the street knows them, and in costume. The face stays the same. */
import { type Look, looks, type Motion, type MotionName, person } from '#art';
import { neighbours } from '../neighbours.ts';

interface Part {
  everyday: Look;
  costume: Partial<Look>;
  /** A posture first, then a mood, and what is held. */
  does: (MotionName | Motion)[];
}

const gold = '#f0b429';
const ink = '#33303c';
const official = { clothes: 'official', hat: 'official', hatColour: '#34406b', shoes: ink } as const;
const maid = { clothes: 'robe', hat: 'knots', trim: '#fff1d6', shoes: '#c9435a' } as const;

export const parts: Record<string, Part> = {
  yz: {
    everyday: { ...looks.teacher, colour: '#f0717d', trim: '#fff1e0' },
    costume: { clothes: 'official', hat: 'judge', hatColour: '#3a2a4c', colour: gold, trim: '#d8433f', shoes: ink },
    does: ['sit', 'proud'],
  },
  zh: {
    everyday: looks.auntie,
    costume: { clothes: 'robe', hat: 'crown', hatColour: '#ffd36b', colour: '#c8344e', trim: gold, shoes: gold },
    does: ['handsUp', 'glad'],
  },
  cy: {
    everyday: {
      ...looks.man,
      clothes: 'stripes',
      colour: '#ffffff',
      trim: '#3f6fb0',
      hat: 'cap',
      hatColour: '#f4f7fb',
    },
    costume: { ...official, colour: '#4a5f8c', trim: '#c9d6e8' },
    does: ['ease', 'happy'],
  },
  wlnl: {
    everyday: {
      ...looks.student,
      clothes: 'vest',
      colour: '#d8433f',
      trim: gold,
      hat: 'headscarf',
      hatColour: '#d8433f',
    },
    costume: { clothes: 'uniform', hat: 'official', hatColour: '#8a2f3c', colour: '#a83a44', trim: '#5f2430' },
    does: ['hips', 'serious', { holds: { art: 'dagger', size: 30, angle: 0, at: [4, 10] } }],
  },
  fh: {
    everyday: looks.courier,
    costume: { ...official, colour: '#c98a2c', trim: '#fff1d6' },
    does: ['hold', 'glad', { holds: { art: 'package', size: 26 } }],
  },
  lf: {
    everyday: {
      ...looks.listener,
      hair: 'spiky',
      hairColour: '#8d5bd0',
      hat: undefined,
      clothes: 'apron',
      colour: '#f4f0ea',
      trim: ink,
    },
    costume: { ...official, hat: undefined, colour: '#3f8f8a', trim: '#c9efe6' },
    does: ['chat', 'wink', { holds: { art: 'scissors', size: 18, at: [3, 6] } }],
  },
  ry: {
    everyday: looks.waitress,
    costume: { ...maid, colour: '#f49ab0' },
    does: ['serve', 'glad', { holds: { art: 'bubble-tea', size: 22, at: [0, 6] } }],
  },
  xyz: {
    everyday: looks.handyman,
    costume: { clothes: 'bathrobe', hat: 'headscarf', hatColour: '#8a6f52', colour: '#b58a5c', trim: '#8a6238' },
    does: ['chat', 'content', { holds: { art: 'hammer', size: 24, at: [4, 8] } }],
  },
  rmm: {
    everyday: looks.cleaner,
    costume: { clothes: 'robe', hat: 'bow', hatColour: '#8d5bd0', colour: '#6d5a9a', trim: '#d9c9f0', shoes: ink },
    does: ['folded', 'cross'],
  },
  wag: {
    everyday: looks.oldMan,
    costume: {
      clothes: 'official',
      hat: 'official',
      hatColour: '#9a6a1c',
      colour: '#d99a2b',
      trim: '#fff1d6',
      shoes: ink,
    },
    does: ['behindBack', 'content'],
  },
  ygf: {
    everyday: looks.cook,
    costume: { clothes: 'official', colour: '#8fae5f', trim: '#fff6e4', shoes: ink },
    does: ['serve', 'happy'],
  },
  fek: {
    everyday: looks.doctor,
    costume: { ...official, colour: '#4c9468', trim: '#d5f0df' },
    does: ['idea', 'glad'],
  },
  xzw: {
    everyday: { ...looks.littleGirl, hair: 'fringe', glasses: 'round' },
    costume: { clothes: 'official', hat: 'scholar', hatColour: ink, colour: '#d8433f', trim: gold, shoes: ink },
    does: ['hips', 'proud'],
  },
  fcs: {
    everyday: looks.boss,
    costume: { clothes: 'official', hat: 'official', hatColour: '#5a3470', colour: '#7a4fa0', trim: gold, shoes: ink },
    does: ['pocket', 'greedy'],
  },
};

export const people = Object.fromEntries(
  Object.entries(parts).map(([name, { everyday, costume, does }]) => [
    name,
    person({
      look: { ...everyday, ...costume },
      height: neighbours[name]!.height,
      animations: {
        daiji: does,
        shuohua: [does[0]!, 'talk', ...does.slice(2)],
        pao: 'run',
        zou: 'walk',
        zuo: ['sit', 'content'],
        zuoshuo: ['sit', 'talk'],
      },
    }),
  ]),
);
