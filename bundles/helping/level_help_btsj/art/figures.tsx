/** Who lies awake, and because of whom. */
import { figure, type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const sleeper: Look = {
  ...looks.girl,
  clothes: 'pyjamas',
  colour: '#a9dcc6',
  trim: '#fff8ee',
  trousers: '#a9dcc6',
  shoes: undefined,
};

const tossing: Motion = {
  pose: { face: 'gloomy' },
  steps: [
    [0.5, { arms: ['belly'], tilt: -9, lean: -4 }],
    [1.1, { arms: ['belly'], tilt: -10, lean: -4, look: [-0.5, 0] }],
    [0.3, { left: ['belly'], right: ['cheek', 'open'], tilt: 8, lean: 4 }],
    [1.2, { left: ['belly'], right: ['cheek', 'open'], tilt: 10, lean: 4, look: [0.5, 0.4] }],
  ],
};

/** Her feet itch, and are too far away. */
const itching: Motion = {
  pose: { face: 'hurt', arms: ['belly', 'fist'] },
  steps: [
    [0.14, { lean: -3, tilt: -5 }],
    [0.14, { lean: 3, tilt: 4 }],
    [0.14, { lean: -3, tilt: -4 }],
    [0.14, { lean: 3, tilt: 5 }],
    [1.2, { tilt: 6, face: 'gloomy' }],
  ],
};

const bored: Motion = {
  pose: { arms: ['belly'], face: 'thinking' },
  steps: [
    [1.3, { tilt: 5, look: [0.7, 0.3] }],
    [1.3, { tilt: -4, look: [-0.6, 0.5] }],
  ],
};

const drowsy: Motion = {
  pose: { arms: ['belly'], face: 'content' },
  steps: [
    [1, { tilt: 3 }],
    [0.6, { right: ['mouth', 'open'], look: [0, 0.5], face: 'yawning', stretch: 0.02 }],
    [0.8, { right: ['mouth', 'open'], look: [0, 0.6], face: 'yawning', stretch: 0.02 }],
    [1.4, { tilt: 10, look: [0, -0.4] }],
  ],
};

export const skeletons = {
  girl: person({
    look: sleeper,
    height: 400,
    shadow: false,
    animations: {
      daiji01: tossing,
      daiji: itching,
      fare01: bored,
      daiji02: drowsy,
      shuohua: ['talk', { pose: { face: 'worn' } }],
      gaoxing: 'talkHappy',
      yun01: 'dizzy',
      heshui: ['gulp', { holds: { art: 'floral-water', size: 12, at: [0, 2] } }],
      kanshu: ['read', 'content'],
      wuer: 'coverEars',
      shuizhao: { pose: { arms: ['belly'], face: 'asleep', tilt: 9, look: [0, -0.5] }, seconds: 3, breath: 2.2 },
    },
  }),
  boy: person({
    look: {
      ...looks.boy,
      clothes: 'undershirt',
      colour: '#fff8ee',
      trim: '#d9d2c4',
      shoes: undefined,
      socks: '#8f9a5c',
    },
    height: 350,
    shadow: false,
    animations: {
      daiji: ['sit', 'playPhone'],
      shuohua: ['sit', 'talk', 'puzzled'],
      tanshe: ['handsUp', 'scream', { pose: { arms: [118, 52, 'open'], legs: [18, -20] } }],
    },
  }),
  mosquito: figure({ parts: { body: { art: 'mosquito', size: 84 } }, animations: { animation: 'buzz' } }),
  speaker: figure({ parts: { box: { art: 'loudspeaker-box', size: 210 } }, animations: { zhendong: 'tremble' } }),
} satisfies Record<string, SkeletonSource>;
