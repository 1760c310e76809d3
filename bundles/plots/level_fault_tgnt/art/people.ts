import { type Look, looks, type Motion, person } from '#art';

export const girl: Look = {
  ...looks.girl,
  hat: 'headphones',
  hatColour: '#5b6ad0',
  colour: '#f5b73d',
  shoes: '#ffffff',
};
export const beggar: Look = {
  ...looks.oldMan,
  hat: 'straw',
  hatColour: '#d8b26a',
  clothes: 'shirt',
  colour: '#8f8a6a',
  trim: '#6f6a4d',
  trousers: '#6a6458',
};
export const owner: Look = { ...looks.man, clothes: 'shirt', colour: '#ffffff', trim: '#d8434f' };

/** One eyebrow for the whole world. */
const disdain: Motion = {
  talks: true,
  pose: { arms: ['hip', 'fist'], face: 'cross', look: [0.8, 0] },
  steps: [
    [0.5, { tilt: 9, lean: 2 }],
    [0.5, { tilt: -4, lean: -2 }],
  ],
};

export const people = {
  girl: person({ look: girl, height: 330, animations: { daiji: 'playPhone', xianqi: disdain } }),
  oldMan: person({
    look: beggar,
    height: 330,
    animations: { daiji: ['sitFloor', 'idle', 'content'], shuohua: ['sitFloor', 'talk', 'sly'] },
  }),
  man: person({ look: owner, height: 330, animations: { daiji: ['run', 'alarmed'], shuohua: ['run', 'scream'] } }),
};
