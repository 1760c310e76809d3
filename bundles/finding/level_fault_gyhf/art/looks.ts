import { type Look, looks } from '#art';

export const groom: Look = {
  ...looks.boy,
  clothes: 'suit',
  colour: '#a8243a',
  trim: '#ffc23c',
  trousers: '#8f1f33',
  shoes: '#3a1420',
};

/** She is in white, and outside. */
export const bride = looks.bride;

/** Who sits on the bed wears red. */
export const redBride: Look = { ...looks.bride, colour: '#dc3348', trim: '#ffc23c', shoes: '#ffc23c' };

/** Rather broad in the shoulders, badly shaven, and in no lady's shoes. */
export const broadBride: Look = { ...redBride, build: 'man', beard: 'stubble', shoes: '#2d2320' };

/** The best man, in the bride's red gown. */
export const bestMan: Look = {
  ...broadBride,
  skin: '#e0ad86',
  hair: 'short',
  moustache: 'twirl',
  lashes: false,
};

/** They have come to tease the couple, as friends do on a wedding night. */
export const guests = {
  underBed: { ...looks.tenant, colour: '#3fa7d8' },
  behindCurtain: { ...looks.student, colour: '#7a5bd0', trousers: '#7a5bd0' },
  wardrobe: { ...looks.man, glasses: 'round' },
} satisfies Record<string, Look>;
