/** Toys of the shop's own. Each stands in a field 128 x 128. */
import { darker, Letters, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';

/** Of the train under the ceiling. */
const wagon = (
  <g>
    <path d="M14 62q14-34 34-20 14-22 34-2 24-10 32 22z" fill="#f3c64f" />
    <circle cx="42" cy="54" r="15" fill="#5cb1d8" />
    <circle cx="86" cy="54" r="15" fill="#ee7f9b" />
    <path d="M4 60h120l-8 42H12z" fill="#4f9a6a" />
    <path d="M4 60h120l-2 11H6z" fill="#86c795" />
    <path d="M-4 92h12v8H-4zM120 92h14v8h-14z" fill="#5a4a44" />
    {[34, 94].map(x => (
      <g>
        <circle cx={x} cy="108" r="17" fill="#b23f3a" />
        <circle cx={x} cy="108" r="8" fill="#f6d98d" />
      </g>
    ))}
  </g>
);

/** A box with a window, and in it somebody who wants to come along. */
const box = (colour: string, ears: Element) => (
  <g>
    <rect x="16" y="10" width="96" height="114" rx="5" fill={colour} />
    <path d="M100 10h7q5 0 5 5v104q0 5-5 5h-7z" fill={darker(colour, 0.2)} />
    <rect x="16" y="10" width="96" height="7" rx="3" fill={lighter(colour, 0.45)} />
    <rect x="26" y="36" width="66" height="68" rx="10" fill="#fdf3dc" />
    {ears}
    <circle cx="59" cy="78" r="22" fill="#b98057" />
    <path d="M37 104q4-14 22-14t22 14z" fill="#b98057" />
    <ellipse cx="59" cy="84" rx="10" ry="8" fill="#f2d6b0" />
    <circle cx="51" cy="74" r="3" fill="#3a2a24" />
    <circle cx="67" cy="74" r="3" fill="#3a2a24" />
    <circle cx="59" cy="81" r="3.4" fill="#3a2a24" />
    <path d="M32 42l20 0-22 26z" fill="#fff" opacity=".7" />
    <path d="M64 16l3 6 7 1-5 5 1 7-6-3-6 3 1-7-5-5 7-1z" fill="#ffe28a" />
  </g>
);

const round = (
  <g fill="#b98057">
    <circle cx="43" cy="60" r="9" />
    <circle cx="75" cy="60" r="9" />
  </g>
);

const long = (
  <g fill="#b98057">
    <ellipse cx="48" cy="54" rx="6" ry="15" />
    <ellipse cx="70" cy="54" rx="6" ry="15" />
  </g>
);

const Cube = ({ x, y, colour, word }: { x: number; y: number; colour: string; word: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect width="44" height="44" rx="5" fill={darker(colour, 0.12)} />
    <rect width="44" height="38" rx="5" fill={colour} />
    <rect x="5" y="5" width="34" height="32" rx="4" fill="#fff6e0" />
    <Letters at={[22, 21]} size={28} fill={darker(colour, 0.2)}>
      {word}
    </Letters>
  </g>
);

export const things: Record<string, Element> = {
  wagon,
  bearbox: box('#e0605b', round),
  rabbitbox: box('#5b9fd4', long),
  blocks: (
    <g>
      <Cube x={8} y={80} colour="#e0605b" word="天" />
      <Cube x={56} y={80} colour="#5b9fd4" word="地" />
      <Cube x={32} y={36} colour="#efb345" word="人" />
    </g>
  ),
  candies: (
    <g>
      <path d="M20 44q0-14 16-16h56q16 2 16 16v66q0 14-16 14H36q-16 0-16-14z" fill="#d4edf2" />
      {['#ef6f7a', '#f5c04a', '#6cc08a', '#6aaee0', '#b58be0'].flatMap((colour, index) =>
        [62, 82, 102].map((y, row) => <circle cx={36 + ((index + row * 2) % 5) * 14} cy={y} r="11" fill={colour} />),
      )}
      <path d="M28 46h9v66h-9z" fill="#fff" opacity=".6" />
      <rect x="28" y="10" width="72" height="22" rx="8" fill="#d9605a" />
      <circle cx="64" cy="9" r="8" fill="#f3c64f" />
    </g>
  ),
  register: (
    <g>
      <rect x="40" y="4" width="48" height="26" rx="5" fill="#fff3d0" />
      <Letters at={[64, 17]} size={17} fill="#b2443d">
        欢迎
      </Letters>
      <path d="M30 30h68l14 58H16z" fill="#c58a3c" />
      <path d="M34 34h60l3 10H31z" fill="#f2cc7c" />
      {[50, 64, 78].flatMap((y, row) =>
        [0, 1, 2, 3].map(column => (
          <circle cx={36 - row * 2 + column * (18 + row)} cy={y} r="6" fill={column === 3 ? '#d9605a' : '#fff6e0'} />
        )),
      )}
      <rect x="8" y="88" width="112" height="36" rx="5" fill="#8d5a2b" />
      <rect x="16" y="95" width="96" height="22" rx="4" fill="#b27a3e" />
      <circle cx="64" cy="106" r="5" fill="#f6d98d" />
      <path d="M112 66h12V46" fill="none" stroke="#8a8f9c" stroke-width="6" stroke-linecap="round" />
      <circle cx="124" cy="42" r="8" fill="#d9605a" />
    </g>
  ),
  rattle: (
    <g>
      <rect x="59" y="74" width="10" height="52" rx="5" fill="#b8743c" />
      <path d="M28 44L8 70M100 44l20 26" stroke="#8a5a3a" stroke-width="4" />
      <circle cx="8" cy="72" r="8" fill="#f0b94e" />
      <circle cx="120" cy="72" r="8" fill="#f0b94e" />
      <circle cx="64" cy="44" r="42" fill="#c8423c" />
      <circle cx="64" cy="44" r="33" fill="#fff0cf" />
      <Letters at={[64, 43]} size={42} fill="#c8423c">
        福
      </Letters>
    </g>
  ),
  top: (
    <g>
      <rect x="58" y="4" width="12" height="34" rx="6" fill="#b8743c" />
      <path d="M10 54q0-20 54-20t54 20q0 26-54 72Q10 80 10 54z" fill="#3f8fc4" />
      <path d="M13 66q50 22 102 0-5 12-16 24-36 12-70 0Q17 78 13 66z" fill="#f5c34c" />
      <ellipse cx="64" cy="52" rx="52" ry="17" fill="#e5605a" />
      <ellipse cx="64" cy="50" rx="28" ry="8" fill="#fbd9a0" />
      <path d="M24 60q4 16 18 32" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".5" />
    </g>
  ),
  pinwheel: (
    <g>
      <rect x="60" y="46" width="8" height="80" rx="4" fill="#b8743c" />
      {['#e5605a', '#f5c34c', '#5cb27a', '#4fa3e3'].map((colour, index) => (
        <g transform={`rotate(${index * 90} 64 46)`}>
          <path d="M64 46V2q32 2 34 30z" fill={colour} />
          <path d="M64 46V2l14 32z" fill={darker(colour, 0.16)} />
        </g>
      ))}
      <circle cx="64" cy="46" r="7" fill="#fff6e0" />
    </g>
  ),
  duckling: (
    <g>
      <path d="M14 78q14 8 30 2 30-14 54-2 14 6 24-8 4 54-46 54H56Q18 124 14 78z" fill="#f7c531" />
      <path d="M56 90q22-14 44 0-6 22-26 20-16-2-18-20z" fill="#e9a81f" />
      <circle cx="46" cy="46" r="34" fill="#fbd449" />
      <path d="M22 52q-22-2-20 10 12 12 30 4z" fill="#ee7d2f" />
      <circle cx="36" cy="38" r="6" fill="#3a2a24" />
      <circle cx="38" cy="36" r="2" fill="#fff" />
      <path d="M50 14q6-12 14-6-2 8-8 10z" fill="#fbd449" />
    </g>
  ),
};
