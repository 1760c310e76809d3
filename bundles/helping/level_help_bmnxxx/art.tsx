import type { Picture, SkeletonSource } from '#art';
import { fittings } from './art/fittings.tsx';
import { people } from './art/people.ts';
import { cold, room, warmth } from './art/room.tsx';
import { tools } from './art/tools.tsx';
import { tub } from './art/tub.tsx';
import { watching } from './art/watcher.tsx';

export default {
  'image/room': room,
  'image/cold': cold,
  'image/warmth': warmth,
  ...tub,
  ...watching,
  ...fittings,
  ...tools,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
