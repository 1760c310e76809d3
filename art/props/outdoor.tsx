/*
 * Draws street furniture and plants as SVG, each in its own box and from one passed colour, which
 * is darkened or lightened for shadow and light. Solid things are layered so that a nearer part
 * hides the ends of those behind it, while the bush and the hedge are a dark outline with a
 * lighter one laid over it. Flowers and hedge leaves get their places from remainders of their
 * index, not from chance, so they do not jump when drawn again.
 */
import { darker, lighter } from '../palette.ts';
import { Block } from './shapes.tsx';

export const outdoorThings = {
  'street-lamp': {
    width: 120,
    height: 460,
    colour: '#55707f',
    // The arm rises from the pole at x 26 and ends at 76,16, where the shade, painted after it,
    // hides its tip. The foot likewise covers the lower end of the pole at 440.
    draw: (colour: string) => (
      <g>
        <rect x="20" y="40" width="12" height="400" rx="4" fill={colour} />
        <rect x="20" y="40" width="4" height="400" fill={lighter(colour, 0.35)} />
        <path d="M26 52q0-36 50-36" fill="none" stroke={colour} stroke-width="10" stroke-linecap="round" />
        <path d="M62 24q4-20 26-20t26 20z" fill={darker(colour, 0.2)} />
        <path d="M66 24h44q-4 14-22 14t-22-14z" fill="#fff2b0" />
        <Block x={8} y={430} width={36} height={30} colour={darker(colour, 0.15)} radius={5} />
      </g>
    ),
  },
  'park-bench': {
    width: 280,
    height: 150,
    colour: '#c98a52',
    // The iron frame comes first, so the slats run across it and it shows only in the gaps and
    // below the seat.
    draw: (colour: string) => (
      <g>
        <path
          d="M40 20v124M240 20v124M26 146h30M224 146h30"
          stroke="#4e5a61"
          stroke-width="11"
          stroke-linecap="round"
        />
        <Block x={6} y={6} width={268} height={22} colour={colour} />
        <Block x={6} y={36} width={268} height={22} colour={colour} />
        <Block x={0} y={78} width={280} height={26} colour={lighter(colour, 0.14)} />
      </g>
    ),
  },
  fence: {
    width: 360,
    height: 140,
    colour: '#fff6e6',
    // Pickets are 32 wide and 40 apart, which leaves gaps of 8 where the rails behind can be seen.
    // The light shape covers 24 of the 32, and the rest stays as a shaded right side. The ninth
    // picket ends at 356.
    draw: (colour: string) => (
      <g>
        <rect y="42" width="360" height="14" fill={darker(colour, 0.16)} />
        <rect y="98" width="360" height="14" fill={darker(colour, 0.16)} />
        {Array.from({ length: 9 }, (_, i) => (
          <g>
            <path d={`M${4 + i * 40} 140V22l16-20 16 20v118z`} fill={darker(colour, 0.1)} />
            <path d={`M${4 + i * 40} 140V22l16-20 8 10v128z`} fill={colour} />
          </g>
        ))}
      </g>
    ),
  },
  bush: {
    width: 220,
    height: 120,
    colour: '#6dbb54',
    // The lighter shape stays inside the dark one, and what is left uncovered reads as shadow.
    // They are separate paths, so reshape both together.
    draw: (colour: string) => (
      <g>
        <path
          d="M10 120c-18-28 0-56 26-54C40 28 84 14 108 34c24-22 70-6 70 32 32-2 50 28 32 54z"
          fill={darker(colour, 0.16)}
        />
        <path
          d="M18 104c-10-22 4-36 24-32C48 38 86 26 106 46c22-18 58-4 58 24 26 0 40 14 36 30-50 8-130 12-182 4z"
          fill={colour}
        />
        <path
          d="M56 70c6-18 24-24 38-16M126 56c14-6 26 0 30 12"
          fill="none"
          stroke={lighter(colour, 0.4)}
          stroke-width="8"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  'flower-bed': {
    width: 260,
    height: 90,
    colour: '#f48aa6',
    // The planter is painted after the flowers: it starts at 68 and hides the feet of the stems,
    // which all end at 76.
    draw: (colour: string) => (
      <g>
        {Array.from({ length: 9 }, (_, i) => {
          // The remainder keeps heights uneven but bounded: flowers 0, 1 and 2 get 22, 39 and 34,
          // and none of the nine lies lower than 41.
          const [x, y] = [24 + i * 26, 22 + ((i * 17) % 22)];
          // Colours repeat in threes: remainder 0 gives the passed colour, 1 yellow and 2 a paler
          // shade. The test for 1 must come first, since the second one takes any remainder other
          // than 0.
          const petal = i % 3 === 1 ? '#ffd75e' : i % 3 ? lighter(colour, 0.5) : colour;
          // One petal, 8 above the centre, is turned about it in steps of 72 degrees to make five.
          // The yellow heart goes on top and covers where they meet.
          return (
            <g>
              <path d={`M${x} ${y}V76`} stroke="#4f9a49" stroke-width="5" />
              <path d={`M${x} 66q-16-4-16-18 14 2 16 18zM${x} 70q14-4 15-16-13 2-15 16z`} fill="#6dbb54" />
              {[0, 72, 144, 216, 288].map(turn => (
                <circle cx={x} cy={y - 8} r="7" fill={petal} transform={`rotate(${turn} ${x} ${y})`} />
              ))}
              <circle cx={x} cy={y} r="5" fill="#fff3b8" />
            </g>
          );
        })}
        <Block x={0} y={68} width={260} height={22} colour="#c7794c" radius={8} />
      </g>
    ),
  },
  'bus-shelter': {
    width: 380,
    height: 340,
    colour: '#4f9fd0',
    // The glass and its shine are see-through, so whatever lies behind the shelter tints them. The
    // roof is last, as it covers the tops of the posts from 30 to 38. The lines on the notice take
    // the same `colour` as the roof.
    draw: (colour: string) => (
      <g>
        <rect x="30" y="40" width="320" height="200" fill="#bfe3f2" opacity=".55" />
        <path d="M30 190L170 40h50L40 240H30zM220 240L350 100v40l-90 100z" fill="#fff" opacity=".35" />
        <path d="M30 30v304M350 30v304M190 30v210" stroke="#6b7c87" stroke-width="11" />
        <Block x={48} y={236} width={210} height={22} colour="#e0a25e" radius={5} />
        <path d="M72 258v76M234 258v76" stroke="#6b7c87" stroke-width="9" />
        <Block x={270} y={80} width={66} height={120} colour="#fff" radius={6} />
        <path d="M280 104h46M280 120h46M280 136h46M280 152h30" stroke={colour} stroke-width="5" />
        <Block x={0} y={0} width={380} height={38} colour={colour} radius={12} />
      </g>
    ),
  },
  'traffic-cone': {
    width: 80,
    height: 100,
    colour: '#ff8a3c',
    // The white bands repeat the slope of the cone, 20 across for 84 down, so their ends meet its
    // edges: the upper one widens from 27 to 22 on the left. Change the slope and they must be
    // recut.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={86} width={80} height={14} colour={darker(colour, 0.16)} radius={5} />
        <path d="M32 4q8-6 16 0l20 84H12z" fill={colour} />
        <path d="M27 26h26l5 20H22zM17 64h46l5 18H13z" fill="#fff" />
        <path d="M32 4q4-3 8-3v87H12z" fill="#fff" opacity=".22" />
      </g>
    ),
  },
  manhole: {
    width: 150,
    height: 50,
    colour: '#6f7a82',
    // The ellipses are flattened to show the lid lying on the ground. The lowest one sits 4
    // further down and is slightly larger, giving the rim its thickness; it fills the box exactly,
    // down to 27 + 23 = 50.
    draw: (colour: string) => (
      <g>
        <ellipse cx="75" cy="27" rx="75" ry="23" fill={darker(colour, 0.4)} />
        <ellipse cx="75" cy="23" rx="72" ry="21" fill={colour} />
        <ellipse
          cx="75"
          cy="23"
          rx="56"
          ry="15"
          fill="none"
          stroke={darker(colour, 0.3)}
          stroke-width="4"
          stroke-dasharray="14 8"
        />
        <ellipse cx="75" cy="23" rx="28" ry="7" fill={darker(colour, 0.2)} />
      </g>
    ),
  },
  hedge: {
    width: 420,
    height: 130,
    colour: '#5fae52',
    // As 46 is twice 23, the remainder is only ever 0 or 23, so the sixteen leaves alternate
    // between heights 44 and 67. They take their fill from the group around them. The light shape
    // ends above the dark one, leaving a shaded strip along the ground.
    draw: (colour: string) => (
      <g>
        <path
          d="M0 130V40q0-20 20-22 14-20 40-8 22-18 46 0 24-16 50 0 22-16 48-2 24-14 48 2 26-16 48 0 24-12 50 2 24-10 42 10 28 0 28 22v86z"
          fill={darker(colour, 0.18)}
        />
        <path
          d="M0 108V46q0-18 20-20 14-18 40-6 22-16 46 0 24-14 50 0 22-14 48-2 24-12 48 2 26-14 48 0 24-10 50 2 24-8 42 10 28 0 28 20v56q-210 16-420 0z"
          fill={colour}
        />
        <g fill={lighter(colour, 0.3)}>
          {Array.from({ length: 16 }, (_, i) => (
            <ellipse cx={20 + i * 25.5} cy={44 + ((i * 23) % 46)} rx="8" ry="4.5" />
          ))}
        </g>
      </g>
    ),
  },
};
