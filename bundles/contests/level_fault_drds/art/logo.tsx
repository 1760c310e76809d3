import { Disc, logo, logoSize, looks, Person, Prop } from '#art';
import { dreamer } from './people.ts';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#3d347f" />
    <Disc x={250} y={44} radius={24} colour="#ffe9a8" />
    <Prop art="glowing-star" at={[150, 34]} size={34} />
    <Prop art="glowing-star" at={[196, 70]} size={24} />
    <Person look={dreamer} does="talkAngry" facing="right" height={290} at={[84, 316]} />
    <Person look={looks.boss} does="hit" seconds={0.1} facing="left" height={290} at={[236, 330]} />
    <Prop art="pillow" at={[176, 120]} size={[100, 64]} turn={-24} />
  </g>,
);
