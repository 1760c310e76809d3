import { type Look, looks } from '#art';

const uniform = { build: 'man', clothes: 'tracksuit', trim: '#ffffff', shoes: '#ffffff' } as const;

/** Zhang Deshuai, as he calls himself. */
export const handsome: Look = {
  ...looks.boy,
  ...uniform,
  hair: 'spiky',
  colour: '#3f77c8',
  trousers: '#3f77c8',
};
/** Pan Bowen. */
export const friend: Look = {
  ...looks.intern,
  ...uniform,
  build: 'lanky',
  hair: 'bowl',
  colour: '#3f77c8',
  trousers: '#3f77c8',
};
