/** A car in pieces, so that people can sit in it: what is behind them, what is before them, and wheels that turn. */
import { darker, lighter } from '../palette.ts';

/**
 * Closed with `z`, so that the windows can be joined on as further subpaths; it needs to keep
 * surrounding them for the holes to be cut.
 */
const body =
  'M14 196Q4 150 30 132L120 118 186 40Q200 22 226 20H380Q406 20 424 38L500 112 590 128Q620 134 622 166L620 208Q618 222 602 222H30Q16 222 14 196z';
/**
 * Two closed shapes, with the pillar between the doors left standing from x 292 to 312.
 * `car-inside` repeats the outer edge of both as one shape in its own path, so a change here has
 * to be made there too.
 */
const windows = 'M152 116L204 54Q210 46 222 46H292V116zM312 46H376Q390 46 400 56L458 116H312z';

/**
 * `car-body` and `car-inside` have the same 636 by 230 box, and their coordinates match only when
 * both are placed at the same spot and scale.
 */
export const carThings = {
  /** From outside, with holes for its windows and no wheels: what sits in it is drawn before it. */
  'car-body': {
    width: 636,
    height: 230,
    colour: '#e8605a',
    // The shell is painted twice, the coloured one 7 higher, so the dark one shows along the
    // bottom and just inside the top of the windows. Those holes shift as well: one is open from
    // 46 to 116, the other from 39 to 109, and what can be seen through both is 46 to 109.
    // `evenodd` is needed on each, or the windows might fill in. The seam at x 302 runs down the
    // middle of the pillar.
    draw: (colour: string) => (
      <g>
        <path d={`${body}${windows}`} fill={darker(colour, 0.28)} fill-rule="evenodd" />
        <path d={`${body}${windows}`} fill={colour} fill-rule="evenodd" transform="translate(0 -7)" />
        <path
          d="M190 44Q204 26 228 24H378Q400 24 416 38"
          fill="none"
          stroke={lighter(colour, 0.4)}
          stroke-width="7"
          stroke-linecap="round"
        />
        <path
          d="M30 144L470 128 596 140"
          fill="none"
          stroke={lighter(colour, 0.3)}
          stroke-width="6"
          stroke-linecap="round"
        />
        <path
          d="M302 46V206M156 130q-16 40 0 76M470 120q12 44-6 86"
          fill="none"
          stroke={darker(colour, 0.26)}
          stroke-width="5"
        />
        <rect x="262" y="142" width="30" height="9" rx="4.5" fill={darker(colour, 0.4)} />
        <rect x="426" y="138" width="30" height="9" rx="4.5" fill={darker(colour, 0.4)} />
        <path d="M582 136q34 4 36 28l-34 2q-14-14-2-30z" fill="#fff3c4" />
        <path d="M16 150l24-2v26H12z" fill="#c4333a" />
        <rect x="8" y="186" width="620" height="20" rx="10" fill="#5a6072" />
        <path d="M166 110L214 54h16l-48 56zM330 112l34-60h16l-34 60z" fill="#fff" opacity=".34" />
      </g>
    ),
  },
  /** Lies behind who sits in it. */
  'car-inside': {
    width: 636,
    height: 230,
    colour: '#7d94b0',
    // The dark shape is larger than the windows on each side, from 140 to 476 against 152 to 458,
    // so its edges stay behind the shell. The two seats have one outline, 154 apart, one for each
    // window.
    draw: (colour: string) => (
      <g>
        <path d="M140 122L204 36H390L476 122z" fill={darker(colour, 0.35)} />
        <path d="M152 116L204 54Q210 46 222 46H376Q390 46 400 56L458 116z" fill={lighter(colour, 0.3)} />
        <path d="M176 116q-8-44 18-50 26 2 26 50zM330 116q-8-44 18-50 26 2 26 50z" fill="#4d5a74" />
      </g>
    ),
  },
  'car-wheel': {
    width: 110,
    height: 110,
    colour: '#3a3f4d',
    // Each circle is centred on (55, 55), the middle of the box, so the wheel turns without
    // wobbling. The spokes are what makes a turn visible: five of them, 360 / 5 = 72 degrees
    // apart. The hub comes last and covers their inner ends.
    draw: (colour: string) => (
      <g>
        <circle cx="55" cy="55" r="55" fill={darker(colour, 0.35)} />
        <circle cx="55" cy="55" r="50" fill={colour} />
        <circle cx="55" cy="55" r="32" fill="#aeb8c4" />
        <circle cx="55" cy="55" r="27" fill="#dfe6ec" />
        {[0, 72, 144, 216, 288].map(turn => (
          <path d="M50 30h10l-2 18h-6z" fill="#8d99a8" transform={`rotate(${turn} 55 55)`} />
        ))}
        <circle cx="55" cy="55" r="9" fill="#8d99a8" />
      </g>
    ),
  },
  'steering-wheel': {
    width: 190,
    height: 150,
    colour: '#3f4558',
    // Drawn as a true circle and flattened by the group, so the y values here are before scaling.
    // The lowest edge is at 98 + 80 + 11 = 189, which becomes about 147 and fits the height of
    // 150. Without the scale it would run out of the box.
    draw: (colour: string) => (
      <g transform="scale(1 .78)">
        <circle cx="95" cy="98" r="80" fill="none" stroke={darker(colour, 0.4)} stroke-width="22" />
        <circle cx="95" cy="94" r="80" fill="none" stroke={colour} stroke-width="20" />
        <path
          d="M40 36a80 80 0 0 1 70-22"
          fill="none"
          stroke={lighter(colour, 0.4)}
          stroke-width="6"
          stroke-linecap="round"
        />
        <path d="M22 92h46v16H22zM122 92h46v16h-46zM86 116h18v50H86z" fill={colour} />
        <ellipse cx="95" cy="98" rx="36" ry="28" fill={lighter(colour, 0.14)} />
        <circle cx="95" cy="98" r="10" fill="#f4cf6b" />
      </g>
    ),
  },
  /** The lower edge of the picture, before who sits in front. */
  dashboard: {
    width: 750,
    height: 230,
    colour: '#4a5268',
    // Both layers run down to y 230 and across the full 750, so no gap shows at the sides or
    // below. The coloured one starts 10 to 12 lower, which leaves a dark lip along the top. The
    // screen is centred on 375, and each vent is placed by its left edge `x`, with slats from `x +
    // 10` to `x + 62` inside its 72 width.
    draw: (colour: string) => (
      <g>
        <path d="M0 60Q160 8 375 12T750 60V230H0z" fill={darker(colour, 0.35)} />
        <path d="M0 70Q160 20 375 24T750 70V230H0z" fill={colour} />
        <path
          d="M10 70Q170 30 375 34T740 70"
          fill="none"
          stroke={lighter(colour, 0.3)}
          stroke-width="6"
          stroke-linecap="round"
        />
        <rect x="300" y="76" width="150" height="84" rx="12" fill={darker(colour, 0.45)} />
        <rect x="310" y="85" width="130" height="56" rx="6" fill="#8fd3c4" />
        <path d="M322 128q26-34 52-14t54-18" fill="none" stroke="#fff8ea" stroke-width="7" stroke-linecap="round" />
        <circle cx="332" cy="151" r="5" fill="#ffc23c" />
        <circle cx="418" cy="151" r="5" fill="#ee5f5b" />
        {[60, 620].map(x => (
          <g>
            <rect x={x} y="96" width="72" height="42" rx="10" fill={darker(colour, 0.45)} />
            <path d={`M${x + 10} 107h52M${x + 10} 117h52M${x + 10} 127h52`} stroke={colour} stroke-width="5" />
          </g>
        ))}
      </g>
    ),
  },
};
