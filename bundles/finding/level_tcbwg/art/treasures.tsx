/** What was taken from her family, each as it is when nobody misuses it. */
import { darker, Letters, lighter, type Picture, Prop, picture } from '#art';

const jade = '#6fcb9b';
const cobalt = '#2f5fb8';
const gold = '#f5c23f';
const clay = '#bd8a5c';

const cup = picture(
  104,
  82,
  <g>
    <path
      d="M18 26Q-2 24 6 40q6 12 20 12M86 26q20-2 12 14-6 12-20 12"
      fill="none"
      stroke={darker(jade, 0.16)}
      stroke-width="8"
      stroke-linecap="round"
    />
    <path d="M38 68h28l7 13H31z" fill={darker(jade, 0.22)} />
    <path d="M12 18h80q0 46-28 52H40Q12 64 12 18z" fill={jade} />
    <path d="M72 18h20q0 46-28 52H54q18-16 18-52z" fill={darker(jade, 0.16)} />
    <path d="M24 32q2 22 14 30" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
    <ellipse cx="52" cy="18" rx="40" ry="11" fill={lighter(jade, 0.45)} />
    <ellipse cx="52" cy="20" rx="32" ry="7" fill="#a9652c" />
  </g>,
);

const celadon = '#a9dcc6';
const jadeVase = picture(
  84,
  118,
  <g>
    <path d="M26 6h32l-4 26q26 14 26 44 0 26-20 42H24Q4 102 4 76q0-30 26-44z" fill={celadon} />
    <path d="M46 6h12l-4 26q26 14 26 44 0 26-20 42H48q18-18 18-44 0-26-20-42z" fill={darker(celadon, 0.16)} />
    <path d="M20 52Q10 68 16 90" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".7" />
    <path d="M30 32h24" stroke={gold} stroke-width="6" />
    <path d="M22 112h40" stroke={gold} stroke-width="7" stroke-linecap="round" />
    <ellipse cx="42" cy="7" rx="18" ry="6" fill={darker(celadon, 0.4)} />
    <circle cx="40" cy="76" r="13" fill="none" stroke={darker(celadon, 0.22)} stroke-width="5" />
    <path d="M40 63q14 8 0 26" fill="none" stroke={darker(celadon, 0.22)} stroke-width="5" />
  </g>,
);

/** Blue waves on white. */
const Waves = ({ y, from, to }: { y: number; from: number; to: number }) => (
  <g fill="none" stroke={cobalt} stroke-width="3.4" stroke-linecap="round">
    {Array.from({ length: Math.floor((to - from) / 17) }, (_, i) => (
      <path d={`M${from + i * 17} ${y}q8-13 16 0M${from + 4 + i * 17} ${y}q4-6 8 0`} />
    ))}
  </g>
);

const bowl = picture(
  124,
  70,
  <g>
    <path d="M42 58h40l4 11H38z" fill="#cfdcf0" />
    <path d="M4 14h116q-4 40-38 48H42Q8 54 4 14z" fill="#fbfdff" />
    <path d="M94 14h26q-4 40-38 48H64q26-12 30-48z" fill="#d3e0f3" />
    <path d="M9 30q53 14 106 0" fill="none" stroke={cobalt} stroke-width="4" />
    <Waves y={50} from={30} to={98} />
    <ellipse cx="62" cy="14" rx="58" ry="12" fill="#fff" stroke={cobalt} stroke-width="3" />
    <ellipse cx="62" cy="16" rx="49" ry="8" fill="#b9cae4" />
  </g>,
);

const bronze = '#8fa35f';
const bell = picture(
  104,
  128,
  <g>
    <path d="M40 18V8q0-6 6-6h12q6 0 6 6v10" fill="none" stroke={darker(bronze, 0.3)} stroke-width="9" />
    <path d="M26 16h52l22 98q-48 24-96 0z" fill={bronze} />
    <path d="M62 16h16l22 98q-16 8-34 11 8-60-4-109z" fill={darker(bronze, 0.2)} />
    <path d="M4 114q48-22 96 0-48 26-96 0z" fill={darker(bronze, 0.42)} />
    <path d="M24 30h56M20 50h64M15 74h74" stroke={gold} stroke-width="5" />
    {[34, 52, 70].map(x => (
      <g fill={lighter(gold, 0.2)}>
        <circle cx={x} cy="40" r="5.5" />
        <circle cx={x} cy="62" r="5.5" />
      </g>
    ))}
    <Letters at={[52, 92]} size={25} fill={lighter(gold, 0.3)}>
      乐
    </Letters>
  </g>,
);

