/**
 * What becomes of a thing that is let go over another. The first row that fits decides:
 *
 *     const drops: Drop[] = [
 *       { prop: 'hammer', on: 'tub', when: () => !this.isBroken, does: () => this.smash() },
 *       { prop: 'hammer', on: ['leftToilet', 'rightToilet'], does: toilet => this.break(toilet) },
 *     ];
 *     dropped(drops, hammer, this.node);
 */
import type { Node } from '#engine';

export interface Drop {
  prop: string;
  /** Names of the nodes that it has to touch one of; hidden ones count as well. */
  on: string | readonly string[];
  when?: () => boolean;
  does: (target: Node) => void;
}

export const touch = (one: Node, other: Node): boolean =>
  one.worldBoxWithChildren().intersects(other.worldBoxWithChildren());

/** False when nothing comes of it. */
export function dropped(drops: readonly Drop[], prop: Node, level: Node): boolean {
  for (const { prop: name, on, when, does } of drops) {
    if (name !== prop.name) continue;
    const target = [on].flat().find(name => touch(prop, nodeOf(level, name)));
    if (!target || when?.() === false) continue;
    does(nodeOf(level, target));
    return true;
  }
  return false;
}

function nodeOf(level: Node, name: string): Node {
  const node = level.find(name);
  if (!node) throw new Error(`"${level.name}" has no "${name}"`);
  return node;
}
