/** Who bakes flat cakes, who is said to be worth looking at while she sells them, and who would pay for that. */
import { type Look, looks, type Motion, person } from '#art';

export const husband: Look = {
  ...looks.child,
  build: 'child',
  skin: '#e8b48f',
  hair: 'short',
  hairColour: '#2d2320',
  moustache: 'twirl',
  cheeks: false,
  clothes: 'pyjamas',
  colour: '#8fb8a0',
  trim: '#f4ecd8',
  trousers: '#8fb8a0',
  shoes: undefined,
  socks: '#f4ecd8',
};

export const wife: Look = {
  ...looks.woman,
  hair: 'bangs',
  rearHair: 'long',
  hairColour: '#2f1f24',
  cheeks: true,
  clothes: 'qipao',
  colour: '#e8577a',
  trim: '#ffe3a8',
  trousers: undefined,
  shoes: '#b8324f',
};

/** It is his, and too large even for her. */
const inRobe: Partial<Look> = { clothes: 'bathrobe', colour: '#f3ead6', trim: '#7fa8c9', trousers: '#7fa8c9' };

export const buyer: Look = {
  ...looks.boss,
  build: 'round',
  hair: 'parted',
  hairColour: '#2b2a33',
  glasses: 'dark',
  clothes: 'suit',
  colour: '#6a3fa0',
  trim: '#ffc23c',
  trousers: '#4f2f7c',
  shoes: '#2b1f3f',
};

const ill: Motion['pose'] = { roll: -90, arms: ['belly'], face: 'worn' };

export const people = {
  dl: person({
    look: husband,
    height: 250,
    animations: {
      idle: {
        pose: ill,
        steps: [
          [1.4, { tilt: 0 }],
          [1.4, { tilt: 6, stretch: 0.01 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { ...ill, face: 'sad' },
        steps: [
          [0.4, { right: ['belly'], tilt: 0 }],
          [0.4, { right: [60, 70, 'open'], tilt: 8 }],
        ],
      },
      /** Nobody looks: he is as fit as a fiddle. */
      touxiao: {
        talks: true,
        pose: { ...ill, face: 'sly' },
        steps: [
          [0.3, { tilt: 0 }],
          [0.3, { tilt: 8, right: ['mouth'] }],
        ],
      },
      zhan: ['hips', 'glad'],
      haole: 'cheer',
    },
  }),
  jl: person({
    look: wife,
    height: 310,
    skins: { robe: inRobe },
    animations: {
      idle: {
        pose: { right: ['hip', 'fist'], left: ['belly'], face: 'calm' },
        steps: [
          [1.2, { tilt: -2 }],
          [1.2, { tilt: 4, lean: 1 }],
        ],
      },
      shuohua: 'explain',
      gaoxing: 'talkHappy',
      shengqi: 'talkAngry',
      paizhao: 'winkAtYou',
    },
  }),
  /** On a saddle, as in an advertisement. */
  mt: person({
    look: wife,
    height: 310,
    facing: 'left',
    shadow: false,
    animations: {
      idle: ['sitSide', 'winkAtYou'],
      shuohua: ['sitSide', 'explain'],
      gaoxing: ['sitSide', 'talkHappy'],
      shengqi: ['sitSide', 'talkAngry'],
    },
  }),
  xmq: person({
    look: buyer,
    height: 330,
    facing: 'left',
    animations: {
      idle: {
        pose: { left: ['hip', 'fist'], right: ['chin'], face: 'thinking' },
        steps: [
          [1.3, { tilt: 0 }],
          [1.3, { tilt: 5 }],
        ],
      },
      shuohua: 'haggle',
      shengqi: 'talkAngry',
      chixiao: {
        talks: true,
        pose: { arms: ['chest'], face: 'loving' },
        steps: [
          [0.3, { lean: -4 }],
          [0.3, { lean: 4 }],
        ],
      },
      ku: 'sob',
    },
  }),
};
