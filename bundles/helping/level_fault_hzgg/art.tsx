import { type Picture, Portrait, picture, type SkeletonSource, scene, silhouette } from '#art';
import { Notice, Palace } from './art/palace.tsx';
import { parts, people } from './art/people.ts';

const each = (draw: (name: string) => Picture, folder: string) =>
  Object.fromEntries(Object.keys(parts).map(name => [`${folder}/${name}`, draw(name)]));

export default {
  'image/palace': scene(<Palace />),
  'image/notice': picture(140, 100, <Notice />),
  ...each(name => silhouette(people[name]!, { animation: 'daiji', size: [200, 280] }), 'shadow'),
  ...each(
    name => picture(96, 96, <Portrait look={parts[name]!.everyday} feels="glad" at={[48, 41]} size={80} />),
    'card',
  ),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
