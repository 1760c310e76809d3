import { animal, type Motion, person, type SkeletonSource } from '#art';
import { athlete, dressed, ex, inDisguise, lady, owner, stallKeeper, unmasked } from './looks.ts';

/** So that what hangs on them is seen. */
const waiting: Motion = {
  pose: { left: [24, 30, 'fist'], right: [24, 30, 'fist'] },
  steps: [
    [1.8, { tilt: 0 }],
    [1.8, { tilt: 2.5 }],
  ],
};

export const people = {
  man: person({
    look: owner,
    skins: { dressed },
    height: 340,
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      jingxia: ['talk', 'surprised'],
      zou: ['walk', 'happy'],
    },
  }),
  role1: person({
    look: athlete,
    height: 600,
    animations: {
      idle: [waiting, 'happy'],
      shuohua: ['talk', 'happy'],
      jingxia: [waiting, 'awkward', { talks: true }],
      fuwocheng: ['pushUp', 'happy'],
    },
  }),
  role2: person({
    look: inDisguise,
    skins: { kouzhao: unmasked },
    height: 580,
    animations: {
      idle01: [waiting, 'nervous'],
      shuohua: [waiting, { talks: true }],
      jingxia: [waiting, 'nervous', { talks: true }],
      idle02: [waiting, 'happy', { talks: true }],
      kouzhao: ['talk', 'surprised'],
    },
  }),
  role3: person({
    look: lady,
    skins: { re: stallKeeper },
    height: 600,
    animations: {
      idle01: [waiting, 'proud'],
      idle02: [waiting, 'awkward'],
      shuohua: [waiting, 'awkward', { talks: true }],
      jingxia: [waiting, 'awkward', { talks: true }],
      re: 'hotCall',
    },
  }),
  xiaomei: person({
    look: ex,
    height: 350,
    animations: { daiji: ['idle', 'shy'], shuohua: ['talk', 'shy'], baogou: ['squat', 'happy'] },
  }),
  dog: animal({
    kind: 'dog',
    height: 200,
    animations: {
      idle01: 'stand',
      shake: 'shake',
      idle03: ['sit', 'sad'],
      qinre: 'wag',
      paxia: 'sleep',
      zou: 'walk',
    },
  }),
} satisfies Record<string, SkeletonSource>;
