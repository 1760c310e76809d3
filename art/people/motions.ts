/**
 * What people do. A motion is a pose that is held, and steps that change it: each step says how long it takes to get
 * there and what differs from the held pose. A round ends where it began: the first step's time is the way back.
 * Breath, blinking, moving lips and swinging hair come by themselves.
 */
import type { PropName } from '../props.tsx';
import { acting, crouched } from './acting.ts';
import { exploits } from './exploits.ts';
import type { FaceName } from './faces.ts';
import type { Pose } from './pose.ts';
import type { Step } from './timeline.ts';
import { undead } from './undead.ts';

/**
 * Every field is optional, and {} is a complete motion: stand is just that. A pose alone is a held
 * posture, steps alone start from the plain stance, and both together move around the held pose. A
 * motion is plain data and knows no clock or figure. Each entry should set only what it needs,
 * because entries are meant to be joined: hips touches nothing but the arms and sad nothing but
 * the face, so neither disturbs the other.
 */
export interface Motion {
  /**
   * An arm or leg is given as two angles, at the upper joint and at the elbow or knee, or an arm
   * as a spot to touch, like ['hip', 'fist']; a hand shape may follow. The words arms and legs set
   * both sides at once, left, right, leftLeg and rightLeg just one. Angles are mirrored between
   * the sides: handsUp lifts both arms outwards with a single 118, while push needs 84 on the
   * right and -76 on the left to send both the same way.
   */
  pose?: Pose;
  /**
   * A step is a time, the changes and, if wanted, an easing. Changes count from the held pose and
   * not from the step before, so whatever should last must be written again: bow gives the same
   * bent pose twice, reached after 0.45 seconds and kept for 0.5, and its final {} straightens up.
   * In a round all the times add up, the first one included: idle takes 1.8 and 1.8, which makes
   * 3.6. A motion with once needs no way back, so those written out here begin with a time of 0.
   */
  steps?: readonly Step<Pose>[];
  /** Stays in its last pose instead of going round. */
  once?: boolean;
  /** Length of a motion without steps. */
  seconds?: number;
  /**
   * Asks for moving lips, so no step has to shape a mouth. It does not depend on steps: whisper
   * talks in a pose that is simply held, while talk and phone move their arms as well.
   */
  talks?: boolean;
  /** How deep the breath goes; 0 holds it. */
  breath?: number;
  /**
   * One thing at most, and it belongs to the motion as a whole: a step can neither pick it up nor
   * let go of it. The cup of drink is there in all three steps. A motion such as throw, where
   * something leaves the hand, names no thing here and gives only the moment, 0.42 seconds, under
   * events.
   */
  holds?: Holding;
  /** Named moments, in seconds. */
  events?: Readonly<Record<string, number>>;
}

/**
 * Size and place are shares of the height, so one entry fits a child as well as a man. On a figure
 * 200 high the mobile of phone, size 10 at -1 and 1.5, measures 20 and lies 2 to the left of the
 * palm and 3 above it. A negative second number goes down: the broom of sweep sits 12 hundredths
 * below the palm, turned 45 anticlockwise. As the angle ignores the arm, a new arm pose may need a
 * new angle.
 */
export interface Holding {
  /**
   * A name from the table of props, not a drawing; a prop that is renamed or removed there shows
   * up here as a type error.
   */
  art: PropName;
  /** In hundredths of the figure's height. */
  size?: number;
  /**
   * No holding written in this file names a hand, so they all rest on the default. The poses of
   * phone, drink and sweep are built around the right arm, which goes to the ear, to the mouth or
   * swings with the broom. A motion that works with the left arm should say so.
   */
  hand?: 'left' | 'right';
  /** Held things stay upright whatever the arm does; this turns them clockwise. */
  angle?: number;
  /** From the palm, in hundredths of the figure's height: to the right and up. */
  at?: readonly [x: number, y: number];
}

/**
 * Sets the face and leaves the body alone, so it can be laid over any posture without moving an
 * arm. The entries made with it have the same name as their face. Angry, hot and dizzy are also
 * names of faces, but as motions they have steps of their own and bring arms and body along, which
 * matters when they are joined with a posture.
 */
