/** Who takes the last train. Whoever is disturbed shows another face. */
import { type Look, looks, person } from '#art';

export const commuter: Look = {
  ...looks.boy,
  clothes: 'shirt',
  colour: '#f5f7fa',
  trim: '#3f74b8',
  trousers: '#3b4a6b',
  shoes: '#2b3346',
};

const night = '#3a4468';
/** He has been trodden on all day. */
const shadow: Look = {
  ...commuter,
  skin: night,
  hairColour: '#2b3354',
  colour: night,
  trim: night,
  trousers: '#323b5c',
  shoes: '#2b3354',
};

export const inRed: Look = { ...looks.ghost, colour: '#d8343c', trim: '#a31f2e' };

export const inBlack: Look = {
  ...looks.man,
  beard: undefined,
  skin: '#cfd6da',
  hat: 'detective',
  hatColour: '#20242f',
  glasses: 'dark',
  clothes: 'suit',
  colour: '#2a2f3c',
  trim: '#11141c',
  trousers: '#232733',
  shoes: '#14161d',
};

const attendant: Look = {
  ...looks.teacher,
  glasses: undefined,
  skin: '#dfe6ea',
  hat: 'police',
  hatColour: '#2c4f86',
  clothes: 'uniform',
  colour: '#3f6fb4',
  trim: '#f4c24a',
  trousers: '#2c4f86',
};

const beggar: Look = {
  ...looks.oldMan,
  skin: '#c9d2c4',
  hair: 'spiky',
  hairColour: '#8d8a86',
  beard: 'full',
  moustache: undefined,
  glasses: undefined,
  clothes: 'undershirt',
  colour: '#a58d6d',
  trousers: '#6f6350',
};

const disturbed = ['reach', 'haunted'] as const;

export const passengers = {
  nan: person({
    look: commuter,
    height: 300,
    animations: {
      zuo: ['sit', 'nervous'],
      zuoshuo: ['sit', 'nervous', { talks: true }],
      daiji: ['stand', 'nervous'],
      shuohua: ['talk', 'nervous'],
      ditou: 'playPhone',
      daoqian: ['bow', { talks: true }],
    },
  }),
  ying: person({
    look: shadow,
    height: 300,
    animations: {
      daiji: ['hips', 'cross'],
      shuohua: ['hips', 'cross', { talks: true }],
      huishou: ['wave', 'happy'],
      zhen: [...disturbed],
    },
  }),
  lao: person({
    look: looks.oldMan,
    height: 286,
    animations: { daiji: ['stand', 'tearful'], kesou: 'cough', zuo: ['sit', 'happy'], zhen: [...disturbed] },
  }),
  gai: person({
    look: beggar,
    height: 280,
    animations: { daiji: 'beg', zhen: [...disturbed] },
  }),
  hong: person({ look: inRed, height: 280, animations: { daiji: ['float', 'sad'], zhen: ['float', 'happy'] } }),
  cwy: person({
    look: attendant,
    height: 300,
    animations: { daiji: ['behindBack', 'sly'], shuohua: ['behindBack', 'sly', { talks: true }], zhen: [...disturbed] },
  }),
  hei: person({ look: inBlack, height: 300, animations: { daiji: ['stand', 'serious'], zhen: [...disturbed] } }),
  chuang: person({ look: looks.ghost, height: 300, animations: { daiji: ['handsUp', 'haunted'] } }),
};
