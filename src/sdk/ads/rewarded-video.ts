import { type HostAd, isPromise, unheard } from '../host.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import { AdUnit, letGo } from './ad-unit.ts';
import type { AdOptions } from './options.ts';

/** A video whose end pays the player. Closed, it is spent. */
export class RewardedVideo extends AdUnit {
  ptRewardedVideo?: HostAd;
  /** What the unit was asked for with. */
  data?: AdOptions;
  errorObj?: unknown;
  /** It was shown, and the host has forgotten to tell of its end. */
  isSpent = false;
  protected override readonly tellsOnce = true;

  protected override get hostAd(): HostAd | undefined {
    return this.ptRewardedVideo;
  }

  ctor(ad?: HostAd): void {
    this.ptRewardedVideo = ad;
    this.initOnListener();
  }

  initOnListener(): void {
    this.loadSucceed = false;
    this.hear({
      onClose: closed => {
        // Some hosts close without a word: then the video ran to its end.
        const result = closed ?? { isEnded: true };
        log('ptRewardedVideo onClose');
        this.loadSucceed = false;
        this.excuteCloseCallFunc(result);
        this.sdk.rkCommonFunc.tjSendVideoShowEvent({ isEnded: result.isEnded });
        this.destroy();
        if (this.sdk.pt !== this.sdk.tt) this.load();
      },
      onError: error => {
        this.loadSucceed = false;
        this.tell('onError', error);
        this.giveUp(error);
      },
      onLoad: () => this.loaded(),
    });
  }

  protected loaded(): void {
    this.loadSucceed = true;
    this.errorObj = undefined;
    this.tell('onLoad');
  }

  getLoadErrorReTime(): number {
    return 5;
  }

  /** It could not be loaded or shown. */
  giveUp(error: unknown): void {
    this.errorObj = error;
    this.destroy();
  }

  /** Whether there was an ad of the host to let go. */
  destroy(): boolean {
    if (!this.ptRewardedVideo) return false;
    this.loadSucceed = false;
    this.offAll();
    letGo(this.ptRewardedVideo);
    this.ptRewardedVideo = undefined;
    return true;
  }

  /** Only one host waits to be asked; on the others a new unit loads by itself. */
  get waitsToBeAsked(): boolean {
    return this.sdk.pt === this.sdk.tt;
  }

  load(): unknown {
    if (!this.waitsToBeAsked) {
      this.sdk.adManager.loadRewardedVideoAd();
      return undefined;
    }
    if (this.isLoaded()) this.tell('onLoad');
    log('加载激励视频广告');
    const loading = this.ptRewardedVideo?.load?.();
    unheard(loading);
    return loading;
  }

  show(): unknown {
    if (!this.ptRewardedVideo) return null;
    log('show~~~~~~~~~~~~~');
    const showing = this.ptRewardedVideo.show?.();
    if (!isPromise(showing)) {
      if (this.isLoaded()) this.excuteOpenSuccessCallFunc();
      else if (this.sdk.pt !== this.sdk.mz) this.excuteOpenFailCallFunc(this.errorObj);
      return undefined;
    }
    log(`promise ${showing}`);
    showing.then(
      () => {
        log('rksdk ptRewardedVideo promise show 成功');
        this.excuteOpenSuccessCallFunc();
      },
      error => {
        log('rksdk ptRewardedVideo promise 捕获到 show 发生错误！');
        this.excuteOpenFailCallFunc(error);
      },
    );
    return showing;
  }

  excuteCloseCallFunc(result: { isEnded?: boolean }): void {
    const { data, tools } = this.sdk;
    data.plaqueInterval = data.videoInterval = tools.timeStamp();
    if (this.onCloseCallback) log(`rksdk 视频关闭 结果：${result.isEnded}`);
    this.tell('onClose', result);
  }
  excuteOpenFailCallFunc(error?: unknown): void {
    log(`rksdk 视频打开失败${json(error)}`);
    this.tell('onOpenFail', error);
  }
  excuteOpenSuccessCallFunc(): void {
    log('rksdk 视频打开成功');
    this.reportShowed('ad_video_showed', 'adVideoReportCache');
    this.tell('onOpenSuccess');
  }
}
