import type { Node } from '#engine';
import type { Beat } from '#game';
import { LiftedDrag } from '../drag/lifted-drag.ts';
import { GameUtil } from '../game-util/index.ts';

/** A prop that was not in the tray so far flies to its slot, from that place in the scene. */
export async function intoTray(beat: Beat, slot: Node, from: Node): Promise<void> {
  const drag = slot.getComponentInChildren(LiftedDrag)!;
  slot.active = true;
  drag.node.setParent(drag.dragParent);
  GameUtil.nodeToNodePos(drag.node, from);
  // Until the slots have moved up.
  await beat.wait(0.1);
  await beat.move(drag.node, 0.5, GameUtil.node2NodePos(drag.node, slot), { easing: 'sineInOut' });
  drag.reset();
}
