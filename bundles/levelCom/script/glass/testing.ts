import type { Node } from '#engine';
import { drag } from '#engine/play';

/** Drags the glass until the thing is in the middle of its window. */
export async function lookAt(thing: Node): Promise<void> {
  await drag('magnifyingGlassMask', thing);
}
