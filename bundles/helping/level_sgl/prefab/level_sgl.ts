/** A girl packs for a picnic. The fruit has a say in it, and so have those who live in the grass. */
import { Animation, type Node, ref, register, type Skeleton } from '#engine';
import { assemble, type Beat, closingSeconds, DragFillLevel } from '#kit';
import { fruit, lines, words } from '../fruit.ts';

/** So far above its middle somebody speaks. */
const MOUTH = 40;

export class FruitBasket extends DragFillLevel {
  protected override readonly filling = assemble(fruit.map(({ name }) => ({ piece: name, says: words[name] })));

  override misfits = Object.fromEntries(fruit.map(({ name }) => [name, lines.buduiya]));

  hamper = ref(Animation);
  sk_child!: Skeleton;

  protected override tell(story: Beat): Promise<void> {
    this.speak(lines.kaitou);
    return super.tell(story);
  }

  override reveal(place: Node): void {
    super.reveal(place);
    this.node.find('talkNode/fruit')!.setPosition(place.x, place.y + MOUTH);
  }

  /** Ants love picnics, too. */
  protected override async finish(end: Beat): Promise<void> {
    await end.play(this.hamper, 'tie');
    await end.say(lines.zouba);
    void end.sound('mayi');
    void end.play(this.hamper, 'leave');
    await end.wait(0.4);
    this.speak(lines.lanzi);
    this.gameWin(closingSeconds);
  }
}
register({ FruitBasket });
