/** A tray slides also while its level takes no touches: whoever has to wait looks for what he needs next. */
import { ScrollView, type TouchEvent, touches } from '#engine';

/** A finger that moves less may still tap. */
const SLIDES = 20;

/** The tray that this finger slides, under whatever covers it. */
export function trayUnder({ touch: { x, y, startX, startY } }: TouchEvent): ScrollView | null {
  const across = Math.abs(x - startX);
  if (across < SLIDES || across < Math.abs(y - startY)) return null;
  const lists = touches.nodesAt({ x: startX, y: startY }).map(node => node.getComponent(ScrollView));
  return lists.find(list => list?.horizontal) ?? null;
}

export function slide(tray: ScrollView, { delta }: TouchEvent): void {
  tray.scrollToOffset({ x: tray.offset.x - delta.x });
}
