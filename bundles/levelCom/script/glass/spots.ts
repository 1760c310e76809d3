/** Hit spots: nodes without anything to see, named by the ids of their finds; once found they are opaque. */
import type { Node, Point } from '#engine';

export type CanFind = (id: number) => boolean;

/** The first there that is still to be found; those that cannot be found now leave the tap to the next. */
export const spotAt = (root: Node, point: Point, canFind: CanFind = () => true): Node | undefined =>
  root.children.find(spot => spot.opacity === 0 && canFind(Number(spot.name)) && spot.worldBox().contains(point));

/** Where something was found. */
export const foundSpotAt = (root: Node, point: Point): Node | undefined =>
  root.children.find(spot => spot.isActive && spot.opacity > 0 && spot.worldBox().contains(point));
