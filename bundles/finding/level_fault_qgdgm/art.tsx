import { icon, Person, type Picture, picture, prop, type SkeletonSource } from '#art';
import { girl, girlFigure } from './art/girl.ts';
import { room } from './art/room.tsx';
import { things } from './art/things.tsx';

/** For the list, in the order of their ids. */
const icons = [
  things['image/fish-bowl'],
  prop('wind-chime'),
  things['image/news'],
  picture(76, 120, <Person look={girl} does="surprised" height={190} at={[38, 198]} shadow={false} />),
  prop('table-lamp'),
  things['image/hand'],
  things['image/doll-2'],
  prop('bubble-tea'),
  prop('teddy-bear'),
  things['image/thermometer'],
  things['image/hair'],
  things['image/coat'],
].map((drawn, index) => [`icon/${index + 1}`, icon(drawn)] as const);

export default { 'image/room': room, ...things, ...Object.fromEntries(icons) } satisfies Record<string, Picture>;

export const skeletons = { girl: girlFigure } satisfies Record<string, SkeletonSource>;
