/** A cook, his daughter, and a friend whose shoes are always the same. */
import { type Look, looks, person } from '#art';

export const cook: Look = { ...looks.cook, trim: '#e8843c', trousers: '#3f4a5e', shoes: '#5d8fc4' };

export const heiress: Look = {
  ...looks.littleGirl,
  clothes: 'apron',
  colour: '#5fc0a8',
  trim: '#fff4d6',
  trousers: '#4a6fa5',
  shoes: '#f4f0ea',
};

export const friend: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'long',
  hairColour: '#2b2136',
  clothes: 'dress',
  colour: '#7d5bb5',
  trim: '#f6e3ff',
  trousers: undefined,
  shoes: '#e8324a',
};

/** Another scarf, another apron, other glasses. */
export const helper: Look = {
  ...looks.cleaner,
  build: 'woman',
  skin: friend.skin,
  wrinkles: false,
  hairColour: '#a9a4a0',
  glasses: 'round',
  colour: '#8fa37a',
  trim: '#f4ead0',
  shoes: '#e8324a',
};

export const people = {
  dad: person({
    look: cook,
    height: 360,
    animations: {
      daiji: {
        pose: { left: ['hip', 'fist'], right: [40, 80, 'open'], face: 'glad' },
        steps: [
          [1, { tilt: 4 }],
          [1, { tilt: -2 }],
        ],
      },
      shuohua: ['talkHappy'],
      haoke: {
        pose: { right: [30, 60, 'open'], left: ['chest', 'open'], face: 'happy' },
        steps: [
          [1, { tilt: 6 }],
          [1, { tilt: 1 }],
        ],
      },
      jieshao: {
        talks: true,
        pose: { right: [78, 12, 'open'], left: ['chest', 'open'], face: 'happy' },
        steps: [
          [0.5, { tilt: 6 }],
          [0.5, { tilt: -2 }],
        ],
      },
      changtang: {
        pose: { left: ['hip', 'fist'], face: 'content' },
        holds: { art: 'bowl-with-spoon', size: 20, at: [0, 3] },
        steps: [
          [0.8, { right: ['chest', 'fist'], tilt: 4 }],
          [0.5, { right: ['mouth', 'fist'], tilt: -4, lean: -3 }],
        ],
      },
      zhuazhu: {
        pose: { arms: ['hip', 'fist'], face: 'suspicious' },
        steps: [
          [0.9, { lean: 3, tilt: 4 }],
          [0.9, { lean: 1, tilt: -2 }],
        ],
      },
      fa: {
        talks: true,
        pose: { left: [70, 30, 'point'], right: ['hip', 'fist'], face: 'cross' },
        steps: [
          [0.3, { lean: 4 }],
          [0.3, { lean: 0 }],
        ],
      },
    },
  }),
  child: person({
    look: heiress,
    height: 250,
    animations: {
      daiji: {
        pose: { face: 'happy', arms: [20, -30] },
        steps: [
          [0.7, { tilt: 6, at: [0, 0] }],
          [0.7, { tilt: -6, at: [0, 1] }],
        ],
      },
      huaiyi: {
        pose: { right: ['chin', 'fist'], left: ['belly'], face: 'suspicious' },
        steps: [
          [1.1, { tilt: 7, look: [0.8, 0] }],
          [1.1, { tilt: 2, look: [0.8, -0.5] }],
        ],
      },
      cangzhi: {
        pose: { left: [34, -70], right: [30, -70], behind: 'both', face: 'sly' },
        steps: [
          [0.7, { tilt: 6, look: [0.8, 0.3] }],
          [0.9, { tilt: -3, look: [-0.8, 0.5] }],
        ],
      },
      dengni: {
        pose: { left: ['chest'], right: ['belly'], face: 'content' },
        steps: [
          [1, { tilt: 5 }],
          [1, { tilt: -3 }],
        ],
      },
    },
  }),
  guimi: person({
    look: friend,
    height: 350,
    animations: {
      /** Something is in the hand that nobody sees. */
      daotang: {
        pose: { left: [18, 60, 'open'], right: ['hip', 'fist'], face: 'glad', lean: -2 },
        steps: [
          [1, { tilt: -5, look: [-0.6, 0.2] }],
          [1, { tilt: 3, look: [0.7, 0] }],
        ],
      },
    },
  }),
  guimi1: person({
    look: helper,
    height: 350,
    animations: {
      xiwan: {
        pose: { arms: ['middle'], face: 'glad', look: [-0.4, 0] },
        holds: { art: 'sponge', size: 12, at: [0, 2] },
        steps: [
          [0.6, { tilt: 5, look: [-0.8, 0] }],
          [0.6, { tilt: -2, look: [0.5, 0] }],
        ],
      },
      toukan: {
        pose: { right: [104, 12, 'fist'], left: ['chest', 'fist'], face: 'greedy', lean: 3 },
        steps: [
          [0.8, { tilt: 5, look: [0.6, 0.6] }],
          [0.8, { tilt: -3, look: [-0.6, -0.3] }],
        ],
      },
      daixie: 'gasp',
      kulian: ['gloomy', 'sad'],
    },
  }),
};
