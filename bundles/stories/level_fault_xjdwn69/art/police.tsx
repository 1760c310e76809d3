/** Where questions are asked. */
import { darker, lighter, type Picture, picture, Room, scene } from '#art';

const wood = '#7d6a58';

export const atPolice = {
  'image/police': scene(
    <Room place="police" horizon={0.64}>
      <rect x="120" y="70" width="510" height="250" rx="10" fill="#33405a" />
      <rect x="134" y="84" width="482" height="222" rx="5" fill="#6f8aa4" />
      <path d="M190 300L320 90h70L260 300zM420 300L550 90h26L446 300z" fill="#ffffff" opacity=".16" />
    </Room>,
  ),
  'image/table': picture(
    640,
    330,
    <g>
      <path d="M60 0H580L640 74H0z" fill={lighter(wood, 0.24)} />
      <rect y="74" width="640" height="34" fill={darker(wood, 0.1)} />
      <path d="M30 108h40v222H30zM570 108h40v222h-40z" fill={darker(wood, 0.3)} />
    </g>,
  ),
} satisfies Record<string, Picture>;
