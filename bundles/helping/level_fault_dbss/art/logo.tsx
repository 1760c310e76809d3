import { logo, logoSize, Person, Prop, Room } from '#art';
import { hider, western } from './figures.tsx';

export const card = logo(
  <Room place="old-house" {...logoSize} horizon={0.78}>
    <Prop art="wardrobe" stands={[84, 330]} size={[150, 210]} />
    <Person look={{ ...hider, socks: '#7fbf6a' }} does={['sitFloor', 'afraid']} height={150} at={[84, 126]} />
    <Person look="undead" does="stiff" height={210} at={[196, 262]} />
    <Person look={western} does="stagger" height={200} at={[282, 270]} />
    <rect width={logoSize.width} height={logoSize.height} fill="#2b3a8f" opacity=".2" />
  </Room>,
);
