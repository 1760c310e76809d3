import { type Node, stopTweens, tween } from '#engine';

const STEP_SECONDS = 0.018;

type Place = Partial<Pick<Node, 'x' | 'y' | 'angle'>>;

/** Takes a node to one place after the other, and back to where it rests. */
export async function shake(node: Node, rest: Place, places: readonly Place[]): Promise<void> {
  stopTweens(node);
  const way = tween(node);
  for (const place of [...places, rest]) way.to(STEP_SECONDS, place);
  await way.run();
}
