import { far, type Picture, type SkeletonSource, signpost } from '#art';
import * as car from './art/car.tsx';
import { people } from './art/people.ts';
import * as valley from './art/valley.tsx';

export default {
  'image/road': far(valley.road),
  'image/mudflow': valley.mudflow,
  'image/trees': valley.trees,
  'image/sign': valley.sign,
  'image/crack': valley.crack,
  'image/hill': far(valley.hill),
  'image/card': valley.card,
  'image/stuck': valley.stuck,

  'image/front': far(car.front),
  'image/behind': car.behind,
  'image/hole': car.hole,
  'image/jet': car.jet,
  'image/water': car.water,
  'image/lid': car.lid,
  'image/drawer': car.drawer,
  'image/sock': car.sock,
  'image/phone': car.phone,
  'image/gauge': car.gauge,
  'image/handle': car.handle,
  'image/to-back': signpost('去后座'),

  'image/back': far(car.back),
  'image/dirt': car.dirt,
  'image/pipe': car.pipe,
  'image/flag': car.flag,
  'image/flag-out': car.flagOut,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
