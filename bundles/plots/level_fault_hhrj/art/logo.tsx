import { Letters, logo, logoSize, Prop, Room } from '#art';

export const card = logo(
  <Room place="kids-room" {...logoSize} horizon={0.8}>
    <g transform="translate(150 104) rotate(-5)">
      <rect x="-104" y="-80" width="208" height="164" rx="14" fill="#c9761a" />
      <rect x="-92" y="-84" width="200" height="160" rx="12" fill="#ffc767" />
      <rect x="-66" y="-66" width="150" height="56" rx="10" fill="#fffaec" />
      <Letters at={[9, -38]} size={34} fill="#d9573f">
        欢欢日记
      </Letters>
      <Prop art="lobster" at={[-30, 34]} size={66} />
      <Prop art="dog-face" at={[50, 32]} size={66} />
    </g>
  </Room>,
);
