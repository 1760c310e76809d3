/** What the market sells and the library lacks. Each stands in a field 128 x 128, or hangs from its upper edge. */
import { darker, Letters, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { things as grandmothers, steam } from '../../level_vomtra_kitchen/art/things.tsx';

const cup = (colour: string, word: string) => (
  <g>
    <path d="M24 30h80l-10 86q-1 8-9 8H43q-8 0-9-8z" fill={colour} />
    <path d="M82 30h22l-10 86q-1 8-9 8H72z" fill={darker(colour, 0.14)} />
    <path d="M20 20h88v14H20z" fill="#fff6e4" />
    <path d="M34 8h60l6 12H28z" fill="#e8dccb" />
    <circle cx="62" cy="76" r="24" fill="#fff6e4" />
    <Letters at={[62, 75]} size={32} fill={darker(colour, 0.35)}>
      {word}
    </Letters>
  </g>
);

/** A cardboard sign on a stick. */
const sign = (first: string, second: string, colour: string) => (
  <g>
    <rect x="59" y="80" width="10" height="46" fill="#9a6a42" />
    <rect x="2" y="14" width="124" height="74" rx="7" fill={darker('#f6dfae', 0.2)} />
    <rect x="2" y="10" width="124" height="74" rx="7" fill="#f6dfae" />
    <Letters at={[64, 32]} size={30} fill={colour}>
      {first}
    </Letters>
    <Letters at={[64, 64]} size={27} fill={darker(colour, 0.35)}>
      {second}
    </Letters>
  </g>
);

const Skewer = ({ x, turn, colour }: { x: number; turn: number; colour: string }) => (
  <g transform={`rotate(${turn} ${x} 90)`}>
    <path d={`M${x} 4v90`} stroke="#d9b377" stroke-width="4" />
    {[12, 30, 48].map((y, index) => (
      <rect x={x - 9} y={y} width="18" height="15" rx="5" fill={index === 1 ? lighter(colour, 0.3) : colour} />
    ))}
  </g>
);

export const things: Record<string, Element> = {
  goldfish: (
    <g>
      <path d="M78 66Q104 26 124 34q-6 14-2 28 6 16 4 40-26 2-48-26z" fill="#f79a45" />
      <path d="M90 64q14-18 30-22M92 72q14 16 28 20" fill="none" stroke="#fcc98a" stroke-width="5" />
      <path d="M4 68q16-36 50-32 28 4 36 30-8 28-38 32-34 2-48-30z" fill="#ee6a2c" />
      <path d="M30 42q14-26 38-16 2 10-4 18z" fill="#f79a45" />
      <path d="M10 76q20 10 46 6 18-4 28-12-8 26-34 28-30 0-40-22z" fill="#ffd9a8" />
      <path d="M42 94q4 14 18 16 0-10-4-18z" fill="#f79a45" />
      <circle cx="26" cy="60" r="10" fill="#fff" />
      <circle cx="24" cy="60" r="5.5" fill="#3a2a24" />
    </g>
  ),
  bun: (
    <g>
      <path d="M6 92q0-54 58-56 58 2 58 56 0 30-58 30T6 92z" fill="#fbf1e0" />
      <path d="M20 106q44 16 94-8-6 24-50 24-30 0-44-16z" fill="#e2cfb2" />
      <path
        d="M64 36q-10 14-34 22M64 36q-4 20-14 34M64 36q4 20 14 34M64 36q10 14 34 22"
        fill="none"
        stroke="#d9c3a2"
        stroke-width="5"
        stroke-linecap="round"
      />
      <circle cx="64" cy="37" r="7" fill="#e9d8bd" />
    </g>
  ),
  steamer: grandmothers.steamer!,
  grill: (
    <g>
      {steam}
      <path d="M10 64h108l-8 40q-1 6-8 6H26q-7 0-8-6z" fill="#3b3f4a" />
      <path d="M10 64h108l-2 10H12z" fill="#ff8a3c" />
      {[20, 40, 60, 80, 100].map((x, index) => (
        <g>
          <path d={`M${x + 4} 50v30`} stroke="#d9b377" stroke-width="4" />
          <rect x={x - 4} y="42" width="16" height="20" rx="5" fill={index % 2 ? '#a5522c' : '#c4713a'} />
        </g>
      ))}
      <path d="M28 110l-6 16M100 110l6 16" stroke="#5a5f6c" stroke-width="7" />
    </g>
  ),
  skewers: (
    <g>
      <Skewer x={40} turn={-12} colour="#b8562f" />
      <Skewer x={56} turn={-3} colour="#6a9c4a" />
      <Skewer x={73} turn={4} colour="#c4713a" />
      <Skewer x={90} turn={13} colour="#d8a23c" />
      <path d="M28 74h72l-6 44q-1 6-8 6H42q-7 0-8-6z" fill="#c9d2d9" />
      <path d="M28 74h72l-1 9H29z" fill="#eef3f6" />
      <path d="M82 83h16l-5 35q-1 6-8 6H74z" fill="#a3afb9" />
    </g>
  ),
  lemonade: cup('#8fc78a', '柠'),
  soymilk: cup('#c98a5a', '豆'),
  urn: (
    <g>
      <path d="M28 40h72v70q0 8-8 8H36q-8 0-8-8z" fill="#b9c4cc" />
      <path d="M34 40h12v78H36q-2 0-2-8z" fill="#eaf0f3" />
      <path d="M24 38q4-18 40-18t40 18z" fill="#d7dfe4" />
      <circle cx="64" cy="16" r="8" fill="#4a4f5a" />
      <rect x="54" y="94" width="20" height="8" fill="#4a4f5a" />
      <path d="M60 102h8v10h-8z" fill="#4a4f5a" />
      <rect x="22" y="116" width="84" height="10" rx="4" fill="#7d8893" />
      <rect x="50" y="56" width="40" height="26" rx="4" fill="#d9605a" />
      <Letters at={[70, 68]} size={20} fill="#fff3cf">
        热
      </Letters>
    </g>
  ),
  tub: (
    <g>
      <path d="M2 60H126l-12 56q-2 8-10 8H24q-8 0-10-8z" fill="#3f8fc4" />
      <path d="M90 60h36l-12 56q-2 8-10 8H78z" fill="#2f74a8" />
      <ellipse cx="64" cy="60" rx="62" ry="20" fill="#6ab4df" />
      <ellipse cx="64" cy="61" rx="54" ry="15" fill="#bfe9f5" />
      <path d="M30 60q14-8 28 0M70 66q14-8 28 0" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" />
      <path d="M86 56l26-44" stroke="#d9a866" stroke-width="7" stroke-linecap="round" />
      <ellipse cx="82" cy="60" rx="17" ry="8" fill="#fff" stroke="#e5605a" stroke-width="4" />
      <Letters at={[60, 100]} size={26} fill="#fff">
        捞金鱼
      </Letters>
    </g>
  ),
  sweet: sign('不甜', '不要钱', '#d8423f'),
  cheap: sign('全场', '两块钱', '#3f72b5'),
  ringtoss: sign('套中', '就是你的', '#3f8f5a'),
};
