import { logo, logoSize, Person, Prop, Room } from '#art';
import { landlord, tenant } from './people.ts';
import { place } from './room.tsx';

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.8}>
    <Person look={tenant} does={['pleading', 'shiver']} height={230} at={[80, 290]} />
    <Person
      look={landlord}
      does={{
        pose: { left: ['belly', 'fist'], right: ['hip', 'fist'], face: 'greedy' },
        holds: { art: 'abacus', hand: 'left', size: 24, at: [0, 2] },
      }}
      height={250}
      at={[212, 292]}
    />
    <Prop art="pig" stands={[140, 204]} size={70} />
  </Room>,
);
