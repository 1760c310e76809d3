import { logo, logoSize, Person, Prop, Room } from '#art';
import { kid } from './people.ts';

export const card = logo(
  <Room place="kids-room" {...logoSize} horizon={0.62}>
    <Prop art="wooden-door" stands={[250, 138]} size={[70, 130]} />
    <Prop art="tablet" at={[84, 176]} size={64} turn={-14} />
    <Prop art="t-shirt" at={[226, 176]} size={60} turn={20} />
    <Prop art="banana" at={[278, 188]} size={40} />
    <Prop art="nesting-dolls" at={[30, 182]} size={48} />
    <Person look={kid} does={['scared']} height={170} at={[150, 204]} />
  </Room>,
);
