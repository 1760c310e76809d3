import { logo, logoSize, Person, Prop, Sky } from '#art';
import { Boat } from './boat.tsx';
import { planner, swimmer } from './people.ts';
import { Cork, Thread } from './thread.tsx';

export const card = logo(
  <g>
    <Sky {...logoSize} weather="evening" />
    <rect y="132" width="308" height="78" fill="#4b8fb5" />
    <Person look={swimmer} does={['sit', 'happy']} height={176} shadow={false} at={[98, 196]} />
    <g transform="translate(104 186) scale(.56)">
      <Boat />
    </g>
    <path d="M0 176q40-12 77 0t77 0 77 0 77 0v34H0z" fill="#5fa3c6" />
    <Person
      look={planner}
      does={{ pose: { left: [64, 24, 'fist'], right: ['mouth', 'fist'], face: 'sly', look: [-0.8, 0] } }}
      height={250}
      shadow={false}
      at={[246, 290]}
    />
    <Thread way="M150 176q20 26 40-2" width={5} />
    <g transform="translate(188 160) scale(.8)">
      <Cork />
    </g>
    <Prop art="ring-buoy" at={[24, 190]} size={44} />
  </g>,
);
