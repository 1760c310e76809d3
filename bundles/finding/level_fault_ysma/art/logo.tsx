import { Glow, logo, logoSize, Person, Prop, Room } from '#art';
import { gentleman, lady } from './looks.ts';
import { style } from './room.tsx';

const does = { pose: { face: 'calm', arms: ['hip'] } } as const;

export const card = logo(
  <Room place={style} {...logoSize} horizon={0.82}>
    <Glow at={[210, 90]} radius={130} colour="#ffe9a0" />
    <Person look={lady} does={does} height={280} at={[84, 312]} />
    <defs>
      <clipPath id="glass">
        <circle cx="214" cy="94" r="76" />
      </clipPath>
      <clipPath id="left">
        <rect x="100" width="114" height="240" />
      </clipPath>
    </defs>
    <g clip-path="url(#glass)">
      <rect x="130" y="10" width="170" height="170" fill="#9fd0c4" />
      <Person look={lady} does={does} height={340} at={[214, 370]} />
      <g clip-path="url(#left)">
        <rect x="130" y="10" width="84" height="170" fill="#9fd0c4" />
        <Person look={gentleman} does={does} height={340} at={[214, 370]} />
      </g>
    </g>
    <Prop art="lens" at={[223, 118]} size={[190, 234]} />
  </Room>,
);
