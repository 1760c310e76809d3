/** Four friends who sing, three wives who ring, and somebody who brings the bill. */
import { type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const friends = {
  A: { ...looks.boy, glasses: 'round', clothes: 'shirt', colour: '#5b8fd8', trim: '#d8434f' },
  B: { ...looks.father, clothes: 'flowers', colour: '#f08a3c', trim: '#ffe08a', belly: 'round' },
  C: { ...looks.tenant, clothes: 'hoodie', colour: '#4fae8a', trim: '#ffffff' },
  D: {
    ...looks.man,
    hair: 'bald',
    beard: undefined,
    moustache: 'goatee',
    clothes: 'suit',
    colour: '#7a4a8f',
    trim: '#ffc23c',
    trousers: '#5c3a70',
  },
} satisfies Record<string, Look>;

/** Whatever he holds is his wheel. */
const steer: Motion = {
  pose: { arms: ['chest', 'fist'], face: 'calm' },
  steps: [
    [0.9, { tilt: -3, lean: -3, look: [-0.3, 0] }],
    [0.9, { tilt: 3, lean: 3, look: [0.3, 0] }],
  ],
};

/** It rings in his hand. */
const ringing: Motion = { holds: { art: 'mobile-phone', size: 10, at: [-1, 3] } };

export const skeletons = {
  A: person({
    look: friends.A,
    height: 330,
    animations: {
      changge: 'sing',
      haipa: ['playPhone', 'afraid'],
      haipa_shuohua: ['afraid', 'talk', ringing],
      tang: 'sleep',
      tang_shuohua: ['lieSide', 'talk', 'content'],
      liuzou: 'run',
    },
  }),
  B: person({
    look: friends.B,
    height: 330,
    animations: {
      chidongxi: ['sit', 'eat', { holds: { art: 'pizza', size: 13 } }],
      daiji: ['sit', 'puzzled'],
      dianhua01: ['sit', 'playPhone', 'nervous'],
      dianhua01_shuohua: ['sit', 'talk', 'nervous', ringing],
      dianhua02: ['sit', 'phone'],
      raotou: ['sit', 'scratchHead'],
      jingya: ['sit', 'gasp'],
      liuzou: 'run',
    },
  }),
  C: person({
    look: friends.C,
    height: 330,
    animations: {
      dahan: 'cheer',
      daiji: 'ease',
      shouji: 'playPhone',
      shuohua: ['content', 'talk'],
      jingya: 'gasp',
    },
  }),
  D: person({
    look: friends.D,
    height: 330,
    animations: {
      chaoxiao: 'laugh',
      daiji01: 'pocket',
      daiji02: ['playPhone', 'nervous'],
      daiji03: steer,
      shouji: ['playPhone', 'nervous'],
      shuohua: 'talk',
      shengqi: 'talkAngry',
      jingya: 'gasp',
      liuzou: 'run',
    },
  }),
  waifu: person({
    look: { ...looks.woman, colour: '#e8577a' },
    height: 330,
    skins: { B: looks.landlady, D: looks.girl },
    animations: { daiji: ['hips', 'suspicious'], shuohua: 'talkAngry', shengqi: 'talkAngry', zou: 'walk' },
  }),
  fuwuyuan: person({
    look: looks.waitress,
    height: 330,
    animations: {
      daiji: 'idle',
      yidong: 'walk',
      shuohua: ['give', 'talkHappy', { holds: { art: 'receipt', size: 16 } }],
    },
  }),
} satisfies Record<string, SkeletonSource>;
