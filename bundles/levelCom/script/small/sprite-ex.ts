/** A sprite with several pictures, such as a door that is shut (0) and open (1). */
import { Component, frameRefs, register, Sprite } from '#engine';

export class SpriteEx extends Component {
  spriteFrames = frameRefs();
  private _index = 0;

  override onFilled(): void {
    if (!this.getComponent(Sprite)) this.node.addComponent(Sprite);
    this.index = this._index;
  }

  get index(): number {
    return this._index;
  }

  /** Beyond the last picture it begins again with the first; a negative number changes nothing. */
  set index(index: number) {
    if (index < 0) return;
    this._index = index;
    // A prefab may give the index before the pictures.
    if (!this.isFilled || !this.spriteFrames.length) return;
    this._index = index % this.spriteFrames.length;
    this.getComponent(Sprite)!.frame = this.spriteFrames[this._index] ?? null;
  }
}
register({ SpriteEx });
