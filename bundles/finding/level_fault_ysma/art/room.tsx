/** A bathroom at night, with one bulb. What can change lies over it: see things.tsx. */
import { Cropped, Darkness, darker, Glow, lighter, Person, Prop, Room, Shadow, scene } from '#art';
import { plumber } from './looks.ts';
import { places } from './plan.ts';

export const style = {
  wall: {
    colour: '#6f9f94',
    motif: 'tiles',
    motifColour: '#7fb0a4',
    dado: { kind: 'tiles', colour: '#2f6f6b', height: 0.5 },
  },
  floor: { kind: 'checker', colour: '#eadfc4', other: '#4f8783' },
  skirting: '#d9c48c',
} as const;

const mustard = '#e5ab3a';

/** Opaque, and long enough for somebody to stand behind it. */
export const Curtain = () => (
  <g transform="translate(6 70)">
    {[0, 1, 2, 3, 4, 5].map(i => (
      <g transform={`translate(${i * 44} 0)`}>
        <path d="M0 10h45l3 410H-3z" fill={i % 2 ? mustard : lighter(mustard, 0.22)} />
        <path d="M34 10h10l4 410H34z" fill={darker(mustard, 0.2)} opacity=".6" />
        <circle cx="22" cy="6" r="8" fill="none" stroke="#7f6a3a" stroke-width="4" />
      </g>
    ))}
    {[
      [54, 96],
      [200, 70],
      [128, 190],
      [46, 284],
      [212, 270],
      [134, 350],
    ].map(([x, y], i) => (
      <Prop art="baby-chick" at={[x!, y!]} size={50} flip={i % 2 === 0} />
    ))}
    <rect x="-14" y="-6" width="296" height="12" rx="6" fill="#b9a877" />
  </g>
);

const Tub = () => (
  <g>
    <Shadow at={[142, 566]} radius={150} height={44} opacity={0.4} />
    <Prop art="bathtub" at={[148, 500]} size={[280, 136]} colour="#fbf6ea" />
  </g>
);

/** Whoever plays looks into it. */
const Mirror = () => (
  <g>
    <Prop art="bathroom-mirror" at={[400, 226]} size={[148, 174]} colour={lighter(mustard, 0.1)} />
    <Cropped at={[340, 156]} size={[120, 138]}>
      <Person look={plumber} does={{ pose: { face: 'nervous' } }} height={290} at={[400, 450]} shadow={false} />
      <path d="M330 230l90-90h26L330 256zM330 290L480 140v16L330 306z" fill="#fff" opacity=".3" />
    </Cropped>
  </g>
);

/** It drips: that is why somebody has come. */
const Basin = () => (
  <g>
    <Shadow at={[400, 528]} radius={96} height={34} opacity={0.36} />
    <ellipse cx="410" cy="548" rx="74" ry="15" fill="#9fd8e6" opacity=".9" />
    <ellipse cx="396" cy="544" rx="32" ry="5" fill="#fff" opacity=".7" />
    <Prop art="washbasin" at={[400, 442]} size={[188, 178]} colour="#c8694e" />
    <Mirror />
  </g>
);

const Bulb = () => (
  <g>
    <path d="M400-145V74" stroke="#2c3f3c" stroke-width="5" />
    <path d="M384 68h32l6 20h-44z" fill="#2c3f3c" />
    <circle cx="400" cy="102" r="20" fill="#fff3b8" />
    <Glow at={[400, 104]} radius={150} colour="#fff0a8" strength={0.9} />
  </g>
);

const Machine = () => (
  <g>
    <Shadow at={[652, 548]} radius={88} height={32} opacity={0.4} />
    <Prop art="washing-machine" at={[652, 460]} size={[158, 186]} colour="#f3ecdc" />
    <Prop art="lotion-bottle" at={[694, 338]} size={64} />
  </g>
);

const Mat = () => (
  <g transform="translate(300 684)">
    <rect x="-92" y="-26" width="184" height="58" rx="29" fill="#b8503c" />
    <rect x="-92" y="-31" width="184" height="58" rx="29" fill="#e77c5f" />
    <rect x="-76" y="-20" width="152" height="36" rx="18" fill="none" stroke="#ffd3b0" stroke-width="5" />
  </g>
);

/** From the ceiling, with something in it. */
const Planter = () => (
  <g transform={`translate(${places.planter[0]} ${places.planter[1]})`}>
    <path d="M0-295V-60M-40 6L0-66 40 6" fill="none" stroke="#cdb98a" stroke-width="5" />
  </g>
);

export const room = scene(
  <Room place={style} horizon={0.52}>
    <Glow at={[400, 160]} radius={420} colour="#ffe9a0" strength={0.42} />
    <Basin />
    <Curtain />
    <Tub />
    <Machine />
    <Mat />
    <Planter />
    <Darkness
      colour="#0f2a33"
      strength={0.42}
      spots={[
        { at: [400, 330], radius: 430 },
        { at: [400, 700], radius: 420 },
      ]}
    />
    <Bulb />
  </Room>,
);