/** A tiger looks out of each toe, so that no harm comes to the child. */
const TigerShoe = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <path d="M6 58Q2 20 20 12h22q18 8 14 46 0 12-25 12T6 58z" fill="#d8352f" />
    <ellipse cx="31" cy="17" rx="15" ry="9" fill="#7c1c22" />
    <circle cx="10" cy="34" r="8" fill="#f59a23" />
    <circle cx="52" cy="34" r="8" fill="#f59a23" />
    <path d="M4 52q0-22 27-22t27 22q0 20-27 20T4 52z" fill="#ffc12e" />
    <path d="M25 34h12M27 39h8M31 33v12" stroke="#5b2a1a" stroke-width="3" stroke-linecap="round" />
    <g fill="#fff">
      <circle cx="20" cy="50" r="7" />
      <circle cx="42" cy="50" r="7" />
    </g>
    <g fill="#2d2320">
      <circle cx="21" cy="51" r="3.6" />
      <circle cx="41" cy="51" r="3.6" />
    </g>
    <path d="M27 58h8l-4 4z" fill="#d8352f" />
    <path d="M22 65q5 3 9-2 4 5 9 2" fill="none" stroke="#5b2a1a" stroke-width="2.6" stroke-linecap="round" />
  </g>
);
const shoes = picture(
  124,
  74,
  <g>
    <TigerShoe x={0} />
    <TigerShoe x={62} />
  </g>,
);

const Phoenix = ({ at: [x, y], flip = 1 }: { at: [number, number]; flip?: number }) => (
  <g transform={`translate(${x} ${y}) scale(${flip} 1)`}>
    <path d="M0 0q-16-6-26-24 16 4 22 10-8-14-4-26 10 8 10 22 4-16 16-22 0 18-8 30z" fill={gold} />
    <path d="M2 0q14-2 18-14l8 4-8 4q-2 12-18 14z" fill={lighter(gold, 0.4)} />
  </g>
);
const crown = picture(
  150,
  112,
  <g>
    <path d="M22 88v18M12 84v16M128 88v18M138 84v16" stroke="#fff4dc" stroke-width="5" stroke-dasharray="5 3" />
    <path d="M16 88Q10 26 75 20t59 68q-59 20-118 0z" fill="#2f7fd0" />
    <path d="M92 22q46 8 42 66-18 6-36 8 10-40-6-74z" fill="#2467b0" />
    <Phoenix at={[75, 40]} />
    <Phoenix at={[38, 58]} />
    <Phoenix at={[112, 58]} flip={-1} />
    <path d="M14 80q61 22 122 0l2 14q-63 22-126 0z" fill={gold} />
    {[30, 52, 75, 98, 120].map((x, i) => (
      <circle cx={x} cy={i % 4 ? (i === 2 ? 96 : 95) : 91} r="6" fill={i % 2 ? '#fff4dc' : '#e23b3b'} />
    ))}
    <circle cx="75" cy="62" r="9" fill="#e23b3b" />
    <circle cx="72" cy="59" r="3" fill="#fff" opacity=".8" />
    <g fill="#fff4dc">
      <circle cx="56" cy="74" r="4" />
      <circle cx="94" cy="74" r="4" />
      <circle cx="54" cy="36" r="4" />
      <circle cx="98" cy="38" r="4" />
    </g>
  </g>,
);

