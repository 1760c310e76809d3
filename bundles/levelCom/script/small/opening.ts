/** A door, a pair of curtains or a lid: what hangs on one side and turns out of the way. */
import { Component, type Node, refs, register, stopTweens, tween } from '#engine';
import { Node as NodeClass } from '#engine/node';

const SECONDS = 0.55;
/** A hand's width. */
const AJAR = 0.22;

export class Opening extends Component {
  leaves: Node[] = refs(NodeClass);
  /** Along which a leaf gets narrower, and how much of it is seen when it is open and shut. */
  along: 'scaleX' | 'scaleY' = 'scaleX';
  whenOpen = 0.14;
  whenShut = 1;
  /** 0 is shut, 1 is open. */
  share = 0;

  override onFilled(): void {
    this.show();
  }

  open(seconds = SECONDS): Promise<void> {
    return this.turn(1, seconds, 'sineOut');
  }

  /** Just enough to see that there is somebody. */
  ajar(seconds = SECONDS * 2): Promise<void> {
    return this.turn(AJAR, seconds, 'sineInOut');
  }

  shut(seconds = SECONDS * 0.6): Promise<void> {
    return this.turn(0, seconds, 'quadIn');
  }

  private async turn(share: number, seconds: number, easing: 'sineOut' | 'sineInOut' | 'quadIn'): Promise<void> {
    stopTweens(this);
    await tween(this as Opening)
      .to(seconds, { share }, { easing, onUpdate: () => this.show() })
      .run();
  }

  private show(): void {
    const { along, whenShut, whenOpen, share } = this;
    for (const leaf of this.leaves) leaf[along] = whenShut + (whenOpen - whenShut) * share;
  }
}
register({ Opening });
