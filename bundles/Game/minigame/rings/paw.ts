import { Component, register, stopTweens, tween } from '#engine';

const LIFTED = 1.2;
const WAVE = { angle: 14, seconds: 0.25 };

/** A cat's paw on a ring. It holds nothing while the ring's gap lies under it, and waves. */
export class Paw extends Component {
  cat = 0;
  ring = 0;
  /** Of the ring, when its gap lies here. */
  angle = 0;

  private isFree = false;
  private rest = 0;

  override onLoad(): void {
    this.rest = this.node.angle;
  }

  showFree(isFree: boolean): void {
    if (isFree === this.isFree) return;
    this.isFree = isFree;
    const { node, rest } = this;
    stopTweens(node);
    Object.assign(node, { scale: isFree ? LIFTED : 1, angle: rest });
    if (!isFree) return;
    tween(node)
      .to(WAVE.seconds, { angle: rest + WAVE.angle })
      .to(WAVE.seconds, { angle: rest - WAVE.angle })
      .forever()
      .start();
  }

  withdraw(): void {
    stopTweens(this.node);
    tween(this.node).to(0.12, { scale: 0 }).set({ active: false }).start();
  }
}
register({ Paw });
