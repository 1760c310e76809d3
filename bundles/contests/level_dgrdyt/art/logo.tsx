import { logo, logoSize, Person, Prop, Room } from '#art';
import { faces, hero } from './people.ts';

export const card = logo(
  <Room place="living-room" {...logoSize} horizon={0.8}>
    <Person look={faces[0]!} does={['stamp', 'furious']} height={250} at={[76, 300]} />
    <Person look={hero} does={['sweatWipe']} height={250} at={[226, 300]} />
    <Prop art="speech-balloon" at={[156, 54]} size={76} />
  </Room>,
);
