import type { ScrollView } from '#engine';

const SLOT = 80;
const GAP = 24;
/** The first find that scrolls the list. */
const FROM = 5;
export const SCROLL_SECONDS = 0.1;

/** Brings the slot of the n-th find into view, the first being 1; the list stays where it is before `from`. */
export function scrollToFind(list: ScrollView, find: number, from = FROM): void {
  if (find >= from) list.scrollToOffset({ x: SLOT + (find - from) * (SLOT + GAP) }, SCROLL_SECONDS);
}
