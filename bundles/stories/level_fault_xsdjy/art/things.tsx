/** What the list shows, in the order of the clues. */
import { type Picture, Portrait, Prop, picture, prop } from '#art';
import { below } from './below.tsx';
import { friend } from './looks.ts';
import { outside } from './outside.tsx';

const gas = picture(
  130,
  130,
  <g>
    <circle cx="65" cy="65" r="62" fill="#e3ecc4" />
    <Prop art="dashing-away" at={[65, 65]} size={92} />
  </g>,
);

const shadow = picture(
  130,
  130,
  <g>
    <circle cx="65" cy="65" r="62" fill="#b9c4da" />
    <path d="M28 122q2-44 30-48-16-12-14-34 4-26 26-26t24 26q2 22-14 34 28 4 30 48z" fill="#1d2236" />
  </g>,
);

export const clueIcons: Picture[] = [
  gas,
  below['image/rules-small'],
  outside['image/shuttlecock'],
  picture(80, 80, <Portrait look={friend} at={[40, 40]} size={78} ground="#bfd8ea" />),
  below['image/chart-small'],
  prop('light-bulb'),
  prop('glasses'),
  below['image/writing'],
  shadow,
  below['image/exit-sign'],
  prop('sparkles'),
];
