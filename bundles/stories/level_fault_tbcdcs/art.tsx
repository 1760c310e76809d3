import { icon, type Picture, type SkeletonSource } from '#art';
import { onTheWay } from './art/corridor.tsx';
import { atTheDoor } from './art/door.tsx';
import { people } from './art/people.ts';
import { candle, clueIcons } from './art/things.tsx';
import { inTheToilet } from './art/toilet.tsx';

const icons = Object.fromEntries(clueIcons.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));

export default {
  ...onTheWay,
  ...atTheDoor,
  ...inTheToilet,
  'image/candle': candle,
  ...icons,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
