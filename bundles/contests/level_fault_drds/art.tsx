import { figure, type Move, type Picture, Portrait, picture, type SkeletonSource } from '#art';
import { people, rivals } from './art/people.ts';
import { feathers, quilt, sky } from './art/sky.tsx';
import { questionCfg } from './quarrels.ts';

const portraits = Object.values(questionCfg).map(({ spineName, handName }) => [
  `image/tx/${handName}`,
  picture(80, 80, <Portrait look={rivals[spineName as keyof typeof rivals].look} at={[40, 40]} size={78} />),
]);

export default {
  'image/sky': sky,
  'image/quilt': quilt,
  'image/feathers': feathers,
  ...Object.fromEntries(portraits),
} satisfies Record<string, Picture>;

/** What somebody steps out of. */
const dream: Move = {
  once: true,
  steps: [
    [0, { scale: 0.2 }],
    [0.25, { scale: 1.1 }, 'backOut'],
    [0.2, { scale: 0 }, 'quadIn'],
  ],
  events: { s: 0.22 },
};

export const skeletons = {
  ...people,
  dream: figure({ parts: { cloud: { art: 'cloud', size: 280, joint: [0.5, 0.5] } }, animations: { animation: dream } }),
} satisfies Record<string, SkeletonSource>;
