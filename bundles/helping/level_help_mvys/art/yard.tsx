/** Before her own house, without the key. */
import { darker, lighter, Shadow, scene } from '#art';

const boards = '#b8685a';
const trim = '#fff1e2';
const tiles = '#5d4a7c';
const snow = '#f2f6ff';

const Fir = ({ at: [x, y], scale }: { at: [number, number]; scale: number }) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <path d="M-8-20H8V6H-8z" fill="#4a3a5e" />
    <path d="M0-190L52-92H30L68-16H-68L-30-92H-52z" fill="#3f5a86" />
    <path d="M0-190L52-92q-20 12-30-2-16 14-34 0-16 12-40 2z" fill={snow} />
    <path d="M-30-92L-68-16q20 12 40-2 18 14 40 0 26 12 56 2L50-52q-26 14-44 0-22 12-50-4z" fill="#c3d2f2" />
  </g>
);

const stars = [
  [40, -60, 4],
  [226, -100, 3],
  [320, -40, 4],
  [60, 150, 3],
  [236, 120, 4],
  [420, -110, 3],
  [570, -80, 4],
  [690, -120, 3],
  [160, 250, 3],
] as const;

export const Sky = () => (
  <g>
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop offset="0" stop-color="#27326e" />
        <stop offset=".55" stop-color="#5c63ae" />
        <stop offset="1" stop-color="#b9a9d8" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="700" fill="url(#dusk)" />
    {stars.map(([cx, cy, r]) => (
      <circle cx={cx} cy={cy} r={r} fill="#fff" opacity=".85" />
    ))}
    <circle cx="116" cy="62" r="64" fill="#fff6d4" opacity=".16" />
    <circle cx="116" cy="62" r="44" fill="#fff3cf" />
    <circle cx="102" cy="50" r="9" fill="#f2dfb0" />
    <circle cx="130" cy="74" r="7" fill="#f2dfb0" />
  </g>
);

export const Ground = () => (
  <g>
    <path d="M0 470Q140 420 300 456 520 430 750 466V1065H0z" fill="#b9c6ec" />
    <path d="M0 520Q180 470 390 514 600 490 750 524V1065H0z" fill="#d5dff8" />
    <path d="M0 640Q240 590 480 640 640 620 750 646V1065H0z" fill={snow} />
    <path
      d="M60 700q60-14 120 0M430 900q70-16 140 2M120 960q50-12 100 0M590 1000q40-10 90 2"
      fill="none"
      stroke="#cfdaf4"
      stroke-width="7"
      stroke-linecap="round"
    />
  </g>
);

/** The roof is bare: the snow on it lies apart. */
export const House = () => (
  <g>
    <Shadow at={[520, 652]} radius={290} height={54} opacity={0.22} />
    <path d="M630 40h62v130h-62z" fill={darker(boards, 0.35)} />
    <path d="M630 40h20v130h-20z" fill={darker(boards, 0.2)} />
    <path d="M622 26h78v22h-78z" fill={snow} />
    <rect x="296" y="230" width="470" height="420" fill={boards} />
    {Array.from({ length: 9 }, (_, i) => (
      <path d={`M296 ${280 + i * 42}H750`} stroke={darker(boards, 0.16)} stroke-width="5" />
    ))}
    <rect x="296" y="230" width="22" height="420" fill={trim} />
    <rect x="296" y="622" width="454" height="30" fill={darker(boards, 0.4)} />
    <path d="M236 262L346 84H750v178z" fill={darker(tiles, 0.3)} />
    <path d="M236 250L346 76H750v174z" fill={tiles} />
    {[116, 156, 196].map((y, row) => (
      <path
        d={`M${346 - (y - 76) * 0.63} ${y}${'q19 24 38 0'.repeat(12)}`}
        fill="none"
        stroke={row % 2 ? darker(tiles, 0.2) : lighter(tiles, 0.14)}
        stroke-width="6"
      />
    ))}
    <rect x="228" y="246" width="522" height="18" rx="6" fill={trim} />
  </g>
);

/** Who gnawed that? */
const MouseHole = () => (
  <g transform="translate(352 648)">
    <path d="M-24 2v-22q0-24 24-24t24 24V2z" fill={darker(boards, 0.6)} />
    <path d="M-18 2v-20q0-20 18-20t18 20V2z" fill="#2a1c34" />
    <circle cx="-6" cy="-16" r="2.6" fill="#fff" />
    <circle cx="6" cy="-16" r="2.6" fill="#fff" />
  </g>
);

const Step = () => (
  <g>
    <rect x="410" y="640" width="170" height="30" rx="6" fill="#8f94bd" />
    <rect x="410" y="632" width="170" height="24" rx="6" fill="#c5cbe8" />
    <path d="M414 634q20-12 44-4 30-12 62-2 26-8 56 6z" fill={snow} />
  </g>
);

export const yard = scene(
  <g>
    <Sky />
    <Ground />
    <Fir at={[56, 486]} scale={1.05} />
    <Fir at={[176, 462]} scale={0.8} />
    <House />
    <MouseHole />
    <Step />
  </g>,
);
