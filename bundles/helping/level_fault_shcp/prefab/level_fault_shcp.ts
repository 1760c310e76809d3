/** Guests who have something to say about every dish. */
import { Animation, type Node, type Point, register } from '#engine';
import { assemble, DragFillLevel } from '#kit';
import { guests, menu } from '../menu.ts';

/** So many wrong guesses, and its home town shows itself. */
const PATIENCE = 2;

export class HomeDishes extends DragFillLevel {
  protected override readonly filling = assemble(
    menu.map(({ name, remark }, index) => ({ piece: name, does: () => this.delight(index % guests.length, remark) })),
  );

  /** Wrong guesses, by the names of the dishes. */
  private readonly guesses = new Map<string, number>();

  private delight(guest: number, remark: string): void {
    this.node.find(`guest${guest}`)!.getComponent(Animation)!.play('delighted');
    this.write(remark);
  }

  protected override nudge(dish: string): string {
    return `${menu.find(({ name }) => name === dish)!.title}的老家是哪儿？`;
  }

  /** Whoever answers by a tap on the town hears how the dish gets there. */
  protected override miss(point: Point): void {
    const waiting = menu.find(
      ({ name }) => !this.filling.deeds.includes(name) && this.isHit(this.node.find(`bgNode/${name}`)!, point),
    );
    if (waiting) this.write(`${waiting.home}的盘子还空着，端过来吧！`);
    super.miss(point);
  }

  protected override refuse(dish: Node): void {
    super.refuse(dish);
    const guesses = (this.guesses.get(dish.name) ?? 0) + 1;
    this.guesses.set(dish.name, guesses);
    if (guesses >= PATIENCE) this.node.find(`home_${dish.name}`)!.getComponent(Animation)!.play('here');
  }
}
register({ HomeDishes });
