import { logo, logoSize, Person, Prop, Room } from '#art';
import { mother, son } from './people.ts';
import { place } from './room.tsx';
import { valuables } from './valuables.tsx';

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.8}>
    <Person
      look={son}
      does={{
        pose: { left: ['mouth', 'fist'], right: ['belly'], face: 'content' },
        holds: { art: 'baby-bottle', hand: 'left', size: 17, at: [0, 3] },
      }}
      height={230}
      at={[90, 290]}
    />
    <Person look={mother} does={['hips', 'proud']} height={270} at={[212, 312]} />
    <g transform="translate(178 108) scale(.6)">{valuables['image/necklace'].drawing}</g>
    <g transform="translate(192 78) scale(.66)">{valuables['image/teeth'].drawing}</g>
    <Prop art="money-bag" at={[34, 170]} size={64} />
  </Room>,
);
