/** The car that waits, the ride, and the stage at its end. */
import {
  Card,
  CarSeats,
  darker,
  Glow,
  Letters,
  lighter,
  type Picture,
  Prop,
  picture,
  Room,
  Shadow,
  Street,
  scene,
} from '#art';

import { star } from './people.ts';

const van = '#e9e4f2';

const Van = () => (
  <g>
    <Shadow at={[560, 660]} radius={260} height={44} />
    <path d="M300 640V400q0-70 70-70h330q60 0 90 70l30 100v140z" fill={darker(van, 0.16)} />
    <path d="M300 620V400q0-70 70-70h330q60 0 90 70l30 100v120z" fill={van} />
    <path d="M300 540h520v18H300z" fill="#d8436f" />
    <rect x="352" y="374" width="150" height="112" rx="18" fill="#2b3566" />
    <path d="M510 350v270M690 350v270" stroke={darker(van, 0.25)} stroke-width="6" />
    <rect x="528" y="374" width="146" height="112" rx="18" fill="#141a3a" />
    <rect x="524" y="520" width="36" height="12" rx="6" fill="#7d8799" />
    <Letters at={[510, 353]} size={34} fill="#d8436f">
      颁奖礼专车
    </Letters>
    {[400, 690].map(x => (
      <g transform={`translate(${x} 640)`}>
        <circle r="48" fill="#23263a" />
        <circle r="24" fill="#a9b3c4" />
        <circle r="10" fill="#5a6478" />
      </g>
    ))}
  </g>
);

export const parking: Picture = scene(
  <Street weather="night" horizon={0.6}>
    <rect y="640" width="750" height="440" fill="#464a6c" />
    <rect y="640" width="750" height="22" fill="#6a6f94" />
    <path
      d="M60 760h120M300 760h120M540 760h120"
      stroke="#ffe9a0"
      stroke-width="12"
      stroke-linecap="round"
      opacity=".6"
    />
    <Prop art="street-lamp" stands={[60, 660]} size={[110, 400]} />
    <Glow at={[96, 286]} radius={150} />
    <Van />
  </Street>,
);

/** Of the driver's seat, which can be wound down. */
export const pane: Picture = picture(
  150,
  116,
  <g>
    <rect x="2" y="2" width="146" height="112" rx="18" fill="#2b3566" />
    <path d="M24 96L70 16h26L50 96zM84 96l34-62 14 6-32 56z" fill="#fff" opacity=".16" />
  </g>,
);

/** Behind it. */
export const seat: Picture = picture(
  146,
  112,
  <g>
    <rect width="146" height="112" rx="18" fill="#f3d9a0" />
    <path d="M24 112V92q0-18 18-18h62q18 0 18 18v20z" fill="#b98a5c" />
    <path d="M44 78Q52 34 88 14q-4 22 4 34 4 12 8 30z" fill="#5a3f8f" />
    <path d="M44 78q28 10 56 0l-3-12q-24 8-50 0z" fill="#ffc23c" />
    <path d="M22 80q50-14 102 0 8 4 0 9-50 12-102 0-8-5 0-9z" fill="#46307a" />
  </g>,
);

/** On a bracket, as old shops have one. */
export const clock: Picture = picture(
  150,
  170,
  <g>
    <path d="M0 30h90M10 30v-20M74 30v24" stroke="#2b2440" stroke-width="10" stroke-linecap="round" />
    <Glow at={[78, 104]} radius={70} colour="#fff0b8" strength={0.5} />
    <circle cx="78" cy="104" r="56" fill="#2b2440" />
    <circle cx="78" cy="104" r="46" fill="#fff8de" />
    <path d="M78 66v8M78 134v8M40 104h8M108 104h8" stroke="#5b3a29" stroke-width="6" stroke-linecap="round" />
    <path d="M78 104V74M78 104l-22 13" stroke="#d8434f" stroke-width="8" stroke-linecap="round" />
    <circle cx="78" cy="104" r="6" fill="#5b3a29" />
  </g>,
);

export const lyrics: Picture = picture(
  70,
  70,
  <g transform="rotate(8 35 35)">
    <Card at={[6, 4]} size={[56, 56]} radius={4} fill="#fffdf0" />
    <Letters at={[34, 18]} size={19} fill="#d8434f">
      歌词
    </Letters>
    <path d="M14 32h40M14 41h40M14 50h26" stroke="#8f8a98" stroke-width="4" />
  </g>,
);

