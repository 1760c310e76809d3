/** A character that falls when those below it are cleared. */
import { Component, Label, type Node, type Point, register, tween } from '#engine';

const BLINKS = 3;
const BLINK_SECONDS = 0.05;

export class hzlxxc_world extends Component {
  char = '';
  row = 0;
  col = 0;
  /** Until it is cleared. */
  isActive = false;

  /** Shown while the character belongs to a swipe. */
  get selectBg(): Node {
    return this.node.child('selectBg')!;
  }

  get world(): Label {
    return this.node.child('world')!.getComponent(Label)!;
  }

  setChar(character: string): void {
    this.char = character;
    this.world.text = character;
    this.selectBg.active = false;
    this.setIsAcvive(true);
  }

  setIsAcvive(flag: boolean): void {
    this.isActive = flag;
    this.node.active = flag;
  }

  playMoveAnim({ x, y }: Point, seconds: number): void {
    tween(this.node).to(seconds, { x, y }).start();
  }

  playHideAnim(): void {
    const blink = tween(this.node).to(BLINK_SECONDS, { opacity: 0 }).to(BLINK_SECONDS, { opacity: 255 });
    tween(this.node)
      .repeat(BLINKS, blink)
      .call(() => this.setIsAcvive(false))
      .start();
  }
}
register({ hzlxxc_world });
