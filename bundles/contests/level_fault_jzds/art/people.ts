import { type Look, looks, type Motion, person } from '#art';

const HEIGHT = 680;

/** It owns the tea house, and has never lost a game. */
export const landlord: Look = {
  ...looks.boss,
  build: 'plump',
  animal: 'cat',
  skin: '#f5a94e',
  hair: 'bald',
  moustache: undefined,
  clothes: 'suit',
  colour: '#3f5f57',
  trim: '#ffd36b',
};

const tile = { art: 'mahjong-red-dragon', size: 17, at: [0, 5] } as const;

/** The blow comes first: the drum has sounded already. */
const slap: Motion = {
  once: true,
  steps: [
    [0, { arms: ['belly', 'open'], stretch: -0.05, at: [0, -1], face: 'calling' }],
    [0.12, { arms: [64, 84, 'open'], stretch: 0.03, face: 'glad' }, 'quadOut'],
    [0.3, { arms: ['belly'], face: 'glad' }],
  ],
};

const take: Motion = {
  once: true,
  holds: tile,
  steps: [
    [0, { left: ['belly'], right: [92, 50, 'fist'], stretch: 0.03, face: 'surprised', look: [0.4, 0.5] }],
    [0.1, { left: ['belly'], right: [124, 36, 'fist'], stretch: 0.04, face: 'surprised', look: [0.4, 0.8] }, 'backOut'],
    [0.4, { left: ['belly'], right: [112, 44, 'fist'], face: 'glad', look: [0.4, 0.6] }],
  ],
};

const grab: Motion = {
  once: true,
  holds: { art: 'fish', size: 20, at: [2, 0] },
  steps: [
    [0, { left: ['hip', 'fist'], right: [88, 4, 'fist'], lean: 12, turn: 0.9, face: 'furious' }],
    [0.14, { left: ['hip', 'fist'], right: [104, 20, 'fist'], lean: 2, turn: 0.6, face: 'proud' }, 'backOut'],
    [0.4, { left: ['hip', 'fist'], right: [96, 34, 'fist'], face: 'proud' }],
  ],
};

const put = (hand: 'left' | 'right'): Motion => {
  const other = hand === 'left' ? 'right' : 'left';
  return {
    once: true,
    holds: { ...tile, hand, at: [0, 0] },
    steps: [
      [0, { [hand]: ['middle', 'fist'], [other]: [40, 80, 'open'], stretch: -0.04, tilt: 7, face: 'happy' }],
      [0.14, { [hand]: ['belly', 'fist'], [other]: [28, 70, 'open'], tilt: 3, face: 'happy' }, 'backOut'],
      [0.3, { arms: ['belly'], face: 'happy' }],
    ],
  };
};

const steal: Motion = {
  once: true,
  holds: { art: 'fish', size: 22, at: [0, 3] },
  steps: [
    [0, { right: [40, 20, 'fist'], face: 'sly' }],
    [0.16, { right: ['mouth', 'fist'], tilt: -12, look: [0, 0.6], face: 'glad' }, 'backOut'],
    [0.2, { right: ['mouth', 'fist'], tilt: -6, face: 'munching' }],
    [0.2, { right: ['mouth', 'fist'], tilt: -10, face: 'munching' }],
    [0.3, { right: ['belly'], left: ['belly'], face: 'content' }],
  ],
};

export const people = {
  grandma: person({
    look: 'grandma',
    height: HEIGHT,
    facing: 'right',
    shadow: false,
    animations: {
      daiji: {
        pose: { arms: ['belly'], face: 'serious' },
        steps: [
          [0.53, { tilt: -2 }],
          [0.53, { tilt: 3, at: [0, -0.6] }],
        ],
      },
      pai: slap,
      na1: take,
      zhuo: grab,
      fang: put('right'),
      fang2: put('left'),
      xiao: 'cheer',
      ku: 'facepalm',
      shuohua: 'talk',
    },
  }),
  landlord: person({
    look: landlord,
    height: HEIGHT - 40,
    facing: 'left',
    shadow: false,
    animations: {
      daiji: {
        pose: { arms: ['chest', 'fist'], face: 'sly' },
        steps: [
          [0.53, { tilt: 3 }],
          [0.53, { tilt: -4, at: [0, -0.6] }],
        ],
      },
      jing: {
        once: true,
        steps: [
          [0, { arms: [60, 90, 'open'], stretch: 0.06, face: 'shocked' }],
          [0.4, { arms: ['chest', 'fist'], face: 'cross' }],
        ],
      },
      shuohua: ['talk', 'sly'],
      tou: steal,
      xiao: ['laugh', 'happy'],
      ku: 'cry',
    },
  }),
  aunt: person({
    look: 'auntie',
    height: 500,
    shadow: false,
    animations: { daiji: ['idle', 'glad'], shuohua: 'talkHappy' },
  }),
  oldMan: person({
    look: 'oldMan',
    height: 500,
    shadow: false,
    animations: { daiji: 'idle', shuohua: 'talkHappy' },
  }),
};
