/** An outline for things whose box would take in too much: the part of a picture that a prop must be dropped on. */
import { Component, type Point, register } from '#engine';

export class PolygonCollider extends Component {
  /** Corners in the node's own space, in order around the shape. */
  points: [x: number, y: number][] = [];

  contains(worldPoint: Point): boolean {
    const { x, y } = this.node.toLocal(worldPoint);
    // A ray to the right leaves the shape once more than it enters it.
    let isInside = false;
    let [fromX, fromY] = this.points.at(-1) ?? [0, 0];
    for (const [toX, toY] of this.points) {
      const crosses = fromY > y !== toY > y && x < fromX + ((toX - fromX) * (y - fromY)) / (toY - fromY);
      if (crosses) isInside = !isInside;
      [fromX, fromY] = [toX, toY];
    }
    return isInside;
  }
}
register({ PolygonCollider });
