/** How the undead go: stiff, with both arms out, and with feelings that arrive late. */
import type { Motion } from './motions.ts';
import type { Pose } from './pose.ts';
import type { Step } from './timeline.ts';

/**
 * The base of the hop, the sniffing and the sadness, and without `behind` also of the fright. A
 * change to the arms here shows in all four, while the steps that name their own arm angles, such
 * as 85 and -76 in the crouch of the hop, have to be adjusted by hand.
 */
const stiff: Pose = { turn: 1, ahead: 1, behind: 'right', right: [99, 0], left: [-82, 0], legs: [0, 0], face: 'dazed' };
/** A pose of its own from here on: an arm that is behind the body would stay there. */
const { behind, ...free } = stiff;

/**
 * Spread first in each sniff, so that the tilt of -12 and the higher look written after it win
 * over the -6 and 0.3 given here.
 */
const smelling: Pose = { lean: 10, tilt: -6, look: [0.3, 0.3], face: 'blowing' };
/**
 * Has neither a place nor a lean, so every step that uses it adds `at` with an x near -3;
 * otherwise he would lose the distance he jumped back.
 */
const hiding: Pose = { face: 'afraid', ahead: 0, arms: ['mouth', 'fist'], turn: 0.3, stretch: -0.03 };

/**
 * The seconds of a first step are only the way back at the end of a round, so they don't count
 * towards `land`. In the hop it is 0.14 + 0.17 + 0.15 = 0.46, and in the fright 0.45 + 0.3 + 0.1 +
 * 0.18 + 0.16 = 1.19. Whoever changes a step before the landing must change that number too. The
 * fright names `behind` in its first four steps and drops it when the arms fly up.
 */
export const undead = {
  stiff: { pose: stiff, seconds: 3 },
  hopStiff: {
    pose: stiff,
    steps: [
      [0.42, {}],
      [0.14, { stretch: -0.07, right: [85, 0], left: [-76, 0] }, 'sineOut'],
      [0.17, { at: [0, 10], stretch: 0.045, right: [89, 0], left: [-80, 0] }, 'quadOut'],
      [0.15, { stretch: 0.02, right: [108, 0], left: [-99, 0], blown: 1 }, 'quadIn'],
      [0.08, { stretch: -0.07, right: [82, 4], left: [-73, -4], blown: 0.6 }],
      [0.2, { right: [97, 0], left: [-88, 0] }, 'backOut'],
    ],
    breath: 0,
    events: { land: 0.46 },
  },
  /** Somebody breathes here … or does he? */
  sniffStiff: {
    pose: stiff,
    steps: [
      [0.5, {}],
      [0.5, smelling],
      ...[0, 1, 2].flatMap((): Step<Pose>[] => [
        [0.1, { ...smelling, tilt: -12, look: [0.3, 0.6], stretch: 0.02 }],
        [0.12, { ...smelling, blown: 0.8 }],
      ]),
      [0.7, smelling],
      [0.18, { lean: 2, tilt: 8, look: [-0.9, 0], face: 'wondering' }, 'backOut'],
      [0.9, { lean: 2, tilt: 8, look: [-0.9, 0], face: 'wondering' }],
    ],
  },
  /** Nothing yet. Nothing yet. Then all at once. */
  frightStiff: {
    once: true,
    pose: free,
    steps: [
      [0, { behind }],
      [0.45, { behind }],
      [0.3, { behind, face: 'surprised', look: [0.3, 0] }],
      [0.1, { behind, face: 'surprised', stretch: -0.1, right: [70, 0], left: [-66, 0] }],
      [
        0.18,
        {
          face: 'shocked',
          ahead: 0,
          turn: 0.4,
          at: [-2, 15],
          stretch: 0.07,
          right: [160, 0, 'open'],
          left: [20, 140, 'open'],
          lean: -6,
        },
        'quadOut',
      ],
      [
        0.16,
        {
          face: 'shocked',
          ahead: 0,
          turn: 0.4,
          at: [-3, 0],
          right: [150, 10, 'open'],
          left: [20, 140, 'open'],
          lean: -6,
          blown: 1,
        },
        'quadIn',
      ],
      [0.08, { ...hiding, at: [-3, 0], stretch: -0.09 }],
      [0.24, { ...hiding, at: [-3, 0], lean: -7 }, 'backOut'],
      ...[0, 1, 2, 3, 4, 5].map((beat): Step<Pose> => {
        // Trembling: even beats keep the lean of -7 and the place of -3 from the step before, odd
        // ones go to -5 and -2.5 and swap the legs. Six beats of 0.07 s take 0.42 s, and as the
        // motion runs once, it ends in the odd position.
        const side = beat % 2;
        return [0.07, { ...hiding, at: [-3 + side * 0.5, 0], lean: -7 + side * 2, legs: side ? [5, -10] : [-3, 6] }];
      }),
    ],
    events: { land: 1.19 },
  },
  /** One arm sinks, and then the other. */
  sadStiff: {
    once: true,
    pose: stiff,
    steps: [
      [0, {}],
      [0.5, { face: 'sad' }],
      [0.22, { face: 'sad', left: [-8, 0], ahead: 0.35 }, 'bounceOut'],
      [0.4, { face: 'sad', left: [-8, 0], ahead: 0.35 }],
      [0.3, { face: 'sad', left: [-8, 0], right: [10, 0], ahead: 0.1 }, 'bounceOut'],
      [
        0.5,
        { face: 'tearful', ahead: 0, left: [-4, 0], right: [6, 0], turn: 0.4, tilt: 10, lean: 5, look: [0.1, -0.9] },
      ],
      [0.8, { face: 'tearful', ahead: 0, left: [-4, 0], right: [6, 0], turn: 0.4, tilt: 12, lean: 6, look: [0.1, -1] }],
    ],
  },
  /** Dead on his feet, and hungry: drags one leg. */
  stagger: {
    pose: { face: 'dazed', turn: 0.5, right: [84, 16, 'open'], left: [46, -30, 'open'], tilt: 12 },
    steps: [
      [0.5, { lean: 9, rightLeg: [22, -6], leftLeg: [-14, 4], at: [0, 0] }],
      [0.34, { lean: 3, rightLeg: [2, 0], leftLeg: [2, 0], tilt: 4, right: [74, 26, 'open'] }, 'quadOut'],
      [0.6, { lean: -5, rightLeg: [-8, 0], leftLeg: [16, -10], tilt: -9, right: [70, 20, 'open'] }],
      [0.3, { lean: 2, rightLeg: [2, 0], leftLeg: [3, 0], tilt: 5 }],
    ],
    breath: 0,
  },
} satisfies Record<string, Motion>;
