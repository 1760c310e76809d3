/** Bamboo baskets on a checked cloth, seen from above, and the cat that has eaten what was in the others. */
import { animal, darker, far, Letters, lighter, type Picture, picture } from '#art';
import { pageSize } from '../shared/parts.tsx';
import { rulePicture, Way } from '../shared/rule-art.tsx';

/**
 * The lid and both buns are drawn on a square of this side, with their circles centred on 48, the
 * half of it. The coordinates in Rim, lid and bun are written out, so a change here means changing
 * those as well.
 */
const SIDE = 96;
/**
 * The rims, the lid and the small buns of the rule mix their shades from this one, so a new value
 * recolours them together.
 */
const bamboo = '#d9a55c';

/**
 * Lowest comes the shadow: with its centre at 51 and a radius of 45 it ends at 96, the very edge
 * of the picture. Anything larger or lower would be cut off.
 */
const Rim = () => (
  <g>
    <circle cx="48" cy="51" r="45" fill="#3a2010" opacity=".28" />
    <circle cx="48" cy="47" r="45" fill={darker(bamboo, 0.3)} />
    <circle cx="48" cy="46" r="43" fill={lighter(bamboo, 0.22)} />
  </g>
);

/** Covers what lies under a basket until it is gone. */
const tray = (
  <g>
    <rect width="100" height="100" fill="#d99a5b" />
    <rect x="2" y="2" width="96" height="95" rx="8" fill="#f3cf96" />
    <rect x="2" y="2" width="96" height="88" rx="8" fill="#fadfb0" />
  </g>
);

/**
 * The handle is two strokes, a wide dark one and a thin light one over it. In the other order the
 * light would be hidden.
 */
const lid = (
  <g>
    <Rim />
    <circle cx="48" cy="46" r="37" fill={bamboo} />
    {[30, 22, 14].map(radius => (
      <circle
        cx="48"
        cy="46"
        r={radius}
        fill="none"
        stroke={darker(bamboo, 0.2)}
        stroke-width="3"
        stroke-dasharray="10 5"
      />
    ))}
    <path d="M34 46q14-16 28 0" stroke={darker(bamboo, 0.45)} stroke-width="7" stroke-linecap="round" fill="none" />
    <path d="M35 44q13-14 26 0" stroke={lighter(bamboo, 0.4)} stroke-width="3" stroke-linecap="round" fill="none" />
  </g>
);

/** The pleats leave the middle to the number. */
const bun = (colour: string, face?: boolean) => (
  <g>
    <Rim />
    <circle cx="48" cy="46" r="37" fill={darker(bamboo, 0.25)} />
    <circle cx="48" cy="47" r="34" fill={darker(colour, 0.14)} />
    <circle cx="47" cy="44" r="32" fill={colour} />
    {Array.from({ length: 10 }, (_, index) => (
      <path
        d="M0-31q5 5 1 11"
        transform={`translate(47 44) rotate(${index * 36})`}
        stroke={darker(colour, 0.16)}
        stroke-width="3"
        stroke-linecap="round"
        fill="none"
      />
    ))}
    {face && <path d="M22 22l16 9M72 22l-16 9" stroke="#7a1f2a" stroke-width="6" stroke-linecap="round" fill="none" />}
  </g>
);

const [width, height] = pageSize;
const CHECK = 60;

/**
 * Drawn around its own middle with the toes upwards, so it turns on the spot before it is moved to
 * x and y. A turn of 130 points the toes down to the right, the way the trail runs.
 */
const Paw = ({ x, y, turn }: { x: number; y: number; turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`} fill="#a9683c" opacity=".5">
    <ellipse rx="17" ry="14" />
    <circle cx="-18" cy="-16" r="6" />
    <circle cx="-6" cy="-23" r="7" />
    <circle cx="8" cy="-23" r="7" />
    <circle cx="19" cy="-15" r="6" />
  </g>
);

/**
 * Each stripe is followed by a gap of the same width, so one is needed for every 120 units: a
 * width of 700 would give 6, starting at 0, 120 and so on up to 600. The stripes are half
 * transparent, and where the two directions cross they add up to the darker checks.
 */
const cloth = (
  <g>
    <rect width={width} height={height} fill="#fdf3e0" />
    {Array.from({ length: Math.ceil(width / CHECK / 2) }, (_, index) => (
      <rect x={index * 2 * CHECK} width={CHECK} height={height} fill="#e8695f" opacity=".42" />
    ))}
    {Array.from({ length: Math.ceil(height / CHECK / 2) }, (_, index) => (
      <rect y={index * 2 * CHECK} width={width} height={CHECK} fill="#e8695f" opacity=".42" />
    ))}
    {/* Whoever comes upon them knows where to look. */}
    {[
      [120, 160, 130],
      [236, 180, 120],
      [300, 268, 140],
      [414, 286, 130],
      [450, 386, 160],
      [548, 430, 170],
    ].map(([x, y, turn]) => (
      <Paw x={x!} y={y!} turn={turn!} />
    ))}
  </g>
);

/**
 * Four overlapping circles of one full white, so no seams show between them. They span 16 to 168
 * across and 6 to 164 down, which just fits the picture of 180 by 170.
 */
const steam = (
  <g fill="#fff">
    <circle cx="60" cy="70" r="44" />
    <circle cx="112" cy="54" r="48" />
    <circle cx="124" cy="108" r="44" />
    <circle cx="68" cy="122" r="42" />
  </g>
);

const SmallBun = ({ at, number }: { at: readonly [x: number, y: number]; number: number }) => (
  <g>
    <circle cx={at[0]} cy={at[1] + 2} r="21" fill={darker(bamboo, 0.3)} />
    <circle cx={at[0]} cy={at[1]} r="18" fill="#fffaf0" />
    <Letters at={at} size={28}>{`${number}`}</Letters>
  </g>
);

/** Straight, never aslant; and it matters which of the two is laid on the other. */
const rule = rulePicture(row => (
  <g>
    <SmallBun at={[30, row]} number={2} />
    <Way from={[60, row]} to={[124, row]} />
    <SmallBun at={[156, row]} number={8} />
    <Letters at={[208, row]} size={32}>
      =10
    </Letters>
    <Letters at={[336, row]} size={28}>
      落点四周开盖
    </Letters>
    <SmallBun at={[450, row - 8]} number={2} />
    <Way from={[474, row - 5]} to={[524, row + 6]} wrong />
    <SmallBun at={[552, row + 8]} number={8} />
  </g>
));

/**
 * The check with satisfies makes sure that each value is a picture, yet keeps the exact names in
 * the type. Both buns come from the same function and differ in colour and brows alone.
 */
export const plusTenPictures = {
  'minigame/ten/rule': rule,
  'minigame/ten/cloth': far(picture(width, height, cloth)),
  'minigame/ten/tray': picture(100, 100, tray),
  'minigame/ten/lid': picture(SIDE, SIDE, lid),
  'minigame/ten/bun': picture(SIDE, SIDE, bun('#fffaf0')),
  'minigame/ten/cross': picture(SIDE, SIDE, bun('#f58a7c', true)),
  'minigame/ten/steam': picture(180, 170, steam),
} satisfies Record<string, Picture>;

/**
 * The game asks its cat for 'xing' by name once the last basket is gone, so the key has to stay
 * the same in both places.
 */
export const plusTenFigures = {
  fullCat: animal({ kind: 'cat', height: 400, animations: { shui: 'sleep', xing: 'beg' } }),
};
