/** Fills the node's box with the node's colour. */
import { PixiSprite, Texture } from '../pixi.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';

export class ColorBox extends Drawing {
  draw(): void {
    const sprite = this.shown instanceof PixiSprite ? this.shown : new PixiSprite(Texture.WHITE);
    const { width, height, anchorX, anchorY } = this.node;
    // Design units count y from below, Pixi from above, so the anchor is turned over: anchorY 0,
    // the lower edge, becomes 1.
    sprite.anchor.set(anchorX, 1 - anchorY);
    sprite.setSize(width, height);
    this.show(sprite);
  }
}
register({ ColorBox });
