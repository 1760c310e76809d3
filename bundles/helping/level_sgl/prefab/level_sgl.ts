/** Everything goes back into the basket. */
import { type Node, register } from '#engine';
import type { Beat } from '#game';
import { assemble, ToldLevel, winWithFinale } from '#levelCom';
import { fruit } from '../fruit.ts';

export class FruitBasket extends ToldLevel {
  override missSounds = false;

  protected override async tell(story: Beat): Promise<void> {
    await story.turn(assemble(fruit.map(({ name }) => ({ piece: name }))));
    this.ending(async () => winWithFinale(this, 1));
  }

  protected override refuse(piece: Node): void {
    super.refuse(piece);
    void this.playEffect('w_0');
  }
}
register({ FruitBasket });
