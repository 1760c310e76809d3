import { Country, figure, type Picture, Portrait, picture, type SkeletonSource, scene, silhouette } from '#art';
import { people, relatives } from './art/people.ts';
import { Crown, tree } from './art/tree.tsx';

const each = (draw: (name: string) => Picture, folder: string) =>
  Object.fromEntries(Object.keys(relatives).map(name => [`${folder}/${name}`, draw(name)]));

export default {
  'image/hill': scene(
    <Country horizon={0.78}>
      <Crown />
    </Country>,
  ),
  'image/tree': tree,
  /** What is seen through a camera. */
  'image/finder': picture(
    690,
    800,
    <path
      d="M6 90V6h84M600 6h84v84M684 710v84h-84M90 794H6v-84M325 400h40M345 380v40"
      fill="none"
      stroke="#fff"
      stroke-width="8"
    />,
  ),
  ...each(name => silhouette(people[name]!, { animation: 'daiji', size: [140, 232] }), 'shadow'),
  ...each(
    name => picture(96, 96, <Portrait look={relatives[name]!.look} feels="glad" at={[48, 41]} size={80} />),
    'card',
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  dog: figure({ parts: { dog: { art: 'dog', size: 120 } }, animations: { daiji: 'breathe', shuohua: 'nod' } }),
} satisfies Record<string, SkeletonSource>;
