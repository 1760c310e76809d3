/** Everything twice: as it was promised, and as it came. */
import { darker, Letters, lighter, type Picture, Prop, type PropName, picture, Shadow } from '#art';
import type { Child } from '#engine/jsx-runtime';

type Point = readonly [x: number, y: number];

// ---- over their heads

const string = (children: Child) => (
  <g>
    <path d="M0 8q130 70 260 10 130 60 260 0 60 40 130 0" fill="none" stroke="#6b4a3a" stroke-width="4" />
    {children}
  </g>
);
const hooks: Point[] = [
  [40, 28],
  [100, 44],
  [160, 46],
  [220, 34],
  [300, 34],
  [360, 46],
  [420, 44],
  [480, 26],
  [560, 24],
  [620, 20],
];
const lights = picture(
  650,
  96,
  string(
    hooks.map(([x, y], i) => (
      <g>
        <circle cx={x} cy={y + 16} r="24" fill="#fff1a8" opacity=".4" />
        <path d={`M${x - 5} ${y}h10v7h-10z`} fill="#6b4a3a" />
        <circle cx={x} cy={y + 17} r="12" fill={['#ffd84f', '#ff9db4', '#8fe0ff'][i % 3]} />
      </g>
    )),
  ),
);
const chillies = picture(
  650,
  96,
  string(
    hooks.map(([x, y], i) => (
      <g>
        <Prop art="hot-pepper" at={[x - 7, y + 20]} size={40} turn={20 + (i % 3) * 12} />
        <Prop art={i % 3 === 1 ? 'garlic' : 'hot-pepper'} at={[x + 9, y + 24]} size={38} turn={(i % 2) * -30} />
      </g>
    )),
  ),
);

const flock = (art: PropName, size: number) =>
  picture(
    190,
    130,
    <g>
      <Prop art={art} at={[46, 78]} size={size} turn={-8} />
      <Prop art={art} at={[112, 40]} size={size * 0.8} />
      <Prop art={art} at={[146, 92]} size={size * 0.7} turn={8} flip />
    </g>,
  );

const crackers = picture(
  72,
  230,
  <g>
    <path d="M36 0v220" stroke="#c99a3a" stroke-width="4" />
    {Array.from({ length: 9 }, (_, i) =>
      [-1, 1].map(side => (
        <g transform={`translate(36 ${18 + i * 23}) rotate(${side * 34})`}>
          <rect x="-7" width="14" height="30" rx="3" fill="#d8342c" />
          <path d="M-7 4h14v5H-7z" fill="#ffc23c" />
        </g>
      )),
    )}
  </g>,
);
const bubbleWrap = picture(
  72,
  230,
  <g>
    <path d="M36 0v14" stroke="#c99a3a" stroke-width="4" />
    <path d="M4 12h64v208q-32 14-64 0z" fill="#cfe9f2" stroke="#9cc4d2" stroke-width="4" />
    {Array.from({ length: 11 }, (_, row) =>
      [14, 36, 58].map(x => (
        <g>
          <circle cx={x} cy={28 + row * 17.5} r="7.5" fill="#f4fcff" stroke="#9cc4d2" stroke-width="2.5" />
          <path d={`M${x - 3} ${25 + row * 17.5}q3-4 6-1`} stroke="#fff" stroke-width="2.5" fill="none" />
        </g>
      )),
    )}
  </g>,
);

// ---- where they stand

/** Along the arch, from foot to foot. */
const along: Point[] = Array.from({ length: 21 }, (_, i) => {
  const turn = Math.PI * (i / 20);
  const x = 170 - 142 * Math.cos(turn);
  const y = 178 - 140 * Math.sin(turn) ** 0.8;
  return [x, y];
});
const posts: Point[] = [218, 258, 298, 338].flatMap(y => [[26, y] as const, [314, y] as const]);
const arch = (children: Child) =>
  picture(
    340,
    376,
    <g>
      <path d="M28 370V180Q28 36 170 36t142 144v190" fill="none" stroke="#fff" stroke-width="14" />
      <path d="M34 370V180Q34 42 170 42t136 138v190" fill="none" stroke="#d9c7b0" stroke-width="4" />
      {children}
    </g>,
  );
