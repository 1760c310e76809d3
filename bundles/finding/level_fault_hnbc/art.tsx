import type { Picture, SkeletonSource } from '#art';
import { covers, listIcons } from './art/covers.tsx';
import { guests } from './art/guests.tsx';
import { house } from './art/house.tsx';
import { people } from './art/people.ts';

export default { 'image/house': house, ...covers, ...guests, ...listIcons } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
