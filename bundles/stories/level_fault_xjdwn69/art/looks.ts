import { type Look, looks } from '#art';

export const blind: Look = {
  ...looks.woman,
  hair: 'parted',
  rearHair: 'long',
  hairColour: '#2b2230',
  clothes: 'dress',
  colour: '#8fa9b8',
  trim: '#eef4f7',
  trousers: undefined,
  shoes: '#5f7484',
};
export const boy: Look = { ...looks.boy, clothes: 'hoodie', hair: 'spiky', colour: '#e8803c', trim: '#fff1d6' };
export const girl: Look = {
  ...looks.student,
  clothes: 'jumper',
  colour: '#c94f86',
  trim: '#ffe3ee',
  trousers: '#4a4f7c',
};
/** She films everything. */
export const friend: Look = {
  ...looks.littleGirl,
  build: 'woman',
  colour: '#5aa4a0',
  hair: 'fringe',
  rearHair: 'neck',
};
export const detective: Look = {
  ...looks.man,
  clothes: 'suit',
  colour: '#6a5f52',
  trim: '#b8463c',
  trousers: '#4c453d',
  hat: 'cap',
  hatColour: '#4c453d',
};
