/** Two sisters-in-law, a husband who eats for two, and a child with a thread in his hand. */
import { animal, type Look, looks, type Motion, person } from '#art';

export const elder: Look = {
  ...looks.auntie,
  hair: 'bun',
  hairColour: '#5a3024',
  clothes: 'apron',
  colour: '#d8505f',
  trim: '#ffe6b0',
  trousers: '#4a4560',
  shoes: '#a32f45',
};

export const younger: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'ponytail',
  clothes: 'dress',
  colour: '#4fb59c',
  trim: '#e9fff4',
  trousers: undefined,
  shoes: '#f4b942',
  cheeks: true,
};

export const husband: Look = {
  ...looks.man,
  build: 'stout',
  hair: 'spiky',
  beard: undefined,
  clothes: 'hoodie',
  colour: '#6a8fd8',
  trim: '#f4f1ea',
  trousers: '#4a4f70',
  shoes: '#e0843c',
};

export const nephew: Look = { ...looks.child, colour: '#ffb63c', trim: '#4a86c8', trousers: '#4a6fa5' };

/** Under the stack of bowls. */
const carrying: Motion = { pose: { arms: ['belly', 'fist'] } };
const seated: Motion = { pose: { sit: true, arms: ['belly'] } };

export const people = {
  elder: person({
    look: elder,
    height: 350,
    animations: {
      duanwan: [
        carrying,
        {
          pose: { face: 'happy' },
          steps: [
            [0.8, { tilt: 6 }],
            [0.8, { tilt: 1 }],
          ],
        },
      ],
      xiwan: [
        carrying,
        {
          talks: true,
          pose: { face: 'happy' },
          steps: [
            [0.4, { tilt: 9, lean: 2 }],
            [0.4, { tilt: 2, lean: 0 }],
          ],
        },
      ],
      kandan: {
        pose: { arms: ['chest'], face: 'loving', look: [0, -0.5] },
        steps: [
          [1, { tilt: 7 }],
          [1, { tilt: 2 }],
        ],
      },
      dengzhe: {
        pose: { left: ['hip', 'fist'], right: ['chin', 'fist'], face: 'sly', look: [0.8, 0] },
        steps: [
          [1, { tilt: 5 }],
          [1, { tilt: -2 }],
        ],
      },
      xiao: ['talkHappy'],
    },
  }),
  younger: person({
    look: younger,
    height: 345,
    skins: { round: { belly: 'round' }, cushion: { belly: 'cushion' } },
    animations: {
      zuozhe: [
        seated,
        {
          pose: { face: 'content' },
          steps: [
            [1.2, { tilt: 6 }],
            [1.2, { tilt: -2 }],
          ],
        },
      ],
      shenlanyao: {
        pose: { arms: [150, 30, 'open'], face: 'happy', leftLeg: [14, -10] },
        steps: [
          [0.7, { lean: 7, tilt: 5 }],
          [0.7, { lean: -7, tilt: -5 }],
        ],
      },
      xinxu: {
        pose: { left: ['belly'], right: ['ear'], face: 'awkward', look: [0.7, 0.2] },
        steps: [
          [0.9, { tilt: 6 }],
          [0.9, { tilt: 0 }],
        ],
      },
      bian: {
        talks: true,
        pose: { left: ['belly'], right: [40, 80, 'open'], face: 'awkward' },
        steps: [
          [0.4, { tilt: 6 }],
          [0.4, { tilt: -3 }],
        ],
      },
      huangle: {
        pose: { arms: [64, 66, 'open'], face: 'nervous', look: [0.5, -0.6] },
        steps: [
          [0.4, { lean: -3, tilt: 4 }],
          [0.4, { lean: 2, tilt: -2 }],
        ],
      },
      baokai: {
        pose: { arms: [110, 30, 'open'], face: 'shocked' },
        steps: [
          [0.1, { at: [0, 3] }],
          [0.2, {}],
        ],
        once: true,
      },
      fangsong: ['ease', 'shy'],
      exin: {
        talks: true,
        pose: { left: ['belly'], right: ['mouth'], face: 'hurt' },
        steps: [
          [0.3, { lean: 9 }],
          [0.3, { lean: 3 }],
        ],
      },
    },
  }),
  husband: person({
    look: husband,
    height: 350,
    animations: {
      hetang: {
        pose: { left: ['belly'], face: 'munching' },
        holds: { art: 'bowl-with-spoon', size: 20, at: [0, 3] },
        steps: [
          [0.6, { right: ['chest', 'fist'], tilt: 4 }],
          [0.5, { right: ['mouth', 'fist'], tilt: -4, lean: -3 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { left: ['belly', 'open'], face: 'happy' },
        holds: { art: 'bowl-with-spoon', size: 20, at: [0, 3] },
        steps: [
          [0.4, { right: ['chest', 'fist'], tilt: 6 }],
          [0.4, { right: ['chest', 'fist'], tilt: -3 }],
        ],
      },
    },
  }),
  nephew: person({
    look: nephew,
    height: 235,
    animations: {
      huanhu: 'cheer',
      lachu: {
        pose: { right: [96, 8, 'fist'], left: ['hip', 'fist'], face: 'glad', look: [0.7, 0.4] },
        steps: [
          [0.5, { lean: 5 }],
          [0.5, { lean: 1 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { right: [96, 8, 'fist'], left: [70, 50, 'open'], face: 'happy', look: [0.7, 0.4] },
        steps: [
          [0.4, { lean: 4, tilt: 4 }],
          [0.4, { lean: 1, tilt: -3 }],
        ],
      },
    },
  }),
  cat: animal({ kind: 'cat', height: 120, animations: { pu: ['sit', 'wag', { pose: { face: 'glad' } }] } }),
};
