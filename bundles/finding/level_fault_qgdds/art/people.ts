/** Who has moved in, and who has come to say hello. Each is named after the voice that speaks for him. */
import { type Look, looks, person } from '#art';

const sister: Look = { ...looks.littleGirl, colour: '#e8574f', trim: '#ffe08a', shoes: '#ffc23c' };

/** Judges the dead, and lets flats. */
export const landlord: Look = {
  build: 'stout',
  skin: '#d98767',
  hair: 'short',
  hairColour: '#2d2320',
  beard: 'long',
  hat: 'judge',
  hatColour: '#5a3a86',
  clothes: 'robe',
  colour: '#b8323c',
  trim: '#ffc23c',
  shoes: '#2b2440',
};

/** Her soup makes everybody forget everything. */
export const cook: Look = {
  ...looks.oldWoman,
  skin: '#e3d3c4',
  hairColour: '#e9e5e0',
  clothes: 'robe',
  colour: '#4f8f8a',
  trim: '#d9f2e4',
};

export const people = {
  youth: person({
    look: 'tenant',
    height: 244,
    animations: { daiji: 'idle', shuohua: 'talk', jingxia: ['surprised', 'talk'], huanhu: 'cheer' },
  }),
  child: person({
    look: sister,
    height: 176,
    holds: { art: 'umbrella', size: 104, hand: 'left', at: [5, 40] },
    animations: {
      daiji: {
        pose: { left: [30, 118, 'fist'] },
        steps: [
          [1.6, { tilt: -3 }],
          [1.6, { tilt: 4 }],
        ],
      },
      jingxia: {
        pose: { left: [30, 118, 'fist'], face: 'glad' },
        talks: true,
        steps: [
          [0.4, { right: [34, 74, 'open'] }],
          [0.4, { right: [22, 52, 'open'] }],
        ],
      },
    },
  }),
  boss: person({
    look: landlord,
    height: 300,
    animations: { daiji: ['serious', 'idle'], shuohua: 'talkHappy', jingxia: 'laugh' },
  }),
  oldWoman: person({
    look: cook,
    height: 206,
    holds: { art: 'steaming-bowl', size: 30, at: [-3, 6] },
    animations: {
      daiji: {
        pose: { arms: ['belly'] },
        steps: [
          [1.5, { tilt: -2 }],
          [1.5, { tilt: 3 }],
        ],
      },
      jingxia: {
        pose: { arms: ['belly'], face: 'glad' },
        talks: true,
        steps: [
          [0.3, { lean: 3 }],
          [0.3, { lean: -1, tilt: 4 }],
        ],
      },
    },
  }),
};
