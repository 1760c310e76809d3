/** For tests of levels with a magnifying glass. */
import type { Node } from '#engine';
import { drag, get, tap } from '#engine/play';
import { canTouch } from '#game/testing';

/** Drags the glass until the thing is in the middle of its window. */
export const lookAt = (thing: Node): Promise<void> => drag('magnifyingGlassMask', thing);

export const underGlass = (id: number): Node => get(`magnifyingGlassBgClickRoot/${id}`);

/** One after the other, each after the last one's beat. */
export async function findUnderGlass(...ids: number[]): Promise<void> {
  for (const id of ids) {
    await lookAt(underGlass(id));
    await tap(underGlass(id));
    await canTouch();
  }
}
