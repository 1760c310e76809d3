import { type Look, looks } from '#art';

export const me: Look = looks.patient;

/** In his own clothes he is somebody else. */
export const inStripes: Look = {
  ...looks.boy,
  hair: 'curls',
  hairColour: '#7a4a2c',
  clothes: 'stripes',
  colour: '#ffffff',
  trim: '#8fc4dd',
  trousers: '#a9d2e6',
  shoes: '#7fb3cc',
};

export const hoodie = '#f2913d';

export const staff: Look = { ...looks.doctor, glasses: 'surgical' };
/** What the voice sounded like all the time. */
export const unmasked: Look = { ...looks.doctor, glasses: undefined, cheeks: true };

export const cook: Look = {
  ...looks.auntie,
  hat: 'chef',
  hatColour: '#ffffff',
  clothes: 'apron',
  colour: '#ffffff',
  trim: '#e0664e',
};
