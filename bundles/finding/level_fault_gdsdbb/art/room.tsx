/** A hut on a building site, where the father lives. What can move, open or change lies over it: see things.tsx. */
import { darker, Glow, Letters, lighter, Prop, Room, Shadow, scene } from '#art';

/** Painted steel, and the sand that boots carry in. */
export const hut = {
  wall: {
    colour: '#b5dbe6',
    motif: 'plain',
    dado: { kind: 'boards', colour: '#6fa9c6', height: 0.42 },
  },
  floor: { kind: 'smooth', colour: '#dcb98c' },
  skirting: '#e9f4f6',
} as const;

/** The crane stands still for today. */
const Window = () => (
  <g>
    <Prop art="window-evening" at={[152, 152]} size={[196, 222]} />
    <g stroke="#5c2f4d" stroke-width="5" fill="none">
      <path d="M102 168V84M74 92H134M102 72L76 92M102 72l32 20" />
      <path d="M126 92v22" stroke-width="2.5" />
    </g>
    <path d="M119 113h14v9h-14z" fill="#5c2f4d" />
  </g>
);

const Bulb = () => (
  <g>
    <Glow at={[300, 108]} radius={230} colour="#ffd98a" strength={0.75} />
    <path d="M300-111v191" stroke="#3d4a55" stroke-width="4" />
    <rect x="289" y="72" width="22" height="20" rx="4" fill="#3d4a55" />
    <circle cx="300" cy="108" r="20" fill="#fff3c4" />
    <circle cx="294" cy="102" r="7" fill="#ffffff" />
  </g>
);

const steel = '#5d7387';
const quilt = '#e2695f';

/** Narrow, of steel, and very well made up. */
const Bed = () => (
  <g>
    <Shadow at={[168, 640]} radius={176} height={46} opacity={0.34} />
    <g fill={darker(steel, 0.2)}>
      <rect x="14" y="468" width="12" height="172" rx="5" />
      <rect x="308" y="508" width="12" height="132" rx="5" />
    </g>
    <rect x="14" y="468" width="7" height="172" rx="3" fill={lighter(steel, 0.25)} />
    <rect x="308" y="508" width="7" height="132" rx="3" fill={lighter(steel, 0.25)} />
    <rect x="18" y="580" width="298" height="16" rx="5" fill={darker(steel, 0.1)} />
    <rect x="20" y="538" width="292" height="46" rx="10" fill="#f4ead6" />
    <rect x="20" y="572" width="292" height="12" rx="6" fill="#d9c6a4" />
    <path d="M128 534q90-12 180 0 8 2 8 12v44q-98 14-196 0v-46q0-8 8-10z" fill={quilt} />
    <path d="M128 534q90-12 180 0 8 2 8 12v6q-98-14-196 0v-8q0-8 8-10z" fill={lighter(quilt, 0.3)} />
    {[150, 206, 262].map((x, index) => (
      <g fill="#ffd9a0" opacity=".8">
        {[0, 72, 144, 216, 288].map(turn => (
          <circle
            cx={x}
            cy={index % 2 ? 560 : 568}
            r="4.5"
            transform={`rotate(${turn} ${x} ${index % 2 ? 567 : 575})`}
          />
        ))}
      </g>
    ))}
  </g>
);

/** It has room for more. */
const Line = () => (
  <g>
    <path d="M352 40Q540 72 750 36" fill="none" stroke="#f6fbfc" stroke-width="5" />
    <path d="M352 43Q540 75 750 39" fill="none" stroke="#5d7387" stroke-width="2" opacity=".6" />
    <circle cx="352" cy="40" r="7" fill={steel} />
    {[636, 668, 700, 728].map(x => (
      <path d={`M${x} ${52 - (x - 636) * 0.1}v17`} stroke="#ff9a3d" stroke-width="8" stroke-linecap="round" />
    ))}
  </g>
);

/** Turned over, a crate is a table. */
const Table = () => (
  <g>
    <Shadow at={[604, 890]} radius={146} height={44} opacity={0.34} />
    <rect x="484" y="800" width="240" height="88" rx="5" fill="#a8743f" />
    {[806, 834, 862].map(y => (
      <g>
        <rect x="484" y={y} width="240" height="21" rx="3" fill="#cf9659" />
        <rect x="484" y={y} width="240" height="5" rx="2" fill="#e3b177" />
      </g>
    ))}
    <rect x="492" y="800" width="18" height="88" fill="#b58049" />
    <rect x="698" y="800" width="18" height="88" fill="#b58049" />
    <rect x="470" y="784" width="268" height="22" rx="7" fill="#a8743f" />
    <rect x="470" y="782" width="268" height="16" rx="7" fill="#e3b177" />
    <Letters at={[604, 846]} size={30} fill="#8a5a2c">
      轻拿轻放
    </Letters>
  </g>
);

export const room = scene(
  <Room place={hut} horizon={0.61}>
    <Window />
    <Line />
    <Bulb />
    <Bed />
    <Shadow at={[524, 638]} radius={56} height={26} opacity={0.34} />
    <Prop art="electric-fan" at={[524, 568]} size={[92, 144]} />
    <Shadow at={[665, 614]} radius={92} height={34} opacity={0.34} />
    <Shadow at={[400, 742]} radius={82} height={34} opacity={0.34} />
    <Prop art="stool" at={[400, 682]} size={[112, 116]} colour="#c98a4f" />
    <Shadow at={[298, 882]} radius={108} height={34} opacity={0.34} />
    <Table />
  </Room>,
);
