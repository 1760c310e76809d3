import { logo, logoSize, Person, Prop, Room } from '#art';
import { me, wolfWife } from './looks.ts';

export const card = logo(
  <Room place="hotel" night {...logoSize} horizon={0.74}>
    <Prop art="window-night" at={[154, 56]} size={[92, 90]} />
    <Person look={me} does={['phone', 'nervous']} height={170} at={[96, 204]} />
    <Person look={wolfWife} does={['wave', 'happy']} height={166} at={[214, 204]} />
  </Room>,
);
