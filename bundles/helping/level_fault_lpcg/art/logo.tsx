import { logo, logoSize, Person, Prop, Room } from '#art';
import { friends } from './people.ts';

export const card = logo(
  <g>
    <Room place="concert-hall" {...logoSize} horizon={0.74} />
    <Prop art="mirror-ball" at={[154, 34]} size={62} />
    <Person look={friends.B} does="laugh" height={180} at={[226, 214]} />
    <Person look={friends.A} does={['playPhone', 'afraid']} height={200} at={[96, 220]} />
    <Prop art="mobile-phone" at={[154, 120]} size={66} />
  </g>,
);
