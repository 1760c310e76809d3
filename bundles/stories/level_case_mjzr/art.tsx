import { type Picture, picture, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { bulletin, door, grating, hall, office, screen, windowBars } from './art/rooms.tsx';
import { icons, marks } from './art/things.tsx';

export default {
  'image/office': office,
  'image/window-bars': picture(220, 244, windowBars),
  'image/grating': picture(222, 428, grating),
  'image/bulletin': picture(150, 92, bulletin),
  'image/screen': screen,
  'image/hall': hall,
  'image/door': door,
  ...marks,
  ...icons,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
