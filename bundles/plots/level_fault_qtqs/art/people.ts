/** The crew of three. The cook and the captain are called after the figures of their first quarrel: `nv` and `nan`. */
import { type Look, looks, type Motion, person } from '#art';

export const boy: Look = {
  ...looks.boy,
  hair: 'spiky',
  hairColour: '#3a2520',
  cheeks: true,
  clothes: 'stripes',
  colour: '#ffffff',
  trim: '#3f77c8',
  trousers: '#2f4a7a',
  shoes: '#c98a55',
};

export const cook: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'neck',
  hairColour: '#7a3f26',
  cheeks: true,
  hat: 'chef',
  clothes: 'apron',
  colour: '#f0717d',
  trim: '#fff6e6',
  trousers: '#5c4a5e',
};

/** What makes him stout is not his own. */
export const captain: Look = {
  ...looks.man,
  hair: 'short',
  hairColour: '#8f8a88',
  beard: undefined,
  moustache: 'twirl',
  hat: 'police',
  hatColour: '#f4f0ea',
  clothes: 'uniform',
  colour: '#34508a',
  trim: '#ffc23c',
  trousers: '#2b3c68',
  belly: 'stuffed',
};

const spear = { art: 'fish-spear', size: 62, angle: 90, at: [6, 0] } as const;

const hungry: Motion = {
  pose: { arms: ['belly'], face: 'dizzy' },
  steps: [
    [0.8, { lean: 4, tilt: 8 }],
    [0.8, { lean: -2, tilt: -4 }],
  ],
};

/** Comes nearer, and does not say why. */
const looming: Motion = {
  pose: { arms: [24, 40, 'open'], face: 'haunted' },
  steps: [
    [0.7, { lean: 5, tilt: 5 }],
    [0.7, { lean: -3, tilt: -4 }],
  ],
};

const beaming: Motion = {
  pose: { arms: [26, -60], behind: 'both', face: 'happy' },
  steps: [
    [0.8, { tilt: 7 }],
    [0.8, { tilt: -5 }],
  ],
};

const crew = {
  wo: person({
    look: boy,
    height: 330,
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      xia: 'scared',
      jingxi: ['surprised', { pose: { arms: [60, 70, 'open'] } }],
      xinxu: ['awkward', { pose: { arms: ['belly'] } }],
      nanguo: ['sitFloor', 'gloomy'],
      chou: ['idle', 'gloomy'],
      kaixin: 'cheer',
      yao: { pose: { right: ['cheek', 'fist'], left: ['belly'], face: 'hurt' } },
      ningfa: { pose: { arms: [150, 14, 'fist'], face: 'glad' } },
    },
  }),
  nv: person({
    look: cook,
    height: 345,
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      chaojia: 'talkAngry',
      shengqi: 'sulk',
      // Smells the meat.
      '06_nv_02': ['listen', 'suspicious', { pose: { arms: ['hip', 'fist'], look: [0.8, 0.2] } }],
      // Is hungry.
      '06_nv_03': hungry,
      juqi: { pose: { right: [30, 60, 'fist'], left: ['hip', 'fist'], face: 'furious' }, holds: spear },
      // Runs at the captain with the spear, and looks at what is on it.
      '04_daoci_2': {
        once: true,
        pose: { turn: 0.5 },
        holds: spear,
        steps: [
          [0, { face: 'cross', right: [30, 60, 'fist'] }],
          [0.3, { face: 'furious', right: [20, 70, 'fist'], lean: -10 }],
          [0.12, { face: 'furious', right: [88, 0, 'fist'], lean: 14, at: [22, 0] }, 'quadIn'],
          [0.5, { face: 'surprised', right: [88, 4, 'fist'], lean: 8, at: [22, 0] }],
        ],
        events: { hit: 0.42 },
      },
      '04_idle_2': {
        pose: { arms: ['hip', 'fist'], face: 'proud' },
        steps: [
          [0.7, { tilt: 6 }],
          [0.7, { tilt: -2 }],
        ],
      },
      bijin: looming,
      xiao: beaming,
      kaixin: 'cheer',
      nanguo: ['sitFloor', 'sad'],
      gei: 'give',
    },
  }),
  nan: person({
    look: captain,
    height: 370,
    skins: { slim: { belly: undefined } },
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      zhao: 'lookAbout',
      xinxu: ['awkward', { pose: { arms: [30, 70, 'open'] } }],
      // Has been let off.
      '04_hy_02': 'laugh',
      // Smells the meat.
      '06_nan_03': ['doubt', { pose: { look: [-0.8, 0.2] } }],
      // Is hungry.
      '06_nan_02': hungry,
      // Hears something rustle.
      '09_nan7': ['talkAngry', 'suspicious'],
      bijin: looming,
      shuijiao: ['sitFloor', 'sleep'],
      xiao: beaming,
      kaixin: 'cheer',
      nanguo: ['sitFloor', 'sad'],
    },
  }),
};

/** The boy is there twice: in the scenes, and as the face of whoever tells them. */
export const people = { ...crew, boy: crew.wo };
