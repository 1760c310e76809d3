/**
 * How a page lies while it is turned: flat up to a line, then round a roll, and back above itself. Lengths are in widths of
 * the page, measured from the foot of the spine; y points up.
 */
import type { Point } from '#engine';

/** The roll is never wider, and never quite flat. */
const WIDEST = 0.13;
const TIGHTEST = 0.002;

export interface Fold {
  /** From the spine outwards, across the roll. */
  x: number;
  y: number;
  /** So far along that way the paper leaves the page below. */
  line: number;
  radius: number;
  /** How high it hangs above what lies below. */
  lift: number;
}

const distance = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y);

/** As far as the paper reaches from both ends of the spine: it does not stretch. */
export function withinReach(corner: Point, wanted: Point, height: number): Point {
  let place = wanted;
  const ends = [0, height].map(y => ({ x: 0, y }));
  // Pulled to one end it may leave the reach of the other.
  for (const end of [...ends, ...ends, ...ends]) {
    const longest = distance(corner, end);
    const share = longest / Math.max(longest, distance(place, end));
    place = { x: end.x + (place.x - end.x) * share, y: end.y + (place.y - end.y) * share };
  }
  return place;
}

/** The corner has been carried to that place. */
export function foldAt(corner: Point, place: Point, height: number): Fold {
  const way = distance(corner, place);
  if (way < TIGHTEST) return { x: 1, y: 0, line: 2, radius: TIGHTEST, lift: TIGHTEST };
  const x = (corner.x - place.x) / way;
  const y = (corner.y - place.y) / way;
  const reach = (corner.x + place.x) * x + (corner.y + place.y) * y;
  // The roll keeps off the spine: so the page lands flat.
  const spine = 2 * Math.max(0, y * height);
  const radius = Math.max(TIGHTEST, Math.min(WIDEST, way / 3.6, (reach - spine) / Math.PI));
  const toLanding = distance(place, { x: -corner.x, y: corner.y });
  const lift = Math.max(TIGHTEST, Math.min(WIDEST, 0.45 * way, 0.45 * toLanding));
  return { x, y, line: (reach - Math.PI * radius) / 2, radius, lift };
}

/** Where a point of the paper is now, seen from above. */
export function carried({ x, y, line, radius }: Fold, point: Point): Point {
  const past = point.x * x + point.y * y - line;
  if (past <= 0) return point;
  const round = Math.PI * radius;
  const now = past < round ? radius * Math.sin(past / radius) : round - past;
  return { x: point.x + x * (now - past), y: point.y + y * (now - past) };
}
