/** A room made ready for a wedding night. What can change lies over it: see things.tsx. */
import { darker, Glow, lighter, Prop, Room, Shadow, scene } from '#art';
import { pane, places } from './plan.ts';

const wood = '#8c4632';
const gold = '#f2bd4e';

const style = {
  wall: {
    colour: '#c9404b',
    motif: 'damask',
    motifColour: '#d75a5c',
    dado: { kind: 'panels', colour: '#8f4034', height: 0.24 },
  },
  floor: { kind: 'planks', colour: '#d08a55' },
  skirting: '#f0b45a',
} as const;

const Window = () => {
  const { width, height } = pane;
  return (
    <g transform={`translate(${places.window[0] - width / 2} ${places.window[1] - height / 2})`}>
      <defs>
        <linearGradient id="dusk" x2="0" y2="1">
          <stop stop-color="#2b2a6b" />
          <stop offset="1" stop-color="#7d5cb8" />
        </linearGradient>
      </defs>
      <rect x="-12" y="-12" width={width + 24} height={height + 24} rx="8" fill={darker(gold, 0.3)} />
      <rect x="-12" y="-14" width={width + 24} height={height + 22} rx="8" fill={gold} />
      <rect width={width} height={height} fill="url(#dusk)" />
      <circle cx="104" cy="44" r="20" fill="#fff3bf" />
      <circle cx="96" cy="38" r="18" fill="#37327a" />
      {[
        [60, 28],
        [76, 84],
        [122, 96],
        [52, 66],
      ].map(([x, y]) => (
        <circle cx={x} cy={y} r="2.6" fill="#fff" />
      ))}
      <path d={`M0 ${height}v-34q24-22 46-6 20-30 48-8 26-18 56 2v46z`} fill="#2f2a63" />
      <rect x="-20" y={height + 4} width={width + 40} height="16" rx="5" fill={lighter(gold, 0.3)} />
    </g>
  );
};

/** Down to the floor: somebody could stand behind it. */
const Curtain = ({ x, width }: { x: number; width: number }) => {
  const fold = width / 4;
  return (
    <g transform={`translate(${x} 62)`}>
      <path d={`M4 0h${width - 8}l8 448H0z`} fill="#e79a3c" />
      {[0, 1, 2, 3].map(i => (
        <g>
          <path d={`M${i * fold + fold * 0.55} 0h${fold * 0.4}v448h${-fold * 0.5}z`} fill="#c87829" />
          <path d={`M${i * fold + 4} 0h${fold * 0.24}l-3 448h${-fold * 0.1}z`} fill="#f8c46e" />
        </g>
      ))}
      <path d={`M0 420h${width}v28H0z`} fill="#b3283a" opacity=".85" />
    </g>
  );
};

const Curtains = () => (
  <g>
    <Curtain x={12} width={76} />
    <Curtain x={184} width={42} />
    <rect x="2" y="52" width="232" height="14" rx="7" fill={wood} />
  </g>
);

const Post = ({ x }: { x: number }) => (
  <g>
    <rect x={x} y="70" width="18" height="546" rx="5" fill={darker(wood, 0.25)} />
    <rect x={x} y="70" width="12" height="546" rx="5" fill={wood} />
    {[150, 430, 560].map(y => (
      <rect x={x - 4} y={y} width="26" height="12" rx="6" fill={gold} />
    ))}
  </g>
);

