import { Glow, Letters, logo, logoSize, Person, Prop, Room } from '#art';
import { groom, redBride } from './looks.ts';

/** It keeps her face to itself. */
const Veil = () => (
  <g>
    <path d="M30 168Q20 14 84 8t54 160q-54 16-108 0z" fill="#b3263a" />
    <path d="M34 160Q26 18 84 12t50 148q-50 14-100 0z" fill="#e2404e" />
    <path d="M31 160q53 16 106 0v9q-53 16-106 0z" fill="#ffc23c" />
    <Letters at={[84, 96]} size={56} fill="#ffc23c">
      喜
    </Letters>
  </g>
);

export const card = logo(
  <Room
    place={{
      wall: { colour: '#c9404b', motif: 'damask', motifColour: '#d75a5c' },
      floor: { kind: 'planks', colour: '#d08a55' },
      skirting: '#f0b45a',
    }}
    {...logoSize}
    horizon={0.82}
  >
    <Glow at={[226, 90]} radius={120} colour="#ffd98a" />
    <Person look={redBride} does={{ pose: { face: 'calm', arms: ['belly'] } }} height={280} at={[84, 312]} />
    <Veil />
    <defs>
      <clipPath id="glass">
        <circle cx="214" cy="94" r="76" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect x="130" y="10" width="170" height="170" fill="#fbe2b0" />
      <Person look={groom} does={{ pose: { face: 'puzzled' } }} height={380} at={[214, 412]} />
    </g>
    <Prop art="lens" at={[223, 118]} size={[190, 234]} />
  </Room>,
);
