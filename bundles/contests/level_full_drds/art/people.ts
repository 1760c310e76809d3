import { type Look, looks, type Motion, person } from '#art';

export const pepper: Look = {
  ...looks.girl,
  hair: 'fringe',
  rearHair: 'neck',
  hairColour: '#2d2320',
  hat: 'knots',
  hatColour: '#2d2320',
  clothes: 'qipao',
  colour: '#e8463f',
  trim: '#ffd36b',
  shoes: '#b3323c',
};

export const storyteller: Look = {
  ...looks.oldMan,
  clothes: 'robe',
  colour: '#4f6f9a',
  trim: '#e9d7a8',
  beard: 'long',
  moustache: undefined,
};

/** He has been through the exams for three hundred years. */
export const candidate: Look = { ...looks.undead, hat: 'scholar', hatColour: '#2f3550' };

/** A deep breath, and the words fly. */
const shout: Motion = {
  once: true,
  steps: [
    [0, { face: 'cross' }],
    [0.16, { lean: -13, tilt: -8, stretch: 0.05, right: [148, 40, 'fist'], left: ['hip', 'fist'], face: 'blowing' }],
    [
      0.08,
      { lean: 14, tilt: 7, stretch: -0.03, right: [92, 2, 'point'], left: ['hip', 'fist'], face: 'furious' },
      'quadIn',
    ],
    [0.36, { lean: 10, tilt: 4, right: [88, 6, 'point'], left: ['hip', 'fist'], face: 'furious' }],
    [0.2, { face: 'proud' }],
  ],
  events: { hit: 0.24 },
};

/** Round and round, and down. */
const beaten: Motion = {
  once: true,
  steps: [
    [0, { face: 'shocked' }],
    [0.08, { lean: -18, tilt: -18, arms: [60, 20, 'open'], face: 'hurt', at: [0, 4] }, 'quadOut'],
    [0.16, { turn: 0.9, arms: [70, 10, 'open'], face: 'dizzy' }, 'linear'],
    [0.16, { turn: -0.9, arms: [70, 10, 'open'], face: 'dizzy' }, 'linear'],
    [0.16, { turn: 0.9, arms: [50, 10, 'open'], face: 'dizzy', lean: 8 }, 'linear'],
    [0.22, { arms: [30, 10, 'open'], face: 'out', lean: -10, tilt: 14, stretch: -0.06, legs: [12, -30] }],
    [0.2, { arms: [24, 4, 'open'], face: 'out', lean: 6, tilt: -12, stretch: -0.1, legs: [16, -46] }],
  ],
};

const HEIGHT = 370;

const opponent = { height: HEIGHT, facing: 'left' } as const;
const blows = { atk: shout, shouji01: 'hit', shouji02: beaten, fuqi: 'clap' } as const;

export const people = {
  pepper: person({
    look: pepper,
    height: HEIGHT,
    facing: 'right',
    animations: {
      daiji: ['idle', 'hips', 'glad'],
      shuohua: ['talkHappy'],
      atk: shout,
      shouji: 'hit',
      ku: 'cry',
      xiao: 'cheer',
    },
  }),
  storyteller: person({
    look: storyteller,
    ...opponent,
    holds: { art: 'folding-hand-fan', size: 24, at: [0, 8] },
    animations: { daiji: ['idle', 'proud'], shuohua: ['talk', 'sly'], ...blows },
  }),
  cook: person({
    look: 'cook',
    ...opponent,
    holds: { art: 'cooking', size: 30, at: [-4, 6] },
    animations: { daiji: ['idle', 'cross'], shuohua: 'talkAngry', ...blows },
  }),
  candidate: person({
    look: candidate,
    ...opponent,
    animations: { daiji: 'hopStiff', shuohua: [{ talks: true }, 'stiff'], ...blows },
  }),
};
