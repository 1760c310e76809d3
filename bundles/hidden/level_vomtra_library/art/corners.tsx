/** Window, hearth, drawers and desk, and what is written on them. */
import { darker, Letters, lighter, Prop } from '#art';
import type { Element } from '#engine/jsx-runtime';

const brass = '#d8ac4c';

/** It only wants to know how the story ends. */
export const Dinosaur = (): Element => (
  <g>
    <defs>
      <clipPath id="arch">
        <path d="M790 800V330q0-210 205-210t205 210v470z" />
      </clipPath>
      <linearGradient id="night" x2="0" y2="1">
        <stop stop-color="#1d2a5e" />
        <stop offset="1" stop-color="#5a6fb0" />
      </linearGradient>
    </defs>
    <path d="M762 828V330q0-238 233-238t233 238v498z" fill="#7d4d33" />
    <path d="M776 814V330q0-224 219-224t219 224v484z" fill="#a9704a" />
    <g clip-path="url(#arch)">
      <rect x="780" y="110" width="430" height="700" fill="url(#night)" />
      <circle cx="1070" cy="240" r="46" fill="#fff3c4" />
      <circle cx="1070" cy="240" r="74" fill="#fff3c4" opacity=".16" />
      {Array.from({ length: 22 }, (_, index) => (
        <circle
          cx={790 + ((index * 0.618) % 1) * 410}
          cy={130 + ((index * 0.414) % 1) * 300}
          r={2 + (index % 3)}
          fill="#fff"
        />
      ))}
      <path d="M780 690q100-60 220-10t210-30v160H780z" fill="#2c4a58" />
      <Prop art="sauropod" at={[1040, 620]} size={520} tint="#22305f" tinted={0.28} />
    </g>
    <path d="M995 120v680M790 420h410M790 610h410" stroke="#8a5636" stroke-width="13" />
    <path d="M820 760L960 380M1030 700l110-300" stroke="#fff" stroke-width="26" opacity=".08" />
    <path d="M740 70h510v26H740z" fill={brass} />
    <path
      d="M748 96h120q-4 330-100 560-26 10-40 0 26-280 20-560zM1242 96h-120q4 330 100 560 26 10 40 0-26-280-20-560z"
      fill="#9c4440"
    />
    <path d="M778 96h24q-4 330-60 562h-14q40-280 50-562zM1212 96h-24q4 330 60 562h14q-40-280-50-562z" fill="#bd6357" />
  </g>
);

/** Who is in it changes his mood. */
const Frame = () => (
  <g>
    <rect x="1366" y="180" width="276" height="350" rx="10" fill="#2a1020" opacity=".2" />
    <rect x="1360" y="170" width="280" height="350" rx="10" fill={brass} />
    <rect x="1360" y="170" width="280" height="12" rx="6" fill={lighter(brass, 0.4)} />
    <rect x="1384" y="194" width="232" height="302" fill="#4f6458" />
    <rect x="1400" y="500" width="200" height="50" rx="6" fill="#6d432b" />
  </g>
);

export const Hearth = () => (
  <g>
    <Frame />
    <Prop art="fireplace" stands={[1500, 1280]} size={[440, 430]} />
    <Prop art="armchair" stands={[1330, 1350]} size={230} colour="#7a8f6a" />
    <Prop art="black-cat" at={[1330, 1232]} size={118} />
  </g>
);

const words = ['鬼故事', '更鬼的', '菜谱', '情书', '侦探', '地图', '诗', '饼干', '密信', '乐谱', '旧报', '空的'];

export const Drawers = () => (
  <g>
    <rect x="758" y="1004" width="474" height="250" fill={darker('#a05a3c', 0.24)} />
    {words.map((word, index) => {
      const [x, y] = [764 + (index % 4) * 117, 1010 + Math.floor(index / 4) * 81];
      return (
        <g>
          <rect x={x} y={y} width="111" height="75" rx="5" fill="#b06c48" />
          <rect x={x} y={y} width="111" height="6" rx="3" fill="#d39a72" />
          <rect x={x + 14} y={y + 13} width="83" height="30" rx="3" fill="#fbf0d4" stroke={brass} stroke-width="3" />
          <Letters at={[x + 55, y + 28]} size={21} fill="#6d432b">
            {word}
          </Letters>
          <path
            d={`M${x + 40} ${y + 54}q15 14 30 0`}
            fill="none"
            stroke={brass}
            stroke-width="6"
            stroke-linecap="round"
          />
        </g>
      );
    })}
  </g>
);

export const ReturnDesk = () => (
  <g>
    <rect x="1960" y="1580" width="280" height="96" rx="8" fill="#6d432b" />
    <rect x="1968" y="1588" width="264" height="80" rx="6" fill="#fbf0d4" />
    <Letters at={[2100, 1612]} size={36} fill="#9c4440">
      还书处
    </Letters>
  </g>
);

/** The librarian sorts by experience. */
const shelves: [x: number, words: string[]][] = [
  [336, ['买了没看', '看了没懂', '懂了就忘', '借了没还']],
  [2096, ['只看封面', '虫蛀专区', '只看结局']],
];

const ShelfLabels = () => (
  <g>
    {shelves.flatMap(([x, words]) =>
      words.map((word, row) => (
        <g transform={`translate(${x} ${406 + row * 200})`}>
          <rect x="-66" y="-18" width="132" height="36" rx="5" fill="#fbf0d4" stroke={brass} stroke-width="4" />
          <Letters at={[0, 0]} size={27} fill="#6d432b">
            {word}
          </Letters>
        </g>
      )),
    )}
  </g>
);

export const Notices = () => (
  <g>
    <ShelfLabels />
    <rect x="1262" y="610" width="78" height="170" rx="6" fill="#fbf0d4" stroke="#6d432b" stroke-width="6" />
    {[...'请安静'].map((letter, index) => (
      <Letters at={[1301, 642 + index * 50]} size={42} fill="#9c4440">
        {letter}
      </Letters>
    ))}
  </g>
);
