import { logo, logoSize, Person, Prop, Room } from '#art';
import { wife } from './looks.ts';

export const card = logo(
  <Room place="bedroom" night {...logoSize} horizon={0.78}>
    <rect x="22" y="16" width="84" height="150" fill="#ffe2a0" />
    <path d="M22 16l66 12v150l-66-12z" fill="#7a4a36" />
    <path d="M106 166l94 44h-60l-50-44z" fill="#ffe2a0" opacity=".3" />
    <Prop art="sofa" stands={[214, 196]} size={[170, 118]} />
    <Person look={wife} does={['sit', 'cry']} height={168} at={[214, 206]} />
  </Room>,
);
