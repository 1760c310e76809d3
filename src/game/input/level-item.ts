/** An item that is used up by one drag: it goes back to its place and then out of the scene. */
import { type Point, register, type TouchEvent, tween } from '#engine';
import { levelDrag } from './level-drag.ts';

export class levelItem extends levelDrag {
  readonly itemPath = 'image/item/item_';

  setItemId(id: number): void {
    this._itemId = id;
    if (this.getNodeByName('img_icon', true)) void this.setImg('img_icon', this.getImgPath(), this._level.getLevelId());
  }

  getImgPath(): string {
    return this.itemPath + this._itemId;
  }

  protected override touchMove(event: TouchEvent): void {
    if (this._moveNode) super.touchMove(event);
  }

  protected override touchEnd(event: TouchEvent): void {
    if (!this._moveNode) return;
    this.setPos(event.location);
    this.resetPos(this._level.dragResetPos(this) ? undefined : 0);
    this._moveNode = null;
    this._press = false;
  }

  /** It is not used up. */
  protected override shutOut(): void {
    this._press = false;
    if (this._moveNode) super.resetPos();
  }

  override resetPos(seconds = 0.1): void {
    const node = this._moveNode!;
    const home: Point = node.parent!.toLocal(this.node.worldPosition());
    if (seconds <= 0) return node.removeFromParent();
    tween(node)
      .to(seconds, { ...home, angle: 0 })
      .call(() => node.removeFromParent())
      .start();
  }
}
register({ levelItem });
