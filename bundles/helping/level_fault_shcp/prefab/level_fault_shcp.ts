/** Guests who have something to say about every dish. */
import { Animation, register } from '#engine';
import { assemble, DragFillLevel } from '#levelCom';
import { guests, menu } from '../menu.ts';

export class HomeDishes extends DragFillLevel {
  protected override readonly filling = assemble(
    menu.map(({ name, remark }, index) => ({ piece: name, does: () => this.delight(index % guests.length, remark) })),
  );

  private delight(guest: number, remark: string): void {
    this.node.find(`guest${guest}`)!.getComponent(Animation)!.play('delighted');
    this.write(remark);
  }

  protected override nudge(dish: string): string {
    return `${menu.find(({ name }) => name === dish)!.title}的老家是哪儿？`;
  }
}
register({ HomeDishes });
