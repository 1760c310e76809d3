import { type Look, looks } from '#art';

const grey = '#a19d98';

export const wanted: Look = {
  build: 'man',
  skin: '#e6b48f',
  hair: 'short',
  hairColour: grey,
  beard: 'full',
  clothes: 'shirt',
  colour: '#4b5069',
  trim: '#3a3d4c',
  trousers: '#3a3d4c',
};

/** The same man, when nobody is to know him. */
export const unmasked: Look = {
  ...wanted,
  beard: undefined,
  glasses: 'dark',
  clothes: 'gown',
  colour: '#d9578c',
  trim: '#a32f60',
  trousers: undefined,
  shoes: '#d9578c',
};
export const lady: Look = { ...unmasked, hair: 'bangs', rearHair: 'long', hairColour: '#6b2f3d', cheeks: true };

export const rider: Look = looks.rider;

export const traveller: Look = {
  ...looks.boss,
  build: 'round',
  hair: 'short',
  hairColour: grey,
  moustache: undefined,
  beard: 'full',
  clothes: 'hoodie',
  colour: '#7f8f6a',
  trim: '#f2e8d4',
  trousers: '#5a5f6e',
};

export const checker: Look = {
  ...looks.guard,
  build: 'man',
  skin: '#f1c3a5',
  hatColour: '#2f5fae',
  colour: '#5f8fd6',
  trim: '#24355f',
};
