/** A tray slides also while its level takes no touches: whoever has to wait looks for what he needs next. */
import { type Point, ScrollView, type TouchEvent, touches } from '#engine';

/** A finger that moves less may still tap. */
const SLIDES = 20;
/** So much further along the tray than up: on a steeper way something is pulled out of it. */
const FLAT = 2;

/** Under whatever covers it. */
function trayAt(place: Point): ScrollView | null {
  const lists = touches.nodesAt(place).map(node => node.getComponent(ScrollView));
  return lists.find(list => list?.horizontal) ?? null;
}

/** The tray that this finger slides. */
export function trayUnder({ touch: { x, y, startX, startY } }: TouchEvent): ScrollView | null {
  const across = Math.abs(x - startX);
  if (across < SLIDES || across < FLAT * Math.abs(y - startY)) return null;
  return trayAt({ x: startX, y: startY });
}

export function slide(tray: ScrollView, { delta }: TouchEvent): void {
  tray.scrollToOffset({ x: tray.offset.x - delta.x });
}
