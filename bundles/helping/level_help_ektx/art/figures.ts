/** Who is on the river, and who would like to be. */
import { animal, figure, looks, type Motion, person, type SkeletonSource } from '#art';

/** Something holds her by the legs. */
const tangled: Motion = {
  pose: { face: 'hurt' },
  steps: [
    [0.3, { arms: ['lap'], lean: -7, tilt: -6 }],
    [0.3, { arms: ['lap', 'fist'], lean: 7, tilt: 8 }],
    [0.4, { arms: [120, 40, 'open'], face: 'pleading' }],
    [0.8, { arms: [132, 30, 'open'], face: 'pleading', tilt: 6 }],
  ],
};

const swinging: Motion = {
  pose: { aloft: true, arms: [168, 8, 'fist'], legs: [24, -40], face: 'shocked' },
  seconds: 1,
};

export const skeletons = {
  girl: person({
    look: {
      ...looks.girl,
      rearHair: 'pigtails',
      hat: 'straw',
      hatColour: '#f0c46a',
      colour: '#ffb347',
      shoes: undefined,
    },
    height: 350,
    shadow: false,
    animations: {
      eyu01: ['sitFloor', tangled],
      eyu02: ['sitFloor', 'cheer'],
      haipa: ['sitFloor', 'scared'],
      fangxin: [
        'sitFloor',
        'content',
        {
          steps: [
            [0.9, { tilt: 5 }],
            [0.9, { tilt: -5 }],
          ],
        },
      ],
      shuohua: ['sitFloor', 'talk', { pose: { face: 'pleading' } }],
      jujue: ['sitFloor', 'shakeHead', 'nervous'],
      gaoxing: ['sitFloor', 'talkHappy'],
      jingxia: ['sitFloor', 'scream'],
      chibang01: ['sitFloor', 'chew'],
      chibang02: ['sitFloor', 'dizzy'],
      qiqiu: {
        pose: { aloft: true, right: [168, 6, 'fist'], legs: [14, -24], face: 'surprised' },
        steps: [
          [0.5, { lean: -6 }],
          [0.5, { lean: 6 }],
        ],
      },
      tengman: swinging,
      youyong: 'swim',
      shangan: 'cheer',
    },
  }),
  eyu: animal({
    kind: 'crocodile',
    length: 450,
    facing: 'left',
    animations: { daiji: 'stand', yao: 'bite', jiao: 'call', shuohua: 'call' },
  }),
  monkey: person({
    look: 'monkeyKid',
    height: 200,
    animations: {
      liekai02: ['squat', 'laugh'],
      beida: 'hit',
      liekai03: ['throw', 'furious', { holds: { art: 'coconut', size: 34 } }],
    },
  }),
  wasp: figure({ parts: { body: { art: 'honeybee', size: 44 } }, animations: { fei: 'buzz' } }),
} satisfies Record<string, SkeletonSource>;
