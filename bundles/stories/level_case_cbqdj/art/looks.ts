/*
 * Holds the looks of the characters, shared by still pictures and animated figures, so that a
 * change to the boy shows in both. Where a preset is spread, it comes first, because later keys
 * replace its own.
 */
import { type Look, looks } from '#art';

export const boy: Look = {
  ...looks.child,
  clothes: 'tracksuit',
  colour: '#3f74c9',
  trim: '#ffffff',
  trousers: '#3f74c9',
  shoes: '#ffffff',
};

/** The same red bow as in the photo beside his bed. */
export const mum: Look = { ...looks.ghost, hat: 'bow', hatColour: '#ee4f9a' };
export const mumAlive: Look = { ...looks.mother, rearHair: 'long', hat: 'bow', hatColour: '#ee4f9a' };
export const dad: Look = looks.father;
export const stepdad: Look = {
  ...looks.landlord,
  clothes: 'suit',
  colour: '#5a3f6e',
  trim: '#f2c14e',
  trousers: '#3f2f50',
};
export const stepmum: Look = looks.richLady;
