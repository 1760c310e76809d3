/** Three people out of an old romance. */
import { type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const lady: Look = {
  ...looks.girl,
  hair: 'bun',
  rearHair: 'shoulder',
  hairColour: '#2d2320',
  clothes: 'bathrobe',
  colour: '#fff4ec',
  trim: '#f58bb0',
  shoes: undefined,
  socks: undefined,
};
const dress: Partial<Look> = { clothes: 'qipao', colour: '#e85d88', trim: '#ffd36b' };
const whiteSocks: Partial<Look> = { socks: '#ffffff' };

/** In long johns, as every hero in winter. */
export const hero: Look = {
  ...looks.boy,
  hair: 'spiky',
  clothes: 'undershirt',
  colour: '#fdf6e8',
  trim: '#e6d6bd',
  trousers: '#d8434f',
  shoes: undefined,
};
const robe: Partial<Look> = {
  clothes: 'official',
  colour: '#3f6fc0',
  trim: '#ffc23c',
  trousers: '#34508a',
  hat: 'crown',
  hatColour: '#ffc23c',
};
const boots: Partial<Look> = { shoes: '#5a3a22' };

const tyrant: Look = {
  ...looks.boss,
  beard: 'full',
  moustache: undefined,
  hat: 'official',
  hatColour: '#3a2d4d',
  clothes: 'official',
  colour: '#6b4a8f',
  trim: '#e9b64c',
  trousers: '#4b3668',
};

const peeping: Motion = {
  pose: { face: 'nervous' },
  steps: [
    [0.9, { look: [-0.8, 0] }],
    [0.9, { look: [0.8, 0] }],
  ],
};

/** What somebody wears names the skin. */
export const people = {
  dc: person({
    look: lady,
    height: 300,
    skins: { yf: dress, wz: whiteSocks, yfwz: { ...dress, ...whiteSocks } },
    animations: {
      daiji: ['ease', 'nervous'],
      shuohua: ['talk', 'nervous'],
      jiyi: ['point', 'talk'],
      fangxin: ['content', 'idle'],
      de: ['behindBack', 'content'],
    },
  }),
  lvbu: person({
    look: hero,
    height: 290,
    skins: { yf: robe, xz: boots, yfxz: { ...robe, ...boots } },
    animations: {
      daiji: ['sitSide', 'awkward'],
      ti: ['float', 'surprised'],
      shuohua: ['sitSide', 'talk'],
      duo: peeping,
    },
  }),
  dz: person({
    look: tyrant,
    height: 360,
    animations: { daiji: 'walk', zhan: 'hips', shuohua: ['hips', 'talkAngry'], kaixin: ['hips', 'talkHappy'] },
  }),
  neighbour: person({
    look: looks.grandma,
    height: 330,
    animations: { daiji: 'coverEyes', shuohua: ['point', 'talkAngry'] },
  }),
} satisfies Record<string, SkeletonSource>;
