import { type Node, stopTweens, tween } from '#engine';

/** The size of a node that is held. */
export const POP = 1.2;

const SECONDS = 0.2;
const TAG = 5105;

export function popTo(node: Node, scale: number): void {
  stopPop(node);
  tween(node).tag(TAG).to(SECONDS, { scale }, { easing: 'backOut' }).start();
}

export function stopPop(node: Node): void {
  stopTweens(node, TAG);
}
