import { Letters, logo, logoSize, Person, Room } from '#art';
import { Cushion } from './cushions.tsx';
import { younger } from './people.ts';

export const card = logo(
  <Room
    place={{
      wall: { colour: '#fbe3bd', motif: 'stripes', motifColour: '#f7d9a9' },
      floor: { kind: 'planks', colour: '#c98a5c' },
    }}
    {...logoSize}
    horizon={0.82}
  >
    <rect x="-20" y="120" width="250" height="200" rx="40" fill="#4fa3c9" />
    {['相', '亲', '相'].map((letter, i) => (
      <g transform={`translate(${44 + (i % 2) * 92} ${70 + Math.floor(i / 2) * 92}) rotate(${[-4, 3, -3][i]})`}>
        <Cushion letter={letter} />
      </g>
    ))}
    <Letters at={[136, 162]} size={88} fill="#fff3c4" edge="#2c5f80">
      ？
    </Letters>
    <Person
      look={{ ...younger, belly: 'round' }}
      does={{ pose: { arms: ['belly'], face: 'wink', tilt: -5 } }}
      height={270}
      at={[236, 316]}
      shadow={false}
    />
  </Room>,
);
