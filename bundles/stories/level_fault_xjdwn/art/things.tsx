/** What there is to find in her room. */
import { Card, Cropped, darker, Letters, Person, type Picture, Prop, picture, prop, Shadow } from '#art';
import { husband, wife } from './looks.ts';
import { openDrawer } from './room.tsx';

const stars = [
  [34, 32, 9],
  [84, 22, 6],
  [128, 44, 10],
  [60, 64, 5],
  [162, 22, 5],
] as const;

/** Of the sky, he says; below it lies the sea. */
const starry = picture(
  206,
  150,
  <g>
    <rect width="206" height="150" rx="6" fill="#d9a441" />
    <rect x="6" y="6" width="194" height="138" rx="4" fill="#f4cf6b" />
    <g transform="translate(14 14)">
      <rect width="178" height="122" fill="#24407e" />
      <path d="M0 46q40-34 82-8t96-14v18q-50 30-96 12T0 66z" fill="#3c66b5" />
      <path d="M0 70q50-22 92-2t86-12v14q-44 22-86 10T0 86z" fill="#5b8bd0" opacity=".8" />
      {stars.map(([x, y, r]) => (
        <g>
          <circle cx={x} cy={y} r={r * 1.7} fill="#ffe9a0" opacity=".35" />
          <circle cx={x} cy={y} r={r} fill="#fff1b8" />
        </g>
      ))}
      <path d="M0 94q22-8 45 0t45 0 45 0 43 0v28H0z" fill="#17305f" />
      <path d="M112 92l-8-14h30l-6 14zM118 76V58l14 18z" fill="#f7efe0" />
    </g>
  </g>,
);

const inDrawer = (thing: Picture) =>
  picture(
    172,
    140,
    <g transform="translate(6 32)">
      <g>{openDrawer}</g>
      <g transform={`translate(${80 - thing.width / 2} -30)`}>{thing.drawing}</g>
      <path d="M-6 44h172v12H-6z" fill="#d79c72" />
    </g>,
  );

const tickets = picture(
  110,
  84,
  <g>
    <Prop art="ticket" at={[46, 44]} size={78} turn={-14} />
    <Prop art="ticket" at={[66, 42]} size={78} turn={10} />
  </g>,
);

const marriage = picture(
  84,
  84,
  <g transform="rotate(-6 42 42)">
    <rect x="6" y="8" width="72" height="92" rx="5" fill="#b92433" />
    <rect x="6" y="8" width="68" height="92" rx="5" fill="#dd3b45" />
    <Letters at={[40, 34]} size={21} fill="#ffe08a">
      结婚证
    </Letters>
    <circle cx="40" cy="66" r="11" fill="none" stroke="#ffe08a" stroke-width="4" />
  </g>,
);

const threat = picture(
  150,
  96,
  <g>
    <path d="M6 22l132-16 8 66-134 18z" fill="#2a1020" opacity=".16" />
    <path d="M4 16L136 2l8 66L10 84z" fill="#fbf3df" />
    <path d="M70 9l8 66" stroke="#e2d4b4" stroke-width="3" />
    <Letters at={[74, 42]} size={46} fill="#d3262e" turn={-7}>
      还钱！
    </Letters>
  </g>,
);

const report = picture(
  96,
  110,
  <g transform="rotate(7 48 55)">
    <rect x="12" y="6" width="74" height="98" rx="4" fill="#ffffff" />
    <rect x="12" y="6" width="74" height="22" rx="4" fill="#f58bb0" />
    <Letters at={[49, 17]} size={16} fill="#ffffff">
      孕检报告
    </Letters>
    <circle cx="49" cy="54" r="19" fill="#2f3a55" />
    <ellipse cx="48" cy="56" rx="8" ry="6" fill="#dfe7f5" />
    <circle cx="56" cy="49" r="5" fill="#dfe7f5" />
    <path d="M22 84h54M22 94h38" stroke="#c9bfd4" stroke-width="5" />
  </g>,
);

const handbag = picture(
  150,
  150,
  <g>
    <Shadow at={[72, 146]} radius={64} height={26} />
    <g transform="translate(40 0)">{report.drawing}</g>
    <Prop art="handbag" at={[72, 98]} size={112} />
  </g>,
);

