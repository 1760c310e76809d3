import { Letters, logo, logoSize, Person, Prop, Room } from '#art';

export const card = logo(
  <Room
    place={{ wall: { colour: '#8fc0a2', motif: 'damask' }, floor: { kind: 'tiles', colour: '#cf8a62' } }}
    {...logoSize}
    horizon={0.8}
  >
    <Prop art="security-door" at={[228, 88]} size={[124, 210]} colour="#c9403a" />
    <Prop art="red-paper-lantern" at={[46, 40]} size={72} />
    <Letters at={[228, 44]} size={44} fill="#fff6dc" edge="#7c1f24" edgeWidth={12}>
      咚咚！
    </Letters>
    <Person look="tenant" does="listen" height={250} at={[104, 290]} />
  </Room>,
);
