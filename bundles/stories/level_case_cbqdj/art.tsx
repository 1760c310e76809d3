/*
 * Merges the four groups of pictures into one table and passes the animated figures on separately;
 * a key repeated in a later group would replace the earlier picture.
 */
import type { Picture, SkeletonSource } from '#art';
import { atHome } from './art/home.tsx';
import { inMirror } from './art/mirror.tsx';
import { people } from './art/people.ts';
import { inRoom } from './art/room.tsx';
import { outside } from './art/yard.tsx';

export default { ...atHome, ...inRoom, ...inMirror, ...outside } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
