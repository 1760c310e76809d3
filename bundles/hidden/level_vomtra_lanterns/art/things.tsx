/** What is sold, eaten and let off tonight. Each stands in a field 128 x 128, or hangs from its upper edge. */
import { darker, Letters, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { things as kitchen } from '../../level_vomtra_kitchen/art/things.tsx';
import { fishLantern, melon, melonLamp, moonLamp, palace, rabbitLantern, round } from './lamps.tsx';

/** "One small house, five rooms, no door." */
const riddle = (
  <g>
    <path d="M64 0v12" stroke="#e8b84a" stroke-width="4" />
    <path d="M40 10h48v106l-24-8-24 8z" fill="#f2695c" />
    <path d="M46 18h36v84l-18-6-18 6z" fill="#ffe9b0" />
    <Letters at={[64, 36]} size={27} fill="#a8322c">
      猜
    </Letters>
    <Letters at={[64, 64]} size={27} fill="#a8322c">
      一
    </Letters>
    <Letters at={[64, 88]} size={27} fill="#a8322c">
      猜
    </Letters>
  </g>
);

const plum = (
  <g>
    <path d="M64 84q-6-34-34-52M66 84q4-40 30-66M60 62q20-8 20-34" fill="none" stroke="#6d4636" stroke-width="6" />
    {(
      [
        [28, 30],
        [44, 44],
        [80, 26],
        [98, 16],
        [88, 42],
        [58, 58],
        [66, 16],
      ] as const
    ).map(([x, y]) => (
      <g>
        <circle cx={x} cy={y} r="11" fill="#f0708a" />
        <circle cx={x - 3} cy={y - 3} r="6" fill="#ffb3c0" />
        <circle cx={x} cy={y} r="3" fill="#ffe07a" />
      </g>
    ))}
    <path d="M46 80h36l-4 12q18 8 12 32H38q-6-24 12-32z" fill="#7fb0c8" />
    <path d="M50 92q-10 12-4 28" fill="none" stroke="#d9eef6" stroke-width="6" stroke-linecap="round" />
  </g>
);

const wine = (
  <g>
    <path d="M34 34h60q28 20 20 56-4 34-20 34H34q-16 0-20-34-8-36 20-56z" fill="#7a5238" />
    <path d="M32 44Q14 62 22 92q4 20 10 26 0-44 8-74z" fill="#a87a58" />
    <path d="M28 36q0-26 36-26t36 26q-10 12-18 2-8 12-18 2-10 10-18-2-10 10-18-2z" fill="#c9453c" />
    <path d="M36 34h56" stroke="#f0c24c" stroke-width="6" />
    <rect x="44" y="58" width="44" height="44" fill="#f2d9a4" transform="rotate(45 66 80)" />
    <Letters at={[66, 80]} size={36} fill="#a8322c">
      酒
    </Letters>
  </g>
);

/** A box of cakes, tied with a string. */
const pastry = (
  <g>
    <path d="M8 54h112v70H8z" fill="#efc78a" />
    <path d="M96 54h24v70H96z" fill="#2a1020" opacity=".1" />
    <path d="M4 36h120v24H4z" fill="#d95a4c" />
    <path d="M4 36h120v7H4z" fill="#f08d7a" />
    <path d="M60 36h8v88h-8zM8 84h112v7H8z" fill="#fff3d0" />
    <path d="M64 36Q34 8 42 28l22 8q30-28 22-8z" fill="none" stroke="#fff3d0" stroke-width="6" />
    <rect x="22" y="66" width="28" height="50" rx="3" fill="#d95a4c" />
    <Letters at={[36, 91]} size={23} fill="#ffe9a0">
      酥
    </Letters>
  </g>
);

const teaTin = (
  <g>
    <rect x="24" y="36" width="80" height="88" rx="8" fill="#5f8f6a" />
    <rect x="30" y="40" width="11" height="80" rx="5" fill="#a5cfa8" opacity=".8" />
    <path d="M28 20h72v20H28z" fill="#f0c24c" />
    <path d="M28 20h72v6H28z" fill="#ffe08a" />
    <circle cx="66" cy="80" r="25" fill="#fff3d0" />
    <Letters at={[66, 80]} size={34} fill="#3f6f4a">
      茶
    </Letters>
  </g>
);

/** Blown from sugar, eaten by the tail first. */
const sugarMan = (
  <g>
    <path d="M64 74v50" stroke="#c79a5c" stroke-width="7" />
    <rect x="40" y="112" width="48" height="12" rx="4" fill="#8a5636" />
    <path d="M30 46q-10-26 12-30 8-14 24-10 26-4 28 18 18 8 6 26-4 28-34 28t-36-32z" fill="#e9a13c" />
    <path d="M38 42q-4-16 12-20" fill="none" stroke="#ffe3a0" stroke-width="7" stroke-linecap="round" />
    <path
      d="M94 30q22-14 20 6-6 14-16 10M44 14l-8-12M60 8l2-8"
      stroke="#e9a13c"
      stroke-width="9"
      fill="none"
      stroke-linecap="round"
    />
    <circle cx="56" cy="38" r="4" fill="#8a4a1c" />
    <circle cx="76" cy="38" r="4" fill="#8a4a1c" />
    <path d="M60 50q6 6 12 0" fill="none" stroke="#8a4a1c" stroke-width="4" stroke-linecap="round" />
  </g>
);

/** Rolls for the lantern maker. */
const paper = (
  <g>
    {(
      [
        [34, 106, '#f2a0a8'],
        [72, 106, '#fff0c8'],
        [106, 108, '#a8d0dc'],
        [54, 76, '#ffd06a'],
        [90, 78, '#b8d89a'],
      ] as const
    ).map(([x, y, colour]) => (
      <g>
        <circle cx={x} cy={y} r="18" fill={colour} />
        <circle cx={x} cy={y} r="9" fill={lighter(colour, 0.45)} />
        <circle cx={x} cy={y} r="4" fill={darker(colour, 0.4)} />
      </g>
    ))}
  </g>
);

const paints = (
  <g>
    <path d="M48 66L34 4M64 66V0M80 66L98 8" stroke="#c99a62" stroke-width="7" />
    <path d="M28 18l12-2-4-16q-10 6-8 18zM58 14h12L64-4q-8 8-6 18zM92 20l12 2q4-12-4-18z" fill="#4a3a4a" />
    <path d="M26 62h76l-6 62H32z" fill="#e6eef2" />
    <path d="M26 62h76l-1 10H27z" fill="#6f9fc8" />
    <path d="M42 96q10-14 22-4 12 12 24-4" fill="none" stroke="#6f9fc8" stroke-width="6" />
  </g>
);

const rockets = (
  <g>
    <path d="M4 70h120v54H4z" fill="#5a4a9c" />
    <path d="M4 70h120v9H4z" fill="#8a7ad0" />
    {[18, 42, 66, 90].map((x, index) => (
      <g>
        <rect x={x} y={32 + (index % 2) * 6} width="20" height="42" fill={index % 2 ? '#f0c24c' : '#e0584c'} />
        <path d={`M${x - 3} ${33 + (index % 2) * 6}l13-24 13 24z`} fill={index % 2 ? '#e0584c' : '#f0c24c'} />
      </g>
    ))}
    <Letters at={[64, 102]} size={34} fill="#ffe9a0">
      烟花
    </Letters>
  </g>
);

const sled = (
  <g>
    <path d="M2 92q-4 26 18 26h96" fill="none" stroke="#8fa3b5" stroke-width="8" stroke-linecap="round" />
    <path d="M30 92v24M96 92v24" stroke="#a8693f" stroke-width="9" />
    <path d="M4 76h118v12H4zM10 90h112v8H10z" fill="#c98d55" />
    <path d="M4 76h118v4H4z" fill="#e9b680" />
    <path d="M8 78Q2 40 40 44" fill="none" stroke="#d8574c" stroke-width="5" />
  </g>
);

const gong = (
  <g>
    <path d="M16 124V14q0-8 8-8h80q8 0 8 8v110" fill="none" stroke="#a8483c" stroke-width="11" />
    <path d="M4 122h28M96 122h28" stroke="#a8483c" stroke-width="9" stroke-linecap="round" />
    <path d="M44 8v22M84 8v22" stroke="#fff3d0" stroke-width="4" />
    <circle cx="64" cy="66" r="42" fill="#b98330" />
    <circle cx="62" cy="63" r="39" fill="#e6b650" />
    <circle cx="62" cy="63" r="26" fill="#d6a03c" />
    <circle cx="62" cy="63" r="13" fill="#f4d27c" />
    <path d="M32 50q8-16 24-18" fill="none" stroke="#fff3c8" stroke-width="6" stroke-linecap="round" />
  </g>
);

const tangyuan = (
  <g>
    <path d="M4 66H124q-6 56-44 58H48Q10 122 4 66z" fill="#4f7fc0" />
    <path d="M86 66h38q-6 56-44 58H64q20-16 22-58z" fill="#2a1020" opacity=".14" />
    <ellipse cx="64" cy="66" rx="60" ry="17" fill="#f4f8fb" />
    <ellipse cx="64" cy="66" rx="52" ry="13" fill="#e9d9a8" />
    {[
      [36, 60],
      [64, 66],
      [92, 60],
      [50, 48],
      [79, 48],
    ].map(([x, y]) => (
      <g>
        <circle cx={x} cy={y} r="17" fill="#fffdf8" />
        <path d={`M${x! - 12} ${y! + 9}q12 10 24 0-12 6-24 0z`} fill="#d9ccb8" />
      </g>
    ))}
  </g>
);

const pinwheel = (
  <g>
    <rect x="60" y="56" width="8" height="70" rx="3" fill="#c99a62" />
    {['#ee5f5b', '#ffc23c', '#4fa3e3', '#5cc46a'].map((colour, index) => (
      <g transform={`rotate(${index * 90} 64 50)`}>
        <path d="M64 50V2q32 8 30 34z" fill={colour} />
        <path d="M64 50V2l12 28z" fill="#fff" opacity=".35" />
      </g>
    ))}
    <circle cx="64" cy="50" r="8" fill="#fff3d0" />
  </g>
);

const copperCoin = (
  <g>
    <circle cx="64" cy="66" r="58" fill="#a8762c" />
    <circle cx="62" cy="62" r="56" fill="#dcae4e" />
    <circle cx="62" cy="62" r="45" fill="#c4923a" />
    <rect x="46" y="46" width="32" height="32" fill="#6d4a20" />
    <rect x="46" y="46" width="32" height="32" fill="none" stroke="#f0cf7c" stroke-width="5" />
    {(
      [
        [62, 30, '招'],
        [62, 94, '财'],
        [94, 62, '进'],
        [30, 62, '宝'],
      ] as const
    ).map(([x, y, letter]) => (
      <Letters at={[x, y]} size={25} fill="#ffe9a8">
        {letter}
      </Letters>
    ))}
  </g>
);

const operaMask = (
  <g>
    <path d="M14 34Q20 2 64 2t50 32q4 60-50 92Q10 94 14 34z" fill="#fffaf2" />
    <path d="M14 34Q20 2 64 2t50 32q0 20-12 16-16-16-32 4-6 8-12 0-16-20-32-4-12 4-12-16z" fill="#d8383f" />
    <path d="M64 2q12 16 0 42-12-26 0-42z" fill="#f0c24c" />
    <path d="M20 56q20-18 36 6-18 14-36-6zM108 56q-20-18-36 6 18 14 36-6z" fill="#2f2a3a" />
    <circle cx="40" cy="58" r="5" fill="#fff" />
    <circle cx="88" cy="58" r="5" fill="#fff" />
    <path d="M24 78q14 2 18 20M104 78q-14 2-18 20" fill="none" stroke="#2f2a3a" stroke-width="6" />
    <path d="M46 96q18 14 36 0-18-8-36 0z" fill="#d8383f" />
  </g>
);

const luckyKnot = (
  <g fill="none" stroke="#dc3d33" stroke-width="8">
    <path d="M64 0v16" stroke-width="5" />
    <path d="M64 14l34 34-34 34-34-34z" fill="#b8302a" />
    <path d="M47 31l34 34M81 31L47 65M38 40l34 34M90 40L56 74" stroke="#f2695c" stroke-width="5" />
    <circle cx="30" cy="48" r="10" />
    <circle cx="98" cy="48" r="10" />
    <path d="M54 86l-8 38M64 86v40M74 86l8 38" />
    <path d="M52 90h24" stroke="#f0c24c" />
  </g>
);

/** Its dancers have gone for soup. */
const lionHead = (
  <g>
    <path d="M8 66Q0 20 40 14q24-16 48 0 40 6 32 52 4 58-56 58T8 66z" fill="#e0443a" />
    <path d="M14 50q4-28 32-28l-6 22zM114 50q-4-28-32-28l6 22z" fill="#ffc94d" />
    <path d="M56 18l8-16 8 16-8 14z" fill="#5cc4a8" />
    <circle cx="38" cy="58" r="18" fill="#fff" />
    <circle cx="90" cy="58" r="18" fill="#fff" />
    <circle cx="42" cy="60" r="9" fill="#2f2a3a" />
    <circle cx="86" cy="60" r="9" fill="#2f2a3a" />
    <path d="M18 44q20-16 38 0M72 44q18-16 38 0" fill="none" stroke="#fff3d8" stroke-width="9" stroke-linecap="round" />
    <circle cx="64" cy="78" r="11" fill="#5cc4a8" />
    <path d="M20 90q44 16 88 0-4 32-44 32T20 90z" fill="#5f1f2a" />
    <path d="M28 94h72l-4 9H32z" fill="#fff" />
    <path d="M12 118q12-12 24 4 14-12 28 2 14-14 28-2 12-16 24-4l-6 10H18z" fill="#fff3d8" />
  </g>
);

export const things: Record<string, Element> = {
  round,
  palace,
  melon,
  'melon-lamp': melonLamp,
  'moon-lamp': moonLamp,
  'rabbit-lantern': rabbitLantern,
  'fish-lantern': fishLantern,
  riddle,
  plum,
  wine,
  pastry,
  'tea-tin': teaTin,
  'sugar-man': sugarMan,
  paper,
  paints,
  rockets,
  sled,
  gong,
  steamer: kitchen.steamer!,
  bowls: kitchen.bowls!,
  tangyuan,
  pinwheel,
  'copper-coin': copperCoin,
  'opera-mask': operaMask,
  'lucky-knot': luckyKnot,
  'lion-head': lionHead,
};
