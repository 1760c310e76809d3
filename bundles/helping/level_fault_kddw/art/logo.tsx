import { logo, logoSize, Person, Room } from '#art';

export const card = logo(
  <Room place="kids-room" {...logoSize} horizon={0.72}>
    <Person
      look="father"
      does={['gulp', { holds: { art: 'baby-bottle', size: 16, at: [0, 2] } }]}
      height={250}
      at={[98, 262]}
    />
    <Person look="baby" does={['sitFloor', 'cry']} height={150} at={[224, 202]} />
  </Room>,
);
