import { icon, type Picture, type SkeletonSource } from '#art';
import { below } from './art/below.tsx';
import { classroom } from './art/classroom.tsx';
import { outside } from './art/outside.tsx';
import { people } from './art/people.ts';
import { clueIcons } from './art/things.tsx';

const icons = Object.fromEntries(clueIcons.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));

export default { ...outside, ...below, ...classroom, ...icons } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
