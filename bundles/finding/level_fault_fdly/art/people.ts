import { person, type SkeletonSource } from '#art';
import { gardener, hawker, lady, tycoon } from './looks.ts';

export const people = {
  boss: person({
    look: tycoon,
    height: 290,
    animations: { daiji: ['sit', 'proud'], jingxia: ['sit', 'boast'], xiao: ['sit', 'cheer'] },
  }),
  aunt: person({
    look: lady,
    height: 270,
    animations: { daiji: ['hips', 'content'], jingxia: ['hips', 'talkHappy'], xiao: 'cheer' },
  }),
  man: person({
    look: gardener,
    height: 236,
    animations: {
      daiji: { pose: { left: [62, 20, 'fist'], right: ['hip'], look: [-0.7, -0.5], face: 'content' } },
      jingxia: ['talkHappy', { pose: { left: [62, 20, 'fist'] } }],
      xiao: 'cheer',
    },
  }),
  hawker: person({
    look: hawker,
    height: 250,
    shadow: false,
    animations: {
      daiji: ['idle', 'lookAbout'],
      shuohua: {
        talks: true,
        pose: { left: ['mouth', 'fist'], face: 'glad' },
        holds: { art: 'loudspeaker', hand: 'left', size: 26, at: [-6, 4] },
      },
    },
  }),
} satisfies Record<string, SkeletonSource>;