const feeling = (face: FaceName): Motion => ({ pose: { face } });

/**
 * Builds one full cycle, a stride with each leg, from a few numbers. Stride is how far the legs
 * open, knee how far the rear leg bends as it comes through, swing how far the arms go, and
 * seconds the time for both strides together. So walk(24, 34, 24, 0.96) strolls, while run opens
 * the legs to 42, bends the knee to 82 and needs only 0.52 seconds. The figure walks on the spot:
 * no step moves it sideways, so travelling has to be added by whoever uses the motion.
 */
const walk = (stride: number, knee: number, swing: number, seconds: number, pose: Pose = {}): Motion => {
  // One of the four key poses. Front is 1 when the right leg leads and -1 when the left one does;
  // passing is the moment when the legs are side by side. Since angles are mirrored between left
  // and right, giving both legs the same sign drives them apart, one forwards and one back. The
  // arms get the opposite sign of the legs, so each arm swings against the leg on its own side.
  const step = (front: 1 | -1, passing: boolean): Pose => {
    // In passing the legs and arms are nearly closed, at a fixed 4 however long the stride is;
    // otherwise they are open by the full stride and swing. For walk that means 24 and 24, then 4
    // and 4.
    const [leg, arm] = passing ? [4, 4] : [stride, swing];
    // Traced for walk with the right leg in front: open, the right leg is [24, -4] and the left
    // [24, 17], half of the knee's 34. In passing they become [4, 0] and [4, 34]: the standing leg
    // is straight, the other fully bent to clear the ground, and the body rises by 0.6. With front
    // at -1 the legs swap these parts. Knee signs differ between left and right so that both bend
    // backwards, and the 16 and -16 of the elbows bend both forwards.
    return {
      rightLeg: front > 0 ? [leg, passing ? 0 : -4] : [-leg, passing ? -knee : -knee * 0.5],
      leftLeg: front > 0 ? [leg, passing ? knee : knee * 0.5] : [-leg, passing ? 0 : 4],
      right: [front > 0 ? -arm : arm, 16],
      left: [front > 0 ? -arm : arm, -16],
      at: [0, passing ? 0.6 : 0],
    };
  };
  // The four poses share the time evenly, or the figure would limp: 0.96 seconds give 0.24 for
  // each, and the 0.52 of run give 0.13.
  const quarter = seconds / 4;
  // The order matters: right leg in front, left leg passing, left in front, right passing. The
  // first time leads back from the last pose to the first, so the round closes without a jump. The
  // given pose is spread last and wins over the defaults: sneak replaces the lean of 3 with 13 but
  // keeps the turn and the arm behind the body. Breath is held at 0, so that the steps alone lift
  // the body.
  return {
    pose: { turn: 0.8, behind: 'right', lean: 3, ...pose },
    steps: [
      [quarter, step(1, false)],
      [quarter, step(1, true)],
      [quarter, step(-1, false)],
      [quarter, step(-1, true)],
    ],
    breath: 0,
  };
};

/**
 * The spread tables come first, so a name used again further down replaces theirs, and among the
 * three the later one wins. Event times count from the first pose, without the time of the first
 * step: in jump 0.2, 0.24 and 0.22 add up to land at 0.66, and in knock hit at 0.12 is the second
 * pose although the way back takes 0.5. Whoever changes step times has to work out the events
 * again. Very short linear pairs, like the 0.07 of scared, make a tremble.
 */
