import type { Child } from '#engine/jsx-runtime';
import { darker, lighter, mix } from '../palette.ts';
import { Floor } from './floor.tsx';
import { type PlaceName, places } from './places.ts';
import type { PlaceStyle } from './surfaces.ts';
import { Wall } from './wall.tsx';

interface RoomProps {
  /** Colours and materials of a known place, or a style of one's own. */
  place: PlaceName | PlaceStyle;
  width: number;
  height: number;
  /** Where the wall ends, as a share of the height. */
  horizon?: number;
  /** Lights out: all colours sink into blue. */
  night?: boolean;
  /** What stands in it, drawn over wall and floor. */
  children?: Child;
}

/** An empty room: wall, skirting and floor. */
export function Room({ place, width, height, horizon = 0.62, night, children }: RoomProps) {
  const { wall, floor, skirting = '#fff4e2' } = night ? atNight(styleOf(place)) : styleOf(place);
  const foot = Math.round(height * horizon);
  return (
    <g>
      <defs>
        <clipPath id="room">
          <rect width={width} height={height} />
        </clipPath>
      </defs>
      <g clip-path="url(#room)">
        <Wall width={width} height={foot} {...wall} />
        <g transform={`translate(0 ${foot})`}>
          <Floor width={width} height={height - foot} {...floor} />
        </g>
        <rect y={foot - 26} width={width} height="30" fill={skirting} />
        <rect y={foot - 26} width={width} height="5" fill={lighter(skirting, 0.5)} />
        <rect y={foot} width={width} height="5" fill={darker(skirting, 0.35)} opacity=".7" />
        {children}
      </g>
    </g>
  );
}

const styleOf = (place: PlaceName | PlaceStyle): PlaceStyle => (typeof place === 'string' ? places[place] : place);

/** Every colour in a style, sunk into the blue of the night. */
function atNight<Style>(style: Style): Style {
  if (typeof style === 'string') return (style.startsWith('#') ? mix(style, '#1d2452', 0.58) : style) as Style;
  if (typeof style !== 'object' || style === null) return style;
  return Object.fromEntries(Object.entries(style).map(([key, value]) => [key, atNight(value)])) as Style;
}
