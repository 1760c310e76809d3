/** The lake at sunrise, with a jetty on the right. */
import {
  Card,
  Cropped,
  darker,
  Letters,
  lighter,
  looks,
  Person,
  type Picture,
  Portrait,
  Prop,
  picture,
  Shadow,
  Sky,
  scene,
} from '#art';
import { Boat } from './boat.tsx';
import { swimmer } from './people.ts';

const water = '#4b8fb5';
const wood = '#b07a4d';

const Glints = ({ from, to, colour }: { from: number; to: number; colour: string }) => (
  <g stroke={colour} stroke-linecap="round">
    {Array.from({ length: 34 }, (_, i) => {
      const share = (i * 0.414214) % 1;
      const y = from + share * (to - from);
      const x = (i * 0.618034 * 860) % 750;
      return <path d={`M${x} ${y}h${18 + share * 54}`} stroke-width={3 + share * 4} opacity={0.35 + (i % 3) * 0.15} />;
    })}
  </g>
);

/** The way of the sun on the water. */
const SunRoad = () => (
  <g fill="#ffe6a0">
    {[0, 1, 2, 3, 4, 5, 6, 7].map(i => (
      <ellipse
        cx={225 + (i % 2 ? 9 : -7)}
        cy={424 + i * 24}
        rx={70 - i * 5}
        ry={5 + i * 0.5}
        opacity={0.75 - i * 0.08}
      />
    ))}
  </g>
);

/** One stands on it at y 612. */
const Jetty = () => (
  <g transform="translate(0 -40)">
    {[438, 560, 690].map(x => (
      <g>
        <rect x={x - 12} y="660" width="24" height="106" fill={darker(wood, 0.35)} />
        <rect x={x - 12} y="660" width="14" height="106" fill={darker(wood, 0.15)} />
        <ellipse cx={x} cy="766" rx="30" ry="8" fill="#d9f0f6" opacity=".6" />
      </g>
    ))}
    <path d="M400 628h350v44H384z" fill={wood} />
    {[452, 520, 588, 656, 722].map(x => (
      <path d={`M${x} 628l-10 44`} stroke={darker(wood, 0.25)} stroke-width="5" />
    ))}
    <path d="M384 672h366v20H384z" fill={darker(wood, 0.3)} />
    <path d="M400 628h350v6H398z" fill={lighter(wood, 0.35)} />
  </g>
);

/** How deep it is, for everybody to read. */
const Depth = () => (
  <g transform="translate(346 486)">
    <rect x="-8" y="-10" width="16" height="120" fill="#f7f3e8" />
    <path d="M-8 30h16v18H-8zM-8 66h16v18H-8z" fill="#d8434f" />
    <rect x="-62" y="-80" width="124" height="84" rx="10" fill={darker('#2f7fc4', 0.3)} />
    <rect x="-62" y="-84" width="124" height="84" rx="10" fill="#3f95dc" stroke="#fff" stroke-width="5" />
    <Letters at={[0, -60]} size={30} fill="#fff">
      水深
    </Letters>
    <Letters at={[0, -26]} size={33} fill="#ffe27a">
      0.8米
    </Letters>
    <ellipse cy="110" rx="30" ry="7" fill="#d9f0f6" opacity=".7" />
  </g>
);

/** Who watches over the bathers today. */
const Board = () => (
  <g transform="translate(118 832)">
    <Shadow at={[0, 116]} radius={90} height={24} />
    <path d="M-62 20l-14 96M62 20l14 96" stroke={darker(wood, 0.25)} stroke-width="14" stroke-linecap="round" />
    <rect x="-96" y="-96" width="192" height="172" rx="12" fill={darker('#ffffff', 0.25)} />
    <rect x="-96" y="-100" width="192" height="170" rx="12" fill="#fffdf4" />
    <path d="M-96-56v-32q0-12 12-12H84q12 0 12 12v32z" fill="#ee5f5b" />
    <Letters at={[0, -78]} size={29} fill="#fff">
      今日救生员
    </Letters>
    <Portrait look={swimmer} feels="happy" at={[0, -6]} size={88} ground="#8fd3f5" edge="#3f95dc" />
    <Letters at={[0, 54]} size={28}>
      小满
    </Letters>
  </g>
);

