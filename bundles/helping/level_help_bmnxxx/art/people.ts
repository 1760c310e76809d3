/** Who wanted no more than a bath. */
import { person } from '#art';

/** Dry, warm, and ready for the snow. */
export const dressed = {
  hair: 'bangs',
  rearHair: 'long',
  clothes: 'downJacket',
  colour: '#e8543f',
  trim: '#ffd36b',
  trousers: '#4a5f96',
  shoes: '#fff1e0',
  hat: 'bobble',
  hatColour: '#e8543f',
} as const;

export const people = {
  girl: person({
    look: 'bather',
    height: 440,
    skins: {
      robe: { clothes: 'bathrobe', colour: '#fff8ea', trim: '#f2a65a', hat: 'turban', hatColour: '#f7b7a3' },
      dressed,
      frozen: { skin: '#bfe2f6', hairColour: '#7fb2d6', colour: '#d6eefb', trim: '#9fcbe8' },
    },
    animations: {
      fadou: 'freeze',
      leng: 'shiver',
      jingxia: 'gasp',
      jujue: {
        talks: true,
        pose: { arms: ['chest', 'fist'], face: 'shy' },
        steps: [
          [0.3, { look: [-0.9, 0.3], turn: -0.3, tilt: -5 }],
          [0.5, { look: [-1, 0.4], turn: -0.3, tilt: -7 }],
          [0.3, { look: [0.4, 0], tilt: 4 }],
          [0.4, { look: [0.5, 0], tilt: 5 }],
        ],
      },
      shuohua: {
        talks: true,
        pose: { face: 'pleading' },
        steps: [
          [0.3, { arms: ['chest', 'fist'], tilt: -4 }],
          [0.35, { left: ['chest', 'fist'], right: [46, 84, 'open'], tilt: 5, look: [0.2, 0.1] }],
          [0.35, { left: ['chest', 'fist'], right: [36, 96, 'open'], tilt: 2 }],
        ],
      },
      gaoxing: 'talkHappy',
      jiao: 'chew',
      xizao: 'wash',
      /** It tickles, and it hurts. */
      cuobei: {
        pose: { face: 'happy' },
        steps: [
          [0.14, { arms: ['chest', 'fist'], lean: -5, tilt: -8, stretch: 0.02 }],
          [0.14, { arms: ['chest', 'fist'], lean: 5, tilt: 8, stretch: -0.03, face: 'hurt' }],
        ],
      },
      dong: { pose: { face: 'freezing', arms: ['chest', 'fist'] }, seconds: 1, breath: 0 },
      shuaijiao: 'fall',
      longjuanfeng: 'twirl',
      yifu: 'winkAtYou',
    },
  }),
};
