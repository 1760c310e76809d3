import { type Look, looks } from '#art';

/** He builds, he sells, and he has never lived in any of it. */
export const builder: Look = {
  ...looks.boss,
  build: 'round',
  hat: 'helmet',
  hatColour: '#ff8a3a',
  colour: '#4a3f78',
  trim: '#ffc23c',
  trousers: '#4a3f78',
};
