import type { Picture, SkeletonSource } from '#art';
import { flash, hitRing, verdicts } from '../../levelCom/art/rhythm.tsx';
import { people } from './art/people.ts';
import { table, teaHouse } from './art/place.tsx';
import { results } from './art/results.tsx';

export default {
  'image/teaHouse': teaHouse,
  'image/table': table,
  'image/ring': hitRing,
  ...results,
} satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  gd: flash(),
  /** The cat sees it with mixed feelings. */
  z: verdicts(92, ['cat-with-tears-of-joy', 'pouting-cat', 'weary-cat', 'cat-with-wry-smile']),
} satisfies Record<string, SkeletonSource>;
