import type { Picture, SkeletonSource } from '#art';
import { seller } from '#bundles/levelCom/art/seller';
import { builder } from './art/people.ts';
import { outside, room } from './art/room.tsx';
import { things } from './art/things.tsx';

export default { 'image/room': room, 'image/outside': outside, ...things } satisfies Record<string, Picture>;

export const skeletons = { boss: seller(builder) } satisfies Record<string, SkeletonSource>;
