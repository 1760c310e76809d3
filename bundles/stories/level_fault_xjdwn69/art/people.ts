import { animal, type Motion, person } from '#art';
import { blind, boy, detective, friend, girl } from './looks.ts';

/** Her eyes are shut. */
const blindly: Motion = { pose: { face: 'content', look: [0.1, 0.2] } };
const hurt: Motion = { pose: { face: 'blowing', look: [0, -0.5], arms: ['lap'] } };
const opensEyes: Motion = {
  once: true,
  pose: { sit: true, arms: ['lap'] },
  steps: [
    [0, { face: 'content' }],
    [0.5, { face: 'content', look: [0, 0] }],
    [0.1, { face: 'calm', look: [0, 0] }],
    [1.3, { face: 'calm', look: [0, 0] }],
    [0.1, { face: 'wink', tilt: 5 }],
    [1.2, { face: 'wink', tilt: 5 }],
  ],
};
const withHerCane: Motion = { holds: { art: 'white-cane', size: 42, angle: 10, at: [0, 8] } };
const onFloor: Motion[] = [{ pose: { roll: -90, legs: [12, 0], left: [30, 20], right: [60, -30], face: 'dizzy' } }];

export const people = {
  man: person({
    look: detective,
    height: 330,
    animations: { daiji: ['idle', 'serious'], shuohua: ['talk', 'serious'], jingxia: ['talk', 'suspicious'] },
  }),
  woman: person({
    look: blind,
    height: 380,
    animations: {
      daiji: ['sit', 'idle', blindly],
      shuohua: ['sit', 'talk', blindly],
      nanguo: ['sit', 'idle', hurt],
      zhengyan: opensEyes,
      zhan: ['idle', { holds: { art: 'white-cane', size: 42, angle: 42, at: [3, -13] } }],
    },
  }),
  boy: person({
    look: boy,
    height: 330,
    animations: {
      daiji: ['pocket', 'sly'],
      shuohua: ['talk', 'sly'],
      xiao: ['give', 'laugh', { ...withHerCane, talks: true }],
      nazhe: ['give', 'laugh', withHerCane],
      haipa: ['scared', { talks: true }],
      dao: onFloor,
    },
  }),
  girl: person({
    look: girl,
    height: 320,
    animations: {
      daiji: ['hips', 'sly'],
      shuohua: ['talk', 'sly'],
      shengqi: 'talkAngry',
      xiao: ['laugh', { talks: true }],
      shutou: {
        pose: { right: [96, 24, 'fist'], lean: 4, face: 'sly' },
        steps: [
          [0.5, {}],
          [0.5, { right: [84, 38, 'fist'], lean: 7 }],
        ],
      },
      duo: ['shiver', 'squat', 'afraid', { talks: true }],
      haipa: ['scared', { talks: true }],
    },
  }),
  friend: person({
    look: friend,
    height: 310,
    animations: {
      daiji: ['playPhone', 'glad'],
      sa: {
        pose: { left: [158, 12, 'fist'], lean: -4, face: 'sly' },
        holds: { art: 'cup-with-straw', hand: 'left', size: 24, angle: -120 },
      },
      dao: onFloor,
    },
  }),
  dog: animal({ kind: 'dog', height: 150, animations: { daiji: 'stand', jiao: 'call', shui: 'sleep' } }),
};
