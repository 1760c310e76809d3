import { logo, logoSize, Person, Prop, Room } from '#art';
import { stainedDog } from './dog.tsx';
import { dad } from './people.ts';
import { flat } from './room.tsx';

export const card = logo(
  <Room place={flat} {...logoSize} horizon={0.72}>
    <Person look={dad} does={['shrug', 'awkward']} height={250} at={[216, 290]} />
    <g transform="translate(20 76) scale(.78)">{stainedDog.drawing}</g>
    <Prop art="roll-of-paper" stands={[150, 204]} size={44} />
  </Room>,
);
