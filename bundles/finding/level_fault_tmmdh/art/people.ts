/** A mother, her son of thirty, and the wife who has had enough of both. */
import { type Look, looks, type Motion, person } from '#art';

export const mother: Look = {
  ...looks.auntie,
  hair: 'curls',
  hairColour: '#7a2f3c',
  cheeks: true,
  clothes: 'qipao',
  colour: '#c62f4b',
  trim: '#f6c445',
  trousers: '#8f1f3a',
  shoes: '#f6c445',
};

export const son: Look = {
  ...looks.child,
  build: 'round',
  hair: 'bowl',
  hairColour: '#2d2320',
  beard: 'stubble',
  clothes: 'overalls',
  colour: '#ffe08a',
  trim: '#4fa3e3',
  trousers: '#4fa3e3',
  shoes: '#ffffff',
};

export const wife: Look = {
  ...looks.woman,
  hair: 'fringe',
  rearHair: 'ponytail',
  clothes: 'cardigan',
  colour: '#2f9c95',
  trim: '#fff1d6',
  trousers: '#2b5f73',
  shoes: '#d8653b',
};

const waiting = (motion: Motion): Motion => ({
  ...motion,
  steps: [
    [1.5, { tilt: -2 }],
    [1.5, { tilt: 3, lean: 1 }],
  ],
});

export const people = {
  mama: person({
    look: mother,
    height: 340,
    animations: {
      /** With all her gold. */
      daiji01: waiting({ pose: { face: 'proud', left: ['hip', 'fist'], right: ['chest', 'open'] } }),
      /** Without her teeth. */
      daiji02: waiting({ pose: { face: 'cross', left: ['hip', 'fist'], right: ['cheek', 'open'] } }),
      /** Without teeth and necklace. */
      daiji03: waiting({ pose: { face: 'gloomy', left: ['chest', 'open'], right: ['cheek', 'open'] } }),
      /** Without her necklace. */
      daiji04: waiting({ pose: { face: 'suspicious', left: ['chest', 'open'], right: ['hip', 'fist'] } }),
      shuohua: ['talk', 'serious'],
      deyi: ['talkHappy', 'proud'],
      shengqi: 'talkAngry',
      yachi: {
        talks: true,
        pose: { face: 'glad', left: ['hip', 'fist'], right: ['cheek', 'open'] },
        steps: [
          [0.3, { tilt: -4 }],
          [0.3, { tilt: 4 }],
        ],
      },
      poshui: {
        pose: { face: 'hurt', arms: [58, 84, 'open'] },
        steps: [
          [0.09, { lean: -3 }],
          [0.09, { lean: 3 }],
        ],
      },
      zou: 'walk',
    },
  }),
  erzi: person({
    look: son,
    height: 270,
    holds: { art: 'baby-bottle', hand: 'left', size: 17, at: [0, 3] },
    animations: {
      daiji02: {
        pose: { sit: true, left: ['middle', 'fist'], right: ['lap'], face: 'content' },
        steps: [
          [1.3, { left: ['middle', 'fist'] }],
          [0.3, { left: ['mouth', 'fist'], tilt: -5 }],
          [1.2, { left: ['mouth', 'fist'], tilt: -7 }],
        ],
      },
      shuohua: ['sit', 'talkHappy'],
      jinzhang: {
        talks: true,
        pose: { sit: true, face: 'awkward', left: ['lap'], right: ['head'] },
        steps: [
          [0.3, { tilt: -5 }],
          [0.3, { tilt: 5 }],
        ],
      },
      daiji01: {
        pose: { sit: true, face: 'hurt', arms: [60, 84, 'open'] },
        steps: [
          [0.09, { lean: -3 }],
          [0.09, { lean: 3 }],
        ],
      },
      ku: ['sit', 'cry'],
    },
  }),
  nv: person({
    look: wife,
    height: 292,
    animations: {
      daiji: {
        pose: { left: ['chest'], right: ['belly'], face: 'cross' },
        steps: [
          [1.6, {}],
          [1.6, { tilt: 4, look: [0.5, 0.2] }],
        ],
      },
      shuohua: 'talkAngry',
      haipa: 'whisper',
      zou: 'walk',
    },
  }),
};
