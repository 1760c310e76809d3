/** A clearing, a river, and the way out of the wood: drawn by day, the night comes from their lights. */
import { Country, darker, Glow, Letters, lighter, type Picture, Prop, picture, Shadow, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';

const canvas = '#f08a4a';
const wood = '#9a6a44';

export const Tent = ({
  at: [x, y],
  scale = 1,
  children,
}: {
  at: readonly [number, number];
  scale?: number;
  children?: Child;
}) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <Shadow at={[0, 0]} radius={180} height={26} />
    <path d="M-180 0L0-250 180 0z" fill={darker(canvas, 0.15)} />
    <path d="M-180 0L0-250 60 0z" fill={canvas} />
    <path d="M-96 0L-20-190 44 0z" fill="#ffe7ae" />
    {children}
    <path d="M-20-190L-96 0h-24zM-20-190L44 0h20z" fill={lighter(canvas, 0.3)} />
    <path d="M0-250v-22" stroke={wood} stroke-width="9" stroke-linecap="round" />
  </g>
);

/** Where no light of the scene makes it dark. */
export const Fir = ({ stands, size }: { stands: readonly [number, number]; size: number }) => (
  <Prop art="evergreen-tree" stands={stands} size={size} tint="#16284a" tinted={0.5} />
);

const Board = ({ at: [x, y], lines }: { at: readonly [number, number]; lines: readonly string[] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 0]} radius={50} />
    <path d="M0 0v-110" stroke={darker(wood, 0.25)} stroke-width="15" stroke-linecap="round" />
    <rect x="-82" y="-190" width="164" height="100" rx="9" fill={darker(wood, 0.2)} />
    <rect x="-76" y="-184" width="152" height="88" rx="6" fill="#f3dcae" />
    {lines.map((line, index) => (
      <Letters at={[0, -160 + index * 40]} size={30} fill="#8a3a2c">
        {line}
      </Letters>
    ))}
  </g>
);

/** By the river. */
const warning = ['它会学人', '没有影子'] as const;
export const board: Picture = picture(170, 210, <Board at={[85, 200]} lines={warning} />);

export const hills: Picture = scene(
  <Country weather="night" horizon={0.62}>
    <Glow at={[420, 700]} radius={190} />
    <Tent at={[420, 740]} scale={0.42} />
    <Fir stands={[250, 800]} size={260} />
    <Fir stands={[640, 830]} size={300} />
    <Fir stands={[90, 880]} size={340} />
  </Country>,
);

export const clearing: Picture = scene(
  <Country horizon={0.5}>
    <Prop art="evergreen-tree" stands={[40, 560]} size={330} />
    <Prop art="evergreen-tree" stands={[420, 530]} size={250} />
    <Prop art="evergreen-tree" stands={[700, 580]} size={340} />
    <Tent at={[200, 640]} />
    <Board at={[456, 650]} lines={['夜里有歌声', '千万别去']} />
  </Country>,
);

export const river: Picture = scene(
  <Country horizon={0.42}>
    <path d="M0 500q180-40 380 0t370-10v180q-190 34-370 6t-380 12z" fill="#5fa8d8" />
    <path
      d="M0 520q180-40 380 0t370-10M80 600q40-16 90 0M330 590q50-16 110 0M590 610q40-14 90 0"
      fill="none"
      stroke="#c9ecff"
      stroke-width="8"
      stroke-linecap="round"
    />
    <Prop art="deciduous-tree" stands={[70, 690]} size={400} />
    <Prop art="evergreen-tree" stands={[300, 470]} size={170} />
    <Prop art="evergreen-tree" stands={[660, 460]} size={190} />
    <Board at={[644, 760]} lines={warning} />
  </Country>,
);

export const path: Picture = scene(
  <Country horizon={0.42}>
    <path d="M250 1080Q300 760 470 620T560 410h44Q560 560 560 660T520 1080z" fill="#d8b98a" />
    <Prop art="evergreen-tree" stands={[110, 620]} size={330} />
    <Prop art="evergreen-tree" stands={[300, 500]} size={200} />
    <Prop art="evergreen-tree" stands={[700, 760]} size={360} />
  </Country>,
);

/** It came from here to there, between two banks. */
export const bridge: Picture = picture(
  300,
  170,
  <g>
    <path
      d="M10 40v120M70 44v100M240 44v100M290 40v120"
      stroke={darker(wood, 0.2)}
      stroke-width="13"
      stroke-linecap="round"
    />
    <path d="M0 84h92l14 12-18 8 10 12H0zM300 84h-70l-10 14 14 6-8 12h74z" fill={wood} />
    <path d="M10 50q40 20 80 10M290 50q-30 18-60 8" fill="none" stroke="#e8c98a" stroke-width="7" />
    <path d="M120 140l34-12 8 14-34 12z" fill={darker(wood, 0.1)} />
  </g>,
);

export const mark: Picture = picture(
  80,
  80,
  <path d="M14 14l52 52M66 14L14 66" stroke="#ffffff" stroke-width="13" stroke-linecap="round" />,
);

