/** Clouds and birds: the node crosses its parent and comes in again on the other side. */
import { Component, register } from '#engine';

export class Drift extends Component {
  /** Units per second to the right; below 0 to the left. */
  speed = 10;

  override update(seconds: number): void {
    const { node, speed } = this;
    const edge = (node.parent!.width + node.width) / 2;
    node.x += speed * seconds;
    if (Math.abs(node.x) > edge) node.x = -Math.sign(speed) * edge;
  }
}
register({ Drift });