export const ride: Picture = scene(<CarSeats night colour="#7d5b9c" />);

/** Of the gown, over her knees. */
export const skirt: Picture = picture(
  160,
  168,
  <g>
    <path d="M24 14Q80-10 136 14q20 70 16 136-72 26-144 0-4-66 16-136z" fill={star.colour} />
    <path d="M24 14Q80-10 136 14q6 22 10 46-66 22-132 0 4-24 10-46z" fill={lighter(star.colour, 0.14)} />
    <path d="M52 66L44 156M80 70v92M108 66l8 90" stroke={star.trim} stroke-width="5" stroke-linecap="round" />
  </g>,
);

const Mirror = ({ eyes }: { eyes?: boolean }) => (
  <g>
    <path d="M170 0v26" stroke="#4a4560" stroke-width="18" />
    <rect x="6" y="22" width="328" height="116" rx="40" fill="#33304a" />
    <rect x="20" y="36" width="300" height="88" rx="30" fill={eyes ? '#f1c6a6' : '#8fa3d0'} />
    {eyes ? (
      <g>
        <path d="M20 66q0-30 30-30h240q30 0 30 30-150-22-300 0z" fill="#5a3f8f" />
        <path d="M34 62q136-22 272 0v12q-136-22-272 0z" fill="#ffc23c" />
        {[118, 222].map(x => (
          <g>
            <ellipse cx={x} cy="96" rx="27" ry="17" fill="#fff" />
            <circle cx={x + 6} cy="96" r="13" fill="#4fbf5a" />
            <circle cx={x + 6} cy="96" r="6" fill="#1d2233" />
            <path d={`M${x - 30} 84q30-16 60 0`} fill="none" stroke="#7d6a9c" stroke-width="8" stroke-linecap="round" />
          </g>
        ))}
      </g>
    ) : (
      <path d="M60 108L110 48h40L100 108zM160 108l44-60 18 0-44 60z" fill="#fff" opacity=".25" />
    )}
  </g>
);

export const mirror: Picture = picture(340, 144, <Mirror />);
export const mirrorWithEyes: Picture = picture(340, 144, <Mirror eyes />);

const light = '#fff2b8';

export const stage: Picture = scene(
  <Room place="concert-hall" horizon={0.62}>
    {[120, 375, 630].map(x => (
      <path d={`M${x - 20} -120h40L${375 + (x - 375) * 0.3 + 150} 700h-300z`} fill={light} opacity=".12" />
    ))}
    <Prop art="stage-curtain" at={[375, 130]} size={[820, 420]} />
    <Letters at={[375, 330]} size={64} fill="#ffe08a" edge="#7d2f5f">
      年度颁奖礼
    </Letters>
    <ellipse cx="375" cy="790" rx="300" ry="70" fill={light} opacity=".3" />
    <rect y="900" width="750" height="180" fill={darker('#3a2450', 0.3)} />
    <rect y="900" width="750" height="16" fill={lighter('#7d5b9c', 0.2)} />
  </Room>,
);

/** Rows of heads, with hands on their ears or in the air. */
const Heads = ({ suffer }: { suffer?: boolean }) => (
  <g>
    {Array.from({ length: 7 }, (_, i) => (
      <g transform={`translate(${54 + i * 107} ${104 - (i % 2) * 14})`} fill="#1f1636">
        <circle r="36" />
        <path d="M-52 80q6-52 52-52t52 52z" />
        {suffer ? (
          <path
            d="M-46 66Q-76 30-40 4M46 66Q76 30 40 4"
            fill="none"
            stroke="#1f1636"
            stroke-width="22"
            stroke-linecap="round"
          />
        ) : (
          <path d="M-44 60L-58-40M44 60L58-40" stroke="#1f1636" stroke-width="18" stroke-linecap="round" />
        )}
      </g>
    ))}
    <rect y="140" width="750" height="170" fill="#1f1636" />
  </g>
);

export const cheering: Picture = picture(750, 310, <Heads />);
export const suffering: Picture = picture(750, 310, <Heads suffer />);
