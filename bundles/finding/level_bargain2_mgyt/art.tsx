import { looks, type Picture, type SkeletonSource } from '#art';
import { seller } from '#bundles/levelCom/art/seller';
import { sea, yard } from './art/sea.tsx';
import { things } from './art/things.tsx';

export default { 'image/sea': sea, 'image/yard': yard, ...things } satisfies Record<string, Picture>;

export const skeletons = { man: seller(looks.seller) } satisfies Record<string, SkeletonSource>;
