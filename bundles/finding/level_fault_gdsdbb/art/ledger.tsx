import { Inset, Letters, Person, picture } from '#art';
import { child } from './looks.ts';

const lines = [
  ['工资', '6000'],
  ['寄给孩子', '5000'],
  ['给妈买药', '850'],
  ['孩子的礼物', '100'],
  ['我', '50'],
] as const;

/** What he earns in a month, and what he keeps. */
export const ledger = picture(
  560,
  700,
  <g>
    <rect x="6" y="12" width="554" height="688" rx="18" fill="#3a2010" opacity=".3" />
    <rect width="556" height="690" rx="18" fill="#2c6a61" />
    <rect x="16" y="14" width="526" height="660" rx="8" fill="#fff8e6" />
    <path d="M96 14v660" stroke="#f2a9a4" stroke-width="3" />
    {[190, 270, 350, 430, 510, 590].map(y => (
      <path d={`M16 ${y}H542`} stroke="#b9d3dc" stroke-width="3" />
    ))}
    {[110, 210, 310, 410, 510, 610].map(y => (
      <circle cx="46" cy={y} r="11" fill="#2c6a61" />
    ))}
    <Letters at={[318, 92]} size={56} fill="#2c6a61">
      七月的账
    </Letters>
    {lines.map(([what, yuan], index) => (
      <g>
        <Letters at={[120, 230 + index * 80]} size={46} anchor="start" fill={index === 4 ? '#d8382f' : '#5b3a29'}>
          {what}
        </Letters>
        <Letters at={[512, 230 + index * 80]} size={50} anchor="end" fill={index === 4 ? '#d8382f' : '#5b3a29'}>
          {`${yuan}元`}
        </Letters>
      </g>
    ))}
    <ellipse cx="318" cy="550" rx="218" ry="42" fill="none" stroke="#ee5f5b" stroke-width="7" />
    <Letters at={[270, 630]} size={34} fill="#8a7568">
      够用了，还能再省点！
    </Letters>
    <Inset at={[430, 590]} size={[100, 84]}>
      <Person look={child} does="happy" height={200} at={[50, 210]} shadow={false} />
    </Inset>
  </g>,
);
