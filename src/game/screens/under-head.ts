/**
 * Keeps its node clear of what stands along the upper edge of the screen: where notches and hosts leave too little height,
 * it is smaller. Its lower edge stays where it is.
 */
import { Component, register, view } from '#engine';

export class UnderHead extends Component {
  /** Height of what stands there, below a notch. */
  head = 0;

  /** From the middle of the screen up. */
  private lowerEdge = 0;

  override onLoad(): void {
    const { y, height, anchorY } = this.node;
    this.lowerEdge = y - anchorY * height;
  }

  override onEnable(): void {
    view.events.on('resize', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    view.events.targetOff(this);
  }

  private fit(): void {
    const { node, lowerEdge } = this;
    const room = view.visibleHeight / 2 - view.safeArea.top - this.head - lowerEdge;
    node.scale = Math.min(1, room / node.height);
    node.y = lowerEdge + node.anchorY * node.height * node.scale;
  }
}
register({ UnderHead });
