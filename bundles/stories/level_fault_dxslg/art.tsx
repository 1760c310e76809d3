import { icon, type Picture, prop, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import * as rooms from './art/rooms.tsx';
import * as things from './art/things.tsx';

export default {
  'image/flat': rooms.flat,
  'image/door': rooms.door,
  'image/park': rooms.park,
  'image/photo': rooms.photo,
  'image/advert': rooms.advert,
  'image/food': rooms.food,
  'image/cushion': rooms.cushion,
  'image/frisbee': rooms.frisbee,
  'image/dusty': rooms.dusty,
  'image/cold': rooms.cold,
  'image/hot': rooms.hot,
  'image/card': things.card,
  'image/hotpot': things.hotpot,
  'image/stain': things.stain,
  'image/plasters': things.plasters,
  'image/strand': things.strand,
  'image/umbrella': things.umbrella,
  'image/birthmark': things.birthmark,
  'image/stall': things.stall,
  'image/paints': things.paints,
  'icon/1': icon(prop('dog-face')),
  'icon/2': icon(rooms.cushion),
  'icon/3': icon(rooms.frisbee),
  'icon/4': icon(rooms.advert),
  'icon/5': icon(rooms.food),
  'icon/6': icon(things.card),
  'icon/7': icon(prop('pot-of-food')),
  'icon/8': icon(things.stain),
  'icon/9': icon(things.plasters),
  'icon/10': icon(prop('rope-coil')),
  'icon/11': icon(things.strand),
  'icon/12': icon(things.umbrella),
  'icon/13': icon(prop('key')),
  'icon/14': icon(prop('red-heart')),
  'icon/15': icon(prop('face-with-medical-mask')),
  'icon/16': icon(things.birthmark),
  'icon/17': icon(prop('downcast-face-with-sweat')),
  'icon/18': icon(things.stall),
  'icon/19': icon(things.paints),
  'icon/20': icon(prop('welding-gun')),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
