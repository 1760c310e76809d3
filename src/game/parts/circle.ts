/** A pen goes around what was found; then the ring shrinks to a small tick, so that the picture stays readable. */
import { type Node, type Point, Sprite, tween } from '#engine';
import { popIn } from '../screens/effects.ts';

const DRAW_SECONDS = 0.4;
const STAY_SECONDS = 0.7;
const SHRINK_SECONDS = 0.25;

/** The spot has the children "circle", the ring, and "mark", the tick: where it lies in the middle, it gets a place. */
export function circle(spot: Node, tick?: Point): void {
  spot.opacity = 255;
  const ring = spot.child('circle');
  const mark = spot.child('mark');
  if (!ring || !mark) return;
  mark.active = false;
  if (tick) mark.position = tick;
  else if (!mark.x && !mark.y) mark.position = markPlace(spot, ring);
  tween(ring.getComponent(Sprite)!).set({ fillRange: 0 }).to(DRAW_SECONDS, { fillRange: 1 }).start();
  tween(ring)
    .set({ active: true, scale: 1, x: 0, y: 0 })
    .delay(DRAW_SECONDS + STAY_SECONDS)
    .to(
      SHRINK_SECONDS,
      { ...mark.position, scale: mark.width / Math.max(ring.width, ring.height) },
      { easing: 'sineIn' },
    )
    .set({ active: false })
    .call(() => {
      mark.active = true;
      void popIn(mark);
    })
    .start();
}

/** On the ring, up where it is nearer to the middle of the picture. */
function markPlace({ x }: Node, { width, height }: Node): Point {
  const side = x > 0 ? -1 : 1;
  return { x: side * Math.SQRT1_2 * (width / 2), y: Math.SQRT1_2 * (height / 2) };
}
