import { figure, type Move, type SkeletonSource } from '#art';
import { people } from './people.ts';

/** Cards in the bowl turn and go down. */
const flushed: Move = {
  once: true,
  steps: [
    [0, {}],
    [1.2, { angle: 720, scale: 0.7 }],
    [0.4, { angle: 900, scale: 0 }, 'quadIn'],
  ],
};
const gone: Move = { steps: [[1, { scale: 0 }]] };

export const skeletons = {
  ...people,
  toilet: figure({
    parts: {
      bowl: { art: 'toilet', size: 190 },
      cards: { on: 'bowl', art: 'playing-cards', size: 62, joint: [0.5, 0.5], at: [0, 92] },
    },
    animations: {
      daiji01: { cards: gone },
      daiji02: 'still',
      doudong01: { bowl: 'tremble', cards: flushed },
      doudong02: { bowl: 'breathe', cards: gone },
    },
  }),
} satisfies Record<string, SkeletonSource>;
