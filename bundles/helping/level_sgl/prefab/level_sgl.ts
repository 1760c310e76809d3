/** Everything goes back into the basket. */
import { register } from '#engine';
import { assemble, DragFillLevel } from '#levelCom';
import { fruit } from '../fruit.ts';

export class FruitBasket extends DragFillLevel {
  protected override readonly filling = assemble(fruit.map(({ name }) => ({ piece: name })));
}
register({ FruitBasket });
