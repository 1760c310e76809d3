import { Letters, logo, logoSize, Person, Prop } from '#art';
import { friend, star } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#3b2f6b" />
    <circle cx="150" cy="150" r="150" fill="#7d5bc4" opacity=".5" />
    <circle cx="150" cy="150" r="100" fill="#b9a0f0" opacity=".5" />
    <Person
      look={friend}
      does={{ pose: { arms: ['chin', 'fist'], face: 'loving', look: [0.9, 0] } }}
      height={246}
      at={[76, 304]}
    />
    <Person
      look={star}
      does={{ pose: { left: ['cheek'], face: 'wondering', look: [-0.9, 0] } }}
      height={258}
      at={[224, 308]}
    />
    <Prop art="crystal-ball" at={[150, 160]} size={86} />
    <Letters at={[150, 46]} size={60} fill="#8fe08a" edge="#2a1f4f">
      ？
    </Letters>
  </g>,
);
