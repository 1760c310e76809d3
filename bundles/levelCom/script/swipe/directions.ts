import type { Point } from '#engine';

export const DirectionType = { Right: 1, Left: 2, Up: 3, Down: 4 } as const;
export type DirectionType = (typeof DirectionType)[keyof typeof DirectionType];

/** The way of a swipe in that direction, 1 long. */
export const wayOf: Record<DirectionType, Point> = {
  [DirectionType.Right]: { x: 1, y: 0 },
  [DirectionType.Left]: { x: -1, y: 0 },
  [DirectionType.Up]: { x: 0, y: 1 },
  [DirectionType.Down]: { x: 0, y: -1 },
};

/** How far the way leads in the direction; below 0 when it leads back. */
export const along = (direction: DirectionType, { x, y }: Point): number =>
  wayOf[direction].x * x + wayOf[direction].y * y;
