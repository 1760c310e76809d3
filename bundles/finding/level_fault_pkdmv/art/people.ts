/** Who owes, and who is owed. */
import { type Look, looks, person } from '#art';

export const tenant: Look = {
  ...looks.girl,
  hair: 'bangs',
  rearHair: 'ponytail',
  clothes: 'fur',
  colour: '#e8456b',
  trim: '#ffe3c4',
  trousers: '#5b4a8e',
  shoes: '#fff1e0',
};

export const landlord: Look = {
  ...looks.landlord,
  clothes: 'cardigan',
  colour: '#8f3b52',
  trim: '#f4cf7a',
  trousers: '#4a4258',
  shoes: '#f5bf3f',
};

const shaking = (seconds: number, far: number) =>
  [
    [seconds, { lean: -far, tilt: far, at: [-0.3, 0] }, 'linear'],
    [seconds, { lean: far, tilt: -far, at: [0.3, 0] }, 'linear'],
  ] as const;

export const people = {
  girl: person({
    look: tenant,
    height: 282,
    skins: {
      /** Without her coat. */
      thin: { clothes: 'pyjamas', colour: '#ffd9e4', trim: '#ffffff' },
      frozen: {
        skin: '#c4e6f8',
        hairColour: '#7fb2d6',
        clothes: 'pyjamas',
        colour: '#a9d8f2',
        trim: '#eaf7ff',
        trousers: '#8fc4e6',
        shoes: '#d6eefb',
      },
    },
    animations: {
      daiji01: {
        pose: { face: 'pleading', arms: ['middle', 'fist'] },
        steps: [
          [1.4, {}],
          [1.4, { tilt: 5, lean: 1 }],
        ],
      },
      /** Cold feet. */
      daiji02: {
        pose: { face: 'sad', arms: ['chest', 'fist'] },
        steps: [
          [0.3, { leftLeg: [6, -30], lean: 3 }],
          [0.3, {}],
          [0.3, { rightLeg: [6, -30], lean: -3 }],
          [0.3, {}],
        ],
      },
      daiji03: { pose: { face: 'nervous', left: ['chest'], right: ['belly'] }, steps: shaking(0.08, 1.2) },
      daiji04: {
        pose: { face: 'afraid', arms: ['chest', 'fist'], stretch: -0.04, legs: [-2, 4] },
        steps: shaking(0.05, 2),
      },
      shuohua: {
        talks: true,
        pose: { face: 'pleading' },
        steps: [
          [0.4, { arms: [34, 84, 'open'] }],
          [0.4, { arms: [48, 70, 'open'], tilt: 5 }],
        ],
      },
      fahuang: 'startled',
      dongzhu: { pose: { face: 'shocked', arms: [52, 100, 'open'], legs: [5, 0], lean: -4 }, seconds: 1, breath: 0 },
    },
  }),
  boy: person({
    look: landlord,
    height: 300,
    facing: 'left',
    animations: {
      daiji: {
        pose: { left: ['belly', 'fist'], right: ['hip', 'fist'], face: 'suspicious' },
        holds: { art: 'abacus', hand: 'left', size: 22, at: [0, 2] },
        steps: [
          [1.2, { tilt: 0 }],
          [1.2, { tilt: 5, look: [-0.5, 0.2] }],
        ],
      },
      shuohua: 'haggle',
      shengqi: 'talkAngry',
      zhenjing01: 'gasp',
      zhenjing02: {
        talks: true,
        pose: { face: 'greedy', arms: ['cheek', 'open'] },
        steps: [
          [0.2, { stretch: 0.03, at: [0, 1.5] }],
          [0.2, { stretch: -0.03 }],
        ],
      },
      xiao: {
        talks: true,
        pose: { face: 'sly', arms: ['middle', 'open'] },
        steps: [
          [0.2, { lean: 2 }],
          [0.2, { lean: 4, tilt: 3 }],
        ],
      },
    },
  }),
};
