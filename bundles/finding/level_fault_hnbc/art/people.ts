/** The grandmother whose birthday it is, and the guest who is mostly air. */
import { figure, type Look, looks, type Motion, person } from '#art';
import { dancerFlat, dancerHead, dancerShadow, dancerTrunk } from './dancer.tsx';

/**
 * Shared with the card in the logo, so a change shows in both. The fields after the spread win
 * over those of the old woman.
 */
export const granny: Look = {
  ...looks.oldWoman,
  build: 'stout',
  cheeks: true,
  glasses: 'round',
  colour: '#c93c56',
  trim: '#ffd97a',
  trousers: '#5b3a6b',
  shoes: '#3c2433',
};

/** Where is everybody? */
const looksAround: Motion = {
  pose: { left: ['hip'], face: 'wondering' },
  steps: [
    [0.6, { right: ['chin'], look: [-0.9, 0.2], tilt: -5 }],
    [1.1, { right: ['chin'], look: [-0.9, 0.2], tilt: -5 }],
    [0.6, { right: ['chin'], look: [0.9, 0.3], tilt: 6 }],
    [1.1, { right: ['chin'], look: [0.9, 0.3], tilt: 6 }],
  ],
};

/**
 * The air man's flat cloth and trunk share one place, and scale 0 hides whichever is not wanted.
 * The head hangs on the trunk and has no steps of its own in daiji01 and daqi, so it relies on the
 * trunk to vanish and grow. In daqi both tracks last 1.8: the cloth is gone after 0.7, and the
 * trunk starts to rise at 0.5, so there is no empty moment. It ends with cloth 0 and trunk 1,
 * which is where daiji02 goes on. There trunk and head both take 1.2 a round; unequal sums would
 * let them drift apart.
 */
export const people = {
  oldWoman: person({
    look: granny,
    height: 176,
    animations: { daiji: looksAround, jingxia: 'talkHappy', huanhu: 'cheer' },
  }),
  /** Lies flat until somebody pumps him up; then he dances. His place is his middle. */
  airMan: figure({
    parts: {
      shadow: { art: dancerShadow, at: [0, -122] },
      flat: { art: dancerFlat, at: [0, -110] },
      trunk: { art: dancerTrunk, at: [0, -110] },
      head: { on: 'trunk', art: dancerHead, at: [0, 116] },
    },
    animations: {
      daiji01: {
        flat: {
          steps: [
            [1.2, { scale: 1 }],
            [1.2, { scale: [1.02, 1.12] }],
          ],
        },
        trunk: { steps: [[1, { scale: 0 }]] },
      },
      daqi: {
        flat: {
          once: true,
          steps: [
            [0, { scale: 1 }],
            [0.5, { scale: [0.8, 1.5] }],
            [0.2, { scale: 0 }],
            [1.1, { scale: 0 }],
          ],
        },
        trunk: {
          once: true,
          steps: [
            [0, { scale: 0 }],
            [0.5, { scale: 0 }],
            [0.3, { scale: [0.7, 0.3] }],
            [0.2, { scale: [0.6, 0.24] }],
            [0.3, { scale: [0.9, 0.7] }],
            [0.2, { scale: [0.8, 0.6] }],
            [0.3, { scale: 1 }, 'backOut'],
          ],
        },
      },
      daiji02: {
        flat: { steps: [[1, { scale: 0 }]] },
        trunk: {
          steps: [
            [0.35, { angle: -13, scale: [1, 1] }],
            [0.25, { angle: 0, scale: [1.08, 0.86] }],
            [0.35, { angle: 13, scale: [1, 1] }],
            [0.25, { angle: 0, scale: [1.08, 0.86] }],
          ],
        },
        head: {
          steps: [
            [0.35, { angle: -24 }],
            [0.25, { angle: 12 }],
            [0.35, { angle: 24 }],
            [0.25, { angle: -12 }],
          ],
        },
      },
    },
  }),
};
