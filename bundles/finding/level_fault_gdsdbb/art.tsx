import { icon, type Picture, picture, type SkeletonSource } from '#art';
import { ledger } from './art/ledger.tsx';
import { people } from './art/people.ts';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';
import { train } from './art/train.tsx';

const reflection = picture(
  132,
  180,
  <g>
    {things['image/mirror'].drawing}
    <g transform="translate(39 116)">{things['image/plaster'].drawing}</g>
  </g>,
);

/** For the list, in the order of their ids. */
const icons = [
  things['image/bandage'],
  things['image/wedding'],
  things['image/phone'],
  things['image/bowl'],
  things['image/boots'],
  things['image/letter'],
  things['image/diary'],
  things['image/tablet'],
  things['image/shirt-odd'],
  things['image/roster'],
  reflection,
  things['image/tickets'],
].map((drawn, index) => [`icon/${index + 1}`, icon(drawn)] as const);

export default {
  'image/room': room,
  'image/ledger': ledger,
  ...things,
  ...train,
  ...Object.fromEntries(icons),
} satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
