import { darker, Glow, Letters, lighter, Person, Prop, Street } from '#art';
import type { Child } from '#engine/jsx-runtime';
import type { SceneArt } from '../../../Game/screens/hidden/scene/scene-art.tsx';
import { theme } from '../theme.ts';
import { angler } from './angler.tsx';
import { slogans } from './slogans.tsx';
import { things } from './things.tsx';

const SLICE = 76;

interface StallProps {
  left: number;
  right: number;
  colour: string;
  name: string;
  /** Who sells, and what hangs behind. */
  children: Child;
}

/** Posts, a lit rear wall, an awning, and above it the name in lights; the counter stands before it. */
function Stall({ left, right, colour, name, children }: StallProps) {
  const count = Math.round((right - left) / SLICE);
  const slice = (right - left) / count;
  const middle = (left + right) / 2;
  return (
    <g>
      <rect x={left + 20} y="360" width={right - left - 40} height="960" fill={darker(colour, 0.5)} />
      <Glow at={[middle, 660]} radius={420} colour="#ffd98a" strength={0.8} />
      {[left + 20, right - 38].map(x => (
        <g>
          <rect x={x} y="360" width="18" height="980" fill="#8a5a42" />
          <rect x={x} y="360" width="6" height="980" fill="#c08a62" />
        </g>
      ))}
      {children}
      <rect x={left + 38} y="440" width={right - left - 76} height="40" fill="#2a1020" opacity=".22" />
      {Array.from({ length: count }, (_, index) => {
        const x = left + index * slice;
        const stripe = index % 2 ? '#fff3dc' : colour;
        return (
          <g>
            <path d={`M${x + (middle - x) * 0.08} 316h${slice * 0.93}L${x + slice} 424H${x}z`} fill={stripe} />
            <path
              d={`M${x} 424h${slice}v16q0 ${slice / 2}-${slice / 2} ${slice / 2}T${x} 440z`}
              fill={darker(stripe, 0.1)}
            />
          </g>
        );
      })}
      <g transform={`translate(${middle} 268)`}>
        <rect x="-220" y="-56" width="440" height="112" rx="22" fill={darker(colour, 0.45)} />
        <rect x="-208" y="-44" width="416" height="88" rx="16" fill={darker(colour, 0.2)} />
        {Array.from({ length: 12 }, (_, index) => (
          <g>
            <circle cx={-198 + index * 36} cy="-50" r="7" fill="#ffe9a0" />
            <circle cx={-198 + index * 36} cy="50" r="7" fill="#ffe9a0" />
          </g>
        ))}
        <Letters at={[0, 0]} size={62} fill="#fff3cf" edge={darker(colour, 0.5)} edgeWidth={9}>
          {name}
        </Letters>
      </g>
      {[left + 200, right - 200].map(x => (
        <g>
          <path d={`M${x} 440v50`} stroke="#3a2a34" stroke-width="5" />
          <circle cx={x} cy="506" r="20" fill="#fff3bf" />
          <Glow at={[x, 506]} radius={110} />
        </g>
      ))}
    </g>
  );
}

const Paving = () => (
  <g>
    <rect y="1300" width="2400" height="500" fill="#6d6288" />
    {[1300, 1352, 1424, 1520, 1640].map((y, row) => {
      const high = [52, 72, 96, 120, 160][row]!;
      const wide = 130 + row * 34;
      return Array.from({ length: Math.ceil(2400 / wide) + 1 }, (_, index) => (
        <rect
          x={(index - (row % 2) / 2) * wide + 3}
          y={y + 3}
          width={wide - 6}
          height={high - 6}
          rx="8"
          fill={lighter('#7c7099', ((index * 7 + row * 3) % 5) * 0.035)}
        />
      ));
    })}
    <rect y="1300" width="2400" height="70" fill="#2a1020" opacity=".22" />
  </g>
);

/** The front of a counter; what is written on it changes. */
const Board = ({ at: [x, y], colour }: { at: [number, number]; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x="-316" y="-96" width="632" height="204" rx="14" fill={darker(colour, 0.3)} />
    <rect x="-306" y="-90" width="612" height="188" rx="10" fill={colour} />
    <rect x="-292" y="-76" width="584" height="160" rx="8" fill="none" stroke="#fff3cf" stroke-width="5" />
    {[-252, 252].map(side => (
      <Prop art="star" at={[side, 2]} size={50} />
    ))}
  </g>
);

export const scene: SceneArt = {
  theme,
  happenings: { ...angler, ...slogans },
  own: { ...things, lantern: <Prop art="red-paper-lantern" at={[64, 62]} size={128} /> },
  ground: (
    <g>
      <g transform="scale(1.5)">
        <Street width={1600} height={1200} weather="night" horizon={0.74} />
      </g>
      <Paving />
    </g>
  ),
  behind: (
    <g>
      <Stall left={30} right={820} colour="#d9564e" name="烧烤大王">
        <Person look="cook" does={['happy']} height={720} shadow={false} at={[560, 1350]} />
      </Stall>
      <Stall left={850} right={1560} colour="#3f9c94" name="半糖奶茶">
        <Person look="waitress" does={['wink']} height={690} shadow={false} at={[1080, 1350]} />
      </Stall>
      <Stall left={1600} right={2370} colour="#8d6be0" name="两元小店">
        <Person look="sleeper" does={['doze']} height={690} shadow={false} at={[1990, 1356]} />
      </Stall>
    </g>
  ),
  before: (
    <g>
      <Board at={[425, 1206]} colour="#c9504a" />
      <Board at={[1205, 1206]} colour="#4f9a94" />
      <Board at={[1985, 1206]} colour="#8d72b8" />
      {[425, 1205, 1985].map(x => (
        <Glow at={[x, 1420]} radius={420} colour="#ffc76a" strength={0.22} />
      ))}
    </g>
  ),
};
