/** Where the game's canvas lies on the page, for what has to be put over it. */
import type { Node } from './node.ts';
import { view } from './view.ts';

/** In CSS pixels from the upper left corner of the window. */
export interface PageBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

export const page = {
  canvas: null as HTMLCanvasElement | null,

  boxOf(node: Node): PageBox {
    const box = node.worldBox();
    const canvas = this.canvas!.getBoundingClientRect();
    const unit = canvas.width / view.visibleWidth;
    return {
      x: canvas.left + box.x * unit,
      y: canvas.bottom - box.top * unit,
      width: box.width * unit,
      height: box.height * unit,
    };
  },
};
