import { icon, type Picture, type SkeletonSource } from '#art';
import { atGate } from './art/gate.tsx';
import { reports } from './art/news.tsx';
import { people } from './art/people.ts';
import { clueIcons, things } from './art/things.tsx';

const icons = Object.fromEntries(clueIcons.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));

export default { ...atGate, ...things, ...reports, ...icons } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
