/** Who works here; dark glasses show who is somebody else after hours. */
import { figure, type Look, looks, person } from '#art';

export const boss: Look = {
  ...looks.boss,
  build: 'round',
  hair: 'parted',
  hairColour: '#3a2a30',
  moustache: 'twirl',
  colour: '#2f8f7a',
  trim: '#ffd34d',
  trousers: '#24705f',
  shoes: '#4b2c24',
};
export const cleaner: Look = {
  ...looks.auntie,
  hat: 'headscarf',
  hatColour: '#ee5f5b',
  clothes: 'apron',
  colour: '#4fa3d8',
  trim: '#fff3d0',
  trousers: '#3f5a86',
};
/** Has been here for thirty years, and praises everything. */
export const flatterer: Look = { ...looks.oldMan, colour: '#b0714a', trim: '#fff3d6', hairColour: '#d8d2cc' };
/** His shoes do not belong into an office. */
export const runner: Look = {
  ...looks.man,
  hair: 'spiky',
  hairColour: '#8d8a92',
  beard: undefined,
  moustache: 'goatee',
  wrinkles: true,
  clothes: 'vest',
  colour: '#4b6fd0',
  trim: '#ffffff',
  trousers: '#37477a',
  shoes: '#ff5a3c',
};
export const streamer: Look = {
  ...looks.girl,
  rearHair: 'pigtails',
  hat: 'headphones',
  hatColour: '#ff7fb0',
  clothes: 'hoodie',
  colour: '#ffd34d',
  trim: '#ff7fb0',
};
export const intern: Look = {
  ...looks.boy,
  hair: 'bowl',
  glasses: 'round',
  clothes: 'shirt',
  colour: '#f4f8ff',
  trim: '#9fc0e8',
};

/** What the intern goes through, one after the other; the last one stays. */
export const costumes = {
  chushi: { hat: 'chef', hatColour: '#ffffff', clothes: 'apron', colour: '#ffffff', trim: '#ee5f5b' },
  jingcha: { hat: 'police', hatColour: '#34508a', clothes: 'uniform', colour: '#5f8fd6', trim: '#24355f' },
  zhentan: { hat: 'detective', hatColour: '#a8763f', clothes: 'coat', colour: '#c69a5c', trim: '#8a5f30' },
  qishou: { hat: 'rider', hatColour: '#ffc23c', clothes: 'tracksuit', colour: '#ffc23c', trim: '#2d2320' },
  guowang: { hat: 'crown', hatColour: '#ffd34d', glasses: 'dark', clothes: 'robe', colour: '#d8324f', trim: '#ffd34d' },
} satisfies Record<string, Partial<Look>>;

export const cool = { glasses: 'dark' } satisfies Partial<Look>;
const skins = { dalao: cool };

export const people = {
  boss: person({
    look: boss,
    height: 236,
    animations: {
      daiji: ['walk', 'proud'],
      /** Busy at last. */
      kanwenjian: ['walk', { pose: { face: 'serious', look: [0, -0.9] }, holds: { art: 'clipboard', size: 24 } }],
      shuohua: 'talkAngry',
      wuyu: ['dazed'],
      nahetong: [
        {
          pose: { face: 'suspicious', left: ['hip', 'fist'], right: ['chest', 'fist'], look: [0.2, -0.7] },
          talks: true,
        },
        { holds: { art: 'page-facing-up', size: 22, at: [0, 5] } },
      ],
      touyun: 'dizzy',
      xuanzhuan: 'twirl',
      zhenjing: ['gasp'],
      saodi: ['sweep', 'pleading'],
    },
  }),
  ayi: person({
    look: cleaner,
    height: 236,
    skins,
    animations: {
      saodi: 'sweep',
      yidong: ['walk', { holds: { art: 'broom', size: 44, at: [0, -8] } }],
      shuohua: 'boast',
      dalao: 'boast',
    },
  }),
  boy1: person({
    look: flatterer,
    height: 250,
    skins,
    animations: {
      daiji: 'type',
      shuohua: ['clap', { talks: true, pose: { face: 'happy' } }],
      dadianhua: 'phone',
      dalao: ['phone', { pose: { face: 'proud', lean: -8 } }],
    },
  }),
  boy2: person({
    look: runner,
    height: 250,
    skins,
    animations: {
      daiji: {
        pose: { face: 'nervous', arms: ['lap'] },
        steps: [
          [0.16, { look: [-0.9, 0.6] }],
          [0.16, { look: [-0.9, 0.7], stretch: 0.02 }],
        ],
      },
      shuohua: 'whisper',
      xiedai: 'crouch',
      paochuqu: 'run',
      dalao: 'boast',
    },
  }),
  girl: person({
    look: streamer,
    height: 240,
    skins,
    animations: { daiji: 'playPhone', shuohua: 'talkHappy', dalao: 'winkAtYou' },
  }),
  shixisheng: person({
    look: intern,
    height: 236,
    skins: costumes,
    animations: {
      daiji: ['type', { pose: { face: 'worn' } }],
      daiji01: ['ease', 'glad'],
      shuohua: ['talk', 'content'],
      cangying: 'lookAbout',
      kuqi: 'cry',
      bianshen: 'boast',
    },
  }),
  fly: figure({ parts: { fly: { art: 'fly', size: 66 } }, animations: { daiji: 'tremble', fei: 'float' } }),
};
