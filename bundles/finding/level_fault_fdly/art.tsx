import type { Picture, SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { icons, things } from './art/things.tsx';
import { day, night } from './art/villa.tsx';

export default {
  'image/day': day,
  'image/night': night,
  ...things,
  ...Object.fromEntries(icons),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
