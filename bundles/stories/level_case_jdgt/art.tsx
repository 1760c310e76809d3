import type { Picture, SkeletonSource } from '#art';
import { hotel } from './art/hotel.tsx';
import { people } from './art/people.ts';

export default hotel satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
