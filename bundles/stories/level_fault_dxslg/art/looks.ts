import { type Look, looks } from '#art';

export const owner: Look = {
  ...looks.boy,
  hair: 'spiky',
  clothes: 'pyjamas',
  colour: '#8fb8a8',
  trim: '#f4f1ea',
  trousers: '#8fb8a8',
};
export const dressed: Partial<Look> = { clothes: 'jumper', colour: '#4f8fd0', trim: '#d5f0f9', trousers: '#3b4a6b' };

/** Xiaomei, whose hair is known from the photo. */
export const ex: Look = {
  ...looks.girl,
  hair: 'bangs',
  rearHair: 'long',
  hairColour: '#b5623c',
  colour: '#f79ab4',
  trim: '#ffffff',
  shoes: '#e86a8c',
};

export const athlete: Look = {
  ...looks.boy,
  skin: '#dca67f',
  hair: 'short',
  clothes: 'tracksuit',
  colour: '#e9edf2',
  trim: '#3f77c8',
  trousers: '#2f4a86',
  shoes: '#ee5f5b',
};

/** Nobody would know her like that. Or would they? */
export const inDisguise: Look = {
  ...ex,
  build: 'woman',
  hair: 'short',
  rearHair: undefined,
  glasses: 'surgical',
  lashes: true,
  cheeks: false,
  clothes: 'hoodie',
  colour: '#56606f',
  trim: '#aeb7c4',
  trousers: '#3a4150',
  shoes: '#e86a8c',
};
export const unmasked: Partial<Look> = { glasses: undefined, cheeks: true, hair: 'bangs', rearHair: 'long' };

/** As long as it is cold. */
export const lady: Look = {
  ...looks.woman,
  skin: '#fbe0d0',
  hair: 'fringe',
  rearHair: 'shoulder',
  hairColour: '#2d2320',
  cheeks: true,
  clothes: 'fur',
  colour: '#f3e6ee',
  trim: '#d8b8cc',
  trousers: '#6a4a78',
  shoes: '#8e3f6a',
};
/** Without the coat, and with the make-up gone. */
export const stallKeeper: Partial<Look> = {
  skin: '#c98f68',
  cheeks: false,
  lashes: false,
  wrinkles: true,
  clothes: 'apron',
  colour: '#7a4a3a',
  trim: '#e0a23c',
  trousers: '#4a3a38',
};
