import { type Look, looks } from '#art';

/** The engine. */
export const rower: Look = { ...looks.landlord, build: 'man', hair: 'short', hat: 'beanie', hatColour: '#ee5f5b' };

/** He went to sea in it. */
export const lastBuyer: Look = {
  ...looks.zombie,
  skin: '#a9d0c4',
  clothes: 'stripes',
  colour: '#dfe9ea',
  trim: '#5f8f9c',
};
