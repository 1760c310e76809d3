/** Three movements that many screens want. */
import { clock, type Node, type Point, random, stopTweens, tween } from '#engine';

const SHAKE_STEP = 0.02;
const shakes: Point[] = [
  { x: 5, y: 7 },
  { x: -6, y: 7 },
  { x: -13, y: 3 },
  { x: 3, y: -6 },
  { x: -5, y: 5 },
  { x: 2, y: -8 },
  { x: -8, y: -10 },
  { x: 3, y: 10 },
  { x: 0, y: 0 },
];

/** Where a node rests that shakes, and which of its shakes is the last. */
const shaking = new WeakMap<Node, { rest: Point; latest: symbol }>();

/** For so many milliseconds. A second shake during the first goes on from the same place; each tells of its end. */
export function shakeEffect(node: Node, duration: number, done?: () => void): void {
  const { x, y } = shaking.get(node)?.rest ?? node.position;
  const latest = Symbol();
  shaking.set(node, { rest: { x, y }, latest });
  stopTweens(node);
  const round = tween(node);
  for (const offset of shakes) round.to(SHAKE_STEP, { x: x + offset.x, y: y + offset.y });
  round.forever().start();
  clock.setTimeout(() => {
    if (!node.isValid) return;
    if (shaking.get(node)?.latest === latest) {
      shaking.delete(node);
      stopTweens(node);
      node.setPosition(x, y);
    }
    done?.();
  }, duration);
}

const SPREAD_SECONDS = 0.2;
const WAIT_SECONDS = 0.03;
const FLIGHT_SECONDS = 0.6;

/** They burst into a ring, fly to the target one after the other, and are gone. */
export function flyEffect(
  nodes: Node[],
  radius: number,
  centre: Point,
  target: Point,
  spread = 60,
  done?: () => void,
): void {
  const step = (Math.round(360 / nodes.length) * Math.PI) / 180;
  const places = nodes.map((_, index) => ({
    x: centre.x + radius * Math.sin(index * step) + random() * spread,
    y: centre.y + radius * Math.cos(index * step) + random() * spread,
  }));
  places.reverse();
  for (const [index, node] of nodes.entries()) {
    tween(node)
      .to(SPREAD_SECONDS, places[index]!)
      .delay(WAIT_SECONDS * index)
      .to(FLIGHT_SECONDS, target)
      .call(() => {
        node.destroy();
        if (index === nodes.length - 1) done?.();
      })
      .start();
  }
}

/** Until its tweens are stopped. */
export function playBreath(node: Node, scale = 1.2, seconds = 0.5): void {
  stopTweens(node);
  tween(node).to(seconds, { scale }).to(seconds, { scale: 1 }).forever().start();
}
