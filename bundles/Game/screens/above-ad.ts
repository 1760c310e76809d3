/**
 * Fills its parent but for what an ad takes at the lower edge. Where that leaves less than the height that the things in
 * it need, they are smaller.
 */
import { Component, type Node, register, view } from '#engine';
import { adRoom } from '#services';

export class AboveAd extends Component {
  ad: keyof typeof adRoom = 'banner';
  needs = view.designHeight;

  private whole!: Node;

  override onEnable(): void {
    this.whole = this.node.parent!;
    this.whole.on('size', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.whole.off('size', this.fit, this);
  }

  private fit(): void {
    const { node } = this;
    const { centerX, top, width, height } = this.whole.localBox();
    const room = height - adRoom[this.ad]();
    node.scale = Math.min(1, room / this.needs);
    node.setSize(width / node.scale, room / node.scale);
    node.setPosition(centerX, top - room / 2);
  }
}
register({ AboveAd });
