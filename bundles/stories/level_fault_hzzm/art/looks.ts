import { type Look, looks } from '#art';

export const detective: Look = {
  ...looks.girl,
  hair: 'fringe',
  rearHair: 'neck',
  hat: 'detective',
  hatColour: '#b07a4a',
  clothes: 'coat',
  colour: '#c79a62',
  trim: '#7a4f2c',
  trousers: '#4a3a38',
  shoes: '#3a2a26',
};

/** The husband, as he looks in the photo of the wedding. */
export const groom: Look = {
  build: 'stout',
  skin: '#d9b79a',
  hair: 'combover',
  hairColour: '#2b2a30',
  beard: 'full',
  clothes: 'suit',
  colour: '#3d4358',
  trim: '#c8343c',
  trousers: '#353a4c',
  shoes: '#23252f',
};
/** And at night. */
export const monster: Look = {
  ...groom,
  skin: '#b9b39a',
  hair: 'wet',
  clothes: 'raincoat',
  colour: '#4f5f4a',
  trim: '#2c352b',
  trousers: '#33382f',
};

export const bride: Look = { ...looks.bride, hair: 'fringe', rearHair: 'shoulder' };

export const friend: Look = { ...looks.woman, hair: 'bangs', rearHair: 'ponytail', colour: '#f5c04a', trim: '#fff1d6' };
