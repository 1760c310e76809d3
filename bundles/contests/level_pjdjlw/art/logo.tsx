import { logo, logoSize, Person, Room } from '#art';
import { buyer, husband, wife } from './people.ts';
import { place } from './place.tsx';
import { things } from './things.tsx';

export const card = logo(
  <Room place={place} {...logoSize} horizon={0.7}>
    <g transform="translate(24 14) scale(.5)">{things['image/painting'].drawing}</g>
    <Person look={husband} does={['cough']} height={170} at={[54, 268]} />
    <Person
      look={wife}
      does={[{ pose: { arms: ['belly'], face: 'pleading' }, holds: { art: 'flatbread', at: [-3, 4], size: 20 } }]}
      height={250}
      at={[142, 300]}
    />
    <Person look={buyer} does={['countMoney']} height={270} at={[240, 316]} />
  </Room>,
);
