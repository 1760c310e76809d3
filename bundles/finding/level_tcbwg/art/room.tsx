/** The thief's hall in the evening: all that glitters here belongs to somebody else. What can be taken lies over it. */
import { Card, Portrait, Prop, Room, Shadow, scene } from '#art';
import { thief } from './people.ts';

export const hall = {
  wall: {
    colour: '#7d4462',
    motif: 'damask',
    motifColour: '#91557a',
    dado: { kind: 'panels', colour: '#5c3049', height: 0.24 },
  },
  floor: { kind: 'checker', colour: '#f7ecdf', other: '#d9b3b6' },
  skirting: '#f0b949',
} as const;

/** He has had himself painted, with other people's crown. */
const Painting = () => (
  <g>
    <Card at={[32, 44]} size={[140, 144]} radius={10} fill="#d1902a" />
    <rect x="32" y="44" width="140" height="138" rx="10" fill="#f5c23f" />
    <rect x="46" y="58" width="112" height="110" rx="4" fill="#2f6f6b" />
    <Portrait look={thief} feels="proud" at={[102, 113]} size={96} ground="#f7d58a" edge="#f5c23f" />
  </g>
);

export const room = scene(
  <Room place={hall} horizon={0.55}>
    <Prop art="chandelier" at={[560, -66]} size={190} />
    <Painting />
    <g>
      <ellipse cx="400" cy="752" rx="316" ry="98" fill="#2a1020" opacity=".08" />
      <ellipse cx="400" cy="746" rx="312" ry="94" fill="#2f6f6b" />
      <ellipse cx="400" cy="746" rx="290" ry="82" fill="none" stroke="#f5c23f" stroke-width="5" />
      <ellipse cx="400" cy="746" rx="230" ry="60" fill="#3d8781" />
    </g>
    <Prop art="fireplace" stands={[102, 530]} size={[204, 200]} />
    <Shadow at={[664, 524]} radius={94} height={40} />
  </Room>,
);
