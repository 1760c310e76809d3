import { logo, Person, Prop } from '#art';
import { river } from './river.tsx';
import { things } from './things.tsx';

export const card = logo(
  <g>
    <g transform="translate(-24 -190) scale(.46)">{river.drawing}</g>
    <g transform="translate(92 152) scale(.5)">{things['image/broken-raft']!.drawing}</g>
    <Person look="girl" does={['sitFloor', 'scared']} height={128} at={[172, 186]} />
    <Prop art="crocodile" at={[262, 168]} size={84} />
    <g transform="translate(206 -2) scale(.5)">{things['image/nest']!.drawing}</g>
    <Prop art="honeybee" at={[200, 50]} size={26} />
    <Prop art="honeybee" at={[276, 74]} size={26} />
  </g>,
);
