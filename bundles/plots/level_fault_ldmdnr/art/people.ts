/** She lives alone, he lives across the street, and the caretaker has keys to all doors. */
import { type Look, looks, type Motion, type Pose, person } from '#art';

export const tenant: Look = {
  ...looks.girl,
  hair: 'bangs',
  rearHair: 'shoulder',
  clothes: 'cardigan',
  colour: '#ff9f8a',
  trim: '#fff4e0',
  trousers: '#4f6a9c',
  shoes: '#ff9fc0',
};

export const neighbour: Look = { ...looks.tenant, hair: 'curls', glasses: 'round', colour: '#4fb3a0', trim: '#fff4dc' };

export const caretaker: Look = { ...looks.guard, beard: 'stubble', tired: true, colour: '#6f86a8', trim: '#ffc23c' };

/** Four signs: bed, below, there is, somebody. */
const signs: Record<string, Pose> = {
  chuang: { arms: ['cheek'], tilt: 16, face: 'asleep' },
  xia: { arms: [24, 6, 'point'], face: 'alarmed', lean: 4 },
  you: { arms: [52, 74, 'open'], face: 'pleading' },
  ren: { arms: [46, 0, 'open'], legs: [16, 0], face: 'serious' },
};

const allSigns: Motion = {
  steps: Object.values(signs).flatMap(sign => [
    [0.15, sign],
    [0.45, sign],
  ]),
};

const shown = (sign: Pose): Motion => ({
  pose: sign,
  steps: [
    [0.3, { stretch: 0.02 }],
    [0.3, {}],
  ],
});

export const people = {
  girl: person({
    look: tenant,
    height: 350,
    animations: {
      daiji: 'lookAbout',
      shuohua: 'talk',
      huishou: ['wave', { talks: true, pose: { face: 'happy' } }],
      shengqi: ['hips', 'talkAngry'],
      haipa: ['talk', { pose: { arms: ['chest', 'fist'], face: 'nervous' } }],
      jingxia: 'startled',
      zou: 'walk',
    },
  }),
  neighbour: person({
    look: neighbour,
    height: 560,
    animations: {
      shoushi: allSigns,
      chuang: shown(signs.chuang!),
      xia: shown(signs.xia!),
      you: shown(signs.you!),
      ren: shown(signs.ren!),
      jupai: {
        pose: { arms: ['chest', 'fist'], face: 'alarmed' },
        steps: [
          [0.2, { lean: 3 }],
          [0.2, { lean: -3 }],
        ],
      },
      huanhu: 'cheer',
    },
  }),
  caretaker: person({
    look: caretaker,
    height: 360,
    animations: {
      daiji: ['ease', { pose: { face: 'sly' } }],
      shuohua: ['talk', { pose: { face: 'sly' } }],
      pashang: ['talk', { pose: { arms: [60, 60, 'open'], face: 'sly' } }],
      pa: 'crawl',
      jushou: ['handsUp', 'shiver', { pose: { arms: [150, 10, 'open'], face: 'afraid' } }],
    },
  }),
  police: person({
    look: 'policeman',
    height: 375,
    animations: { daiji: 'stand', zou: 'run', shuohua: ['point', 'talkAngry'] },
  }),
};
