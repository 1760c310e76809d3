import { logo, logoSize, Person, Prop, Room } from '#art';
import { cleaner, cool } from './people.ts';
import { office } from './room.tsx';

export const card = logo(
  <Room place={office} {...logoSize} horizon={0.72}>
    <Prop art="racing-car" at={[86, 176]} size={130} />
    <Person look={{ ...cleaner, ...cool }} does="boast" height={250} at={[206, 286]} />
  </Room>,
);