const rose = ([x, y]: Point, i: number) => {
  const colour = ['#ff8fa8', '#fff', '#ffb9c6', '#ff6f8f'][i % 4]!;
  return (
    <g transform={`translate(${x} ${y})`}>
      <ellipse cx="14" cy="10" rx="15" ry="8" fill="#6fb56a" transform="rotate(30)" />
      <circle r="19" fill={darker(colour, 0.14)} />
      <circle cy="-2" r="17" fill={colour} />
      <path d="M-8 0q8-12 16 0-8 12-16 0M-3 0q4-5 7 1" fill="none" stroke={darker(colour, 0.24)} stroke-width="3" />
    </g>
  );
};
const flowers = arch([...posts, ...along].map(rose));
const greens: PropName[] = ['broccoli', 'leafy-green', 'broccoli', 'broccoli'];
const vegetables = arch(
  [...posts, ...along].map((at, i) => <Prop art={greens[i % 4]!} at={at} size={54} turn={(i * 47) % 60} />),
);

const piano = picture(
  190,
  170,
  <g>
    <Prop art="grand-piano" at={[95, 92]} size={[190, 156]} />
    <Prop art="musical-notes" at={[40, 26]} size={44} />
  </g>,
);
const loudspeaker = picture(
  190,
  170,
  <g>
    <path d="M58 30V10h74v20" fill="none" stroke="#5c6270" stroke-width="8" />
    <rect x="42" y="28" width="106" height="134" rx="12" fill="#2c2f3d" />
    <rect x="48" y="34" width="94" height="122" rx="9" fill="#444a5e" />
    <circle cx="95" cy="74" r="30" fill="#1d1f2a" />
    <circle cx="95" cy="74" r="20" fill="#d8434f" />
    <circle cx="95" cy="74" r="8" fill="#ffc23c" />
    <circle cx="95" cy="130" r="20" fill="#1d1f2a" />
    <circle cx="95" cy="130" r="12" fill="#4fc3ee" />
    <circle cx="58" cy="164" r="7" fill="#1d1f2a" />
    <circle cx="132" cy="164" r="7" fill="#1d1f2a" />
    <Prop art="folding-hand-fan" at={[156, 54]} size={56} />
    <Prop art="musical-notes" at={[26, 40]} size={40} />
  </g>,
);

const tiers = [
  [120, 44],
  [92, 40],
  [64, 36],
] as const;
const cake = picture(
  140,
  190,
  <g>
    <path d="M6 176h128v8q-64 12-128 0z" fill="#d9b04c" />
    {tiers.map(([width, height], i) => {
      const foot = 178 - i * 42;
      const x = 70 - width / 2;
      return (
        <g>
          <rect x={x} y={foot - height} width={width} height={height} rx="8" fill="#fff6ee" />
          <path
            d={`M${x} ${foot - height + 6}h${width}v8${'q-5 12-10 0'.repeat(Math.round(width / 10))}z`}
            fill="#ff9db4"
          />
          <path d={`M${x} ${foot - 6}h${width}v6H${x}z`} fill="#f0d9cc" />
        </g>
      );
    })}
    <Prop art="couple-with-heart" at={[70, 30]} size={50} />
  </g>,
);
const bun = (x: number, y: number) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M-24 14q-4-34 24-34t24 34q-24 8-48 0z" fill="#e9ddcc" />
    <path d="M-23 10q-2-30 23-30t23 30q-23 8-46 0z" fill="#fffaf0" />
    <circle cy="-8" r="6" fill="#e2474b" />
  </g>
);
const buns = picture(
  140,
  190,
  <g>
    <path d="M6 172h128v10q-64 14-128 0z" fill="#c98f4a" />
    {[[24, 70, 116], [47, 93], [24, 70, 116], [47, 93], [70]].map((row, i) => row.map(x => bun(x, 160 - i * 30)))}
    <path d="M70 4v14" stroke="#e2474b" stroke-width="5" />
  </g>,
);

