import type { Child } from '#engine/jsx-runtime';
import { darker, lighter, mix } from '../palette.ts';
import { named } from '../unknown-name.ts';
import { Floor } from './floor.tsx';
import { type PlaceName, places } from './places.ts';
import { field, spare } from './scene.ts';
import type { PlaceStyle } from './surfaces.ts';
import { Wall } from './wall.tsx';

interface RoomProps {
  /** Colours and materials of a known place, or a style of one's own. */
  place: PlaceName | PlaceStyle;
  /** Left out, it is the room of a `scene`, with spare ceiling and floor. */
  width?: number;
  height?: number;
  /** Where the wall ends, as a share of the height. */
  horizon?: number;
  /** So much more wall above its height, and floor below it. */
  above?: number;
  below?: number;
  /** Lights out: all colours sink into blue. */
  night?: boolean;
  /** What stands in it, drawn over wall and floor. */
  children?: Child;
}

/** An empty room: wall, skirting and floor. */
export function Room({ place, width = field.width, height, horizon = 0.62, night, children, ...more }: RoomProps) {
  const { above = height ? 0 : spare, below = height ? 0 : spare } = more;
  const { wall, floor, skirting = '#fff4e2' } = night ? atNight(styleOf(place)) : styleOf(place);
  const low = height ?? field.height;
  const foot = Math.round(low * horizon);
  return (
    <g>
      <defs>
        <clipPath id="room">
          <rect y={-above} width={width} height={low + above + below} />
        </clipPath>
      </defs>
      <g clip-path="url(#room)">
        <Wall width={width} height={foot} above={above} {...wall} />
        <g transform={`translate(0 ${foot})`}>
          <Floor width={width} height={low - foot + below} {...floor} />
        </g>
        <rect y={foot - 26} width={width} height="30" fill={skirting} />
        <rect y={foot - 26} width={width} height="5" fill={lighter(skirting, 0.5)} />
        <rect y={foot} width={width} height="5" fill={darker(skirting, 0.35)} opacity=".7" />
        {above > CORNICE && <Cornice y={-above} width={width} colour={skirting} />}
        {children}
      </g>
    </g>
  );
}

const CORNICE = 34;

/** Where the wall meets the ceiling. */
const Cornice = ({ y, width, colour }: { y: number; width: number; colour: string }) => (
  <g transform={`translate(0 ${y})`}>
    <rect width={width} height={CORNICE + 8} fill="#2a1020" opacity=".1" />
    <rect width={width} height={CORNICE} fill={darker(colour, 0.12)} />
    <rect width={width} height={CORNICE - 8} fill={colour} />
    <rect y={CORNICE - 20} width={width} height="4" fill={darker(colour, 0.1)} />
  </g>
);

const styleOf = (place: PlaceName | PlaceStyle): PlaceStyle =>
  typeof place === 'string' ? named<PlaceStyle>('place', places, place) : place;

/** Every colour in a style, sunk into the blue of the night. */
function atNight<Style>(style: Style): Style {
  if (typeof style === 'string') return (style.startsWith('#') ? mix(style, '#1d2452', 0.58) : style) as Style;
  if (typeof style !== 'object' || style === null) return style;
  return Object.fromEntries(Object.entries(style).map(([key, value]) => [key, atNight(value)])) as Style;
}
