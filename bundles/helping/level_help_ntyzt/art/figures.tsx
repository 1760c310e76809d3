/** Who freezes here. */
import { figure, type Look, looks, type Motion, type Move, person, picture, type SkeletonSource } from '#art';

export const thin: Look = {
  ...looks.girl,
  clothes: 'pyjamas',
  colour: '#f9c9d2',
  trim: '#fff4ee',
  trousers: '#f9c9d2',
  shoes: undefined,
};
const warm: Partial<Look> = {
  clothes: 'downJacket',
  colour: '#e8543f',
  trim: '#ffd36b',
  hat: 'bobble',
  hatColour: '#e8543f',
};
const socks: Partial<Look> = { socks: '#5fb2de' };

/** Dry clothes are warm, wet hair is not. */
const rubbing: Motion = {
  pose: { face: 'pleading' },
  steps: [
    [0.3, { left: ['chest'], right: ['belly'], tilt: -4 }],
    [0.3, { left: ['belly'], right: ['chest'], tilt: 4 }],
    [0.3, { left: ['chest'], right: ['belly'], tilt: -3 }],
    [0.9, { left: ['belly'], right: ['chest'], tilt: 5, look: [0.5, 0.2] }],
  ],
};

const tipsy: Motion = {
  pose: { face: 'singing', left: ['hip', 'fist'] },
  steps: [
    [0.4, { right: [130, 30, 'open'], lean: -7, tilt: -9 }],
    [0.4, { right: [110, 50, 'open'], lean: 7, tilt: 9 }],
  ],
};

const scarf = picture(
  34,
  40,
  <g stroke-linecap="round" stroke-linejoin="round">
    <path d="M19 16q8 6 5 18" fill="none" stroke="#c8412f" stroke-width="8" />
    <path d="M20 28h8" stroke="#ffd36b" stroke-width="4" />
    <path d="M11 4q2 9 11 13" fill="none" stroke="#e8543f" stroke-width="9" />
    <path d="M15 6l-6 3M20 12l-5 4" stroke="#ffd36b" stroke-width="3" />
  </g>,
);

/** It drops on its back, kicks twice more, and is no more. */
const faint: Move = {
  once: true,
  steps: [
    [0, {}],
    [0.3, { at: [0, 0.5], angle: -25 }, 'quadOut'],
    [0.7, { at: [-0.7, -3.7], angle: 180 }, 'bounceOut'],
    [0.5, { at: [-0.7, -3.7], angle: 180 }],
    [0.12, { at: [-0.7, -3.6], angle: 168 }],
    [0.12, { at: [-0.7, -3.6], angle: 192 }],
    [0.12, { at: [-0.7, -3.7], angle: 180 }],
    [0.9, { at: [-0.7, -3.7], angle: 180 }],
    [0.3, { at: [-0.7, -3.7], angle: 180, scale: 0 }, 'backIn'],
  ],
};

export const skeletons = {
  girl: person({
    look: thin,
    height: 390,
    skins: {
      socks,
      warm,
      warmSocks: { ...warm, ...socks },
    },
    animations: {
      doudong03: 'freeze',
      doudong01: 'shiver',
      daiji04: rubbing,
      daiji01: ['ease', 'content'],
      shuohua: {
        talks: true,
        pose: { face: 'pleading' },
        steps: [
          [0.35, { left: ['chest', 'fist'], right: [46, 84, 'open'], tilt: 5 }],
          [0.35, { left: ['chest', 'fist'], right: [36, 96, 'open'], tilt: -3 }],
        ],
      },
      gaoxing: 'talkHappy',
      jujue: ['shakeHead', 'talk', { pose: { face: 'hurt' } }],
      he: ['gulp', { holds: { art: 'thermos', size: 15, at: [0, 3] } }],
      hejiu: ['gulp', { holds: { art: 'sake', size: 14, at: [0, 3] } }],
      zui: tipsy,
      ku: 'sob',
      chi: ['eat', { holds: { art: 'roasted-sweet-potato', size: 13, at: [0, 3] } }],
      biezhu: 'needy',
      diulian: {
        talks: true,
        pose: { face: 'sad', arms: ['eyes'], legs: [-6, 10] },
        steps: [
          [0.4, { tilt: -5 }],
          [0.4, { tilt: 5 }],
        ],
      },
      bingdong: { pose: { face: 'shocked', arms: [60, 80, 'open'] }, seconds: 1, breath: 0 },
      huanhu: 'cheer',
    },
  }),
  mosquito: figure({
    parts: {
      body: { art: 'mosquito', size: 78 },
      scarf: { on: 'body', art: scarf, at: [-5, 37], joint: [0.5, 0.75] },
    },
    animations: { fei: 'buzz', yun: faint, kaohuo: 'tremble' },
  }),
} satisfies Record<string, SkeletonSource>;
