import { icon, Person, type Picture, picture, prop, type SkeletonSource } from '#art';
import { cook, landlord, people } from './art/people.ts';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';

const doll = picture(
  90,
  130,
  <g>
    <g transform="translate(0 46)">{things['image/doll-body'].drawing}</g>
    <g transform="translate(3 0)">{things['image/doll-head'].drawing}</g>
  </g>,
);
const well = picture(
  220,
  230,
  <g>
    {things['image/well-back'].drawing}
    <g transform="translate(0 140)">{things['image/well-front'].drawing}</g>
  </g>,
);

/** For the list, in the order of their ids. */
const icons = [
  things['image/baby'],
  picture(130, 130, <Person look={landlord} does="serious" height={300} at={[65, 312]} shadow={false} />),
  things['image/writing'],
  doll,
  things['image/wreath'],
  prop('coffin'),
  prop('umbrella'),
  things['image/cow-on-duty'],
  things['image/horse-on-duty'],
  well,
  things['image/cat-afraid'],
  picture(110, 110, <Person look={cook} does="glad" height={260} at={[55, 268]} shadow={false} />),
].map((drawn, index) => [`icon/${index + 1}`, icon(drawn)] as const);

export default { 'image/room': room, ...things, ...Object.fromEntries(icons) } satisfies Record<string, Picture>;

export const skeletons = people satisfies Record<string, SkeletonSource>;
