export type Direction = 'left' | 'right' | 'up' | 'down';

/** Where a finger went that moved so far; what is exactly diagonal counts as up or down. */
export function swipeDirection(dx: number, dy: number): Direction {
  if (Math.abs(dx) > Math.abs(dy)) return dx > 0 ? 'right' : 'left';
  return dy > 0 ? 'up' : 'down';
}
