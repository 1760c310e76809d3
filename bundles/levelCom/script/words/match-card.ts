/** A card of the matching levels: idle, chosen, held for a moment by a wrong partner, or joined for good. */
import { lighter } from '#art/palette';
import { Animation, Component, Graphics, type Node, type Point, register, tween } from '#engine';
import { popIn } from '#game';

const LINE = 8;
/** So much of the line's colour is left on a joined card, whose words have to be read. */
const PALE = 0.55;
const CHOSEN = '#ffe08a';

export const pale = (colour: string): string => lighter(colour, PALE);

export class jw_lxcc_item extends Component {
  /** Partners have the same. */
  index = -1;
  /** 1 on the left, -1 on the right: the way to the other column. */
  isLeft: 1 | -1 = 1;
  isFinish = false;

  private get chosen(): Node {
    return this.node.child('chosen')!;
  }

  /** Begins in the middle of the edge that looks to the other column. */
  private get drawing(): Graphics {
    return this.node.child('line')!.getComponent(Graphics)!;
  }

  /** Where lines begin and end. */
  get innerPoint(): Point {
    return this.drawing.node.worldPosition();
  }

  isUnder(point: Point): boolean {
    return this.node.worldBox().contains(point);
  }

  // ---- looks

  showClick(colour = CHOSEN): void {
    this.chosen.color = colour;
    this.chosen.active = true;
  }

  hideClick(): void {
    if (!this.isFinish) this.chosen.active = false;
  }

  /** Both partners light up. */
  fnish(colour: string): void {
    this.isFinish = true;
    this.showClick(pale(colour));
    let pulse = tween(this.node);
    for (let time = 0; time < 3; time++) pulse = pulse.to(0.15, { scale: 1.08 }).to(0.15, { scale: 1 });
    pulse.start();
  }

  /** The icon moves as long as the card is heard. */
  showVoice(isHeard: boolean): void {
    this.node
      .find('soundIcon')
      ?.getComponent(Animation)
      ?.play(isHeard ? 'talk' : 'rest');
  }

  // ---- lines

  drawLine(to: Point, colour: string): void {
    const { x, y } = this.drawing.node.toLocal(to);
    this.clearLine();
    Object.assign(this.drawing, { lineWidth: LINE, strokeColor: colour });
    this.drawing.moveTo(0, 0).lineTo(x, y).stroke();
  }

  clearLine(): void {
    this.drawing.clear();
    this.cross.active = false;
  }

  private get cross(): Node {
    return this.node.find('error')!;
  }

  /** In the middle of the line that leads there. */
  showError(to: Point): void {
    const { x, y } = this.drawing.node.toLocal(to);
    this.cross.setPosition(x / 2, y / 2);
    this.cross.active = true;
    void popIn(this.cross);
  }
}
register({ jw_lxcc_item });
