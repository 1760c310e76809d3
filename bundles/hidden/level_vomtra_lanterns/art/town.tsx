/** The tea house on the left, the lantern maker on the right, and the stalls before them. */
import { darker, Letters, lighter, Person, Prop, Shadow } from '#art';
import type { Element } from '#engine/jsx-runtime';

const lacquer = '#a8483c';

/** Tiles under snow, with corners that turn up. */
const Roof = ({ left, right, top, foot }: { left: number; right: number; top: number; foot: number }) => {
  const tiles = Math.round((right - left) / 44);
  const tile = (right - left) / tiles;
  const middle = (left + right) / 2;
  const high = foot - top;
  /** Where a row of tiles crosses a height; the roof is narrower above. */
  const across = (x: number, share: number) => middle + (x - middle) * (0.82 + 0.18 * share ** 2);
  const edges = Array.from({ length: tiles + 1 }, (_, index) => left + index * tile);
  /** The snow slides: it hangs down in bows. */
  const drifts = edges.slice(1).map((x, index) => {
    const share = 0.46 + (index % 3) * 0.06;
    return `Q${across(x - tile / 2, share)} ${top + high * (share + 0.3)} ${across(x, share)} ${top + high * share}`;
  });
  return (
    <g>
      <path
        d={`M${across(left, 0)} ${top}H${across(right, 0)}Q${right - 40} ${foot - 40} ${right + 40} ${foot - 54}L${right} ${foot}H${left}L${left - 40} ${foot - 54}Q${left + 40} ${foot - 40} ${across(left, 0)} ${top}z`}
        fill="#565c8e"
      />
      <path
        d={edges.map(x => `M${across(x, 0)} ${top}Q${across(x, 0.4)} ${top + high * 0.6} ${x} ${foot}`).join('')}
        fill="none"
        stroke="#434872"
        stroke-width="7"
      />
      {edges.slice(1).map((x, index) => (
        <circle cx={x - tile / 2} cy={foot - 4} r={tile * 0.42} fill={index % 2 ? '#6b71a2' : '#7a80b2'} />
      ))}
      <path
        d={`M${across(left, 0)} ${top}L${across(left, 0.46)} ${top + high * 0.46}${drifts.join('')}L${across(right, 0)} ${top}z`}
        fill="#e9eef9"
        stroke="#e9eef9"
        stroke-width="12"
        stroke-linejoin="round"
      />
      <rect
        x={across(left, 0) - 24}
        y={top - 26}
        width={across(right, 0) - across(left, 0) + 48}
        height="26"
        rx="13"
        fill="#fff"
      />
    </g>
  );
};

const Lattice = ({ x, y, width, height }: { x: number; y: number; width: number; height: number }) => (
  <g>
    <rect x={x} y={y} width={width} height={height} fill="#ffcf7a" />
    <rect x={x} y={y} width={width} height={height * 0.5} fill="#ffe2a0" opacity=".7" />
    <path
      d={`M${x + width / 3} ${y}v${height}M${x + (width * 2) / 3} ${y}v${height}M${x} ${y + height / 3}h${width}M${x} ${y + (height * 2) / 3}h${width}`}
      stroke={darker(lacquer, 0.2)}
      stroke-width="7"
    />
    <rect x={x} y={y} width={width} height={height} fill="none" stroke={darker(lacquer, 0.2)} stroke-width="12" />
  </g>
);

const Sign = ({ at: [x, y], width, children }: { at: [number, number]; width: number; children: string }) => (
  <g>
    <rect x={x - width / 2} y={y - 40} width={width} height="80" rx="8" fill="#f0c24c" />
    <rect x={x - width / 2 + 8} y={y - 32} width={width - 16} height="64" rx="5" fill="#37305c" />
    <Letters at={[x, y]} size={46} fill="#ffe08a">
      {children}
    </Letters>
  </g>
);

/** They have the best seats, and one of them sleeps. */
const Guests = () => (
  <g>
    <Person look="oldMan" does={['doze']} seconds={1} height={380} shadow={false} at={[200, 800]} />
    <Person look="woman" does={['happy']} height={390} shadow={false} at={[390, 800]} />
    <Person look="man" does={['surprised']} height={400} shadow={false} at={[570, 800]} />
  </g>
);

