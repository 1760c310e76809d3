/** What visitors have on them. */
import { Letters, Prop, picture } from '#art';

const ink = '#3a2f28';

export const card = picture(
  110,
  76,
  <g>
    <path d="M3 6l104-4 2 56-18 2-6 14-80-2z" fill="#d8e6f2" />
    <path d="M3 6l104-4v18L3 23z" fill="#3f77c8" />
    <Letters at={[56, 13]} size={16} fill="#ffffff">
      学生证
    </Letters>
    <Prop art="bust-in-silhouette" at={[24, 46]} size={34} />
    <path d="M48 36h46M48 48h34M70 20l-10 20 14 10-8 22" fill="none" stroke="#8fa6ba" stroke-width="4" />
  </g>,
);

export const hotpot = picture(
  470,
  700,
  <g>
    <rect width="470" height="700" rx="50" fill="#20242e" />
    <rect x="18" y="18" width="434" height="664" rx="36" fill="#f4f1ea" />
    <rect x="44" y="62" width="382" height="64" rx="32" fill="#ffffff" stroke="#d9d2c4" stroke-width="4" />
    <Letters at={[214, 94]} size={32} fill={ink}>
      附近的狗肉火锅
    </Letters>
    <Prop art="magnifying-glass-tilted-left" at={[394, 94]} size={40} />
    <Prop art="pot-of-food" at={[235, 260]} size={210} />
    <Letters at={[235, 410]} size={36} fill="#c8343c">
      搜过 38 次
    </Letters>
    <path d="M60 450h350" stroke="#d9d2c4" stroke-width="4" />
    <Letters at={[235, 500]} size={30} fill={ink}>
      最近还搜过：
    </Letters>
    <Letters at={[235, 556]} size={32} fill={ink}>
      遛狗不用还吗
    </Letters>
    <Letters at={[235, 612]} size={32} fill={ink}>
      一只狗几人份
    </Letters>
  </g>,
);

export const stain = picture(
  56,
  60,
  <path d="M10 16q8-16 22-10 18-4 18 14 8 16-8 22-4 18-18 10-18 4-16-14-8-12 2-22z" fill="#ee5f6b" opacity=".8" />,
);

/** Three of them: it was no friendly cat. */
export const plasters = picture(
  56,
  56,
  <g>
    {[-34, 6, 44].map((turn, i) => (
      <g transform={`translate(28 ${14 + i * 14}) rotate(${turn})`}>
        <rect x="-24" y="-7" width="48" height="14" rx="7" fill="#f6d9a8" />
        <rect x="-8" y="-7" width="16" height="14" fill="#fff3dc" />
      </g>
    ))}
  </g>,
);

export const strand = picture(
  46,
  180,
  <path
    d="M14 2q24 40 10 88t6 86M24 2q22 50 8 96t-4 70M8 6q20 40 8 84t0 70"
    fill="none"
    stroke="#b5623c"
    stroke-width="8"
    stroke-linecap="round"
  />,
);

export const umbrella = picture(
  70,
  230,
  <g>
    <path d="M35 200q0 24 18 22t12-20" fill="none" stroke="#8e3f6a" stroke-width="8" stroke-linecap="round" />
    <path d="M35 4v200" stroke="#8e3f6a" stroke-width="7" />
    <path d="M35 14q34 70 26 150l-26 10-26-10Q1 84 35 14z" fill="#f47fa6" />
    <path d="M35 14q8 80 0 160l-26-10Q1 84 35 14z" fill="#ff9fc0" />
    <path d="M8 140q28 14 54 0" fill="none" stroke="#ffffff" stroke-width="8" />
  </g>,
);

/** With teeth in it. */
export const birthmark = picture(
  52,
  48,
  <g fill="none" stroke="#a35a48" stroke-width="8" stroke-linecap="round" stroke-dasharray="1 10">
    <path d="M6 20Q26 -6 46 20" />
    <path d="M8 30q18 24 36 0" />
  </g>,
);

export const stall = picture(
  110,
  60,
  <g>
    <rect width="110" height="60" rx="8" fill="#fff3dc" />
    <Letters at={[55, 20]} size={24} fill="#c8343c">
      狗肉
    </Letters>
    <Letters at={[55, 44]} size={24} fill="#c8343c">
      排档
    </Letters>
  </g>,
);

export const paints = picture(
  84,
  70,
  <g>
    {['#ee5f5b', '#ffc23c', '#d8434f'].map((colour, i) => (
      <g transform={`translate(${10 + i * 24} 4) rotate(${i * 8 - 8})`}>
        <rect x="2" width="10" height="10" fill="#5a606c" />
        <path d="M0 10h14l4 44H-4z" fill="#f4f7fb" />
        <path d="M-1 24h16l2 18H-3z" fill={colour} />
      </g>
    ))}
  </g>,
);
