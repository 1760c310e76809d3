/** A dormitory that was closed twenty years ago, under the badminton court. */
import { Corridor, darker, Letters, type Picture, Prop, picture, Room, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';

const stain = (x: number, y: number, rx: number, ry: number) => (
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill="#5f6a4a" opacity=".24" />
);

const corridor = scene(
  <g>
    <Corridor wall="#c9ccb4" dado="#6f9184" floor="#a5a698" doors="#6b5a4c" lamp={3} />
    {stain(40, 560, 50, 130)}
    {stain(700, 120, 70, 80)}
    {stain(420, 820, 160, 34)}
    <Prop art="spider-web" at={[60, 0]} size={170} />
    <g transform="translate(128 826)">
      <ellipse rx="74" ry="26" fill="#4f5348" />
      <ellipse ry="21" rx="66" cy="-2" fill="#2a2c2a" />
      <path d="M-44-14v24M-22-20v36M0-22v40M22-20v36M44-14v24" stroke="#6d7264" stroke-width="8" />
    </g>
  </g>,
);

/** The door at the far end is open, and it is bright behind. */
const lightBehind = picture(
  360,
  440,
  <g>
    <defs>
      <radialGradient id="glow">
        <stop stop-color="#fffbe0" stop-opacity=".9" />
        <stop offset="1" stop-color="#fffbe0" stop-opacity="0" />
      </radialGradient>
    </defs>
    <ellipse cx="180" cy="190" rx="180" ry="190" fill="url(#glow)" />
    <rect x="146" y="134" width="68" height="114" fill="#fffef2" />
    <path d="M146 248h68l90 180H56z" fill="#fffbe0" opacity=".4" />
  </g>,
);

const sheet = (width: number, height: number, ground: string, content: Child): Picture =>
  picture(
    width,
    height,
    <g>
      <rect x="10" y="12" width={width - 10} height={height - 12} rx="8" fill="#1a0e16" opacity=".3" />
      <rect width={width - 8} height={height - 10} rx="8" fill={ground} />
      {content}
    </g>,
  );

const ink = '#4a463f';

const houseRules = sheet(
  560,
  640,
  '#ece2c4',
  <g>
    <Letters at={[276, 66]} size={60} fill="#b23a32">
      宿舍守则
    </Letters>
    {['一、晚上十点熄灯', '二、有人叫你，先看看是谁', '三、走廊里的羽毛球，别捡！', '四、记住室友的名字'].map(
      (rule, i) => (
        <Letters at={[36, 176 + i * 92]} size={38} fill={i === 2 ? '#b23a32' : ink} anchor="start">
          {rule}
        </Letters>
      ),
    )}
    <Letters at={[380, 574]} size={32} fill="#7a7262">
      二〇〇四年九月
    </Letters>
  </g>,
);

/** Where `bowen` stands, the level lays a place to tap. */
const roster = sheet(
  520,
  620,
  '#e4e6d4',
  <g>
    <Letters at={[256, 64]} size={52} fill={ink}>
      204室 名单
    </Letters>
    {['王建国', '李大力', '潘博文', '（空床位）'].map((name, i) => (
      <g>
        <path d={`M50 ${224 + i * 106}h412`} stroke="#a8a690" stroke-width="4" />
        <Letters at={[256, 184 + i * 106]} size={50} fill={i === 3 ? '#a8a690' : '#3a5f8c'}>
          {name}
        </Letters>
      </g>
    ))}
  </g>,
);

const stars = [
  [90, 150, 190, 120, 250, 200, 180, 280],
  [330, 130, 420, 180, 390, 270, 460, 330],
  [110, 380, 200, 430, 160, 520, 270, 500],
  [330, 400, 420, 450, 350, 530, 450, 560],
];

const starChart = sheet(
  540,
  700,
  '#4a63b4',
  <g>
    <Letters at={[266, 62]} size={54} fill="#ffe9a8">
      全天八十八星座
    </Letters>
    {stars.map(line => (
      <g>
        <path d={`M${line.join(' ')}`} fill="none" stroke="#c3d2f6" stroke-width="4" stroke-dasharray="8 7" />
        {[0, 2, 4, 6].map(i => (
          <circle cx={line[i]} cy={line[i + 1]} r="9" fill="#fff3bf" />
        ))}
      </g>
    ))}
    <Letters at={[266, 636]} size={34} fill="#c3d2f6">
      不是56个，别记错了
    </Letters>
  </g>,
);

const Steps = ({ up }: { up: boolean }) => (
  <g>
    <rect x="-100" y="-290" width="200" height="300" fill={up ? '#fff6cf' : '#1d1a28'} />
    {[0, 1, 2, 3, 4].map(i => {
      const y = up ? -i * 44 : -i * 26;
      const half = 100 - i * (up ? 9 : 15);
      const colour = up ? '#d9cba0' : darker('#5f5a74', i * 0.17);
      return <path d={`M${-half} ${y + 8}h${half * 2}v-${up ? 30 : 18}H${-half}z`} fill={colour} />;
    })}
    <path d="M-112 10v-312H112V10H96v-296H-96V10z" fill="#7d6a58" />
  </g>
);

const room = scene(
  <Room place="rented-flat" horizon={0.62}>
    {stain(620, 60, 120, 60)}
    <Prop art="spider-web" at={[690, 0]} size={170} />
    <g transform="translate(128 566)">
      <Steps up />
    </g>
    <g transform="translate(622 566)">
      <Steps up={false} />
    </g>
    <Prop art="bed" stands={[384, 650]} size={310} />
  </Room>,
);

const writing = picture(
  270,
  170,
  <g transform="rotate(-5 135 85)">
    <Letters at={[135, 50]} size={62} fill="#ff7a66">
      三缺一
    </Letters>
    <Letters at={[135, 122]} size={44} fill="#ff7a66">
      别走，打球啊
    </Letters>
  </g>,
);

const exitSign = picture(
  200,
  84,
  <g>
    <rect width="200" height="84" rx="10" fill="#2f9f5f" />
    <rect x="6" y="6" width="188" height="72" rx="7" fill="none" stroke="#ffffff" stroke-width="4" />
    <Letters at={[80, 44]} size={32} fill="#ffffff">
      安全出口
    </Letters>
    <path
      d="M170 22v36M156 46l14 16 14-16"
      fill="none"
      stroke="#ffffff"
      stroke-width="8"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  </g>,
);

/** From above, where nobody can be. */
const beam = picture(210, 330, <path d="M40 15h130l31 295 9 20H0l9-20z" fill="#fff3b0" opacity=".55" />);

const small = ({ width, height, drawing }: Picture, to: number) =>
  picture(width * to, height * to, <g transform={`scale(${to})`}>{drawing}</g>);

export const below = {
  'image/corridor': corridor,
  'image/light-behind': lightBehind,
  'image/house-rules': houseRules,
  'image/roster': roster,
  'image/star-chart': starChart,
  'image/rules-small': small(houseRules, 0.25),
  'image/roster-small': small(roster, 0.25),
  'image/chart-small': small(starChart, 0.24),
  'image/room': room,
  'image/writing': writing,
  'image/exit-sign': exitSign,
  'image/beam': beam,
} satisfies Record<string, Picture>;
