/** Covers the game while something loads. */
import { G, UIView, viewType } from '#core';
import { register, type Sprite, stopTweens, tween } from '#engine';

interface Cover {
  /** Closes by itself after so many seconds, and tells so. */
  maxTime?: number;
  timeCall?: () => void;
}

/** How far the bar gets by itself: what is loaded says when it is done. */
const ALMOST = 0.9;
const SECONDS = 0.5;

export class loading extends UIView<Cover> {
  override viewType = viewType.loading;

  img_light_pro!: Sprite;

  override initOne(): void {
    G.viewMsg.setFullSize(this.node);
  }

  override init(): void {
    const bar = this.img_light_pro;
    stopTweens(bar);
    bar.fillRange = 0;
    tween(bar).to(SECONDS, { fillRange: ALMOST }).start();
    if (this.data.maxTime) this.scheduleOnce(this.endWait, this.data.maxTime);
  }

  /** Its timers stand still while it is closed, so the wait ends with it. */
  override onHide(): void {
    this.unschedule(this.endWait);
  }

  private endWait(): void {
    this.data.timeCall?.();
    this.hideView();
  }
}
register({ loading });
