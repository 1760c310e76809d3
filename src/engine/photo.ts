/** A picture of a node as it looks now, with all below it. It belongs to whoever made it: `release` frees its memory. */
import { SpriteFrame } from './assets/sprite-frame.ts';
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

  /** As sharp as the screen, or with so many dots to a unit. */
  constructor(width: number, height: number, dots = view.pixelRatio) {
    const source = new TextureSource({ width, height, resolution: dots });
    const info = { page: 0, x: 0, y: 0, w: width, h: height, width, height, pixels: 1 };
    super('photo', info, { source, isLoaded: true, load: async () => {} });
  }

  /** For a picture that is taken again of something larger or smaller. */
  resize(width: number, height: number): void {
    const { texture, info } = this;
    if (info.width === width && info.height === height) return;
    Object.assign(info, { w: width, h: height, width, height });
    texture.source.resize(width, height);
    for (const box of [texture.frame, texture.orig, texture.trim!]) Object.assign(box, { width, height });
    texture.update();
  }

  /** In place of what it showed before. `place` leads from the node's own space to the picture's, whose middle is 0, 0. */
  take(node: Node, { a, b, c, d, tx, ty }: Transform): void {
    // y points down there.
    Photo.draw(node.view, this.texture, new Matrix(a, -b, -c, d, this.width / 2 + tx, this.height / 2 - ty));
  }

  read(): Pixels {
    const read = Photo.readPixels(this.texture);
    divideByOpacity(read.pixels);
    return read;
  }

  override release(): void {
    this.texture.destroy(true);
  }
}

/** The graphics chip keeps colours multiplied by their opacity; files and canvases do not, and would darken soft edges. */
function divideByOpacity(pixels: Uint8Array): void {
  for (let i = 0; i < pixels.length; i += 4) {
    const opacity = pixels[i + 3]!;
    if (opacity === 0 || opacity === 255) continue;
    for (let channel = i; channel < i + 3; channel++) {
      pixels[channel] = Math.min(255, Math.round((pixels[channel]! * 255) / opacity));
    }
  }
}
