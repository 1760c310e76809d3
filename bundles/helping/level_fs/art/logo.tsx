import { Country, logo, logoSize, Person } from '#art';
import { relatives } from './people.ts';

const sitting = [
  ['3', 40],
  ['4', 112],
  ['5', 188],
  ['16', 264],
] as const;

export const card = logo(
  <Country {...logoSize} horizon={0.96}>
    <circle cx="60" cy="30" r="90" fill="#5f9d43" />
    <circle cx="160" cy="4" r="100" fill="#6fb04f" />
    <circle cx="260" cy="30" r="90" fill="#5f9d43" />
    <path d="M-10 160Q150 190 310 160" fill="none" stroke="#6f4727" stroke-width="24" />
    <path d="M-10 156Q150 186 310 156" fill="none" stroke="#a8754a" stroke-width="14" />
    {sitting.map(([name, x]) => (
      <Person
        look={relatives[name]!.look}
        does={['sit', 'shocked']}
        height={name === '3' ? 136 : 176}
        at={[x, 206]}
        shadow={false}
      />
    ))}
  </Country>,
);
