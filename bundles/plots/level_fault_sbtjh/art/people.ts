/** Two sisters who can be told apart by the colour of their dresses, and by one other thing. */
import { type Look, looks, person } from '#art';

const twin: Look = {
  ...looks.woman,
  hair: 'bangs',
  rearHair: 'shoulder',
  hairColour: '#33241f',
  cheeks: true,
  clothes: 'dress',
  trousers: undefined,
};

export const inWhite: Look = { ...twin, colour: '#fffaf0', trim: '#f3a9b8', shoes: '#f3a9b8' };
export const inBlack: Look = { ...twin, colour: '#33364a', trim: '#f4f1ea', shoes: '#23252f' };

export const father: Look = {
  ...looks.man,
  beard: undefined,
  glasses: 'square',
  moustache: 'goatee',
  hairColour: '#6b625c',
  clothes: 'cardigan',
  colour: '#c9803f',
  trim: '#fff4dc',
};
export const mother: Look = { ...looks.auntie, colour: '#3f9f92', trim: '#ffe3a0', trousers: '#4d4766' };

/** All that glitters on him is borrowed. */
export const suitor: Look = {
  ...looks.boy,
  hair: 'curtains',
  hairColour: '#6b3f22',
  clothes: 'suit',
  colour: '#8a55c7',
  trim: '#ffcb3d',
  trousers: '#7446ab',
  shoes: '#f4f0ea',
};

const cup = (hand: 'left' | 'right') => ({ art: 'bubble-tea', hand, size: 17, at: [0, 4] }) as const;

