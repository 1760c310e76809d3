import { type Look, looks, type Motion, person } from '#art';

const HEIGHT = 410;

/** She only wanted to sweep the stage. */
export const sweeper: Look = {
  ...looks.student,
  hairColour: '#3a2520',
  rearHair: 'pigtails',
  clothes: 'overalls',
  colour: '#4f8fd0',
  trim: '#ffd36b',
  trousers: '#4f8fd0',
  shoes: '#ee5f5b',
};

const costume: Partial<Look> = {
  clothes: 'qipao',
  colour: '#e8463f',
  trim: '#ffd36b',
  trousers: undefined,
  socks: '#fff1e0',
};

const broom = { art: 'broom', size: 46, at: [0, -14], angle: -45 } as const;
const fan = { art: 'folding-hand-fan', size: 26, at: [0, 8] } as const;

/** Begins with its strongest moment: the drum sounds as the finger comes down. */
const sweep = (side: 1 | -1): Motion => ({
  once: true,
  holds: broom,
  steps: [
    [
      0,
      side > 0
        ? {
            turn: 0.8,
            lean: 13,
            tilt: 6,
            right: [58, 10, 'fist'],
            left: [-40, 30, 'fist'],
            leftLeg: [22, -40],
            face: 'happy',
          }
        : {
            turn: -0.8,
            lean: -13,
            tilt: -6,
            right: [-24, -30, 'fist'],
            left: [60, 40, 'open'],
            rightLeg: [22, -40],
            face: 'happy',
          },
    ],
    [
      0.12,
      side > 0
        ? { turn: 0.6, lean: 6, at: [0, 3], right: [44, 8, 'fist'], face: 'glad' }
        : { turn: -0.6, lean: -6, at: [0, 3], right: [-10, -20, 'fist'], face: 'glad' },
      'quadOut',
    ],
    [0.3, { turn: side * 0.4, right: [24, 0, 'fist'], face: 'glad' }],
  ],
});

const strike = (side: 'left' | 'right'): Motion => {
  const other = side === 'left' ? 'right' : 'left';
  const way = side === 'right' ? 1 : -1;
  return {
    once: true,
    holds: fan,
    steps: [
      [
        0,
        {
          [side]: [146, 18, 'fist'],
          [other]: ['hip', 'fist'],
          lean: 8 * way,
          tilt: -9 * way,
          at: [0, 5],
          [`${other}Leg`]: [26, -62],
          face: 'happy',
        },
      ],
      [
        0.14,
        {
          [side]: [128, 30, 'fist'],
          [other]: ['hip', 'fist'],
          lean: 5 * way,
          stretch: -0.04,
          legs: [9, -14],
          face: 'happy',
        },
        'quadIn',
      ],
      [0.3, { [side]: [70, 60, 'fist'], [other]: ['hip', 'fist'], face: 'glad' }],
    ],
  };
};

const slip = (holds: Motion['holds']): Motion => ({
  once: true,
  holds,
  steps: [
    [0, { lean: -18, tilt: -12, arms: [96, 30, 'open'], rightLeg: [52, -20], face: 'shocked' }],
    [0.2, { lean: 14, tilt: 10, arms: [80, 20, 'open'], leftLeg: [30, -30], face: 'afraid' }],
    [0.3, { face: 'awkward', arms: [30, 20] }, 'backOut'],
  ],
});

/** Comes running from behind the curtain, and cannot help dancing. */
const join = (from: number): Motion => ({
  once: true,
  steps: [
    [0, { aloft: true, at: [from, 0], turn: from < 0 ? 0.8 : -0.8, face: 'surprised', arms: [50, 80, 'fist'] }],
    [
      0.3,
      {
        aloft: true,
        at: [from / 2, 9],
        turn: from < 0 ? 0.8 : -0.8,
        face: 'glad',
        arms: [80, 60, 'open'],
        legs: [30, -50],
      },
      'linear',
    ],
    [0.3, { face: 'glad', arms: [70, 60, 'open'], stretch: -0.05, legs: [12, -22] }, 'quadIn'],
    [0.2, { face: 'happy', arms: [140, 20, 'open'], at: [0, 5] }, 'backOut'],
  ],
});

const groove = (first: 1 | -1): Motion => ({
  pose: { face: 'happy' },
  steps: [
    [0.2, { arms: [126, 30, 'fist'], lean: 7 * first, at: [first, 0], stretch: -0.03 }],
    [0.2, { arms: [100, 70, 'fist'], at: [0, 3] }],
    [0.2, { arms: [126, 30, 'fist'], lean: -7 * first, at: [-first, 0], stretch: -0.03 }],
    [0.2, { arms: [100, 70, 'fist'], at: [0, 3] }],
  ],
});

export const people = {
  sweeper: person({
    look: sweeper,
    height: HEIGHT,
    skins: { costume },
    animations: {
      daiji01: {
        holds: broom,
        pose: { turn: 0.5, left: ['hip', 'fist'], face: 'glad' },
        steps: [
          [0.4, { right: [22, -4, 'fist'], tilt: -4, lean: -2 }],
          [0.4, { right: [34, -10, 'fist'], tilt: 5, lean: 3, stretch: -0.02 }],
        ],
      },
      ce01: sweep(1),
      ce02: sweep(-1),
      ce03: slip(broom),
      daiji02: {
        holds: fan,
        pose: { left: ['hip', 'fist'], face: 'proud' },
        steps: [
          [0.4, { right: [40, 96, 'fist'], tilt: -4 }],
          [0.4, { right: [50, 88, 'fist'], tilt: 5, stretch: -0.02 }],
        ],
      },
      zheng01: strike('left'),
      zheng02: strike('right'),
      zheng03: slip(fan),
      shuohua: ['talk', 'nervous', { holds: broom }],
      gei: ['talkHappy', { holds: broom }],
    },
  }),
  guard: person({ look: 'guard', height: HEIGHT - 30, animations: { jin01: join(-70), daiji01: groove(1) } }),
  cook: person({ look: 'cook', height: HEIGHT - 30, animations: { jin02: join(70), daiji02: groove(-1) } }),
  manager: person({
    look: 'boss',
    height: HEIGHT - 20,
    animations: { daiji: 'headache', shuohua: 'talkAngry', kua: 'talkHappy', xiao: 'clap' },
  }),
  /** Comes when all is over. */
  star: person({
    look: {
      ...looks.girl,
      clothes: 'gown',
      colour: '#c9b6f2',
      trim: '#ffffff',
      hat: 'crown',
      hatColour: '#ffd36b',
      glasses: 'dark',
    },
    height: HEIGHT,
    animations: { daiji: 'proud', zou: ['walk', 'proud'], shuohua: ['talk', 'awkward'], sao: ['sweep', 'awkward'] },
  }),
};
