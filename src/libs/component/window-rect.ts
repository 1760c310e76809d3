import type { Size } from '#engine/geometry';
import type { Node } from '#engine/node';
import { view } from '#engine/view';
import type { FrameRect } from '../facade/types.ts';

/** Where the node's box is in a window of the host that shows the whole view. */
export function windowRect(node: Node, window: Size): FrameRect {
  const { x, y } = node.worldPosition();
  // Divided first, so that what is as wide as the view is exactly as wide as the window.
  const across = (length: number) => (length / view.visibleWidth) * window.width;
  const down = (length: number) => (length / view.visibleHeight) * window.height;
  return {
    left: across(x - node.width * node.anchorX),
    top: down(view.visibleHeight - y - node.height * (1 - node.anchorY)),
    width: across(node.width),
    height: down(node.height),
  };
}
