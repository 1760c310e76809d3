import { person, type SkeletonSource } from '#art';
import { gentleman, girl, lady, plumber } from './looks.ts';

/** Left and right half of one person: they move as one. */
const star = { height: 300, animations: { daiji: { pose: { face: 'calm', arms: ['hip'] } } } } as const;

export const people = {
  plumber: person({
    look: plumber,
    height: 330,
    shadow: false,
    animations: {
      daiji: ['idle', { pose: { face: 'nervous' } }],
      jingxia: ['surprised', 'talk'],
      shuohua: ['talk', { pose: { face: 'awkward' } }],
    },
  }),
  lady: person({ look: lady, ...star }),
  gentleman: person({ look: gentleman, ...star }),
  girl: person({ look: girl, height: 280, shadow: false, animations: { daiji: ['idle', 'gloomy'] } }),
} satisfies Record<string, SkeletonSource>;
