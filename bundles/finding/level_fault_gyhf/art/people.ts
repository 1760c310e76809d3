import { person, type SkeletonSource } from '#art';
import { bestMan, broadBride, groom } from './looks.ts';

const byBed = { height: 270 } as const;

export const people = {
  groom: person({
    look: groom,
    height: 330,
    shadow: false,
    animations: {
      daiji: ['idle', { pose: { face: 'puzzled' } }],
      jingxia: ['surprised', 'talk'],
      shuohua: ['talk', { pose: { face: 'puzzled' } }],
      xiao: 'cheer',
      /** He scolds them, and laughs. */
      xiaoma: ['talk', { pose: { face: 'happy' } }],
    },
  }),
  bride: person({ look: broadBride, ...byBed, animations: { daiji: 'idle' } }),
  bestMan: person({ look: bestMan, ...byBed, animations: { daiji: ['idle', 'wink'] } }),
} satisfies Record<string, SkeletonSource>;
