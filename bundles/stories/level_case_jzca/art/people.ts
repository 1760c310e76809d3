import { type Motion, person, type SkeletonSource } from '#art';
import { capless, dad, mum, student, thief } from './looks.ts';

const phone: Motion = { holds: { art: 'mobile-phone' } };

export const people = {
  girl: person({
    look: student,
    height: 360,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua: ['talk', 'nervous'],
      jingxia: ['talk', 'surprised'],
      kaobei: 'pressToWall',
      huxi: ['sweatWipe'],
      jianjiao: 'scream',
    },
  }),
  thief: person({
    look: thief,
    height: 400,
    animations: { daiji: ['idle', 'sly'], zou: 'sneak', shuohua: ['talk', 'sly'] },
  }),
  caught: person({
    look: capless,
    height: 400,
    animations: { daiji: ['handsUp', 'afraid'], shuohua: ['handsUp', 'tearful', { talks: true }] },
  }),
  dad: person({
    look: dad,
    height: 380,
    animations: {
      daiji: ['sitFloor', 'happy'],
      shuohua: ['sitFloor', 'talkHappy'],
    },
  }),
  mum: person({
    look: mum,
    height: 360,
    animations: {
      daiji: ['idle', 'happy', phone],
      shuohua: ['talk', 'happy', phone],
    },
  }),
} satisfies Record<string, SkeletonSource>;
