/** Two sisters, their mother, and a man who is dressed for another season. */
import { figure, type Look, looks, type Motion, person } from '#art';

export const elder: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'shoulder',
  glasses: 'round',
  clothes: 'hoodie',
  colour: '#7d6bd0',
  trim: '#f6e3ff',
  trousers: '#3f4a5e',
  shoes: '#f4f0ea',
};

export const younger: Look = {
  ...looks.girl,
  hair: 'bangs',
  rearHair: 'pigtails',
  clothes: 'jumper',
  colour: '#f07f8e',
  trim: '#fff1e0',
  trousers: '#4a6fa5',
  shoes: '#f4f0ea',
};

export const captain: Look = {
  ...looks.man,
  hair: 'short',
  skin: '#d99a70',
  beard: 'stubble',
  clothes: 'downJacket',
  colour: '#f0803a',
  trim: '#3f5f8c',
  trousers: '#3a4460',
  shoes: '#2b3048',
};

export const mother: Look = {
  ...looks.landlady,
  hair: 'curlers',
  clothes: 'flowerApron',
  colour: '#4fa096',
  trim: '#ffdc6a',
  trousers: '#5a5470',
  shoes: '#d8653b',
};

const flowers: Motion = {
  pose: { left: ['belly', 'fist'] },
  holds: { art: 'bouquet', hand: 'left', size: 22, at: [-3, 3] },
};
const kneeling: Motion = { pose: { legs: [7, 172], left: ['chest', 'fist'] } };

export const people = {
  elder: person({
    look: elder,
    height: 345,
    animations: {
      kandaxiao: {
        pose: { left: ['hip', 'fist'], right: ['eyes', 'fist'], face: 'suspicious', look: [0.7, 0] },
        holds: { art: 'magnifying-glass-tilted-left', size: 18, at: [3, 3] },
        steps: [
          [0.8, { lean: 5, tilt: 4 }],
          [0.8, { lean: 2, tilt: -3 }],
        ],
      },
      jujue: ['talk', { pose: { arms: [70, 70, 'open'], face: 'suspicious' } }],
      baoshou: {
        pose: { arms: ['chest'], face: 'suspicious', look: [0.8, 0.1] },
        steps: [
          [1, { tilt: 6 }],
          [1, { tilt: -2 }],
        ],
      },
      dadianhua: {
        pose: { right: ['ear', 'fist'], left: ['hip', 'fist'], face: 'puzzled' },
        holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
        steps: [
          [0.9, { tilt: 8 }],
          [0.9, { tilt: 3, look: [0.6, 0.3] }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { right: ['ear', 'fist'], left: [40, 70, 'open'], face: 'puzzled' },
        holds: { art: 'mobile-phone', size: 10, angle: 6, at: [-1, 1.5] },
        steps: [
          [0.4, { tilt: 8 }],
          [0.4, { tilt: 2 }],
        ],
      },
    },
  }),
  younger: person({
    look: younger,
    height: 335,
    skins: {
      graduate: { hat: 'graduate', hatColour: '#3a4a86', clothes: 'robe', colour: '#3a4a86', trim: '#ffc23c' },
      polar: {
        hat: 'bobble',
        hatColour: '#e5484f',
        clothes: 'downJacket',
        colour: '#e5484f',
        trim: '#fff1e0',
        shoes: '#7a4a38',
      },
    },
    animations: {
      biye: 'cheer',
      baohua: [
        flowers,
        {
          pose: { face: 'shy' },
          steps: [
            [0.9, { tilt: 7 }],
            [0.9, { tilt: 1 }],
          ],
        },
      ],
      wenta: [
        flowers,
        {
          talks: true,
          pose: { right: ['cheek', 'open'], face: 'shy' },
          steps: [
            [0.4, { tilt: 8 }],
            [0.4, { tilt: 2 }],
          ],
        },
      ],
      lengzhu: [
        flowers,
        {
          pose: { right: [50, 80, 'open'], face: 'surprised' },
          steps: [
            [0.8, { tilt: 6 }],
            [0.8, {}],
          ],
        },
      ],
      shoushi: ['ease', 'happy'],
      zhangwang: 'lookAbout',
      huishou: 'wave',
      shuohua: 'talkHappy',
      chijing: {
        talks: true,
        pose: { arms: [84, 50, 'open'], face: 'shocked' },
        steps: [
          [0.3, { at: [0, 1.5] }],
          [0.3, {}],
        ],
      },
    },
  }),
  captain: person({
    look: captain,
    height: 365,
    animations: {
      guizhe: [
        kneeling,
        {
          pose: { right: [64, 76, 'open'], face: 'hot' },
          steps: [
            [0.8, { tilt: 4 }],
            [0.8, { tilt: -3 }],
          ],
        },
      ],
      qiuzhi: [
        kneeling,
        {
          talks: true,
          pose: { right: [80, 60, 'open'], face: 'happy' },
          steps: [
            [0.4, { lean: 5 }],
            [0.4, { lean: 0 }],
          ],
        },
      ],
      chuihan: 'sweatWipe',
      shuohua: ['explain', 'glad'],
      jingli: {
        pose: { right: ['ear', 'open'], left: [8, -6], face: 'proud' },
        steps: [
          [1, { lean: -2 }],
          [1, { lean: 0 }],
        ],
      },
      jieshao: {
        talks: true,
        pose: { left: [84, 10, 'open'], right: ['chest', 'open'], face: 'happy' },
        steps: [
          [0.4, { tilt: -6 }],
          [0.4, { tilt: 2 }],
        ],
      },
    },
  }),
  mother: person({
    look: mother,
    height: 345,
    animations: {
      kangdong: {
        pose: { left: ['hip', 'fist'], face: 'freezing', look: [0.8, 0] },
        holds: { art: 'stopwatch', size: 20, at: [1, 4] },
        steps: [
          [0.07, { right: [56, 84, 'fist'], lean: 1 }, 'linear'],
          [0.07, { right: [56, 84, 'fist'], lean: -1 }, 'linear'],
        ],
      },
      shuohua: {
        talks: true,
        pose: { left: ['hip', 'fist'], face: 'happy' },
        holds: { art: 'stopwatch', size: 20, at: [1, 4] },
        steps: [
          [0.4, { right: [56, 84, 'fist'], tilt: 5 }],
          [0.4, { right: [56, 84, 'fist'], tilt: -3 }],
        ],
      },
      xinxu: {
        talks: true,
        pose: { left: ['hip', 'fist'], face: 'awkward', look: [0.8, 0.4] },
        holds: { art: 'stopwatch', size: 20, at: [1, 4] },
        steps: [
          [0.4, { right: [56, 84, 'fist'], tilt: 6 }],
          [0.4, { right: [56, 84, 'fist'], tilt: 0 }],
        ],
      },
      shangcai: 'serve',
      deyi: [{ talks: true }, 'serve', 'happy'],
    },
  }),
  /** It has heard that there is something warm. */
  penguin: figure({
    parts: {
      penguin: { art: 'penguin', size: 112 },
      bowl: { on: 'penguin', art: 'bowl-with-spoon', size: 46, at: [-28, 16] },
    },
    animations: { paidui: 'sway', cuicai: 'hop' },
  }),
};