export const motions = {
  ...acting,
  ...exploits,
  ...undead,

  // ---- postures, to be joined with feelings and talk: ['hips', 'angry']
  stand: {},
  hips: { pose: { arms: ['hip', 'fist'] } },
  folded: { pose: { left: ['chest'], right: ['belly'] } },
  handsUp: { pose: { arms: [118, 52, 'open'] } },
  behindBack: { pose: { arms: [26, -60], behind: 'both' } },
  sit: { pose: { sit: true, legs: [6, 0], arms: ['lap'] } },
  sitSide: {
    pose: { turn: 0.7, rightLeg: [80, -78], leftLeg: [-72, 74], legsInFront: true, right: ['lap'], left: ['lap'] },
  },
  sitFloor: { pose: { legs: [68, -132], legsInFront: true, arms: ['lap'] } },
  squat: { pose: { legs: [64, -112], legsInFront: true, arms: ['lap'] } },
  crouch: { pose: { ...crouched, arms: ['lap'] } },
  kneel: { pose: { legs: [7, 172], arms: [10, -16], tilt: 4, look: [0, -0.7] } },
  lie: { pose: { roll: -90, legs: [4, 0], left: [12, -8], right: [14, -10] } },
  lieSide: {
    pose: { roll: -90, turn: 0.5, left: [24, -40], rightLeg: [26, -50], leftLeg: [-8, 12], right: [50, -120] },
  },
  turned: { pose: { turn: 0.8 } },
  reach: { pose: { right: [96, 4, 'open'], lean: 4, turn: 0.5 } },
  point: { pose: { right: [92, 2, 'point'], lean: 2, turn: 0.4 } },
  give: { pose: { right: [52, 44, 'open'], turn: 0.5, lean: 3 } },
  hold: { pose: { arms: ['belly'] }, holds: { art: 'wrapped-gift', at: [-3, 4], size: 20 } },

  // ---- feelings
  happy: feeling('happy'),
  glad: feeling('glad'),
  serious: feeling('serious'),
  shocked: feeling('shocked'),
  surprised: feeling('surprised'),
  afraid: feeling('afraid'),
  nervous: feeling('nervous'),
  sad: feeling('sad'),
  tearful: feeling('tearful'),
  cross: feeling('cross'),
  furious: feeling('furious'),
  sly: feeling('sly'),
  wink: feeling('wink'),
  puzzled: feeling('puzzled'),
  shy: feeling('shy'),
  content: feeling('content'),
  gloomy: feeling('gloomy'),
  out: feeling('out'),
  loving: feeling('loving'),
  wondering: feeling('wondering'),
  alarmed: feeling('alarmed'),
  hurt: feeling('hurt'),
  proud: feeling('proud'),
  pleading: feeling('pleading'),
  greedy: feeling('greedy'),
  awkward: feeling('awkward'),
  suspicious: feeling('suspicious'),
  haunted: feeling('haunted'),

  // ---- standing about
  idle: {
    steps: [
      [1.8, { tilt: 0, arms: [9, -8] }],
      [1.8, { tilt: 2.5, left: [11, -11], right: [8, -6] }],
    ],
  },
  talk: {
    talks: true,
    steps: [
      [0.5, { right: [20, 62, 'open'], tilt: 0 }],
      [0.45, { right: [34, 78, 'open'], tilt: 4, lean: 1 }],
      [0.5, { right: [18, 56, 'open'], left: [16, 24], tilt: -2 }],
      [0.45, { right: [30, 72, 'open'], left: [20, 40, 'open'], tilt: 3 }],
    ],
  },
  talkHappy: {
    talks: true,
    pose: { face: 'glad' },
    steps: [
      [0.4, { arms: [28, 68, 'open'], tilt: -3 }],
      [0.4, { arms: [40, 84, 'open'], tilt: 3, at: [0, 0.8] }],
      [0.4, { left: [24, 50, 'open'], right: [44, 92, 'open'], tilt: 5 }],
      [0.4, { arms: [34, 74, 'open'], tilt: 0, at: [0, 0.8] }],
    ],
  },
  talkAngry: {
    talks: true,
    pose: { face: 'angry', left: ['hip', 'fist'] },
    steps: [
      [0.28, { right: [44, 96, 'point'], lean: 2 }, 'sineOut'],
      [0.16, { right: [72, 34, 'point'], lean: 6, tilt: 4 }, 'backOut'],
      [0.3, { right: [50, 90, 'point'], lean: 3 }],
      [0.16, { right: [78, 26, 'point'], lean: 7, tilt: 5 }, 'backOut'],
      [0.4, { right: [74, 30, 'point'], lean: 6, tilt: 3 }],
    ],
  },
  whisper: { talks: true, pose: { right: ['cheek', 'open'], lean: 8, tilt: 8, turn: 0.5, face: 'sly' } },
  listen: { pose: { right: ['ear', 'open'], lean: 7, tilt: 10, face: 'puzzled' } },
  think: {
    pose: { right: ['chin', 'fist'], left: ['belly'], tilt: 6, look: [0.4, 0.5], face: 'thinking' },
    steps: [
      [1.2, {}],
      [1.2, { tilt: 10, look: [0.6, 0.6] }],
    ],
  },
  phone: {
    talks: true,
    pose: { right: ['ear', 'fist'], tilt: 7, face: 'calm' },
    holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
    steps: [
      [0.7, { left: [12, -10] }],
      [0.6, { left: [26, 52, 'open'], tilt: 10 }],
      [0.6, { left: [20, 38, 'open'], tilt: 5 }],
    ],
  },
  playPhone: {
    pose: { arms: ['middle', 'fist'], look: [0, -0.9], tilt: 2, face: 'calm' },
    holds: { art: 'mobile-phone', size: 10, at: [-1, 3] },
    steps: [
      [1.4, {}],
      [1, { tilt: 5 }],
    ],
  },

  // ---- signs and answers
  wave: {
    pose: { face: 'happy', tilt: -3 },
    steps: [
      [0.26, { right: [126, 22, 'open'], lean: -1 }],
      [0.26, { right: [132, 58, 'open'], lean: 1 }],
    ],
  },
  nod: {
    steps: [
      [0.3, { look: [0, 0] }],
      [0.18, { look: [0, -1], tilt: 1 }, 'sineOut'],
      [0.2, { look: [0, 0.2] }],
      [0.18, { look: [0, -0.9], tilt: 1 }, 'sineOut'],
      [0.34, { look: [0, 0] }],
    ],
  },
  shakeHead: {
    pose: { face: 'cross' },
    steps: [
      [0.22, { look: [-1, 0], tilt: -3 }],
      [0.26, { look: [1, 0], tilt: 3 }],
    ],
  },
  cheer: {
    pose: { face: 'happy' },
    steps: [
      [0.2, { arms: [60, 70, 'fist'], stretch: -0.07, legs: [10, -18] }, 'sineOut'],
      [0.24, { arms: [150, 14, 'open'], at: [0, 9], stretch: 0.05, legs: [12, -24] }, 'sineOut'],
      [0.22, { arms: [138, 22, 'open'], stretch: -0.03, legs: [5, -6] }, 'sineIn'],
      [0.12, { arms: [130, 30, 'open'] }],
    ],
  },
  clap: {
    pose: { face: 'happy' },
    steps: [
      [0.16, { arms: ['chest', 'open'] }, 'sineOut'],
      [0.14, { arms: ['middle', 'open'], at: [0, 0.6] }, 'sineIn'],
    ],
  },
  bow: {
    once: true,
    steps: [
      [0, {}],
      [0.45, { look: [0, -1], stretch: -0.08, arms: [8, -30], tilt: 3, face: 'content' }],
      [0.5, { look: [0, -1], stretch: -0.08, arms: [8, -30], tilt: 3, face: 'content' }],
      [0.4, {}],
    ],
  },
  knock: {
    pose: { turn: 0.7 },
    steps: [
      [0.5, { right: [52, 78, 'fist'] }],
      [0.12, { right: [66, 52, 'fist'], lean: 3 }, 'quadIn'],
      [0.12, { right: [54, 74, 'fist'], lean: 1 }],
      [0.12, { right: [66, 52, 'fist'], lean: 3 }, 'quadIn'],
      [0.12, { right: [54, 74, 'fist'], lean: 1 }],
      [0.12, { right: [66, 52, 'fist'], lean: 3 }, 'quadIn'],
      [0.2, { right: [52, 78, 'fist'] }],
    ],
    events: { hit: 0.12 },
  },

  // ---- strong feelings
  startled: {
    once: true,
    steps: [
      [0, { stretch: -0.03, arms: [16, 10], face: 'surprised' }],
      [0.1, { stretch: -0.1, arms: [26, 30], legs: [10, -18], face: 'surprised' }],
      [
        0.16,
        { stretch: 0.07, at: [0, 7], arms: [66, 96, 'open'], legs: [14, -16], face: 'shocked', lean: -4 },
        'sineOut',
      ],
      [0.16, { stretch: -0.05, arms: [56, 104, 'open'], face: 'shocked', legs: [8, -8], lean: -4 }, 'sineIn'],
      [0.18, { arms: [52, 100, 'open'], face: 'shocked', legs: [5, 0], lean: -5 }, 'backOut'],
      [0.5, { arms: [50, 104, 'open'], face: 'shocked', legs: [5, 0], lean: -4 }],
    ],
  },
  scared: {
    pose: { face: 'afraid', arms: ['mouth', 'fist'], stretch: -0.03 },
    steps: [
      [0.07, { lean: -1.6, at: [-0.3, 0] }, 'linear'],
      [0.07, { lean: 1.6, at: [0.3, 0] }, 'linear'],
    ],
  },
  shiver: {
    pose: { face: 'nervous', left: ['chest'], right: ['belly'], stretch: -0.02 },
    steps: [
      [0.06, { lean: -1.2, tilt: 1.5, at: [-0.25, 0] }, 'linear'],
      [0.06, { lean: 1.2, tilt: -1.5, at: [0.25, 0] }, 'linear'],
    ],
  },
  angry: {
    pose: { face: 'angry' },
    steps: [
      [0.4, { arms: [26, -30, 'fist'], lean: -4, look: [0, 0.3], stretch: 0.02 }],
      [0.16, { arms: [46, 40, 'fist'], lean: -6, tilt: -5, rightLeg: [16, -50], stretch: 0.02 }, 'sineOut'],
      [0.1, { arms: [24, -16, 'fist'], lean: 7, tilt: 4, stretch: -0.06, legs: [7, -6] }, 'quadIn'],
      [0.16, { arms: [30, -34, 'fist'], lean: 5, tilt: 2, stretch: 0.01 }, 'sineOut'],
      [0.5, { arms: [27, -30, 'fist'], lean: 4, look: [0, -0.2] }],
    ],
  },
  cry: {
    pose: { face: 'crying' },
    steps: [
      [0.24, { arms: ['eyes', 'fist'], tilt: -4, at: [0, 0] }],
      [0.24, { arms: ['eyes', 'fist'], tilt: 4, at: [0, 0.7] }],
    ],
  },
  laugh: {
    pose: { face: 'happy', arms: ['belly'] },
    steps: [
      [0.14, { lean: -4, tilt: -6, look: [0, 0.5], stretch: 0.01 }],
      [0.14, { lean: -1, tilt: -2, look: [0, 0.2], stretch: -0.025 }],
    ],
  },
  dizzy: {
    pose: { face: 'dizzy' },
    steps: [
      [0.6, { lean: -7, tilt: -8, left: [34, 10], right: [14, -10], leftLeg: [8, -8] }],
      [0.3, { tilt: 4, at: [0, -0.4], arms: [22, 0] }],
      [0.6, { lean: 7, tilt: 8, right: [34, 10], left: [14, -10], rightLeg: [8, -8] }],
      [0.3, { tilt: -4, at: [0, -0.4], arms: [22, 0] }],
    ],
  },
  hit: {
    once: true,
    steps: [
      [0, { face: 'surprised' }],
      [0.08, { lean: -16, tilt: -16, arms: [42, 20, 'open'], face: 'hurt', stretch: -0.04 }, 'quadOut'],
      [0.2, { lean: -10, tilt: -6, arms: [30, 10], face: 'hurt' }],
      [0.35, { face: 'hurt', tilt: 3 }, 'backOut'],
    ],
  },

  zapped: {
    pose: { face: 'zapped', arms: [70, 40, 'open'], legs: [10, -10] },
    steps: [
      [0.05, { lean: -3, at: [-0.5, 0.6], stretch: 0.02 }, 'linear'],
      [0.05, { lean: 3, at: [0.5, 0], stretch: -0.02 }, 'linear'],
    ],
  },
  bellyache: {
    pose: { face: 'hurt', arms: ['belly', 'fist'], lean: 4, stretch: -0.05, look: [0, -0.6], legs: [6, -14] },
    steps: [
      [0.3, { tilt: -5, lean: 2 }],
      [0.3, { tilt: 6, lean: 6 }],
    ],
  },
  /** Badly needs a toilet. */
  needy: {
    pose: { face: 'nervous', arms: ['lap', 'fist'], legs: [-6, 10] },
    steps: [
      [0.16, { leftLeg: [4, -16], at: [-0.6, 0], lean: -2 }],
      [0.16, { rightLeg: [4, -16], at: [0.6, 0], lean: 2 }],
    ],
  },
  hot: {
    pose: { face: 'hot', lean: 2 },
    steps: [
      [0.2, { right: [64, 104, 'open'], tilt: 3 }],
      [0.2, { right: [54, 132, 'open'], tilt: 1 }],
    ],
  },
  scream: {
    talks: true,
    pose: { face: 'shocked', arms: ['cheek', 'open'] },
    steps: [
      [0.08, { lean: -1.5, look: [0, 0.3] }],
      [0.08, { lean: 1.5, look: [0, 0.3], stretch: 0.015 }],
    ],
  },
  coverMouth: { pose: { arms: ['mouth'], face: 'surprised' } },
  coverEars: { pose: { arms: ['ear', 'open'], face: 'hurt' } },
  coverEyes: { pose: { arms: ['eyes'], face: 'afraid' } },
  coverNose: { pose: { right: ['mouth', 'fist'], left: [40, 70, 'open'], face: 'hurt', lean: -5 } },
  headache: { pose: { arms: [146, 50, 'open'], face: 'hurt', look: [0, -0.5] } },
  vomit: {
    pose: { face: 'hurt', turn: 0.5, left: ['belly', 'fist'] },
    steps: [
      [0.5, { right: ['mouth'], lean: 4 }],
      [0.16, { right: ['chest', 'fist'], lean: 20, tilt: 14, face: 'shocked', stretch: -0.04 }, 'quadIn'],
      [0.5, { right: ['chest', 'fist'], lean: 22, tilt: 16, face: 'shocked', stretch: -0.05 }],
    ],
    events: { out: 0.16 },
  },
  sneeze: {
    once: true,
    steps: [
      [0, { face: 'content' }],
      [0.6, { lean: -7, tilt: -10, look: [0, 0.6], face: 'puzzled', right: ['chest'] }],
      [0.1, { lean: 12, tilt: 12, look: [0, -1], face: 'hurt', right: ['mouth', 'fist'], stretch: -0.04 }, 'quadIn'],
      [0.5, { face: 'nervous' }, 'backOut'],
    ],
    events: { out: 0.68 },
  },
  yawn: {
    pose: { face: 'content' },
    steps: [
      [0.7, {}],
      [0.7, { right: ['mouth', 'open'], left: [130, 50, 'fist'], look: [0, 0.7], face: 'yawning', stretch: 0.03 }],
      [0.9, { right: ['mouth', 'open'], left: [146, 40, 'fist'], look: [0, 0.9], face: 'yawning', stretch: 0.04 }],
    ],
  },

  // ---- going
  walk: walk(24, 34, 24, 0.96),
  sneak: walk(22, 50, 8, 1.7, { lean: 13, stretch: -0.05, face: 'sly', arms: [30, 96], tilt: 4 }),
  run: {
    ...walk(42, 82, 40, 0.52, { lean: 12, face: 'glad' }),
  },
  jump: {
    once: true,
    steps: [
      [0, {}],
      [0.2, { stretch: -0.12, legs: [16, -30], arms: [24, -16] }],
      [0.24, { stretch: 0.07, at: [0, 18], arms: [124, 20, 'open'], legs: [14, -30], face: 'glad' }, 'quadOut'],
      [0.22, { arms: [90, 20, 'open'], legs: [6, -4], face: 'glad' }, 'quadIn'],
      [0.1, { stretch: -0.1, legs: [12, -22], arms: [30, 10], face: 'glad' }],
      [0.2, { face: 'glad' }, 'backOut'],
    ],
    events: { land: 0.66 },
  },
  fall: {
    once: true,
    steps: [
      [0, { face: 'surprised' }],
      [0.2, { lean: 6, arms: [86, 30, 'open'], face: 'shocked', rightLeg: [16, -10] }],
      [
        0.34,
        { roll: -58, arms: [120, 20, 'open'], face: 'shocked', rightLeg: [36, -30], leftLeg: [20, -10], at: [-4, 4] },
        'quadIn',
      ],
      [0.12, { roll: -90, left: [150, 16, 'open'], right: [96, 10, 'open'], face: 'hurt', legs: [26, -20] }, 'quadIn'],
      [0.13, { roll: -88, at: [0, 3], left: [150, 10], right: [70, 20], face: 'hurt', legs: [22, -16] }, 'sineOut'],
      [0.13, { roll: -90, left: [152, 10], right: [40, 6], face: 'dizzy', legs: [12, 0] }, 'sineIn'],
      [0.5, { roll: -90, left: [152, 10], right: [30, 0], face: 'dizzy', legs: [10, 0] }],
    ],
    events: { land: 0.66 },
  },
  getUp: {
    once: true,
    steps: [
      [0, { roll: -90, arms: [30, 6], face: 'puzzled', legs: [10, 0] }],
      [0.4, { roll: -46, left: [70, -20], right: [20, -40], legs: [40, -80], face: 'puzzled' }],
      [0.35, { legs: [30, -56], lean: 6, arms: [26, -10], face: 'puzzled' }],
      [0.3, {}, 'backOut'],
    ],
  },
  float: {
    pose: { arms: [26, -34], legs: [2, 0] },
    steps: [
      [1.1, { at: [0, 5], lean: -2, tilt: -3 }],
      [1.1, { at: [0, 9], lean: 2, tilt: 3, arms: [34, -24] }],
    ],
  },

  // ---- sitting and lying
  sleep: {
    pose: {
      roll: -90,
      turn: 0.4,
      left: [16, -24],
      right: [30, -110],
      rightLeg: [16, -34],
      leftLeg: [2, 0],
      face: 'asleep',
    },
    seconds: 3.2,
    breath: 2.4,
  },
  doze: {
    pose: { face: 'asleep' },
    steps: [
      [0.4, { tilt: 4, look: [0, -0.4] }],
      [1.6, { tilt: 16, look: [0.2, -1] }, 'quadIn'],
      [0.16, { tilt: 2, look: [0, -0.2] }, 'backOut'],
    ],
  },
  wake: {
    once: true,
    steps: [
      [0, { roll: -90, face: 'asleep', arms: [14, -20] }],
      [0.4, { roll: -90, face: 'puzzled', arms: [14, -20] }],
      [0.45, { roll: 0, sit: true, legs: [8, 0], arms: [26, 10], face: 'puzzled', stretch: 0.03 }, 'backOut'],
      [0.4, { sit: true, legs: [6, 0], arms: [130, 30, 'fist'], face: 'content', tilt: -6 }],
      [0.5, { sit: true, legs: [6, 0], arms: ['lap'], face: 'glad' }],
    ],
  },
  eat: {
    steps: [
      [0.4, { right: ['belly', 'fist'], look: [0, -0.4] }],
      [0.3, { right: ['mouth', 'fist'], look: [0, 0], face: 'surprised' }],
      [0.2, { right: ['chest', 'fist'], face: 'content' }],
      [0.2, { right: ['belly', 'fist'], face: 'happy', tilt: 3 }],
      [0.2, { right: ['belly', 'fist'], face: 'content', tilt: -2 }],
    ],
  },
  drink: {
    pose: { face: 'content' },
    holds: { art: 'cup-with-straw', size: 11, at: [0, 2] },
    steps: [
      [0.5, { right: ['chest', 'fist'] }],
      [0.4, { right: ['mouth', 'fist'], look: [0, 0.5] }],
      [0.7, { right: ['mouth', 'fist'], look: [0, 0.7] }],
    ],
  },
  read: { pose: { arms: ['middle', 'fist'], look: [0, -0.8] }, holds: { art: 'open-book', size: 19, at: [-2, 2] } },
  sweep: {
    pose: { left: ['chest', 'fist'], look: [0, -0.6] },
    holds: { art: 'broom', size: 44, at: [0, -12], angle: -45 },
    steps: [
      [0.4, { right: [12, -30, 'fist'], lean: -3 }],
      [0.4, { right: [42, -6, 'fist'], lean: 6 }],
    ],
  },
  throw: {
    once: true,
    steps: [
      [0, {}],
      [0.35, { right: [150, 60, 'fist'], left: [60, 10], lean: -10, turn: 0.5 }],
      [0.12, { right: [80, 10, 'open'], left: [10, -20], lean: 12, turn: 0.5 }, 'quadIn'],
      [0.4, {}, 'backOut'],
    ],
    events: { out: 0.42 },
  },
  punch: {
    once: true,
    steps: [
      [0, { face: 'cross' }],
      [0.22, { face: 'cross', right: ['chest', 'fist'], left: ['chest', 'fist'], lean: -8, turn: 0.5 }],
      [0.09, { face: 'furious', right: [92, -2, 'fist'], left: ['chest', 'fist'], lean: 11, turn: 0.5 }, 'quadIn'],
      [0.18, { face: 'furious', right: [90, 4, 'fist'], left: ['chest', 'fist'], lean: 9, turn: 0.5 }],
      [0.3, { face: 'cross' }, 'backOut'],
    ],
    events: { hit: 0.31 },
  },
  push: {
    pose: { turn: 0.8, right: [84, 6, 'open'], left: [-76, -8, 'open'], face: 'hurt' },
    steps: [
      [0.4, { lean: 16, leftLeg: [26, 6], rightLeg: [14, -30] }],
      [0.4, { lean: 20, leftLeg: [34, 2], rightLeg: [8, -20] }],
    ],
  },
  climb: {
    steps: [
      [0.3, { left: [160, 8, 'fist'], right: [120, 70, 'fist'], leftLeg: [34, -60], rightLeg: [4, 0], lean: -3 }],
      [0.3, { right: [160, 8, 'fist'], left: [120, 70, 'fist'], rightLeg: [34, -60], leftLeg: [4, 0], lean: 3 }],
    ],
  },
  swim: {
    pose: { roll: 72, turn: 0.6, face: 'glad' },
    steps: [
      [0.4, { right: [170, 0, 'open'], left: [-30, 0, 'open'], rightLeg: [12, -10], leftLeg: [12, 0] }],
      [0.4, { right: [20, 0, 'open'], left: [-170, 0, 'open'], rightLeg: [-12, 0], leftLeg: [-12, 20] }],
    ],
  },
  beg: {
    talks: true,
    pose: { legs: [7, 172], face: 'tearful' },
    steps: [
      [0.3, { arms: ['middle', 'open'], look: [0, 0.5] }],
      [0.3, { arms: ['chest', 'open'], look: [0, 0.2], tilt: 4 }],
    ],
  },
  type: {
    pose: { look: [0, -0.6] },
    steps: [
      [0.12, { left: ['lap'], right: ['belly'] }],
      [0.12, { left: ['belly'], right: ['lap'] }],
    ],
  },
  work: {
    pose: { lean: 8, turn: 0.6, face: 'serious' },
    steps: [
      [0.4, { right: [96, 60, 'fist'], left: [20, -60] }],
      [0.14, { right: [48, 30, 'fist'], lean: 14 }, 'quadIn'],
    ],
    events: { hit: 0.14 },
  },
  pushUp: {
    pose: { turn: 0.5, face: 'hurt', legs: [0, 0], behind: 'left' },
    steps: [
      [0.6, { roll: 64, left: [-62, 0], right: [62, 0], at: [0, -4] }],
      [0.6, { roll: 76, left: [-146, 138], right: [146, -138], at: [0, -6] }],
    ],
  },
  dance: {
    pose: { face: 'happy' },
    steps: [
      [0.3, { left: [132, 20, 'open'], right: [40, -90, 'fist'], lean: -7, tilt: 8, leftLeg: [14, -20] }],
      [0.2, { arms: [60, 60], at: [0, 2] }],
      [0.3, { right: [132, 20, 'open'], left: [40, -90, 'fist'], lean: 7, tilt: -8, rightLeg: [14, -20] }],
      [0.2, { arms: [60, 60], at: [0, 2] }],
    ],
  },
} satisfies Record<string, Motion>;

/**
 * Includes the names from the three spread tables. It relies on satisfies above: declaring motions
 * as a Record of strings would turn this into plain string, and a misspelt motion would no longer
 * be caught.
 */
export type MotionName = keyof typeof motions;
