/** A level, or a view inside a screen or a list: the engine's own hooks drive it. */
import { ExtView } from './ext-view.ts';

export abstract class View extends ExtView {
  /** When the node is switched off or taken out of the scene. */
  onHide(): void {}

  override onLoad(): void {
    this.__init();
    this._init();
  }

  override onDisable(): void {
    this.isVisible = false;
    this.onHide();
  }

  override onDestroy(): void {
    this._remove();
  }
}
