import type { Picture, SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { rooms } from './art/rooms.tsx';
import { eyelid, icons, things } from './art/things.tsx';

export default {
  ...rooms,
  ...things,
  'image/eyelid': eyelid,
  ...Object.fromEntries(icons),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
