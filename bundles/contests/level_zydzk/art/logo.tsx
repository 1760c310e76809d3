import { logo, logoSize, Person, Prop } from '#art';
import { planner } from './people.ts';
import { sea } from './place.tsx';
import { things } from './things.tsx';

export const card = logo(
  <g>
    <g transform={`scale(${logoSize.width / sea.width})`}>{sea.drawing}</g>
    <g transform="translate(6 26) scale(.52)">{things['image/flowers'].drawing}</g>
    <Person look="bride" does={['loving']} height={190} at={[94, 244]} />
    <Person look={planner} does={['boast']} height={250} at={[226, 296]} />
    <Prop art="magnifying-glass-tilted-left" at={[160, 150]} size={70} />
  </g>,
);
