import { animal, type Look, looks, type Motion, person } from '#art';

export const wife: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'long',
  clothes: 'jumper',
  colour: '#ffd36b',
  trim: '#ffffff',
  trousers: '#4f6a9c',
};
export const husband: Look = {
  ...looks.man,
  hair: 'spiky',
  clothes: 'hoodie',
  colour: '#4fa3d8',
  trim: '#ffffff',
  trousers: '#3f4a66',
};

const seated = { sit: true, arms: ['lap'] } as const;

const calling: Motion = {
  talks: true,
  pose: { sit: true, face: 'alarmed' },
  steps: [
    [0.25, { arms: [60, 100, 'open'], lean: 3 }],
    [0.25, { arms: [48, 112, 'open'], lean: -3 }],
  ],
};

const worried: Motion = {
  pose: { ...seated, face: 'nervous' },
  steps: [
    [0.5, { tilt: 4, look: [0.7, 0.2] }],
    [0.6, { tilt: -4, look: [-0.7, 0.2] }],
  ],
};

const talking: Motion = {
  talks: true,
  pose: { sit: true, left: ['lap'], face: 'alarmed' },
  steps: [
    [0.35, { right: [56, 90, 'open'], lean: 2 }],
    [0.35, { right: [44, 100, 'open'], lean: -2 }],
  ],
};

export const people = {
  wife: person({
    look: wife,
    height: 340,
    skins: { warm: { blanket: '#ff8f6b' } },
    animations: {
      zuozhe: worried,
      shuohua: talking,
      jiao: calling,
      daiji: ['stand', { pose: { face: 'happy' } }],
      xiao: 'laugh',
    },
  }),
  husband: person({
    look: husband,
    height: 355,
    skins: { warm: { blanket: '#7fb2e8' } },
    animations: {
      zuozhe: worried,
      shuohua: talking,
      yun: {
        pose: { ...seated, face: 'dizzy', tilt: 14 },
        steps: [
          [0.8, { tilt: 18 }],
          [0.8, { tilt: 10 }],
        ],
      },
      deyi: [talking, { pose: { face: 'proud' } }],
      daiji: ['stand', { pose: { face: 'shy' } }],
    },
  }),
  rescuer: person({
    look: { ...looks.worker, clothes: 'vest', colour: '#e8742f', hatColour: '#ff8a3a' },
    height: 350,
    animations: { daiji: 'wave', shuohua: 'talkHappy' },
  }),
  pig: animal({ kind: 'pig', height: 90, animations: { pao: 'run' } }),
};
