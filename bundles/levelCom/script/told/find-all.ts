/**
 * The search that a whole level is about. The list is there to the end, and what was found stays marked. Whoever taps what
 * cannot be found yet, or is found already, pays as for any miss. With the last find the level is won, whatever is still
 * to be seen.
 *
 *     private readonly odd = findAll(oddThings);
 *     await story.turn(this.odd);
 */
import type { Node, Point } from '#engine';
import { type Clues, Search } from './search.ts';

export class FindAll extends Search {
  /** The tables of the level come before what is said about a thing that cannot be found yet. */
  override tap(point: Point): boolean {
    return this.touchAt(point);
  }

  miss(point: Point): boolean {
    this.answer(point);
    return false;
  }

  override find(id: number, from?: Node): void {
    super.find(id, from);
    if (this.isComplete) this.level.keepWin();
  }

  override async close(): Promise<void> {}
}

export const findAll = (things: Clues, onFind?: (id: number) => void): FindAll => new FindAll(things, onFind);
