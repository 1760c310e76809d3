/** Old friends. Left and right are sides of the picture: who faces us has her left hand on the right. */
import { type Look, looks, type Motion, person } from '#art';

export const faces = {
  ajie: { ...looks.boy, hair: 'spiky', clothes: 'hoodie', colour: '#f2a33a', trousers: '#4d6378' },
  xiaobai: {
    ...looks.woman,
    hair: 'fringe',
    rearHair: 'neck',
    glasses: 'round',
    clothes: 'shirt',
    colour: '#f4f6fb',
    trousers: '#6f7fa8',
  },
  chen: { ...looks.doctor },
  dingding: {
    ...looks.girl,
    hair: 'bangs',
    rearHair: 'pigtails',
    clothes: 'dress',
    colour: '#8fa8e0',
    trim: '#ffffff',
  },
  laoe: { ...looks.landlord, clothes: 'suit', colour: '#6a4a5c', trim: '#ffc23c', trousers: '#4a3644' },
} satisfies Record<string, Look>;

export const zhou: Look = { ...looks.oldMan, clothes: 'cardigan', colour: '#7f9c6a' };

const pouring: Motion = {
  pose: { left: ['belly'], right: [64, 60, 'fist'], face: 'content' },
  holds: { art: 'teapot', hand: 'right', size: 22, at: [3, 3] },
  steps: [
    [0.9, { tilt: 5 }],
    [0.9, { tilt: -3 }],
  ],
};

export const people = {
  girl: person({
    look: { ...looks.girl, hat: 'detective', hatColour: '#a8703f' },
    height: 330,
    animations: { daiji: 'think', shuohua: 'talk', jingxia: 'startled' },
  }),
  ajie: person({
    look: faces.ajie,
    height: 305,
    animations: {
      daiji: 'doubt',
      shuohua: 'talk',
      shouji: {
        pose: { left: ['chest'], right: ['hip'], face: 'nervous' },
        holds: { art: 'mobile-phone', hand: 'left', size: 17 },
        steps: [
          [0.6, { tilt: 4 }],
          [0.6, { tilt: -4 }],
        ],
      },
    },
  }),
  xiaobai: person({
    look: faces.xiaobai,
    height: 300,
    animations: { daiji: 'scared', shuohua: 'talk', shui: 'sleep' },
  }),
  chen: person({ look: faces.chen, height: 320, animations: { daiji: 'ease', shuohua: 'explain' } }),
  dingding: person({
    look: faces.dingding,
    height: 285,
    skins: { bow: { hat: 'bow', hatColour: '#f06fa8' } },
    animations: {
      daiji: pouring,
      shuohua: [pouring, { talks: true }],
      duilian: {
        pose: { arms: ['belly'], face: 'sly' },
        steps: [
          [0.5, { tilt: 6 }],
          [0.5, { tilt: -6 }],
        ],
      },
    },
  }),
  laoe: person({ look: faces.laoe, height: 310, animations: { daiji: 'sulk', shuohua: 'talkAngry' } }),
  zhou: person({
    look: zhou,
    height: 320,
    animations: { shui: 'sleep' },
  }),
};
