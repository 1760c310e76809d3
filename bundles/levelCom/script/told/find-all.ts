/**
 * The search that a whole level is about. The list is there to the end, and what was found stays marked. Whoever taps what
 * cannot be found yet, or is found already, pays as for any miss. With the last find the level is won, whatever is still
 * to be seen.
 *
 *     private readonly odd = findAll(oddThings);
 *     await story.turn(this.odd);
 */
import type { Node, Point, Rect } from '#engine';
import { type Clues, Search } from './search.ts';
import type { ToldLevel } from './told-level.ts';

export class FindAll extends Search {
  override begin(level: ToldLevel, done: (answer: void) => void): void {
    level.keepsTapsFree = false;
    super.begin(level, done);
  }

  /** The tables of the level come before what is said about a thing that cannot be found yet. */
  override tap(point: Point): boolean {
    return this.touchAt(point);
  }

  miss(point: Point): boolean {
    this.answer(point);
    return false;
  }

  override foresee(last: number): void {
    if (this.ids.every(id => id === last || this.found.has(id))) this.level.keepWin();
  }

  override find(id: number, from?: Node): void {
    super.find(id, from);
    if (this.isComplete) this.level.keepWin();
  }

  /** And the things that are to be dragged. */
  override left(): Rect[] {
    const { drops, scene } = this.level;
    const props = drops.map(({ prop }) => scene.find(prop));
    return [...super.left(), ...props.flatMap(prop => (prop?.isActive ? prop.worldBox() : []))];
  }

  override async close(): Promise<void> {}
}

export const findAll = (things: Clues, onFind?: (id: number) => void): FindAll => new FindAll(things, onFind);
