import type { Picture, SkeletonSource } from '#art';
import { camera } from './art/camera.tsx';
import { people } from './art/people.ts';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';

export default { 'image/room': room, ...things, ...camera } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
