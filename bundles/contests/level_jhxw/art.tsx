import type { Picture, SkeletonSource } from '#art';
import { room } from './art/room.tsx';
import { visitors } from './art/visitors.ts';

export default room satisfies Record<string, Picture>;

export const skeletons = visitors satisfies Record<string, SkeletonSource>;
