import { Component, register, tween } from '#engine';

const LIFTED = 1.2;

/** A cat's paw on a ring. It holds nothing while the ring's gap lies under it. */
export class Paw extends Component {
  cat = 0;
  ring = 0;
  /** Of the ring, when its gap lies here. */
  angle = 0;

  showFree(isFree: boolean): void {
    this.node.scale = isFree ? LIFTED : 1;
  }

  withdraw(): void {
    tween(this.node).to(0.12, { scale: 0 }).set({ active: false }).start();
  }
}
register({ Paw });
