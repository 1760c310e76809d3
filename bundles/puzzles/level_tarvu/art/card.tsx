/** How the game shows itself in the list of the day's games. */
import type { Element } from '#engine/jsx-runtime';
import { Brushed, partPicture } from './brush.tsx';
import { Cloud, moon, Pavilion, seal, tile } from './things.tsx';

const Tile = ({ part }: { part: string }) => (
  <g>
    {tile.drawing}
    <g transform="translate(6 2)">{partPicture(part, '#2e211b').drawing}</g>
  </g>
);

const Made = ({ sign }: { sign: string }) => (
  <g>
    {seal.drawing}
    <g transform="translate(8 8)">
      <Brushed sign={sign} />
    </g>
  </g>
);

/** 570 × 430: two parts, and the sign that they make. */
export const hubCard: Element = (
  <g>
    <rect width="570" height="430" fill="#2b458a" />
    <g transform="translate(93 8) scale(.39)">{moon.drawing}</g>
    <Pavilion x={64} y={250} size={0.8} />
    <Pavilion x={520} y={290} size={0.6} />
    <Cloud x={150} y={440} size={1.1} opacity={0.9} />
    <Cloud x={440} y={446} size={1.2} opacity={0.9} />
    <g transform="translate(60 196) rotate(-7 44 45) scale(1.45)">
      <Tile part="日" />
    </g>
    <g transform="translate(206 204) rotate(5 44 45) scale(1.45)">
      <Tile part="月" />
    </g>
    <g transform="translate(366 180) scale(1.45)">
      <Made sign="明" />
    </g>
  </g>
);

/** 76 × 76 */
export const pointCard: Element = (
  <g transform="translate(3 3) scale(.625)">
    <Made sign="明" />
  </g>
);
