import { type Look, looks } from '#art';

export const student: Look = {
  ...looks.student,
  hair: 'bangs',
  rearHair: 'pigtails',
  hairColour: '#3a2520',
  colour: '#e7665f',
  trousers: '#3d4a6e',
};

export const thief: Look = { ...looks.thief, hair: 'spiky', colour: '#cfd3dc', trim: '#343848', hatColour: '#7a3f52' };
/** His cap has stayed elsewhere. */
export const capless: Look = { ...thief, hat: undefined };

export const dad: Look = {
  ...looks.sleeper,
  hair: 'parted',
  moustache: 'twirl',
  colour: '#8aa6c8',
  trousers: '#8aa6c8',
};
export const mum: Look = { ...looks.auntie, colour: '#7fbf9a', trim: '#fff1d6' };