/** Pictures that were taken from behind a tree. */
const Snapshot = ({ x, turn, children }: { x: number; turn: number; children: Picture['drawing'] }) => (
  <g transform={`translate(${x} 0) rotate(${turn})`}>
    <Card at={[-46, -56]} size={[88, 104]} fill="#ffffff" />
    <rect x="-38" y="-48" width="72" height="72" fill="#a9d3c2" />
    {children}
  </g>
);

const album = picture(
  160,
  130,
  <g>
    <Shadow at={[80, 114]} radius={86} height={30} />
    <path d="M8 52h144l-10 62H18z" fill={darker('#d98f5a', 0.1)} />
    <path d="M8 52h144l6 14H2z" fill="#e8aa76" />
    <g transform="translate(52 52) scale(.7)">
      <Snapshot x={0} turn={-12}>
        <Person look={wife} does={['walk']} height={84} at={[0, 22]} shadow={false} />
      </Snapshot>
      <Snapshot x={74} turn={9}>
        <Person look={wife} does={['drink']} height={84} at={[0, 22]} shadow={false} />
      </Snapshot>
    </g>
    <path d="M2 66h156l-14 48H16z" fill="#e0985f" />
    <path d="M68 84c-8-12 10-16 12-4 2-12 20-8 12 4l-12 14z" fill="#ee5f5b" />
  </g>,
);

/** Somebody has read as far as the bookmark. */
const novel = picture(
  120,
  104,
  <g transform="rotate(-10 60 52)">
    <Card at={[14, 14]} size={[92, 74]} radius={5} fill="#f4ead4" />
    <rect x="12" y="10" width="92" height="74" rx="5" fill="#3a4474" />
    <path d="M22 10v74" stroke="#2a3157" stroke-width="5" />
    <Letters at={[65, 32]} size={15} fill="#ffe08a">
      转盘上的酒
    </Letters>
    <path d="M54 46h20q0 16-8 18v10h6v4H56v-4h6V64q-8-2-8-18z" fill="#ee5f5b" />
    <path d="M84 76h12v26l-6-7-6 7z" fill="#f58bb0" />
  </g>,
);

/** On her arm. What lies under it she does not show. */
const plaster = picture(
  62,
  32,
  <g transform="rotate(-14 31 16)">
    <rect x="3" y="6" width="56" height="21" rx="10" fill="#e2a977" />
    <rect x="3" y="5" width="56" height="20" rx="10" fill="#f7cfa2" />
    <rect x="20" y="6" width="22" height="18" fill="#fff1de" />
  </g>,
);

const phone = (colour: string, sign: string) =>
  picture(
    74,
    104,
    <g transform="rotate(-9 37 52)">
      <rect x="11" y="4" width="54" height="98" rx="11" fill="#232a3d" />
      <rect x="15" y="10" width="46" height="84" rx="7" fill={colour} />
      <Letters at={[38, 52]} size={38} fill="#ffffff">
        {sign}
      </Letters>
    </g>,
  );

const dinner = picture(
  110,
  100,
  <g>
    <Prop art="fork-and-knife-with-plate" at={[52, 66]} size={96} />
    <Prop art="candle" at={[52, 38]} size={72} />
    <Prop art="red-heart" at={[88, 22]} size={30} />
  </g>,
);

/** Their shared journey, as it hangs there now. */
const weddingPhoto = picture(
  104,
  124,
  <g>
    <rect width="104" height="124" rx="5" fill="#ffffff" />
    <rect x="8" y="8" width="88" height="108" fill="#f7b8c4" />
    <Cropped at={[8, 8]} size={[88, 108]}>
      <Person look={husband} does={['stand', 'happy']} height={150} at={[34, 176]} shadow={false} />
      <Person look={wife} does={['stand', 'happy']} height={140} at={[68, 176]} shadow={false} />
    </Cropped>
  </g>,
);

export const things = {
  'image/starry': starry,
  'image/drawer-tickets': inDrawer(tickets),
  'image/drawer-marriage': inDrawer(marriage),
  'image/threat': threat,
  'image/handbag': handbag,
  'image/album': album,
  'image/novel': novel,
  'image/plaster': plaster,
  'image/his-phone': phone('#e2474b', '债'),
  'image/her-phone': phone('#5cc46a', '聊'),
  'image/wedding-photo': weddingPhoto,
} satisfies Record<string, Picture>;

/** In the order of the clues. */
export const clueIcons: Picture[] = [
  report,
  things['image/his-phone'],
  threat,
  starry,
  tickets,
  things['image/her-phone'],
  marriage,
  plaster,
  album,
  prop('laptop'),
  novel,
  dinner,
];
