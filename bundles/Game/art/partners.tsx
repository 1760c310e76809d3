/** Icons of other games: a thing on a coloured tile. */
import { type Colour, colours, darker, lighter, type Picture, Prop, type PropName, picture } from '#art';

const SIDE = 168;

/**
 * Two tiles of equal size lie 8 apart: the darker one reaches from y 8 to 168, the face over it
 * from 0 to 160, so a rim of 8 shows below. Circle and Prop are centred on SIDE / 2 - 4 = 80, the
 * middle of the face and not of the whole picture.
 */
const icon = (colour: Colour, art: PropName): Picture =>
  picture(
    SIDE,
    SIDE,
    <g>
      <defs>
        <linearGradient id="face" x2="0" y2="1">
          <stop stop-color={lighter(colours[colour], 0.35)} />
          <stop offset="1" stop-color={colours[colour]} />
        </linearGradient>
      </defs>
      <rect y="8" width={SIDE} height={SIDE - 8} rx="38" fill={darker(colours[colour], 0.3)} />
      <rect width={SIDE} height={SIDE - 8} rx="38" fill="url(#face)" />
      <circle cx={SIDE / 2} cy={SIDE / 2 - 4} r="62" fill="#fff" opacity=".3" />
      <Prop art={art} at={[SIDE / 2, SIDE / 2 - 4]} size={112} />
    </g>,
  );

/**
 * With `satisfies` the exact keys stay in the type, while each value is still checked to be a
 * Picture.
 */
export const partnerIcons = {
  'partner/dog-1': icon('orange', 'guide-dog'),
  'partner/dog-2': icon('orange', 'bone'),
  'partner/tea-1': icon('green', 'bubble-tea'),
  'partner/tea-2': icon('green', 'teapot'),
  'partner/puzzle-1': icon('blue', 'puzzle-piece'),
  'partner/puzzle-2': icon('blue', 'houses'),
  'partner/fish-1': icon('purple', 'fishing-pole'),
  'partner/fish-2': icon('purple', 'tropical-fish'),
  'partner/train-1': icon('red', 'locomotive'),
  'partner/train-2': icon('red', 'teddy-bear'),
  'partner/pot-1': icon('gold', 'pot-of-food'),
  'partner/pot-2': icon('gold', 'cooking'),
} satisfies Record<string, Picture>;
