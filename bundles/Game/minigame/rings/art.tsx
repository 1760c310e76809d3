/** Four cats in round baskets, and the hoops that they do not let go. */
import {
  AnimalFace,
  animals,
  type Coat,
  colours,
  darker,
  far,
  Letters,
  lighter,
  type Picture,
  picture,
  Room,
} from '#art';
import { degreesToRadians } from '#engine/geometry';
import { pageSize } from '../shared/parts.tsx';
import { rulePicture, Way } from '../shared/rule-art.tsx';
import { ringPlaces, thickness } from './places.ts';

const [width, height] = pageSize;
/** Room for the shadow. */
const EDGE = 6;
/** Half of the gap along the line: a paw, and as much turning as is forgiven. */
const GAP = 34;

const hoopColours = [
  colours.gold,
  colours.green,
  colours.pink,
  colours.blue,
  colours.orange,
  colours.purple,
  colours.red,
];

/** The gap points to the right. */
function hoop(radius: number, colour: string): Picture {
  const side = 2 * radius + thickness + 2 * EDGE;
  const half = GAP / radius + degreesToRadians(3);
  const [x, y] = [radius * Math.cos(half), radius * Math.sin(half)];
  const line = `M${x} ${y}A${radius} ${radius} 0 1 1 ${x} ${-y}`;
  const shine = `M${radius * -0.5} ${radius * -0.866}A${radius} ${radius} 0 0 1 ${radius * 0.5} ${radius * -0.866}`;
  return picture(
    side,
    side,
    <g transform={`translate(${side / 2} ${side / 2})`} fill="none" stroke-linecap="round">
      <path d={line} stroke={darker(colour, 0.42)} stroke-width={thickness + 5} />
      <path d={line} stroke={colour} stroke-width={thickness - 2} />
      <path d={line} stroke={lighter(colour, 0.35)} stroke-width={thickness / 3} />
      <path d={shine} stroke="#fff" stroke-width="5" opacity=".5" />
    </g>,
  );
}

const coats: Coat[] = [
  { colour: '#f5a94e', light: '#fff0dc', dark: '#d97f2f', stripes: true, nose: '#e8776f' },
  { colour: '#8d97a6', light: '#e8edf2', dark: '#66707f', stripes: true, nose: '#e8a09a' },
  { colour: '#fdf3e3', light: '#ffffff', dark: '#e2c7a0', nose: '#f0908a' },
  { colour: '#5b4a48', light: '#f3e7dc', dark: '#3d3130', nose: '#e8a09a' },
];
const firstCat = ringPlaces.findIndex(({ gap }) => gap === undefined);

/** Rolled up and looking at you. */
const Cat = ({ coat }: { coat: Coat }) => {
  return (
    <g>
      <path d="M-20 76C70 92 104 40 92-8" stroke={coat.dark} stroke-width="26" stroke-linecap="round" fill="none" />
      <ellipse cy="8" rx="86" ry="80" fill={darker(coat.colour, 0.2)} />
      <ellipse cx="-2" cy="4" rx="82" ry="76" fill={coat.colour} />
      <AnimalFace animal={{ ...animals.cat, coat }} face="sly" width={118} />
    </g>
  );
};

function basket(radius: number, coat: Coat): Picture {
  const side = 2 * radius + thickness + 2 * EDGE;
  return picture(
    side,
    side,
    <g transform={`translate(${side / 2} ${side / 2})`}>
      <circle cy="5" r={radius + thickness / 2} fill="#3a2010" opacity=".28" />
      <circle r={radius + thickness / 2} fill="#a9683c" />
      <circle r={radius} fill="none" stroke="#d99a5b" stroke-width={thickness - 4} stroke-dasharray="26 5" />
      <circle r={radius - thickness / 2} fill="#d9c7ab" />
      <circle cy="6" r={radius - thickness / 2 - 8} fill="#efe2cc" />
      <Cat coat={coat} />
    </g>,
  );
}

/** Reaches to the right. */
const Paw = ({ colour, light }: Coat) => (
  <g>
    <rect y="4" width="68" height="40" rx="20" fill={darker(colour, 0.35)} />
    <rect y="1" width="68" height="39" rx="19.5" fill={colour} />
    <path d="M42 1h6.5a19.5 19.5 0 0 1 0 39H42q-10-20 0-39z" fill={light} />
    <path d="M53 13h12M53 27h12" stroke={darker(light!, 0.3)} stroke-width="3.5" stroke-linecap="round" />
  </g>
);

/** Lies in the gap of a hoop. */
const FreePaw = ({ x, row, colour }: { x: number; row: number; colour: string }) => (
  <g transform={`translate(${x} ${row})`}>
    <path d="M-13-20A23 23 0 1 1-13 20" stroke={colour} stroke-width="9" stroke-linecap="round" fill="none" />
    <g transform="translate(-50 -13) scale(.6)">
      <Paw {...coats[0]!} />
    </g>
  </g>
);

/** A cat lets go once all three of its paws are in gaps. */
const rule = rulePicture(row => (
  <g>
    {[colours.pink, colours.red, colours.purple].map((colour, index) => (
      <FreePaw x={70 + index * 84} row={row} colour={colour} />
    ))}
    <Way from={[292, row]} to={[340, row]} />
    <g transform={`translate(392 ${row})`}>
      <AnimalFace animal={{ ...animals.cat, coat: coats[0]! }} face="happy" width={50} />
    </g>
    <Letters at={[480, row]} size={32}>
      松手！
    </Letters>
  </g>
));

export const ringPictures = {
  'minigame/rings/rule': rule,
  'minigame/rings/floor': far(
    picture(width, height, <Room place="nursery" width={width} height={height} horizon={0.02} />),
  ),
  ...Object.fromEntries(
    ringPlaces.map(({ radius, gap }, id) => [
      `minigame/rings/ring${id}`,
      gap === undefined ? basket(radius, coats[id - firstCat]!) : hoop(radius, hoopColours[id]!),
    ]),
  ),
  ...Object.fromEntries(
    coats.map((coat, index) => [`minigame/rings/paw${firstCat + index}`, picture(70, 44, <Paw {...coat} />)]),
  ),
} satisfies Record<string, Picture>;
