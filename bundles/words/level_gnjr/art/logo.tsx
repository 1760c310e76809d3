import { Letters, logo, logoSize, looks, Person, Prop, Room } from '#art';

export const card = logo(
  <Room place="entrance" {...logoSize} horizon={0.8}>
    <Prop art="red-paper-lantern" at={[30, 30]} size={60} />
    <Person look="auntie" does={['give', 'glad']} height={250} at={[84, 276]} />
    <Prop art="red-envelope" at={[158, 140]} size={50} />
    <Person
      look={{ ...looks.child, clothes: 'downJacket', colour: '#e8463f', trim: '#b3323c' }}
      does="scratchHead"
      height={170}
      at={[246, 230]}
    />
    <Letters at={[196, 40]} size={38} fill="#fff6dc" edge="#a3262d" edgeWidth={10}>
      叫啥呀？
    </Letters>
  </Room>,
);
