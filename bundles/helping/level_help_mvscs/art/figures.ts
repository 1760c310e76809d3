/** Somebody who has to go, somebody who won't get up, somebody who repairs, and somebody who looks in. */
import { animal, figure, looks, type Motion, person, type SkeletonSource } from '#art';

const pleading: Motion = {
  talks: true,
  pose: { face: 'pleading', left: ['lap', 'fist'], legs: [-6, 10] },
  steps: [
    [0.2, { right: [60, 70, 'open'], leftLeg: [4, -16], lean: -2 }],
    [0.2, { right: [72, 60, 'open'], rightLeg: [4, -16], lean: 2 }],
  ],
};

/** As light as a balloon, and as loud. */
const blownUp: Motion = {
  pose: { aloft: true, arms: [78, 20, 'open'], legs: [34, -20], face: 'shocked', stretch: -0.08 },
  steps: [
    [0.24, { at: [0, 4], lean: -8 }],
    [0.24, { at: [0, 0], lean: 8 }],
  ],
};

const plugged: Motion = {
  pose: { aloft: true, arms: [66, 24, 'open'], legs: [28, -16], face: 'content', stretch: -0.08 },
  steps: [
    [1.2, { at: [0, 5], lean: -4 }],
    [1.2, { at: [0, 0], lean: 4 }],
  ],
};

export const skeletons = {
  girl: person({
    look: 'girl',
    height: 350,
    animations: {
      zhanli01: 'needy',
      shuohua: pleading,
      gaoxing: 'talkHappy',
      jujue: ['needy', 'shakeHead'],
      ti: {
        pose: { aloft: true, arms: [30, 30, 'open'], face: 'hurt' },
        steps: [
          [0.2, { lean: -5 }],
          [0.2, { lean: 5 }],
        ],
      },
      daiji02: 'bellyache',
      zuo01: [
        'sit',
        'shy',
        {
          steps: [
            [0.9, { tilt: 6, look: [-0.6, 0] }],
            [0.9, { tilt: -6, look: [0.6, 0] }],
          ],
        },
      ],
      zuo02: ['sit', 'content', { holds: { art: 'roll-of-paper', size: 15, at: [0, 3] }, pose: { right: ['belly'] } }],
      zuoshuo: ['sit', 'talk', 'shy'],
    },
  }),
  pig: person({
    look: { ...looks.piggy, colour: '#dff0fa', trousers: '#5c6f9c' },
    height: 270,
    animations: {
      zuo: [
        'sit',
        { pose: { arms: ['middle', 'fist'], look: [0, -0.6] }, holds: { art: 'newspaper', size: 38, at: [-4, 6] } },
      ],
      beida02: ['slapped', 'handsUp'],
      daiji02: blownUp,
      daiji01: plugged,
      daiji03: {
        pose: { aloft: true, arms: [96, 10, 'open'], legs: [44, -10], face: 'alarmed', stretch: -0.16 },
        seconds: 1,
      },
      pen02: ['sit', 'bellyache'],
    },
  }),
  repairer: person({
    look: 'handyman',
    height: 330,
    animations: {
      banshou01: ['crouch', 'work', { holds: { art: 'wrench', size: 24, angle: -30 } }],
      shuohua: ['crouch', 'talkAngry'],
      matong01: ['crouch', 'work', { holds: { art: 'plunger', size: 34, angle: 120, at: [6, 0] } }],
      matong02: ['crouch', 'cheer'],
    },
  }),
  cow: animal({ kind: 'cow', height: 300, animations: { daiji: 'stand' } }),
  cockroach: figure({
    parts: { body: { art: 'cockroach', size: 92 } },
    animations: { yidong: 'scuttle', siwang01: 'topple' },
  }),
} satisfies Record<string, SkeletonSource>;
