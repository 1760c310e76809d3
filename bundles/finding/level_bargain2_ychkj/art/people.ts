import { type Look, looks } from '#art';

/** Since they pulled down his house he has had money and no idea what for. */
export const impresario: Look = {
  ...looks.boss,
  build: 'round',
  hair: 'curls',
  hairColour: '#2d2320',
  moustache: 'twirl',
  cheeks: true,
  colour: '#e8a92e',
  trim: '#c8344e',
  trousers: '#c8892a',
};

export const singer: Look = { ...looks.richLady, colour: '#ff4f9a', trim: '#7fe3ff', shoes: '#7fe3ff' };
