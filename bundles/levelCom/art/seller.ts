import { type Look, person, type SkeletonSource } from '#art';

/** For the desk of a bargain: he is seen down to his hips. */
export const seller = (look: Look): SkeletonSource =>
  person({
    look,
    height: 470,
    shadow: false,
    animations: {
      daiji: ['idle', { pose: { face: 'proud' } }],
      jinzhang: ['idle', { pose: { face: 'nervous' } }],
      shuohua: 'boast',
      liuhan: 'explain',
      xiao: 'countMoney',
      bengkui: ['sob', { pose: { legs: [0, 0] } }],
    },
  });
