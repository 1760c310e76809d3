import { icon, type Picture, type SkeletonSource } from '#art';
import { flat } from './art/flat.tsx';
import { people } from './art/people.ts';
import { atPolice } from './art/police.tsx';
import { clueIcons } from './art/things.tsx';

const icons = Object.fromEntries(Object.entries(clueIcons).map(([id, thing]) => [`icon/${id}`, icon(thing)]));

export default { ...flat, ...atPolice, ...icons } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
