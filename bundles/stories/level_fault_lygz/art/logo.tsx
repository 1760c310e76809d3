import { logo, logoSize, Person, Prop, Room } from '#art';
import { me, staff } from './looks.ts';

export const card = logo(
  <Room place="ward" night {...logoSize} horizon={0.8}>
    <rect x="26" y="20" width="86" height="150" fill="#d9fff0" />
    <path d="M26 170h86l70 40H40z" fill="#d9fff0" opacity=".3" />
    <Person look={staff} does={['behindBack', 'serious']} height={142} at={[70, 170]} />
    <Prop art="clipboard" at={[176, 56]} size={64} />
    <Person look={me} does={['handsUp', 'afraid']} height={160} at={[204, 214]} />
  </Room>,
);
