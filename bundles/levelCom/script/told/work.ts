import { Animation, type Node } from '#engine';
import type { Beat } from '#game';
import { NodeDragComNew } from '../drag/drag-and-return.ts';

/** A tool that was let go plays a clip over the place; then it is back where it hangs. */
export async function work(beat: Beat, tool: Node, place: Node, clip = 'work'): Promise<void> {
  const drag = tool.getComponent(NodeDragComNew)!;
  drag.isTrigger = true;
  tool.position = tool.parent!.toLocal(place.worldPosition());
  await beat.play(tool.getComponent(Animation)!, clip);
  drag.reset();
}
