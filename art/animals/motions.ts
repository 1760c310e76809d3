/** What animals do. As with people, a motion is a pose that is held, and steps that change it. */
import type { Step } from '../people/timeline.ts';
import { type Gait, running, walking } from './gait.ts';
import type { AnimalPose } from './pose.ts';

/**
 * A motion gets its length from its steps, or from `seconds` if it has none. Without `once` it
 * goes round, so its last step should lead back into its first.
 */
export interface AnimalMotion {
  /**
   * What is left out counts as standing at rest: `stanceOf` fills in 1 for hips and chest and 0
   * for the other numbers. So `{ hips: 0, hind: 16 }` of `sit` puts the hips down while the chest
   * stays at its full height.
   */
  pose?: AnimalPose;
  /**
   * Each step has its seconds, its pose and, if need be, the name of an easing such as 'backOut'.
   * The seconds add up to one round: `shake` takes 0.5 + 8 × 0.07 + 0.3 + 0.5 = 1.86. With a gait
   * this sum is also the time of one round of the feet, so changing a step of `walk`, whose four
   * make 0.96, changes the speed at which the feet do not slide.
   */
  steps?: readonly Step<AnimalPose>[];
  /** Stays in its last pose instead of going round. */
  once?: boolean;
  /** Length of a motion without steps. */
  seconds?: number;
  /** The feet go by themselves: once in a round. */
  gait?: Gait;
  talks?: boolean;
  /** How deep the breath goes. */
  breath?: number;
  /** Named moments, in seconds. */
  events?: Readonly<Record<string, number>>;
}

/**
 * Hips and chest at 0 lie on the belly, and `down: 1` puts the nose on the floor. The feet are
 * given in hundredths of the leg so that they suit each size: 48 puts the dog's forefeet 0.48 ×
 * 180, about 86, ahead of their places, and the horse's 0.48 × 344, about 165. `sleep` holds this
 * pose, so its empty step comes back to it, and the others only lift the nose a little, to 0.94,
 * and move the ears.
 */
const asleep: AnimalPose = { hips: 0, chest: 0, down: 1, fore: 48, hind: 30, tail: -30, face: 'asleep' };
/**
 * Sits like `sit`, with the hips at 0 and the hind feet 16 ahead, but with a lower chest and a
 * hanging head. The steps of the motion `sad` sigh around these values: the chest goes from 0.86
 * up to 0.92 and down to 0.82, while `down` goes the other way, from 0.3 to 0.22 and then 0.34.
 * Whoever changes the chest or `down` here has to move those steps too.
 */
const sad: AnimalPose = { hips: 0, chest: 0.86, hind: 16, down: 0.3, ears: -26, tail: -40, face: 'tearful' };

/**
 * The events are sums of steps worked out by hand, so a changed duration before one of them means
 * a new number. In `fright`, 0 + 0.1 + 0.15 + 0.12 + 0.14 + 0.08 gives `land` at 0.59, the end of
 * the step that squashes the body; in `bite`, 0.28 + 0.1 gives `hit` at 0.38, the end of the
 * lunge; in `call`, 0.7 + 0.16 gives `out` at 0.86, where the mouth starts to open. The motions
 * with `once` begin with a step of 0 seconds, which sets the pose they start from.
 */
