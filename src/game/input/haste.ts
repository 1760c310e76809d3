/** Somebody wants to go on: taps on what keeps touches from the level, or begins to drag something beneath it. */
import { hasStrayed, type Node, strays, type TouchEvent } from '#engine';

/** A finger that strays further did not tap. */
const TAP_STRAYS = 20;

/** A drag counts as it begins, and not again at its end. */
export function hearHaste(cover: Node, tell: (event: TouchEvent) => void): void {
  cover.on('touchmove', event => strays(event.touch, TAP_STRAYS) && tell(event));
  cover.on('touchend', event => !hasStrayed(event.touch, TAP_STRAYS) && tell(event));
}
