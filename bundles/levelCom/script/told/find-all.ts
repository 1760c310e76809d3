/**
 * The search that a whole level is about. The list is there to the end, and what was found stays marked. Whoever taps what
 * cannot be found yet, or is found already, pays as for any miss. With the last find the level is won, whatever is still
 * to be seen.
 *
 *     private readonly odd = findAll(oddThings);
 *     await story.turn(this.odd);
 *
 * Things lie over each other, and can be taken away: what is drawn in front has the touch.
 */
import type { Point, Rect } from '#engine';
import { findingPlaces } from '../drops.ts';
import { type Clues, type OnFind, Search } from './search.ts';

export class FindAll extends Search {
  readonly isCrowded = true;

  /** The tables of the level come before what is said about a thing that cannot be found yet. */
  override tap(point: Point): boolean {
    return this.touchAt(point);
  }

  miss(point: Point): boolean {
    this.answer(point);
    return false;
  }

  protected override isWonWith(_found: ReadonlySet<number>): boolean {
    return true;
  }

  /** And the things that are to be taken or dragged. */
  override left(): Rect[] {
    const { taps, drops, scene } = this.level;
    const props = drops.flatMap(({ prop }) => scene.find(prop) ?? []);
    const things = [...findingPlaces(taps, this.level), ...props].filter(({ isActive }) => isActive);
    return [...super.left(), ...things.map(thing => thing.worldBox())];
  }

  override async close(): Promise<void> {}
}

export const findAll = (things: Clues, onFind?: OnFind): FindAll => new FindAll(things, onFind);
