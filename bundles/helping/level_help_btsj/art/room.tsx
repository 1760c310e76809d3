/** A bedroom at midnight, with thin walls and the light on. */
import { darker, lighter, Prop, Room, Shadow, scene } from '#art';

const plaster = '#fbf3e8';
const wood = '#d98e6a';

export const place = {
  wall: {
    colour: '#bfc6ee',
    motif: 'stars',
    motifColour: '#d9def8',
    dado: { kind: 'boards', colour: '#f4ecf4', height: 0.3 },
  },
  floor: { kind: 'planks', colour: '#c98f66' },
  skirting: '#fffaf4',
} as const;

const CEILING = 112;

const Ceiling = () => (
  <g>
    <rect y="-145" width="750" height={CEILING + 145} fill={plaster} />
    <rect y="-145" width="750" height={CEILING + 145} fill={darker(plaster, 0.05)} opacity=".6" />
    <path d={`M0 ${CEILING - 22}H750`} stroke={darker(plaster, 0.12)} stroke-width="6" />
    <rect y={CEILING - 8} width="750" height="22" fill={darker(plaster, 0.16)} />
    <rect y={CEILING - 8} width="750" height="12" fill={lighter(plaster, 0.6)} />
    <ellipse cx="330" cy="82" rx="92" ry="24" fill={darker('#ffe9ad', 0.2)} />
    <ellipse cx="330" cy="76" rx="90" ry="22" fill="#fff3c9" />
    <ellipse cx="330" cy="73" rx="58" ry="11" fill="#ffffff" />
  </g>
);

/** Whoever lives behind it hears everything, and is heard. */
const Cracks = () => (
  <g fill="none" stroke="#8e93c4" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">
    <path d="M520 196l-26 22 10 22-34 18 6 26M494 218l-26-6M504 240l26 14-4 20" />
    <path d="M262 330l20-14 16 12 22-20" />
  </g>
);

const Headboard = () => (
  <g transform="translate(330 0)">
    <path d="M-204 600V458q0-40 40-44 164-34 328 0 40 4 40 44v142z" fill={darker(wood, 0.26)} />
    <path d="M-204 590V456q0-40 40-44 164-34 328 0 40 4 40 44v134z" fill={wood} />
    <path
      d="M-178 570V468q0-26 28-30 150-28 300 0 28 4 28 30v102z"
      fill={darker(wood, 0.1)}
      stroke={lighter(wood, 0.3)}
      stroke-width="5"
    />
    <path d="M0 446q14-16 26-2 8 16-26 38-34-22-26-38 12-14 26 2z" fill={lighter(wood, 0.3)} />
  </g>
);

/** Seen from its foot. */
const Mattress = () => (
  <g>
    <Shadow at={[330, 872]} radius={236} height={60} opacity={0.3} />
    <path d="M142 548H518L550 812H110z" fill="#fffaf2" />
    <path d="M142 548H518l4 30H138z" fill="#e6dce8" />
  </g>
);

export const room = scene(
  <Room place={place}>
    <Ceiling />
    <Cracks />
    <Prop art="window-night" at={[112, 262]} size={[190, 250]} />
    <Prop art="framed-picture" at={[388, 214]} size={96} turn={-7} />
    <g transform="translate(664 268) rotate(3)">
      <rect x="-54" y="-72" width="108" height="144" rx="6" fill="#4b4a86" />
      <rect x="-47" y="-65" width="94" height="130" rx="4" fill="#6f74c4" />
      <Prop art="rocket" at={[0, 0]} size={88} turn={-10} />
    </g>
    <Headboard />
    <Mattress />
  </Room>,
);
