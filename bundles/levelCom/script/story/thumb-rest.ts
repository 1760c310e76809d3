/**
 * A thumb that still taps on from before has not seen yet what has come under it, and decides nothing: it has to rest first,
 * wherever it was, and however long that takes.
 */
import { Component, type Node, register, touches } from '#engine';

const SECONDS = 0.5;

/** Never, once the node is hidden meanwhile. */
export const thumbRests = (node: Node): Promise<void> =>
  new Promise(resolve => node.addComponent(ThumbRest, rest => Object.assign(rest, { onRest: resolve })));

class ThumbRest extends Component {
  onRest!: () => void;

  override onEnable(): void {
    touches.watch(this);
    this.onTouch();
  }

  onTouch(): void {
    this.scheduleOnce(this.end, SECONDS);
  }

  private readonly end = (): void => {
    this.destroy();
    this.onRest();
  };

  override onDisable(): void {
    touches.unwatch(this);
    this.destroy();
  }
}
register({ ThumbRest });
