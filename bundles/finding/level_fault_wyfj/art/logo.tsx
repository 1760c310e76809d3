import { logo, logoSize, Person, Prop, Room } from '#art';
import { boss, employee } from './people.ts';
import { place } from './room.tsx';

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.78}>
    <Person look={boss} does={['hips', 'furious']} height={260} at={[222, 300]} />
    <Person look={employee} does={['cheer']} seconds={0.42} height={216} at={[92, 236]} />
    <Prop art="luggage" stands={[30, 200]} size={64} />
    <Prop art="desert-island" at={[152, 40]} size={64} />
  </Room>,
);
