import { type Look, looks } from '#art';

/** On duty, in what keeps him warm at night. */
export const nightMan: Look = {
  ...looks.guard,
  build: 'man',
  hat: undefined,
  hair: 'short',
  clothes: 'cardigan',
  colour: '#b8795a',
  trim: '#f3dcc0',
  trousers: '#2b3c68',
};
/** What he has worn beneath it all the time. */
export const onDuty: Partial<Look> = {
  hat: 'police',
  hatColour: '#34508a',
  clothes: 'uniform',
  colour: '#5f8fd6',
  trim: '#24355f',
};

export const wanted: Look = {
  build: 'man',
  skin: '#e9bd98',
  hair: 'wet',
  hairColour: '#2b2624',
  beard: 'stubble',
  glasses: 'dark',
  clothes: 'raincoat',
  colour: '#f0b93a',
  trim: '#6b4b1d',
  trousers: '#3c4150',
  shoes: '#2b2d36',
};

/** A uniform of somebody who eats less. */
export const partner: Look = {
  ...looks.policeman,
  build: 'stout',
  skin: '#f0c5a2',
  hair: 'curls',
  hairColour: '#5a3a26',
  moustache: 'twirl',
};
/** When nobody was to know him. */
export const partnerBefore: Look = {
  ...partner,
  hat: undefined,
  clothes: 'hoodie',
  colour: '#56606f',
  trim: '#aeb7c4',
};
