import { type Look, looks } from '#art';

const gold = '#f2b632';

export const tycoon: Look = {
  ...looks.landlord,
  clothes: 'suit',
  colour: gold,
  trim: '#d8343f',
  trousers: '#dd9a22',
  shoes: '#a52a38',
  glasses: 'dark',
};

export const lady: Look = { ...looks.richLady, colour: '#d92f7a', trim: '#ffe08a', hat: 'crown', hatColour: gold };

export const gardener: Look = {
  ...looks.handyman,
  hat: 'straw',
  hatColour: '#f0cf85',
  colour: '#fff1d6',
  trim: '#3f9f6a',
};

export const hawker: Look = { ...looks.man, hat: 'cap', hatColour: '#3f77c8', colour: '#8fb7d8', trim: '#5f8fb8' };

/** She has smiled for five hundred years. */
export const sitter: Look = {
  ...looks.woman,
  hair: 'curtains',
  rearHair: 'long',
  hairColour: '#3a2418',
  lashes: false,
  clothes: 'dress',
  colour: '#4a4a2c',
  trim: '#8a7a3a',
};
