/**
 * The answer of a thing that wants to be dragged or swiped to a finger that does less: it gives way a little in that
 * direction, and springs back.
 */
import { type Node, type Point, stopTweens, tween } from '#engine';

const WAY = 16;
const THERE_SECONDS = 0.1;
const BACK_SECONDS = 0.35;
const TAG = 4105;

/** Where those that give way belong. */
const homes = new WeakMap<Node, Point>();

/** The direction has a length of 1; upwards when left out. */
export async function giveWay(node: Node, { x, y }: Point = { x: 0, y: 1 }): Promise<void> {
  settle(node);
  const home = node.position;
  homes.set(node, home);
  const isDone = await tween(node)
    .tag(TAG)
    .to(THERE_SECONDS, { x: home.x + x * WAY, y: home.y + y * WAY }, { easing: 'quadOut' })
    .to(BACK_SECONDS, { ...home }, { easing: 'backOut' })
    .run();
  if (isDone) homes.delete(node);
}

/** At once where it belongs: for whoever takes hold of it meanwhile. */
export function settle(node: Node): void {
  const home = homes.get(node);
  homes.delete(node);
  if (home && stopTweens(node, TAG)) node.position = home;
}