/** With a roof, as it should be. */
const Bed = () => (
  <g>
    <Shadow at={[410, 614]} radius={192} height={46} opacity={0.4} />
    <rect x="256" y="90" width="308" height="370" fill="#e7b566" />
    <rect x="266" y="90" width="288" height="360" fill="#fbe2b0" />
    <rect x="256" y="336" width="308" height="110" rx="14" fill={darker(wood, 0.1)} />
    <rect x="266" y="346" width="288" height="90" rx="10" fill={lighter(wood, 0.16)} />
    <rect x="262" y="548" width="296" height="62" fill="#35121c" />
    <Prop art="pillow" at={[338, 418]} size={[124, 80]} colour="#ff9fb0" />
    <Prop art="pillow" at={[482, 418]} size={[124, 80]} colour="#ff9fb0" />
    <path d="M254 454q156-22 312 0v82q-156 20-312 0z" fill="#1f7f78" />
    <path d="M254 454q156-22 312 0v66q-156 20-312 0z" fill="#36a99b" />
    <path d="M254 454q156-22 312 0v20q-156-22-312 0z" fill="#ffd9de" />
    {[286, 342, 398, 454, 510].map((x, i) => (
      <path
        d={`M${x + 14} ${488 + (i % 2) * 8}l12 13-12 13-12-13z`}
        fill="none"
        stroke={gold}
        stroke-width="4"
        stroke-linejoin="round"
      />
    ))}
    <rect x="250" y="534" width="320" height="22" rx="6" fill={darker(wood, 0.15)} />
    <rect x="250" y="534" width="320" height="15" rx="6" fill={lighter(wood, 0.12)} />
    <Post x={244} />
    <Post x={558} />
    <path d={`M246 78h328v36${'q-20 34-41 0'.repeat(8)}z`} fill="#a32136" />
    <path d={`M246 78h328v26${'q-20 34-41 0'.repeat(8)}z`} fill="#ee5a5f" />
    <rect x="230" y="56" width="360" height="28" rx="8" fill={darker(wood, 0.2)} />
    <rect x="230" y="54" width="360" height="21" rx="8" fill={lighter(wood, 0.14)} />
  </g>
);

const Candle = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 712)`}>
    <Glow at={[0, -76]} radius={54} colour="#ffe08a" strength={0.8} />
    <path d="M-18 0h36l-6-10h-24z" fill={gold} />
    <rect x="-9" y="-58" width="18" height="50" rx="4" fill="#d92f42" />
    <rect x="-9" y="-58" width="6" height="50" rx="3" fill="#ff7a78" />
    <path d="M0-90q17 21 0 34-17-13 0-34z" fill="#ff9d2e" />
    <path d="M0-76q8 11 0 19-8-8 0-19z" fill="#fff2a8" />
  </g>
);

/** Dates, peanuts and candles for luck. */
const Table = () => (
  <g>
    <Shadow at={[126, 862]} radius={124} height={40} opacity={0.34} />
    <path d="M38 730h18l-4 132H42zM196 730h18l-4 132h-10z" fill={darker(wood, 0.2)} />
    <path d={`M14 712h224l10 80${'q-20 24-41 0'.repeat(6)}z`} fill="#b3263a" />
    <path d="M14 712h224l3 22H11z" fill="#f2bd4e" />
    <ellipse cx="126" cy="712" rx="118" ry="17" fill="#e94f58" />
    <Candle x={122} />
    <Candle x={206} />
  </g>
);

const Rug = () => (
  <g transform="translate(416 790)">
    <ellipse rx="176" ry="74" fill="#8f1f33" />
    <ellipse cy="-4" rx="176" ry="74" fill="#d83f4d" />
    <ellipse cy="-4" rx="156" ry="62" fill="none" stroke={gold} stroke-width="7" />
    <ellipse cy="-4" rx="96" ry="36" fill="#f6cf7b" />
  </g>
);

const Mirror = () => (
  <g transform={`translate(${places.mirror[0]} ${places.mirror[1]})`}>
    <Shadow at={[0, -2]} radius={76} height={28} opacity={0.36} />
    <path d="M-62-4L-46-120M62-4L46-120" stroke={darker(wood, 0.15)} stroke-width="13" stroke-linecap="round" />
    <path d="M-54-60H54" stroke={wood} stroke-width="10" />
    <ellipse cy="-160" rx="80" ry="122" fill={darker(gold, 0.28)} />
    <ellipse cy="-164" rx="80" ry="122" fill={gold} />
    <circle cy="-288" r="13" fill={lighter(gold, 0.3)} />
  </g>
);

export const room = scene(
  <Room place={style} horizon={0.53}>
    <Glow at={[410, 250]} radius={380} colour="#ffd98a" strength={0.5} />
    <Window />
    <Curtains />
    <Shadow at={[places.wardrobe[0], places.wardrobe[1]]} radius={88} height={26} opacity={0.36} />
    <Prop art="wardrobe" at={[668, 392]} size={[170, 262]} colour="#a5573c" />
    <Bed />
    <Rug />
    <Prop art="slippers" at={[428, 718]} size={78} />
    <Table />
    <Mirror />
    <Prop art="wrapped-gift" stands={places.gift} size={96} />
  </Room>,
);
