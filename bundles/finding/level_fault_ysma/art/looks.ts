import { type Look, looks } from '#art';

/** Has come for the dripping pipe. */
export const plumber: Look = {
  ...looks.handyman,
  hat: 'cap',
  hatColour: '#e8574f',
  colour: '#ffd98a',
  trim: '#2f77a8',
};

/** The leading lady, and the leading man: one person, since there was money for one. */
export const lady: Look = { ...looks.girl, rearHair: 'shoulder', clothes: 'qipao', colour: '#b9355c', trim: '#ffc23c' };
export const gentleman: Look = {
  ...lady,
  hair: 'parted',
  rearHair: undefined,
  hairColour: '#2d2320',
  moustache: 'twirl',
  lashes: false,
  cheeks: false,
  clothes: 'suit',
  colour: '#3d4668',
  trim: '#ffc23c',
  trousers: '#343c5a',
  shoes: '#23252f',
};

export const girl: Look = {
  ...looks.student,
  rearHair: 'long',
  clothes: 'dress',
  colour: '#f3efe2',
  trim: '#a9c7c2',
  trousers: undefined,
  shoes: '#e8574f',
};

/** Dead, by profession. */
export const corpse: Look = { ...looks.sleeper, colour: '#a9c7e8' };

/** Looks after the tape. */
export const propMan: Look = { ...looks.tenant, colour: '#f2a33a', hair: 'bowl' };

/** Waits for his scene in the washing machine. */
export const diver: Look = { ...looks.boy, hair: 'parted', hairColour: '#5b3420' };

export const director: Look = {
  ...looks.boss,
  hat: 'cap',
  hatColour: '#2c3a4d',
  glasses: 'dark',
  clothes: 'vest',
  colour: '#e9e0cf',
  trim: '#c0532f',
};