export const animalMotions = {
  stand: {
    steps: [
      [1.6, {}],
      [1.6, { tilt: 3, ears: 6, tail: 8 }],
    ],
  },
  /** Feet slide unless it moves 0.77 of its legs' length in a second; running, 5.6. */
  walk: {
    steps: [
      [0.24, { hips: 0.97, tail: -6 }],
      [0.24, { chest: 0.97, tail: 6 }],
      [0.24, { hips: 0.97, tail: -6 }],
      [0.24, { chest: 0.97, tail: 6 }],
    ],
    gait: walking,
    breath: 0,
  },
  run: {
    steps: [
      [0.12, { hips: 0.9, chest: 1.08, neck: 10, tail: 10, face: 'glad' }],
      [0.12, { neck: 16, tail: 20, at: [0, 12], face: 'glad' }],
      [0.12, { hips: 1.08, chest: 0.88, neck: 4, tail: 30, face: 'glad' }],
      [0.12, { tail: 14, at: [0, 6], face: 'glad' }],
    ],
    gait: running,
    breath: 0,
  },
  sit: {
    pose: { hips: 0, hind: 16 },
    steps: [
      [1.6, {}],
      [1.6, { tilt: 3, ears: 6, tail: 8 }],
    ],
  },
  /** On its hind legs, for a bone. */
  beg: {
    once: true,
    steps: [
      [0, {}],
      [0.2, { hips: 0.9, chest: 0.9, neck: 6 }],
      [
        0.34,
        { hips: 0.1, chest: 1.34, hind: 12, fore: 30, neck: -14, ears: 12, tail: 20, face: 'pleading' },
        'backOut',
      ],
      [0.3, { hips: 0.1, chest: 1.34, hind: 12, fore: 44, neck: -14, tilt: 6, ears: 12, tail: 30, face: 'pleading' }],
      [0.3, { hips: 0.1, chest: 1.34, hind: 12, fore: 26, neck: -14, tilt: -6, ears: 12, tail: 10, face: 'pleading' }],
    ],
  },
  sniff: {
    steps: [
      [0.4, { face: 'calm' }],
      [0.45, { down: 0.94, face: 'puzzled' }],
      [0.1, { down: 0.84, face: 'puzzled' }],
      [0.1, { down: 0.95, face: 'puzzled' }],
      [0.1, { down: 0.84, face: 'puzzled' }],
      [0.1, { down: 0.95, face: 'puzzled' }],
      [0.6, { down: 0.95, face: 'suspicious' }],
      [0.16, { down: 0.1, tilt: 9, ears: 22, tail: 16, face: 'wondering' }, 'backOut'],
      [0.9, { down: 0.1, tilt: 10, ears: 18, face: 'wondering' }],
    ],
  },
  eat: {
    steps: [
      [0.3, { down: 1, face: 'content' }],
      [0.14, { down: 0.86, face: 'content' }],
      [0.12, { down: 1, face: 'content' }],
      [0.14, { down: 0.86, face: 'content' }],
      [0.12, { down: 1, face: 'content' }],
      [0.34, { down: 0.3, ears: 8, face: 'munching' }],
      [0.18, { down: 0.34, tilt: 4, face: 'munching' }],
      [0.18, { down: 0.3, tilt: -3, face: 'munching' }],
      [0.18, { down: 0.34, tilt: 4, face: 'munching' }],
      [0.18, { down: 0.3, tilt: -3, face: 'munching' }],
      [0.4, { down: 0.28, face: 'munching' }],
    ],
  },
  /** Barks, mews, lows or howls. */
  call: {
    steps: [
      [0.7, { face: 'calm' }],
      [0.16, { hips: 0.88, chest: 0.82, neck: -12, ears: -14, face: 'cross' }],
      [0.08, { chest: 1.12, neck: 10, ears: 14, tail: 24, at: [0, 4], face: 'calling' }, 'quadOut'],
      [0.16, { chest: 1.04, neck: 6, tail: 16, face: 'calling' }],
      [0.12, { hips: 0.9, chest: 0.86, neck: -10, face: 'cross' }],
      [0.08, { chest: 1.14, neck: 12, ears: 16, tail: 28, at: [0, 5], face: 'calling' }, 'quadOut'],
      [0.3, { chest: 1.05, neck: 6, tail: 18, face: 'calling' }],
    ],
    events: { out: 0.86 },
  },
  fright: {
    once: true,
    steps: [
      [0, {}],
      [0.1, { hips: 0.7, chest: 0.7, neck: 10, ears: -30, stretch: -0.05, face: 'surprised' }],
      [
        0.15,
        {
          hips: 1.05,
          chest: 1.2,
          neck: -22,
          ears: 34,
          tail: 60,
          fore: 32,
          hind: -32,
          stretch: 0.05,
          at: [0, 62],
          face: 'shocked',
        },
        'quadOut',
      ],
      [
        0.12,
        {
          hips: 1.1,
          chest: 1.2,
          neck: -20,
          ears: 40,
          tail: 66,
          fore: 36,
          hind: -36,
          stretch: 0.05,
          at: [0, 66],
          face: 'shocked',
        },
      ],
      [0.14, { tail: 40, fore: 18, hind: -12, face: 'shocked' }, 'quadIn'],
      [0.08, { hips: 0.6, chest: 0.5, neck: 12, tail: 10, fore: 18, hind: -12, stretch: -0.06, face: 'shocked' }],
      [0.24, { hips: 0.8, chest: 0.9, neck: -14, ears: -26, tail: -30, fore: 18, face: 'afraid' }, 'backOut'],
      [0.6, { hips: 0.8, chest: 0.88, neck: -14, ears: -28, tail: -34, fore: 18, face: 'afraid' }],
    ],
    events: { land: 0.59 },
  },
  bite: {
    once: true,
    steps: [
      [0, {}],
      [0.28, { hips: 0.92, chest: 0.86, neck: -16, ears: -14, at: [-8, 0], face: 'cross' }],
      [0.1, { chest: 1.02, neck: 12, ears: -20, tail: 16, at: [22, 0], face: 'furious' }, 'quadIn'],
      [0.07, { neck: 16, tail: 20, at: [26, 0], face: 'cross' }],
      [0.16, { neck: 8, tilt: 6, tail: 20, at: [22, 0], face: 'cross' }],
      [0.16, { neck: 8, tilt: -6, tail: 20, at: [22, 0], face: 'cross' }],
      [0.3, { neck: 0, face: 'cross' }, 'backOut'],
    ],
    events: { hit: 0.38 },
  },
  /** Gets one on the nose. */
  hit: {
    once: true,
    steps: [
      [0, { face: 'surprised' }],
      [0.08, { hips: 0.8, chest: 0.66, neck: -22, ears: 34, tail: 30, at: [-14, 0], face: 'hurt' }, 'quadOut'],
      [0.24, { hips: 0.9, chest: 0.84, neck: -12, tilt: 10, at: [-12, 0], face: 'hurt' }],
      [0.5, { hips: 0.96, chest: 0.94, tilt: -6, at: [-6, 0], face: 'dizzy' }],
      [0.7, { tilt: 6, face: 'dizzy' }],
    ],
  },
  /** Wet to the skin. */
  shake: {
    steps: [
      [0.5, { face: 'calm' }],
      [0.07, { tilt: 16, ears: 30, neck: 4, tail: 20, face: 'content' }],
      [0.07, { tilt: -16, ears: -20, neck: 4, tail: -20, face: 'content' }],
      [0.07, { tilt: 16, ears: 30, neck: 4, tail: 20, face: 'content' }],
      [0.07, { tilt: -16, ears: -20, neck: 4, tail: -20, face: 'content' }],
      [0.07, { tilt: 16, ears: 30, neck: 4, tail: 20, face: 'content' }],
      [0.07, { tilt: -16, ears: -20, neck: 4, tail: -20, face: 'content' }],
      [0.07, { tilt: 16, ears: 30, neck: 4, tail: 20, face: 'content' }],
      [0.07, { tilt: -16, ears: -20, neck: 4, tail: -20, face: 'content' }],
      [0.3, { neck: -4, ears: 10, face: 'happy' }, 'backOut'],
      [0.5, { face: 'happy' }],
    ],
  },
  wag: {
    pose: { face: 'happy' },
    steps: [
      [0.13, { tilt: -4, tail: 40 }],
      [0.13, { tilt: 4, tail: -26 }],
    ],
    breath: 0,
  },
  sleep: {
    pose: asleep,
    steps: [
      [1.5, {}],
      [1.3, { down: 0.94, ears: 6 }],
      [0.5, { down: 0.94, ears: 6 }],
    ],
    breath: 5,
  },
  sad: {
    pose: sad,
    steps: [
      [1.4, {}],
      [0.5, { chest: 0.92, down: 0.22 }],
      [0.7, { chest: 0.82, down: 0.34 }],
    ],
  },
} satisfies Record<string, AnimalMotion>;

/**
 * Taken from the keys, which `satisfies` keeps. It keeps the names of the events too, so a
 * misspelt one on a known motion does not compile.
 */
export type AnimalMotionName = keyof typeof animalMotions;
