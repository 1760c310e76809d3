/**
 * Small scenes without words. Each prepares itself, happens, and leaves something behind: the body goes back before it
 * goes forward, the face knows it first, and nobody stops dead.
 */
import type { Motion } from './motions.ts';
import type { ArmPose, Pose } from './pose.ts';
import type { Step } from './timeline.ts';

const heavy: Pose = { arms: ['belly', 'fist'], lean: -7, look: [0, 0.1], face: 'hurt', turn: 0.5 };

/** Hands on either side of the head. */
const lathering: [ArmPose, ArmPose] = [
  [142, 46, 'open'],
  [148, 62, 'open'],
];

/** Both knees in front of the chest, seen a little from the side. */
export const crouched: Pose = {
  turn: 0.6,
  lean: 12,
  rightLeg: [92, -146],
  leftLeg: [-76, 132],
  legsInFront: true,
};

export const acting = {
  // ---- what a body tells while nothing happens; neighbours in a crowd take different ones
  ease: { pose: { left: ['hip', 'fist'], right: [13, -10], lean: -1.5, tilt: 3, rightLeg: [9, -4] } },
  pocket: { pose: { right: [24, -44], left: [14, -6], lean: 1.5, tilt: -4, leftLeg: [8, -4] } },
  chat: { pose: { right: [34, 76, 'open'], left: [12, -12], tilt: 5, lean: 1, leftLeg: [6, 0] } },
  doubt: { pose: { right: ['chin'], left: ['belly'], tilt: -6, lean: -2, face: 'suspicious' } },
  sulk: { pose: { left: ['chest'], right: ['belly'], turn: -0.6, tilt: -5, look: [-0.4, 0.6], face: 'cross' } },

  // ---- thinking
  scratchHead: {
    pose: { face: 'puzzled', left: ['hip', 'fist'], look: [0.4, 0.6] },
    steps: [
      [0.5, { right: [146, 44, 'open'], tilt: 6 }],
      [0.13, { right: [142, 54, 'fist'], tilt: 9 }],
      [0.13, { right: [146, 44, 'open'], tilt: 6 }],
      [0.13, { right: [142, 54, 'fist'], tilt: 9 }],
      [0.9, { right: [146, 44, 'open'], tilt: 4, look: [-0.5, 0.6] }],
    ],
  },
  idea: {
    once: true,
    steps: [
      [0, { right: ['chin', 'fist'], left: ['belly'], tilt: 7, look: [0.5, 0.5], face: 'thinking' }],
      [0.7, { right: ['chin', 'fist'], left: ['belly'], tilt: -4, look: [-0.5, 0.6], face: 'thinking' }],
      [0.16, { right: ['chest', 'fist'], left: ['belly'], stretch: -0.06, face: 'surprised', legs: [6, -10] }],
      [0.2, { right: [140, 26, 'point'], stretch: 0.05, at: [0, 2], face: 'glad' }, 'backOut'],
      [0.8, { right: [134, 32, 'point'], tilt: 3, face: 'glad' }],
    ],
    events: { idea: 0.86 },
  },
  lookAbout: {
    pose: { face: 'wondering' },
    steps: [
      [0.4, { look: [-1, 0], turn: -0.4, lean: -3, arms: [14, 10] }],
      [0.7, { look: [-1, 0.2], turn: -0.4, lean: -3, arms: [14, 10] }],
      [0.4, { look: [1, 0], turn: 0.4, lean: 3, arms: [14, 10] }],
      [0.7, { look: [1, 0.2], turn: 0.4, lean: 3, arms: [14, 10] }],
    ],
  },
  shrug: {
    once: true,
    steps: [
      [0, { face: 'puzzled' }],
      [0.2, { arms: [12, 20], stretch: -0.03, face: 'puzzled' }],
      [0.24, { arms: [40, 96, 'open'], stretch: 0.03, tilt: 9, look: [0, 0.3], face: 'awkward' }, 'backOut'],
      [0.9, { arms: [38, 100, 'open'], stretch: 0.02, tilt: 10, face: 'awkward' }],
      [0.3, { face: 'puzzled' }],
    ],
  },
  facepalm: {
    once: true,
    steps: [
      [0, { face: 'serious' }],
      [0.3, { right: [64, 70, 'open'], lean: -4, tilt: -6, look: [0, 0.4], face: 'serious' }],
      [
        0.14,
        { right: ['forehead', 'open'], left: ['hip', 'fist'], tilt: 8, look: [0, -0.8], face: 'content' },
        'quadIn',
      ],
      [1.2, { right: ['forehead', 'open'], left: ['hip', 'fist'], tilt: 5, look: [0, -1], lean: 2, face: 'content' }],
    ],
    events: { hit: 0.44 },
  },

  // ---- strong feelings
  dazed: {
    pose: { face: 'dazed' },
    steps: [
      [1.1, { arms: [5, 4], lean: -2, tilt: -5 }],
      [1.1, { arms: [8, 2], lean: 2, tilt: 6, stretch: -0.015 }],
    ],
  },
  gasp: {
    once: true,
    steps: [
      [0, { face: 'calm' }],
      [0.12, { stretch: -0.05, arms: [16, 20], face: 'surprised' }],
      [0.16, { stretch: 0.05, lean: -8, right: ['chest', 'open'], left: [44, 40, 'open'], face: 'shocked' }, 'backOut'],
      [1, { stretch: 0.01, lean: -6, right: ['chest', 'open'], left: [36, 44, 'open'], face: 'shocked' }],
    ],
  },
  /** Wants it now. */
  stamp: {
    pose: { face: 'furious' },
    steps: [
      [0.16, { arms: [44, 70, 'fist'], leftLeg: [18, -56], lean: 4, tilt: 6 }, 'sineOut'],
      [0.09, { arms: [24, 4, 'fist'], leftLeg: [6, 0], stretch: -0.05, lean: 2 }, 'quadIn'],
      [0.16, { arms: [44, 70, 'fist'], rightLeg: [18, -56], lean: -4, tilt: -6 }, 'sineOut'],
      [0.09, { arms: [24, 4, 'fist'], rightLeg: [6, 0], stretch: -0.05, lean: -2 }, 'quadIn'],
    ],
  },
  /** Holds it back for a moment, then not. */
  explode: {
    once: true,
    steps: [
      [0, { arms: [16, -14, 'fist'], face: 'cross' }],
      [0.5, { arms: [26, -34, 'fist'], stretch: -0.08, lean: 3, look: [0, -0.8], legs: [8, -16], face: 'angry' }],
      [0.12, { arms: [138, 24, 'open'], stretch: 0.07, at: [0, 4], look: [0, 0.7], face: 'furious' }, 'quadOut'],
      [0.14, { arms: [116, 44, 'fist'], stretch: -0.04, face: 'furious', legs: [7, -6] }, 'quadIn'],
      [0.7, { arms: [108, 52, 'fist'], lean: 2, tilt: 3, face: 'furious', legs: [5, 0] }],
    ],
    events: { out: 0.62 },
  },
  /** Cold to the bones: a fit of shivers, warm breath into the hands, and the next fit. */
  freeze: {
    pose: { face: 'freezing', left: ['chest'], right: ['belly'], stretch: -0.03 },
    steps: [
      [0.3, { look: [0, -0.5] }],
      ...[0, 1, 2, 3, 4, 5].map((beat): Step<Pose> => {
        const side = beat % 2 ? 1 : -1;
        return [0.07, { lean: side * 1.8, tilt: side * -2, at: [side * 0.35, 0] }, 'linear'];
      }),
      [0.34, { look: [0.3, 0.3], tilt: 7, face: 'pleading' }],
      [0.5, { look: [0.4, 0.3], tilt: 8, face: 'pleading' }],
      [0.3, { arms: ['mouth', 'fist'], look: [0, -0.5], stretch: 0.01, face: 'surprised' }],
      [0.6, { arms: ['mouth', 'fist'], look: [0, -0.7], stretch: -0.05, face: 'blowing' }, 'quadOut'],
    ],
  },
  /** Hair, arms, and behind the ears. */
  wash: {
    pose: { face: 'singing' },
    steps: [
      ...[0, 1, 2, 3].map((beat): Step<Pose> => {
        const side = beat % 2 ? 1 : -1;
        const [left, right]: ArmPose[] = side > 0 ? lathering : [lathering[1], lathering[0]];
        return [0.2, { left, right, tilt: side * 6, lean: side * 2, look: [0, -0.3], face: 'content' }];
      }),
      [0.34, { right: ['chest', 'fist'], left: [70, 16, 'open'], tilt: -8, lean: -4 }],
      [0.2, { right: ['belly', 'fist'], left: [78, 10, 'open'], tilt: -4, lean: -5 }],
      [0.2, { right: ['chest', 'fist'], left: [70, 16, 'open'], tilt: -8, lean: -4 }],
      [0.34, { left: ['chest', 'fist'], right: [70, 16, 'open'], tilt: 8, lean: 4 }],
      [0.2, { left: ['belly', 'fist'], right: [78, 10, 'open'], tilt: 4, lean: 5 }],
      [0.2, { left: ['chest', 'fist'], right: [70, 16, 'open'], tilt: 8, lean: 4 }],
    ],
  },
  /** Down behind whatever there is, and a look over it. */
  duck: {
    once: true,
    steps: [
      [0, { face: 'surprised' }],
      [0.12, { stretch: 0.04, face: 'shocked', arms: [30, 60, 'open'] }],
      [0.2, { ...crouched, arms: [138, 58, 'open'], look: [0, -0.8], stretch: -0.06, face: 'afraid' }, 'quadIn'],
      [0.7, { ...crouched, arms: [138, 58, 'open'], look: [0, -0.8], face: 'afraid' }],
      [0.3, { ...crouched, arms: ['ear', 'open'], look: [0.8, 0.4], tilt: 5, stretch: 0.03, face: 'nervous' }],
      [0.9, { ...crouched, arms: ['ear', 'open'], look: [-0.6, 0.4], tilt: -5, stretch: 0.03, face: 'nervous' }],
    ],
  },
  /** To us, who did the work. */
  winkAtYou: {
    once: true,
    steps: [
      [0, { face: 'glad' }],
      [0.3, { left: ['hip', 'fist'], right: ['belly', 'fist'], lean: -5, tilt: -5, look: [-0.3, 0], face: 'content' }],
      [
        0.18,
        { left: ['hip', 'fist'], right: [36, 116, 'point'], lean: 4, tilt: 9, stretch: 0.04, face: 'wink' },
        'backOut',
      ],
      [0.7, { left: ['hip', 'fist'], right: [36, 112, 'point'], lean: 3, tilt: 8, face: 'wink' }],
      [0.2, { left: ['hip', 'fist'], right: [64, 60, 'point'], lean: -2, tilt: 5, face: 'happy' }, 'backOut'],
      [0.6, { left: ['hip', 'fist'], right: [60, 64, 'point'], lean: -2, tilt: 6, face: 'happy' }],
    ],
    events: { wink: 0.48 },
  },
  /** Faster and faster on the spot. */
  twirl: {
    steps: [
      [0.08, { turn: 0.9, arms: [60, 20, 'open'], face: 'content', at: [0, 1] }, 'linear'],
      [0.08, { turn: 0, arms: [74, 10, 'open'], face: 'glad', at: [0, 2] }, 'linear'],
      [0.08, { turn: -0.9, arms: [60, 20, 'open'], face: 'content', at: [0, 1] }, 'linear'],
      [0.08, { turn: 0, arms: [50, 30, 'open'], face: 'glad' }, 'linear'],
    ],
    breath: 0,
  },
  chew: {
    pose: { arms: ['belly'], look: [0.3, 0.3] },
    steps: [
      [0.17, { face: 'content', tilt: -2, stretch: -0.01 }],
      [0.17, { face: 'munching', tilt: 2 }],
      [0.17, { face: 'content', tilt: 3, stretch: -0.01 }],
      [0.17, { face: 'munching', tilt: -1 }],
    ],
  },
  faint: {
    once: true,
    steps: [
      [0, { face: 'shocked' }],
      [0.4, { right: ['forehead', 'open'], left: [30, 30, 'open'], lean: 6, tilt: 8, face: 'dizzy' }],
      [
        0.4,
        { right: ['forehead', 'open'], left: [44, 20, 'open'], lean: -9, tilt: -12, face: 'dizzy', rightLeg: [8, -10] },
      ],
      [
        0.42,
        { roll: -62, right: ['forehead'], left: [100, 20, 'open'], face: 'out', legs: [10, -18], at: [-4, 1] },
        'quadIn',
      ],
      [0.1, { roll: -90, right: [120, 20], left: [140, 10], face: 'out', legs: [16, -14] }, 'quadIn'],
      [0.14, { roll: -88, at: [0, 2.5], right: [90, 30], left: [146, 8], face: 'out', legs: [24, -20] }, 'sineOut'],
      [0.14, { roll: -90, right: [40, 10], left: [150, 8], face: 'dizzy', legs: [8, 0] }, 'sineIn'],
      [0.6, { roll: -90, right: [34, 4], left: [150, 8], face: 'dizzy', legs: [8, 0] }],
    ],
    events: { land: 1.32 },
  },
  sob: {
    pose: { legs: [7, 172], face: 'crying' },
    steps: [
      [0.16, { arms: ['eyes', 'fist'], look: [0, -0.8], lean: 3, at: [0, 0] }],
      [0.16, { arms: ['eyes', 'fist'], look: [0, -0.5], lean: 1, at: [0, 1.2] }],
      [0.16, { arms: ['eyes', 'fist'], look: [0, -0.8], lean: 3, at: [0, 0] }],
      [0.7, { arms: ['cheek', 'fist'], look: [0, 0.6], lean: -4, tilt: 5, stretch: 0.03 }],
    ],
  },
  sweatWipe: {
    pose: { face: 'awkward', left: ['hip', 'fist'] },
    steps: [
      [0.7, { right: ['chest'], tilt: 0 }],
      [0.3, { right: ['ear'], tilt: 8, look: [0, 0.3] }],
      [0.36, { right: ['eyes'], tilt: -4, look: [0, 0.3] }],
      [0.2, { right: [60, 20, 'open'], lean: 2 }, 'quadOut'],
    ],
  },
  exhausted: {
    pose: { face: 'worn', look: [0, -0.7] },
    steps: [
      [0.9, { arms: [4, 4], lean: 7, tilt: 6, stretch: -0.05, legs: [5, -10] }],
      [0.9, { arms: [9, -2], lean: 4, tilt: 9, stretch: -0.02, legs: [5, -6] }],
    ],
  },

  // ---- with words
  boast: {
    talks: true,
    pose: { face: 'proud', left: ['hip', 'fist'], lean: -5, stretch: 0.02 },
    steps: [
      [0.5, { right: ['chest', 'fist'], look: [0, 0.6] }],
      [0.2, { right: ['chest', 'fist'], look: [0, 0.3], stretch: -0.01 }, 'quadIn'],
      [0.5, { right: [58, 60, 'open'], tilt: 5, look: [0.3, 0.5] }],
      [0.6, { right: [66, 50, 'open'], tilt: 7, look: [0.5, 0.6] }],
    ],
  },
  haggle: {
    talks: true,
    pose: { face: 'suspicious' },
    steps: [
      [0.34, { right: [46, 88, 'open'], left: ['hip', 'fist'], lean: 4, tilt: 4 }],
      [0.2, { right: [60, 60, 'open'], left: ['hip', 'fist'], lean: 7, tilt: 7 }, 'backOut'],
      [0.5, { right: [30, 60, 'fist'], left: ['hip', 'fist'], lean: -3, tilt: -5, look: [-0.5, 0.3] }],
      [0.4, { right: [36, 70, 'fist'], left: ['hip', 'fist'], lean: -4, tilt: -7, look: [-0.6, 0.4] }],
    ],
  },
  explain: {
    talks: true,
    pose: { face: 'awkward' },
    steps: [
      [0.24, { arms: [30, 84, 'open'], lean: -3, tilt: -4 }],
      [0.24, { arms: [46, 70, 'open'], lean: -5, tilt: 4, stretch: 0.01 }],
      [0.24, { arms: [26, 92, 'open'], lean: -2, tilt: -2 }],
      [0.5, { right: ['chest', 'open'], left: [40, 80, 'open'], lean: -4, tilt: 6, look: [0, 0.3] }],
    ],
  },
  /** Listens, cannot believe it, and says so. */
  hotCall: {
    talks: true,
    pose: { right: ['ear', 'fist'], face: 'angry' },
    holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
    steps: [
      [0.5, { left: ['hip', 'fist'], lean: 0, tilt: 8 }],
      [0.4, { left: ['hip', 'fist'], lean: -3, tilt: 12, look: [0, 0.5] }],
      [0.14, { left: [66, 40, 'point'], lean: 7, tilt: 2, stretch: -0.03 }, 'quadIn'],
      [0.3, { left: [54, 60, 'point'], lean: 4 }],
      [0.14, { left: [70, 36, 'point'], lean: 8, tilt: 2, stretch: -0.03 }, 'quadIn'],
      [0.4, { left: [60, 50, 'point'], lean: 5, tilt: 4 }],
    ],
  },

  // ---- work
  carry: {
    pose: heavy,
    holds: { art: 'package', size: 34, at: [-5, 5] },
    steps: [
      [0.3, { rightLeg: [17, -6], leftLeg: [-12, -4], lean: -8, tilt: 4 }],
      [0.26, { rightLeg: [2, 0], leftLeg: [5, 30], lean: -5, at: [0, 1], tilt: 1 }],
      [0.3, { rightLeg: [-12, -12], leftLeg: [17, 6], lean: -8, tilt: -4 }],
      [0.26, { rightLeg: [5, -30], leftLeg: [2, 0], lean: -5, at: [0, 1], tilt: -1 }],
    ],
    breath: 0,
  },
  lift: {
    once: true,
    holds: { art: 'package', size: 34, at: [-5, 5] },
    steps: [
      [0, { arms: ['lap', 'fist'], legs: [30, -64], lean: 10, face: 'serious' }],
      [0.4, { arms: ['lap', 'fist'], legs: [34, -70], lean: 12, look: [0, -0.6], face: 'hurt' }],
      [0.5, { arms: ['belly', 'fist'], legs: [14, -26], lean: -3, stretch: -0.03, face: 'hurt' }, 'quadIn'],
      [0.3, { arms: ['belly', 'fist'], lean: -8, face: 'hurt' }, 'backOut'],
    ],
  },
  mop: {
    pose: { left: ['chest', 'fist'], turn: 0.5, look: [0.2, -0.8] },
    holds: { art: 'mop', size: 62, at: [0, -17] },
    steps: [
      [0.5, { right: [8, -20, 'fist'], lean: -4, rightLeg: [4, 0] }],
      [0.42, { right: [50, -14, 'fist'], lean: 13, rightLeg: [20, -8], leftLeg: [8, 0] }, 'quadOut'],
    ],
  },
  wipe: {
    pose: { left: ['hip', 'fist'], look: [0.8, 0.2], turn: 0.4, face: 'content' },
    holds: { art: 'sponge', size: 10, at: [2, 2] },
    steps: [
      [0.22, { right: [112, 8, 'open'], lean: 4 }],
      [0.22, { right: [98, 30, 'open'], lean: 2 }],
      [0.22, { right: [80, 18, 'open'], lean: 4 }],
      [0.22, { right: [92, -6, 'open'], lean: 6 }],
    ],
  },
  gulp: {
    once: true,
    holds: { art: 'cup-with-straw', size: 12, at: [0, 2] },
    steps: [
      [0, { right: ['belly', 'fist'], look: [0, -0.6], face: 'worn' }],
      [0.35, { right: ['chest', 'fist'], look: [0, -0.4], face: 'glad' }],
      [0.22, { right: ['mouth', 'fist'], look: [0, 0.7], lean: -6, tilt: -4, face: 'content' }],
      [0.2, { right: ['mouth', 'fist'], look: [0, 0.9], lean: -8, stretch: 0.015, face: 'content' }],
      [0.2, { right: ['mouth', 'fist'], look: [0, 0.7], lean: -8, stretch: -0.01, face: 'content' }],
      [0.2, { right: ['mouth', 'fist'], look: [0, 0.9], lean: -8, stretch: 0.015, face: 'content' }],
      [0.3, { right: ['chest', 'fist'], lean: 0, stretch: -0.02, face: 'happy' }],
      [0.6, { right: ['belly', 'fist'], face: 'happy', tilt: 3 }],
    ],
  },
  countMoney: {
    pose: { left: ['belly', 'fist'], look: [0, -0.9], face: 'greedy' },
    holds: { art: 'yen-banknote', hand: 'left', size: 18, at: [4, 3] },
    steps: [
      [0.26, { right: ['mouth', 'point'], tilt: 3 }],
      [0.14, { right: ['belly', 'point'], tilt: -2 }, 'quadIn'],
      [0.12, { right: ['chest', 'open'], tilt: -1 }],
      [0.12, { right: ['belly', 'point'], tilt: -2 }],
      [0.12, { right: ['chest', 'open'], tilt: -1 }],
    ],
  },
  rockBaby: {
    pose: { arms: ['belly'], look: [0.2, -0.9], face: 'content' },
    holds: { art: 'baby', size: 26, at: [-3, 6] },
    steps: [
      [0.7, { lean: -5, tilt: 6, at: [-1, 0] }],
      [0.7, { lean: 5, tilt: -6, at: [1, 0] }],
    ],
  },
  serve: {
    pose: { right: [64, 92, 'open'], left: ['belly', 'fist'], face: 'glad', lean: -2 },
    holds: { art: 'pot-of-food', size: 22, at: [0, 7] },
    steps: [
      [0.9, { tilt: 3 }],
      [0.9, { tilt: -3, lean: -3 }],
    ],
  },
} satisfies Record<string, Motion>;
