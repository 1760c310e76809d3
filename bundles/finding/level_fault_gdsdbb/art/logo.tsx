import { Letters, logo, logoSize, Person, Prop, Room } from '#art';
import { child, father } from './looks.ts';
export const card = logo(
  <Room
    place={{
      wall: { colour: '#b5dbe6', dado: { kind: 'boards', colour: '#6fa9c6', height: 0.5 } },
      floor: { kind: 'smooth', colour: '#dcb98c' },
      skirting: '#e9f4f6',
    }}
    {...logoSize}
    horizon={0.8}
  >
    <Prop art="window-evening" at={[52, 58]} size={[84, 96]} />
    <Person
      look={father}
      does={{ pose: { right: ['ear', 'open'], left: ['hip'], face: 'shy', tilt: 5 } }}
      height={260}
      at={[100, 304]}
    />
    <Prop art="adhesive-bandage" at={[66, 164]} size={34} />
    <Letters at={[226, 36]} size={40} fill="#fff6dc" edge="#c9573a" edgeWidth={11}>
      爸没事！
    </Letters>
    <Person
      look={child}
      does={{ pose: { right: ['chin'], left: ['belly'], face: 'puzzled', tilt: -5 } }}
      height={190}
      at={[244, 262]}
    />
  </Room>,
);
