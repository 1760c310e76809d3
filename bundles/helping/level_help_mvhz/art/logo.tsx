import { Hut, logo, Person, Prop } from '#art';
import { poor } from './figures.ts';
import { things } from './things.tsx';

export const card = logo(
  <g>
    <g transform="translate(-20 -90) scale(.46)">
      <Hut />
    </g>
    <Prop art="toilet" at={[78, 164]} size={84} />
    <g transform="translate(30 104) scale(.64 .4)">{things['image/jet']!.drawing}</g>
    <Person look="piggy" does={['sit', 'afraid', 'handsUp']} height={110} at={[78, 112]} />
    <Person look={poor} does={['startled']} height={150} at={[206, 196]} />
    <Prop art="mosquito" at={[138, 52]} size={34} />
    <Prop art="brown-mushroom" at={[272, 178]} size={44} />
  </g>,
);
