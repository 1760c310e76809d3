import type { Picture, SkeletonSource } from '#art';
import { seller } from '#bundles/levelCom/art/seller';
import { people, planner } from './art/people.ts';
import { counter, market, sea } from './art/place.tsx';
import { things } from './art/things.tsx';

export default {
  'image/market': market,
  'image/counter': counter,
  'image/sea': sea,
  ...things,
} satisfies Record<string, Picture>;

export const skeletons = {
  ...people,
  youth: seller(planner),
} satisfies Record<string, SkeletonSource>;
