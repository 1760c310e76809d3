import { logo, logoSize, Person, Prop, Room } from '#art';
import { heroine, littleZombie, vampire } from './visitors.ts';

export const card = logo(
  <Room place="old-house" night {...logoSize} horizon={0.74}>
    <Prop art="breach-dark" at={[62, 84]} size={130} />
    <Person look={vampire} does={['hips', 'sly']} height={170} at={[62, 186]} />
    <Person look={littleZombie} does={['stiff']} height={130} at={[220, 196]} />
    <Person look={heroine} does={['coverEars', 'afraid']} height={200} at={[142, 252]} />
  </Room>,
);
