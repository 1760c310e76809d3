import { icon, type Picture, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { room } from './art/room.tsx';
import { finds, things } from './art/things.tsx';

const icons = finds.flatMap((drawn, index) => [
  [`icon/${index + 1}`, icon(drawn)] as const,
  [`image/big/${index + 1}`, icon(drawn, 260)] as const,
]);

export default { 'image/room': room, ...things, ...Object.fromEntries(icons) } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
