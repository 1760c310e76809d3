import { logo, logoSize, Person, Prop, Room } from '#art';
import { thief } from './people.ts';
import { hall } from './room.tsx';
import { Treasure } from './treasures.tsx';

export const card = logo(
  <Room place={hall} {...logoSize} horizon={0.74}>
    <Treasure art="porcelain" stands={[60, 196]} scale={0.84} />
    <Prop art="gold-bars" stands={[118, 214]} size={[80, 46]} />
    <Person look={thief} does={['folded', 'sly']} height={250} at={[206, 300]} />
    <Treasure art="crown" stands={[206, 92]} scale={0.74} />
  </Room>,
);
