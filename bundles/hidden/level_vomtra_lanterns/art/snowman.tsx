/** Everybody takes him for a dumpling, and in the end he does so too. */
import { darker, Letters, Prop, Shadow } from '#art';
import type { Child, Element } from '#engine/jsx-runtime';

const china = '#f4f7fb';
const cobalt = '#3f6fb5';

interface SnowmanProps {
  says: [string, string];
  smiles?: boolean;
  /** What he holds, wears, or sits in. */
  children?: Child;
}

const Snowman = ({ says, smiles, children }: SnowmanProps) => (
  <g transform="translate(1120 1690)">
    <Shadow at={[0, 0]} radius={150} height={50} opacity={0.3} />
    {(
      [
        [0, -90, 116],
        [0, -246, 84],
      ] as const
    ).map(([cx, cy, radius]) => (
      <g>
        <circle cx={cx} cy={cy} r={radius} fill="#c5d1ea" />
        <circle cx={cx - radius * 0.08} cy={cy - radius * 0.08} r={radius * 0.9} fill="#fff" />
      </g>
    ))}
    <circle cx="-32" cy="-262" r="9" fill="#37305c" />
    <circle cx="28" cy="-262" r="9" fill="#37305c" />
    <path d="M-4-244l-58 14 58 8z" fill="#f08a34" />
    <path
      d={smiles ? 'M-22-206q22 12 44-4' : 'M-20-200q20-14 40 2'}
      fill="none"
      stroke="#37305c"
      stroke-width="7"
      stroke-linecap="round"
    />
    <path d="M-100-130l-70-60m20 16l-26 4M100-130l76-50" stroke="#6d4636" stroke-width="11" stroke-linecap="round" />
    <path d="M-58-310h116l-16-58h-84z" fill="#c9453c" />
    <rect x="-78" y="-318" width="156" height="16" rx="8" fill="#e0685c" />
    {children}
    <rect x="-78" y="-142" width="156" height="86" rx="8" fill="#ffe9b0" stroke="#a8693f" stroke-width="6" />
    <Letters at={[0, -119]} size={31} fill="#a8322c">
      {says[0]}
    </Letters>
    <Letters at={[0, -82]} size={34} fill="#a8322c">
      {says[1]}
    </Letters>
  </g>
);

/** Large enough for a family, or for him. */
const Bowl = () => (
  <g>
    <path d="M-176-92H176Q170 18 70 34H-70Q-170 18-176-92z" fill={china} />
    <path d="M40-92H176Q170 18 70 34H20Q60-20 40-92z" fill={darker(china, 0.1)} />
    <path d="M-176-92H176l-3 24H-173z" fill={cobalt} />
    <path d="M-150-30q25-26 50 0t50 0 50 0 50 0 50 0 50 0" fill="none" stroke={cobalt} stroke-width="8" />
    <rect x="-70" y="30" width="140" height="14" rx="5" fill={darker(china, 0.16)} />
  </g>
);

export const snowman: Record<string, Element> = {
  'snowman-denies': <Snowman says={['我不是', '汤圆']} smiles />,
  'snowman-doubts': (
    <Snowman says={['真的', '不是！']}>
      <Prop art="spoon" at={[180, -246]} size={140} turn={50} />
    </Snowman>
  ),
  'snowman-agrees': (
    <Snowman says={['好吧', '芝麻馅']} smiles>
      <Bowl />
    </Snowman>
  ),
};
