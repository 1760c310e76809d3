import { icon, type Picture, type SkeletonSource } from '#art';
import { finds } from './art/finds.tsx';
import { furniture } from './art/furniture.tsx';
import { people } from './art/people.ts';
import { dark, room } from './art/room.tsx';
import { valuables } from './art/valuables.tsx';

const icons = finds.flatMap((found, index) => [
  [`icon/${index + 1}`, icon(found)] as const,
  [`image/big/${index + 1}`, icon(found, 260)] as const,
]);

export default {
  'image/room': room,
  'image/dark': dark,
  ...furniture,
  ...valuables,
  ...Object.fromEntries(icons),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
