import { logo, logoSize, Person, Prop, Room } from '#art';
import { detective } from './looks.ts';

export const card = logo(
  <Room place="manor" night {...logoSize} horizon={0.8}>
    <Prop art="wardrobe" at={[222, 100]} size={190} />
    <Prop art="eyes" at={[222, 82]} size={50} />
    <Person look={detective} does={['stand', 'suspicious']} height={190} at={[82, 212]} />
  </Room>,
);
