import { type Node, ScrollView } from '#engine';

/** Only these props lie in the tray now, from its start. */
export function offer(tray: Node, props: readonly string[]): void {
  for (const slot of tray.children) slot.active = props.includes(slot.name);
  tray.parent!.getComponent(ScrollView)!.scrollToOffset({ x: 0 });
}
