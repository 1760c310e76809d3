/*
 * Draws the level's card: the boy floats above his bed at 0.72 opacity, so the room shows through
 * him. He must come after the bed to be painted over it.
 */
import { logo, logoSize, Person, Prop, Room } from '#art';
import { boy } from './looks.ts';

export const card = logo(
  <Room place="kids-room" {...logoSize} horizon={0.72}>
    <Prop art="window-day" at={[62, 58]} size={[86, 92]} />
    <Prop art="double-bed" at={[170, 158]} size={[210, 108]} />
    <g opacity=".72">
      <Person look={boy} does={['float', 'wondering']} height={130} at={[178, 132]} />
    </g>
    <Prop art="backpack" at={[278, 176]} size={54} />
  </Room>,
);
