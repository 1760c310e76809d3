import { icon, type Picture, type SkeletonSource } from '#art';
import { museum } from './art/museum.tsx';
import { people } from './art/people.ts';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';
import { treasures } from './art/treasures.tsx';

export default {
  'image/room': room,
  'image/museum': museum,
  ...things,
  ...Object.fromEntries(Object.entries(treasures).map(([name, drawn]) => [`image/${name}`, drawn])),
  ...Object.fromEntries(Object.values(treasures).map((drawn, index) => [`icon/${index + 1}`, icon(drawn)])),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
