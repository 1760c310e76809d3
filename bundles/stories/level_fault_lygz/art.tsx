import type { Picture, SkeletonSource } from '#art';
import { inCanteen } from './art/canteen.tsx';
import { atDesk } from './art/desk.tsx';
import { onTheWayOut } from './art/duct.tsx';
import { inHall } from './art/hall.tsx';
import { people } from './art/people.ts';
import { inWard } from './art/ward.tsx';

export default { ...inWard, ...atDesk, ...inHall, ...inCanteen, ...onTheWayOut } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
