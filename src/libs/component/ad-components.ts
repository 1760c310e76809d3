/** Nodes in whose place the host draws an ad: it shows while the node is active. */
import { clock } from '#engine/clock';
import { register } from '#engine/registry';
import { Widget } from '#engine/widgets/widget';
import { AdManager } from '../ad/ad-manager.ts';
import { AdModel } from '../ad/ad-model.ts';
import { ComponentBase } from '../core/component-base.ts';
import type { ContentPage, ContentVideo, FrameRect, PlacedAd } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { windowRect } from './window-rect.ts';

export abstract class AdComponentBase extends ComponentBase {
  /** Milliseconds until the ad is made, for a node that still moves or grows. */
  delay = 0;
  /** The slot. */
  adId = 0;

  private timer: number | undefined;

  /** Makes the ad, or does without one for good. */
  abstract initView(): void;
  /** The node has moved. */
  updateView(): void {}

  override onLoad(): void {
    this.node.on('position', this.updateView, this);
  }

  override start(): void {
    this.timer = clock.setTimeout(() => this.initView(), this.delay);
  }

  override onDestroy(): void {
    clock.clear(this.timer);
    this.node.events.targetOff(this);
    super.onDestroy();
  }

  /** In whole units of the host's window. */
  getStyle(updateLayout = false): FrameRect {
    if (updateLayout) this.getComponent(Widget)?.align();
    const { windowWidth: width, windowHeight: height } = vq.getSystemInfoSync();
    const rect = windowRect(this.node, { width, height });
    return {
      width: Math.ceil(rect.width),
      height: Math.ceil(rect.height),
      left: Math.ceil(rect.left),
      top: Math.ceil(rect.top),
    };
  }
}

/** Banners and native ads follow their node. */
abstract class MovingAd extends AdComponentBase {
  protected ad: PlacedAd | null = null;

  protected abstract create(style: FrameRect): PlacedAd | null;

  override initView(): void {
    this.ad = this.create(this.getStyle(true));
    if (this.ad && this.node.isActive) this.appear();
  }

  protected appear(): void {
    this.ad?.show();
  }

  override updateView(): void {
    if (!this.ad) return;
    const { top, left } = this.getStyle();
    this.ad.style.top = top;
    this.ad.style.left = left;
  }

  override onEnable(): void {
    this.appear();
  }
  override onDisable(): void {
    this.ad?.hide();
  }
}

export class BannerAdComponent extends MovingAd {
  protected create(style: FrameRect): PlacedAd | null {
    return AdManager.instance.getBannerAd(this.adId, style);
  }
}

export class NativeAdComponent extends MovingAd {
  protected create(style: FrameRect): PlacedAd | null {
    return AdManager.instance.getNativeAd(this.adId, style);
  }

  /** Each showing of the node counts, also one that the ad comes too late for. */
  protected override appear(): void {
    super.appear();
    AdModel.instance.nativeAdTimes += 1;
  }
}

export class VideoDPComponent extends AdComponentBase {
  /** Shows the video as soon as it is made. */
  syncShow = true;

  private video: ContentVideo | null = null;

  override initView(): void {
    this.video = AdManager.instance.getVideoDPAd(this.adId, this.getStyle(true));
    if (this.syncShow && this.node.isActive) this.video?.show();
  }
  override onEnable(): void {
    this.video?.show();
  }
  override onDisable(): void {
    this.video?.hide();
  }
}

export class ViewDPComponent extends AdComponentBase {
  private page: ContentPage | null = null;
  private contentId: string | null = null;

  override initView(): void {
    this.page = AdManager.instance.getViewDPAd(this.adId, this.getStyle(true));
    if (this.node.isActive) this.showChosen();
  }

  /** From now on the page shows this content. */
  show(contentId: string): void {
    this.contentId = contentId;
    this.showChosen();
  }

  private showChosen(): void {
    if (this.contentId !== null) this.page?.show(this.contentId);
  }

  override onEnable(): void {
    this.showChosen();
  }
  override onDisable(): void {
    this.page?.hide();
  }
}
register({ BannerAdComponent, NativeAdComponent, VideoDPComponent, ViewDPComponent });
