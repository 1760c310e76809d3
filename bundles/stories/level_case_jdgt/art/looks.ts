import { type Look, looks } from '#art';

export const me: Look = { ...looks.boy, hair: 'short', colour: '#58a68c' };
export const wife: Look = { ...looks.woman, rearHair: 'long', clothes: 'bathrobe', colour: '#f4f0ea', trim: '#e58ba0' };
export const mum: Look = looks.grandma;
export const butler: Look = { ...looks.boss, clothes: 'suit', colour: '#2d2a38', trim: '#c23a4a' };

/** What their shadows know. */
const asWolf = (look: Look): Look => ({
  ...look,
  animal: 'wolf',
  skin: '#8f9cae',
  moustache: undefined,
  glasses: undefined,
});
export const wolfWife = asWolf(wife);
export const wolfMum = asWolf(mum);
export const wolfButler = asWolf(butler);

/** Who comes in the morning. */
