import { logo, logoSize, Person, Prop, Room } from '#art';
import { student } from './looks.ts';

export const card = logo(
  <Room place="living-room" night {...logoSize} horizon={0.8}>
    <Prop art="closed-curtains" at={[206, 96]} size={[190, 176]} />
    <Prop art="hiking-boot" at={[184, 190]} size={36} />
    <Prop art="hiking-boot" at={[218, 192]} size={36} />
    <Person look={student} does={['coverMouth']} height={196} at={[72, 214]} />
  </Room>,
);
