/** As the advertisement shows it, and as it is from a few steps further away. */
import { Cloud, darker, far, Garden, Glow, Letters, Person, Prop, Shadow, scene } from '#art';
import { Boat, gold } from './boat.tsx';

export const Sky = () => (
  <g>
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="#3fb8ee" />
        <stop offset="1" stop-color="#d9f6f2" />
      </linearGradient>
      <linearGradient id="sea" x2="0" y2="1">
        <stop stop-color="#2bb7c4" />
        <stop offset="1" stop-color="#0f6f9f" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="530" fill="url(#sky)" />
    <Glow at={[610, 60]} radius={230} colour="#fff6c4" strength={0.9} />
    <circle cx="610" cy="60" r="46" fill="#fff3b0" />
    <Cloud x={170} y={90} scale={0.9} colour="#ffffff" />
    <Cloud x={300} y={-70} scale={0.7} colour="#ffffff" />
    <Cloud x={560} y={180} scale={0.6} colour="#ffffff" />
    <rect y="372" width="750" height="700" fill="url(#sea)" />
    <path d="M0 372h750v6H0z" fill="#b9f1ee" />
  </g>
);

const crests = (y: number, shift: number) => `M${-60 + shift} ${y}${'q30-16 60 0t60 0'.repeat(7)}`;

const Waves = () => (
  <g fill="none" stroke-linecap="round">
    {[410, 446].map((y, i) => (
      <path d={crests(y, i * 36)} stroke="#7fdde0" stroke-width="4" opacity=".6" />
    ))}
  </g>
);

const surface = `M0 652${'q31-20 62 0t63 0'.repeat(6)}`;

/** Sunbeams that reach down into the water. */
const Beams = () => (
  <g fill="url(#beam)">
    <path d="M470 640h70L400 1065H250z" />
    <path d="M590 640h44L560 1065H450z" />
    <path d="M680 640h60l-10 425H610z" />
    <path d="M250 640h40L150 1065H60z" />
  </g>
);

const Fish = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <path transform={`translate(${x} ${y}) scale(${size})`} d="M-26 0q22-20 48-4l16-12q-6 16 0 32L22 4q-26 16-48-4z" />
);

/** They all swim the same way, and nobody wonders about them. */
const School = () => (
  <g fill="#0d5f8c" opacity=".34">
    <Fish at={[470, 742]} size={0.9} />
    <Fish at={[532, 722]} size={0.7} />
    <Fish at={[548, 764]} size={0.8} />
    <Fish at={[606, 742]} size={0.65} />
    <Fish at={[624, 780]} size={0.75} />
  </g>
);

/** Sand, stones and weed, as blue as everything that deep. */
const Depths = () => (
  <g>
    <path d="M0 1065V900q80-50 170-16 60 20 110-6 90-40 200 6 80 30 140-10 70-40 130-14v205z" fill="#0e5f8a" />
    <path d="M0 1065V960q120-40 250-6t260-4 240-10v125z" fill="#0b4f78" />
    <g fill="none" stroke="#0e5f8a" stroke-width="15" stroke-linecap="round">
      <path d="M330 890q-22-36 0-70t-4-66M366 892q20-28 2-56t6-46" />
      <path d="M700 872q-22-34 0-66t-6-60M668 880q-16-24 0-46" />
    </g>
  </g>
);

/** Before the boat: it lies in the water, and its hull shows through. */
const Water = () => (
  <g>
    <defs>
      <linearGradient id="deep" x2="0" y2="1">
        <stop stop-color="#2fb4cc" />
        <stop offset=".4" stop-color="#1a8ab4" />
        <stop offset="1" stop-color="#0d5783" />
      </linearGradient>
      <linearGradient id="beam" x2="0" y2="1">
        <stop stop-color="#d8fbff" stop-opacity=".36" />
        <stop offset="1" stop-color="#d8fbff" stop-opacity="0" />
      </linearGradient>
    </defs>
    <path d={`${surface}V1080H0z`} fill="url(#deep)" />
    <path d="M140 656h500q-10 44-70 50H250q-70-8-110-50z" fill="#123f74" opacity=".42" />
    <Depths />
    <School />
    <Beams />
    <path d={surface} transform="translate(0 16)" fill="none" stroke="#8fe6ee" stroke-width="7" opacity=".5" />
    <path d={surface} fill="none" stroke="#e9fdff" stroke-width="9" />
  </g>
);

export const sea = scene(
  <g>
    <Sky />
    <Waves />
    <Boat />
    <Water />
  </g>,
);

// ---- the same from further away

/** Painted, and propped up. */
const Backdrop = () => (
  <g>
    <path d="M170 300l-44 250M580 300l44 250" stroke="#a9784a" stroke-width="14" stroke-linecap="round" />
    <rect x="166" y="176" width="418" height="334" rx="6" fill="#8a5a3c" />
    <rect x="176" y="186" width="398" height="314" fill="#59c4ee" />
    <path d="M176 372h398v128H176z" fill="#2bb7c4" />
    <Cloud x={258} y={254} scale={0.42} colour="#ffffff" />
    <circle cx="508" cy="242" r="24" fill="#fff3b0" />
    <path d="M166 176l30 18M584 176l-30 18" stroke="#f2e9d8" stroke-width="14" />
    <rect x="278" y="128" width="194" height="66" rx="8" fill={darker(gold, 0.25)} />
    <rect x="278" y="124" width="194" height="62" rx="8" fill={gold} />
    <Letters at={[375, 155]} size={38}>
      摄影棚
    </Letters>
  </g>
);

const Pool = () => (
  <g>
    <Shadow at={[375, 620]} radius={280} height={90} opacity={0.36} />
    <ellipse cx="375" cy="566" rx="262" ry="78" fill={darker('#ff8fb4', 0.25)} />
    <ellipse cx="375" cy="546" rx="262" ry="78" fill="#ff8fb4" />
    <ellipse cx="375" cy="538" rx="226" ry="56" fill="#1f9fc4" />
    <ellipse cx="375" cy="532" rx="214" ry="47" fill="#4fc9e2" />
    {[150, 226, 310, 440, 524, 600].map((x, i) => (
      <circle cx={x} cy={590 - (Math.abs(i - 2.5) - 0.5) * 12} r="15" fill={i % 2 ? '#ffe27a' : '#fff'} />
    ))}
  </g>
);

/** Everything that his excuses were about. */
export const yard = far(
  scene(
    <Garden horizon={0.44}>
      <Prop art="house" at={[80, 330]} size={210} />
      <Backdrop />
      <Person
        look="auntie"
        does={{ pose: { right: [70, 40, 'fist'], face: 'proud' }, holds: { art: 'shower', size: 40 } }}
        height={250}
        at={[86, 640]}
      />
      <Prop art="electric-fan" stands={[676, 560]} size={[104, 190]} />
      <Pool />
      <Prop art="duck" stands={[190, 760]} size={84} />
      <Prop art="hatching-chick" stands={[282, 782]} size={54} />
      <Person look="child" does="cheer" height={190} at={[600, 770]} />
    </Garden>,
  ),
);
