/** The sea from its surface down to the ground. */
import { darker, lighter, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { rulePicture, Way } from '../shared/rule-art.tsx';

/**
 * Rock and cliff both take their shades from this one tone through darker and lighter, so a change
 * here recolours them together.
 */
const stone = '#7d8794';

/** Lies on its side, as wide as it is told. */
const rock = (
  <g>
    <path
      d="M14 96C2 60 30 20 84 14 130-2 190 4 226 26 268 40 290 80 276 108 262 138 30 142 14 96z"
      fill={darker(stone, 0.3)}
    />
    <path d="M14 88C6 56 34 20 84 12 130-2 190 4 226 24 266 38 284 76 272 98 250 124 36 130 14 88z" fill={stone} />
    <path d="M44 62C60 34 110 22 160 22 120 34 80 42 66 70 58 82 38 80 44 62z" fill={lighter(stone, 0.3)} />
    <path
      d="M180 60l24 10-8 22M110 84l20 8"
      stroke={darker(stone, 0.3)}
      stroke-width="5"
      fill="none"
      stroke-linecap="round"
    />
    <path
      d="M226 24c-6-26 4-36 0-54M240 30c4-22 16-28 16-46M212 20c-10-18-6-28-16-40"
      transform="translate(0 6)"
      stroke="#3fa06a"
      stroke-width="9"
      fill="none"
      stroke-linecap="round"
    />
  </g>
);

/**
 * The flat side lies at x 0 and the worn edge looks to the right; the rule picture turns it round
 * with a negative scale. Each layer ends at the bottom on the same x as it begins at the top, 54
 * behind and 44 in front, so copies set one below another meet without a step. The control points
 * go out to 84, but the curve itself stays below 74 and so within the width of 80.
 */
const cliff = (
  <g>
    <path
      d="M0 0H54Q82 40 58 80 46 110 66 150 84 190 58 224 44 250 66 276 70 290 54 300H0z"
      fill={darker(stone, 0.45)}
    />
    <path
      d="M0 0H44Q70 40 48 80 36 110 56 150 72 190 48 224 34 250 54 276 58 290 44 300H0z"
      fill={darker(stone, 0.2)}
    />
    <path
      d="M10 30q20 20 10 50M14 170q22 16 12 44"
      stroke={stone}
      stroke-width="8"
      fill="none"
      stroke-linecap="round"
    />
  </g>
);

/**
 * The colours change only downwards, so eight units of width are enough and stretching it sideways
 * shows no difference. Without x2 at 0 the gradient would also run to the right, as that is where
 * SVG lets it end by default.
 */
const water = (
  <g>
    <defs>
      <linearGradient id="deep" x2="0" y2="1">
        <stop stop-color="#7fdcec" />
        <stop offset=".35" stop-color="#3aa6d8" />
        <stop offset=".8" stop-color="#2a69ae" />
        <stop offset="1" stop-color="#274a86" />
      </linearGradient>
    </defs>
    <rect width="8" height="96" fill="url(#deep)" />
  </g>
);

const surface = (
  <g>
    <rect width="722" height="260" fill="#cdeffa" />
    <path d="M0 232q45-26 90 0t90 0 90 0 90 0 90 0 90 0 90 0 92 0V260H0z" fill="#fff" opacity=".7" />
    <path d="M0 240q45-26 90 0t90 0 90 0 90 0 90 0 90 0 90 0 92 0V260H0z" fill="#7fdcec" />
  </g>
);

/**
 * The pale sand repeats the curve of the dark one 16 units lower, which leaves a rim along the
 * top. Both curves have to be changed together. The things on the ground come last, as SVG paints
 * in order.
 */
const ground = (
  <g>
    <path d="M0 60Q120 10 260 44T520 36 722 52V300H0z" fill="#d9b676" />
    <path d="M0 76Q120 26 260 60T520 52 722 68V300H0z" fill="#efd29a" />
    <Prop art="coral" at={[96, 60]} size={130} />
    <Prop art="spiral-shell" at={[250, 112]} size={70} turn={-20} />
    <Prop art="crab" at={[560, 110]} size={110} />
    <Prop art="bone" at={[640, 210]} size={90} />
  </g>
);

/**
 * Each line is drawn twice, wide and dark first, then narrower and light: 11 under 6 leaves an
 * outline of 2.5 on either side, 14 under 10 one of 2.
 */
const hook = (
  <g fill="none" stroke-linecap="round">
    <path d="M24 4V48a16 16 0 1 1-32 0" transform="translate(8 4)" stroke="#3b4452" stroke-width="11" />
    <path d="M24 4V48a16 16 0 1 1-32 0" transform="translate(8 4)" stroke="#dfe6ee" stroke-width="6" />
    <path d="M40 70c-12 10 6 18-6 26" stroke="#c2497a" stroke-width="14" transform="translate(-4 -8)" />
    <path d="M40 70c-12 10 6 18-6 26" stroke="#f58bb0" stroke-width="10" transform="translate(-4 -8)" />
  </g>
);

/** From its middle the arrows grow: the farther out, the faster. */
const rope = (
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d="M12 25H628" stroke="#1d4f86" stroke-width="16" opacity=".5" />
    <path d="M12 25H628" stroke="#f3dcae" stroke-width="9" />
    <path d="M320 9V41" stroke="#f3dcae" stroke-width="9" />
    {[1, 2, 3].flatMap(step =>
      [-1, 1].map(side => (
        <path
          d={`M0 ${-5 * step - 3}l${side * 11} ${5 * step + 3}l${-side * 11} ${5 * step + 3}`}
          transform={`translate(${320 + side * (step * 92 - 6)} 25)`}
          stroke="#fff"
          stroke-width="7"
        />
      )),
    )}
  </g>
);

/** The buoy on its rope, so far from the middle, and how far the hook drifts by that. */
const Steered = ({ x, row, out, drift }: { x: number; row: number; out: number; drift: number }) => (
  <g>
    <path d={`M${x} ${row}h${out}M${x} ${row - 13}v26`} stroke="#b98a4e" stroke-width="7" stroke-linecap="round" />
    <Prop art="ring-buoy" at={[x + out, row]} size={44} />
    <Way from={[x + out + 32, row]} to={[x + out + 32 + drift, row]} />
  </g>
);

/**
 * What kills is painted first, so that hook and cross lie over it. At .46 the hook is about 26 by
 * 46 units, so it stands just left of the cross and level with the row. The cream cross of 18
 * comes before the red one of 8 and keeps a border of 5 around it.
 */
const Deadly = ({ x, row, children }: { x: number; row: number; children: Child }) => (
  <g>
    {children}
    <g transform={`translate(${x - 44} ${row - 24}) scale(.46)`}>{hook}</g>
    {['#fff8ea', '#e2504c'].map((colour, index) => (
      <path
        d={`M${x - 13} ${row - 15}l26 30m0-30l-26 30`}
        stroke={colour}
        stroke-width={index ? 8 : 18}
        stroke-linecap="round"
      />
    ))}
  </g>
);

/** The farther out the buoy, the faster; rocks and walls are the end. */
const rule = rulePicture(row => (
  <g>
    <Steered x={40} row={row} out={26} drift={20} />
    <Steered x={136} row={row} out={78} drift={72} />
    <Deadly x={390} row={row}>
      <g transform={`translate(364 ${row - 20}) scale(.3)`}>{rock}</g>
    </Deadly>
    <Deadly x={508} row={row}>
      <g transform={`translate(540 ${row - 30}) scale(-.56 .2)`}>{cliff}</g>
    </Deadly>
  </g>
));

/**
 * The two numbers are the space in which each drawing was made, so they have to change with its
 * outline. The check by satisfies keeps the exact keys in the type, which a plain annotation would
 * widen to string.
 */
export const linePictures = {
  'minigame/line/rule': rule,
  'minigame/line/water': { ...picture(8, 96, water), soft: true },
  'minigame/line/surface': picture(722, 260, surface),
  'minigame/line/ground': picture(722, 300, ground),
  'minigame/line/cliff': picture(80, 300, cliff),
  'minigame/line/rock': picture(290, 140, rock),
  'minigame/line/hook': picture(56, 100, hook),
  'minigame/line/rope': picture(640, 50, rope),
} satisfies Record<string, Picture>;
