import { type Look, looks } from '#art';

export const wife: Look = {
  ...looks.girl,
  hairColour: '#5a3426',
  clothes: 'tee',
  colour: '#f6a6b2',
  trim: '#fff4ea',
  trousers: '#7d8fc9',
  shoes: '#fff1e0',
};

export const husband: Look = {
  ...looks.boy,
  hair: 'curtains',
  clothes: 'apron',
  colour: '#e9eef6',
  trim: '#e8685f',
  trousers: '#3f4a66',
  shoes: '#5d4a40',
};

/** Who came as fast as she could. */
export const friend: Look = {
  ...looks.woman,
  hair: 'bun',
  rearHair: undefined,
  hairColour: '#2f2436',
  glasses: 'round',
  clothes: 'hoodie',
  colour: '#f2b23a',
  trim: '#fff1d6',
  trousers: '#4a5f8a',
};
