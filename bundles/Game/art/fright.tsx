/** For the warning before a level that frightens: somebody stands behind a door that is ajar. */
import { type Picture, picture } from '#art';

const WIDTH = 460;
const HEIGHT = 250;
const GAP = { left: 186, right: 282, top: 34 };

const eyes = picture(
  64,
  26,
  <g>
    {[14, 50].map(x => (
      <g>
        <ellipse cx={x} cy="13" rx="12" ry="10" fill="#ffe9a3" />
        <circle cx={x} cy="14" r="4" fill="#1a1020" />
      </g>
    ))}
  </g>,
);

const door = picture(
  WIDTH,
  HEIGHT,
  <g>
    <defs>
      <clipPath id="frame">
        <rect width={WIDTH} height={HEIGHT} rx="30" />
      </clipPath>
      <linearGradient id="wall" x2="0" y2="1">
        <stop stop-color="#3a3156" />
        <stop offset="1" stop-color="#241d3b" />
      </linearGradient>
    </defs>
    <g clip-path="url(#frame)">
      <rect width={WIDTH} height={HEIGHT} fill="url(#wall)" />
      <rect y="222" width={WIDTH} height="28" fill="#1b1530" />
      <path d={`M${GAP.left - 14} 226V22H${GAP.right + 92}V226`} fill="#57486f" />
      <path d={`M${GAP.left} 226V${GAP.top}H${GAP.right}V226`} fill="#0c0814" />
      <path d={`M${GAP.right - 30} ${GAP.top}H${GAP.right + 78}V226H${GAP.right - 30}V244Z`} fill="#6d4f5c" />
      <path d={`M${GAP.right - 30} ${GAP.top}V244L${GAP.right - 22} 243V${GAP.top}Z`} fill="#8a6874" />
      <rect x={GAP.right} y="56" width="58" height="66" rx="6" fill="#5c414e" />
      <rect x={GAP.right} y="142" width="58" height="62" rx="6" fill="#5c414e" />
      <circle cx={GAP.right - 10} cy="136" r="7" fill="#d8b25c" />
      <path
        d={`M${GAP.left} 226H${GAP.right - 30}L${GAP.right - 64} ${HEIGHT}H${GAP.left - 70}Z`}
        fill="#0c0814"
        opacity=".55"
      />
    </g>
  </g>,
);

export const frightPictures: Record<string, Picture> = { 'fright/door': door, 'fright/eyes': eyes };
