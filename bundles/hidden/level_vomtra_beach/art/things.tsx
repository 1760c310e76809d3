/** What people bring to the sea. Each stands in a field 128 x 128, or hangs from its upper edge. */
import { darker, Letters, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { sunbather } from './guests.tsx';

const syrup = (colour: string) => (
  <g>
    <path d="M50 18h28v22q18 8 18 28v46q0 10-10 10H42q-10 0-10-10V68q0-20 18-28z" fill={colour} />
    <path d="M40 68q0-14 12-20v72h-6q-6 0-6-6z" fill="#fff" opacity=".32" />
    <rect x="46" y="4" width="36" height="18" rx="6" fill="#fff6e2" />
    <rect x="34" y="74" width="60" height="30" fill="#fffaf0" />
    <path d="M64 98q-14-12-8-18 5-4 8 2 3-6 8-2 6 6-8 18z" fill={colour} />
  </g>
);

const cups = (
  <g>
    {[92, 70, 48, 26].map((y, index) => (
      <path d={`M34 ${y}h60l-6 32H40z`} fill={index % 2 ? '#ff8f7a' : '#fffaf0'} stroke="#e8d9c2" stroke-width="2" />
    ))}
    <ellipse cx="64" cy="26" rx="30" ry="6" fill="#e9dcc6" />
    <path d="M82 28h10l-4 94h-6z" fill="#2a1020" opacity=".1" />
  </g>
);

const soda = (
  <g>
    <path d="M70 40L84 2" stroke="#ff6f61" stroke-width="7" stroke-linecap="round" />
    <path d="M52 26h24v24q14 8 14 26v40q0 8-8 8H46q-8 0-8-8V76q0-18 14-26z" fill="#69c8d8" />
    <path d="M38 80h52v36q0 8-8 8H46q-8 0-8-8z" fill="#ff9f43" />
    <path d="M45 76q0-12 9-18v60h-4q-5 0-5-5z" fill="#fff" opacity=".45" />
    <rect x="49" y="22" width="30" height="9" rx="4" fill="#d6f3f5" />
  </g>
);

const bathTowel = (
  <g>
    <path d="M20 0h88v108q-44 12-88 0z" fill="#fff8ec" />
    <path d="M20 16h88v18H20zM20 52h88v18H20zM20 88h88v16H20z" fill="#4fb8b4" />
    <path d="M84 0h24v108l-24 5z" fill="#2a1020" opacity=".08" />
    {[30, 98].map(x => (
      <rect x={x - 4} y="-8" width="8" height="22" rx="3" fill="#d99a52" />
    ))}
  </g>
);

/** Rolled up, three of them. */
const towels = (
  <g>
    {(
      [
        [36, 100, '#f58f84'],
        [88, 100, '#6cc5c0'],
        [62, 60, '#ffd36b'],
      ] as const
    ).map(([x, y, colour]) => (
      <g>
        <circle cx={x} cy={y} r="25" fill={colour} />
        <path
          d={`M${x} ${y}q8-2 6 7-6 9-15 2-7-12 5-19 16-4 20 10-2 21-18 18`}
          fill="none"
          stroke={darker(colour, 0.18)}
          stroke-width="4"
        />
        <path d={`M${x - 18} ${y - 10}q6-10 18-12`} fill="none" stroke="#fff" stroke-width="5" opacity=".6" />
      </g>
    ))}
  </g>
);

const bag = (
  <g>
    <path d="M38 62Q40 8 64 8t26 54" fill="none" stroke="#a8693f" stroke-width="8" />
    <path d="M8 52H120l-10 66q-1 6-8 6H26q-7 0-8-6z" fill="#f0d9a8" />
    <path d="M10 66h108l-3 18H13zM15 98h98l-3 16H18z" fill="#ee7f73" />
    <path d="M94 52h26l-10 66q-1 6-8 6H86z" fill="#2a1020" opacity=".09" />
    <rect x="5" y="47" width="118" height="11" rx="5" fill="#fff1d0" />
  </g>
);

const flippers = (
  <g>
    {[
      [4, '#3d6fb5'],
      [62, '#4a80c8'],
    ].map(([x, colour]) => (
      <g transform={`translate(${x} 0)`}>
        <path d="M20 18q11-12 22 0l16 100q-8 8-14 0-7 8-13 0-6 8-13 0-7 8-14 0z" fill={colour as string} />
        <path d="M22 52l-7 56M31 52v58M40 52l7 56" stroke="#2c5590" stroke-width="4" />
        <path d="M19 22q12-12 24 0l3 20H16z" fill="#263f6b" />
      </g>
    ))}
  </g>
);

const kickboard = (
  <g>
    <path d="M22 124V46Q22 6 64 6t42 40v78z" fill="#ffcf4a" />
    <path d="M22 124V46Q22 6 64 6q-30 8-30 42v76z" fill="#fff" opacity=".4" />
    <path d="M22 70h84v16H22zM22 98h84v10H22z" fill="#f2745f" />
  </g>
);

const net = (
  <g>
    <path d="M6 118q4-66 52-74 50 0 64 74-56 12-116 0z" fill="#8fae9a" />
    <path
      d="M20 76l86 44M38 54l78 42M10 104l60-58M34 122l66-62M70 122l44-44M14 92l50 30"
      stroke="#c9dcc6"
      stroke-width="5"
    />
    {[
      [22, 108],
      [62, 46],
      [100, 104],
      [60, 112],
    ].map(([x, y]) => (
      <g>
        <circle cx={x} cy={y} r="13" fill="#e9774f" />
        <circle cx={x! - 4} cy={y! - 4} r="5" fill="#ffc0a0" />
      </g>
    ))}
  </g>
);

const barrel = (
  <g>
    <path d="M24 12h80q18 50 0 112H24Q6 62 24 12z" fill="#a8693f" />
    <path d="M46 12q-10 54 0 112M64 12v112M82 12q10 54 0 112" fill="none" stroke="#86502e" stroke-width="4" />
    <path d="M19 30h90l3 13H16zM16 92h96l-3 13H19z" fill="#6d7683" />
    <ellipse cx="64" cy="13" rx="40" ry="8" fill="#c98a5a" />
    <path d="M28 20q-10 44 0 96h8q-10-50 0-96z" fill="#fff" opacity=".18" />
  </g>
);

const oneFish = (x: number, y: number, turn: number, colour: string) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <path d="M-34 0Q-8-24 22-4L38-16q-4 16 0 32L22 4Q-8 24-34 0z" fill={colour} />
    <path d="M-30 2Q-8 20 20 4-4 8-30 2z" fill="#fff" opacity=".55" />
    <circle cx="-20" cy="-3" r="4" fill="#fff" />
    <circle cx="-20" cy="-3" r="2" fill="#203040" />
  </g>
);

