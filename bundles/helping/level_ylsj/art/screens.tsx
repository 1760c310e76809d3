/** What the phone shows, and the case around it. */
import { darker, Letters, lighter, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { back, front } from './plan.ts';

const SIZE = [270, 510] as const;
const skin = '#7a6fe0';

const Screen = ({ fill, opacity, children }: { fill: string; opacity?: number; children?: Child }) => (
  <g>
    <defs>
      <linearGradient id="light" x2="1" y2="1">
        <stop stop-color={lighter(fill, 0.3)} />
        <stop offset="1" stop-color={fill} />
      </linearGradient>
    </defs>
    <rect width={SIZE[0]} height={SIZE[1]} rx="24" fill="url(#light)" opacity={opacity} />
    {children}
  </g>
);
const screen = (drawing: ReturnType<typeof Screen>): Picture => picture(...SIZE, drawing);

/** As the pineapple looks out of it. */
const Face = ({ y }: { y: number }) => (
  <g>
    <Prop art="pineapple" at={[135, y]} size={210} />
    <g transform={`translate(135 ${y + 34})`}>
      {[-26, 26].map(x => (
        <g>
          <circle cx={x} r="15" fill="#ffffff" />
          <circle cx={x + 2} cy="1" r="9" fill="#3a2520" />
          <circle cx={x + 5} cy="-3" r="3" fill="#ffffff" />
        </g>
      ))}
      <path d="M-18 24q18 26 36 0z" fill="#b8322c" />
    </g>
  </g>
);

const apps = ['musical-notes', 'camera', 'speech-balloon', 'woman-dancing', 'round-pushpin', 'shopping-cart'] as const;

const Case = ({ children }: { children: Child }) => (
  <g>
    <rect width="300" height="540" rx="38" fill={darker(skin, 0.3)} />
    <rect width="300" height="532" rx="38" fill={skin} />
    {children}
  </g>
);

const Slot = ({ box: [x, y, width, height] }: { box: readonly [number, number, number, number] }) => (
  <rect
    x={x + 4}
    y={y + 4}
    width={width - 8}
    height={height - 8}
    rx="11"
    fill="#ffffff"
    fill-opacity=".07"
    stroke="#ffffff"
    stroke-opacity=".4"
    stroke-width="3"
    stroke-dasharray="9 7"
  />
);
const slots = [
  front.tingtong,
  front.qzsxt,
  front.zhuban,
  front.dianchi,
  front.fcz,
  front.huatong,
  front.cdmk,
  front.zdzz,
];

export const screens = {
  'image/front': picture(
    300,
    540,
    <Case>
      <rect x="13" y="12" width="274" height="512" rx="27" fill="#2b3342" />
      {slots.map(box => (
        <Slot box={box} />
      ))}
      <path d="M40 400H200M40 424H190" stroke="#4a5568" stroke-width="7" stroke-linecap="round" />
    </Case>,
  ),
  'image/back': picture(
    300,
    540,
    <Case>
      <path d="M30 60V470" stroke={lighter(skin, 0.4)} stroke-width="9" stroke-linecap="round" opacity=".5" />
      <rect x="24" y="24" width="162" height="162" rx="34" fill={darker(skin, 0.35)} />
      {Object.values(back).map(([x, y, width]) => (
        <circle
          cx={x + width / 2}
          cy={y + width / 2}
          r={width / 2 - 4}
          fill="#20283a"
          fill-opacity=".5"
          stroke="#ffffff"
          stroke-opacity=".5"
          stroke-width="3"
          stroke-dasharray="9 7"
        />
      ))}
      <Prop art="pineapple" at={[150, 440]} size={84} />
    </Case>,
  ),
  'image/pm': screen(
    <Screen fill="#141a26">
      <path d="M30 0H120L0 190V60z" fill="#ffffff" opacity=".08" />
    </Screen>,
  ),
  'image/charging': screen(
    <Screen fill="#141a26">
      <rect x="75" y="170" width="120" height="190" rx="20" fill="none" stroke="#ffffff" stroke-width="9" />
      <rect x="112" y="148" width="46" height="16" rx="6" fill="#ffffff" />
      <rect x="88" y="262" width="94" height="85" rx="10" fill="#5cc46a" />
      <path d="M144 200l-36 62h24l-8 52 40-66h-26z" fill="#ffe27a" />
    </Screen>,
  ),
  'image/screen3': screen(
    <Screen fill="#ff9a3d">
      <Face y={210} />
      <Letters at={[135, 400]} size={46} fill="#ffffff" edge="#a8501a">
        菠萝手机
      </Letters>
    </Screen>,
  ),
  'image/screen1': screen(
    <Screen fill="#4fa3e3">
      <Letters at={[135, 74]} size={66} fill="#ffffff">
        19:30
      </Letters>
      <Letters at={[135, 128]} size={27} fill="#ffffff">
        广场舞 20:00 集合
      </Letters>
      {apps.map((art, i) => (
        <g transform={`translate(${55 + (i % 3) * 80} ${212 + Math.floor(i / 3) * 84})`}>
          <rect x="-31" y="-31" width="62" height="62" rx="16" fill="#fff8ea" />
          <Prop art={art} at={[0, 0]} size={46} />
        </g>
      ))}
      <Prop art="pineapple" at={[135, 436]} size={96} />
    </Screen>,
  ),
  'image/mo': screen(
    <Screen fill="#dff4fb" opacity={0.22}>
      <path d="M40 0H110L0 160V70zM270 250V340L120 510H60z" fill="#ffffff" opacity=".35" />
    </Screen>,
  ),
  'image/screen2': screen(
    <g>
      <rect x="14" y="330" width="242" height="86" rx="43" fill="#20283a" opacity=".82" />
      <Letters at={[104, 373]} size={34} fill="#ffffff">
        翻到背面
      </Letters>
      <path
        d="M190 356l17 17-17 17M214 356l17 17-17 17"
        fill="none"
        stroke="#ffe27a"
        stroke-width="8"
        stroke-linecap="round"
      />
    </g>,
  ),
  'image/screen5': screen(
    <Screen fill="#2a2528">
      <path
        d="M135 250L40 90M135 250L210 60M135 250L262 230M135 250L220 440M135 250L90 470M135 250L10 300M88 170l70-16 60 44 4 80-70 60-84-20-24-70z"
        fill="none"
        stroke="#cfc6c0"
        stroke-width="5"
        stroke-linejoin="round"
      />
      <Prop art="face-with-spiral-eyes" at={[135, 252]} size={120} />
    </Screen>,
  ),
} satisfies Record<string, Picture>;
