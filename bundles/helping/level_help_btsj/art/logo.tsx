import { logo, logoSize, Person, Prop, Room } from '#art';
import { sleeper } from './figures.tsx';
import { place } from './room.tsx';
import { things } from './things.tsx';

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.66}>
    <Prop art="window-night" at={[42, 52]} size={[74, 96]} />
    <g transform="translate(150 -4) scale(.6)">{things['image/shout']!.drawing}</g>
    <Prop art="mahjong-red-dragon" at={[228, 42]} size={38} />
    <path d="M44 150V92q0-16 16-18 94-18 188 0 16 2 16 18v58z" fill="#d98e6a" />
    <Prop art="pillow" at={[112, 112]} size={[96, 62]} />
    <Prop art="pillow" at={[206, 112]} size={[96, 62]} />
    <Person look={sleeper} does="gloomy" height={196} at={[112, 262]} />
    <g transform="translate(30 146) scale(.54)">{things['image/quilt']!.drawing}</g>
    <Prop art="mosquito" at={[170, 84]} size={44} />
    <g transform="translate(258 148) scale(.42)">{things['image/coil']!.drawing}</g>
    <rect width={logoSize.width} height={logoSize.height} fill="#3f4fae" opacity=".16" />
  </Room>,
);
