import { logo, logoSize, Person, Prop } from '#art';
import { asChild, beauty, monitor, treasurer } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#2f6b57" />
    <path d="M0 40q150-30 308 6M0 150q150 26 308-8" stroke="#fff" stroke-width="16" opacity=".05" fill="none" />
    {[monitor, treasurer, beauty].map((mate, i) => (
      <Person
        look={asChild(mate)}
        does={{ pose: { right: ['chest', 'fist'], face: i === 1 ? 'happy' : 'glad' } }}
        height={230}
        shadow={false}
        at={[52 + i * 100, 236]}
      />
    ))}
    {[0, 1, 2].map(i => (
      <Prop art="ice-lolly" at={[76 + i * 100, 138]} size={[48, 74]} turn={12} />
    ))}
  </g>,
);
