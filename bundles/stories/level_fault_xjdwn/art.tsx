import { icon, type Picture, type SkeletonSource } from '#art';
import { closeUps } from './art/close-ups.tsx';
import { ends } from './art/ends.tsx';
import { people } from './art/people.ts';
import { home } from './art/room.tsx';
import { clueIcons, things } from './art/things.tsx';

const icons = Object.fromEntries(clueIcons.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));

export default { 'image/home': home, ...things, ...closeUps, ...ends, ...icons } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
