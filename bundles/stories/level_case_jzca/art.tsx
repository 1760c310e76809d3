import { type Picture, picture, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import * as rooms from './art/rooms.tsx';

export default {
  'image/outside': rooms.outside,
  'image/living': rooms.living,
  'image/hall': rooms.hall,
  'image/locked-door': rooms.lockedDoor,
  'image/kitchen': rooms.kitchen,
  'image/bathroom': rooms.bathroom,
  'image/toilet': rooms.toilet,
  'image/first-room': rooms.firstRoom,
  'image/second-room': rooms.secondRoom,
  'image/under-sheet': rooms.underSheet,
  'image/news': picture(234, 132, rooms.news),
  'image/anteroom': picture(180, 384, rooms.anteroom),
  'image/note': picture(158, 152, rooms.note),
  'image/cupboard': picture(330, 210, rooms.cupboard),
  'image/bowl': picture(84, 44, rooms.bowl),
  'image/hair': picture(300, 250, rooms.hair),
  'image/sheet': picture(510, 170, rooms.sheet),
  'image/foot': picture(96, 110, rooms.foot),
  'image/cap': picture(110, 84, rooms.cap),
  'image/paper': picture(608, 770, rooms.paper),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
