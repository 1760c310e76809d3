import { person, type SkeletonSource } from '#art';
import { detective, friend, monster } from './looks.ts';

export const people = {
  girl: person({
    look: detective,
    height: 360,
    animations: { daiji: 'idle', shuohua: 'talk', jingxia: ['talk', 'surprised'] },
  }),
  monster: person({
    look: monster,
    height: 400,
    animations: {
      daiji: ['idle', 'sly'],
      shuohua: ['talk', 'sly'],
      zou: ['sneak', 'sly'],
      zhao: ['lookAbout', 'suspicious'],
    },
  }),
  guimi: person({
    look: friend,
    height: 350,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua01: ['talk', 'nervous'],
      jingxia: 'scream',
      zuo: ['sitFloor', 'afraid'],
      zuoshuo: ['sitFloor', 'talk', 'afraid'],
    },
  }),
} satisfies Record<string, SkeletonSource>;
