/** Who sits in the snow, who bit, and who is at home after all. */
import { animal, figure, type Look, looks, type Motion, type Move, person, type SkeletonSource } from '#art';

export const lockedOut: Look = {
  ...looks.girl,
  clothes: 'downJacket',
  colour: '#f28aa0',
  trim: '#fff6ea',
  trousers: '#56609c',
  shoes: '#fff1e0',
};

const sobbing: Motion = {
  pose: { face: 'crying' },
  steps: [
    [0.18, { arms: ['eyes', 'fist'], look: [0, -0.7], lean: 3 }],
    [0.18, { arms: ['eyes', 'fist'], look: [0, -0.4], lean: 1, stretch: 0.015 }],
    [0.18, { arms: ['eyes', 'fist'], look: [0, -0.7], lean: 3 }],
    [1, { left: ['lap'], right: ['cheek', 'fist'], look: [0, 0.5], lean: -3, tilt: 5, stretch: 0.02 }],
  ],
};

const still: Motion = { pose: { arms: ['belly'], face: 'out', tilt: 18, lean: 8 }, seconds: 3, breath: 0.4 };

const coiled: Move = {
  steps: [
    [0.7, { angle: -4, scale: [1.02, 0.98] }],
    [0.7, { angle: 5, scale: [0.98, 1.03] }],
    [0.12, { angle: 9, at: [0.05, 0] }, 'quadOut'],
    [0.3, { angle: 2 }],
  ],
};

const slithering = (seconds: number): Move => ({
  steps: [
    [seconds, { angle: -9, scale: [1.08, 0.9] }],
    [seconds, { angle: 9, scale: [0.94, 1.06] }],
  ],
});

export const skeletons = {
  girl: person({
    look: lockedOut,
    height: 390,
    animations: {
      kuqi: ['sitFloor', sobbing],
      fadou01: ['sitFloor', 'scared'],
      fadou02: ['sitFloor', 'freeze'],
      ke01: ['sitFloor', 'cough'],
      tubaimo: ['sitFloor', still],
      shuohua: ['sitFloor', 'talk', { pose: { face: 'tearful' } }],
      jujue: ['sitFloor', 'shakeHead', 'talk', { pose: { face: 'cross' } }],
      huanhu: 'cheer',
    },
  }),
  snake: figure({
    parts: { body: { art: 'snake', size: 170 } },
    animations: { daiji: coiled, yidong01: slithering(0.12), yidong02: slithering(0.07) },
  }),
  mouse: animal({
    kind: 'mouse',
    height: 104,
    animations: { daiji: 'beg', yidong01: 'run', zhan: 'stand', shuohua: 'call' },
  }),
} satisfies Record<string, SkeletonSource>;
