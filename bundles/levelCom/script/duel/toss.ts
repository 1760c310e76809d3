import type { Node, Skeleton } from '#engine';
import type { Beat } from '#game';

const SECONDS = 0.4;
/** How high it rises above the higher end. */
const BOW = 90;
/** Of somebody's height. */
const FACE = 0.75;

/** A thing flies in a bow from the middle of a node to somebody's face, and is gone there. */
export async function toss(beat: Beat, thing: Node, from: Node, to: Skeleton): Promise<void> {
  const space = thing.parent!;
  const start = space.toLocal({ x: from.worldBox().centerX, y: from.worldBox().centerY });
  const end = space.toLocal(to.node.toWorld({ x: 0, y: to.node.height * FACE }));
  thing.position = start;
  thing.active = true;
  void beat.move(thing, SECONDS, { x: end.x, angle: thing.angle + 360 });
  const top = Math.max(start.y, end.y) + BOW;
  await beat.move(thing, SECONDS / 2, { y: top }, { easing: 'quadOut' });
  await beat.move(thing, SECONDS / 2, { y: end.y }, { easing: 'quadIn' });
  thing.active = false;
}
