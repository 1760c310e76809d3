import { logo, logoSize, Person, Prop, Room } from '#art';
import { aunt, son } from './people.ts';

export const card = logo(
  <Room place="living-room" {...logoSize} horizon={0.9}>
    <Prop art="lucky-sign" at={[154, 46]} size={76} />
    <Person look={aunt} does="talkAngry" facing="left" height={300} at={[236, 326]} />
    <Person
      look={{ ...son, clothes: 'fur', colour: '#d5434a', trim: '#fff1e0', hat: 'bobble', hatColour: '#d5434a' }}
      does="hot"
      height={300}
      at={[76, 326]}
    />
    <Prop art="dumpling" at={[158, 120]} size={60} />
  </Room>,
);
