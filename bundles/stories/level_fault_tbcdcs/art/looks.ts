import { type Look, looks } from '#art';

export const student: Look = {
  ...looks.girl,
  rearHair: 'wet',
  clothes: 'pyjamas',
  colour: '#c9b8ee',
  trim: '#ffffff',
  trousers: '#c9b8ee',
  shoes: '#f58bb0',
};

/** Whoever meets her in the dark gets a fright. She has forgotten that she wears it. */
export const masked: Look = { ...student, glasses: 'sheet' };

export const keeper: Look = {
  ...looks.auntie,
  hair: 'bun',
  hairColour: '#5a4038',
  hat: 'bow',
  hatColour: '#ee5f5b',
  wrinkles: true,
  clothes: 'cardigan',
  colour: '#4f9f8c',
  trim: '#ffe3c4',
  trousers: '#4a4560',
  shoes: '#8a4a3a',
};

/** Thirty-five years ago, with the same bow. */
export const champion: Look = {
  ...looks.student,
  hat: 'bow',
  hatColour: '#8a8680',
  colour: '#b9b3a6',
  trim: '#f4f0e6',
  trousers: '#8f897c',
  skin: '#d8d2c4',
  hairColour: '#4a463f',
  cheeks: false,
};
