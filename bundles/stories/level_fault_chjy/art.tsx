import { icon, type Picture, type SkeletonSource } from '#art';
import { onRoad } from './art/drive.tsx';
import { inTheGorge } from './art/gorge.tsx';
import { reports } from './art/news.tsx';
import { people } from './art/people.ts';
import { clueIcons, report } from './art/things.tsx';

const icons = Object.fromEntries(clueIcons.map((thing, index) => [`icon/${index + 1}`, icon(thing)]));

export default { ...onRoad, ...inTheGorge, ...reports, 'image/report': report, ...icons } satisfies Record<
  string,
  Picture
>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