/** The stone on which a house stands. */
const Plinth = ({ left, right }: { left: number; right: number }) => (
  <g>
    <Shadow at={[(left + right) / 2, 1190]} radius={(right - left) / 2 + 40} height={50} opacity={0.3} />
    <rect x={left} y="1140" width={right - left} height="52" rx="8" fill="#77729a" />
    {Array.from({ length: 6 }, (_, index) => (
      <rect
        x={left + 8 + (index * (right - left - 10)) / 6}
        y="1150"
        width={(right - left - 10) / 6 - 8}
        height="36"
        rx="6"
        fill={index % 2 ? '#928db2' : '#a19cc0'}
      />
    ))}
    <rect x={left - 8} y="1132" width={right - left + 16} height="18" rx="9" fill="#fff" />
  </g>
);

export const TeaHouse = (): Element => (
  <g>
    <rect x="40" y="230" width="680" height="920" fill="#8f7f90" />
    <rect x="40" y="230" width="680" height="400" fill="#7a4a4c" />
    <Lattice x={84} y={300} width={180} height={300} />
    <Lattice x={290} y={300} width={180} height={300} />
    <Lattice x={496} y={300} width={180} height={300} />
    <Guests />
    <rect x="40" y="626" width="680" height="100" fill={darker(lacquer, 0.3)} />
    {Array.from({ length: 15 }, (_, index) => (
      <rect x={58 + index * 46} y="628" width="14" height="92" fill={lighter(lacquer, 0.14)} />
    ))}
    <rect x="30" y="716" width="700" height="20" rx="5" fill={lighter(lacquer, 0.2)} />
    {[40, 690].map(x => (
      <rect x={x} y="230" width="30" height="920" fill={lacquer} />
    ))}
    <Plinth left={22} right={738} />
    <Sign at={[376, 680]} width={300}>
      十五茶楼
    </Sign>
    <Prop art="monkey" at={[590, 66]} size={106} />
    <Roof left={10} right={750} top={140} foot={292} />
  </g>
);

export const LanternMaker = (): Element => (
  <g>
    <rect x="1690" y="380" width="680" height="770" fill="#7d6a78" />
    <rect x="1690" y="380" width="680" height="220" fill="#5f4a5c" />
    <Lattice x={1730} y={440} width={150} height={140} />
    <Lattice x={2180} y={440} width={150} height={140} />
    {[1680, 2350].map(x => (
      <rect x={x} y="380" width="30" height="770" fill="#8a5f44" />
    ))}
    <Plinth left={1664} right={2390} />
    <Sign at={[2030, 540]} width={260}>
      月亮修理
    </Sign>
    <Roof left={1660} right={2400} top={190} foot={380} />
    <Prop art="black-cat" at={[1900, 128]} size={130} />
    <Prop art="cat" at={[2010, 130]} size={120} />
  </g>
);

/** Two poles with a rope; who guesses right may keep the paper. */
export const Riddles = () => (
  <g>
    {[1660, 2370].map(x => (
      <g>
        <Shadow at={[x, 1640]} radius={46} />
        <rect x={x - 9} y="1016" width="18" height="624" rx="7" fill="#8a5f44" />
        <rect x={x - 9} y="1016" width="6" height="624" rx="3" fill="#b98a64" />
      </g>
    ))}
    <Person look="boy" does={['scratchHead']} seconds={1} height={420} at={[2020, 1606]} />
  </g>
);

/** Eleven thousand a night, each with a thumb. */
export const Cook = () => <Person look="auntie" does={['happy']} height={505} shadow={false} at={[370, 1640]} />;

/** Thrown at one, meant for another. */
export const SnowFight = () => (
  <g>
    <Person look="child" does={['throw']} seconds={0.5} height={260} at={[780, 1600]} />
    <Person look="littleGirl" does={['laugh']} height={250} at={[1480, 1600]} />
    {(
      [
        [900, 1420, 19],
        [1330, 1400, 17],
        [1390, 1450, 14],
      ] as const
    ).map(([x, y, radius]) => (
      <g>
        <circle cx={x} cy={y} r={radius} fill="#b9c8e6" />
        <circle cx={x - 3} cy={y - 3} r={radius * 0.82} fill="#fff" />
      </g>
    ))}
  </g>
);
