import { logo, logoSize, Person, Prop } from '#art';
import { neighbour, tenant } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#39407a" />
    <rect x="132" y="30" width="150" height="170" rx="8" fill="#fff4e0" />
    <rect x="142" y="40" width="130" height="150" fill="#ffdf8e" />
    <Person look={neighbour} does="wave" height={190} at={[207, 236]} />
    <rect y="190" width="300" height="110" fill="#5f659c" />
    <rect x="124" y="188" width="166" height="16" rx="6" fill="#fff4e0" />
    <Person
      look={tenant}
      does={{ pose: { arms: ['chin', 'fist'], face: 'wondering', look: [0.9, 0.5] } }}
      height={230}
      at={[76, 318]}
    />
    <Prop art="binoculars" at={[206, 256]} size={76} />
  </g>,
);
