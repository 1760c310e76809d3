/** Which place the player has in the ranking of a scene. */
import { G_Playinfo, property } from '#core';
import type { Label, Node } from '#engine';

/** Below 0 without a place; 0 while nobody knows. */
export const storedRank = (scene: string | number): number => G_Playinfo.getData(property.obj_rank_vomtra)[scene] ?? 0;

export function storeRank(scene: string | number, rank: number): void {
  G_Playinfo.getData(property.obj_rank_vomtra)[scene] = rank;
  G_Playinfo.save(property.obj_rank_vomtra);
}

/** Medals for the first three, words for all others. */
export function showRank(rank: number, words: Label, medals: Node[]): void {
  for (const [index, medal] of medals.entries()) medal.active = rank === index + 1;
  words.node.active = rank < 0 || rank > medals.length;
  words.text = rank < 0 ? '未上榜' : `第${rank}名`;
}
