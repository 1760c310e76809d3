/** Guests who have something to say about every dish. */
import { Animation, type Node, register, tween } from '#engine';
import { DragFillLevel } from '#levelCom';
import { guests, menu } from '../menu.ts';

/** Then the dishes are counted again. */
const READING = 2.4;

export class HomeDishes extends DragFillLevel {
  protected override place(piece: Node, outline: Node): void {
    super.place(piece, outline);
    const index = menu.findIndex(({ name }) => name === piece.name);
    this.node
      .find(`guest${index % guests.length}`)!
      .getComponent(Animation)!
      .play('delighted');
    this.tell(menu[index]!.remark);
  }

  protected override refuse(piece: Node): void {
    super.refuse(piece);
    this.tell(`${menu.find(({ name }) => name === piece.name)!.title}的老家是哪儿？`);
  }

  private tell(words: string): void {
    this.foundCount.text = words;
    tween(this.foundCount.node).set({ scale: 0.7 }).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    this.unschedule(this.countAgain);
    this.scheduleOnce(this.countAgain, READING);
  }

  private readonly countAgain = (): void => this.showCount();
}
register({ HomeDishes });
