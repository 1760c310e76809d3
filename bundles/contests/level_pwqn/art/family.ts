/** Mother and daughter on the edge of their bed. */
import { type Look, looks, person } from '#art';

export const mother: Look = {
  ...looks.woman,
  clothes: 'cardigan',
  colour: '#b56a86',
  trim: '#ffe9d6',
  trousers: '#5d5470',
  shoes: undefined,
  socks: '#e9dcc8',
};
export const daughter: Look = {
  ...looks.littleGirl,
  clothes: 'jumper',
  colour: '#f2b23c',
  trim: '#fff1d6',
  trousers: '#5f7fb4',
  shoes: '#b3543f',
};

const quilt = '#e8735f';
const ice: Partial<Look> = {
  skin: '#a9d3ee',
  colour: '#8fc0e2',
  trim: '#d5ecfa',
  trousers: '#7fb0d8',
  hairColour: '#6f9fc6',
};
const still = { pose: { face: 'shocked', arms: ['chest'] }, seconds: 1, breath: 0 } as const;

const marks = { art: 'paper-note', size: 17, at: [-2, 2] } as const;

export const family = {
  ma: person({
    look: mother,
    skins: { tanzi: { blanket: quilt }, bing: ice, hong: { blanket: quilt, skin: '#ee6a4c' } },
    height: 330,
    animations: {
      daiji: ['freeze', 'sit', { pose: { left: ['chest'], right: ['belly'] } }],
      haoxie: ['shiver', 'sit', 'nervous'],
      nuan: ['sit', 'content'],
      shuohua: ['sit', 'pleading', { talks: true, pose: { arms: ['chest'] } }],
      gaoxing: ['sit', 'happy', { talks: true }],
      bingdong: ['sit', still],
      kanjuan: ['sit', 'read', 'puzzled', { holds: marks }],
      nianfen: ['sit', 'read', 'furious', { talks: true, holds: marks }],
      baozha: ['explode'],
    },
  }),
  nv: person({
    look: daughter,
    skins: { tanzi: { blanket: quilt }, bing: ice },
    height: 236,
    animations: {
      daiji: ['shiver', 'sit', 'tearful'],
      haoxie: ['sit', 'nervous'],
      nuan: ['sit', 'happy'],
      shuohua: ['sit', 'pleading', { talks: true, pose: { arms: ['chest'] } }],
      gaoxing: ['sit', 'happy', { talks: true }],
      bingdong: ['sit', still],
      jingya: ['sit', 'shocked', { talks: true, pose: { arms: ['mouth'] } }],
    },
  }),
};