const Reed = ({ x, y, height }: { x: number; y: number; height: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <path
      d={`M0 0q-6 -${height / 2} 4 -${height}`}
      fill="none"
      stroke="#5d8a3e"
      stroke-width="7"
      stroke-linecap="round"
    />
    <rect x="-4" y={-height - 22} width="16" height="44" rx="8" fill="#8a5230" />
  </g>
);

/** Somebody has ordered pictures of a hero. */
const Photographer = () => (
  <g transform="translate(612 806)">
    <path d="M-190 270q-10-150 60-176h300v176z" fill="#5f9a45" />
    <Cropped at={[-90, -140]} size={[180, 200]}>
      <Person
        look={{ ...looks.intern, hat: 'cap', hatColour: '#4f8f5a' }}
        does={{ pose: { arms: ['mouth', 'fist'], face: 'glad' } }}
        height={330}
        shadow={false}
        at={[0, 250]}
      />
    </Cropped>
    <Prop art="camera-with-flash" at={[0, 14]} size={96} />
    <path d="M-178 270q-10-150 52-186 22-40 56-4 30-34 60 0 36-34 56 8 44-14 60 20 30-10 50 10v152z" fill="#78b556" />
    <Reed x={-112} y={120} height={150} />
    <Reed x={-84} y={130} height={104} />
    <Reed x={92} y={120} height={158} />
    <Reed x={118} y={130} height={116} />
  </g>
);

export const lake: Picture = scene(
  <g>
    <defs>
      <linearGradient id="lake" x2="0" y2="1">
        <stop stop-color="#f7b48a" />
        <stop offset=".18" stop-color="#8fb3c6" />
        <stop offset="1" stop-color={darker(water, 0.12)} />
      </linearGradient>
    </defs>
    <g transform="translate(0 -145)">
      <Sky width={750} height={560} weather="evening" />
    </g>
    <path d="M0 420V330q90-70 190-30t190-20 190 20 180-40v160z" fill="#8f8fc0" />
    <path d="M0 424v-50q120-40 250-14t260-10 240-6v80z" fill="#5f8f7a" />
    <rect y="414" width="750" height="660" fill="url(#lake)" />
    <SunRoad />
    <Glints from={440} to={1040} colour="#d9f0f6" />
    <Depth />
    <Jetty />
    <path d="M0 850q120-30 240 6t120 90 60 130H0z" fill="#e8cf9a" />
    <path d="M0 880q110-24 210 14t110 90 40 90H0z" fill="#93c765" />
    <Board />
    <Photographer />
  </g>,
);

// ---- the boat; it lies on the water with its keel a little below

const Ripples = ({ y = 0, wide = 190 }: { y?: number; wide?: number }) => (
  <g fill="none" stroke="#e6f7fb" stroke-linecap="round" transform={`translate(0 ${y})`}>
    <ellipse rx={wide} ry="17" stroke-width="6" opacity=".8" />
    <ellipse rx={wide * 0.74} ry="11" stroke-width="5" opacity=".5" />
  </g>
);

export const boatAfloat = picture(
  400,
  150,
  <g transform="translate(200 122)">
    <defs>
      <clipPath id="dry">
        <path d="M-200-140h400v132q-200 30-400 0z" />
      </clipPath>
    </defs>
    <Ripples />
    <g clip-path="url(#dry)">
      <g transform="translate(0 20)">
        <Boat />
      </g>
    </g>
  </g>,
);

/** Only its end looks out. */
export const boatSunk = picture(
  400,
  180,
  <g transform="translate(200 140)">
    <Cropped at={[-200, -150]} size={[400, 146]}>
      <g transform="translate(50 66) rotate(-34)">
        <Boat />
      </g>
    </Cropped>
    <Ripples />
  </g>,
);

/** Around whoever stands in the water. */
export const ring = picture(
  240,
  50,
  <g transform="translate(120 25)">
    <path d="M-84-6q84 22 168 0-20 22-84 22T-84-6z" fill={lighter(water, 0.15)} />
    <Ripples wide={112} />
  </g>,
);

const printedWater = '#5fa3c6';

/** Hides the feet of whoever stands in it on the photo. */
export const shallows = picture(
  180,
  72,
  <g>
    <rect y="14" width="180" height="56" fill={printedWater} />
    <ellipse cx="90" cy="16" rx="66" ry="13" fill={printedWater} stroke="#e6f7fb" stroke-width="5" />
    <path d="M22 38q68 22 136 0" stroke="#e6f7fb" stroke-width="4" fill="none" opacity=".7" />
  </g>,
);

/** What the photographer has got in the end. Whoever is on it stands at y 440, in the middle. */
export const photo = picture(
  600,
  600,
  <g transform="rotate(-3 300 300)">
    <Card at={[30, 22]} size={[540, 548]} radius={12} fill="#fffdf6" />
    <Cropped at={[56, 48]} size={[488, 420]} radius={4}>
      <rect x="56" y="48" width="488" height="300" fill="#f9b183" />
      <circle cx="300" cy="236" r="190" fill="#ffd9a0" />
      <circle cx="300" cy="236" r="130" fill="#fff0b8" />
      <rect x="56" y="330" width="488" height="140" fill={printedWater} />
      <Glints from={350} to={460} colour="#e6f7fb" />
    </Cropped>
    <Letters at={[282, 518]} size={58} fill="#d8434f">
      英雄救美
    </Letters>
    <Prop art="red-heart" at={[448, 518]} size={54} />
  </g>,
);

export const duckRing = picture(
  170,
  100,
  <g>
    <path d="M8 40q6-26 26-30 6 18 51 18t51-18q20 4 26 30-6 46-77 46T8 40z" fill="#e0a020" />
    <path d="M8 36q6-22 26-26 6 20 51 20t51-20q20 4 26 26-6 42-77 42T8 36z" fill="#ffd23f" />
    <path d="M22 44q14 20 50 24" fill="none" stroke="#fff2ae" stroke-width="7" stroke-linecap="round" />
    <g transform="translate(126 24)">
      <circle r="23" fill="#ffd23f" />
      <path d="M14-2q22-4 26 6-10 10-28 6z" fill="#f0703a" />
      <circle cx="6" cy="-8" r="5" fill="#2d2320" />
    </g>
  </g>,
);

export const goggles = picture(
  130,
  56,
  <g>
    <path d="M0 20h130v12H0z" fill="#24355f" />
    <rect x="14" y="6" width="46" height="40" rx="17" fill="#24355f" />
    <rect x="70" y="6" width="46" height="40" rx="17" fill="#24355f" />
    <rect x="20" y="12" width="34" height="28" rx="12" fill="#6fd3f2" />
    <rect x="76" y="12" width="34" height="28" rx="12" fill="#6fd3f2" />
    <path d="M27 20l10-5M83 20l10-5" stroke="#fff" stroke-width="5" stroke-linecap="round" />
  </g>,
);
