/** Two who love each other, a mother who counts, and those who are paid for the day. */
import { type Look, looks, person } from '#art';

export const planner: Look = {
  ...looks.boy,
  build: 'lanky',
  hair: 'parted',
  hairColour: '#5a2f24',
  glasses: 'round',
  clothes: 'suit',
  colour: '#e86f9a',
  trim: '#fff1d6',
  trousers: '#c04f78',
  shoes: '#ffffff',
};

const mother: Look = { ...looks.brideMother, hair: 'curls', hairColour: '#5a2f24' };

const groom: Look = {
  ...looks.boy,
  clothes: 'suit',
  colour: '#39507f',
  trim: '#d8434f',
  trousers: '#2b3d66',
  shoes: '#1d2233',
};
const host: Look = {
  ...looks.man,
  beard: undefined,
  clothes: 'suit',
  colour: '#d8434f',
  trim: '#ffc23c',
  trousers: '#8f2430',
};
const photographer: Look = {
  ...looks.intern,
  hat: 'cap',
  hatColour: '#3a3d4c',
  clothes: 'vest',
  colour: '#6b7f5c',
  trim: '#ffc23c',
};

export const people = {
  bride: person({
    look: 'bride',
    height: 240,
    animations: { daiji: ['loving', 'ease'], gaoxing: 'cheer', jingya: 'gasp' },
  }),
  groom: person({
    look: groom,
    height: 256,
    animations: { daiji: ['loving', 'pocket'], gaoxing: 'clap', jingya: 'sweatWipe' },
  }),
  siyi: person({
    look: host,
    height: 250,
    animations: {
      daiji: {
        talks: true,
        pose: { right: [150, 30, 'open'], left: ['chin', 'fist'], face: 'happy' },
        holds: { art: 'microphone', hand: 'left', size: 22, at: [0, 6] },
        steps: [
          [0.5, { lean: -2 }],
          [0.5, { lean: 3, tilt: 4 }],
        ],
      },
    },
  }),
  sheying: person({
    look: photographer,
    height: 236,
    facing: 'left',
    animations: {
      daiji: {
        pose: { arms: ['eyes', 'fist'], lean: 4, face: 'calm' },
        holds: { art: 'camera-with-flash', hand: 'right', size: 34, at: [-8, 2] },
        steps: [
          [0.8, { lean: 8, at: [0, -1] }],
          [0.8, { lean: 2 }],
        ],
      },
    },
  }),
  /** Draws instead. */
  wawa: person({
    look: 'child',
    height: 190,
    facing: 'left',
    animations: {
      daiji: {
        pose: { left: ['belly'], face: 'happy' },
        holds: { art: 'crayon', hand: 'right', size: 18, at: [0, 4] },
        steps: [
          [0.3, { right: ['chest', 'fist'], tilt: 4 }],
          [0.3, { right: ['belly', 'fist'], tilt: 8 }],
        ],
      },
    },
  }),
  /** Behind the sea. */
  yufan: person({ look: 'cleaner', height: 260, shadow: false, animations: { daiji: ['happy', 'wave'] } }),
  /** As large as the seller whom she comes to see. */
  aunt: person({
    look: mother,
    height: 470,
    shadow: false,
    facing: 'left',
    animations: { daiji: ['hips', 'suspicious'], shuohua: 'haggle', shengqi: 'talkAngry', xiao: 'talkHappy' },
  }),
};
