import { Glow, logo, logoSize, Person, Prop, Room } from '#art';
import { bestMan, redBride } from './looks.ts';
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
    <defs>
      <clipPath id="glass">
        <circle cx="214" cy="94" r="76" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect x="130" y="10" width="170" height="170" fill="#fbe2b0" />
      <Person look={bestMan} does={{ pose: { face: 'wink', arms: ['belly'] } }} height={340} at={[214, 370]} />
    </g>
    <Prop art="lens" at={[223, 118]} size={[190, 234]} />
  </Room>,
);
