import type { Size } from '#engine/geometry';
import type { Node } from '#engine/node';
import { view } from '#engine/view';
import type { FrameRect } from '../facade/types.ts';

/** Where the node's box is in a window of the host that shows the whole view. */
export function windowRect(node: Node, window: Size): FrameRect {
  const { x, y } = node.worldPosition();
  const across = window.width / view.visibleWidth;
  const down = window.height / view.visibleHeight;
  return {
    left: (x - node.width * node.anchorX) * across,
    top: (view.visibleHeight - y - node.height * (1 - node.anchorY)) * down,
    width: node.width * across,
    height: node.height * down,
  };
}
