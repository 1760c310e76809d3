/** Clouds and birds: the node crosses its parent and comes in again on the other side. */
import { Component, register } from '#engine';

export class Drift extends Component {
  /** Units per second to the right; below 0 to the left. */
  speed = 10;

  override update(seconds: number): void {
    const { node, speed } = this;
    const edge = (node.parent!.width + node.width) / 2;
    const way = Math.sign(speed);
    node.x += speed * seconds;
    // As far in as it was out: neighbours keep their distance.
    if (node.x * way > edge) node.x -= way * 2 * edge;
  }
}
register({ Drift });
