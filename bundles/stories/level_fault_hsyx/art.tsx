import { icon, type Picture, prop, type SkeletonSource } from '#art';
import { deck, depth, frontWave } from './art/deck.tsx';
import { harbour, quay } from './art/harbour.tsx';
import { hotel } from './art/hotel.tsx';
import { people } from './art/people.ts';
import { photos } from './art/photos.tsx';
import { bow, rescueBoat, rescueWaves, storm } from './art/rescue.tsx';
import { dress, things } from './art/things.tsx';

const drawn = {
  'image/harbour': harbour,
  'image/hotel': hotel,
  'image/storm': storm,
  'image/bow': bow,
  'image/rescue-boat': rescueBoat,
  'image/rescue-waves': rescueWaves,
  'image/deck': deck,
  'image/depth': depth,
  'image/front-wave': frontWave,
  ...quay,
  ...photos,
  ...things,
} satisfies Record<string, Picture>;

/** What the list shows, in the order of the clues. */
const clueIcons = [
  photos['image/photo-empty'],
  things['image/lock'],
  things['image/charm'],
  things['image/puddle'],
  things['image/tv-news'],
  things['image/swelling'],
  things['image/leg-bandage'],
  dress,
  things['image/scratches'],
  things['image/shirt'],
  things['image/bruise'],
  things['image/strange-water'],
  things['image/hand-bandage'],
  prop('tropical-fish'),
  things['image/fin'],
].map((picture, index) => [`icon/${index + 1}`, icon(picture)]);

export default { ...drawn, ...Object.fromEntries(clueIcons) } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
