import type { Picture, SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { firework, longJohns, room, table } from './art/room.tsx';

export default {
  'image/room': room,
  'image/table': table,
  'image/long-johns': longJohns,
  'image/firework': firework,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