/** On ice. */
const fishes = (
  <g>
    <path d="M8 122q-2-24 18-32 40-20 78 2 20 10 18 30z" fill="#dff3fa" />
    <path d="M26 100l16-12 12 14zM78 98l18-8 8 16z" fill="#fff" />
    {oneFish(44, 78, -62, '#6f9fc8')}
    {oneFish(68, 70, -80, '#86b4d6')}
    {oneFish(92, 80, -104, '#5f8fbb')}
    <path d="M10 122q4-18 26-20 32-8 60 2 22 4 24 18z" fill="#eefafd" />
  </g>
);

const shellHeap = (
  <g>
    {(
      [
        [28, 100, '#f7b9a0'],
        [98, 100, '#ffd9a8'],
        [64, 98, '#f49c9c'],
        [46, 70, '#ffe6c7'],
        [84, 72, '#f2b8c6'],
      ] as const
    ).map(([x, y, colour]) => (
      <g>
        <path d={`M${x} ${y + 24}q-34-16-24-36 24-22 48 0 10 20-24 36z`} fill={colour} />
        <path
          d={`M${x} ${y + 22}l-16-34M${x} ${y + 22}l-6-40M${x} ${y + 22}l6-40M${x} ${y + 22}l16-34`}
          stroke={darker(colour, 0.14)}
          stroke-width="3"
        />
      </g>
    ))}
  </g>
);

/** For sand: a star would be too much. */
const moulds = (
  <g>
    <path d="M6 122l8-44h10V64h12v14h10V64h12v14h8l6 44z" fill="#8d6be0" />
    <path d="M6 122l8-44h8l-4 44z" fill="#fff" opacity=".3" />
    <path d="M74 122q-4-40 24-48 28 8 24 48z" fill="#5cc46a" />
    <path d="M84 118q-2-28 12-36" fill="none" stroke="#fff" stroke-width="5" opacity=".5" />
  </g>
);

const book = (
  <g>
    <path d="M4 108l22-46h42l-4 46zM124 108l-22-46H68l-4 46z" fill="#fffaf0" />
    <path d="M4 108h120v10H4z" fill="#d9534a" />
    <path d="M26 74h32M21 84h36M16 94h40M76 74h28M76 84h32M76 94h36" stroke="#b8a898" stroke-width="4" />
  </g>
);

