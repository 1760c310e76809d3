import type { Point } from '#engine';

export const DirectionType = { Right: 1, Left: 2, Up: 3, Down: 4 } as const;
export type DirectionType = (typeof DirectionType)[keyof typeof DirectionType];

/** How far the way leads in the direction; below 0 when it leads back. */
export function along(direction: DirectionType, { x, y }: Point): number {
  switch (direction) {
    case DirectionType.Right:
      return x;
    case DirectionType.Left:
      return -x;
    case DirectionType.Up:
      return y;
    case DirectionType.Down:
      return -y;
  }
}
