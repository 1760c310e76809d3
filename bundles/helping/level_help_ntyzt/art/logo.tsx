import { logo, logoSize, Person, Prop, Room } from '#art';
import { thin } from './figures.tsx';
import { Hole, place } from './room.tsx';
import { things } from './things.tsx';

const flakes = [
  [96, 70, 4],
  [120, 104, 5],
  [206, 66, 5],
  [188, 96, 4],
  [84, 140, 5],
  [222, 128, 4],
  [236, 84, 4],
  [68, 96, 4],
] as const;

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.72}>
    <rect width={logoSize.width} height="56" fill="#7d5437" />
    <g transform="translate(154 30) scale(.62)">
      <Hole />
    </g>
    <path d="M96 50h116l40 150H56z" fill="#dcecff" opacity=".4" />
    <Prop art="gush" at={[40, 114]} size={[63, 105]} />
    <g transform="translate(6 128) scale(.42)">{things['image/toilet']!.drawing}</g>
    <g transform="translate(84 182) scale(.48)">{things['image/drift']!.drawing}</g>
    <Person look={thin} does="freeze" seconds={0.5} height={150} at={[154, 204]} />
    <g transform="translate(130 44) scale(.37)">{things['image/snow-cap']!.drawing}</g>
    <Prop art="mosquito" at={[206, 80]} size={36} />
    <g transform="translate(236 130) scale(.42)">{things['image/jar']!.drawing}</g>
    <rect width={logoSize.width} height={logoSize.height} fill="#4f74d8" opacity=".2" />
    <g fill="#fff">
      {flakes.map(([cx, cy, r]) => (
        <circle cx={cx} cy={cy} r={r} />
      ))}
    </g>
  </Room>,
);
