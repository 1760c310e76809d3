/** What floats, hangs and stands on the river. */
import { darker, lighter, type Picture, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { bark, Crown, leaf } from './river.tsx';

const log = '#c58a52';
const rope = '#f1dba8';

const Log = ({ y, from = 0, to = 340 }: { y: number; from?: number; to?: number }) => (
  <g>
    <rect x={from} y={y + 4} width={to - from} height="26" rx="13" fill={darker(log, 0.34)} />
    <rect x={from} y={y} width={to - from} height="24" rx="12" fill={log} />
    <path d={`M${from + 22} ${y + 8}H${to - 26}`} stroke={lighter(log, 0.34)} stroke-width="5" stroke-linecap="round" />
    <ellipse cx={to - 9} cy={y + 12} rx="8" ry="11" fill={lighter(log, 0.5)} />
  </g>
);

const Tie = ({ x }: { x: number }) => (
  <path d={`M${x} 2q6 46 0 96`} stroke={rope} stroke-width="12" stroke-linecap="round" fill="none" />
);

const Foam = () => (
  <path
    d="M-6 98q20-12 44 0t44 0 44 0 44 0 44 0 44 0 44 0 44 0"
    stroke="#d6f3f1"
    stroke-width="9"
    stroke-linecap="round"
    fill="none"
  />
);

/** With room for the waves around it, and for ends that stand out. */
const afloat = (width: number, height: number, drawing: Child): Picture =>
  picture(width + 24, height + 16, <g transform="translate(12 8)">{drawing}</g>);

const whole = afloat(
  340,
  106,
  <g>
    <Log y={2} />
    <Log y={25} />
    <Log y={48} />
    <Log y={71} />
    <Tie x={62} />
    <Tie x={278} />
    <Foam />
  </g>,
);

/** It holds together by habit alone. */
const broken = afloat(
  340,
  106,
  <g>
    <rect x="12" y="14" width="310" height="84" rx="20" fill="#3f9aa3" />
    <g transform="rotate(-5 170 14)">
      <Log y={4} from={10} to={300} />
    </g>
    <Log y={30} to={150} />
    <Log y={34} from={204} />
    <g transform="rotate(4 170 60)">
      <Log y={52} from={20} to={330} />
    </g>
    <Log y={76} from={0} to={210} />
    <path
      d="M150 32l14 6-10 8 16 4M204 38l-14 6 10 6-14 6M210 80l16 6-12 8"
      stroke={darker(log, 0.3)}
      stroke-width="6"
      stroke-linecap="round"
      fill="none"
    />
    <path d="M60 0q8 50-4 96M56 50l-20 14" stroke={rope} stroke-width="10" stroke-linecap="round" fill="none" />
    <path d="M238 72q26-8 52 0M170 62q14-6 28 0" stroke="#bfeceb" stroke-width="7" stroke-linecap="round" fill="none" />
    <Foam />
  </g>,
);

/** Each goes its own way. */
const drifting = picture(
  460,
  170,
  <g>
    {(
      [
        [10, 30, -16, 170],
        [262, 8, 13, 180],
        [120, 66, 4, 150],
        [0, 116, 9, 190],
        [270, 112, -12, 176],
      ] as const
    ).map(([x, y, angle, length]) => (
      <g transform={`translate(${x} ${y}) rotate(${angle} ${length / 2} 12)`}>
        <Log y={0} to={length} />
        <path
          d={`M-4 30q18-10 38 0t38 0 38 0 ${length - 110} 0`}
          stroke="#d6f3f1"
          stroke-width="8"
          stroke-linecap="round"
          fill="none"
        />
      </g>
    ))}
    <path d="M196 34q26 20 4 34t18 30" stroke={rope} stroke-width="9" stroke-linecap="round" fill="none" />
  </g>,
);

const weeds = afloat(
  190,
  92,
  <g fill="none" stroke-linecap="round">
    {(
      [
        ['M4 70Q60 10 96 50t90-20', 15],
        ['M10 30Q60 80 100 40t84 34', 14],
        ['M30 86Q40 30 90 24t76 56', 12],
      ] as const
    ).map(([d, width]) => (
      <g>
        <path d={d} stroke={darker(leaf, 0.4)} stroke-width={width} />
        <path d={d} stroke={darker(leaf, 0.08)} stroke-width={width - 6} />
      </g>
    ))}
    <path d="M60 36l-14-20M120 44l10-24M150 64l24-8M40 64l-22 12" stroke={leaf} stroke-width="9" />
  </g>,
);

const nest = picture(
  130,
  160,
  <g>
    <path d="M58 0h14v30H58z" fill={darker(bark, 0.2)} />
    <path d="M65 18q60 4 60 66 0 60-60 72Q5 144 5 84q0-62 60-66z" fill="#a8793c" />
    <path d="M62 18q54 4 54 62 0 56-54 66Q8 136 8 80q0-58 54-62z" fill="#e3b25a" />
    <path
      d="M14 58q50 18 100 0M8 86q54 20 108 0M16 114q46 16 92 0M34 34q28 10 56 0"
      stroke="#b98539"
      stroke-width="7"
      fill="none"
      stroke-linecap="round"
    />
    <ellipse cx="64" cy="104" rx="17" ry="15" fill="#4a3018" />
  </g>,
);

/** Its branch reaches over the river. */
const tree = picture(
  400,
  620,
  <g>
    <path d="M270 610q34-200-10-400h66q0 220 40 400z" fill={darker(bark, 0.26)} />
    <path d="M270 610q34-200-10-400h44q0 220 32 400z" fill={bark} />
    <path d="M284 300q-100-60-220-40v20q120-14 216 54z" fill={darker(bark, 0.12)} />
    <Crown
      rounds={[
        [210, 200, 70],
        [330, 190, 68],
        [270, 110, 92],
        [150, 130, 62],
        [350, 90, 60],
      ]}
    />
  </g>,
);

const vine = picture(
  70,
  250,
  <g fill="none" stroke-linecap="round">
    <path d="M34 4q-16 60 2 120t-4 120" stroke={darker(leaf, 0.4)} stroke-width="15" />
    <path d="M34 4q-16 60 2 120t-4 120" stroke={darker(leaf, 0.1)} stroke-width="8" />
    <path d="M28 50L8 40M34 96l24-10M38 140l-24 8M36 186l22 8M32 226l-20 8" stroke={leaf} stroke-width="13" />
  </g>,
);

const branch = picture(
  150,
  170,
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M76 166Q84 90 66 50M74 100l50-50M68 60L30 16M118 56l22-4" stroke={darker(bark, 0.34)} stroke-width="19" />
    <path d="M74 164Q82 90 64 50M72 98l50-50M66 58L28 14M116 54l22-4" stroke={bark} stroke-width="11" />
  </g>,
);

export const things: Record<string, Picture> = {
  'image/whole-raft': whole,
  'image/broken-raft': broken,
  'image/drifting-logs': drifting,
  'image/weeds': weeds,
  'image/nest': nest,
  'image/tree': tree,
  'image/vine': vine,
  'image/branch': branch,
};
