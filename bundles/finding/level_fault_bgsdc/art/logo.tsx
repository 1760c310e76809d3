import { Letters, logo, logoSize, Person, Prop, Room } from '#art';
import { chief } from './people.ts';
export const card = logo(
  <Room
    place={{
      wall: { colour: '#d3e2fb', motif: 'plain' },
      floor: { kind: 'carpet', colour: '#6a7fca', other: '#8ea1e2' },
      skirting: '#f4f7ff',
    }}
    {...logoSize}
    horizon={0.8}
  >
    <rect x="14" y="16" width="124" height="84" rx="8" fill="#232a45" />
    <rect x="20" y="22" width="112" height="72" rx="4" fill="#ffb52e" />
    <circle cx="76" cy="60" r="31" fill="#b8722a" />
    <circle cx="76" cy="57" r="30" fill="#fbd27c" />
    <Letters at={[76, 57]} size={36} fill="#c9432e">
      饼
    </Letters>
    <Prop art="squid" stands={[58, 196]} size={78} />
    <Prop art="luggage" stands={[106, 198]} size={44} />
    <Person
      look={chief}
      does={{
        pose: { left: ['mouth', 'fist'], right: ['hip', 'fist'], face: 'furious' },
        holds: { art: 'loudspeaker', hand: 'left', size: 30, at: [-15, 0] },
      }}
      height={250}
      at={[226, 292]}
    />
  </Room>,
);
