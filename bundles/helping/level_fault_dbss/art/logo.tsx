import { logo, logoSize, Person, Prop, Room } from '#art';
import { hider, western } from './figures.tsx';

export const card = logo(
  <Room place="old-house" {...logoSize} horizon={0.78}>
    <Prop art="wardrobe" stands={[84, 330]} size={[150, 210]} />
    <Person look={{ ...hider, socks: '#5fb2de' }} does={['sitFloor', 'afraid']} height={150} at={[84, 126]} />
    <Person look="undead" does="stiff" height={196} at={[182, 236]} />
    <Person look={western} does="stagger" height={190} at={[258, 240]} />
    <rect width={logoSize.width} height={logoSize.height} fill="#2b3a8f" opacity=".2" />
  </Room>,
);
