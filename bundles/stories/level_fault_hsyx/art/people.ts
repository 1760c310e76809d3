import { figure, type Motion, person, type SkeletonSource } from '#art';
import { boyfriend, boyfriendAtSea, captain, friend, friendAtSea, heroine } from './looks.ts';

/** One hand on the rail. */
const atRail: Motion = { pose: { left: [44, 4, 'fist'], right: ['hip'] } };
/** As far as the water lets him. */
const calling: Motion = { pose: { left: [142, 10, 'open'], right: [12, -10], face: 'afraid' } };
const treading: Motion = {
  pose: { left: [138, 14, 'open'], right: [9, -8] },
  steps: [
    [0.9, { at: [0, 0], tilt: -2 }],
    [0.9, { at: [0, 1.6], tilt: 3 }],
  ],
};
/** Nobody who needs help smiles like that. */
const beckoning: Motion = {
  pose: { face: 'sly', right: [70, 60, 'open'], lean: 5, tilt: 8 },
  steps: [
    [0.5, { left: [60, 60, 'open'] }],
    [0.5, { left: [70, 90, 'open'] }],
  ],
};

export const people = {
  girl: person({
    look: heroine,
    height: 330,
    shadow: false,
    animations: {
      daiji: 'idle',
      shuohua: 'talk',
      kaixin: 'talkHappy',
      jingxia: ['talk', 'surprised'],
      danxin: ['talk', 'nervous'],
      haipa: ['talk', 'afraid'],
    },
  }),
  friend: person({
    look: friend,
    height: 400,
    animations: { daiji: ['ease', 'happy'], shuohua: 'talkHappy', huishou: 'wave', zou: 'walk' },
  }),
  boyfriend: person({
    look: boyfriend,
    height: 430,
    animations: { daiji: 'pocket', shuohua: 'talk', huishou: 'wave', zou: 'walk' },
  }),
  friendAtSea: person({
    look: friendAtSea,
    height: 430,
    animations: {
      daiji: ['idle', atRail, 'nervous'],
      shuohua: ['talk', 'afraid'],
      xinxu: ['idle', atRail, 'awkward'],
      shengqi: 'talkAngry',
      zhaoshou: beckoning,
    },
  }),
  boyfriendAtSea: person({
    look: boyfriendAtSea,
    height: 520,
    shadow: false,
    animations: {
      daiji: treading,
      shuohua: [treading, { talks: true }, 'pleading'],
      hujiu: calling,
      xinxu: [treading, 'awkward'],
      shengqi: [treading, { talks: true }, 'furious'],
      zhaoshou: beckoning,
    },
  }),
  captain: person({
    look: captain,
    height: 420,
    animations: { daiji: ['idle', 'serious'], shuohua: ['talk', 'puzzled'] },
  }),
  telephone: figure({
    parts: { telephone: { art: 'telephone', size: 104 } },
    animations: { daiji: 'still', xiang: 'ring' },
  }),
} satisfies Record<string, SkeletonSource>;
