import { type Motion, person } from '#art';
import { friend, husband, wife } from './looks.ts';

/** On the sofa, one arm in her lap where the plaster can be seen. */
const onSofa: Motion = { pose: { legs: [68, -132], legsInFront: true, left: ['lap'] } };

const weeping: Motion = {
  pose: { face: 'crying' },
  steps: [
    [0.32, { right: ['eyes', 'fist'], tilt: -3, at: [0, 0] }],
    [0.32, { right: ['eyes', 'fist'], tilt: 3, at: [0, 0.5] }],
  ],
};
/** What she hears hurts, and is true. */
const resolving: Motion = {
  pose: { face: 'serious', right: ['lap', 'fist'] },
  steps: [
    [1.4, { look: [0, -0.5], tilt: 4 }],
    [1.6, { look: [0, 0.2], tilt: 0 }],
  ],
};
const hoping: Motion = {
  pose: { face: 'shy', right: ['cheek', 'open'], tilt: 8 },
  steps: [
    [1.3, {}],
    [1.3, { tilt: 12 }],
  ],
};
const lookingAway: Motion = { pose: { face: 'awkward', right: ['lap'], look: [0.9, -0.6], tilt: 9 } };

/** He shakes what he does not want her to see; his shadow on the floor shows it. */
const hiding: Motion = {
  pose: { face: 'sly', left: ['hip'] },
  holds: { art: 'medicine-bottle', size: 30, angle: 8, at: [1, 8] },
  steps: [
    [0.5, { right: [48, 96, 'fist'] }],
    [0.25, { right: [52, 106, 'fist'], tilt: 4 }],
    [0.25, { right: [48, 96, 'fist'], tilt: 4 }],
  ],
};

const glass = { art: 'wine-glass', size: 22, at: [0, 5] } as const;
const atTable: Motion = { pose: { sit: true, legs: [6, 0] } };
const toasting: Motion = { pose: { right: [34, 104, 'fist'], face: 'happy' }, holds: glass };
const nodding: Motion = {
  pose: { face: 'worn', arms: [14, 20] },
  steps: [
    [0.8, { tilt: 14, look: [0, -0.9], lean: 3 }],
    [0.5, { tilt: -4, look: [0, -0.2], lean: 0 }],
  ],
};

export const people = {
  wife: person({
    look: wife,
    height: 380,
    shadow: false,
    animations: {
      daiji: [onSofa, weeping],
      shuohua: [onSofa, 'talk', 'tearful', { pose: { left: ['lap'] } }],
      wennuan: [onSofa, hoping, { talks: true }],
      haipa: [onSofa, 'shiver', 'afraid', { talks: true }],
      duokai: [onSofa, lookingAway, { talks: true }],
      xinsui: [onSofa, { talks: true, pose: { face: 'gloomy', arms: ['lap'], look: [0, -0.6] } }],
      jianding: [onSofa, resolving],
      xiwang: [onSofa, hoping],
    },
  }),
  /** The next morning, on her feet. */
  leaver: person({
    look: { ...wife, clothes: 'coat', colour: '#e8685f', trim: '#fff1d6' },
    height: 400,
    animations: {
      daiji: ['ease', 'content'],
      jianding: ['idle', 'serious', { talks: true, pose: { right: [96, 2, 'open'] } }],
    },
  }),
  diner: person({
    look: { ...wife, clothes: 'gown', colour: '#c8344e', trim: '#ffc23c' },
    height: 400,
    shadow: false,
    animations: {
      daiji: [atTable, 'idle', 'glad'],
      zhi: [atTable, 'point', { talks: true, pose: { face: 'wondering' } }],
      jubei: [atTable, toasting],
      xiao: [atTable, 'sly', { talks: true, pose: { right: ['cheek', 'open'], tilt: 8 } }],
    },
  }),
  husband: person({
    look: husband,
    height: 390,
    animations: {
      yao: [hiding, { talks: true }],
      qiu: ['kneel', 'beg', 'pleading'],
      jubei: [atTable, toasting, { talks: true }],
      dengdai: [atTable, 'idle', 'sly'],
      kan: [atTable, { pose: { face: 'wondering', look: [-0.9, 0.5], tilt: -8 } }],
      kun: [atTable, nodding, { talks: true }],
      shui: [atTable, { pose: { face: 'asleep', lean: 10, tilt: 26, look: [0.2, -0.9], at: [0, -4] } }],
    },
  }),
  woman: person({
    look: friend,
    height: 330,
    shadow: false,
    animations: { daiji: ['idle', 'wondering'], shuohua: ['talk', 'nervous'], fangxin: ['idle', 'glad'] },
  }),
};
