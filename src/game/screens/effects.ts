/** Movements that all screens share. */
import { type Node, stopTweens, tween } from '#engine';

const TURN_SECONDS = 3;
const BEAT_SECONDS = 0.67;
const POP_SECONDS = 0.3;

/** Light turns behind a prize, for ever. */
export function turnRays(rays: Node): void {
  stopTweens(rays);
  rays.angle = 0;
  tween(rays).to(TURN_SECONDS, { angle: -360 }).set({ angle: 0 }).forever().start();
}

/** The node grows and shrinks until `rest` is called. */
export function pulse(node: Node): void {
  rest(node);
  tween(node).to(BEAT_SECONDS, { scale: 1.1 }).to(BEAT_SECONDS, { scale: 1 }).forever().start();
}

export function rest(node: Node): void {
  stopTweens(node);
  node.scale = 1;
}

const BOUNCE = 1.16;

/** The node shows that it was meant. */
export function bounce(node: Node): void {
  const { scaleX, scaleY } = node;
  tween(node)
    .to(0.12, { scaleX: scaleX * BOUNCE, scaleY: scaleY * BOUNCE }, { easing: 'quadOut' })
    .to(0.3, { scaleX, scaleY }, { easing: 'backOut' })
    .start();
}

/** The node springs up out of nothing; the promise tells whether it was let. */
export function popIn(node: Node, delay = 0): Promise<boolean> {
  stopTweens(node);
  node.scale = 0;
  return tween(node).delay(delay).to(POP_SECONDS, { scale: 1 }, { easing: 'backOut' }).run();
}
