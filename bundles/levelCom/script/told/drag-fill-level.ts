/**
 * One tray, and everything in it has its place in the picture: with the last piece the level is won.
 *
 *     export class Cupboard extends DragFillLevel {
 *       protected override readonly filling = assemble([{ piece: 'cup' }, { piece: 'lid', after: ['cup'] }]);
 *     }
 */
import { Label, type Node, ref, type Skeleton, tween } from '#engine';
import type { Beat } from '#game';
import { winWithFinale } from '../finale.ts';
import type { Assembly } from './place.ts';
import { ToldLevel } from './told-level.ts';

/** Then the pieces are counted again. */
const READING = 2.4;

export abstract class DragFillLevel extends ToldLevel {
  override missSounds = false;

  foundCount = ref(Label);

  protected abstract readonly filling: Assembly;

  protected override async tell(story: Beat): Promise<void> {
    await story.turn(this.filling);
    this.ending(end => this.finish(end));
  }

  override wins(turn: object): boolean {
    return turn === this.filling;
  }

  /** Whoever has not taken his `<Place>` yet speaks from there, as an outline. */
  protected override canBeSeen(figure: Skeleton): boolean {
    return super.canBeSeen(figure) || !!figure.node.parent?.parent?.isActive;
  }

  protected async finish(_end: Beat): Promise<void> {
    winWithFinale(this, 1);
  }

  /** What is written under the tray about a piece that was tapped, or let go in a wrong place. */
  protected nudge(_piece: string): string {
    return '';
  }

  protected override refuse(piece: Node): void {
    super.refuse(piece);
    void this.playEffect('w_0');
    this.tapProp(piece);
  }

  protected override tapProp(piece: Node): void {
    const words = this.nudge(piece.name);
    if (words) this.write(words);
  }

  /** Under the tray, in place of the count. */
  protected write(words: string): void {
    this.foundCount.text = words;
    tween(this.foundCount.node).set({ scale: 0.7 }).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    this.unschedule(this.countAgain);
    this.scheduleOnce(this.countAgain, READING);
  }

  private readonly countAgain = (): void => this.filling.showCount();
}
