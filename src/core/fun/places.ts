import { type Node, type Point, Rect, view } from '#engine';

/** Hidden nodes have an empty box, so that nothing hits them; a node outside any tree has none. */
export function getWorldBoundingBox(node: Node): Rect | null {
  if (!node.active) return new Rect();
  return node.parent ? node.worldBox() : null;
}

/** The same in the target's space. */
export function getNodeBoundingBox(node: Node, target: Node | null): Rect | null {
  const box = target && getWorldBoundingBox(node);
  if (!target || !box) return null;
  const from = target.toLocal(box);
  const to = target.toLocal({ x: box.right, y: box.top });
  return new Rect(from.x, from.y, to.x - from.x, to.y - from.y);
}

/** Where the node has to be to lie on the target. */
export function node2NodePos(node: Node, target: Node): Point {
  const place = target.worldPosition();
  return node.parent ? node.parent.toLocal(place) : place;
}

export function nodeToNodePos(node: Node, target: Node): void {
  node.position = node2NodePos(node, target);
}

/** Degrees from -180 to 180; 0 points right, 90 up. */
export const getRightAngle = (x: number, y: number): number => (Math.atan2(y, x) * 180) / Math.PI;

/** Shrinks what is designed for the full height to a lower window. */
export const getWindowScaling = (): number => Math.min(1, view.visibleHeight / view.designHeight);