const Table = ({ children }: { children: Child }) => (
  <g>
    <path d="M4 112h132l10 62q-76 12-152 0z" fill="#e6dde6" />
    <path d="M4 112h132l8 54-14-6-14 8-16-8-16 8-16-8-16 8-16-8-14 6z" fill="#fffafd" />
    <ellipse cx="70" cy="112" rx="68" ry="13" fill="#fff" />
    <ellipse cx="70" cy="114" rx="62" ry="10" fill="#f1e6f0" />
    {children}
  </g>
);
const levels: Point[] = [
  [30, 92],
  [57, 92],
  [84, 92],
  [111, 92],
  [43, 62],
  [70, 62],
  [97, 62],
  [57, 32],
  [84, 32],
];
const champagne = picture(
  150,
  182,
  <Table>
    {levels.map(([x, y]) => (
      <g transform={`translate(${x} ${y})`}>
        <path d="M-12-12h24q0 20-12 20t-12-20z" fill="#ffe08a" stroke="#fff" stroke-width="2.5" />
        <path d="M0 8v9M-7 18h14" stroke="#e8f4fa" stroke-width="3.5" />
        <circle cx="-3" cy="-4" r="2" fill="#fff" />
        <circle cx="4" cy="0" r="2" fill="#fff" />
      </g>
    ))}
  </Table>,
);
const soyMilk = picture(
  150,
  182,
  <Table>
    {levels.map(([x, y], i) => (
      <g transform={`translate(${x} ${y})`}>
        {i % 3 === 1 && <path d="M-2-4L6-30q8-4 8 4L6 0z" fill="#d9963f" stroke="#a9682a" stroke-width="2.5" />}
        <path d="M-13-10h26q0 26-8 26H-5q-8 0-8-26z" fill="#4f8fd0" />
        <path d="M-13-10h26l-1 8h-24z" fill="#fff" />
        <ellipse cy="-10" rx="13" ry="5" fill="#fff4d8" />
      </g>
    ))}
  </Table>,
);

const Box = ({ children }: { children: Child }) => (
  <g>
    <Shadow at={[56, 150]} radius={34} />
    <path d="M44 86h24v60H44z" fill="#f6ead8" />
    <path d="M30 144h52v8H30z" fill="#e0cdb2" />
    <path d="M18 30q38-20 76 0v26H18z" fill="#8f2440" />
    {children}
    <path d="M14 62h84v26q-42 12-84 0z" fill="#c8344e" />
    <path d="M14 60h84v8H14z" fill={lighter('#c8344e', 0.3)} />
  </g>
);
const diamond = picture(
  112,
  156,
  <Box>
    <Prop art="ring" at={[56, 40]} size={66} />
  </Box>,
);
const egg = picture(
  112,
  156,
  <Box>
    <path d="M36 60q-4-44 20-44t20 44z" fill="#fbf7ee" />
    <path d="M44 34q4-12 12-12" fill="none" stroke="#fff" stroke-width="5" />
    <path d="M36 56q20 8 40 0v8H36z" fill="#e6dccb" />
  </Box>,
);

const ice = '#bfe8f8';
const Plinth = () => <path d="M20 146h96l8 24q-56 10-112 0z" fill="#7f93b8" />;
const swan = picture(
  136,
  176,
  <g>
    <Plinth />
    <path
      d="M24 146q-16-40 22-52 26-8 44 6 18-18 2-40-10-10-16 0l-12 2q2-32 32-26 34 18 18 62-2 30-16 48z"
      fill={ice}
      stroke="#fff"
      stroke-width="5"
    />
    <path d="M34 128q20-26 48-14M40 138q24-16 44-8" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round" />
    <circle cx="90" cy="50" r="3.5" fill="#3f6f9a" />
    <Prop art="sparkles" at={[30, 74]} size={34} />
  </g>,
);
const frozenFish = picture(
  136,
  176,
  <g>
    <Plinth />
    <rect x="20" y="44" width="96" height="104" rx="10" fill={ice} />
    <Prop art="fish" at={[68, 76]} size={62} turn={-14} />
    <Prop art="fish" at={[66, 118]} size={56} flip turn={8} />
    <rect x="20" y="44" width="96" height="104" rx="10" fill="#dff6ff" opacity=".42" />
    <path d="M30 60v64M40 54h30" stroke="#fff" stroke-width="7" stroke-linecap="round" />
  </g>,
);

