import type { Node, Point, Skeleton } from '#engine';
import type { Beat } from '#game';

/** In a second, so many times his own height; with other steps his feet would slide. */
const PACE = 0.75;

interface Way {
  /** The animation; "zou" when left out. */
  does?: string;
  /** How much faster than a stroll it is: 0.5 where somebody sneaks, 3 where he runs. */
  pace?: number;
}

/**
 * Somebody goes to a place, given by a node of the same scene or as a point beside where he stands now: `{ x: -300, y: 0 }`.
 * He looks where he goes, takes the time that his legs need, and then does what he did before. The figure has to look to the
 * right by itself.
 */
export async function walk(
  beat: Beat,
  figure: Skeleton,
  to: Node | Point,
  { does = 'zou', pace = 1 }: Way = {},
): Promise<void> {
  const { node } = figure;
  const { x, y } =
    'worldPosition' in to ? node.parent!.toLocal(to.worldPosition()) : { x: node.x + to.x, y: node.y + to.y };
  const way = Math.hypot(x - node.x, y - node.y);
  const rest = figure.current;
  if (x !== node.x) node.scaleX = Math.abs(node.scaleX) * Math.sign(x - node.x);
  figure.play(does);
  await beat.move(node, way / (PACE * pace * node.height), { x, y });
  if (figure.current === does) figure.play(rest);
}
