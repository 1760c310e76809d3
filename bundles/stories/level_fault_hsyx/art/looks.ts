import { type Look, looks } from '#art';

/** She tells the story, and is hardly ever seen. */
export const heroine: Look = { ...looks.girl, clothes: 'tee', colour: '#ffd35c', trim: '#fff6da', trousers: '#5f9fd8' };

export const friend: Look = {
  ...looks.student,
  hairColour: '#7a3b2a',
  clothes: 'dress',
  colour: '#f2625f',
  trim: '#fff4e6',
  trousers: undefined,
  shoes: '#ffffff',
};

export const boyfriend: Look = {
  ...looks.boy,
  hair: 'spiky',
  clothes: 'flowers',
  colour: '#1f9fa8',
  trim: '#ffd35c',
  trousers: '#f4efe0',
  shoes: '#d98a4b',
};

export const captain: Look = {
  ...looks.worker,
  hat: 'cap',
  hatColour: '#e8552f',
  beard: 'full',
  hairColour: '#5a4a42',
  colour: '#3f5f86',
  trim: '#ff7a2f',
};

/** As they come back from the sea. */
const drowned = { skin: '#d3e6cf', cheeks: false } satisfies Partial<Look>;
export const friendAtSea: Look = { ...friend, ...drowned };
export const boyfriendAtSea: Look = { ...boyfriend, ...drowned, hair: 'curtains', hairColour: '#1d2a30' };
