/** The next day, where stars are made. */
import { Card, darker, Letters, type Picture, Prop, picture, Room, Shadow, scene, WindowLight } from '#art';

const room = {
  wall: {
    colour: '#f3dfe8',
    motif: 'stars',
    motifColour: '#eccbdb',
    dado: { kind: 'panels', colour: '#d9a9c0', height: 0.3 },
  },
  floor: { kind: 'planks', colour: '#b98a70' },
  skirting: '#fff4f8',
} as const;

const Record = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 200)`}>
    <rect x="-50" y="-56" width="100" height="118" rx="5" fill="#8a5c3a" />
    <rect x="-42" y="-48" width="84" height="102" fill="#fff6e6" />
    <circle cy="-6" r="34" fill="#ffc23c" />
    <circle cy="-6" r="24" fill="none" stroke="#e09a20" stroke-width="4" />
    <circle cy="-6" r="9" fill="#d8436f" />
    <path d="M-22 42h44" stroke="#c9a06a" stroke-width="6" />
  </g>
);

export const company: Picture = scene(
  <Room place={room} horizon={0.6}>
    <Record x={86} />
    <Record x={208} />
    <Prop art="window-day" at={[630, 250]} size={[170, 200]} />
    <WindowLight at={[600, 600]} width={220} height={220} />
    <Prop art="microphone-stand" stands={[366, 590]} size={[80, 230]} />
    <Prop art="rug" at={[380, 800]} size={[660, 160]} colour="#a86f9c" />
  </Room>,
);

/** Whoever has watered it is proud of it. */
export const plant: Picture = picture(
  150,
  210,
  <g>
    <Shadow at={[75, 194]} radius={60} />
    <Prop art="cactus" at={[75, 66]} size={128} />
    <path d="M26 116h98l-12 78H38z" fill="#e0764a" />
    <rect x="20" y="104" width="110" height="24" rx="7" fill={darker('#e0764a', 0.12)} />
    <g transform="rotate(-8 75 158)">
      <Letters at={[75, 158]} size={46} fill="#ffffff">
        苏苏
      </Letters>
    </g>
  </g>,
);

export const meals: Picture = picture(
  150,
  170,
  <g>
    <Shadow at={[75, 156]} radius={66} />
    {[0, 1, 2, 3, 4].map(i => (
      <g transform={`translate(${75 + [0, 5, -4, 6, -2][i]!} ${142 - i * 25})`}>
        <path d="M-54-20H54l-5 32H-49z" fill={i % 2 ? '#3a3f58' : '#c8434f'} />
        <ellipse cy="-20" rx="54" ry="8" fill={i % 2 ? '#5a6080' : '#e5707a'} />
      </g>
    ))}
    <ellipse cx="73" cy="22" rx="46" ry="5" fill="#7d2430" />
    <Prop art="chopsticks" at={[84, 16]} size={66} />
  </g>,
);

export const report: Picture = picture(
  130,
  150,
  <g transform="rotate(-3 65 75)">
    <Card at={[10, 8]} size={[108, 130]} />
    <path d="M46 0h36v18H46z" fill="#9fd0c4" />
    <Letters at={[64, 42]} size={25} fill="#3f5f8c">
      试唱报告
    </Letters>
    <path
      d="M24 70l14 10 12-22 14 34 14-26 12 16 12-6"
      fill="none"
      stroke="#d8434f"
      stroke-width="6"
      stroke-linejoin="round"
    />
    <Letters at={[64, 114]} size={36} fill="#d8434f">
      0分
    </Letters>
  </g>,
);

export const contract: Picture = picture(
  140,
  120,
  <g transform="rotate(-6 70 60)">
    <Card at={[12, 6]} size={[116, 98]} radius={4} />
    <Letters at={[70, 30]} size={34} fill="#d8434f">
      合同
    </Letters>
    <Letters at={[70, 62]} size={25}>
      三十年
    </Letters>
    <Letters at={[70, 88]} size={20}>
      不许吃晚饭
    </Letters>
  </g>,
);

export const briefcase: Picture = picture(
  150,
  150,
  <g>
    <Shadow at={[75, 138]} radius={64} />
    <path d="M52 60V44h46v16" fill="none" stroke="#4a3226" stroke-width="10" />
    <rect x="10" y="58" width="130" height="82" rx="10" fill="#8a5434" />
    <rect x="10" y="58" width="130" height="14" rx="7" fill="#a86c46" />
    <g transform="rotate(-10 75 40)">
      <rect x="50" y="4" width="50" height="76" rx="9" fill="#23263a" />
      <rect x="56" y="12" width="38" height="58" rx="4" fill="#9fe0b0" />
      <rect x="60" y="18" width="26" height="11" rx="5" fill="#fff" />
      <rect x="64" y="35" width="26" height="11" rx="5" fill="#3f9f58" />
    </g>
  </g>,
);
