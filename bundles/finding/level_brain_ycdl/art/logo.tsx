import { logo, logoSize, Person, Prop, Room } from '#art';
import { cleaner, cool } from './people.ts';
import { office } from './room.tsx';

export const card = logo(
  <Room place={office} {...logoSize} horizon={0.72}>
    <Prop art="racing-car" stands={[84, 196]} size={136} />
    <Person look={{ ...cleaner, ...cool }} does="boast" height={250} at={[206, 286]} />
  </Room>,
);
