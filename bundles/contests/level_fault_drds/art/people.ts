import { type Look, looks, type Motion, type PersonProps, person } from '#art';

export const dreamer: Look = {
  ...looks.girl,
  clothes: 'pyjamas',
  colour: '#ffc2d4',
  trim: '#ffffff',
  trousers: '#ffc2d4',
  shoes: '#ffffff',
};

/** Everybody who was right by day. */
export const rivals = {
  role01: { look: looks.auntie, holds: 'rose' },
  role02: { look: looks.landlord, holds: 'shopping-bags' },
  role03: { look: looks.boss, holds: 'alarm-clock' },
  role04: { look: looks.grandma, holds: 'folding-hand-fan' },
  role05: { look: { ...looks.man, clothes: 'undershirt', colour: '#ffd84d' }, holds: 'stopwatch' },
  role06: { look: looks.richLady, holds: 'lollipop' },
  role07: { look: looks.seller, holds: 'megaphone' },
  role08: { look: looks.father, holds: 'purse' },
  role09: { look: looks.tenant },
  role10: { look: looks.mother, holds: 'cooking' },
} satisfies Record<string, { look: Look; holds?: PersonProps['holds'] }>;

/** A pillow, from behind the head. */
const hurl: Motion = {
  once: true,
  steps: [
    [0, { face: 'cross' }],
    [0.18, { arms: [158, 24, 'fist'], lean: -12, stretch: 0.04, face: 'cross' }, 'quadOut'],
    [0.1, { arms: [84, 8, 'open'], lean: 15, stretch: -0.03, face: 'furious' }, 'quadIn'],
    [0.3, { arms: [60, 20, 'open'], lean: 8, face: 'proud' }],
  ],
  events: { hit: 0.28 },
};

/** Off the ground, and away. */
const blown: Motion = {
  pose: { face: 'shocked', arms: [130, 20, 'open'], legs: [40, -30], lean: -14 },
  seconds: 1,
};

const rival = ({ look, holds }: Pick<PersonProps, 'look' | 'holds'>) =>
  person({
    look,
    holds,
    height: 340,
    facing: 'left',
    animations: {
      idle: ['idle', 'sly'],
      shuohua: 'talkAngry',
      flash: hurl,
      hit: blown,
      bao: ['loving', { pose: { arms: [70, 50, 'open'] } }],
    },
  });

export const people = {
  dreamer: person({
    look: dreamer,
    height: 340,
    facing: 'right',
    animations: {
      idle: ['idle', 'glad'],
      qifu: ['idle', 'tearful'],
      shuohua: 'talkHappy',
      atk: hurl,
      hit: 'hit',
      shui: ['lie', { pose: { face: 'asleep' } }],
      qi: ['stamp'],
    },
  }),
  ...Object.fromEntries(Object.entries(rivals).map(([name, one]) => [name, rival(one)])),
};
