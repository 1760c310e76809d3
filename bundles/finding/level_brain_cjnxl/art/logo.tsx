import { logo, logoSize, Person, Prop, Room } from '#art';
import { guests } from './people.ts';
import { inn } from './room.tsx';

export const card = logo(
  <Room place={inn} {...logoSize} horizon={0.8}>
    <Prop art="red-paper-lantern" at={[30, 40]} size={64} />
    <Prop art="red-paper-lantern" at={[278, 40]} size={64} />
    <Person look={guests.dasheng} does={['idle', 'loving']} height={230} at={[98, 262]} />
    <Person look={guests.diaochan} does={['folded', 'cross']} height={224} at={[212, 262]} />
  </Room>,
);
