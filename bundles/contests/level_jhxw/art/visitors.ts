/** She is alone at home, or so she thought. */
import { type Look, looks, person } from '#art';

export const heroine: Look = {
  ...looks.girl,
  clothes: 'hoodie',
  colour: '#f2a04a',
  trim: '#fff1e0',
  trousers: '#4f6fa8',
  shoes: '#5fae7c',
};

export const vampire: Look = {
  ...looks.boss,
  build: 'man',
  skin: '#d5dde6',
  hairColour: '#1f2130',
  moustache: undefined,
  colour: '#2c2536',
  trim: '#c9344a',
  trousers: '#241e2e',
  tired: true,
};

const thirsty = { face: 'thirsty', look: [-0.7, -0.5] } as const;

export const littleZombie: Look = { ...looks.undead, build: 'child', charm: false };

export const visitors = {
  girl: person({
    look: heroine,
    skins: { wx: { shoes: undefined, socks: '#d9c8a0' } },
    height: 320,
    animations: {
      haipa: ['shiver', 'sit', 'afraid', { pose: { left: ['chest'], right: ['belly'] } }],
      haipa_shuohua: ['sit', 'afraid', { talks: true, pose: { arms: ['chest'] } }],
      jingxia: ['sit', 'shocked', { talks: true, pose: { arms: [128, 30, 'open'] } }],
      tuoxie: ['sit', 'surprised', { pose: { arms: ['lap'], look: [0, -0.8] } }],
      yun: 'faint',
      kaixin: 'dance',
    },
  }),
  xxg: person({
    look: vampire,
    height: 330,
    animations: {
      idle: ['hips', { pose: thirsty }],
      shuohua: ['hips', { talks: true, pose: thirsty }],
      outu: 'vomit',
      tiaowu: 'dance',
    },
  }),
  zhenzi: person({
    look: looks.ghost,
    height: 300,
    animations: { DS_zz: ['haunted', { pose: { left: [96, 4, 'open'], lean: -4, turn: -0.5 } }], tiaowu: 'dance' },
  }),
  jing: person({
    look: { ...looks.ghost, colour: '#f3c6d4', trim: '#d98aa5', hairColour: '#3a2540' },
    height: 300,
    animations: { idle: ['handsUp', 'haunted'], shuohua: ['hips', 'cross', { talks: true }], tiaowu: 'clap' },
  }),
  xjs: person({
    look: littleZombie,
    height: 220,
    animations: { idle: 'stiff', XJS_tiao: 'hopStiff', shuohua: ['stiff', { talks: true }], tiaowu: 'dance' },
  }),
};
