/**
 * Fills the window, in whose middle its parent lies, but for what an ad takes at the lower edge. Where that leaves less than
 * the height that the things in it need, they are smaller.
 */
import { Component, register, view } from '#engine';
import { adRoom, adRoomEvents } from '#services';

export class AboveAd extends Component {
  ad: keyof typeof adRoom = 'banner';
  needs = view.designHeight;
  /** Also leaves free what a notch, or the menu of a host, takes above. */
  belowNotch = false;

  override onEnable(): void {
    view.events.on('resize', this.fit, this);
    adRoomEvents.on('change', this.fit, this);
    this.fit();
  }

  override onDisable(): void {
    view.events.off('resize', this.fit, this);
    adRoomEvents.off('change', this.fit, this);
  }

  private fit(): void {
    const { node } = this;
    const { visibleWidth: width, visibleHeight: height, safeArea } = view;
    const lowest = adRoom[this.ad]() - height / 2;
    const highest = height / 2 - (this.belowNotch ? safeArea.top : 0);
    const room = highest - lowest;
    node.scale = Math.min(1, room / this.needs);
    node.setSize(width / node.scale, room / node.scale);
    node.setPosition(0, lowest + room / 2);
  }
}
register({ AboveAd });
