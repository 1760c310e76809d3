/** What a poor hut has: a stove, straw, and holes. */
import { darker, lighter } from '../palette.ts';

export const hutThings = {
  /** Broken boards, with the cold behind them. */
  'wall-hole': {
    width: 130,
    height: 120,
    colour: '#8a6646',
    // The white drift repeats the lower zigzag of the pale opening 2 units higher, as 78, 104
    // against 78, 106, so reshaping one means reshaping the other. Opening, drift and flakes keep
    // their colours; the argument reaches just the broken rim and the three splinters.
    draw: (colour: string) => (
      <g>
        <path
          d="M22 20L44 6l18 14 24-16 20 22 16 8-8 28 8 24-26 10-14 18-26-12-24 10-12-24L6 66l14-18z"
          fill={darker(colour, 0.4)}
        />
        <path
          d="M32 28l14-10 16 14 20-14 16 20 12 6-6 20 6 20-20 6-12 16-20-12-18 8-8-20-14-14 12-14z"
          fill="#cfe3f2"
        />
        <path d="M34 78q24-16 44-4 20-6 28 8l-16 6-12 16-20-12-18 8z" fill="#fff" />
        <circle cx="56" cy="46" r="4" fill="#fff" />
        <circle cx="82" cy="56" r="5" fill="#fff" />
        <circle cx="68" cy="66" r="3" fill="#fff" />
        <path
          d="M22 20l24 8M106 26L90 42M122 90L98 82"
          stroke={lighter(colour, 0.2)}
          stroke-width="6"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  /** Nailed over a hole. */
  'nailed-board': {
    width: 180,
    height: 60,
    colour: '#d7a56a',
    // The whole turns about 90, 30, the middle of the 180 by 60 box, so the right end rises about
    // 6 units and the left sinks as much. Nails sit 14 from either end, 180 - 14 = 166. The curved
    // grain needs a `fill` of none, or SVG would fill its bends with black.
    draw: (colour: string) => (
      <g transform="rotate(-4 90 30)">
        <rect y="10" width="180" height="44" rx="4" fill={darker(colour, 0.3)} />
        <rect y="8" width="180" height="40" rx="4" fill={colour} />
        <path
          d="M24 20q60 8 130 0M18 36q70-8 144 2"
          fill="none"
          stroke={darker(colour, 0.2)}
          stroke-width="4"
          stroke-linecap="round"
        />
        {[14, 166].map(x => (
          <g>
            <circle cx={x} cy="20" r="5" fill="#6b7380" />
            <circle cx={x} cy="38" r="5" fill="#6b7380" />
          </g>
        ))}
      </g>
    ),
  },
  'iron-stove': {
    width: 170,
    height: 400,
    colour: '#59596a',
    // The pipe ends at 204 and the legs begin at 366. Both are painted before the body, so the top
    // plate (196 to 218) and the body's dark edge (down to 374) hide the joints. Flames stand on y
    // 326, the floor of the opening (254 + 72), and keep their colours.
    draw: (colour: string) => (
      <g>
        <path d="M70 0h30v204H70z" fill={colour} />
        <path d="M70 0h9v204h-9z" fill={lighter(colour, 0.25)} />
        <path d="M62 70h46v14H62zM62 150h46v14H62z" fill={darker(colour, 0.3)} />
        <path d="M26 366l-8 34h20l8-34zM144 366l8 34h-20l-8-34z" fill={darker(colour, 0.4)} />
        <rect x="10" y="206" width="150" height="168" rx="18" fill={darker(colour, 0.3)} />
        <rect x="10" y="206" width="150" height="160" rx="18" fill={colour} />
        <rect x="2" y="196" width="166" height="22" rx="10" fill={lighter(colour, 0.16)} />
        <rect x="36" y="246" width="98" height="88" rx="14" fill={darker(colour, 0.5)} />
        <rect x="44" y="254" width="82" height="72" rx="9" fill="#3a1f24" />
        <path d="M54 326q-8-30 14-50 2 16 12 18 2-24 18-32-2 22 14 36 8 12 4 28z" fill="#ff9a3d" />
        <path d="M68 326q-4-18 10-28 4 10 10 10 2-8 8-12 0 12 6 18 2 6 0 12z" fill="#ffe27a" />
        <rect x="136" y="278" width="10" height="26" rx="5" fill="#c9a04a" />
        <rect x="46" y="344" width="78" height="8" rx="4" fill={darker(colour, 0.4)} />
      </g>
    ),
  },
  'straw-heap': {
    width: 300,
    height: 110,
    colour: '#ecc46c',
    // The stalks are single straight lines, which enclose no area, so they need no `fill` setting;
    // a curved one would. Dark stalks go under light ones, and some run past the heap's outline to
    // roughen it.
    draw: (colour: string) => (
      <g>
        <path d="M4 106Q10 50 76 40 130-4 190 26 276 30 296 106z" fill={darker(colour, 0.22)} />
        <path d="M10 100Q20 52 80 44 134 4 188 32 268 38 288 100z" fill={colour} />
        <path
          d="M40 90l54-34M70 100l40-50M110 96l20-62M150 98l6-66M186 98l-10-60M214 98l-18-54M250 96l-40-40M24 102L4 86M278 100l18-20M96 44L78 26M196 32l18-20"
          stroke={darker(colour, 0.2)}
          stroke-width="5"
          stroke-linecap="round"
        />
        <path
          d="M56 84l34-34M128 84l8-40M170 86l2-44M232 86l-28-30"
          stroke={lighter(colour, 0.4)}
          stroke-width="5"
          stroke-linecap="round"
        />
      </g>
    ),
  },
};
