import { figure, type Move, type Picture, type SkeletonSource } from '#art';
import { audience } from '../../levelCom/art/audience.tsx';
import { people } from './art/people.ts';
import { stage } from './art/stage.tsx';

/** Who comes on steps out of it. */
const puff: Move = {
  once: true,
  steps: [
    [0, { scale: 0.2 }],
    [0.22, { scale: 1.15 }, 'backOut'],
    [0.16, { scale: 1 }],
    [0.22, { scale: 0, angle: 20 }, 'quadIn'],
  ],
  events: { shows: 0.3 },
};

export default { 'image/stage': stage } satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  audience,
  puff: figure({
    parts: { smoke: { art: 'fight-cloud', size: 300, joint: [0.5, 0.2] } },
    animations: { animation: puff },
  }),
} satisfies Record<string, SkeletonSource>;
