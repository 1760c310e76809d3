/** Where something lies on the window, for what has to be put over it. */
import { device } from '#device';
import type { PageBox } from './device/device.ts';
import type { Node } from './node.ts';
import { view } from './view.ts';

/** In points from the upper left corner. */
export function boxOnWindow(node: Node): PageBox {
  const box = node.worldBox();
  const { x, y, width, height } = device.frame();
  const unit = width / view.visibleWidth;
  return {
    x: x + box.x * unit,
    y: y + height - box.top * unit,
    width: box.width * unit,
    height: box.height * unit,
  };
}
