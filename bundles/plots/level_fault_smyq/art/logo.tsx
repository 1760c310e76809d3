import { Letters, logo, logoSize, Person, Prop } from '#art';
import { faces } from './people.ts';

export const card = logo(
  <g>
    <rect {...logoSize} fill="#4a2f52" />
    <circle cx="150" cy="190" r="140" fill="#ffb35a" opacity=".35" />
    <Person look={faces.ajie} does="doubt" height={186} at={[56, 292]} />
    <Person look={faces.laoe} does="sulk" height={196} at={[246, 294]} />
    <Person
      look={{ ...faces.dingding, hat: 'bow', hatColour: '#f06fa8' }}
      does={{ pose: { arms: ['belly'], face: 'sly' } }}
      height={196}
      at={[150, 304]}
    />
    <Prop art="envelope" at={[150, 64]} size={78} turn={-8} />
    <Letters at={[240, 66]} size={70} fill="#ffe08a" edge="#2a1f4f">
      ？
    </Letters>
  </g>,
);
