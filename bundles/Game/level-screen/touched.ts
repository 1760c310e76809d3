/** What a touch began on, told in a way that finds it in the next try too: there it may lie elsewhere, as in a tray that was slid. */
import type { Node, Point } from '#engine';
import { trayAt } from '#game/input/slide-tray';

export interface Touched {
  /** From the level down to it: each name, and how many siblings before it bear the same. */
  path: readonly (readonly [name: string, before: number])[];
  /** Where it was touched, as it sees it. */
  at: Point;
}

const namesakes = (parent: Node | null, name: string): Node[] =>
  parent?.children.filter(child => child.name === name) ?? [];

export function touchedAt(place: Point, target: Node, level: Node): Touched {
  const path: [string, number][] = [];
  for (let node = target; node !== level; node = node.parent!)
    path.unshift([node.name, namesakes(node.parent, node.name).indexOf(node)]);
  return { path, at: target.toLocal(place) };
}

function follow(path: Touched['path'], level: Node): Node | null {
  let node: Node | null = level;
  for (const [name, before] of path) node = namesakes(node, name)[before] ?? null;
  return node?.isActive ? node : null;
}

/** Where it lies now, or else the place where it lay. Its tray slides until it lies there again, as far as it can. */
export function find({ path, at }: Touched, lay: Point, level: Node): Point {
  const node = follow(path, level);
  if (!node) return lay;
  const tray = trayAt(lay);
  if (tray && node.isBelow(tray.node)) {
    tray.stop();
    tray.offsetX += node.toWorld(at).x - lay.x;
  }
  return node.toWorld(at);
}
