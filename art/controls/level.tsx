/** What surrounds the scene of a level, and what is drawn on it. */
import { colours, cream, darker } from '../palette.ts';
import { control } from './control.ts';

/** Colour of the page on which levels lie. */
const levelPage = '#ffdf9e';

const LINE = 10;
const CORNER = 34;

/** Lies over the edge of the picture and rounds its corners; its middle is open. */
export const sceneFrame = control({
  styles: ['cream'],
  size: { width: 120, height: 120 },
  draw: (_, { width, height }) => {
    const ring = (inset: number, corner: number, colour: string, thickness: number, opacity = 1) => (
      <rect
        x={inset}
        y={inset}
        width={width - 2 * inset}
        height={height - 2 * inset}
        rx={corner}
        fill="none"
        stroke={colour}
        stroke-width={thickness}
        opacity={opacity}
      />
    );
    const hole = `M${LINE} ${CORNER}q0-${CORNER - LINE} ${CORNER - LINE}-${CORNER - LINE}H${width - CORNER}q${CORNER - LINE} 0 ${CORNER - LINE} ${CORNER - LINE}V${height - CORNER}q0 ${CORNER - LINE}-${CORNER - LINE} ${CORNER - LINE}H${CORNER}q-${CORNER - LINE} 0-${CORNER - LINE}-${CORNER - LINE}z`;
    return (
      <g>
        <path d={`M0 0H${width}V${height}H0z${hole}`} fill={levelPage} fill-rule="evenodd" />
        {ring(LINE + 3, CORNER - LINE - 3, '#3a2010', 5, 0.16)}
        {ring(LINE / 2 + 1, CORNER - LINE / 2, darker('#e0a766', 0.05), LINE, 0.55)}
        {ring(LINE / 2 + 2, CORNER - LINE / 2, cream, LINE - 2)}
      </g>
    );
  },
  slice: () => [CORNER + 2, CORNER + 2, CORNER + 2, CORNER + 2],
});

const stroke = 'M150 74C146 32 114 9 78 10 34 12 9 44 10 82c2 40 32 68 70 68 42 0 71-30 70-70-1-12-4-24-10-33';

/** Another shape, but no thicker. */
function stretched(path: string, x: number, y: number): string {
  let count = 0;
  return path.replace(/-?\d+/g, number => ` ${Number(number) * (count++ % 2 ? y : x)}`);
}

/** The stroke that circles what was found: begun at the right, closed a little beside its beginning. */
export const pen = control({
  styles: ['red', 'gold'],
  size: { width: 160, height: 160 },
  draw: (style, { width, height }) => (
    <g fill="none" stroke-linecap="round">
      {(
        [
          ['#fff', 15, 0.75],
          [colours[style], 9, 1],
        ] as const
      ).map(([colour, thickness, opacity]) => (
        <path
          d={stretched(stroke, width / 160, height / 160)}
          stroke={colour}
          stroke-width={thickness}
          opacity={opacity}
        />
      ))}
    </g>
  ),
});

/** Stays on what was found, in the hand that circled it. */
export const foundMark = control({
  styles: ['red'],
  size: { width: 48, height: 48 },
  draw: (style, { width, height }) => (
    <g fill="none" stroke-linecap="round" stroke-linejoin="round" transform={`scale(${width / 48} ${height / 48})`}>
      <path d="M10 26c4 3 7 7 9 12C24 25 30 16 40 9" stroke="#fff" stroke-width="15" />
      <path d="M10 26c4 3 7 7 9 12C24 25 30 16 40 9" stroke={colours[style]} stroke-width="8" />
    </g>
  ),
});

/** Magnifying glasses and footprints, laid over a plain ground so that it is not bare. Goes on in a copy of itself. */
export const tracks = control({
  styles: ['white'],
  size: { width: 200, height: 200 },
  draw: (_, { width, height }) => (
    <g transform={`scale(${width / 200} ${height / 200})`}>
      <g fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".34">
        <circle cx="46" cy="44" r="17" />
        <path d="M59 57l16 16" />
        <circle cx="146" cy="144" r="17" />
        <path d="M159 157l16 16" />
      </g>
      <g fill="#fff" opacity=".3">
        {[
          [136, 34, 24],
          [164, 58, 24],
          [36, 134, 24],
          [64, 158, 24],
        ].map(([x, y, turn]) => (
          <g transform={`translate(${x} ${y}) rotate(${turn})`}>
            <ellipse cy="-5" rx="7" ry="10" />
            <ellipse cy="13" rx="5" ry="5" />
          </g>
        ))}
      </g>
    </g>
  ),
});

/** A telephone seen from near; what it shows lies on its dark screen. */
export const phone = control({
  styles: ['day', 'night'],
  size: { width: 500, height: 860 },
  draw: (style, { width, height }) => (
    <g>
      <rect width={width} height={height} rx="64" fill="#20242c" />
      <rect x="5" y="5" width={width - 10} height={height - 10} rx="59" fill="none" stroke="#59616f" stroke-width="4" />
      <rect
        x="22"
        y="22"
        width={width - 44}
        height={height - 44}
        rx="44"
        fill={{ day: '#eef3f8', night: '#1b2a41' }[style]}
      />
      <rect x={width / 2 - 62} y="34" width="124" height="26" rx="13" fill="#20242c" />
    </g>
  ),
});

/** The upper one of an eye that sees the whole screen; the lower one is its mirror image. */
export const eyelid = control({
  soft: true,
  styles: ['black'],
  size: { width: 760, height: 820 },
  draw: (_, { width, height }) => (
    <path d={`M0 0H${width}V${height - 130}Q${width / 2} ${height + 110} 0 ${height - 130}z`} fill="#000" />
  ),
});

/** The curved lower edge of the band above a level. */
export const bandEdge = control({
  styles: ['orange'],
  size: { width: 750, height: 44 },
  draw: (_, { width, height }) => (
    <g>
      <path d={`M0 0H${width}V10Q${width / 2} ${height * 1.5} 0 10z`} fill="#3a2010" opacity=".12" />
      <path d={`M0 0H${width}Q${width / 2} ${height * 1.5} 0 0z`} fill="#f7b955" />
    </g>
  ),
});
