import { register } from '#engine/registry';
import { view } from '#engine/view';
import { Widget } from '#engine/widgets/widget';
import { ComponentBase } from '../core/component-base.ts';
import { vq } from '../facade/vq.ts';

/** Screens so long that they have a notch. */
const LONG = 2;

/** Beside a `Widget`: keeps the node clear of the notch, which is at the top, or at the left of a phone held across. */
export class CustomWidget extends ComponentBase {
  /** Off on screens without a notch. */
  bar = false;
  /** `margin` takes the place of the widget's own distance. */
  customMargin = false;
  margin = 0;
  /** The distance changes only `delayTime` seconds after the node shows. */
  delay = false;
  delayTime = 1;

  private _borderMargin = 0;

  private get isUpright(): boolean {
    return view.frameHeight > view.frameWidth;
  }

  override onLoad(): void {
    const ratio = view.frameHeight / view.frameWidth;
    this.bar &&= ratio > LONG || ratio < 1 / LONG;
    if (!this.bar) return;
    const { top, left } = this.getComponent(Widget)!;
    const own = this.customMargin ? this.margin : this.isUpright ? top : left;
    this._borderMargin = (Number(own) || 0) + this.notch();
    this.setWidget();
  }

  /** In design units. */
  private notch(): number {
    const { statusBarHeight, safeArea } = vq.getSystemInfoSync();
    const height = statusBarHeight || safeArea?.top || safeArea?.left || 0;
    return this.isUpright
      ? (height / view.frameHeight) * view.visibleHeight
      : (height / view.frameWidth) * view.visibleWidth;
  }

  override onEnable(): void {
    if (!this.bar) return;
    if (this.delay) this.scheduleOnce(this.setWidget, this.delayTime);
    else this.setWidget();
  }

  setWidget(): void {
    const widget = this.getComponent(Widget)!;
    if (this.isUpright) widget.top = this._borderMargin;
    else widget.left = this._borderMargin;
    widget.align();
  }
}
register({ CustomWidget });
