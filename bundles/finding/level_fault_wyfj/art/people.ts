/** Who wants to go, and who does not let her. */
import { type Look, looks, person } from '#art';

export const boss: Look = {
  ...looks.boss,
  build: 'round',
  hair: 'combover',
  hairColour: '#2d2320',
  moustache: 'twirl',
  colour: '#34508a',
  trim: '#e8453c',
  trousers: '#2b3f6e',
  shoes: '#5f3424',
};

export const employee: Look = {
  ...looks.woman,
  hair: 'bangs',
  rearHair: 'pigtails',
  hairColour: '#5a2f24',
  glasses: 'round',
  cheeks: true,
  clothes: 'blouse',
  colour: '#fffaf0',
  trim: '#ee5f5b',
  trousers: '#a8447a',
  shoes: '#ee5f5b',
};

export const people = {
  boss: person({
    look: boss,
    height: 326,
    animations: {
      daiji: {
        pose: { arms: ['hip', 'fist'], face: 'suspicious' },
        steps: [
          [1.6, { tilt: -3, look: [0.4, 0] }],
          [1.6, { tilt: 3, look: [0.7, -0.1] }],
        ],
      },
      shuohua: 'talkAngry',
      xiao: 'boast',
      nao: {
        pose: { face: 'furious', arms: ['head', 'fist'] },
        talks: true,
        steps: [
          [0.12, { lean: -3 }],
          [0.12, { lean: 3 }],
        ],
      },
      dayun01: 'hit',
      dayun02: ['dizzy'],
      qiurao: {
        talks: true,
        pose: { face: 'afraid', arms: [126, 50, 'open'] },
        steps: [
          [0.1, { lean: -2 }],
          [0.1, { lean: 2 }],
        ],
      },
      saihua: ['cheer', 'loving'],
      qiuni: {
        talks: true,
        pose: { face: 'pleading', arms: ['middle', 'open'] },
        steps: [
          [0.4, { lean: 2 }],
          [0.4, { lean: 7, stretch: -0.04 }],
        ],
      },
      ku: 'cry',
    },
  }),
  women: person({
    look: employee,
    height: 300,
    animations: {
      daiji: 'exhausted',
      shuohua: 'talk',
      shengqi: {
        talks: true,
        pose: { face: 'furious' },
        steps: [
          [0.2, { arms: [150, 14, 'fist'], stretch: 0.04 }],
          [0.2, { arms: [132, 26, 'fist'], stretch: -0.03 }],
        ],
      },
      heshui: {
        once: true,
        steps: [
          [0, { face: 'glad', arms: ['chest'] }],
          [0.4, { face: 'content', arms: ['mouth', 'fist'], look: [0, 0.8], lean: -6 }],
          [0.3, { face: 'content', arms: ['mouth', 'fist'], look: [0, 1], lean: -8, stretch: 0.02 }],
          [0.3, { face: 'content', arms: ['mouth', 'fist'], look: [0, 1], lean: -9, stretch: -0.01 }],
          [0.3, { face: 'content', arms: ['mouth', 'fist'], look: [0, 1], lean: -10, stretch: 0.02 }],
        ],
      },
      daduzi: {
        pose: { face: 'awkward', left: ['hip', 'fist'], right: ['belly', 'open'], lean: -6, legs: [9, 0] },
        steps: [
          [0.8, { tilt: -4 }],
          [0.8, { tilt: 4 }],
        ],
      },
      deyi: 'boast',
    },
  }),
};
