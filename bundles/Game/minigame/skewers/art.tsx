/** A grill at night, from above. */
import { darker, far, Glow, lighter, type Picture, picture } from '#art';
import { pageSize } from '../shared/parts.tsx';

const [width, height] = pageSize;

const grill = (
  <g>
    <rect width={width} height={height} fill="#33303f" />
    <Glow at={[width / 2, height / 2 + 40]} radius={420} colour="#ff8a3c" strength={0.8} />
    {Array.from({ length: 24 }, (_, index) => (
      <rect y={index * 46 + 10} width={width} height="12" rx="6" fill="#8d97a6" opacity=".55" />
    ))}
  </g>
);

const skewer = (
  <g>
    <path d="M12 0l7 24H5z" fill="#b97a3f" />
    <rect x="5" y="22" width="14" height="618" rx="6" fill="#d9a05f" />
    <rect x="8" y="26" width="4" height="600" rx="2" fill="#f3cf96" />
  </g>
);

const meat = (colour: string, fat: string) => (
  <g>
    <rect y="6" width="130" height="72" rx="24" fill={darker(colour, 0.35)} />
    <rect width="130" height="70" rx="24" fill={colour} />
    <path d="M14 26q30-16 54 0t48-4" stroke={fat} stroke-width="9" stroke-linecap="round" fill="none" />
    <path d="M24 52l20 6M70 54l26-6" stroke={darker(colour, 0.4)} stroke-width="6" stroke-linecap="round" />
    <rect x="20" y="6" width="70" height="7" rx="3.5" fill={lighter(colour, 0.4)} opacity=".7" />
  </g>
);

export const skewerPictures = {
  'minigame/skewers/grill': far(picture(width, height, grill)),
  'minigame/skewers/stick': picture(24, 640, skewer),
  'minigame/skewers/meat': picture(130, 80, meat('#b9583f', '#f3d3b8')),
  'minigame/skewers/pepper': picture(130, 80, meat('#4f9d4d', '#a9dd8c')),
} satisfies Record<string, Picture>;
