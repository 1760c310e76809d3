import { far, icon, type Picture, prop, type SkeletonSource } from '#art';
import { people } from './art/people.ts';
import { hut, photos } from './art/photos.tsx';
import {
  badge,
  board,
  box,
  bridge,
  clearing,
  cups,
  eyes,
  footprints,
  hills,
  inTent,
  mark,
  path,
  radio,
  river,
  torch,
  tree,
  walkie,
  wrongBadge,
} from './art/places.tsx';

/** In the order of their numbers. */
const wrong: Picture[] = [
  cups,
  footprints(2),
  inTent,
  eyes,
  radio,
  photos['image/photo'],
  bridge,
  prop('cross-mark'),
  footprints(4),
  torch,
  board,
  walkie,
  prop('bust-in-silhouette'),
  prop('running-shoe'),
  prop('dog-face'),
  wrongBadge,
];

export default {
  'image/hills': far(hills),
  'image/clearing': far(clearing),
  'image/river': far(river),
  'image/path': far(path),
  'image/cups': cups,
  'image/footprints': footprints(2),
  'image/more-footprints': footprints(4),
  'image/in-tent': inTent,
  'image/eyes': eyes,
  'image/radio': radio,
  'image/bridge': bridge,
  'image/mark': mark,
  'image/torch': torch,
  'image/box': box,
  'image/walkie': walkie,
  'image/badge': badge,
  'image/wrong-badge': wrongBadge,
  'image/tree': tree,
  'image/hut': hut,
  ...photos,
  ...Object.fromEntries(wrong.map((thing, index) => [`image/fault/${index + 1}`, icon(thing)])),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
