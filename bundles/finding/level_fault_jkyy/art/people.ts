import { person, type SkeletonSource } from '#art';
import { ghost, landlord, tenant } from './looks.ts';

export const people = {
  man: person({
    look: tenant,
    height: 290,
    animations: {
      daiji: ['sit', 'playPhone'],
      pa: ['sit', 'shiver'],
      shuohua: ['sit', 'talk', 'afraid'],
      taozhang: ['talk', 'reach'],
    },
  }),
  ghost: person({
    look: ghost,
    height: 290,
    animations: { daiji: 'float', taozhang: ['talk', 'reach'] },
  }),
  landlord: person({
    look: landlord,
    height: 250,
    shadow: false,
    animations: { daiji: 'sleep', jingxia: ['sit', 'scared'] },
  }),
} satisfies Record<string, SkeletonSource>;
