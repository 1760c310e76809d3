/** A star, her best friend, and two who make offers. What the friends do tells who is in them. */
import { animal, type Look, looks, type Motion, person } from '#art';

export const star: Look = {
  ...looks.girl,
  hair: 'bangs',
  rearHair: 'long',
  hat: 'bow',
  hatColour: '#ffc23c',
  clothes: 'gown',
  colour: '#d8436f',
  trim: '#ffd98a',
  shoes: '#ffc23c',
};

export const friend: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'neck',
  hairColour: '#6b3f26',
  glasses: 'round',
  cheeks: true,
  clothes: 'overalls',
  colour: '#ffe08a',
  trim: '#4f86c4',
  trousers: '#4f86c4',
  shoes: '#f4f0ea',
};

export const witch: Look = {
  ...looks.oldWoman,
  hair: 'curls',
  hairColour: '#b9a8d8',
  hat: 'witch',
  hatColour: '#5a3f8f',
  glasses: undefined,
  clothes: 'robe',
  colour: '#6b4aa8',
  trim: '#8fe08a',
};

export const boss: Look = { ...looks.boss, colour: '#3f5f4f', trousers: '#35503f', trim: '#ffc23c' };

/** There is nothing on her nose, or there is. */
const pushingGlasses: Motion = {
  steps: [
    [0.5, { right: ['cheek', 'point'], tilt: 2 }],
    [0.2, { right: ['eyes', 'point'], tilt: -4 }],
    [0.7, { right: ['eyes', 'point'], tilt: -4 }],
    [0.4, { right: ['chest'], tilt: 3 }],
  ],
};

const singing: Motion = {
  talks: true,
  holds: { art: 'microphone', size: 17, angle: -40, at: [0, 3] },
};

export const people = {
  star: person({
    look: star,
    height: 350,
    animations: {
      haiqi: {
        pose: { right: ['cheek', 'open'], left: ['belly'], face: 'wondering' },
        steps: [
          [0.9, { tilt: 6, look: [0.6, 0.2] }],
          [0.9, { tilt: -3, look: [-0.5, 0.2] }],
        ],
      },
      shuohua: 'talkHappy',
      tuiyanjing: [pushingGlasses, { pose: { left: ['hip', 'fist'], face: 'happy' } }],
      zhaoyanjing: [pushingGlasses, { talks: true, pose: { left: [34, 90, 'open'], face: 'wondering' } }],
      touxiao: [
        { talks: true, pose: { right: ['mouth'], left: ['hip', 'fist'], face: 'happy' } },
        {
          steps: [
            [0.2, { lean: 3 }],
            [0.2, {}],
          ],
        },
      ],
      hengge: {
        pose: { left: ['hip'], right: ['chest', 'open'], face: 'singing' },
        steps: [
          [0.7, { lean: 4, tilt: 6 }],
          [0.7, { lean: -4, tilt: -6 }],
        ],
      },
      zuozhe: {
        pose: { sit: true, arms: ['lap'], face: 'calm' },
        steps: [
          [1, { tilt: 4 }],
          [1, {}],
        ],
      },
      changge: [
        singing,
        {
          pose: { right: ['chest', 'fist'], face: 'singing' },
          steps: [
            [0.8, { left: [96, 20, 'open'], lean: 4 }],
            [0.8, { left: [70, 40, 'open'], lean: -3 }],
          ],
        },
      ],
    },
  }),
  friend: person({
    look: friend,
    height: 335,
    animations: {
      xianmu: {
        pose: { arms: ['chin', 'fist'], face: 'loving', look: [0.9, 0.1] },
        steps: [
          [0.9, { tilt: 7 }],
          [0.9, { tilt: 1 }],
        ],
      },
      youyu: {
        talks: true,
        pose: { arms: [34, 90, 'open'], face: 'nervous' },
        steps: [
          [0.3, { lean: -3 }],
          [0.3, { lean: 2 }],
        ],
      },
      deyi: {
        talks: true,
        pose: { arms: [120, 40, 'fist'], face: 'glad' },
        steps: [
          [0.3, { stretch: 0.03 }],
          [0.3, {}],
        ],
      },
      qianming: {
        pose: { left: ['hip', 'fist'], face: 'proud', lean: -2 },
        holds: { art: 'fountain-pen', size: 15, angle: 60, at: [2, 0] },
        steps: [
          [0.3, { right: [62, 60, 'fist'] }],
          [0.25, { right: [70, 44, 'fist'] }],
        ],
      },
      tuiyanjing: [pushingGlasses, { pose: { left: [60, 76, 'open'], face: 'awkward' } }],
      shuohua: {
        talks: true,
        pose: { left: [60, 76, 'open'], right: ['chest', 'open'], face: 'pleading' },
        steps: [
          [0.3, { lean: 5 }],
          [0.3, {}],
        ],
      },
      zuozhe: {
        pose: { sit: true, arms: ['lap'], face: 'glad' },
        steps: [
          [1, { tilt: 4 }],
          [1, {}],
        ],
      },
      paodiao: [
        singing,
        {
          pose: { right: ['chest', 'fist'], face: 'afraid' },
          steps: [
            [0.14, { left: [110, 30, 'open'], lean: 6 }],
            [0.14, { left: [60, 60, 'open'], lean: -6 }],
          ],
        },
      ],
      guzhang: 'clap',
      gandong: {
        talks: true,
        pose: { arms: ['cheek', 'fist'], face: 'tearful' },
        steps: [
          [0.4, { tilt: 5 }],
          [0.4, {}],
        ],
      },
    },
  }),
  witch: person({
    look: witch,
    height: 345,
    skins: { driver: { hat: 'cap', hatColour: '#2b3048', clothes: 'suit', colour: '#3f4a66', trim: '#d8436f' } },
    animations: {
      zhaoshou: {
        pose: { left: [60, 90, 'open'], face: 'sly' },
        steps: [
          [0.6, { right: [70, 50, 'open'], lean: 3 }],
          [0.6, { right: [50, 90, 'open'], lean: -2 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { arms: [74, 60, 'open'], face: 'sly' },
        steps: [
          [0.4, { lean: 4, tilt: 5 }],
          [0.4, { tilt: -4 }],
        ],
      },
      kaiche: {
        pose: { sit: true, arms: ['middle', 'fist'], face: 'sly' },
        steps: [
          [0.4, { lean: 2 }],
          [0.4, { lean: -2 }],
        ],
      },
      kaichehua: {
        talks: true,
        pose: { sit: true, arms: ['middle', 'fist'], face: 'sly' },
        steps: [
          [0.4, { tilt: 5 }],
          [0.4, { tilt: -3 }],
        ],
      },
    },
  }),
  boss: person({
    look: boss,
    height: 355,
    animations: {
      dihetong: {
        pose: { left: [58, 40, 'open'], right: ['hip', 'fist'], face: 'greedy', look: [-0.8, 0] },
        steps: [
          [0.7, { lean: -4, tilt: -4 }],
          [0.7, { lean: -1, tilt: 2 }],
        ],
      },
    },
  }),
  cat: animal({
    kind: 'cat',
    height: 130,
    animations: { ting: ['sit', { pose: { face: 'loving' } }], miao: 'call', jingxia: 'fright' },
  }),
};
