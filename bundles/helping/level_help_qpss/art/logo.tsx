import { logo, logoSize, Person, Prop, Room } from '#art';
import { dad, mum } from './figures.tsx';

export const card = logo(
  <Room place="living-room" {...logoSize} horizon={0.8}>
    <Prop art="air-conditioner" at={[220, 34]} size={[130, 50]} />
    <Prop art="armchair" stands={[84, 214]} size={170} />
    <Person look={{ ...dad, hair: 'spiky' }} does={['sit', 'zapped']} height={230} at={[84, 222]} />
    <Prop art="high-voltage" at={[158, 88]} size={64} />
    <Person look={mum} does="hot" height={210} at={[238, 250]} />
  </Room>,
);