// ---- how they come

const Bow = ({ at: [x, y] }: { at: Point }) => (
  <g transform={`translate(${x} ${y})`} fill="#e2344a">
    <path d="M0 0L-34-18q-10 18 0 36zM0 0l34-18q10 18 0 36z" />
    <path d="M-6 0l-14 36 14-4zM6 0l14 36-14-4z" fill="#b8243a" />
    <circle r="10" fill="#ffc23c" />
  </g>
);
const limousine = picture(
  290,
  140,
  <g>
    <path d="M8 104q-6-34 26-40l40-6q22-36 60-38h64q34 2 54 40l24 8q14 6 10 36z" fill="#f7f3ee" />
    <path d="M8 92h278v12H8z" fill="#d8ccc0" />
    <path d="M88 56q14-24 44-24h14v26zM158 32h38q24 2 38 26h-76z" fill="#7fb8d8" />
    <path d="M150 62v38M152 62h86" stroke="#d8ccc0" stroke-width="4" />
    {[70, 222].map(x => (
      <g>
        <circle cx={x} cy="106" r="25" fill="#2c2f3a" />
        <circle cx={x} cy="106" r="12" fill="#d9dfe6" />
      </g>
    ))}
    <circle cx="22" cy="80" r="8" fill="#ffe27a" />
    <Bow at={[52, 62]} />
  </g>,
);
const tractor = picture(
  290,
  140,
  <g>
    <path d="M150 62h134v48H150z" fill="#a9744a" />
    <path d="M146 58h142v9H146zM150 84h134v5H150z" fill="#c9935f" />
    <path d="M132 104h24v7h-24z" fill="#5c6270" />
    <circle cx="222" cy="116" r="20" fill="#2c2f3a" />
    <circle cx="222" cy="116" r="8" fill="#d9dfe6" />
    <Prop art="stool" at={[184, 40]} size={40} />
    <Prop art="stool" at={[246, 40]} size={40} />
    <Prop art="tractor" at={[74, 70]} size={138} />
    <Bow at={[36, 62]} />
    <Letters at={[218, 86]} size={30} fill="#ffe27a">
      喜
    </Letters>
  </g>,
);

// ---- who would do it for less

const parrot = picture(
  120,
  250,
  <g>
    <Prop art="microphone-stand" at={[62, 166]} size={[90, 168]} />
    <Prop art="parrot" at={[54, 62]} size={112} flip />
  </g>,
);
const easel = picture(
  110,
  130,
  <g>
    <path d="M24 124L50 10M86 124L60 10" stroke="#9a6a3f" stroke-width="8" stroke-linecap="round" />
    <rect x="8" y="20" width="94" height="76" rx="4" fill="#fff" stroke="#c99a66" stroke-width="5" />
    <g fill="none" stroke-width="5" stroke-linecap="round">
      <path d="M38 52v22M38 58l-12 8M38 58l12 6M38 74l-8 12M38 74l8 12" stroke="#3f6fb0" />
      <circle cx="38" cy="42" r="9" stroke="#3f6fb0" />
      <path d="M72 52l-14 32h28zM72 56l-12 8M72 56l12 8" stroke="#e2566b" />
      <circle cx="72" cy="42" r="9" stroke="#e2566b" />
    </g>
  </g>,
);

export const things = {
  'image/lights': lights,
  'image/chillies': chillies,
  'image/doves': flock('dove', 84),
  'image/hens': flock('rooster', 88),
  'image/crackers': crackers,
  'image/bubble-wrap': bubbleWrap,
  'image/flowers': flowers,
  'image/vegetables': vegetables,
  'image/piano': piano,
  'image/loudspeaker': loudspeaker,
  'image/cake': cake,
  'image/buns': buns,
  'image/champagne': champagne,
  'image/soy-milk': soyMilk,
  'image/diamond': diamond,
  'image/egg': egg,
  'image/swan': swan,
  'image/frozen-fish': frozenFish,
  'image/limousine': limousine,
  'image/tractor': tractor,
  'image/parrot': parrot,
  'image/easel': easel,
} satisfies Record<string, Picture>;
