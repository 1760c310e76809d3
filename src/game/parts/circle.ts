import { type Node, Sprite, tween } from '#engine';

const SECONDS = 0.4;

/** Marks a hit spot as found; the pen goes around it. */
export function circle(spot: Node): void {
  spot.opacity = 255;
  const stroke = spot.child('circle')?.getComponent(Sprite);
  if (stroke) tween(stroke).set({ fillRange: 0 }).to(SECONDS, { fillRange: 1 }).start();
}
