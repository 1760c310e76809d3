import { logo, logoSize, Person, Prop, Room } from '#art';
import { things } from './things.tsx';

export const card = logo(
  <Room place="lavatory" {...logoSize} horizon={0.74}>
    <Prop art="toilet" at={[84, 150]} size={104} />
    <Person look="piggy" does={['sit', 'read']} height={128} at={[84, 206]} />
    <Person look="girl" does="needy" seconds={0.16} height={158} at={[214, 210]} />
    <g transform="translate(50 138) scale(.28)">{things['image/news']!.drawing}</g>
    <Prop art="cockroach" at={[278, 190]} size={34} />
    <Prop art="water-closet" at={[262, 44]} size={48} />
  </Room>,
);
