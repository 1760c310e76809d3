import type { Picture, SkeletonSource } from '#art';
import { seller } from '#bundles/levelCom/art/seller';
import { barn, hall } from './art/hall.tsx';
import { impresario } from './art/people.ts';
import { things } from './art/things.tsx';

export default { 'image/hall': hall, 'image/barn': barn, ...things } satisfies Record<string, Picture>;

export const skeletons = { host: seller(impresario) } satisfies Record<string, SkeletonSource>;
