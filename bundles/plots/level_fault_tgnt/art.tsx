import { far, icon, type Look, type Picture, Portrait, picture, prop, type SkeletonSource } from '#art';
import { bar, bowl, button, car, code, crossing, guest, notice, peel, post, trafficLight } from './art/crossing.tsx';
import { inShop } from './art/ends.tsx';
import { owner, people } from './art/people.ts';

const face = (look: Look) => picture(110, 110, <Portrait look={look} at={[55, 55]} size={106} ground="#bfe3f5" />);

const oil = picture(
  110,
  110,
  <g>
    <circle cx="55" cy="55" r="52" fill="#a9b0be" />
    <path d="M55 18q30 38 30 56a30 30 0 0 1-60 0q0-18 30-56z" fill="#3d3a52" />
    <path d="M40 70q2 14 14 16" stroke="#b9a8e8" stroke-width="6" fill="none" stroke-linecap="round" />
  </g>,
);

/** In the order of their numbers. */
const wrong: Picture[] = [
  prop('headphone'),
  prop('video-game'),
  code,
  bowl,
  trafficLight,
  oil,
  notice,
  peel,
  prop('zebra'),
  guest,
  button['image/button'],
  face(owner),
];

export default {
  'image/crossing': far(crossing),
  'image/car': car,
  'image/traffic-light': trafficLight,
  'image/code': code,
  'image/bowl': bowl,
  'image/notice': notice,
  'image/guest': guest,
  'image/peel': peel,
  'image/post': post,
  'image/bar': bar,
  'image/boom': prop('collision', 520),
  'image/in-shop': inShop,
  ...button,
  ...Object.fromEntries(wrong.map((thing, index) => [`image/fault/${index + 1}`, icon(thing)])),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
