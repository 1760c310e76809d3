import { type HostAd, isPromise, unheard } from '../host.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import { AdUnit, letGo } from './ad-unit.ts';

const RETRIES = 3;
const RELOAD_SECONDS = 1;

/** Covers the screen once, and is spent. */
export class Interstitial extends AdUnit {
  ptInterstitial?: HostAd;
  /** After a failed show the host's errors say nothing new. */
  isShowErrorFlag = false;
  /** It loads again once: hosts that tell of every load would otherwise be asked without end. */
  private hasReloaded = false;
  protected override readonly tellsOnce = true;

  protected override get hostAd(): HostAd | undefined {
    return this.ptInterstitial;
  }

  ctor(ad?: HostAd): void {
    this.ptInterstitial = ad;
    this.initOnListener();
  }

  /** How often a load that failed is tried again. */
  getTimes(): number {
    return RETRIES;
  }

  /** Callers run it before the first load; some hosts make their ad here. */
  laterInit(): void {}

  initOnListener(): void {
    log('initOnListener~');
    this.loadSucceed = false;
    this.hear({
      onError: error => {
        if (this.isShowErrorFlag) return;
        log(`ptInterstitial onError ${json(error)}`);
        this.tell('onError', error);
        this.excuteLoadFailCallFunc(error);
      },
      onLoad: () => {
        log('ptInterstitial onLoad');
        this.excuteLoadSuccessCallFunc();
        if (this.isShowErrorFlag) return;
        this.tell('onLoad');
        if (this.hasReloaded || this.sdk.pt === this.sdk.tt) return;
        this.hasReloaded = true;
        this.loadAgain();
      },
      onClose: event => {
        const reload = () => this.sdk.adManager.loadInterstitialAd();
        this.sdk.timer.restart('ptInterstitialClose', RELOAD_SECONDS, reload);
        this.excuteCloseCallFunc(event);
        this.destroy();
      },
    });
  }

  destroy(): void {
    if (!this.ptInterstitial) return;
    this.offAll();
    letGo(this.ptInterstitial);
    this.ptInterstitial = undefined;
  }

  /** Some hosts refuse it while an ad is shown: that is no word about this one. */
  protected loadAgain(): void {
    unheard(this.ptInterstitial?.load?.());
  }

  load(): unknown {
    return this.ptInterstitial ? this.tryLoad(this.ptInterstitial, this.getTimes()) : null;
  }

  private tryLoad(ad: HostAd, retries: number): unknown {
    log('ptInterstitial 加载插屏广告 ~~~~~~~~~');
    const loading = ad.load?.();
    if (!isPromise(loading)) {
      log('ptInterstitial load promise is null ~~~~~~~~~');
      this.excuteLoadSuccessCallFunc();
      return undefined;
    }
    loading.then(
      () => this.excuteLoadSuccessCallFunc(),
      error => {
        this.loadSucceed = false;
        log(`ptInterstitial load exception: ${error}`);
        if (retries > 0) this.tryLoad(ad, retries - 1);
        else this.excuteLoadFailCallFunc(error);
      },
    );
    return loading;
  }

  /** Nobody hears how this one ends. */
  showDr(): void {
    unheard(this.ptInterstitial?.show?.());
  }

  show(): unknown {
    if (!this.ptInterstitial) return null;
    log('show~~~~~~~~~~~~~');
    const showing = this.ptInterstitial.show?.();
    if (!isPromise(showing)) {
      this.excuteOpenSuccessCallFunc();
      return undefined;
    }
    log(`promise ${showing}`);
    showing.then(
      () => {
        log('rksdk promise show 成功');
        this.excuteOpenSuccessCallFunc();
      },
      error => {
        log(`rksdk promise 捕获到 show 发生错误: ${json(error)}`);
        this.isShowErrorFlag = true;
        this.excuteOpenFailCallFunc(error);
      },
    );
    return showing;
  }

  excuteCloseCallFunc(event?: unknown): void {
    log('rksdk 插屏关闭');
    this.sdk.data.plaqueInterval = this.sdk.tools.timeStamp();
    this.tell('onClose', event);
  }
  excuteOpenFailCallFunc(error?: unknown): void {
    log('rksdkIntertitial rksdk 插屏打开失败');
    this.tell('onOpenFail', error);
    this.destroy();
  }
  excuteOpenSuccessCallFunc(): void {
    log('rksdk 插屏打开成功');
    this.reportShowed('ad_plaque_showed', 'adPlaqueReportCache');
    this.tell('onOpenSuccess');
  }
  excuteLoadSuccessCallFunc(): void {
    this.loadSucceed = true;
    log('rksdkIntertitial rksdk 插屏加载成功');
    this.tell('onLoadSuccess');
  }
  excuteLoadFailCallFunc(error?: unknown): void {
    this.loadSucceed = false;
    log('rksdkIntertitial rksdk 插屏加载失败');
    this.tell('onLoadFail', error);
  }
}
