import { Letters, logo, logoSize, Person, Prop } from '#art';
import { captain, younger } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#59b9f2" />
    <circle cx="250" cy="54" r="74" fill="#ffe275" opacity=".4" />
    <circle cx="250" cy="54" r="44" fill="#ffe275" />
    <path d="M0 220q150-50 320 0v100H0z" fill="#7cc85e" />
    <Person
      look={captain}
      does={{ pose: { legs: [7, 172], left: ['belly', 'fist'], right: [80, 60, 'open'], face: 'hot' } }}
      height={236}
      at={[88, 300]}
      shadow={false}
    />
    <Prop art="bouquet" at={[142, 176]} size={76} />
    <Person
      look={{ ...younger, hat: 'graduate', hatColour: '#3a4a86', clothes: 'robe', colour: '#3a4a86', trim: '#ffc23c' }}
      does={{ pose: { arms: [50, 90, 'open'], face: 'puzzled' } }}
      height={252}
      at={[218, 312]}
      shadow={false}
    />
    <Letters at={[150, 42]} size={60} fill="#ffffff" edge="#2f6fa8">
      ？
    </Letters>
  </g>,
);
