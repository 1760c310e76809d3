/** What lies in the list, in the order of the ids. */
import { type Picture, Portrait, Prop, picture, prop } from '#art';
import { boss, employee } from './people.ts';
import { things } from './things.tsx';
import { wheel } from './wheel.tsx';

const brother = picture(
  130,
  130,
  <g>
    <Portrait look={boss} feels="loving" at={[58, 58]} size={112} />
    <Prop art="baby" at={[100, 98]} size={62} />
  </g>,
);
const beaten = picture(
  130,
  130,
  <g>
    <Portrait look={boss} feels="dizzy" at={[58, 72]} size={112} />
    <g transform="translate(60 -6) rotate(28) scale(.62)">{things['image/club'].drawing}</g>
  </g>,
);
const holiday = picture(
  130,
  130,
  <g>
    <Prop art="beach-with-umbrella" at={[65, 65]} size={124} />
  </g>,
);
const drunk = picture(
  130,
  130,
  <g>
    <Portrait look={employee} feels="shy" at={[56, 58]} size={108} />
    <g transform="translate(62 46) scale(.6)">{things['image/bottle'].drawing}</g>
  </g>,
);

export const finds: Picture[] = [
  brother,
  things['image/champion'],
  things['image/report'],
  things['image/switch-box'],
  things['image/cut'],
  beaten,
  wheel['image/wheel'],
  holiday,
  prop('birthday-cake'),
  things['image/badge'],
  drunk,
  picture(130, 130, <Portrait look={employee} feels="furious" at={[65, 65]} size={126} ground="#ff8f6b" />),
  things['image/bag-open'],
];
