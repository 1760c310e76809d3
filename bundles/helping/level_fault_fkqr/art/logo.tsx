import { logo, logoSize, Person, Prop, Room } from '#art';
import { looksHere } from './people.ts';
import { DoubleJoy } from './things.tsx';

export const card = logo(
  <g>
    <Room place="manor" {...logoSize} horizon={0.74} />
    <g transform="translate(186 12) scale(.55)">
      <DoubleJoy />
    </g>
    <Person look={looksHere.bride} does="gasp" height={200} at={[92, 220]} />
    <defs>
      <radialGradient id="match" cx=".42" cy=".5" r=".5">
        <stop offset=".4" stop-color="#12102a" stop-opacity="0" />
        <stop offset="1" stop-color="#12102a" stop-opacity=".9" />
      </radialGradient>
    </defs>
    <rect width={logoSize.width} height={logoSize.height} fill="url(#match)" />
    <Prop art="burning-match" at={[164, 122]} size={74} />
  </g>,
);
