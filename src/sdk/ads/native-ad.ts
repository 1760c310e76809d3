import { isObject } from '#libs/utils/type-util';
import { type HostAd, unheard } from '../host.ts';
import { log } from '../log.ts';
import { json, memberOf } from '../requests.ts';
import { AdUnit, letGo } from './ad-unit.ts';

/** An ad that the game draws itself, from `getData`; the host only wants to hear of shows and clicks. */
export class NativeAd extends AdUnit {
  ptNative?: HostAd;
  /** The host's record of the loaded ad. */
  loadData: unknown = null;

  protected override get hostAd(): HostAd | undefined {
    return this.ptNative;
  }

  ctor(ad?: HostAd): void {
    this.ptNative = ad;
    this.initOnListener();
  }

  override isLoaded(): boolean {
    log(`isLoaded : ${this.loadSucceed}`);
    return super.isLoaded();
  }

  initOnListener(): void {
    this.hear({
      onLoad: result => this.loaded(result),
      onError: error => {
        this.lost();
        this.tell('onError', error);
        this.excuteLoadFailCallFunc(error);
      },
    });
  }

  protected loaded(result: unknown): void {
    this.loadSucceed = true;
    this.loadData = result;
    this.tell('onLoad', result);
    this.excuteLoadSuccessCallFunc(result);
  }

  protected lost(): void {
    this.loadSucceed = false;
    this.loadData = null;
  }

  destroy(): void {
    letGo(this.ptNative);
    this.ptNative = undefined;
  }

  getData(): unknown {
    return this.loadData;
  }

  /** The next one is on its way. */
  close(): void {
    this.destroy();
    this.sdk.ad.preloadNativeAd();
  }

  click(): void {
    this.reportAdClick();
  }
  show(): void {
    this.reportAdShow();
  }

  load(): null {
    unheard(this.ptNative?.load?.());
    return null;
  }

  reportAdClick(): void {
    this.report('reportAdClick', 'reportAdClick 广告点击');
  }
  reportAdShow(): void {
    this.report('reportAdShow', 'reportAdShow 展示上报');
  }

  private report(operation: 'reportAdClick' | 'reportAdShow', line: string): void {
    const ads = memberOf(this.loadData, 'adList');
    if (!this.ptNative || !Array.isArray(ads) || !isObject(ads[0])) return;
    log(line);
    this.ptNative[operation]?.({ adId: ads[0].adId });
  }

  excuteOpenFailCallFunc(error?: unknown): void {
    log('rksdk 原生广告打开失败');
    this.tell('onOpenFail', error);
  }
  excuteOpenSuccessCallFunc(): void {
    log('rksdk 原生广告打开成功');
    this.tell('onOpenSuccess');
  }
  excuteLoadSuccessCallFunc(result?: unknown): void {
    log(`rksdk 原生广告加载成功 ${json(result)}`);
    this.tell('onLoadSuccess', result);
  }
  excuteLoadFailCallFunc(error?: unknown): void {
    log('rksdk 原生广告加载失败');
    this.tell('onLoadFail', error);
  }
}