const starfish = (
  <g>
    <path
      d="M64 6q10 0 14 30 3 8 12 8 30-4 33 6 1 10-25 26-6 6-3 14 13 28 4 34-9 5-30-17-5-4-10 0-21 22-30 17-9-6 4-34 3-8-3-14Q4 60 5 50q3-10 33-6 9 0 12-8Q54 6 64 6z"
      fill="#f58a4b"
    />
    <g fill="#ffc79a">
      {[
        [64, 26],
        [64, 44],
        [104, 56],
        [86, 62],
        [24, 56],
        [42, 62],
        [92, 106],
        [78, 90],
        [36, 106],
        [50, 90],
      ].map(([x, y]) => (
        <circle cx={x} cy={y} r="5" />
      ))}
    </g>
    <circle cx="56" cy="66" r="4" fill="#5b2f1a" />
    <circle cx="72" cy="66" r="4" fill="#5b2f1a" />
    <path d="M58 75q6 6 12 0" fill="none" stroke="#5b2f1a" stroke-width="4" stroke-linecap="round" />
  </g>
);

const rubberDuck = (
  <g>
    <path d="M10 78q14 14 32 2 34-12 58 4 12-4 20-18 10 34-16 52-40 14-76 0Q8 106 10 78z" fill="#ffcf33" />
    <path d="M60 88q24-8 36 6-12 20-32 10-8-6-4-16z" fill="#f2b21b" />
    <circle cx="44" cy="46" r="34" fill="#ffdc55" />
    <path d="M16 50Q-2 54 4 64q12 6 28 0z" fill="#f5823a" />
    <circle cx="36" cy="38" r="6" fill="#43301f" />
    <circle cx="34" cy="36" r="2.4" fill="#fff" />
    <path d="M54 20q12 8 14 22" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
  </g>
);

/** Of the same stuff as the towel. */
const swimTrunks = (
  <g>
    <path d="M18 10h92l12 88q-22 10-46 6L64 62 52 104q-24 4-46-6z" fill="#fff8ec" />
    <path
      d="M16 26h96l2 16H14zM12 58h51l-6 16H10zM65 58h51l2 16H71zM8 88h48l-4 16q-24 4-46-6zM72 88h48l2 10q-22 10-46 6z"
      fill="#4fb8b4"
    />
    <path d="M18 10h92l2 12H16z" fill="#2f8d8a" />
    <path d="M58 18l-6 20M70 18l6 18" stroke="#ff6f61" stroke-width="6" stroke-linecap="round" />
    {[28, 100].map(x => (
      <rect x={x - 4} y="-6" width="8" height="22" rx="3" fill="#d99a52" />
    ))}
  </g>
);

const beachBall = (
  <g>
    <circle cx="64" cy="64" r="60" fill="#fffaf2" />
    <path d="M64 4q-44 10-56 40 0 30 6 50Q30 40 64 26z" fill="#ee5f5b" />
    <path d="M64 26q40 4 58 26 4 20-2 38Q96 50 64 26z" fill="#4fa3e3" />
    <path d="M64 26q-4 50 6 98-26 2-44-12Q36 60 64 26z" fill="#ffc23c" />
    <circle cx="64" cy="24" r="11" fill="#fff" />
    <path d="M108 24a60 60 0 0 1-84 84 60 60 0 0 0 84-84z" fill="#2a1020" opacity=".12" />
  </g>
);

const sunHat = (
  <g>
    <ellipse cx="64" cy="100" rx="62" ry="23" fill="#d9a552" />
    <ellipse cx="64" cy="95" rx="62" ry="22" fill="#f3cd7f" />
    <path d="M28 92Q26 30 64 30t36 62q-36 18-72 0z" fill="#f9dc98" />
    <path d="M28 76q36 18 72 0v18q-36 18-72 0z" fill="#e0566a" />
    <path d="M38 44q26 10 52 0M32 60q32 12 64 0" fill="none" stroke="#e0b465" stroke-width="4" />
    <path d="M92 84l24 6-8 10 4 12-24-14z" fill="#c43f55" />
  </g>
);

const coolBox = (
  <g>
    <path d="M24 40Q24 10 64 10t40 30" fill="none" stroke="#dfe8ec" stroke-width="9" />
    <rect x="8" y="52" width="112" height="72" rx="10" fill="#3f8fd0" />
    <rect x="8" y="96" width="112" height="28" rx="10" fill="#3478b3" />
    <rect x="4" y="36" width="120" height="26" rx="9" fill="#f7fbfc" />
    <rect x="4" y="52" width="120" height="10" rx="5" fill="#cfdde4" />
    <Letters at={[64, 92]} size={38} fill="#fff">
      冰
    </Letters>
    <rect x="54" y="54" width="20" height="14" rx="4" fill="#ffc23c" />
  </g>
);

export const things: Record<string, Element> = {
  sunbather,
  syrup: syrup(lighter('#e0447a', 0.1)),
  cups,
  soda,
  towel: bathTowel,
  towels,
  bag,
  flippers,
  kickboard,
  net,
  barrel,
  fishes,
  'shell-heap': shellHeap,
  moulds,
  book,
  starfish,
  'rubber-duck': rubberDuck,
  'swim-trunks': swimTrunks,
  'beach-ball': beachBall,
  'sun-hat': sunHat,
  'cool-box': coolBox,
};
