/** Where people work, and where the police ask them about it. */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle } from './shapes.tsx';

/**
 * Repeated parts such as drawers, bars and shelves are mapped from short lists of positions. The
 * lists are not derived from `width` or `height`, so adding a part means enlarging the box by hand
 * as well.
 */
export const officeThings = {
  printer: {
    width: 190,
    height: 150,
    colour: '#e6ebf2',
    // The feeding sheet comes before the body, which covers its lower end from 44 on, so it seems
    // to stick in the machine. The printed sheet comes after the slot and starts inside it at 92,
    // widening from 110 to 134 as it slides towards the viewer.
    draw: (colour: string) => (
      <g>
        <path d="M42 4h106v50H42z" fill="#fffdf6" />
        <path d="M56 18h70M56 30h50" stroke="#b8c3d1" stroke-width="5" stroke-linecap="round" />
        <Block x={0} y={44} width={190} height={84} colour={colour} radius={14} />
        <rect x="30" y="84" width="130" height="20" rx="6" fill="#4a5568" />
        <path d="M40 92h110l12 56H28z" fill="#fffdf6" />
        <path d="M50 112h86M48 126h60" stroke="#8fb4e0" stroke-width="5" stroke-linecap="round" />
        <circle cx="164" cy="64" r="6" fill="#5cc46a" />
        <rect x="126" y="58" width="26" height="12" rx="4" fill="#6fb6ee" />
      </g>
    ),
  },
  whiteboard: {
    width: 340,
    height: 230,
    colour: '#fdfefe',
    // `colour` paints only the writing surface; the frame, the drawing and the pens are fixed. The
    // pens reach down to 206 and the tray starts at 204, so they need to be painted after it to
    // lie on its edge.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={340} height={214} colour="#aab8c8" radius={10} />
        <rect x="12" y="12" width="316" height="186" rx="4" fill={colour} />
        <path
          d="M40 160l50-44 44 20 60-74 46 28 50-44"
          fill="none"
          stroke="#ee5f5b"
          stroke-width="9"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
        <path d="M40 40h90M40 62h64" stroke="#4f8fd0" stroke-width="8" stroke-linecap="round" />
        <rect x="110" y="204" width="130" height="14" rx="5" fill="#8797aa" />
        <rect x="126" y="196" width="34" height="10" rx="5" fill="#ee5f5b" />
        <rect x="168" y="196" width="34" height="10" rx="5" fill="#4f8fd0" />
      </g>
    ),
  },
  'filing-cabinet': {
    width: 130,
    height: 240,
    colour: '#8fa3bd',
    // Drawers are 66 high and 74 apart, leaving gaps of 8; the last ends at 226, which gives the
    // same margin of 12 below as above. Label and grip are placed relative to `y`, so a drawer
    // moves as a whole.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={130} height={238} colour={colour} radius={9} />
        {[12, 86, 160].map(y => (
          <g>
            <Front x={10} y={y} width={110} height={66} colour={colour} />
            <rect x="44" y={y + 14} width="42" height="16" rx="3" fill="#fffaf0" />
            <rect x="46" y={y + 40} width="38" height="9" rx="4.5" fill={darker(colour, 0.45)} />
          </g>
        ))}
      </g>
    ),
  },
  'wall-clock': {
    width: 110,
    height: 110,
    colour: '#5f8fc4',
    // The dark disc sits 3 lower than the coloured one and peeps out as a shadow, touching the
    // bottom of the box at 110. All four marks end 36 from the centre at 55,54. The red dot is
    // last because it covers the joint of the hands.
    draw: (colour: string) => (
      <g>
        <circle cx="55" cy="57" r="53" fill={darker(colour, 0.3)} />
        <circle cx="55" cy="54" r="53" fill={colour} />
        <circle cx="55" cy="54" r="42" fill="#fffdf6" />
        <path d="M55 18v8M55 82v8M19 54h8M83 54h8" stroke="#6f7f92" stroke-width="5" stroke-linecap="round" />
        <path d="M55 54V30M55 54l19 12" stroke="#3f4a5e" stroke-width="7" stroke-linecap="round" />
        <circle cx="55" cy="54" r="5" fill="#ee5f5b" />
      </g>
    ),
  },
  'paper-stack': {
    width: 120,
    height: 100,
    colour: '#fffaf0',
    // Sheet 0 is the lowest, and each next one lies 14 higher, ending with number 5 at 12. It
    // turns about the middle of its own width, so the stack looks untidy without drifting
    // sideways. The angles are looked up by index: a seventh sheet would need a seventh angle. Odd
    // sheets are always cream, and even ones take `colour`.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2, 3, 4, 5].map(i => (
          <g transform={`rotate(${[-2, 3, -1, 4, -3, 1][i]} 60 ${92 - i * 14})`}>
            <rect x="8" y={84 - i * 14} width="104" height="14" rx="3" fill={darker(colour, 0.16)} />
            <rect x="8" y={82 - i * 14} width="104" height="12" rx="3" fill={i % 2 ? '#ffe9b8' : colour} />
          </g>
        ))}
        <rect x="40" y="4" width="40" height="12" rx="3" fill="#ee5f5b" />
      </g>
    ),
  },
  'coffee-machine': {
    width: 110,
    height: 150,
    colour: '#c9574f',
    // Spout, stream and cup share the axis x 55. The stream runs from the spout's lower edge at 68
    // to 86, just past the rim of the cup at 84, and is painted last so that its end shows over
    // the cup.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={110} height={148} colour={colour} radius={14} />
        <rect x="14" y="14" width="82" height="26" rx="7" fill={darker(colour, 0.45)} />
        <circle cx="30" cy="27" r="6" fill="#5cc46a" />
        <path d="M48 27h36" stroke="#ffe9a0" stroke-width="6" stroke-linecap="round" />
        <rect x="14" y="54" width="82" height="78" rx="8" fill="#3f3442" />
        <path d="M48 54h14v14H48z" fill="#c9d1da" />
        <path d="M38 84h34l-4 36H42z" fill="#fffdf6" />
        <path d="M70 92q16 0 12 12t-15 6" fill="none" stroke="#fffdf6" stroke-width="6" />
        <path d="M55 68v18" stroke="#7a4a2c" stroke-width="5" />
      </g>
    ),
  },
  /** Half as high as a person; somebody sits behind it. */
  counter: {
    width: 380,
    height: 170,
    colour: '#5f7fae',
    // Three panels of 96 with gaps of 20 fill the body from 26 to 354, leaving 16 at both ends.
    // The top is painted last: it hides the upper edge of the body at 20 and juts out 10 to either
    // side.
    draw: (colour: string) => (
      <g>
        <Block x={10} y={20} width={360} height={148} colour={colour} radius={8} />
        {[26, 142, 258].map(x => (
          <Front x={x} y={48} width={96} height={100} colour={colour} />
        ))}
        <Block x={0} y={0} width={380} height={30} colour={lighter(colour, 0.6)} radius={10} />
      </g>
    ),
  },
  'cell-bars': {
    width: 320,
    height: 390,
    colour: '#7f8ea3',
    // A bar is a dark strip of 14 with a light one of 8 over its left side, which makes it look
    // round. The rails follow the bars and hide their ends at 10 and 380. The lock is centred on x
    // 160 and must come after the rails, since it sits across the middle one.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2, 3, 4, 5, 6, 7].map(i => (
          <g>
            <rect x={12 + i * 41} y="10" width="14" height="370" fill={darker(colour, 0.3)} />
            <rect x={12 + i * 41} y="10" width="8" height="370" fill={lighter(colour, 0.2)} />
          </g>
        ))}
        {[0, 186, 366].map(y => (
          <Block x={0} y={y} width={320} height={24} colour={colour} radius={5} />
        ))}
        <Block x={132} y={168} width={56} height={70} colour="#c9a04a" radius={8} />
        <circle cx="160" cy="196" r="8" fill="#4a3a1c" />
        <path d="M156 198h8l3 20h-14z" fill="#4a3a1c" />
      </g>
    ),
  },
  /** Against which people are photographed. */
  'height-chart': {
    width: 240,
    height: 400,
    colour: '#f4efe2',
    // Lines are 30 apart, from 14 down to 374. Even ones are short, strong ticks at the left edge,
    // and odd ones are faint and run the full width, so full lines come every 60, the first at 44.
    draw: (colour: string) => (
      <g>
        <rect width="240" height="400" rx="4" fill={darker(colour, 0.14)} />
        <rect width="240" height="394" rx="4" fill={colour} />
        {Array.from({ length: 13 }, (_, i) => (
          <rect y={14 + i * 30} width={i % 2 ? 240 : 30} height="4" fill="#6f7f9c" opacity={i % 2 ? 0.45 : 0.9} />
        ))}
      </g>
    ),
  },
  'shoe-rack': {
    width: 200,
    height: 120,
    colour: '#d9a066',
    // Shoes are drawn upwards from `y`, the top of their shelf, so their soles stand on it. The
    // six colours are counted through both rows: row 1, pair 2 takes number 1 * 3 + 2 = 5, the
    // last. A third row would need three more, or its shoes would have no fill of their own.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={10} height={120} colour={colour} radius={4} />
        <Block x={190} y={0} width={10} height={120} colour={colour} radius={4} />
        {[40, 98].map((y, row) => (
          <g>
            {[20, 74, 128].map((x, i) => (
              <g fill={['#ee7d6b', '#5f8fd0', '#8d6be0', '#5fae7c', '#ffc23c', '#5b6478'][row * 3 + i]}>
                <path
                  d={`M${x} ${y}v-16q0-8 8-7 8 10 16 12 7 2 7 11zM${x + 24} ${y}v-16q0-8 8-7 8 10 12 12 5 2 5 11z`}
                />
              </g>
            ))}
            <Block x={4} y={y} width={192} height={11} colour={colour} radius={4} />
          </g>
        ))}
      </g>
    ),
  },
  'key-board': {
    width: 130,
    height: 100,
    colour: '#b97f4f',
    // Ring and shank look up their colour separately, in two equal lists, so a change to one has
    // to be made in the other. The shank starts at 52, within the stroke of the ring, which
    // reaches 54.5, and thus no gap shows between them.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={130} height={98} colour={colour} radius={9} />
        {[24, 52, 80, 108].map((x, i) => (
          <g>
            <Handle x={x} y={22} />
            <circle
              cx={x}
              cy="42"
              r="10"
              fill="none"
              stroke={['#f4cf6b', '#c9d1da', '#ee8f7b', '#8fc4dd'][i]}
              stroke-width="5"
            />
            <path
              d={`M${x} 52v26M${x} 66h8M${x} 75h7`}
              stroke={['#f4cf6b', '#c9d1da', '#ee8f7b', '#8fc4dd'][i]}
              stroke-width="5"
            />
          </g>
        ))}
      </g>
    ),
  },
};
