/** A cabin that the winter comes into, through the roof, the window and the toilet. */
import { darker, lighter, Prop, Room, Shadow, scene } from '#art';

const timber = '#a9744a';
const stone = '#b9aa9c';
const night = '#2c3a72';

export const place = {
  wall: {
    colour: '#efd3a4',
    motif: 'stripes',
    motifColour: '#e6c28a',
    dado: { kind: 'boards', colour: '#c08a58', height: 0.34 },
  },
  floor: { kind: 'planks', colour: '#a86f47' },
  skirting: '#8d5d3b',
} as const;

const ROOF = 126;
const boards = [-145, -90, -35, 20, 75];

/** From below: boards on rafters, and a hole with the night in it. */
const Roof = () => (
  <g>
    <rect y="-145" width="750" height={ROOF + 145} fill={darker(timber, 0.2)} />
    {boards.map((y, i) => (
      <g>
        <rect y={y} width="750" height="48" fill={darker(timber, i % 2 ? 0.06 : 0.14)} />
        <rect y={y} width="750" height="5" fill={lighter(timber, 0.16)} />
        <path
          d={`M${60 + i * 90} ${y + 22}h120M${420 - i * 60} ${y + 32}h150`}
          stroke={darker(timber, 0.28)}
          stroke-width="4"
          stroke-linecap="round"
        />
      </g>
    ))}
    <g transform="translate(375 58)">
      <Hole />
    </g>
    {[92, 622].map(x => (
      <g>
        <rect x={x} y="-145" width="38" height={ROOF + 145} fill={darker(timber, 0.42)} />
        <rect x={x} y="-145" width="29" height={ROOF + 145} fill={darker(timber, 0.3)} />
      </g>
    ))}
    <rect y={ROOF} width="750" height="44" fill={darker(timber, 0.46)} />
    <rect y={ROOF} width="750" height="34" fill={darker(timber, 0.16)} />
    <rect y={ROOF} width="750" height="7" fill={lighter(timber, 0.22)} />
  </g>
);

export const Hole = () => (
  <g>
    <path
      d="M-128-18l34-44 30 14 36-34 34 22 44-18 26 34 44 10-12 34 20 34-42 12-18 26-46-10-38 12-34-18-44 8-14-30-30-20z"
      fill={darker(timber, 0.5)}
    />
    <path
      d="M-110-16l24-30 30 14 34-30 32 20 44-14 20 28 36 12-12 26 14 26-36 8-18 20-42-10-36 12-34-16-40 6-8-24z"
      fill={night}
    />
    <circle cx="52" cy="-18" r="18" fill="#fff2c4" />
    <circle cx="60" cy="-23" r="15" fill={night} />
    <path
      d="M-106 14q26-12 40 0 22-8 36 6 24-6 40 4 22-10 38 0 22-8 44 2l-18 24-44-10-36 12-34-16-40 6z"
      fill="#f4f9ff"
    />
  </g>
);

/** One pane is gone. */
const Window = () => (
  <g transform="translate(128 306)">
    <rect x="-98" y="-112" width="196" height="232" rx="8" fill="#3b2318" opacity=".25" />
    <rect x="-100" y="-116" width="200" height="230" rx="8" fill={darker(timber, 0.32)} />
    <rect x="-86" y="-102" width="172" height="200" fill={night} />
    <path d="M-86 60q40-46 84-20 46-34 88 8v50H-86z" fill="#5b6fae" />
    <path d="M-86 78q50-24 90-6 44-14 82 4v22H-86z" fill="#dfeaf8" />
    <path d="M-80-96h76v94h-76zM4 4h76v92H4zM-80 4h76v92h-76z" fill="#bfe0f7" opacity=".3" />
    <path d="M-70-30l40-56M-58-18l30-42M16 70l34-46" stroke="#fff" stroke-width="6" opacity=".5" />
    <path d="M4-96h30l-18 30L4-52zM80-96v40L60-74zM80-2H52l18-22 10-6zM4-2v-26l14 12z" fill="#cfe8f8" opacity=".85" />
    <path d="M-100-6H100M0-116V114" stroke={darker(timber, 0.4)} stroke-width="13" />
    <path d="M-100-9H100M-3-116V114" stroke={timber} stroke-width="9" />
    <rect x="-100" y="-116" width="200" height="230" rx="8" fill="none" stroke={timber} stroke-width="12" />
    <rect x="-114" y="104" width="228" height="24" rx="6" fill={darker(timber, 0.34)} />
    <rect x="-114" y="104" width="228" height="17" rx="6" fill={lighter(timber, 0.14)} />
    <path d="M-104 108q8-26 40-22 22-18 52-4 34-12 60 4 36-2 46 22z" fill="#f4f9ff" />
  </g>
);