export const people = {
  dad: person({
    look: father,
    height: 350,
    animations: {
      paishou: ['clap', 'happy'],
      kanpingmu: {
        pose: { left: ['chin'], right: ['hip', 'fist'], face: 'wondering' },
        steps: [
          [1.2, { tilt: -7, look: [-0.8, 0.1] }],
          [1.2, { tilt: -2, look: [-0.9, 0.2], lean: -3 }],
        ],
      },
      zuozhe: [
        'sit',
        {
          pose: { face: 'happy' },
          steps: [
            [0.9, { tilt: 6, look: [0.8, 0] }],
            [0.9, { tilt: 1, look: [0.8, 0.1] }],
          ],
        },
      ],
      /** With a late supper, and both ears at the door. */
      fangshao: {
        pose: { left: ['ear', 'open'], right: ['belly', 'open'], face: 'suspicious' },
        holds: { art: 'steaming-bowl', hand: 'right', size: 19, at: [0, 5] },
        steps: [
          [1, { tilt: -8, look: [-0.9, 0.1], lean: -3 }],
          [0.8, { tilt: 4, look: [0.7, 0] }],
        ],
      },
      shuohua: 'talkHappy',
    },
  }),
  mom: person({
    look: mother,
    height: 325,
    animations: {
      duandangao: {
        pose: { arms: ['belly', 'open'], face: 'happy' },
        holds: { art: 'birthday-cake', hand: 'right', size: 34, at: [-8, 12] },
        steps: [
          [0.9, { tilt: -4, lean: -1 }],
          [0.9, { tilt: 4, lean: 1 }],
        ],
      },
      kanpingmu: {
        pose: { arms: ['chest', 'open'], face: 'glad' },
        steps: [
          [0.9, { tilt: -8, look: [-0.9, 0.1] }],
          [0.9, { tilt: -2, look: [-0.9, 0], stretch: 0.02 }],
        ],
      },
      zuozhe: [
        'sit',
        {
          pose: { arms: ['cheek', 'open'], face: 'loving' },
          steps: [
            [0.9, { tilt: 8, look: [0.8, 0] }],
            [0.9, { tilt: 2, look: [0.8, 0.1] }],
          ],
        },
      ],
    },
  }),
  white: person({
    look: inWhite,
    height: 330,
    animations: {
      /** A cup in her right hand. */
      ganbei: {
        pose: { left: [42, 92, 'fist'], right: ['hip', 'fist'], face: 'happy' },
        holds: cup('left'),
        steps: [
          [1, { tilt: -5, look: [-0.5, 0] }],
          [1, { tilt: 3, look: [0.2, 0.1] }],
        ],
      },
      huachi: {
        pose: { arms: ['cheek', 'open'], face: 'loving' },
        steps: [
          [0.8, { tilt: -8, look: [-0.8, 0.1], lean: -3 }],
          [0.8, { tilt: 6, look: [-0.6, 0.2], lean: 2 }],
        ],
      },
      jieshao: {
        pose: { left: ['hip', 'fist'], right: [48, 60, 'open'], face: 'shy' },
        steps: [
          [1, { tilt: 7, look: [0.6, 0] }],
          [1, { tilt: -3, look: [-0.5, 0] }],
        ],
      },
      tingzhe: {
        pose: { left: ['mouth', 'open'], face: 'surprised' },
        steps: [
          [0.9, { tilt: -7, look: [-0.8, 0] }],
          [0.9, { tilt: -2, look: [-0.8, 0.1] }],
        ],
      },
      /** The same cup, in the other hand. */
      zuoshou: {
        pose: { right: [42, 92, 'fist'], left: ['hip', 'fist'], face: 'content' },
        holds: cup('right'),
        steps: [
          [1, { tilt: 5, look: [0.7, 0] }],
          [1, { tilt: -2, look: [0.6, 0.1] }],
        ],
      },
      liangchu: {
        talks: true,
        pose: { right: [128, 14, 'fist'], left: ['hip', 'fist'], face: 'wink' },
        steps: [
          [0.4, { tilt: 6 }],
          [0.4, { tilt: -3 }],
        ],
      },
      shuohua: 'talkHappy',
    },
  }),
  black: person({
    look: inBlack,
    height: 330,
    animations: {
      zuoshou: {
        pose: { right: [42, 92, 'fist'], left: ['hip', 'fist'], face: 'content' },
        holds: cup('right'),
        steps: [
          [1, { tilt: 5, look: [0.4, 0.1] }],
          [1, { tilt: -3, look: [-0.4, 0] }],
        ],
      },
      jibiji: {
        pose: { left: ['belly', 'open'], face: 'suspicious' },
        holds: { art: 'spiral-notepad', hand: 'left', size: 24, at: [3, 6] },
        steps: [
          [0.25, { right: ['belly', 'fist'], look: [-0.3, -0.6], tilt: -3 }],
          [0.2, { right: ['middle', 'fist'], look: [-0.3, -0.6], tilt: -3 }],
          [0.25, { right: ['belly', 'fist'], look: [-0.3, -0.6], tilt: -3 }],
          [0.8, { right: ['middle', 'fist'], look: [-0.9, 0.1], tilt: -8 }],
        ],
      },
      huaiyi: [
        'folded',
        {
          pose: { face: 'suspicious' },
          steps: [
            [1, { tilt: -7, look: [-0.7, -0.3] }],
            [1, { tilt: -2, look: [-0.8, -0.1] }],
          ],
        },
      ],
      zhuyi: {
        pose: { right: [40, 100, 'point'], left: ['hip', 'fist'], face: 'sly' },
        steps: [
          [0.9, { tilt: 6, look: [0.7, 0] }],
          [0.9, { tilt: 1, look: [0.8, 0.1] }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { right: [40, 100, 'point'], left: ['hip', 'fist'], face: 'sly' },
        steps: [
          [0.4, { tilt: 8, look: [0.8, 0] }],
          [0.4, { tilt: 2, look: [0.8, 0.1] }],
        ],
      },
    },
  }),
  bf: person({
    look: suitor,
    height: 360,
    animations: {
      /** His mouth is with her parents, his hand is with their savings. */
      mogui: {
        pose: { right: [40, 2, 'open'], left: ['chest', 'open'], face: 'glad', lean: -3 },
        steps: [
          [0.8, { tilt: -6, look: [-0.7, 0] }],
          [0.5, { tilt: 4, look: [0.8, -0.4], right: [36, 8, 'open'] }],
        ],
      },
      zhenxin: {
        talks: true,
        pose: { right: [40, 2, 'open'], left: ['chest', 'open'], face: 'pleading', lean: -3 },
        steps: [
          [0.4, { tilt: -8, look: [-0.7, 0] }],
          [0.4, { tilt: -2, look: [-0.7, 0.1] }],
        ],
      },
      qiuhun: {
        pose: { legs: [7, 172], left: [78, 16, 'open'], right: ['chest', 'open'], face: 'loving' },
        steps: [
          [0.8, { tilt: -8, look: [-0.7, 0.4] }],
          [0.8, { tilt: -2, look: [-0.7, 0.5] }],
        ],
      },
      /** With both hands in what she has brought him. */
      kaozhu: {
        talks: true,
        pose: { legs: [7, 172], arms: ['middle', 'fist'], face: 'afraid' },
        steps: [
          [0.12, { tilt: -4, at: [0.4, 0] }],
          [0.12, { tilt: 4, at: [-0.4, 0] }],
        ],
      },
    },
  }),
};
