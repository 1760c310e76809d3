/** The yacht by night, from the rescue boat. Its clock has stopped at three. */
import { darker, Glow, Letters, lighter, mix, Prop, picture, scene, spare } from '#art';
import { Roller, Water } from './water.tsx';
import { yachtName } from './yacht.tsx';

const wall = '#b9cad6';
const hull = '#c3d2dc';
const sea = '#1d5b70';

const Sky = () => (
  <g>
    <defs>
      <linearGradient id="night" x2="0" y2="1">
        <stop stop-color="#17233d" />
        <stop offset=".6" stop-color="#33506a" />
        <stop offset="1" stop-color="#6d8c98" />
      </linearGradient>
    </defs>
    <rect y={-spare} width="750" height="560" fill="url(#night)" />
    {[
      [60, -60, 1.7, '#223452'],
      [420, -90, 2, '#1d2c49'],
      [690, 20, 1.5, '#28405c'],
      [330, 60, 1.2, '#2d4762'],
    ].map(([x, y, scale, colour]) => (
      <path
        d="M-120 40q-40-40 10-62 6-50 64-40 40-40 86 0 60-10 62 42 44 24 12 60z"
        transform={`translate(${x} ${y}) scale(${scale})`}
        fill={colour}
      />
    ))}
  </g>
);

const Cabin = () => (
  <g>
    <path d="M-20 130H214V570H-20z" fill={wall} />
    <path d="M190 130h24v440h-24z" fill={darker(wall, 0.16)} />
    <path d="M-20 104H250l-16 34H-20z" fill={lighter(wall, 0.35)} />
    <path d="M-20 132H236v10H-20z" fill={darker(wall, 0.35)} />
    <rect x="26" y="262" width="140" height="304" rx="16" fill={darker(wall, 0.4)} />
    <rect x="34" y="270" width="124" height="296" rx="12" fill="#8c5f42" />
    <rect x="34" y="270" width="18" height="296" rx="9" fill="#a87653" />
    <circle cx="96" cy="326" r="32" fill="#e2b45c" />
    <circle cx="96" cy="326" r="23" fill="#16283c" />
    <circle cx="144" cy="430" r="8" fill="#e2b45c" />
    <Prop art="three-oclock" at={[96, 204]} size={96} />
  </g>
);

const Rail = () => (
  <g fill="none" stroke="#dfeaf0" stroke-linecap="round">
    <path d="M216 470H508" stroke-width="12" />
    <path d="M216 520H506" stroke-width="6" />
    {[300, 400, 502].map(x => (
      <path d={`M${x} 470V570`} stroke-width="9" />
    ))}
  </g>
);

const Hull = () => (
  <g>
    <path d="M-20 566H524l14 30H-20z" fill="#b98a5c" />
    <path d="M-20 566H524l3 7H-20z" fill="#d8ae7e" />
    <path d="M-20 594H540q-8 120-50 230H-20z" fill={hull} />
    <path d="M-20 594H540l-2 16H-20z" fill="#ffffff" opacity=".8" />
    <path d="M-20 634H534l-4 16H-20z" fill="#c9575c" />
    <Letters at={[250, 690]} size={62} fill="#2d5c80">
      {yachtName}
    </Letters>
  </g>
);

export const deck = scene(
  <g>
    <Sky />
    <Water from={380} to={1065} colour={sea} waves={26} />
    <Cabin />
    <path d="M236 138v26" stroke="#2b3a4c" stroke-width="5" />
    <path d="M220 164h32l8 34h-48z" fill="#ffe9a8" />
    <Glow at={[236, 184]} radius={330} colour="#ffe6a6" strength={0.5} />
    <Rail />
    <Hull />
  </g>,
);

/** Under the front waves, when they rise: one colour, which needs few pixels. */
export const depth = {
  ...picture(20, 20, <rect width="20" height="20" fill={darker(sea, 0.24)} />),
  soft: true,
};

/** In front of everything: whoever is in the water stands behind it. */
export const frontWave = picture(
  870,
  430,
  <g transform="translate(60 50)">
    <Roller y={0} colour={mix(sea, '#4f9aa6', 0.35)} />
    <Roller y={74} colour={sea} height={56} />
    <Roller y={170} colour={darker(sea, 0.24)} height={64} />
  </g>,
);
