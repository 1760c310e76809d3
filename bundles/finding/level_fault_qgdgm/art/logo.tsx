import { Glow, logo, logoSize, Person, Prop, Room } from '#art';
import { girl } from './girl.ts';
import { plum } from './room.tsx';
export const card = logo(
  <Room place={plum} night {...logoSize} horizon={0.8}>
    <Prop art="closed-curtains" at={[96, 66]} size={[130, 120]} />
    <Prop art="floor-lamp" stands={[262, 190]} size={[80, 150]} />
    <Glow at={[262, 66]} radius={110} />
    <Prop art="doll" stands={[42, 192]} size={62} />
    <Person look={girl} does="startled" seconds={0.6} height={250} at={[166, 282]} />
  </Room>,
);
