/** One has filled up, one wants to be paid, and two happen to be near. */
import { type Look, looks, type Motion, person } from '#art';

export const boss: Look = {
  ...looks.handyman,
  build: 'round',
  hair: 'short',
  hat: 'cap',
  hatColour: '#d8434f',
  beard: 'full',
  hairColour: '#3b2a24',
  clothes: 'overalls',
  colour: '#ffe3b0',
  trim: '#d8434f',
  trousers: '#d8434f',
  shoes: '#5b3a29',
};

export const customer: Look = {
  ...looks.boy,
  build: 'lanky',
  clothes: 'suit',
  colour: '#34456f',
  trim: '#d8434f',
  trousers: '#2b3858',
  shoes: '#1d2233',
};

export const sister: Look = {
  ...looks.richLady,
  rearHair: 'shoulder',
  clothes: 'fur',
  colour: '#8a5638',
  trim: '#d9a67a',
  trousers: '#4a3048',
  shoes: '#c8344e',
};

const trembling = (pose: Motion['pose'], far: number): Motion => ({
  pose,
  steps: [
    [0.07, { lean: -far, at: [-0.3, 0] }, 'linear'],
    [0.07, { lean: far, at: [0.3, 0] }, 'linear'],
  ],
});

const shows = { right: [30, 116, 'fist'] } as const;
const hides = { left: ['belly'] } as const;
const wrist = { left: [40, 60, 'fist'] } as const;

export const people = {
  qiqiang: person({
    look: customer,
    height: 286,
    skins: { shirt: { clothes: 'undershirt', colour: '#ffffff', trim: '#cfd8e6' } },
    animations: {
      jingya: {
        pose: { ...shows, face: 'awkward' },
        steps: [
          [1, { tilt: 0 }],
          [1, { tilt: 5, lean: 1 }],
        ],
      },
      jingya01: {
        pose: { face: 'nervous', arms: [16, -6] },
        steps: [
          [1, { look: [-0.6, 0] }],
          [1, { look: [0.6, 0] }],
        ],
      },
      doudong: trembling({ ...shows, ...wrist, face: 'afraid' }, 0.8),
      doudong01: trembling({ ...shows, ...hides, face: 'afraid' }, 1),
      doudong02: trembling({ ...wrist, right: ['belly'], face: 'afraid' }, 1),
      doudong03: trembling({ left: ['chest'], right: ['belly'], face: 'hurt' }, 1.6),
      shuohua: 'explain',
    },
  }),
  daSao: person({
    look: sister,
    height: 276,
    skins: { dress: { clothes: 'dress', colour: '#7a4f9e', trim: '#f4d9ff' } },
    animations: {
      daiji01: {
        pose: { left: [50, 92, 'open'], right: ['hip', 'fist'], face: 'proud' },
        steps: [
          [1.3, {}],
          [1.3, { tilt: 5 }],
        ],
      },
      daiji04: {
        pose: { left: ['hip', 'fist'], right: ['hip', 'fist'], face: 'cross' },
        steps: [
          [1.3, {}],
          [1.3, { tilt: 4 }],
        ],
      },
      daiji02: {
        pose: { left: [50, 92, 'open'], right: ['belly'], face: 'cross' },
        steps: [
          [1.3, {}],
          [1.3, { tilt: 4 }],
        ],
      },
      daiji05: trembling({ left: ['chest'], right: ['belly'], face: 'sad' }, 0.7),
      daiji03: 'startled',
    },
  }),
  xujiang: person({
    look: boss,
    height: 292,
    facing: 'left',
    animations: {
      animation: {
        pose: { arms: ['hip', 'fist'], face: 'suspicious' },
        steps: [
          [1.2, { tilt: 0 }],
          [1.2, { tilt: 5 }],
        ],
      },
      animation2: {
        pose: { arms: ['belly'], face: 'happy' },
        steps: [
          [0.2, { lean: -4, tilt: -5 }],
          [0.2, { lean: -1, stretch: -0.02 }],
        ],
      },
      shuohua: 'haggle',
      shengqi: 'talkAngry',
      xiao: 'talkHappy',
      ganga: 'explain',
    },
  }),
  waimai: person({ look: 'rider', height: 262, animations: { kuqi: 'cry', shuohua: 'talkAngry' } }),
};
