/** Shows a picture in the node's box. A node without a size takes the picture's, and follows it from then on. */
import { isOpaque } from '../assets/opacity.ts';
import type { SpriteFrame } from '../assets/sprite-frame.ts';
import { reportError } from '../events.ts';
import type { Point } from '../geometry.ts';
import { PixiSprite, type Texture } from '../pixi.ts';
import { optionalFrame } from '../references.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';
import { greyTexture } from './grey.ts';
import { filledAcross, filledAround, filledUp, type Piece, sliced, tiled } from './picture-pieces.ts';
import { PiecesMesh } from './pieces-mesh.ts';
import { properties } from './properties.ts';

export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filledAcross' | 'filledUp' | 'filledAround';

/** A bar that runs down slowly is drawn anew only when it has changed by so many units. */
const FINEST_FILLING = 0.25;

export class Sprite extends Drawing {
  declare type: SpriteType;

  /**
   * For filled types: where the filling starts and how much it shows, from 0 to 1. Across starts on the left, up at
   * the bottom, around at the right and turns counter-clockwise; a negative range fills the other way.
   */
  declare fillStart: number;
  declare fillRange: number;

  declare grey: boolean;
  declare flipX: boolean;
  declare flipY: boolean;

  private picture = optionalFrame();

  get frame(): SpriteFrame | null {
    return this.picture;
  }
  set frame(frame: SpriteFrame | null) {
    if (frame === this.picture) return;
    this.picture = frame;
    if (frame) this.offerSize(frame);
    this.redraw();
  }

  private shownRange = 0;

  override onChange(property: string): void {
    const { fillRange, shownRange } = this;
    const way = Math.abs(fillRange - shownRange) * (this.node.width + this.node.height);
    if (property !== 'fillRange' || fillRange === 0 || way >= FINEST_FILLING) this.redraw();
  }

  draw(): void {
    this.shownRange = this.fillRange;
    const frame = this.picture;
    if (!frame) return this.show(null);
    if (!frame.isLoaded) frame.load().then(() => this.redraw(), reportError);
    const texture = this.grey && frame.isLoaded ? greyTexture(frame) : frame.texture;
    const { anchorX, anchorY, width, height } = this.node;
    const display = this.type === 'simple' ? this.stretched(texture) : this.inPieces(frame, texture);
    // Placed by its middle, so that flipping turns it over within the box.
    display.position.set((0.5 - anchorX) * width, (anchorY - 0.5) * height);
    if (this.flipX) display.scale.x *= -1;
    if (this.flipY) display.scale.y *= -1;
    this.show(display);
  }

  /** Whether the picture shows something at that place of the world; for plain pictures, however turned or stretched. */
  isOpaqueAt(place: Point): boolean {
    const { frame, node } = this;
    const transform = node.worldTransform();
    if (transform.isFlat) return false;
    const { x, y } = transform.applyInverse(place);
    const across = x / node.width + node.anchorX;
    const down = 1 - y / node.height - node.anchorY;
    if (!frame || across < 0 || across > 1 || down < 0 || down > 1) return false;
    const turn = (share: number, isTurned: boolean) => (isTurned ? 1 - share : share);
    return isOpaque(frame, turn(across, this.flipX) * frame.width, turn(down, this.flipY) * frame.height);
  }

  private stretched(texture: Texture): PixiSprite {
    const sprite = this.shown instanceof PixiSprite ? this.shown : new PixiSprite({ anchor: 0.5 });
    sprite.texture = texture;
    sprite.scale.set(this.node.width / texture.orig.width, this.node.height / texture.orig.height);
    return sprite;
  }

  private inPieces(frame: SpriteFrame, texture: Texture): PiecesMesh {
    const mesh = this.shown instanceof PiecesMesh ? this.shown : new PiecesMesh();
    mesh.texture = texture;
    mesh.scale.set(1);
    mesh.setPieces(this.pieces(frame), this.node.width, this.node.height);
    return mesh;
  }

  private pieces(frame: SpriteFrame): Piece[] {
    const { size } = this.node;
    switch (this.type) {
      case 'sliced':
        return sliced(frame, size);
      case 'tiled':
        return tiled(frame, size);
      case 'filledAcross':
        return filledAcross(frame, size, this.fillStart, this.fillRange);
      case 'filledUp':
        return filledUp(frame, size, this.fillStart, this.fillRange);
      default:
        return filledAround(frame, size, this.fillStart, this.fillRange);
    }
  }
}
properties(Sprite, {
  type: 'simple',
  fillStart: 0,
  fillRange: 1,
  grey: false,
  flipX: false,
  flipY: false,
});
register({ Sprite });
