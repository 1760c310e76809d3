import { logo, logoSize, Person, Prop } from '#art';
import { lockedOut } from './figures.tsx';
import { things } from './things.tsx';
import { Ground, House, Sky } from './yard.tsx';

export const card = logo(
  <g>
    <defs>
      <clipPath id="card">
        <rect {...logoSize} />
      </clipPath>
    </defs>
    <g clip-path="url(#card)">
      <g transform="translate(-6 -84) scale(.46)">
        <Sky />
        <Ground />
        <House />
        <g transform="translate(212 60)">{things['image/roof-snow']!.drawing}</g>
        <Prop art="wooden-door" at={[470, 510]} size={[140, 260]} />
        <g transform="translate(604 354) scale(.84)">{things['image/lit-window']!.drawing}</g>
      </g>
      <Prop art="snake" at={[36, 164]} size={70} flip />
      <Person look={lockedOut} does={['sitFloor', 'cry']} seconds={0.3} height={176} at={[104, 204]} />
    </g>
  </g>,
);
