import { Letters, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { friends } from './people.ts';
import { STREET } from './street.ts';

const Tv = ({ fill, children }: { fill: string; children: Child }) => (
  <g>
    <rect y="6" width="300" height="186" rx="14" fill="#17141f" />
    <rect width="300" height="184" rx="14" fill="#2c2838" />
    <rect x="12" y="12" width="276" height="160" rx="6" fill={fill} />
    {children}
  </g>
);

/** Blades like the spokes of a wheel. */
const Fan = ({ x = 0, y = 0 }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle cx="80" cy="82" r="76" fill="#1d2230" />
    <circle cx="80" cy="80" r="76" fill="#3d4658" />
    <circle cx="80" cy="80" r="60" fill="#bfe3ee" />
    {[0, 120, 240].map(angle => (
      <path d="M68 80Q60 40 80 22 100 40 92 80z" fill="#3d4658" transform={`rotate(${angle} 80 80)`} />
    ))}
    <circle cx="80" cy="80" r="20" fill="#ffd75e" />
    <circle cx="80" cy="80" r="10" fill="#e0a234" />
  </g>
);

const houses = [
  [0, 130, 150, '#3b4590'],
  [150, 90, 120, '#55408a'],
  [270, 160, 170, '#2f5583'],
  [440, 110, 120, '#473a80'],
] as const;

const Block = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    {houses.map(([left, top, width, fill]) => (
      <g transform={`translate(${left} ${top})`}>
        <rect width={width} height={300 - top} fill={fill} />
        {[24, 74].map(y =>
          Array.from({ length: Math.floor(width / 44) }, (_, window) => (
            <rect
              x={16 + window * 44}
              y={y}
              width="22"
              height="28"
              rx="3"
              fill={(window + y) % 3 ? '#ffd76b' : '#7f86c4'}
            />
          )),
        )}
      </g>
    ))}
    <rect y="300" width={STREET} height="40" fill="#12162f" />
    <path d="M206 300V60h34M486 300V60h34" fill="none" stroke="#9aa3d8" stroke-width="8" />
    <circle cx="246" cy="66" r="15" fill="#fff0b0" />
    <circle cx="526" cy="66" r="15" fill="#fff0b0" />
  </g>
);

export const things = {
  'image/tv_01': picture(
    300,
    200,
    <Tv fill="#7b2f9c">
      <Prop art="microphone" at={[60, 62]} size={60} />
      <Prop art="musical-notes" at={[232, 56]} size={56} />
      <Letters at={[150, 110]} size={32} fill="#ffe14d">
        嗨起来，今晚咱们
      </Letters>
      <Letters at={[150, 148]} size={32} fill="#ffffff">
        不醉不归...
      </Letters>
    </Tv>,
  ),
  'image/tv_03': picture(
    300,
    200,
    <Tv fill="#26304e">
      <Letters at={[150, 54]} size={36} fill="#ffffff">
        信号源
      </Letters>
      <rect x="50" y="84" width="92" height="56" rx="10" fill="#4a587e" />
      <rect x="158" y="84" width="92" height="56" rx="10" fill="#ffc94d" />
      <Letters at={[96, 112]} size={32} fill="#ffffff">
        点歌
      </Letters>
      <Letters at={[204, 112]} size={32}>
        电脑
      </Letters>
    </Tv>,
  ),
  'image/tv_02': picture(
    300,
    200,
    <Tv fill="#1f6fd0">
      <Letters at={[150, 66]} size={64} fill="#ffffff">
        : (
      </Letters>
      <Letters at={[150, 126]} size={32} fill="#ffffff">
        电脑出错了，请重启
      </Letters>
    </Tv>,
  ),
  'image/fan': picture(160, 160, <Fan />),
  'image/mount': picture(
    200,
    200,
    <g>
      <rect y="5" width="200" height="195" rx="26" fill="#8f8a99" />
      <rect width="200" height="194" rx="26" fill="#d8d4df" />
      <circle cx="100" cy="98" r="62" fill="#3a3148" />
    </g>,
  ),
  'image/screw': picture(
    30,
    30,
    <g>
      <circle cx="15" cy="15" r="14" fill="#5b5666" />
      <circle cx="15" cy="14" r="12" fill="#a9a4b5" />
      <path d="M8 14h14M15 7v14" stroke="#3f3b4a" stroke-width="4" stroke-linecap="round" />
    </g>,
  ),
  /** What she takes for a pillow has buttons. */
  'image/viewA': picture(
    440,
    480,
    <g>
      <rect width="440" height="480" fill="#3b3f70" />
      <path d="M0 250Q200 130 440 250V480H0z" fill={friends.B.colour} />
      {[80, 200, 330].map((x, i) => (
        <Prop art="hibiscus" at={[x, 330 + (i % 2) * 70]} size={70} />
      ))}
      {[0, 1, 2].map(i => (
        <circle cx="390" cy={290 + i * 66} r="12" fill="#fff3d0" />
      ))}
    </g>,
  ),
  'image/viewB': picture(
    440,
    480,
    <g>
      <rect width="440" height="480" fill="#1f6fd0" />
      <Letters at={[220, 80]} size={110} fill="#ffffff">
        : (
      </Letters>
    </g>,
  ),
  /** He sits at a window: what passes behind it looks as if he were driving. */
  'image/viewD': picture(
    440,
    480,
    <g>
      <path d="M0 0H440V480H0zM30 24V324H410V24z" fill="#4a3a5c" fill-rule="evenodd" />
      <path d="M30 24H410V324H30zM220 24V324" fill="none" stroke="#fff6e4" stroke-width="16" />
    </g>,
  ),
  'image/street': picture(
    440 + STREET,
    340,
    <g>
      <rect width={440 + STREET} height="340" fill="#1d2456" />
      {[0, STREET].map(x => (
        <Block x={x} />
      ))}
    </g>,
  ),
} satisfies Record<string, Picture>;
