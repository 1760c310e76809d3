/** A girl with a leg in plaster, and the pig that she has instead of a family. */
import { figure, type Look, looks, type Motion, person, type SkeletonSource } from '#art';

export const poor: Look = {
  ...looks.girl,
  rearHair: 'pigtails',
  colour: '#f0a04b',
  trim: '#fff1d6',
  shoes: undefined,
};

/** It does not reach the place. */
const itching: Motion = {
  pose: { face: 'hurt', left: ['lap'] },
  steps: [
    [0.16, { right: [14, 18], lean: 7, tilt: 8 }],
    [0.16, { right: [20, 6], lean: 8, tilt: 6 }],
    [0.16, { right: [14, 18], lean: 7, tilt: 8 }],
    [0.16, { right: [20, 6], lean: 8, tilt: 6 }],
    [0.4, { right: ['belly'], face: 'gloomy', tilt: -4 }],
    [1.4, { right: ['belly'], face: 'gloomy', tilt: -6, look: [-0.6, 0.1] }],
  ],
};

const onFountain: Motion = {
  pose: { sit: true, aloft: true, face: 'afraid', arms: [96, 30, 'open'] },
  steps: [
    [0.3, { at: [0, 7], tilt: -6, arms: [112, 34, 'open'] }, 'sineOut'],
    [0.34, { at: [0, -2], tilt: 5 }, 'sineIn'],
  ],
};

/** On somebody's finger. */
const carried: Motion = {
  pose: { aloft: true, arms: [30, 20, 'open'], legs: [12, -20] },
  steps: [
    [0.3, { lean: -5, legs: [6, -24] }],
    [0.3, { lean: 5, legs: [20, -14] }],
  ],
};

const bathing: Motion = { pose: { face: 'content' } };

export const skeletons = {
  girl: person({
    look: poor,
    height: 370,
    animations: {
      Idle_shigao: ['sit', itching],
      Idle: [
        'sit',
        'gloomy',
        {
          steps: [
            [1.2, { tilt: 5 }],
            [1.2, { tilt: -4, look: [-0.5, 0.2] }],
          ],
        },
      ],
      Idle_nuan: [
        'sit',
        'content',
        {
          steps: [
            [0.9, { tilt: 5 }],
            [0.9, { tilt: -5 }],
          ],
        },
      ],
      Idle_kun: ['yawn', 'sit'],
      Idle_yun: ['sit', 'dizzy'],
      Idle_fn: ['sit', 'talkAngry'],
      chi: ['sit', 'chew'],
      shuohua: ['sit', 'talk', { pose: { face: 'pleading' } }],
      gaoxing: ['sit', 'talkHappy'],
      jujue: ['sit', 'shakeHead', 'hurt'],
      jingxia: ['sit', 'scream'],
      shuijiao: 'sleep',
    },
  }),
  pig: person({
    look: { ...looks.piggy, colour: '#f2e3c2', trousers: '#8a7a5c' },
    height: 250,
    animations: {
      zhu_matong: onFountain,
      zhu_fadou: 'freeze',
      zhu_paozao: ['wash', bathing],
      zhu_yaotou: 'shakeHead',
      zhu_paozao_yaotou: ['shakeHead', { pose: { left: ['belly'] } }],
      zhu_dapinti: 'sneeze',
      zhu_saodi: ['sweep', 'happy'],
      zhu_gua: [carried, 'happy'],
      zhu_gua_n: [carried, 'tearful'],
      zhu_beibang: { pose: { sit: true, behind: 'both', arms: [26, -60], face: 'shocked' }, seconds: 1 },
      zhu_chi: 'cheer',
      zhu_shui: 'sleep',
    },
  }),
  greatGrandma: person({
    look: { ...looks.grandma, colour: '#dfe6ff', trousers: '#c8d2f2', shoes: undefined },
    height: 260,
    shadow: false,
    animations: { zhao: ['wave', 'happy', { pose: { aloft: true } }] },
  }),
  mosquito: figure({ parts: { body: { art: 'mosquito', size: 84 } }, animations: { cy_f: 'buzz' } }),
} satisfies Record<string, SkeletonSource>;
