import type { Picture, SkeletonSource } from '#art';
import { family } from './art/family.ts';
import { hut } from './art/hut.tsx';

export default hut satisfies Record<string, Picture>;

export const skeletons = family satisfies Record<string, SkeletonSource>;
