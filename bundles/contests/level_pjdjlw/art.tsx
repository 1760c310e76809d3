import { icon, type Picture, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { field, home } from './art/place.tsx';
import { finds, things } from './art/things.tsx';

const icons = finds.flatMap((found, index) => [
  [`icon/${index + 1}`, icon(found)] as const,
  [`image/big/${index + 1}`, icon(found, 260)] as const,
]);

export default {
  'image/home': home,
  'image/field': field,
  ...things,
  ...Object.fromEntries(icons),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
