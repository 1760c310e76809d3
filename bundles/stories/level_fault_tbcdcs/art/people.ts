import { person } from '#art';
import { keeper, masked, student } from './looks.ts';

const torch = { art: 'flashlight', size: 18, angle: -30, at: [2, 6] } as const;

export const people = {
  girl: person({
    look: masked,
    height: 330,
    animations: {
      daiji: ['idle', 'nervous'],
      shuohua: ['talk', 'nervous'],
      jingxia: ['talk', 'surprised'],
      haipa: ['talk', 'afraid'],
      duzitong: ['bellyache', { talks: true }],
      jieshi: ['handsUp', { talks: true, pose: { face: 'pleading' } }],
    },
  }),
  /** Without it. */
  bare: person({
    look: student,
    height: 330,
    animations: {
      daiji: ['needy', 'awkward'],
      jijiji: ['needy', { talks: true, pose: { face: 'hurt' } }],
    },
  }),
  aunt: person({
    look: keeper,
    height: 380,
    animations: {
      daiji: ['hips', 'suspicious'],
      xia: ['scream', { talks: true }],
      zhi: ['talkAngry', { holds: { ...torch, hand: 'left' } }],
    },
  }),
};
