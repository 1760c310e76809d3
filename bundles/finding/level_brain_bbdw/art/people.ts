import { figure, type Look, looks, person } from '#art';
import { dogParts } from './dog.tsx';

export const dad: Look = { ...looks.father, colour: '#3f8fd0', trousers: '#4a5578', shoes: '#f2f2f2' };
/** Straight from the train. */
export const mum: Look = {
  ...looks.mother,
  clothes: 'coat',
  colour: '#d8496b',
  trim: '#ffe3c4',
  trousers: '#4b3f63',
  shoes: '#3a2d4a',
};
const son: Look = { ...looks.child, colour: '#5cb85c', trim: '#fff3c4', trousers: '#e8833a', shoes: '#fff3e0' };

export const people = {
  dad: person({
    look: dad,
    height: 262,
    animations: {
      daiji: 'playPhone',
      shuohua: 'explain',
      wenhao01: ['wondering', 'scratchHead'],
      zhi02: { pose: { left: [84, 4, 'point'], lean: -5, tilt: -4, face: 'awkward' }, talks: true },
      gui: ['kneel', 'awkward'],
    },
  }),
  mum: person({
    look: mum,
    height: 252,
    animations: { daiji: ['folded', 'cross'], fahuo: 'talkAngry', shuohua: 'talkHappy' },
  }),
  son: person({
    look: son,
    height: 182,
    holds: { art: 'crayon', hand: 'right', size: 16, at: [2, 4] },
    animations: {
      daiji: ['idle', 'glad'],
      shuohua: 'talkHappy',
      wenhao02: ['wondering', 'scratchHead'],
      zhi02: { pose: { left: [84, 4, 'point'], lean: -5, tilt: -4, face: 'awkward' }, talks: true },
      gui: ['kneel', 'sad'],
    },
  }),
  dog: figure({
    parts: dogParts('brown'),
    skins: { white: skinOf('white') },
    animations: {
      /** Nobody has ever fought a roll of paper like this. */
      chaijia: {
        tail: 'wag',
        body: 'breathe',
        head: {
          steps: [
            [0.5, { angle: 4 }],
            [0.1, { angle: -13 }],
            [0.1, { angle: 13 }],
            [0.1, { angle: -13 }],
            [0.1, { angle: 13 }],
            [0.1, { angle: -13 }],
            [0.3, { angle: 6 }],
          ],
        },
      },
      /** Who, me? */
      zhuantou: {
        head: {
          once: true,
          steps: [
            [0, {}],
            [0.35, { angle: 0 }],
            [0.16, { scale: [0.2, 1], shows: 'stare' }],
            [0.16, { shows: 'stare' }],
            [0.9, { shows: 'stare' }],
            [0.5, { angle: -12, shows: 'stare' }],
            [0.9, { angle: -12, shows: 'stare' }],
          ],
        },
      },
      deyi: {
        tail: 'wag',
        head: {
          steps: [
            [0.4, { angle: -6, shows: 'cool' }],
            [0.4, { angle: 6, shows: 'cool' }],
          ],
        },
      },
    },
  }),
};

function skinOf(coat: 'white') {
  const { tail, body, head } = dogParts(coat);
  return { tail: tail.art, body: body.art, head: head.art };
}
