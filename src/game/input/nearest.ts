import type { Node, Point } from '#engine';

/** The one whose middle is nearest to the place, by its own size: something small lies before something large. */
export function nearest(nodes: readonly Node[], place: Point): Node | undefined {
  const distance = (node: Node) => {
    const { centerX, centerY, width, height } = node.worldBox();
    return Math.hypot((place.x - centerX) / width, (place.y - centerY) / height);
  };
  return [...nodes].sort((one, other) => distance(one) - distance(other))[0];
}
