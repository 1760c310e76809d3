import { log } from '#engine/log';
import { view } from '#engine/view';
import { java } from '../pattern/operations.ts';

/** A scene node, as far as its place on the screen goes. */
export interface PlacedNode {
  /** The anchor point, from the lower left corner. */
  worldPosition(): { x: number; y: number };
  width: number;
  height: number;
  anchorX: number;
  anchorY: number;
}

/** Whether the node lies inside the part of the screen that no notch or rounded corner covers. */
export function checkSafeArea(node: PlacedNode): boolean {
  const text = java('getScreenSafeRect', '()T')();
  log('checkSafeArea', text, typeof text);
  const rect: Record<'left' | 'top' | 'right' | 'bottom', number> = JSON.parse(text);
  const safe = { Left: rect.left, Right: rect.right, Top: rect.bottom - rect.top, Bottom: 0 };
  logEdges('safeArea', safe);

  const scale = view.deviceRatio;
  const anchor = node.worldPosition();
  const left = (anchor.x - node.width * node.anchorX) * scale;
  const top = (anchor.y + node.height * (1 - node.anchorY)) * scale;
  const edges = { Left: left, Right: left + node.width * scale, Top: top, Bottom: top - node.height * scale };
  logEdges('widgetNode', edges);

  const inside =
    edges.Left >= safe.Left && edges.Right <= safe.Right && edges.Top <= safe.Top && edges.Bottom > safe.Bottom;
  log(inside ? 'widgetNode 在安全区域内' : 'widgetNode 不在安全区域内');
  return inside;
}

function logEdges(name: string, edges: Record<'Left' | 'Right' | 'Top' | 'Bottom', number>): void {
  for (const [edge, value] of Object.entries(edges)) log(name + edge, value);
}
