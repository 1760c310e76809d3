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
  /** The cover behind which it lies. */
  behind?: string;
  /** How far a cover is pushed, and to which side. */
  way?: number;
}

const LEANING = 9;
const PICK_UPS = 8;
/** A cover frees what lies behind it, and stays on its furniture. */
const PUSHED = 92;
/** About the size of what is sought, and so much of its edge may disappear. */
const SOUGHT = 76;
const SEEN = 20;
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

interface CoverPlace {
  place: Place;
  way: number;
}

/** What stands there would be hidden by a cover of that size with its foot at `x` and `y`, or by half. */
const isHidden = (place: Place, { x, y }: Pick<Place, 'x' | 'y'>, size: number): boolean =>
  Math.abs(place.x - x) < (size + SOUGHT) / 2 - SEEN && place.y > y - size + SEEN && place.y - SOUGHT < y - SEEN;

/**
 * Takes a place for a cover, and with it all that it would hide before or after it is pushed: nobody can find what came to
 * lie behind it. It stays on its furniture, and leaves as many places to others as it can.
 */
function takeCoverPlace(places: Place[], covers: CoverPlace[], size: number): CoverPlace {
  const hiddenBy = ({ place, way }: CoverPlace, others: Place[]) =>
    others.filter(other => [0, way].some(way => isHidden(other, { x: place.x + way, y: place.y }, size)));
  const staysOn = ({ place: { x, left, right }, way }: CoverPlace) =>
    x + way - size / 4 > left && x + way + size / 4 < right;
  const [best] = places
    .flatMap(place => [PUSHED, -PUSHED].map(way => ({ place, way })))
    .filter(staysOn)
    .filter(
      cover =>
        !hiddenBy(
          cover,
          covers.map(({ place }) => place),
        ).length,
    )
    .sort((one, other) => hiddenBy(one, places).length - hiddenBy(other, places).length);
  if (!best) throw new Error('no cover can be pushed aside without hiding something');
  for (const hidden of hiddenBy(best, places)) places.splice(places.indexOf(hidden), 1);
  return best;
}

/** On what things stand on, or hang from. */
const roomIn = (theme: Theme, hangs: boolean): Place[] =>
  theme.surfaces.filter(surface => hangsFrom(surface) === hangs).flatMap(surface => placesIn(theme, surface));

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
  const room = shuffled(roomIn(theme, false), seededRandom(theme.seed));
  const coverPlaces: CoverPlace[] = [];
  for (const { size } of theme.covers.slice(0, coverCount)) coverPlaces.push(takeCoverPlace(room, coverPlaces, size));
  const left = roomIn(theme, false).filter(({ x, y }) => room.some(place => place.x === x && place.y === y));
  const some = (places: Place[], count: number) => shuffled(spread(places, count, chance), chance);
  const floor = some(left, standing.length - coverCount + pickUps);
  const hooks = some(roomIn(theme, true), hanging.length);
  const put = putting(theme, level, chance);

  const covers = standing.splice(0, coverCount).flatMap((thing, index) => {
    const { place, way } = coverPlaces[index]!;
    const cover = { ...put('cover', theme.covers[index]!, place), turn: 0, way };
    return [{ ...put('ob', thing, place), behind: cover.cuid }, cover];
  });
  const found: Placed[] = [];
  for (const thing of standing) found.push(put('ob', thing, takePlace(floor, thing, found)));
  for (const thing of hanging) found.push(put('ob', thing, takePlace(hooks, thing, found)));
  return [...found, ...covers, ...floor.map(place => put('tool', { art: '', size: 64 }, place))];
}