const Stones = () => (
  <g fill={darker(stone, 0.14)}>
    {[
      [8, 60, 50],
      [8, 116, 34],
      [8, 176, 48],
      [8, 236, 36],
      [222, 76, 46],
      [232, 138, 36],
      [220, 194, 48],
      [234, 246, 34],
    ].map(([x, y, width]) => (
      <rect x={x} y={y} width={width} height="34" rx="9" />
    ))}
  </g>
);

/** Nothing burns in it yet. */
const Fireplace = () => (
  <g transform="translate(478 316)">
    <path d="M36-174h208v200H36z" fill={darker(stone, 0.08)} />
    <path d="M36-174h16v200H36z" fill={lighter(stone, 0.2)} />
    <g fill={darker(stone, 0.2)}>
      <rect x="66" y="-140" width="56" height="30" rx="8" />
      <rect x="160" y="-116" width="62" height="30" rx="8" />
      <rect x="84" y="-70" width="70" height="30" rx="8" />
      <rect x="176" y="-40" width="50" height="30" rx="8" />
    </g>
    <Shadow at={[140, 296]} radius={170} />
    <rect x="0" y="24" width="280" height="270" rx="6" fill={stone} />
    <Stones />
    <path d="M54 294V150q0-66 86-66t86 66v144z" fill={darker(stone, 0.46)} />
    <path d="M66 294V154q0-56 74-56t74 56v140z" fill="#3a2a38" />
    <path d="M80 292l100-24M84 268l108 22" stroke="#7a4d33" stroke-width="20" stroke-linecap="round" />
    <path d="M82 288l94-23M88 266l98 18" stroke="#9c6743" stroke-width="8" stroke-linecap="round" />
    <rect x="-16" y="0" width="312" height="36" rx="9" fill={darker(timber, 0.36)} />
    <rect x="-16" y="0" width="312" height="26" rx="9" fill={timber} />
    <rect x="-10" y="3" width="300" height="6" rx="3" fill={lighter(timber, 0.3)} />
  </g>
);

const Icicles = ({ at: [x, y], lengths }: { at: [number, number]; lengths: number[] }) => (
  <g transform={`translate(${x} ${y})`}>
    {lengths.map((length, i) => (
      <g transform={`translate(${i * 17} 0)`}>
        <path d={`M-9 0H9L0 ${length}z`} fill="#cfe8fb" />
        <path d={`M-4 4l3 ${length * 0.5}`} stroke="#fff" stroke-width="4" stroke-linecap="round" />
      </g>
    ))}
  </g>
);

const Rug = () => (
  <g transform="translate(372 838)">
    <ellipse cy="8" rx="182" ry="54" fill="#3b1d24" opacity=".25" />
    <ellipse rx="180" ry="52" fill="#a8434a" />
    <ellipse rx="150" ry="40" fill="none" stroke="#f0c072" stroke-width="8" stroke-dasharray="18 12" />
  </g>
);

export const room = scene(
  <Room place={place}>
    <Roof />
    <Icicles at={[18, 168]} lengths={[30, 46, 24]} />
    <Icicles at={[262, 168]} lengths={[38, 24, 52, 34, 60, 28, 44, 56, 30, 40]} />
    <Window />
    <Fireplace />
    <Prop art="framed-picture" at={[556, 286]} size={64} />
    <Prop art="potted-plant" at={[694, 276]} size={80} />
    <Rug />
  </Room>,
);
