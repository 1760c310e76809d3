import { logo, logoSize, Person, Prop, Sky } from '#art';
import { wife } from './looks.ts';

export const card = logo(
  <g>
    <Sky {...logoSize} weather="evening" />
    <path d="M150 120q40-50 80-24 34-30 78-10v124H150z" fill="#a4748a" />
    <path d="M0 76H170l10 30-16 40 12 64H0z" fill="#c08e74" />
    <path d="M0 70H172v12H0z" fill="#8a7a86" />
    <g transform="translate(140 74) rotate(13)">
      <Prop art="automobile" at={[-20, -34]} size={110} flip />
    </g>
    <path d="M168 108q60 16 110-4" fill="none" stroke="#8a5f46" stroke-width="11" stroke-linecap="round" />
    <Person
      look={wife}
      does={[{ pose: { aloft: true, left: [168, 8, 'fist'], right: ['belly'], face: 'afraid' } }]}
      height={120}
      at={[236, 160]}
    />
    <path d="M0 196q20-16 40 0t40 0 40 0 40 0 40 0 40 0 40 0 40 0v20H0z" fill="#5f86b4" />
  </g>,
);
