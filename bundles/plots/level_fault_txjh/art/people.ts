/** A class ten years later. All of them have eaten from the same box. */
import { type Look, looks, person } from '#art';

export const monitor: Look = {
  ...looks.man,
  beard: undefined,
  hair: 'parted',
  clothes: 'shirt',
  colour: '#4f8fd0',
  trim: '#dcecf8',
  trousers: '#3b4a6b',
};
export const iceMan: Look = {
  ...looks.boy,
  hair: 'spiky',
  hat: 'straw',
  hatColour: '#f2cf7a',
  clothes: 'apron',
  colour: '#ffffff',
  trim: '#f58aa8',
  trousers: '#5b7fa8',
};
export const beauty: Look = {
  ...looks.richLady,
  hair: 'fringe',
  rearHair: 'long',
  hairColour: '#9a4d2a',
  clothes: 'dress',
  colour: '#58a878',
  trim: '#ffe27a',
  shoes: '#ffc23c',
};
export const treasurer: Look = {
  ...looks.woman,
  rearHair: 'ponytail',
  glasses: 'round',
  cheeks: true,
  clothes: 'cardigan',
  colour: '#f29b6c',
  trim: '#fff6e6',
  trousers: '#7a5a8e',
  shoes: '#fff6e6',
};
export const round: Look = {
  ...looks.auntie,
  hair: 'bangs',
  rearHair: 'pigtails',
  hairColour: '#3a2520',
  cheeks: true,
  clothes: 'overalls',
  colour: '#fff1c9',
  trim: '#5b8fd0',
  trousers: '#5b8fd0',
  shoes: '#ee5f5b',
};

/** In the order of the photograph. */
export const classmates: Look[] = [monitor, treasurer, round, iceMan, beauty];

/** In the uniform of the school. */
export const asChild = (look: Look): Look => ({
  ...look,
  build: 'child',
  hat: undefined,
  clothes: 'tracksuit',
  colour: '#ffffff',
  trim: '#3f95dc',
  trousers: '#3f95dc',
});

export const people = {
  nansheng: person({
    look: monitor,
    height: 360,
    animations: {
      huanying: {
        pose: { left: ['hip', 'fist'], face: 'glad' },
        steps: [
          [0.5, { right: [110, 40, 'open'], tilt: 4 }],
          [0.5, { right: [128, 20, 'open'], tilt: -2 }],
        ],
      },
      xinxu: ['awkward', 'scratchHead'],
      shuohua: 'talkHappy',
    },
  }),
  xiaocha: person({
    look: beauty,
    height: 345,
    animations: {
      shuaibao: {
        pose: { right: ['hip', 'fist'], left: [38, 96, 'open'], face: 'proud' },
        holds: { art: 'handbag', hand: 'left', size: 24, at: [-2, -9] },
        steps: [
          [1, { tilt: -6, look: [-0.5, 0.2] }],
          [1, { tilt: 3, look: [0.3, 0.2] }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { left: [38, 96, 'open'], face: 'suspicious' },
        holds: { art: 'handbag', hand: 'left', size: 24, at: [-2, -9] },
        steps: [
          [0.4, { right: [72, 20, 'point'], tilt: 5 }],
          [0.4, { right: [64, 40, 'point'], tilt: -2 }],
        ],
      },
      dangzhu: {
        pose: { arms: [42, 10, 'open'], face: 'nervous' },
        steps: [
          [0.5, { tilt: 5, look: [-0.8, 0] }],
          [0.7, { tilt: -4, look: [0.6, -0.6] }],
        ],
      },
    },
  }),
  xiaomei: person({
    look: treasurer,
    height: 335,
    animations: {
      sikao: {
        pose: { left: ['belly'], right: ['chin'], face: 'thinking' },
        steps: [
          [1, { tilt: 6, look: [0.6, 0.4] }],
          [1, { tilt: -3, look: [-0.5, 0.2] }],
        ],
      },
      fanxiangzi: {
        pose: { arms: ['belly', 'open'], face: 'wondering' },
        holds: { art: 'closed-book', hand: 'right', size: 20, at: [-5, 3] },
        steps: [
          [0.9, { tilt: -7, look: [-0.4, -0.7] }],
          [0.9, { tilt: 4, look: [0.3, -0.6] }],
        ],
      },
      zhiwen: {
        pose: { left: ['hip', 'fist'], right: [60, 40, 'point'], face: 'serious' },
        steps: [
          [0.8, { tilt: 5, look: [0.8, 0] }],
          [0.8, { tilt: 0, look: [0.8, 0.1], lean: 3 }],
        ],
      },
      shuohua: 'talk',
    },
  }),
  pangmei: person({
    look: round,
    height: 325,
    animations: {
      wuzui: {
        pose: { left: ['mouth', 'open'], right: ['hip', 'fist'], face: 'happy' },
        steps: [
          [0.6, { tilt: 6, at: [0, 0.6] }],
          [0.6, { tilt: -4 }],
        ],
      },
      /** With what she has kept for ten years. */
      jugun: {
        pose: { left: ['hip', 'fist'], right: [62, 78, 'fist'], face: 'content' },
        steps: [
          [0.9, { tilt: 5 }],
          [0.9, { tilt: -3 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { left: ['chest', 'open'], right: [62, 78, 'fist'], face: 'glad' },
        steps: [
          [0.4, { tilt: 5 }],
          [0.4, { tilt: -4, stretch: 0.02 }],
        ],
      },
    },
  }),
  xiaoshuai: person({
    look: iceMan,
    height: 360,
    animations: {
      maibing: {
        pose: { left: ['hip', 'fist'], right: [50, 84, 'fist'], face: 'glad' },
        holds: { art: 'ice-lolly', size: 17, at: [0, 5] },
        steps: [
          [0.7, { tilt: -5, look: [-0.7, 0] }],
          [0.7, { tilt: 4, look: [-0.3, 0] }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { left: ['ear', 'open'], right: [50, 84, 'fist'], face: 'awkward' },
        holds: { art: 'ice-lolly', size: 17, at: [0, 5] },
        steps: [
          [0.4, { tilt: -8, look: [-0.7, 0] }],
          [0.4, { tilt: 2, look: [-0.7, 0.2] }],
        ],
      },
    },
  }),
};
