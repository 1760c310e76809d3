/** Lays out a scene: things stand in order on their surfaces, and are as far from each other as a finger needs. */
import { type Random, seededRandom, shuffled } from '#engine/random';
import { hangsFrom, type Place, placesIn } from './order.ts';
import { type LevelName, levelNames, type Theme, type Thing } from './theme.ts';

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
  /** How far a cover is pushed, and to which side. */
  way?: number;
}

const LEANING = 9;
const PICK_UPS = 8;
/** A cover frees what lies behind it, and stays on its furniture. */
const PUSHED = 92;
/** Between two of a kind: who has found one shall look for the next elsewhere. */
const APART = 450;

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

/** So many, evenly over the whole picture. */
function spread(places: Place[], count: number, chance: Random): Place[] {
  if (places.length < count) throw new Error(`${count} things need a place, and there are ${places.length}`);
  const step = places.length / count;
  return Array.from({ length: count }, (_, index) => places[Math.floor(index * step + chance() * (step - 1))]!);
}

/** Beside its like and far from its own kind, if there is room; else anywhere. */
function takePlace(places: Place[], { art, like = '' }: Omit<Thing, 'name'>, taken: Placed[]): Place {
  const kinds = like.split(' ');
  const own = taken.filter(placed => placed.art === art);
  const isApart = (place: Place) => own.every(({ x, y }) => Math.hypot(x - place.x, y - place.y) > APART);
  const hides = places.findIndex(place => isApart(place) && place.beside.some(one => kinds.includes(one)));
  return places.splice(hides < 0 ? places.findIndex(isApart) : hides, 1)[0]!;
}

/** To the side where it stays on its furniture, and rather not before something that is sought. */
function pushed(cover: Placed, { left, right }: Place, others: Placed[]): number {
  const cost = (way: number) => {
    const x = cover.x + way;
    const beyond = Math.max(0, left - (x - cover.size / 2), x + cover.size / 2 - right);
    const hidden = others.some(other => other.y === cover.y && Math.abs(other.x - x) < cover.size / 2);
    return beyond * 4 + (hidden ? 100 : 0);
  };
  return cost(PUSHED) <= cost(-PUSHED) ? PUSHED : -PUSHED;
}

/** On what things stand on, or hang from, in no order. */
function roomFor(count: number, theme: Theme, hangs: boolean, chance: Random): Place[] {
  const surfaces = theme.surfaces.filter(surface => hangsFrom(surface) === hangs);
  const places = surfaces.flatMap(surface => placesIn(theme, surface));
  return shuffled(spread(places, count, chance), chance);
}

type Put = (kind: Placed['kind'], thing: Omit<Thing, 'name'>, place: Place) => Placed;

/** Numbers what it puts somewhere. */
function putting({ code }: Theme, level: LevelName, chance: Random): Put {
  let number = 0;
  return (kind, { art, size, hangs = false }, { x, y }) => ({
    cuid: `${code}_${level}_${++number}`,
    kind,
    art,
    x,
    y,
    size,
    turn: hangs ? 0 : Math.round((chance() * 2 - 1) * LEANING),
    hangs,
    waits: level !== 'guide' && number % 3 === 0,
  });
}

export function arrange(theme: Theme, level: LevelName): Placed[] {
  const chance = seededRandom(theme.seed * 10 + levelNames.indexOf(level));
  const [coverCount, pickUps] = level === 'guide' ? [0, 0] : [theme.covers.length, PICK_UPS];
  const sought = wantedIn(theme, level).flatMap(([thing, count]) => Array<Thing>(count).fill(thing));
  const mixed = (hang: boolean) => {
    const things = sought.filter(({ hangs = false }) => hangs === hang);
    return shuffled(things, chance);
  };
  const [standing, hanging] = [mixed(false), mixed(true)];
  const floor = roomFor(standing.length + pickUps, theme, false, chance);
  const hooks = roomFor(hanging.length, theme, true, chance);
  const put = putting(theme, level, chance);

  const covers = standing.splice(0, coverCount).map((thing, index) => {
    const place = floor.pop()!;
    const cover = { ...put('cover', theme.covers[index]!, place), turn: 0, waits: false };
    return { place, cover, hidden: { ...put('ob', thing, place), waits: false, behind: cover.cuid } };
  });
  const found: Placed[] = [];
  for (const thing of standing) found.push(put('ob', thing, takePlace(floor, thing, found)));
  for (const thing of hanging) found.push(put('ob', thing, takePlace(hooks, thing, found)));
  return [
    ...found,
    ...covers.flatMap(({ place, cover, hidden }) => [hidden, { ...cover, way: pushed(cover, place, found) }]),
    ...floor.map(place => put('tool', { art: '', size: 64 }, place)),
  ];
}
