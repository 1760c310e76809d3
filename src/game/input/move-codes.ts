/** How a dragged node may follow the finger, as a level's `dragMove` answers. Any other number is like 1. */
import type { Point } from '#engine';

export const MoveCode = {
  /** Not at all, and the touch goes on to what lies beneath: on a map, the map moves. */
  none: 0,
  free: 1,
  horizontal: 2,
  vertical: 3,
  /** Never to the left, right, below, above its resting place. */
  right: 4,
  left: 5,
  up: 6,
  down: 7,
  /** Not at all, and the touch ends here. */
  held: 8,
} as const;

export function follow(code: number, finger: Point, now: Point, rest: Point): Point {
  const { x, y } = finger;
  switch (code) {
    case MoveCode.horizontal:
      return { x, y: rest.y };
    case MoveCode.vertical:
      return { x: rest.x, y };
    case MoveCode.right:
      return { x: Math.max(x, rest.x), y: rest.y };
    case MoveCode.left:
      return { x: Math.min(x, rest.x), y: rest.y };
    case MoveCode.up:
      return { x: rest.x, y: Math.max(y, rest.y) };
    case MoveCode.down:
      return { x: rest.x, y: Math.min(y, rest.y) };
    case MoveCode.none:
    case MoveCode.held:
      return now;
    default:
      return finger;
  }
}

/** Where a node that may move so gives way to, 1 long. */
export function wayOf(code: number): Point {
  switch (code) {
    case MoveCode.horizontal:
    case MoveCode.right:
      return { x: 1, y: 0 };
    case MoveCode.left:
      return { x: -1, y: 0 };
    case MoveCode.down:
      return { x: 0, y: -1 };
    default:
      return { x: 0, y: 1 };
  }
}

/** At most so far from the resting place; 0 is no limit. */
export const within = (value: number, rest: number, limit: number): number =>
  limit ? Math.min(rest + limit, Math.max(rest - limit, value)) : value;
