import type { Picture, SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { pictures } from './art/places.tsx';

export default pictures satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
