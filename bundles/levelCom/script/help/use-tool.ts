import { Animation, type Node } from '#engine';
import type { Beat } from '#game';
import { GameUtil } from '../game-util/index.ts';

/** A tool appears at the place, does its work with the clip of its own name, and is gone again. */
export async function useTool(beat: Beat, tool: Node, place: Node): Promise<void> {
  GameUtil.nodeToNodePos(tool, place);
  tool.active = true;
  await beat.play(tool.getComponent(Animation)!, tool.name);
  tool.active = false;
}
