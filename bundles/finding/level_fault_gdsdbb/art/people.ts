/** A father who says that all is well, and the child who has come to see for itself. */
import { figure, type Motion, motions, person } from '#art';
import { child, father } from './looks.ts';
import { growl } from './things.tsx';

const seated = { sit: true, legs: [6, 0] } as const;

/** Quite at ease. */
const resting: Motion = {
  pose: { ...seated, arms: ['lap'] },
  steps: [
    [1.8, { tilt: 0 }],
    [1.8, { tilt: 3 }],
  ],
};
/** Now that the leg is seen, he does not know where to look. */
const caught: Motion = {
  pose: { ...seated, left: ['lap'], right: ['ear', 'open'], face: 'shy' },
  steps: [
    [0.25, { tilt: 3 }],
    [0.25, { right: ['cheek', 'open'], tilt: 5 }],
    [0.25, { tilt: 3 }],
    [0.25, { right: ['cheek', 'open'], tilt: 5 }],
    [1.8, { tilt: 4 }],
  ],
};

/** On the train, at the window. */
const looksOut = { ...motions.sitSide.pose, tilt: 4 } as const;

export const people = {
  gongren: person({
    look: father,
    height: 380,
    animations: {
      daiji01: resting,
      daiji02: caught,
      shuohua01: ['talk', { pose: seated }],
      shuohua02: ['talk', { pose: { ...seated, face: 'glad' } }],
      huishou: 'wave',
      zhui: ['run', { pose: { right: [130, 30, 'open'] } }],
    },
  }),
  child: person({
    look: child,
    height: 236,
    animations: {
      daiji: 'idle',
      gandong: ['tearful', { pose: { arms: ['chest'] }, seconds: 2 }],
      zuo: { pose: { ...looksOut, right: [60, 60, 'open'], face: 'glad' }, seconds: 2 },
      ku: {
        pose: { ...looksOut, left: ['lap'], face: 'crying' },
        steps: [
          [0.3, { right: ['eyes', 'fist'], tilt: 2 }],
          [0.3, { right: ['eyes', 'fist'], tilt: 8 }],
        ],
      },
    },
  }),
  duzi: figure({
    parts: { word: { art: growl } },
    animations: { ziti01: 'appear', ziti02: 'pulse' },
  }),
};
