import { type Motion, person } from '#art';
import { driver, pupil, wife } from './looks.ts';

/** On a branch, high up, with a hand at her belly. */
const sitsHigh: Motion = {
  pose: { sit: true, aloft: true, legs: [6, 0], left: [74, 20, 'fist'], right: ['belly'], face: 'afraid' },
  steps: [
    [1.1, { leftLeg: [14, -14], tilt: -5, look: [-0.4, -0.8] }],
    [1.1, { rightLeg: [14, 14], tilt: 3 }],
  ],
};
/** Both arms round a rock. */
const clings: Motion = { pose: { arms: [46, 64, 'open'], lean: -3 } };

export const people = {
  man: person({
    look: driver,
    height: 400,
    animations: {
      kaiche: ['drive', { pose: { face: 'glad', look: [-0.4, -1], tilt: -6 } }],
      fangxin: ['drive', 'talk', { pose: { face: 'proud' } }],
      xia: ['sit', 'scream'],
      daiji: ['sit', 'idle', 'nervous'],
      shuohua: ['sit', 'talk', 'sad'],
      jingxia: ['sit', 'talk', 'shocked'],
    },
  }),
  woman: person({
    look: wife,
    height: 400,
    animations: {
      zuoche: ['sit', 'idle', 'suspicious'],
      quan: ['sit', 'talk', 'cross', { pose: { look: [-0.8, 0] } }],
      xia: ['sit', 'scream'],
      daiji: sitsHigh,
      shuohua: [sitsHigh, { talks: true, pose: { face: 'hurt' } }],
    },
  }),
  child: person({
    look: pupil,
    height: 250,
    animations: {
      guomalu: ['walk', { holds: { art: 'crutch', size: 44, angle: 45, at: [0, -10] } }],
      daiji: ['idle', 'afraid', clings],
      shuohua: ['talk', 'pleading', clings],
    },
  }),
};
