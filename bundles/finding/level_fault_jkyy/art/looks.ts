import { type Look, looks } from '#art';

/** New in the flat. */
export const tenant: Look = {
  ...looks.intern,
  clothes: 'pyjamas',
  colour: '#f2a65a',
  trim: '#fff1d6',
  trousers: '#5f86c9',
};

/** Lived here before, and in a way still does. */
export const ghost: Look = { ...looks.ghost, hair: 'bangs', cheeks: true, trim: '#a9c0dc' };

export const landlord: Look = looks.landlord;
