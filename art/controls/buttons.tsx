/** What is pressed: large, round, with a thick lower edge. */
import { type Colour, colours, darker, lighter, shade } from '../palette.ts';
import { colourStyles, control, type Size } from './control.ts';

/**
 * Thickness of the lower edge, 9% of the height but held between 5 and 12: 112 gives 10.08, 40
 * gives 5, and 200 gives 12. Drawing and slicing both use it, so they stay in step.
 */
const edgeOf = ({ height }: Size) => Math.max(5, Math.min(12, height * 0.09));
const cornerOf = ({ width, height }: Size) => Math.min(width, height) * 0.36;

interface FaceProps extends Size {
  /**
   * A finished colour value rather than a palette name, which lets the pressed button hand in a
   * darkened one.
   */
  colour: string;
  /** Pushed down: the lower edge is nearly gone. */
  pressed?: boolean;
}

/**
 * Stacks a faint shadow, the dark lower edge, the face and its gloss, in that order. Outer size
 * and edge stay the same when pressed; the face moves down over the edge and loses most of its
 * light.
 */
function Face({ width, height, colour, pressed }: FaceProps) {
  const edge = edgeOf({ width, height });
  const corner = cornerOf({ width, height });
  // At a height of 112 the pressed face sinks by 7.56 of the 10.08 units of edge, so 2.52 remain
  // to be seen.
  const top = pressed ? edge * 0.75 : 0;
  // The 3 units taken off leave room for the shadow under the edge: at 112 the face is 98.92 high,
  // the edge ends at 109 and the shadow at 112.
  const face = height - edge - 3;
  return (
    <g>
      <defs>
        <linearGradient id="face" x2="0" y2="1">
          <stop stop-color={lighter(colour, pressed ? 0.02 : 0.2)} />
          <stop offset=".55" stop-color={colour} />
          <stop offset="1" stop-color={darker(colour, 0.05)} />
        </linearGradient>
        <linearGradient id="gloss" x2="0" y2="1">
          <stop stop-color="#fff" stop-opacity={pressed ? 0.2 : 0.55} />
          <stop offset="1" stop-color="#fff" stop-opacity=".06" />
        </linearGradient>
      </defs>
      <rect x="1" y={height - face} width={width - 2} height={face} rx={corner} fill={shade} opacity=".22" />
      <rect y={edge} width={width} height={face} rx={corner} fill={darker(colour, 0.34)} />
      <rect y={top} width={width} height={face} rx={corner} fill="url(#face)" />
      <rect
        x={corner * 0.3}
        y={top + face * 0.07}
        width={width - corner * 0.6}
        height={face * 0.4}
        rx={corner * 0.72}
        fill="url(#gloss)"
      />
    </g>
  );
}

const slice = (size: Size): [number, number, number, number] => {
  const corner = Math.ceil(cornerOf(size)) + 1;
  // The lower border also holds the edge and shadow: 340 by 112 gives 42, 42, 42 and 56. On low
  // buttons the first term limits it, so that 2 units stay free to stretch: at a height of 30 the
  // borders are 12 and 16.
  return [corner, corner, corner, Math.min(size.height - corner - 2, corner + Math.ceil(edgeOf(size)) + 3)];
};

export const button = control({
  styles: colourStyles,
  size: { width: 340, height: 112 },
  draw: (colour: Colour, size) => <Face {...size} colour={colours[colour]} />,
  slice,
});

export const pressedButton = control({
  styles: colourStyles,
  size: { width: 340, height: 112 },
  // Has the same size and borders as the button at rest, so one can replace the other without a
  // jump.
  draw: (colour: Colour, size) => <Face {...size} colour={darker(colours[colour], 0.08)} pressed />,
  slice,
});

/** A round plate with its lower edge; icons stand on a light one, white signs on a full colour. */
export function Plate({ width, height, colour, light }: Size & { colour: string; light?: boolean }) {
  const edge = edgeOf({ width, height }) * 0.8;
  // Two discs, one lower by the edge, must fit the shorter side: 92 less an edge of 6.624 gives a
  // radius of 42.688. The group is centred at that radius, so the plate touches the top of its
  // box.
  const radius = (Math.min(width, height) - edge) / 2;
  // Half the width of the gleam, whose arc and return curve are both built from it.
  const shine = radius * 0.66;
  return (
    <g transform={`translate(${width / 2} ${radius})`}>
      <defs>
        <linearGradient id="plate" x2="0" y2="1">
          <stop stop-color={lighter(colour, light ? 0.68 : 0.14)} />
          <stop offset="1" stop-color={light ? lighter(colour, 0.36) : darker(colour, 0.04)} />
        </linearGradient>
      </defs>
      <circle cy={edge} r={radius} fill={darker(colour, 0.34)} />
      <circle r={radius} fill={light ? colour : lighter(colour, 0.3)} />
      <circle cy={radius * 0.03} r={radius * 0.83} fill={darker(colour, light ? 0.14 : 0.18)} />
      <circle cy={radius * 0.06} r={radius * 0.81} fill="url(#plate)" />
      <path
        d={`M${-shine} ${-radius * 0.12}a${shine} ${shine} 0 0 1 ${shine * 2} 0c${-shine * 0.45}-${shine * 0.3}-${shine * 1.55}-${shine * 0.3}-${shine * 2} 0z`}
        fill="#fff"
        opacity={light ? 0.4 : 0.28}
      />
    </g>
  );
}

/** A round ground for an icon. */
export const badge = control({
  styles: colourStyles,
  size: { width: 92, height: 92 },
  draw: (colour: Colour, size) => <Plate {...size} colour={colours[colour]} light />,
});
