import type { Point } from '#engine/geometry';
import { AdEvent } from '../ad/ad-model.ts';
import { ViewAdType } from '../ad/view-ad-type.ts';
import { ComponentBase } from '../core/component-base.ts';
import { EventManager } from '../core/event-manager.ts';
import { vq } from '../facade/vq.ts';
import { onCustomEvent } from '../utils/vq-util.ts';

/** What scenes, fragments and popups share: the ad they want beside them, and the statistics of pages. */
export abstract class PageBase extends ComponentBase {
  /** Where the ads move while this page is the current one; they stay where they are without it. */
  bannerPosition: Point | null = null;
  nativePosition: Point | null = null;

  private _viewAdType: ViewAdType = ViewAdType.NONE;

  get viewAdType(): ViewAdType {
    return this._viewAdType;
  }
  set viewAdType(type: ViewAdType) {
    this._viewAdType = type;
    EventManager.instance.emit(AdEvent.UPDATE);
  }

  protected pageShown(name: string): void {
    vq.onPageStart(name);
    onCustomEvent({ module: '页面', type: name, value: '显示', des: '' });
  }

  protected pageHidden(name: string): void {
    vq.onPageEnd(name);
    onCustomEvent({ module: '页面', type: name, value: '隐藏', des: '' });
  }
}
