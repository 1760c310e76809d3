import { animal, type Picture, Portrait, picture, type SkeletonSource, silhouette } from '#art';
import { pages } from './art/pages.tsx';
import { father, huanhuan, mother, people } from './art/people.ts';
import { things } from './art/things.tsx';

const inFolder = (folder: string, pictures: Record<string, Picture>) =>
  Object.fromEntries(Object.entries(pictures).map(([name, drawn]) => [`${folder}/${name}`, drawn]));

const heads = {
  dad: <Portrait look={father} feels="happy" at={[60, 60]} size={116} ground="#9fd0f7" />,
  mom: <Portrait look={mother} feels="happy" at={[60, 60]} size={116} ground="#ffb3b8" />,
  boy: <Portrait look={huanhuan} feels="happy" at={[60, 60]} size={116} ground="#ffd27a" />,
  asleep: <Portrait look={huanhuan} feels="doze" at={[60, 60]} size={116} ground="#8f9fd8" />,
  chushi: <Portrait look="cook" feels="proud" at={[60, 60]} size={116} ground="#a5d8c6" />,
};

export default {
  ...inFolder('image', pages),
  ...inFolder('image', things),
  ...inFolder('icon', Object.fromEntries(Object.entries(heads).map(([name, head]) => [name, picture(120, 120, head)]))),
  ...inFolder(
    'shadow',
    Object.fromEntries(
      Object.entries(people).map(([name, one]) => [name, silhouette(one, { animation: 'daiji', size: [210, 370] })]),
    ),
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  dog: animal({ kind: 'dog', height: 130, animations: { daiji: ['sit', 'wag'] } }),
} satisfies Record<string, SkeletonSource>;
