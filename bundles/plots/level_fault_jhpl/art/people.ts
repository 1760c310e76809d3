import { animal, type Look, looks, person } from '#art';

export const fatty: Look = {
  ...looks.boy,
  build: 'stout',
  hair: 'bowl',
  clothes: 'hoodie',
  colour: '#f2a23c',
  trim: '#fff1d6',
};
export const liu: Look = { ...looks.boy, glasses: 'round', clothes: 'tee', colour: '#4f9fd6', trim: '#ffffff' };
export const tall: Look = {
  ...looks.boy,
  build: 'lanky',
  hat: 'cap',
  hatColour: '#5aa86a',
  clothes: 'tracksuit',
  colour: '#5aa86a',
};
/** Seen only where he should not be. */
export const me: Look = { ...looks.boy, hair: 'spiky', clothes: 'hoodie', colour: '#8d7be0', trim: '#e9e2ff' };
export const linXia: Look = {
  ...looks.girl,
  hair: 'fringe',
  rearHair: 'ponytail',
  clothes: 'tracksuit',
  colour: '#ee6f8a',
  trim: '#ffffff',
  trousers: '#4a4f78',
  shoes: '#ffffff',
};

export const people = {
  role1: person({
    look: fatty,
    height: 340,
    animations: { daiji: ['sitFloor', 'eat'], shuohua: ['sitFloor', 'talk', 'puzzled'] },
  }),
  role2: person({
    look: liu,
    height: 350,
    animations: { daiji: ['idle', 'wondering'], shuohua: ['talk', 'point', 'glad'] },
  }),
  role3: person({ look: tall, height: 375, animations: { daiji: ['hips', 'idle'], shuohua: ['talk', 'happy'] } }),
  /** Not quite of this world: nothing lies under him. */
  role4: person({
    look: liu,
    height: 350,
    animations: {
      daiji: ['idle', { pose: { aloft: true, face: 'sly' } }],
      shuohua: ['talk', { pose: { aloft: true, face: 'glad', right: [70, 40, 'open'] } }],
    },
  }),
  role5: person({
    look: linXia,
    height: 340,
    animations: { daiji: ['idle', 'serious'], shuohua: ['talk', 'serious', { pose: { right: ['chin'] } }] },
  }),
  role6: animal({
    kind: 'dog',
    height: 130,
    animations: { daiji: 'wag', jiao: ['call', { pose: { face: 'angry' } }] },
  }),
};