const dark = darker(clay, 0.24);
const light = lighter(clay, 0.22);
/** From the belt upwards; he has kept watch for two thousand years. */
export const WarriorTop = () => (
  <g>
    <path d="M48 10q2-10 14-10t12 12l-6 14H50z" fill={dark} />
    <path d="M34 44q0-28 24-28t24 28v14q0 24-24 24T34 58z" fill={clay} />
    <path d="M32 46q0-34 26-34t26 34l-8-10H40z" fill={dark} />
    <path d="M42 46q6-4 11 0M63 46q6-4 11 0" stroke={darker(clay, 0.55)} stroke-width="4" stroke-linecap="round" />
    <circle cx="48" cy="53" r="3" fill={darker(clay, 0.6)} />
    <circle cx="68" cy="53" r="3" fill={darker(clay, 0.6)} />
    <path d="M46 66q12-7 24 0" fill="none" stroke={darker(clay, 0.55)} stroke-width="4" stroke-linecap="round" />
    <path d="M44 82h28l4 10H40z" fill="#b5483c" />
    <path d="M14 100q4-12 26-12h36q22 0 26 12l10 52-18 6-4-18v16H26v-16l-4 18-18-6z" fill={clay} />
    <path d="M28 92h60v64H28z" fill={dark} />
    {[0, 1, 2, 3].map(row =>
      [0, 1, 2, 3].map(column => (
        <rect x={31 + column * 14} y={96 + row * 15} width="12" height="13" rx="2" fill={row % 2 ? clay : light} />
      )),
    )}
  </g>
);
export const WarriorLegs = () => (
  <g>
    <path d="M24 0h68l8 42H16z" fill={clay} />
    <path d="M64 0h28l8 42H68z" fill={dark} />
    <path d="M22 2h72v9H21z" fill="#b5483c" />
    <path d="M30 42h22v38H30zM64 42h22v38H64z" fill={dark} />
    <path d="M26 76h30v14H22zM60 76h30l4 14H60z" fill={light} />
    <rect x="8" y="88" width="100" height="14" rx="4" fill={darker(clay, 0.4)} />
  </g>
);
const warrior = picture(
  116,
  256,
  <g>
    <g transform="translate(0 154)">
      <WarriorLegs />
    </g>
    <WarriorTop />
  </g>,
);

const Cloud = ({ at: [x, y], colour }: { at: [number, number]; colour: string }) => (
  <g transform={`translate(${x} ${y})`} fill="none" stroke={colour} stroke-width="7" stroke-linecap="round">
    <path d="M0 0q6-16 22-10 6-14 22-6 12-4 16 10M22-10q-8 10 4 14M44-16q10 8 0 16" />
  </g>
);
/** The deer of nine colours, from the wall of a cave. */
const mural = picture(
  200,
  350,
  <g>
    <rect width="200" height="350" fill="#e9be7c" />
    <path d="M0 0h200v26q-100 22-200 0z" fill="#b5483c" />
    <path d="M0 24q100 22 200 0" fill="none" stroke="#2f9c95" stroke-width="8" />
    <circle cx="148" cy="82" r="26" fill="#d8593f" />
    <Cloud at={[14, 86]} colour="#2f9c95" />
    <Cloud at={[118, 136]} colour="#fff2d6" />
    <path
      d="M24 190q40-60 76-26t78-30M20 226q30 26 66 6t96 10"
      fill="none"
      stroke="#2f9c95"
      stroke-width="9"
      stroke-linecap="round"
      opacity=".75"
    />
    <path
      d="M28 208q44-34 80-10t66-24"
      fill="none"
      stroke="#c9432e"
      stroke-width="7"
      stroke-linecap="round"
      opacity=".8"
    />
    <Prop art="deer" at={[100, 206]} size={150} tint="#fff6e2" tinted={0.55} />
    <path d="M0 290q50-28 100 0t100 0v60H0z" fill="#2f9c95" />
    <path d="M0 312q50-28 100 0t100 0v38H0z" fill="#1f7a78" />
    <Prop art="lotus" at={[48, 312]} size={56} />
    <Prop art="lotus" at={[152, 318]} size={46} />
  </g>,
);

