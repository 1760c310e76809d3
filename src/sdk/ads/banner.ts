import { callSafely } from '#libs/core/settle';
import { type BannerSize, type Fields, type HostAd, isPromise, unheard } from '../host.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import type { TimerTask } from '../timer.ts';
import { type AdListener, AdUnit, letGo } from './ad-unit.ts';

const SHORTEST_LIFE_SECONDS = 10;

const notLoaded = { errCode: 5000, errMsg: '重试后,还是无法加载成功。' };

/** A strip over the game. All who wait for it to open hear of every opening. */
export class Banner extends AdUnit {
  ptBanner?: HostAd;
  /** What the host's banner is made from. */
  bannerData: Fields = {};
  /** Whether it is wanted on the screen. */
  isShowFlag = false;
  isShowErrorFlag = false;
  timerTask?: TimerTask;
  onResizeCallback?: (size: BannerSize) => void;
  private readonly openListeners = { fail: [] as AdListener[], success: [] as AdListener[] };

  protected override get hostAd(): HostAd | undefined {
    return this.ptBanner;
  }

  ctor(ad?: HostAd): void {
    this.ptBanner = ad;
    this.initOnListener();
  }

  /** Makes the host's banner, again and again where the SDK refreshes it. */
  createPtBanner(): void {}

  /** From now on another banner takes the place of this one whenever its time is up. */
  initAutoFlush(): void {
    const seconds = Math.max(Number(this.bannerData.adIntervals), SHORTEST_LIFE_SECONDS);
    this.bannerData.adIntervals = seconds;
    const flush = () => {
      letGo(this.ptBanner);
      this.createPtBanner();
    };
    this.timerTask = this.sdk.timer.restart('bannerAutoFlush', seconds, flush, true);
  }

  initOnListener(): void {
    this.isShowFlag = true;
    this.loadSucceed = false;
    this.hear({
      onError: error => {
        if (this.isShowErrorFlag) return;
        this.loadSucceed = false;
        this.tell('onError', error);
        this.excuteOpenFailCallFunc(notLoaded);
      },
      onLoad: () => {
        this.loadSucceed = true;
        this.tell('onLoad');
        const { pt, vo, qg } = this.sdk;
        if (pt !== vo && pt !== qg) this.show();
      },
      onResize: size => callSafely(this.onResizeCallback, size),
    });
  }

  destroy(): void {
    this.sdk.timer.removeTaskByTarget('bannerAutoFlush');
    if (!this.ptBanner) return;
    this.offAll();
    this.offResize();
    letGo(this.ptBanner);
    this.ptBanner = undefined;
  }

  hide(): void {
    if (!this.ptBanner) return;
    this.isShowFlag = false;
    this.ptBanner.hide?.();
    this.timerTask?.pause();
  }

  showDr(): void {
    if (!this.ptBanner) return;
    this.isShowFlag = true;
    unheard(this.ptBanner.show?.());
    this.timerTask?.resume();
  }

  show(): unknown {
    if (!this.isShowFlag) return undefined;
    if (!this.ptBanner) return null;
    log('show~~~~~~~~~~~~~');
    const showing = this.ptBanner.show?.();
    if (!isPromise(showing)) {
      this.excuteOpenSuccessCallFunc();
      this.isShowErrorFlag = true;
      return undefined;
    }
    log(`promise ${showing}`);
    showing.then(
      () => {
        log('rksdk promise show 成功');
        this.excuteOpenSuccessCallFunc();
      },
      error => {
        log(`rksdk promise 捕获到 show 发生错误！${json(error)}`);
        this.isShowErrorFlag = true;
        this.excuteOpenFailCallFunc(error);
      },
    );
    return showing;
  }

  onResize(listener: (size: BannerSize) => void): void {
    this.onResizeCallback = listener;
  }
  offResize(): void {
    this.onResizeCallback = undefined;
  }

  override onOpenFail(listener: AdListener): void {
    this.openListeners.fail.push(listener);
  }
  override onOpenSuccess(listener: AdListener): void {
    this.openListeners.success.push(listener);
  }

  excuteOpenFailCallFunc(error?: unknown): void {
    log('rksdk banner打开失败');
    for (const listener of this.openListeners.fail) callSafely(listener, error);
  }
  excuteOpenSuccessCallFunc(): void {
    log('rksdk banner打开成功');
    this.reportShowed('ad_banner_showed', 'adBannerReportCache');
    for (const listener of this.openListeners.success) callSafely(listener);
  }
}
