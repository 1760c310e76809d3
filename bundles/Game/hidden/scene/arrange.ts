/** Lays out a scene: things stand in order on their surfaces, and are as far from each other as a finger needs. */
import { type Random, seededRandom } from '#engine/random';
import type { Surface, Theme, Thing } from './theme.ts';

export type LevelName = 'guide' | 'first' | 'second';

export interface Placed {
  cuid: string;
  kind: 'ob' | 'tool' | 'cover';
  art: string;
  /** The middle of its foot, or its hook. */
  x: number;
  y: number;
  size: number;
  turn: number;
  hangs: boolean;
  /** Appears when others have been found. */
  waits: boolean;
  /** The cover behind which it lies. */
  behind?: string;
}

interface Spot {
  x: number;
  y: number;
}

/** Between the middles of two things. */
const PITCH = 128;
const LEANING = 9;
const PICK_UPS = 8;

/** How many there are of each kind, in order; their sum is the level's goal. */
const amounts: Record<LevelName, { from: number; counts: number[] }> = {
  guide: { from: 0, counts: [2, 2, 2, 2, 1, 1, 1, 1] },
  first: { from: 0, counts: [3, 3, 3, 3, 2, 2, 2, 2, 2, 2, 2, 2, 2] },
  second: { from: 11, counts: [2, 2, 2, 2, 3, 3, 3, 3, 2, 2, 2, 2, 2] },
};

export const wantedIn = ({ things }: Theme, level: LevelName): [Thing, number][] => {
  const { from, counts } = amounts[level];
  return counts.map((count, index) => [things[from + index]!, count]);
};

const shuffled = <T>(list: readonly T[], chance: Random): T[] =>
  list
    .map(item => ({ item, order: chance() }))
    .sort((one, other) => one.order - other.order)
    .map(({ item }) => item);

function spotsOn(surface: Surface, chance: Random): Spot[] {
  const room = surface.right - surface.left;
  const count = Math.floor(room / PITCH);
  const pitch = room / count;
  return Array.from({ length: count }, (_, index) => ({
    x: Math.round(surface.left + (index + 0.5 + (chance() - 0.5) * 0.18) * pitch),
    y: surface.y,
  }));
}

/** So many, evenly over the whole picture. */
function spread(spots: Spot[], count: number, chance: Random): Spot[] {
  if (spots.length < count) throw new Error(`${count} things do not fit on surfaces for ${spots.length}`);
  const step = spots.length / count;
  return Array.from({ length: count }, (_, index) => spots[Math.floor(index * step + chance() * (step - 1))]!);
}

export function arrange(theme: Theme, level: LevelName): Placed[] {
  const chance = seededRandom(theme.seed * 10 + ['guide', 'first', 'second'].indexOf(level));
  const isGuide = level === 'guide';
  const sought = wantedIn(theme, level).flatMap(([thing, count]) => Array<Thing>(count).fill(thing));
  const standing = shuffled(
    sought.filter(({ hangs }) => !hangs),
    chance,
  );
  const covered = isGuide ? [] : standing.splice(0, theme.covers.length);
  const hanging = shuffled(
    sought.filter(({ hangs }) => hangs),
    chance,
  );
  const pickUps = isGuide ? 0 : PICK_UPS;

  const spots = (hangs: boolean) =>
    theme.surfaces.filter(({ kind }) => (kind === 'rail') === hangs).flatMap(surface => spotsOn(surface, chance));
  const places = shuffled(spread(spots(false), standing.length + covered.length + pickUps, chance), chance);
  const hooks = shuffled(spread(spots(true), hanging.length, chance), chance);

  let number = 0;
  const put = (kind: Placed['kind'], thing: Omit<Thing, 'name'>, { x, y }: Spot): Placed => ({
    cuid: `${theme.code}_${level}_${++number}`,
    kind,
    art: thing.art,
    x,
    y,
    size: thing.size,
    turn: thing.hangs ? 0 : Math.round((chance() * 2 - 1) * LEANING),
    hangs: !!thing.hangs,
    waits: !isGuide && number % 3 === 0,
  });

  const covers = covered.flatMap((thing, index) => {
    const place = places.pop()!;
    const cover = { ...put('cover', theme.covers[index]!, place), turn: 0, waits: false };
    return [{ ...put('ob', thing, place), waits: false, behind: cover.cuid }, cover];
  });
  return [
    ...standing.map(thing => put('ob', thing, places.pop()!)),
    ...hanging.map(thing => put('ob', thing, hooks.pop()!)),
    ...covers,
    ...places.map(place => put('tool', { art: '', size: 64 }, place)),
  ];
}

export interface Standing {
  art: string;
  x: number;
  y: number;
  size: number;
  turn: number;
  hangs: boolean;
}

/** Families of one kind side by side, with a little air between them: it looks put in order by somebody. */
export function clutterOf({ surfaces, clutter, seed }: Theme): Standing[] {
  const chance = seededRandom(seed + 0xc1);
  const result: Standing[] = [];
  for (const { kind, left, right, y } of surfaces) {
    const isRail = kind === 'rail';
    const kinds = shuffled(
      clutter.filter(({ hangs }) => !!hangs === isRail),
      chance,
    );
    if (!kinds.length) continue;
    let x = left + 20;
    for (let next = 0; ; next++) {
      const { art, size } = kinds[next % kinds.length]!;
      const family = 1 + Math.floor(chance() * 3);
      if (x + size * family * 0.8 > right - 10) break;
      for (let member = 0; member < family; member++) {
        const turn = isRail || chance() < 0.7 ? 0 : Math.round((chance() * 2 - 1) * 7);
        result.push({ art, x: Math.round(x + size / 2), y, size, turn, hangs: isRail });
        x += size * 0.8;
      }
      x += 16 + chance() * 60;
    }
  }
  return result;
}
