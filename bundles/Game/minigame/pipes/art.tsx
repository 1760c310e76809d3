/** A bath house from within: a cold tank, two boilers, a plain pipe beside them, and three baths. */
import { darker, far, lighter, type Picture, Prop, picture } from '#art';
import { pageSize } from '../shared/parts.tsx';
import { rulePicture, Way } from '../shared/rule-art.tsx';
import { endPlaces } from './ends.ts';

/**
 * The ends are measured from the middle of the page with y upwards, so half of each size goes into
 * every conversion: the end at 130, 246 comes to lie 130 right of the middle and 246 above it.
 */
const [width, height] = pageSize;
const TILE = 76;

/** From the page's own space to the drawing's. */
const at = ([x, y]: readonly [number, number]) => [x + width / 2, height / 2 - y] as const;

/**
 * Ten upright lines reach to x 684 and fourteen level ones to y 988, so a page much larger than
 * that needs more of them. The floor is painted over their lower ends.
 */
const Wall = () => (
  <g>
    <rect width={width} height={height} fill="#bfe6e4" />
    <path
      d={[
        ...Array.from({ length: 10 }, (_, index) => `M${index * TILE} 0V${height}`),
        ...Array.from({ length: 14 }, (_, index) => `M0 ${index * TILE}H${width}`),
      ].join('')}
      stroke="#a3d6d4"
      stroke-width="5"
    />
    <rect y={height - 92} width={width} height="92" fill="#8b6f5c" />
    <rect y={height - 92} width={width} height="10" fill="#a58a75" />
  </g>
);

/**
 * One path under three strokes: 40 below 32 leaves a dark rim of 4 on either side, and the 8 in
 * the middle is the shine. The butt caps let a pipe stop exactly at its end point.
 */
const Tube = ({ d, colour }: { d: string; colour: string }) => (
  <g fill="none" stroke-linecap="butt" stroke-linejoin="round">
    <path d={d} stroke={darker(colour, 0.3)} stroke-width="40" />
    <path d={d} stroke={colour} stroke-width="32" />
    <path d={d} stroke={lighter(colour, 0.45)} stroke-width="8" />
  </g>
);

/**
 * Copper is for what heats, steel for everything that just leads water.
 */
const copper = '#d98a4e';
const steel = '#93a7b8';

/** Round, with a fire in its window; a pipe leads up and one to each side. */
function Boiler({ top, left, right }: Record<'top' | 'left' | 'right', readonly [number, number]>) {
  // The middle takes its x from the upper end and its y from the left one: 0, 200 and -100, 66
  // give 0, 66. The height of the right end is not looked at, so it has to equal that of the left.
  // The body is painted after the pipes and hides where they cross.
  const [x, y] = [at(top)[0], at(left)[1]];
  return (
    <g>
      <Tube d={`M${at(left)[0]} ${y}H${at(right)[0]}M${x} ${at(top)[1]}V${y}`} colour={copper} />
      <g transform={`translate(${x} ${y})`}>
        <ellipse cy="4" rx="66" ry="72" fill={darker(copper, 0.35)} />
        <ellipse rx="66" ry="72" fill={copper} />
        <path
          d="M-48-26A54 58 0 0 1-10-58"
          stroke={lighter(copper, 0.5)}
          stroke-width="9"
          stroke-linecap="round"
          fill="none"
        />
        <circle cy="14" r="38" fill="#4a2b22" />
        <Prop art="fire" at={[0, 12]} size={58} />
      </g>
    </g>
  );
}

const Tank = () => {
  // The pipe goes up 70 units from the end, but the tank reaches down to 37 above it and covers
  // the rest. It is 260 wide, hence the shift by 130.
  const [x, y] = at(endPlaces.top);
  return (
    <g>
      <Tube d={`M${x} ${y - 70}V${y}`} colour={steel} />
      <g transform={`translate(${x - 130} ${y - 118})`}>
        <rect y="5" width="260" height="76" rx="22" fill={darker(steel, 0.35)} />
        <rect width="260" height="74" rx="22" fill={lighter(steel, 0.2)} />
        <rect x="16" y="10" width="228" height="14" rx="7" fill="#fff" opacity=".45" />
        <Prop art="snowflake" at={[52, 40]} size={52} />
        <Prop art="penguin" at={[206, 38]} size={70} />
        <Prop art="snowflake" at={[112, 44]} size={36} />
      </g>
    </g>
  );
};

const PlainPipe = () => {
  // Both ends of this pipe share their x, and only the upper one's is used; if they differed, the
  // pipe would miss the lower end.
  const [x, y] = at(endPlaces.centerRightTop);
  return <Tube d={`M${x} ${y}V${at(endPlaces.centerRightBottom)[1]}`} colour={steel} />;
};

const Bath = ({ end }: { end: readonly [number, number] }) => {
  const [x, y] = at(end);
  return <Tube d={`M${x} ${y}v60`} colour={steel} />;
};

/**
 * The wall comes first, or it would cover the rest. Which ends belong to one boiler or pipe is
 * also written down in flow.ts, and the two have to agree, or the water would take another way
 * than the picture shows.
 */
const house = (
  <g>
    <Wall />
    <Tank />
    <PlainPipe />
    <Boiler top={endPlaces.centerCenterTop} left={endPlaces.centerCenterLeft} right={endPlaces.centerCenterRight} />
    <Boiler top={endPlaces.centerLeftTop} left={endPlaces.centerLeftLeft} right={endPlaces.centerLeftRight} />
    <Bath end={endPlaces.bottomLeft} />
    <Bath end={endPlaces.bottomCenter} />
    <Bath end={endPlaces.bottomRight} />
  </g>
);

/** Where a stroke can begin and end. */
const flange = (
  <g>
    <circle cx="34" cy="36" r="31" fill="#3a2010" opacity=".25" />
    <circle cx="34" cy="33" r="31" fill="#b97a12" />
    <circle cx="34" cy="32" r="29" fill="#ffc23c" />
    <circle cx="34" cy="33" r="18" fill="#3f2a22" />
  </g>
);

/** Cold water has to be heated before it comes into a bath. */
const rule = rulePicture(row => (
  <g>
    <Prop art="snowflake" at={[34, row]} size={46} />
    <Way from={[64, row]} to={[94, row]} />
    <Prop art="fire" at={[126, row - 2]} size={50} />
    <Way from={[156, row]} to={[186, row]} />
    <Prop art="bathtub" at={[236, row]} size={78} />
    <Prop art="snowflake" at={[374, row]} size={46} />
    <Way from={[408, row]} to={[484, row]} wrong />
    <Prop art="bathtub" at={[534, row]} size={78} />
  </g>
));

export const pipePictures = {
  'minigame/pipes/rule': rule,
  'minigame/pipes/house': far(picture(width, height, house)),
  'minigame/pipes/flange': picture(68, 68, flange),
} satisfies Record<string, Picture>;
