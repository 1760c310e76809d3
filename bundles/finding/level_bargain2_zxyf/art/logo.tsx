import { logo, logoSize, Person, Prop, Room } from '#art';
import { builder } from './people.ts';
import { showFlat } from './room.tsx';

export const card = logo(
  <Room place={showFlat} {...logoSize} horizon={0.74}>
    <Person look={builder} does="boast" height={300} at={[92, 330]} />
    <Prop art="armchair" stands={[214, 196]} size={[104, 100]} colour="#e98fb4" />
    <Prop art="cactus" at={[214, 128]} size={78} />
    <Prop art="lens" at={[226, 146]} size={[150, 185]} />
  </Room>,
);
