/** Guests who have something to say about every dish. */
import { Animation, Label, type Node, ref, register, tween } from '#engine';
import type { Beat } from '#game';
import { assemble, ToldLevel, winWithFinale } from '#levelCom';
import { guests, menu } from '../menu.ts';

/** Then the dishes are counted again. */
const READING = 2.4;

export class HomeDishes extends ToldLevel {
  override missSounds = false;

  foundCount = ref(Label);

  private readonly serving = assemble(
    menu.map(({ name, remark }, index) => ({ piece: name, does: () => this.delight(index % guests.length, remark) })),
  );

  protected override async tell(story: Beat): Promise<void> {
    await story.turn(this.serving);
    this.ending(async () => winWithFinale(this, 1));
  }

  private delight(guest: number, remark: string): void {
    this.node.find(`guest${guest}`)!.getComponent(Animation)!.play('delighted');
    this.write(remark);
  }

  protected override refuse(dish: Node): void {
    super.refuse(dish);
    void this.playEffect('w_0');
    this.askForHome(dish);
  }

  protected override tapProp(dish: Node): void {
    this.askForHome(dish);
  }

  private askForHome(dish: Node): void {
    this.write(`${menu.find(({ name }) => name === dish.name)!.title}的老家是哪儿？`);
  }

  private write(words: string): void {
    this.foundCount.text = words;
    tween(this.foundCount.node).set({ scale: 0.7 }).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    this.unschedule(this.countAgain);
    this.scheduleOnce(this.countAgain, READING);
  }

  private readonly countAgain = (): void => this.serving.showCount();
}
register({ HomeDishes });
