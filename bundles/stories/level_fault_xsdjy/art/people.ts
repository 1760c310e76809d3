import { type Motion, person } from '#art';
import { friend, handsome } from './looks.ts';

const plays: Motion = { holds: { art: 'racket', size: 38, angle: 16, at: [4, 14] } };

export const people = {
  boy: person({
    look: handsome,
    height: 330,
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      jingxia: ['talk', 'surprised'],
      haipa: ['talk', 'afraid'],
      zhaoji: ['talk', 'handsUp', 'alarmed'],
      baoyuan: ['talkAngry', 'hips'],
      hezhao: ['wave', 'happy'],
      daqiu: ['reach', 'happy', plays],
    },
  }),
  youth: person({
    look: friend,
    height: 340,
    animations: {
      daiji: 'idle',
      shuohua: ['talk', 'glad'],
      zhaoji: ['talk', 'handsUp', 'alarmed'],
      hezhao: ['ease', 'happy'],
      daqiu: ['reach', 'happy', plays],
    },
  }),
  woman: person({
    look: 'teacher',
    height: 390,
    animations: { daiji: ['folded', 'idle'], shuohua: ['talk', 'puzzled'] },
  }),
};
