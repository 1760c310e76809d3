/** How things stand on a surface: in families, with a little air between them, as somebody has put them in order. */
import { seededRandom } from '#engine/random';
import type { Surface, Theme } from './theme.ts';

export interface Standing {
  art: string;
  /** The middle of its foot, or its hook. */
  x: number;
  y: number;
  size: number;
  turn: number;
  hangs: boolean;
}

/** Room for something to find. */
export interface Place {
  x: number;
  y: number;
  beside: string[];
  /** Its furniture ends there. */
  left: number;
  right: number;
}

const PLACE = '_';
const PLACE_WIDTH = 92;
/** Of its width each takes in a family: they overlap a little. */
const CLOSE = 0.8;
/** Things may touch, and no more. */
const TIGHTEST = -26;

/** How far behind the front row the second stands, as one sees it from above. */
const depths: Record<Surface['kind'], number> = {
  board: 0,
  case: 8,
  table: 40,
  cupboard: 36,
  crate: 34,
  mat: 62,
  ground: 46,
  rail: 0,
  line: 0,
};

/** So deep things sink into a heap. */
const sunk = ({ kind }: Surface): number => (kind === 'crate' ? 26 : 0);

export const hangsFrom = ({ kind }: Surface): boolean => kind === 'rail' || kind === 'line';

/** A line sags between its ends. */
export function heightAt({ kind, left, right, y, height = 40 }: Surface, x: number): number {
  const share = (x - left) / (right - left);
  return kind === 'line' ? Math.round(y + height * 4 * share * (1 - share)) : y;
}

interface Group {
  art: string;
  count: number;
  size: number;
  x: number;
  width: number;
}

function groupsIn(row: string, { clutter, code }: Theme, surface: Surface): Group[] {
  const groups = row.split(' ').map(word => {
    const [art = '', count = '1'] = word.split('*');
    const size = art === PLACE ? PLACE_WIDTH : clutter[art];
    if (!size) throw new Error(`the clutter of "${code}" has no "${art}"`);
    return { art, count: Number(count), size, x: 0, width: size * (1 + (Number(count) - 1) * CLOSE) };
  });
  const taken = groups.reduce((sum, { width }) => sum + width, 0);
  const air = (surface.right - surface.left - taken) / groups.length;
  if (air < TIGHTEST) throw new Error(`too much for a ${surface.kind} of "${code}": ${row}`);
  let x = surface.left + air / 2;
  for (const group of groups) {
    group.x = x;
    x += group.width + air;
  }
  return groups;
}

function standingIn(row: string, theme: Theme, surface: Surface, rise: number): Standing[] {
  const chance = seededRandom(theme.seed + surface.left * 7 + surface.y * 3 + rise);
  const hangs = hangsFrom(surface);
  return groupsIn(row, theme, surface).flatMap(({ art, count, size, x }) =>
    art === PLACE
      ? []
      : Array.from({ length: count }, (_, member) => {
          const middle = Math.round(x + size / 2 + member * size * CLOSE + (chance() - 0.5) * 8);
          const turn = hangs || chance() < 0.7 ? 0 : Math.round((chance() * 2 - 1) * 5);
          return { art, x: middle, y: heightAt(surface, middle) - rise + sunk(surface), size, turn, hangs };
        }),
  );
}

/** What stands on a surface for ever, the rear row first. */
export const clutterOn = (theme: Theme, surface: Surface): Standing[] => [
  ...(surface.back ? standingIn(surface.back, theme, surface, depths[surface.kind]) : []),
  ...standingIn(surface.front, theme, surface, 0),
];

export function placesIn(theme: Theme, surface: Surface): Place[] {
  const groups = groupsIn(surface.front, theme, surface);
  return groups.flatMap(({ art, x, width }, index) => {
    const middle = Math.round(x + width / 2);
    const beside = [groups[index - 1], groups[index + 1]].flatMap(group => group?.art ?? []);
    return art === PLACE
      ? [{ x: middle, y: heightAt(surface, middle), beside, left: surface.left, right: surface.right }]
      : [];
  });
}
