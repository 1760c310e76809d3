import { far, type Picture, type SkeletonSource } from '#art';
import { burntFish, cans, door, mess, signs, store } from './art/cabin.tsx';
import { people } from './art/people.ts';
import { alone, boat, morning, sea, snore, waves } from './art/sea.tsx';

export default {
  'image/sea': far(sea),
  'image/alone': far(alone),
  'image/morning': far(morning),
  'image/mess': far(mess),
  'image/store': far(store),
  ...signs,
  'image/boat': boat,
  'image/snore': snore,
  'image/waves': waves,
  'image/door': door,
  'image/cans': cans,
  'image/burnt-fish': burntFish,
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
