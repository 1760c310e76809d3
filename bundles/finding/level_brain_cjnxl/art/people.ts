/** The guests of the inn, and those who are sent past their door. */
import { type Look, looks, type Motion, type PersonProps, person } from '#art';

type MotionList = PersonProps['animations'][string];

const robe = { clothes: 'robe', shoes: '#4b2c24' } satisfies Partial<Look>;

export const guests = {
  libai: {
    ...looks.man,
    ...robe,
    hair: 'bun',
    beard: undefined,
    moustache: 'goatee',
    colour: '#f4f8ff',
    trim: '#6fb6d8',
  },
  diaochan: { ...looks.girl, ...robe, hair: 'curtains', hairColour: '#2d2320', colour: '#f08ab4', trim: '#ffe08a' },
  dasheng: {
    ...looks.man,
    ...robe,
    skin: '#e0a56c',
    hair: 'spiky',
    hairColour: '#9c5a24',
    beard: 'full',
    hat: 'crown',
    hatColour: '#ffd34d',
    colour: '#ffc23c',
    trim: '#d8382f',
  },
  xiaoqiao: { ...looks.girl, ...robe, rearHair: 'pigtails', colour: '#7cc8ee', trim: '#ffffff' },
  gaoqiqiang: {
    ...looks.man,
    clothes: 'apron',
    colour: '#3f7fb0',
    trim: '#e8eef4',
    trousers: '#37477a',
    shoes: '#ee5f5b',
  },
  caiwenji: { ...looks.woman, ...robe, rearHair: 'ponytail', colour: '#5cbf8a', trim: '#fff3c0', trousers: '#f4ead8' },
} satisfies Record<string, Look>;
export type Guest = keyof typeof guests;

const lady: Look = { ...looks.girl, ...robe, hair: 'fringe', colour: '#b69ae6', trim: '#ffffff' };
const ladies = {
  daiji01: { hat: 'bow', hatColour: '#ff5a7a', colour: '#ff8a5c', trim: '#ffe08a' },
  daiji03: { hat: 'headscarf', hatColour: '#d8283c', colour: '#d8283c', trim: '#ffd34d' },
  daiji04: { rearHair: 'neck', hair: 'curtains', glasses: 'dark', clothes: 'fur', colour: '#8a5f4a', trim: '#ffffff' },
} satisfies Record<string, Partial<Look>>;

const gent: Look = { ...looks.boy, ...robe, colour: '#5f9fe0', trim: '#ffffff' };
const gents = {
  daiji05: { hat: 'judge', beard: 'long', colour: '#6a3f8f', trim: '#ffd34d' },
  daiji07: {
    hair: 'bald',
    hairColour: '#f1c3a5',
    hat: 'crown',
    hatColour: '#ffd34d',
    colour: '#f08a3c',
    trim: '#ffe08a',
  },
  daiji08: { hat: 'crown', hatColour: '#dfe6ee', colour: '#c8324a', trim: '#2d2320' },
  daiji09: { hat: 'helmet', hatColour: '#a8382e', moustache: 'twirl', colour: '#e0a52c', trim: '#8a2a1c' },
} satisfies Record<string, Partial<Look>>;

export const looksOf = { lady: { daiji02: {}, ...ladies }, gent: { daiji06: {}, ...gents } };
export const passers = { lady, gent };

const flower: Motion = { holds: { art: 'hibiscus', size: 17, at: [0, 4] } };
const spear: Motion = { holds: { art: 'trident-emblem', size: 40, at: [0, 12] } };
/** Whoever holds something holds it on the way too. */
const poses = (held: Record<string, Motion>) => (names: string[]) =>
  Object.fromEntries(
    names.flatMap(name => {
      const rest: Motion[] = held[name] ? [held[name]] : [];
      const standing: MotionList = ['ease', 'glad', ...rest];
      return [
        [name, standing],
        [`${name}_zou`, ['walk', 'happy', ...rest] as MotionList],
      ];
    }),
  );

const guest = (look: Look, animations: Record<string, MotionList>) => person({ look, height: 240, animations });

export const people = {
  lady: person({
    look: lady,
    height: 236,
    skins: ladies,
    animations: poses({ daiji01: flower })(Object.keys(looksOf.lady)),
  }),
  gent: person({
    look: gent,
    height: 246,
    skins: gents,
    animations: poses({ daiji08: spear })(Object.keys(looksOf.gent)),
  }),

  libai: guest(guests.libai, {
    shuohua: ['talkHappy', { holds: { art: 'sake', size: 20, at: [0, 4] } }],
    daiji01: ['gulp', { holds: { art: 'sake', size: 20, at: [0, 4] } }],
    daiji02: 'bow',
    daiji03: ['boast', 'loving'],
  }),
  diaochan: guest(guests.diaochan, {
    shuohua: 'talk',
    daiji01: ['folded', 'cross'],
    daiji02: ['clap', 'loving'],
    daiji03: ['idle', 'loving'],
  }),
  dasheng: guest(guests.dasheng, {
    shuohua: 'talkHappy',
    daiji01: 'coverEars',
    daiji02: 'wave',
    daiji03: ['idle', 'loving'],
    daiji04: 'lookAbout',
    jingli: 'bow',
  }),
  xiaoqiao: guest(guests.xiaoqiao, { shuohua: 'talkHappy', daiji01: 'wave', daiji02: ['cheer', 'loving'] }),
  gaoqiqiang: guest(guests.gaoqiqiang, {
    shuohua: ['talkHappy', { holds: { art: 'fish', size: 30, at: [0, 4] } }],
    daiji02: ['ease', { holds: { art: 'fish', size: 30, at: [0, 4] } }],
    daiji01: ['kneel', 'pleading'],
  }),
  caiwenji: guest(guests.caiwenji, {
    shuohua: 'talk',
    daiji01: ['idle', 'sad', { pose: { arms: ['belly'] }, holds: { art: 'banjo', size: 40, at: [-6, 4] } }],
    daiji02: ['cheer', 'loving'],
  }),
};
