/** White signs for round and square buttons, and the two buttons that every screen has. */
import type { Element } from '#engine/jsx-runtime';
import { type Colour, colours, darker, shade } from '../palette.ts';
import { Plate } from './buttons.tsx';
import { control, type Size } from './control.ts';

/** Each drawn in a square from -50 to 50, as thick round strokes. */
const shapes = {
  close: 'M-24-24L24 24M24-24L-24 24',
  back: 'M28 0H-28M-4-26L-30 0l26 26',
  next: 'M-28 0H28M4-26L30 0 4 26',
  plus: 'M-28 0H28M0-28V28',
  minus: 'M-28 0H28',
  tick: 'M-28 2l19 20L28-20',
  pause: 'M-14-22V22M14-22V22',
  menu: 'M-26-20H26M-26 0H26M-26 20H26',
  again: 'M16-24A29 29 0 1 0 29 3M2-33l16 9-9 17',
  up: 'M-24 12L0-14 24 12',
  down: 'M-24-12L0 14 24-12',
  undo: 'M-8-30l-20 18 20 18M-26-12H8a20 20 0 0 1 0 40h-18',
  shuffle: 'M-34-16h8c20 0 24 32 44 32h12M-34 16h8c20 0 24-32 44-32h12M20-28l12 12-12 12M20 4l12 12-12 12',
  takeOut: 'M0 10v-40M-16-16L0-31l16 15M-32 4v26h64V4',
  bulb: 'M-9 16c0-10-14-14-14-28a23 23 0 0 1 46 0c0 14-14 18-14 28zM-7 33H7',
} as const;

/** Filled ones. */
const solids = {
  play: 'M-14-26c0-5 4-7 8-4l34 24c4 3 4 9 0 12l-34 24c-4 3-8 1-8-4z',
  home: 'M-4-32q4-4 8 0L34-2q5 6-2 6h-6v22q0 6-6 6H9V14q0-6-6-6h-6q-6 0-6 6v18h-11q-6 0-6-6V4h-6q-7 0-2-6z',
  sound: 'M-32-12h14L2-30q6-4 6 3v54q0 7-6 3l-20-18h-14q-4 0-4-4v-16q0-4 4-4z',
  gear: gear(8, 34, 25, 12),
  heart: 'M0 30C-20 16-34 4-34-10-34-32-8-36 0-18 8-36 34-32 34-10 34 4 20 16 0 30z',
  lock: 'M-17-6v-9a17 17 0 0 1 34 0v9h3q6 0 6 6v24q0 6-6 6h-40q-6 0-6-6V0q0-6 6-6zM-8-6H8v-9a8 8 0 0 0-16 0z',
} as const;

/**
 * Runs while solids is being filled, above its own place in the file; that works because function
 * declarations are hoisted, and a const arrow here would throw.
 */
function gear(teeth: number, outer: number, inner: number, hole: number): string {
  const point = (radius: number, turn: number) => {
    // One turn is the share of one tooth, so i counts teeth: with 8 teeth, a turn of 0.3 is 13.5
    // degrees, and at radius 25 that gives "24.3 5.8".
    const angle = (turn * Math.PI * 2) / teeth;
    return `${(Math.cos(angle) * radius).toFixed(1)} ${(Math.sin(angle) * radius).toFixed(1)}`;
  };
  // Each tooth takes 0.6 of its share at the foot and 0.36 at the tip; the line to the next
  // tooth's first point fills the remaining 0.4.
  const tooth = (i: number) =>
    `L${point(inner, i - 0.3)}L${point(outer, i - 0.18)}L${point(outer, i + 0.18)}L${point(inner, i + 0.3)}`;
  const ring = Array.from({ length: teeth }, (_, i) => tooth(i)).join('');
  // The first L gives way to M, since a path must start with a move. The hole is two half circles,
  // because an arc that ends where it began draws nothing.
  return `M${ring.slice(1)}zM${hole} 0A${hole} ${hole} 0 1 0-${hole} 0A${hole} ${hole} 0 1 0 ${hole} 0z`;
}

export type SignName = keyof typeof shapes | keyof typeof solids;

/**
 * Object.keys gives plain strings, hence the cast. A name must stand in only one of the two
 * tables, or it would be listed twice here.
 */
const names = [...Object.keys(shapes), ...Object.keys(solids)] as SignName[];

/**
 * Draws around the origin and sets no place or size; callers move and scale it.
 */
export function Sign({ name, colour = '#fff' }: { name: SignName; colour?: string }): Element {
  if (name in solids) {
    const path = solids[name as keyof typeof solids];
    // The even-odd rule keeps the gear's hole and the lock's shackle open. The stroke rounds the
    // corners and adds 2.5 units on either side of the outline.
    return <path d={path} fill={colour} fill-rule="evenodd" stroke={colour} stroke-width="5" stroke-linejoin="round" />;
  }
  return (
    <path
      d={shapes[name as keyof typeof shapes]}
      fill="none"
      stroke={colour}
      stroke-width="15"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
  );
}

/** The sign alone, white with a soft shadow. */
export const sign = control({
  styles: names,
  size: { width: 56, height: 56 },
  // The shorter side decides the scale, 0.56 at 56 by 56, so the sign stays undistorted and
  // centred. The shadow comes first to lie beneath.
  draw: (name, { width, height }) => (
    <g transform={`translate(${width / 2} ${height / 2}) scale(${Math.min(width, height) / 100})`}>
      <g transform="translate(0 6)" opacity=".3">
        <Sign name={name} colour={shade} />
      </g>
      <Sign name={name} />
    </g>
  ),
});

const round = (colour: Colour, name: SignName, size: Size) => (
  <g>
    <Plate {...size} colour={colours[colour]} />
    <g transform={`translate(${size.width / 2} ${size.height * 0.47}) scale(${size.width / 150})`}>
      <g transform="translate(0 4)" opacity=".9">
        <Sign name={name} colour={darker(colours[colour], 0.4)} />
      </g>
      <Sign name={name} />
    </g>
  </g>
);

/** A round button with a white sign. */
export const roundButton = control({
  styles: names,
  size: { width: 84, height: 84 },
  // Red closes, green agrees or goes on, and blue is for the rest, including signs added later.
  draw: (name, size) =>
    round(name === 'close' ? 'red' : name === 'tick' || name === 'next' ? 'green' : 'blue', name, size),
});
