import { Glow, logo, logoSize, Person, Prop, Room } from '#art';
import { plumber } from './looks.ts';
import { Curtain, style } from './room.tsx';

/** Somebody is behind the curtain. */
const Visitor = () => (
  <g fill="#5a3410" opacity=".5">
    <circle cx="78" cy="74" r="30" />
    <path d="M36 210q-2-112 42-112t42 112z" />
    <path d="M108 130l34-54" stroke="#5a3410" stroke-width="20" stroke-linecap="round" />
  </g>
);

export const card = logo(
  <Room place={style} {...logoSize} horizon={0.82}>
    <Glow at={[210, 90]} radius={130} colour="#ffe9a0" />
    <g transform="translate(-8 -34) scale(.62)">
      <Curtain />
    </g>
    <Visitor />
    <defs>
      <clipPath id="glass">
        <circle cx="214" cy="94" r="76" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect x="130" y="10" width="170" height="170" fill="#9fd0c4" />
      <Person look={plumber} does={{ pose: { face: 'nervous' } }} height={380} at={[214, 412]} />
    </g>
    <Prop art="lens" at={[223, 118]} size={[190, 234]} />
  </Room>,
);
