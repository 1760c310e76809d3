import { type Look, looks, person, type SkeletonSource } from '#art';

/** He builds, he sells, and he has never lived in any of it. */
export const builder: Look = {
  ...looks.boss,
  build: 'round',
  hat: 'helmet',
  hatColour: '#ff8a3a',
  colour: '#4a3f78',
  trim: '#ffc23c',
  trousers: '#4a3f78',
};

export const people = {
  boss: person({
    look: builder,
    height: 470,
    shadow: false,
    animations: {
      daiji: ['idle', { pose: { face: 'proud' } }],
      jinzhang: ['idle', { pose: { face: 'nervous' } }],
      shuohua: 'boast',
      liuhan: 'explain',
      xiao: 'countMoney',
      bengkui: ['sob', { pose: { legs: [0, 0] } }],
    },
  }),
} satisfies Record<string, SkeletonSource>;
