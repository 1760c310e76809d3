/** Who freezes here. */
import { figure, type Look, looks, type Motion, person, picture, type SkeletonSource } from '#art';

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
  40,
  28,
  <g transform="scale(.62)">
    <path d="M4 8q28 12 56 0v13q-28 12-56 0z" fill="#e8543f" />
    <path d="M38 16l14-2 6 26-15 3z" fill="#c8412f" />
    <path d="M12 10v13M26 13v13M40 13v12" stroke="#ffd36b" stroke-width="5" />
  </g>,
);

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
      scarf: { on: 'body', art: scarf, at: [-8, 44], angle: -24 },
    },
    animations: { fei: 'buzz', yun: 'topple', kaohuo: 'tremble' },
  }),
} satisfies Record<string, SkeletonSource>;
