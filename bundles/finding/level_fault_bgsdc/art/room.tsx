/** An office high above the city, in the morning. What can move or change lies over it: see things.tsx. */
import { darker, Letters, lighter, Prop, Room, Shadow, scene } from '#art';

export const office = {
  wall: { colour: '#d3e2fb', motif: 'plain', dado: { kind: 'panels', colour: '#8ea7de', height: 0.22 } },
  floor: { kind: 'carpet', colour: '#6a7fca', other: '#8ea1e2' },
  skirting: '#f4f7ff',
} as const;

const towers = [
  [0, 92, 34, '#8fb4e8'],
  [30, 40, 40, '#6f98d8'],
  [66, 120, 36, '#9cc0ee'],
  [98, 66, 46, '#7ba5e0'],
] as const;

/** As high as the room, with the city behind it. */
const Window = () => (
  <g transform="translate(594 36)">
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="#6cc4f7" />
        <stop offset="1" stop-color="#e6f7ff" />
      </linearGradient>
      <clipPath id="pane">
        <rect x="8" y="8" width="132" height="266" />
      </clipPath>
    </defs>
    <rect x="-4" y="2" width="156" height="290" rx="6" fill="#3a2010" opacity=".14" />
    <rect width="148" height="284" rx="6" fill="#fdfeff" />
    <g clip-path="url(#pane)">
      <rect x="8" y="8" width="132" height="266" fill="url(#sky)" />
      <circle cx="44" cy="50" r="22" fill="#fff3b0" />
      <path d="M74 92q4-20 24-16 12-18 30 0 22-2 20 16z" fill="#fff" opacity=".9" />
      {towers.map(([x, y, width, colour]) => (
        <g transform={`translate(${x} ${y + 70})`}>
          <rect width={width} height="200" fill={colour} />
          {[14, 38, 62, 86, 110].map(row => (
            <path d={`M6 ${row}h${width - 12}`} stroke="#e9f4ff" stroke-width="9" stroke-dasharray="7 6" />
          ))}
        </g>
      ))}
      <path d="M20 274L96 8h26L46 274z" fill="#fff" opacity=".2" />
    </g>
    <path d="M74 8v266M8 140h132" stroke="#fdfeff" stroke-width="7" />
    <rect x="-10" y="280" width="168" height="16" rx="4" fill="#fdfeff" />
    <rect x="-10" y="290" width="168" height="6" rx="3" fill="#b9c8e6" />
  </g>
);

/** Under the ceiling. */
const Lamp = ({ x }: { x: number }) => (
  <g transform="translate(0 12)">
    <path d={`M${x - 50}-123v137M${x + 50}-123v137`} stroke="#8b98b8" stroke-width="4" />
    <rect x={x - 76} y="12" width="152" height="14" rx="7" fill="#8b98b8" />
    <rect x={x - 70} y="20" width="140" height="9" rx="4" fill="#fffbe0" />
  </g>
);

const rows = [
  ['大壮', 66, '#ff7a45'],
  ['小美', 48, '#ffc23c'],
  ['老板', 0, ''],
] as const;

/** Who has sold how much. The last one's result lies over it: it can hatch. */
const Results = () => (
  <g transform="translate(22 58)">
    <rect x="-2" y="6" width="184" height="226" rx="12" fill="#3a2010" opacity=".16" />
    <rect width="180" height="226" rx="12" fill={darker('#d99a5b', 0.2)} />
    <rect width="180" height="221" rx="12" fill="#e3a868" />
    <rect x="10" y="10" width="160" height="201" rx="6" fill="#fffaf0" />
    <rect x="10" y="10" width="160" height="42" rx="6" fill="#ee5f5b" />
    <Letters at={[90, 31]} size={28} fill="#fff">
      本月业绩
    </Letters>
    {rows.map(([name, result, colour], index) => (
      <g transform={`translate(0 ${80 + index * 50})`}>
        <Letters at={[46, 0]} size={25}>
          {name}
        </Letters>
        {result > 0 && (
          <g>
            <rect x="82" y="-13" width={result} height="27" rx="6" fill={darker(colour, 0.14)} />
            <rect x="82" y="-13" width={result} height="22" rx="6" fill={colour} />
          </g>
        )}
      </g>
    ))}
  </g>
);

/** Carries what the screen shows. */
const Screen = () => (
  <g>
    <rect x="226" y="52" width="330" height="200" rx="12" fill="#3a2010" opacity=".16" />
    <rect x="226" y="46" width="330" height="200" rx="12" fill="#232a45" />
    <rect x="232" y="50" width="318" height="5" rx="2" fill="#4b557c" />
  </g>
);

/** A low cabinet; work waits on it. */
const Cabinet = () => (
  <g transform="translate(586 776)">
    <Shadow at={[68, 118]} radius={84} height={30} />
    <rect y="4" width="136" height="112" rx="8" fill={darker('#f0b25c', 0.25)} />
    <rect y="4" width="136" height="106" rx="8" fill="#f0b25c" />
    <rect x="-6" width="148" height="16" rx="6" fill={lighter('#f0b25c', 0.35)} />
    {[26, 66].map(y => (
      <g>
        <rect x="12" y={y} width="112" height="34" rx="5" fill={lighter('#f0b25c', 0.16)} />
        <rect x="50" y={y + 13} width="36" height="8" rx="4" fill="#7a5030" />
      </g>
    ))}
  </g>
);

export const room = scene(
  <Room place={office} horizon={0.53}>
    <Lamp x={190} />
    <Lamp x={560} />
    <Results />
    <Screen />
    <Window />
    <Prop art="potted-plant" stands={[32, 540]} size={92} />
    <Cabinet />
  </Room>,
);
