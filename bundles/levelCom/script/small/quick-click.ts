/** Counts taps that follow each other quickly: a parcel that opens when it is knocked at often enough. */
import { clock, Handler, handlers, register, type TouchEvent } from '#engine';
import { TouchComponent } from '../touch-component.ts';

export class QuickClickCom extends TouchComponent {
  /** So many taps make a streak. */
  clickCount = 0;
  /** Longest pause between two taps of a streak, in seconds. */
  clickInterval = 0;

  isNotThrough = false;

  /** With the node: each tap before the streak is full, and each one from then on. */
  clickCallBackEvents = handlers();
  callBackEvents = handlers();

  private lastClickTime = 0;
  private currClickCount = 0;

  reset(): void {
    this.lastClickTime = 0;
    this.currClickCount = 0;
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (event.type === 'touchcancel') return;
    if (this.isNotThrough) event.stop();
    if (!this.isAllowDrag()) return;
    const now = clock.uptime();
    const isNext = now - this.lastClickTime <= this.clickInterval * 1000;
    this.currClickCount = isNext ? this.currClickCount + 1 : 1;
    this.lastClickTime = now;
    const isFull = this.currClickCount >= this.clickCount;
    Handler.emitAll(isFull ? this.callBackEvents : this.clickCallBackEvents, this.node);
  }
}
register({ QuickClickCom });
