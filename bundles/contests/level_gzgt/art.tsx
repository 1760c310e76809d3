import type { Picture, SkeletonSource } from '#art';
import { carriage } from './art/carriage.tsx';
import { passengers } from './art/passengers.ts';

export default carriage satisfies Record<string, Picture>;

export const skeletons = passengers satisfies Record<string, SkeletonSource>;