const jewels = picture(
  150,
  88,
  <g>
    <Prop art="gold-bars" at={[74, 54]} size={[124, 70]} />
    <Prop art="gem-stone" at={[34, 52]} size={46} turn={-14} />
    <Prop art="ring" at={[78, 26]} size={44} />
    <Prop art="coin" at={[118, 58]} size={40} />
    <Prop art="coin" at={[88, 68]} size={34} />
  </g>,
);

const book = picture(
  92,
  112,
  <g>
    <path d="M10 8h76q6 0 6 6v92q0 6-6 6H10z" fill="#d9c39a" />
    <path d="M10 96h80M10 102h80" stroke="#a98c5c" stroke-width="2" />
    <path d="M4 2h76q6 0 6 6v84q0 6-6 6H4z" fill="#2d4f8f" />
    <path d="M4 2h14v96H4z" fill="#223d72" />
    <path d="M18 2v96M4 20h14M4 40h14M4 60h14M4 80h14" stroke="#f2e6c8" stroke-width="2.6" />
    <rect x="42" y="12" width="30" height="68" rx="2" fill="#fbf1d8" />
    <Letters at={[57, 31]} size={25}>
      古
    </Letters>
    <Letters at={[57, 59]} size={25}>
      籍
    </Letters>
  </g>,
);

const robe = picture(
  146,
  176,
  <g>
    <path d="M50 10L2 58l18 24 24-16-8 104q37 12 74 0L102 66l24 16 18-24L96 10q-23 16-46 0z" fill="#f2b51f" />
    <path d="M96 10l48 48-18 24-24-16 8 104q-12 4-24 5 14-90-4-158z" fill="#d9931a" />
    <path d="M50 10q23 18 46 0L74 60z" fill="#fff1d0" />
    <path d="M50 10l24 52L96 10" fill="none" stroke="#c9332e" stroke-width="8" />
    <path d="M2 58l18 24 8-6L10 50zM144 58l-18 24-8-6 18-26z" fill="#2f6fb0" />
    <path d="M37 154q37 12 72 0l1 16q-37 12-74 0z" fill="#2f6fb0" />
    <path d="M38 156q9-10 18 2 9-10 18 2 9-10 18 0 9-10 17-2" fill="none" stroke="#fff1d0" stroke-width="4" />
    <Prop art="dragon" at={[73, 108]} size={74} tint="#c9332e" tinted={0.72} />
  </g>,
);

const porcelain = picture(
  104,
  166,
  <g>
    <path d="M34 6h36l-4 30q36 18 36 62 0 44-24 64H26Q2 142 2 98q0-44 36-62z" fill="#fbfdff" />
    <path d="M58 6h12l-4 30q36 18 36 62 0 44-24 64H60q26-26 24-64-2-38-26-62z" fill="#d0def2" />
    <path d="M38 36h28M36 28h32" stroke={cobalt} stroke-width="4" />
    <Waves y={62} from={22} to={84} />
    <path d="M26 152h52" stroke={cobalt} stroke-width="6" />
    <path d="M6 82q46 14 92 0M6 132q46 14 92 0" fill="none" stroke={cobalt} stroke-width="4" />
    <g fill="none" stroke={cobalt} stroke-width="5" stroke-linecap="round">
      <path d="M24 116q14-24 28-8t28-6M40 106q-4-12 6-14M62 112q4 10 14 6" />
    </g>
    <ellipse cx="52" cy="7" rx="20" ry="6" fill="#8ba6d4" />
  </g>,
);

/** In the order of their ids. */
export const treasures = {
  cup,
  mural,
  jadeVase,
  bowl,
  bell,
  shoes,
  crown,
  warrior,
  jewels,
  book,
  robe,
  porcelain,
} satisfies Record<string, Picture>;

interface TreasureProps {
  art: keyof typeof treasures;
  /** The middle of its foot. */
  stands: [x: number, y: number];
  scale?: number;
}

export const Treasure = ({ art, stands: [x, y], scale = 1 }: TreasureProps) => {
  const { width, height, drawing } = treasures[art];
  return <g transform={`translate(${x - (width * scale) / 2} ${y - height * scale}) scale(${scale})`}>{drawing}</g>;
};
