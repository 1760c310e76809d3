/** Concert halls and theatres. */
import { darker, lighter } from '../palette.ts';
import { Block } from './shapes.tsx';

/**
 * Each entry pairs a width, height and default colour with a draw function that works in that
 * box's own units, with its origin at the top left. The draw functions tint by their argument and
 * never read the entry's colour field. SVG paints siblings in order, so moving an element within a
 * group changes what covers what.
 */
export const stageThings = {
  /** Drawn aside; the stage is between its wings. */
  'stage-curtain': {
    width: 750,
    height: 460,
    colour: '#c23a4e',
    // One wing is drawn twice. For side 1 the transform maps x to 750 - x, so the edge at 190
    // lands on 560; the 750 has to stay equal to the width. The pelmet's scallops run from right
    // to left, eight steps of 93.75 making exactly 750, and the gold trim starts at 750 42 to
    // follow the same edge.
    draw: (colour: string) => (
      <g>
        {[0, 1].map(side => (
          <g transform={side ? 'translate(750 0) scale(-1 1)' : undefined}>
            <path d="M0 0h190q-8 190-66 270-40 60-44 190H0z" fill={darker(colour, 0.22)} />
            <path d="M0 0h178q-8 180-64 260-40 60-44 200H0z" fill={colour} />
            <path
              d="M40 40q-4 180-16 420M86 40q-8 160-42 250M134 40q-10 140-54 214"
              fill="none"
              stroke={darker(colour, 0.2)}
              stroke-width="12"
              stroke-linecap="round"
            />
            <path d="M0 286q70 16 122-16l6 24Q74 328 0 312z" fill="#f4c35a" />
          </g>
        ))}
        <path d={`M0 0h750v54${'q-46.9 56-93.75 0'.repeat(8)}z`} fill={darker(colour, 0.18)} />
        <path d={`M0 0h750v42${'q-46.9 56-93.75 0'.repeat(8)}z`} fill={lighter(colour, 0.1)} />
        <path d={`M750 42${'q-46.9 56-93.75 0'.repeat(8)}`} fill="none" stroke="#f4c35a" stroke-width="8" />
      </g>
    ),
  },
  spotlight: {
    width: 110,
    height: 130,
    colour: '#55607a',
    // Only the lamp tilts, by 14 degrees about 55 70; the bracket stays upright outside the
    // rotated group. Positive angles turn clockwise in SVG, so the glowing mouth below the pivot
    // swings to the left.
    draw: (colour: string) => (
      <g>
        <path
          d="M55 0v24M26 64V34q0-12 12-12h34q12 0 12 12v30"
          fill="none"
          stroke={darker(colour, 0.3)}
          stroke-width="9"
        />
        <g transform="rotate(14 55 70)">
          <path d="M30 40h50l14 64H16z" fill={darker(colour, 0.25)} />
          <path d="M30 38h50l12 56H18z" fill={colour} />
          <ellipse cx="55" cy="102" rx="40" ry="13" fill="#fff3b8" />
          <path d="M40 46h8l-6 40h-9z" fill="#fff" opacity=".25" />
        </g>
      </g>
    ),
  },
  'microphone-stand': {
    width: 90,
    height: 300,
    colour: '#5d6784',
    // The stand is drawn first so that the grip hides its top end. Grip and head turn together
    // about 45 44, close to that end, which keeps them joined to the pole at other angles too.
    draw: (colour: string) => (
      <g>
        <path d="M45 50v232M45 280l-36 16M45 280l36 16" stroke={colour} stroke-width="8" stroke-linecap="round" />
        <g transform="rotate(24 45 44)">
          <path d="M36 40h18l-4 44H40z" fill={darker(colour, 0.25)} />
          <circle cx="45" cy="26" r="20" fill="#b9c3d3" />
          <path d="M28 18h34M26 27h38M29 36h32" stroke="#8592a8" stroke-width="3" />
        </g>
      </g>
    ),
  },
  'loudspeaker-box': {
    width: 150,
    height: 260,
    colour: '#59627d',
    // Each pair is a centre height and a cone radius. The rims add 8, so they span 24 to 108 and
    // 110 to 234, leaving just 2 units between them. In the highlight's arc the bare hyphen is
    // both separator and minus sign: radius 34 gives an end offset of 17-17.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={150} height={258} colour={colour} radius={14} />
        {[
          [66, 34],
          [172, 54],
        ].map(([y, r]) => (
          <g>
            <circle cx="75" cy={y} r={r! + 8} fill={lighter(colour, 0.25)} />
            <circle cx="75" cy={y} r={r} fill={darker(colour, 0.4)} />
            <circle cx="75" cy={y} r={r! * 0.42} fill={lighter(colour, 0.12)} />
            <path
              d={`M${75 - r! * 0.7} ${y! - r! * 0.2}a${r! * 0.75} ${r! * 0.75} 0 0 1 ${r! * 0.5}-${r! * 0.5}`}
              fill="none"
              stroke="#fff"
              stroke-opacity=".35"
              stroke-width="6"
              stroke-linecap="round"
            />
          </g>
        ))}
      </g>
    ),
  },
  'grand-piano': {
    width: 340,
    height: 280,
    colour: '#4a4263',
    draw: (colour: string) => (
      <g>
        <path
          d="M60 190l-6 84M286 190l6 84M180 200v72"
          stroke={darker(colour, 0.3)}
          stroke-width="13"
          stroke-linecap="round"
        />
        <path d="M36 120Q90 4 250 14q76 6 62 106z" fill={darker(colour, 0.2)} />
        <path d="M58 118Q108 20 244 28q58 6 50 90z" fill="#c98a4f" />
        <path d="M90 112l150-70M120 116l150-54M160 118l126-30" stroke="#f4cf8a" stroke-width="3" />
        <Block x={10} y={116} width={320} height={84} colour={colour} radius={14} />
        <rect x="26" y="152" width="288" height="24" rx="4" fill="#fffdf6" />
        <path
          d={Array.from({ length: 17 }, (_, i) => `M${42 + i * 16} 152v24`).join('')}
          stroke="#c9c3d3"
          stroke-width="2"
        />
        <path
          d={[0, 1, 3, 4, 5, 7, 8, 10, 11, 12, 14, 15].map(i => `M${50 + i * 16} 152v14`).join('')}
          stroke={darker(colour, 0.4)}
          stroke-width="7"
        />
      </g>
    ),
  },
  'drum-kit': {
    width: 290,
    height: 220,
    colour: '#ee6a5b',
    // The bass drum comes last and overlaps the inner lower corners of both toms. Each cymbal's
    // rotation repeats its own cx and cy; move one without the other and it swings away from its
    // stand.
    draw: (colour: string) => (
      <g>
        <path d="M34 70v140M256 60v150" stroke="#9aa5b5" stroke-width="6" />
        <ellipse cx="34" cy="64" rx="34" ry="8" fill="#f4c35a" transform="rotate(-8 34 64)" />
        <ellipse cx="256" cy="52" rx="34" ry="8" fill="#f4c35a" transform="rotate(10 256 52)" />
        {[92, 198].map(x => (
          <g>
            <rect x={x - 36} y="62" width="72" height="46" rx="6" fill={darker(colour, 0.15)} />
            <ellipse cx={x} cy="62" rx="36" ry="10" fill="#fffdf6" />
          </g>
        ))}
        <circle cx="145" cy="148" r="70" fill={darker(colour, 0.3)} />
        <circle cx="145" cy="146" r="70" fill={colour} />
        <circle cx="145" cy="146" r="56" fill="#fffdf6" />
        <path d="M145 112l10 22 24 3-18 16 5 24-21-12-21 12 5-24-18-16 24-3z" fill="#ffc23c" />
      </g>
    ),
  },
  'light-stick': {
    width: 40,
    height: 130,
    colour: '#7fe0d3',
    // The glow has no y, which SVG reads as 0. The handle starts at 84 and is painted last,
    // covering the rounded ends of the core at 90 and the glow at 92.
    draw: (colour: string) => (
      <g>
        <rect x="4" width="32" height="92" rx="16" fill={colour} opacity=".35" />
        <rect x="10" y="6" width="20" height="84" rx="10" fill={lighter(colour, 0.5)} />
        <Block x={9} y={84} width={22} height={44} colour="#5b6390" radius={8} />
      </g>
    ),
  },
};
