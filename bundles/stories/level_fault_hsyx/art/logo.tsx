import { logo, logoSize, Person } from '#art';
import { boyfriendAtSea } from './looks.ts';
import { Roller } from './water.tsx';
import { Yacht } from './yacht.tsx';

export const card = logo(
  <g>
    <rect width={logoSize.width} height={logoSize.height} fill="#2b4560" />
    <path d="M0 0H308V54q-4 4-8 4q-34 34-70 4-44 34-84 2-50 34-90 0-30 20-56 0z" fill="#1a2a44" />
    <Roller y={132} colour="#2b6075" height={26} />
    <Yacht at={[128, 146]} scale={0.5} turn={-5} dark={0.15} />
    <Person
      look={boyfriendAtSea}
      does={{ pose: { left: [142, 10, 'open'], face: 'pleading' } }}
      height={330}
      at={[226, 356]}
      shadow={false}
    />
    <Roller y={176} colour="#1c4a60" height={34} />
  </g>,
);
