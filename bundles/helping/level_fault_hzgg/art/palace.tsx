/** A hall of the palace, as far as the boards of the film set reach. */
import { darker, Letters, lighter, Room } from '#art';

const red = '#b8393a';
const gold = '#f0b94a';

const Column = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="-27" y="-145" width="54" height="490" fill={red} />
    <rect x="-27" y="-145" width="14" height="490" fill={lighter(red, 0.18)} />
    <rect x="13" y="-145" width="14" height="490" fill={darker(red, 0.24)} />
    <path d="M-27 40q27 26 54 0v22q-27 26-54 0zM-27 150q27 26 54 0v22q-27 26-54 0z" fill={gold} opacity=".85" />
    <rect x="-36" y="326" width="72" height="26" rx="6" fill="#d8cfc2" />
  </g>
);

const Step = ({ y, inset, colour }: { y: number; inset: number; colour: string }) => (
  <g>
    <rect x={inset} y={y} width={750 - 2 * inset} height="24" fill={darker(colour, 0.24)} />
    <path d={`M${inset} ${y}L${inset + 26} ${y - 66}H${724 - inset}L${750 - inset} ${y}z`} fill={colour} />
  </g>
);

export const Palace = () => (
  <Room
    place={{
      wall: { colour: '#d9944e', motif: 'damask', motifColour: '#c9803c' },
      floor: { kind: 'tiles', colour: '#a98d74' },
      skirting: '#8a4a2c',
    }}
    horizon={0.38}
  >
    <rect x="-10" y="-145" width="770" height="92" fill="#2f7a78" />
    {Array.from({ length: 11 }, (_, i) => (
      <g transform={`translate(${i * 75} -100)`}>
        <rect x="-30" y="-20" width="60" height="40" rx="6" fill="#3f9a94" />
        <circle r="12" fill={gold} />
      </g>
    ))}
    <rect x="-10" y="-58" width="770" height="16" fill={gold} />
    {[30, 166, 584, 720].map(x => (
      <Column x={x} />
    ))}
    <rect x="214" y="14" width="322" height="84" rx="10" fill={gold} />
    <rect x="224" y="24" width="302" height="64" rx="6" fill="#2c4a7a" />
    <Letters at={[375, 56]} size={44} fill="#ffe08a">
      街坊演皇宫
    </Letters>
    <Step y={432} inset={-30} colour="#d9b183" />
    <path d="M290 366h170l74 700H216z" fill="#c13a3d" />
    <path d="M302 366h146l70 700H232z" fill="none" stroke={gold} stroke-width="5" />
  </Room>
);

/** Nobody reads it before it is five. */
export const Notice = () => (
  <g>
    <rect x="4" y="4" width="132" height="92" rx="8" fill="#8a5a34" />
    <rect x="12" y="12" width="116" height="76" rx="4" fill="#fff6e0" />
    <Letters at={[70, 35]} size={27}>
      戏服出租
    </Letters>
    <Letters at={[70, 67]} size={27} fill="#c9353a">
      五点归还
    </Letters>
  </g>
);
