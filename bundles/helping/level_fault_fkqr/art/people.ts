/** A couple on its wedding night, and the best man, who has locked them in. */
import { figure, type Look, looks, type Move, person, type SkeletonSource } from '#art';
import { bough, leaf } from './things.tsx';

const groom: Look = {
  ...looks.boy,
  clothes: 'suit',
  colour: '#2f3c6a',
  trim: '#d8334a',
  trousers: '#27325a',
  shoes: '#2a2028',
};
const friend: Look = { ...looks.boy, hair: 'spiky', clothes: 'suit', colour: '#7d57b8', trousers: '#6a48a0' };

export const looksHere = { bride: looks.bride, groom, friend };

const leaves = [
  [-62, 150, -30],
  [-34, 196, -12],
  [6, 214, 4],
  [46, 190, 22],
  [70, 144, 40],
  [-10, 160, -8],
  [28, 150, 14],
] as const;

const fallen = (after: number): Move => ({
  once: true,
  steps: [
    [0, {}],
    [after, { angle: 8 }],
    [0.5, { at: [0.5, -1.4], angle: 60 }, 'sineIn'],
    [0.4, { at: [-0.2, -3], angle: -40 }, 'sineInOut'],
    [0.2, { at: [-0.2, -3.1], angle: -40, scale: 0 }],
  ],
});

const names = leaves.map((_, i) => `leaf_${i}`);

export const skeletons = {
  bride: person({
    look: looksHere.bride,
    height: 350,
    animations: {
      daiji: ['ease', 'nervous'],
      shuohua: 'talk',
      jingxia: ['shocked', 'talk'],
      kaixin: 'cheer',
    },
  }),
  groom: person({
    look: groom,
    height: 340,
    animations: { diaoluo: 'fall', shui: 'sleep', shuohua: ['sitFloor', 'talk'], xing: ['sitFloor', 'talkHappy'] },
  }),
  friend: person({ look: friend, height: 330, animations: { daiji: 'cheer', shuohua: ['hips', 'talkHappy'] } }),
  plant: figure({
    parts: {
      bough: { art: bough },
      ...Object.fromEntries(
        leaves.map(([x, y, angle], i) => [names[i]!, { art: leaf, on: 'bough', at: [x, y], joint: [0.5, 0], angle }]),
      ),
    },
    animations: {
      daiji: 'sway',
      luoye: Object.fromEntries(names.map((name, i) => [name, fallen(i * 0.07)])),
    },
  }),
} satisfies Record<string, SkeletonSource>;
