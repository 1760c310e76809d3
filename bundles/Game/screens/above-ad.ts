/**
 * Fills its parent but for what an ad takes at the lower edge. Where that leaves less than the height that the things in
 * it need, they are smaller.
 */
import { Component, type Node, register, view } from '#engine';
import { adRoom, adRoomEvents } from '#services';

export class AboveAd extends Component {
  ad: keyof typeof adRoom = 'banner';
  needs = view.designHeight;
  /** Also leaves free what a notch, or the menu of a host, takes above. */
  belowNotch = false;

  private whole!: Node;

  override onEnable(): void {
    this.whole = this.node.parent!;
    this.whole.on('size', this.fit, this);
    adRoomEvents.on('change', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    this.whole.off('size', this.fit, this);
    adRoomEvents.off('change', this.fit, this);
  }

  private fit(): void {
    const { node } = this;
    const { centerX, y, top, width } = this.whole.localBox();
    const lowest = y + adRoom[this.ad]();
    const highest = top - (this.belowNotch ? view.safeArea.top : 0);
    const room = highest - lowest;
    node.scale = Math.min(1, room / this.needs);
    node.setSize(width / node.scale, room / node.scale);
    node.setPosition(centerX, lowest + room / 2);
  }
}
register({ AboveAd });
