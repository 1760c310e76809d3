/** A `<Fire>` that spreads, and that can be put out. */
import { Component, register, tween } from '#engine';

const SPREAD_SECONDS = 1.2;
const OUT_SECONDS = 0.5;
const SMOKE_SECONDS = 1.6;

export class Burning extends Component {
  isOut = false;

  /** To so many times its size. */
  async spread(scale = 1.6): Promise<void> {
    await tween(this.node).to(SPREAD_SECONDS, { scale }, { easing: 'backOut' }).run();
  }

  /** Hisses, smokes and is gone. */
  async putOut(): Promise<void> {
    if (this.isOut) return;
    this.isOut = true;
    this.node.child('smoke')!.active = true;
    await tween(this.node.child('flames')!).to(OUT_SECONDS, { scale: 0 }, { easing: 'backIn' }).run();
    await tween(this.node).delay(SMOKE_SECONDS).run();
    this.node.active = false;
  }
}
register({ Burning });
