import type { Picture, SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { room, things } from './art/room.tsx';

export default { 'image/room': room, ...things } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
