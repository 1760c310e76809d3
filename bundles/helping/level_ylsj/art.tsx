import { icon, type Picture } from '#art';
import { film, parts } from './art/parts.tsx';
import { screens } from './art/screens.tsx';
import { bench, shop } from './art/shop.tsx';

export { skeletons } from './art/figures.tsx';

export default {
  'image/shop': shop,
  'image/bench': bench,
  ...screens,
  ...Object.fromEntries(Object.entries(parts).map(([name, part]) => [`image/${name}`, part])),
  ...Object.fromEntries(Object.entries(parts).map(([name, part]) => [`piece/${name}`, icon(part, 120)])),
  'piece/pm': icon(screens['image/pm'], 120),
  'piece/mo': film,
} satisfies Record<string, Picture>;