const Sole = ({ x, y, turn = 0 }: { x: number; y: number; turn?: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`} fill="#4a3a30">
    <ellipse rx="8" ry="13" />
    <ellipse cy="19" rx="6" ry="6" />
  </g>
);

export const footprints = (rows: number): Picture =>
  picture(
    8 + rows * 36,
    130,
    <g opacity=".75">
      {Array.from({ length: rows * 3 }, (_, i) => (
        <Sole x={18 + Math.floor(i / 3) * 36 + (i % 2) * 8} y={18 + (i % 3) * 38} turn={8} />
      ))}
    </g>,
  );

export const cups: Picture = picture(
  230,
  90,
  <g>
    <Shadow at={[115, 78]} radius={108} />
    {['#ee5f5b', '#4f9fd6', '#ffc23c', '#c08af0', '#ff9fc6'].map((colour, i) => (
      <g transform={`translate(${26 + i * 44} ${46 + (i % 2) * 10})`}>
        <path d="M-16-22h32l-4 42h-24z" fill={colour} />
        <ellipse cy="-22" rx="16" ry="5" fill={darker(colour, 0.3)} />
        <path d="M16-12q14 2 10 14t-14 8" fill="none" stroke={colour} stroke-width="5" />
      </g>
    ))}
  </g>,
);

/** Somebody sits in the tent. */
export const inTent: Picture = picture(
  110,
  140,
  <g fill="#5a3a4c" opacity=".8">
    <circle cx="55" cy="40" r="30" />
    <path d="M24 34l-4-14 12 2 2-14 12 8 8-14 10 12 12-8 2 14 12 0-4 14z" />
    <path d="M6 140q4-70 49-70t49 70z" />
  </g>,
);

export const eyes: Picture = picture(
  130,
  100,
  <g>
    <path d="M4 96q-4-50 30-58 4-34 36-30 34-2 34 32 28 8 22 56z" fill="#2f5a44" />
    {[44, 84].map(x => (
      <g>
        <ellipse cx={x} cy="58" rx="15" ry="17" fill="#ffe86a" />
        <ellipse cx={x} cy="60" rx="5" ry="12" fill="#2a1c30" />
      </g>
    ))}
  </g>,
);

export const radio: Picture = picture(
  130,
  110,
  <g>
    <Shadow at={[65, 100]} radius={58} />
    <path d="M100 34L118 2" stroke="#8b93a6" stroke-width="6" stroke-linecap="round" />
    <rect x="6" y="30" width="118" height="70" rx="12" fill="#c9463c" />
    <circle cx="40" cy="65" r="24" fill="#3a2a2c" />
    <path d="M26 56h28M24 65h32M26 74h28" stroke="#a8a0a4" stroke-width="4" />
    <rect x="74" y="44" width="40" height="16" rx="4" fill="#ffe9a8" />
    <circle cx="84" cy="80" r="8" fill="#ffe9a8" />
    <circle cx="106" cy="80" r="8" fill="#ffe9a8" />
  </g>,
);

export const torch: Picture = picture(
  170,
  80,
  <g>
    <path d="M70 40L166 2v76z" fill="#fff3b0" opacity=".7" />
    <g transform="rotate(-4 40 40)">
      <rect x="4" y="28" width="46" height="24" rx="8" fill="#3f4a66" />
      <path d="M48 24l24-8v48l-24-8z" fill="#ee5f5b" />
      <ellipse cx="73" cy="40" rx="6" ry="24" fill="#fffbe0" />
    </g>
  </g>,
);

export const box: Picture = picture(
  140,
  120,
  <g>
    <rect x="6" y="24" width="128" height="92" rx="8" fill={darker(wood, 0.15)} />
    <rect x="6" y="24" width="128" height="82" rx="8" fill={wood} />
    <path d="M6 52h128M6 80h128M36 24v82M104 24v82" stroke={darker(wood, 0.3)} stroke-width="5" />
    <path d="M50 24q20-30 40 0" fill="none" stroke="#e8c98a" stroke-width="8" />
  </g>,
);

export const walkie: Picture = picture(
  80,
  120,
  <g>
    <path d="M22 40V6" stroke="#2f3444" stroke-width="10" stroke-linecap="round" />
    <rect x="10" y="34" width="60" height="82" rx="10" fill="#ffc23c" />
    <rect x="20" y="44" width="40" height="24" rx="4" fill="#bff0d0" />
    <path d="M22 80h36M22 90h36M22 100h36" stroke="#8a5c1c" stroke-width="5" />
  </g>,
);

const Badge = ({ number }: { number: string }) => (
  <g>
    <rect width="84" height="46" rx="10" fill="#ffffff" />
    <Letters at={[42, 24]} size={36} fill="#d8434f">
      {number}
    </Letters>
  </g>
);
export const badge = picture(84, 46, <Badge number="302" />);
export const wrongBadge = picture(84, 46, <Badge number="203" />);

/** What he is as soon as it gets light. */
export const Tree = () => (
  <g>
    <Shadow at={[130, 290]} radius={90} />
    <path d="M96 290q18-90-2-170h66q-18 90 10 170z" fill={darker(wood, 0.2)} />
    <path d="M108 290q12-90-4-170h40q-12 90 8 170z" fill={wood} />
    <path d="M20 130Q0 60 70 50 90-6 150 20q70-10 70 50 40 40-4 80-40 20-86 6-70 20-110-26z" fill="#4f8f52" />
    <path
      d="M106 170q10 14 20 0M136 170q10 14 20 0M112 200q18 16 40 0"
      fill="none"
      stroke="#3a241c"
      stroke-width="7"
      stroke-linecap="round"
    />
    <g transform="translate(88 222)">
      <Badge number="203" />
    </g>
  </g>
);
export const tree: Picture = picture(260, 310, <Tree />);
