import { Letters, logo, Person, Prop } from '#art';

const noise = [...'吵吵吵闹闹闹'];

export const card = logo(
  <g>
    <rect width="308" height="210" fill="#27346f" />
    <Prop art="full-moon" at={[262, 44]} size={56} />
    {noise.map((letter, index) => (
      <g transform={`translate(${12 + (index % 3) * 56} ${10 + Math.floor(index / 3) * 56})`}>
        <rect width="52" height="52" rx="6" fill="#e9a94f" />
        <rect x="4" y="4" width="44" height="44" rx="4" fill="#ffe29a" />
        <Letters at={[26, 26]} size={34}>
          {letter}
        </Letters>
      </g>
    ))}
    <Person look="sleeper" does="coverEars" height={230} at={[226, 300]} />
    <path d="M130 190q90-24 178 0v20H130z" fill="#dfe7fb" />
  </g>,
);
