/** Who works here, each in a way of his own. */
import { type Look, looks, motions, person } from '#art';

export const chief: Look = {
  ...looks.boss,
  hair: 'bald',
  hairColour: '#5b4a44',
  glasses: 'square',
  colour: '#8a3f63',
  trim: '#ffc23c',
  trousers: '#6f3150',
  shoes: '#3a1d2c',
};

/** Does a thousand push-ups before the first coffee. */
export const strongMan: Look = {
  ...looks.man,
  hair: 'spiky',
  hairColour: '#2d2320',
  clothes: 'tee',
  colour: '#ff7a45',
  trim: '#fff1dc',
  trousers: '#2f4a7a',
  shoes: '#fff6e6',
};

export const sleeper: Look = {
  ...looks.woman,
  rearHair: 'ponytail',
  hairColour: '#6b3a26',
  glasses: 'round',
  cheeks: true,
  colour: '#ffd45e',
  trim: '#ee5f5b',
  trousers: '#5f4a86',
};

const upper = motions.pushUp.steps[0][1];
const lower = motions.pushUp.steps[1][1];

export const people = {
  boss: person({
    look: chief,
    height: 290,
    animations: {
      daiji: ['behindBack', 'serious', 'idle'],
      shuohua02: 'talkHappy',
      laba: {
        pose: { left: ['mouth', 'fist'], right: ['hip', 'fist'], face: 'furious' },
        talks: true,
        holds: { art: 'loudspeaker', hand: 'left', size: 30, at: [-15, 0] },
        steps: [
          [0.12, { lean: -5 }],
          [0.12, { lean: -8, stretch: 0.02 }],
        ],
      },
    },
  }),
  strongMan: person({
    look: strongMan,
    height: 300,
    animations: {
      fuwocheng01: 'pushUp',
      fuwocheng02: {
        ...motions.pushUp,
        steps: [
          [0.22, upper],
          [0.22, lower],
        ],
      },
      shuohua: {
        pose: { ...motions.pushUp.pose, ...upper, face: 'glad' },
        talks: true,
        steps: [
          [0.3, { tilt: -10 }],
          [0.3, { tilt: 2 }],
        ],
      },
    },
  }),
  girl: person({
    look: sleeper,
    height: 264,
    animations: {
      shuijiao: {
        pose: { sit: true, left: ['cheek', 'fist'], right: ['belly'], face: 'asleep' },
        steps: [
          [1.5, { lean: -5, tilt: -14, look: [-0.2, -0.6] }],
          [1.5, { lean: -7, tilt: -19, look: [-0.2, -0.8] }],
        ],
      },
      xinglai: {
        pose: { sit: true, face: 'puzzled', arms: ['lap'] },
        steps: [
          [0.5, { look: [-0.8, 0], tilt: -6 }],
          [0.5, { look: [-0.8, 0], tilt: -6 }],
          [0.4, { look: [0.8, 0], tilt: 6 }],
          [0.5, { look: [0.8, 0], tilt: 6 }],
        ],
      },
      shuohua: ['sit', 'talkAngry'],
      huanhu: ['sit', 'cheer'],
    },
  }),
};
