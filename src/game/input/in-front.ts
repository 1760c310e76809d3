/** Which of the things under a finger it means: the one that is drawn there in front of the others. */
import { type Node, type Point, Skeleton, Sprite } from '#engine';

/** A thing that only has some room for thumbs there comes after all that show something. */
export function frontmost(things: readonly Node[], point: Point): Node | undefined {
  const seen = things.filter(thing => showsAt(thing, point));
  const [first, ...others] = seen.length ? seen : things;
  return others.reduce((front, thing) => (isDrawnAfter(thing, front!) ? thing : front), first);
}

/** A finger there can't reach the thing: one of the others lies over it. */
export const isCovered = (thing: Node, others: readonly Node[], point: Point): boolean =>
  others.some(other => other.isActive && isDrawnAfter(other, thing) && showsAt(other, point));

/** A mere area stands for what is drawn beneath it. */
function showsAt(thing: Node, point: Point): boolean {
  const pictures = thing.getComponentsInChildren(Sprite).filter(({ node }) => node.isActive && node.opacity > 0);
  const hasFigure = thing.getComponentsInChildren(Skeleton).length > 0;
  if (!pictures.length || hasFigure) return thing.worldBox().contains(point);
  return pictures.some(picture => picture.isOpaqueAt(point));
}

/** Nodes are drawn after their parent, and one child after the other. */
function isDrawnAfter(one: Node, other: Node): boolean {
  const [way, otherWay] = [wayTo(one), wayTo(other)];
  const fork = way.findIndex((place, depth) => place !== otherWay[depth]);
  return fork >= 0 && way[fork]! > (otherWay[fork] ?? -1);
}

const wayTo = (node: Node): number[] => (node.parent ? [...wayTo(node.parent), node.siblingIndex] : []);
