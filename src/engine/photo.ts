/** A picture of a node as it looks now, with all below it. It belongs to whoever made it: `release` frees its memory. */
import { SpriteFrame } from './assets/sprite-frame.ts';
import { drawChanged } from './changes.ts';
import type { Transform } from './geometry.ts';
import type { Node } from './node.ts';
import { type Container, Matrix, type Texture, TextureSource } from './pixi.ts';
import { view } from './view.ts';

/** Red, green, blue and opacity of each dot, from the upper left one on; the screen's own dots, not design units. */
export interface Pixels {
  pixels: Uint8Array;
  width: number;
  height: number;
}

export class Photo extends SpriteFrame {
  /** Draws into a texture. The screen sets it; where there is none the picture stays empty. */
  static draw: (container: Container, target: Texture, transform: Matrix) => void = () => {};

  /** The dots of a texture. Where there is no screen there are none. */
  static readPixels: (texture: Texture) => Pixels = () => ({ pixels: new Uint8Array(), width: 0, height: 0 });

  constructor(width: number, height: number) {
    const source = new TextureSource({ width, height, resolution: view.pixelRatio });
    const info = { page: 0, x: 0, y: 0, w: width, h: height, width, height, pixels: 1 };
    super('photo', info, { source, isLoaded: true, load: async () => {} });
  }

  /** In place of what it showed before. `place` leads from the node's own space to the picture's, whose middle is 0, 0. */
  take(node: Node, { a, b, c, d, tx, ty }: Transform): void {
    drawChanged();
    // y points down there.
    Photo.draw(node.view, this.texture, new Matrix(a, -b, -c, d, this.width / 2 + tx, this.height / 2 - ty));
  }

  read(): Pixels {
    return Photo.readPixels(this.texture);
  }

  override release(): void {
    this.texture.destroy(true);
  }
}
