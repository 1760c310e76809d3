/**
 * What players see again and again, in the same soft colours as everything around it. These take the place of the
 * picture library's own drawings, and so keep their names and their square.
 */
import { darker, lighter } from '../palette.ts';

/**
 * Shared box, spread into each entry; the coordinates below are written for 0 to 128.
 */
const square = { width: 128, height: 128 };

/**
 * The entries are checked against `DrawnProp` where `drawnProps` spreads them, and there a later
 * group with the same name would replace one of these. `draw` paints with the colour it is handed,
 * not with the entry's own.
 */
export const gadgets = {
  'mobile-phone': {
    ...square,
    colour: '#4a5a86',
    // Icons fill a grid of three columns: index 4 gives column 1, row 1, so x = 43 + 15.5 = 58.5
    // and y = 28 + 16 = 44. A seventh colour would start a third row at y 60. The dark copy of the
    // body reaches 125 against 121 and shows below it as thickness.
    draw: (colour: string) => (
      <g>
        <rect x="31" y="5" width="66" height="120" rx="14" fill={darker(colour, 0.35)} />
        <rect x="31" y="3" width="66" height="118" rx="14" fill={colour} />
        <rect x="37" y="10" width="54" height="104" rx="8" fill="#dff1fb" />
        <path d="M37 84q27-20 54 0v22q0 8-8 8H45q-8 0-8-8z" fill="#a9d8ef" />
        <rect x="54" y="10" width="20" height="7" rx="3.5" fill={colour} />
        {['#ff8f6b', '#ffc94d', '#6fcf8a', '#6fb6ee', '#b48df0', '#f58bb0'].map((icon, i) => (
          <rect
            x={43 + (i % 3) * 15.5}
            y={28 + Math.floor(i / 3) * 16}
            width="11.5"
            height="11.5"
            rx="3.5"
            fill={icon}
          />
        ))}
        <rect x="50" y="105" width="28" height="4" rx="2" fill={colour} opacity=".5" />
        <path d="M42 15q1-2 4-2h6L40 96z" fill="#fff" opacity=".45" />
      </g>
    ),
  },
  camera: {
    ...square,
    colour: '#8a6f9e',
    // The shell is cream whatever the colour. The coloured band over its lower part repeats the
    // shell's corner radius of 14, so both must change together. The lens discs share the centre
    // 65, 72, while the dark one under them lies 2 lower as a shadow.
    draw: (colour: string) => (
      <g>
        <rect x="20" y="26" width="24" height="14" rx="5" fill={darker(colour, 0.35)} />
        <path d="M46 34l8-14h22l8 14z" fill={darker(colour, 0.2)} />
        <rect x="6" y="36" width="116" height="74" rx="14" fill={darker(colour, 0.35)} />
        <rect x="6" y="34" width="116" height="72" rx="14" fill="#f4e7d4" />
        <path d="M6 56h116v36q0 14-14 14H20Q6 106 6 92z" fill={colour} />
        <circle cx="65" cy="74" r="33" fill={darker(colour, 0.3)} />
        <circle cx="65" cy="72" r="31" fill="#f4e7d4" />
        <circle cx="65" cy="72" r="23" fill="#3f4d7a" />
        <circle cx="65" cy="72" r="14" fill="#6f9fdc" />
        <path d="M52 66a14 14 0 0 1 14-9" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" />
        <rect x="94" y="42" width="19" height="10" rx="4" fill="#ffe9a0" />
        <circle cx="20" cy="46" r="5" fill="#ee5f5b" />
      </g>
    ),
  },
  'video-camera': {
    ...square,
    colour: '#6d7fb0',
    // The horn at the right starts at x 88, inside the body that ends at 92, and is painted first
    // so that the body hides the joint.
    draw: (colour: string) => (
      <g>
        <path d="M88 58l30-16q6-2 6 4v46q0 6-6 4L88 80z" fill={darker(colour, 0.2)} />
        <rect x="6" y="38" width="86" height="66" rx="15" fill={darker(colour, 0.35)} />
        <rect x="6" y="35" width="86" height="65" rx="15" fill={colour} />
        <rect x="18" y="22" width="44" height="17" rx="8" fill={lighter(colour, 0.25)} />
        <circle cx="42" cy="68" r="21" fill="#f4e7d4" />
        <circle cx="42" cy="68" r="13" fill="#3f4d7a" />
        <circle cx="37" cy="63" r="4.5" fill="#fff" />
        <circle cx="77" cy="50" r="6" fill="#ee5f5b" />
      </g>
    ),
  },
  /** Says "a video" on buttons. */
  'clapper-board': {
    ...square,
    colour: '#5b5f97',
    // The upper bar turns by -9 degrees about 16, 50, near its left end, which lifts the right
    // end: the corner at 118, 20 lands near 112, 4, still inside the square. Its stripes lean the
    // other way from those below.
    draw: (colour: string) => (
      <g>
        <g transform="rotate(-9 16 50)">
          <rect x="10" y="22" width="108" height="24" rx="7" fill={darker(colour, 0.3)} />
          <rect x="10" y="20" width="108" height="23" rx="7" fill="#fff6e2" />
          <path d="M26 20h17L30 43H13zM60 20h17L64 43H47zM94 20h17L98 43H81z" fill={colour} />
        </g>
        <rect x="10" y="50" width="108" height="70" rx="12" fill={darker(colour, 0.35)} />
        <rect x="10" y="48" width="108" height="67" rx="12" fill={colour} />
        <rect x="10" y="48" width="108" height="20" rx="8" fill="#fff6e2" />
        <path d="M26 48h17l13 20H39zM60 48h17l13 20H73zM94 48h14l10 15v5h-11z" fill={colour} />
        <path d="M54 76q0-5 5-3l22 14q4 3 0 6l-22 13q-5 3-5-3z" fill="#ffd04d" />
      </g>
    ),
  },
  baby: {
    ...square,
    colour: '#a9d8ef',
    // Blanket first, then hood and face, so the round hood covers the blanket's straight upper
    // edge; the fold lines and white dots come last to lie on top.
    draw: (colour: string) => (
      <g>
        <path d="M30 50C10 70 14 122 64 124s54-54 34-74z" fill={darker(colour, 0.2)} />
        <path d="M30 48C10 68 14 118 64 120s54-52 34-72z" fill={colour} />
        <circle cx="64" cy="42" r="38" fill={lighter(colour, 0.35)} />
        <circle cx="64" cy="45" r="30" fill="#f8d3b4" />
        <path d="M60 18q8-8 12 0-4 4-3 8-8 0-9-8z" fill="#5a3424" />
        <circle cx="53" cy="46" r="4.5" fill="#4b2422" />
        <circle cx="75" cy="46" r="4.5" fill="#4b2422" />
        <circle cx="45" cy="55" r="5.5" fill="#f5a59a" />
        <circle cx="83" cy="55" r="5.5" fill="#f5a59a" />
        <path d="M57 56q7 8 14 0" fill="none" stroke="#8a3b36" stroke-width="3.5" stroke-linecap="round" />
        <path d="M28 84Q64 108 100 76M34 104Q64 118 94 98" fill="none" stroke={darker(colour, 0.16)} stroke-width="5" />
        {[
          [46, 98],
          [70, 104],
          [84, 92],
        ].map(([x, y]) => (
          <circle cx={x} cy={y} r="4" fill="#fff" />
        ))}
      </g>
    ),
  },
};
