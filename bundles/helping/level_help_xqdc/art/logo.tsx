import { logo, Person, Prop, Room } from '#art';
import { hero, lady } from './people.ts';

export const card = logo(
  <g>
    <Room place="bedroom" width={308} height={214} horizon={0.74} />
    <Prop art="double-bed" stands={[214, 190]} size={210} />
    <Person look={hero} does={['sit', 'awkward']} height={170} at={[206, 208]} />
    <Person look={lady} does={['gasp']} height={196} at={[70, 218]} />
    <Prop art="alarm-clock" at={[268, 48]} size={70} />
  </g>,
);
