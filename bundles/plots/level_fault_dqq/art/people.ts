/** He makes plans; she sees them. */
import { type Look, looks, person } from '#art';

export const planner: Look = {
  ...looks.boy,
  hair: 'spiky',
  clothes: 'hoodie',
  colour: '#4a8fe0',
  trim: '#eaf6ff',
  trousers: '#39466b',
};

/** One knows her by the bow, even in the dark. */
export const swimmer: Look = {
  ...looks.girl,
  rearHair: 'ponytail',
  hat: 'bow',
  hatColour: '#ee4b5c',
  colour: '#ffc544',
  trim: '#fff6df',
  shoes: '#ee4b5c',
};

export const people = {
  boy: person({
    look: planner,
    height: 360,
    animations: {
      /** With the end of a thread in his hand. */
      laxian: {
        pose: { left: [62, 70, 'fist'], right: ['hip', 'fist'], lean: -3, face: 'sly' },
        steps: [
          [0.8, { tilt: -6, look: [-0.8, 0.4] }],
          [0.8, { tilt: -2, look: [-0.8, 0.5], lean: -5 }],
        ],
      },
      hanhua: {
        talks: true,
        pose: { left: [62, 70, 'fist'], right: ['mouth', 'open'], face: 'glad' },
        steps: [
          [0.4, { tilt: -6, look: [-0.8, 0.4], stretch: 0.01 }],
          [0.4, { tilt: -2, look: [-0.8, 0.5] }],
        ],
      },
      kandianshi: [
        'sit',
        {
          pose: { face: 'calm' },
          steps: [
            [1.2, { tilt: -6, look: [-0.7, 0.2] }],
            [1.2, { tilt: -2, look: [-0.8, 0.2] }],
          ],
        },
      ],
      zhidianshi: [
        'sit',
        {
          talks: true,
          pose: { left: [98, 4, 'point'], face: 'glad' },
          steps: [
            [0.5, { tilt: -5, look: [-0.9, 0.2] }],
            [0.5, { tilt: 2, look: [-0.9, 0.2] }],
          ],
        },
      ],
      dadianhua: {
        pose: { right: ['ear', 'fist'], left: ['hip', 'fist'], face: 'sly' },
        holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
        steps: [
          [0.9, { tilt: 8, look: [-0.4, 0.2] }],
          [0.9, { tilt: 4, look: [0.3, 0.3], lean: -2 }],
        ],
      },
      fangxin: {
        talks: true,
        pose: { right: ['ear', 'fist'], face: 'sly' },
        holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
        steps: [
          [0.4, { left: [50, 80, 'open'], tilt: 8 }],
          [0.4, { left: [58, 66, 'open'], tilt: 2, lean: 3 }],
        ],
      },
      /** The cork hangs from his other hand. */
      yingxiong: {
        pose: { right: ['hip', 'fist'], left: [70, -12, 'fist'], face: 'proud', lean: -3, stretch: 0.02 },
        steps: [
          [1, { tilt: -4, look: [-0.3, 0.5] }],
          [1, { tilt: 3, look: [-0.6, 0.3] }],
        ],
      },
      haojiao: {
        talks: true,
        pose: { right: ['chest', 'fist'], left: [70, -12, 'fist'], face: 'proud', lean: -4 },
        steps: [
          [0.4, { tilt: -4 }],
          [0.4, { tilt: 5, stretch: 0.02 }],
        ],
      },
      luoshui: 'scream',
      beibao: {
        pose: { roll: -84, aloft: true, arms: ['belly'], legs: [10, -30], face: 'shy' },
        steps: [
          [0.9, { tilt: 4 }],
          [0.9, { tilt: -4 }],
        ],
      },
    },
  }),
  girl: person({
    look: swimmer,
    height: 340,
    animations: {
      qiuqian: {
        pose: { sit: true, aloft: true, arms: [128, 44, 'fist'], face: 'glad' },
        steps: [
          [0.9, { legs: [8, 4], look: [0.2, 0.5] }],
          [0.9, { legs: [8, 16], look: [0, 0.2] }],
        ],
      },
      kandianshi: [
        'sit',
        {
          pose: { face: 'suspicious' },
          steps: [
            [1.1, { look: [-0.8, 0.1], tilt: -5 }],
            [1.3, { look: [-0.8, 0.1], tilt: -2 }],
          ],
        },
      ],
      /** Up to the waist in water, and quite at ease. */
      zhanshui: {
        pose: { arms: ['hip', 'fist'], face: 'wink' },
        steps: [
          [1.1, { tilt: 5 }],
          [1.1, { tilt: -3 }],
        ],
      },
      baoren: {
        pose: { aloft: true, arms: ['belly', 'fist'], face: 'happy', lean: -4 },
        steps: [
          [0.8, { tilt: 4 }],
          [0.8, { tilt: -4 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { aloft: true, arms: ['belly', 'fist'], face: 'wink', lean: -4 },
        steps: [
          [0.5, { tilt: 6 }],
          [0.5, { tilt: -4 }],
        ],
      },
    },
  }),
};
