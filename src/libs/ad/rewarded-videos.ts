/*
 * Makes, preloads and shows rewarded videos, and answers each request by whether the player
 * watched to the end. A request is filed under its unit, then the ad is loaded and shown; the
 * answer comes from the close listener, while failures to load or show reject it directly. The
 * showing flag emits an event each time it is set, so every way out of a request has to lower it.
 * After each close the next video is preloaded, and the state of that preload can decide whether a
 * later request is accepted. Ads carry the player's id from the moment they are made.
 */
import { clock } from '#engine/clock';
import { EventManager } from '../core/event-manager.ts';
import type { AdClosed, FullScreenAd } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import * as RLog from '../log/r-log.ts';
import { LoginModel } from '../model/login-model.ts';
import type { NetError } from '../net/game-server-client.ts';
import { OrvgameHttp } from '../net/orvgame-http.ts';
import { VQHttp } from '../net/vq-http.ts';
import { onCustomEvent } from '../utils/vq-util.ts';
import { AdConfig } from './ad-config.ts';
import { adError, refusal } from './ad-error.ts';
import { AdEvent, AdModel, AdStatus } from './ad-model.ts';
import { UnitAds } from './unit-ads.ts';

/** A text is the name alone. */
export type VideoRequest =
  | string
  | {
      /** For the statistics. */
      name: string;
      /** The slot. */
      adId?: number;
      /** For the host; the name when left out. */
      sceneId?: string;
      /** Under which the player's record counts the video; the scene id when left out. */
      reportName?: string;
    };

/**
 * Holds the two ends of the promise that show returned, so that the close listener can settle it
 * later.
 */
interface Pending {
  name: string;
  reportName: string;
  watched(reward: { ecpm: number }): void;
  failed(error: NetError): void;
}

/** By this code callers tell a player who left early from an ad that did not come. */
const LEFT_EARLY = -100;

const report = (name: string, value: string, des: unknown): void =>
  onCustomEvent({ module: '激励', type: name, value, des });
/**
 * Sent once a request has reached its outcome: watched, left early, failed to load or failed to
 * show. Refusals made before loading send nothing.
 */
const reportEnd = (name: string, res: string): void => vq.onEvent('rv_ad_status', { name, res });

export class RewardedVideos {
  userId = '';
  /** Off, nothing is loaded before it is asked for. */
  preloads = true;

  private readonly units = new UnitAds<FullScreenAd>('rewardedVideoAdUnitIds');
  /** How the last preload of each unit went. */
  private readonly states = new Map<string, AdStatus>();
  /** The last request of each unit; a newer one takes its place, and the older then gets no answer. */
  private readonly requests = new Map<string, Pending>();
  /**
   * Kept as well as passed on, because ads made later need it too; listen gives it to them.
   */
  private customData: Record<string, unknown> | null = null;
  private showing = false;
  /**
   * Raised when an ad has loaded for showing and lowered by the first click, so several clicks on
   * one video count as one.
   */
  private countsClick = false;

  get slots(): number[] {
    return this.units.slots;
  }

  get isShowing(): boolean {
    return this.showing;
  }
  /**
   * Emits on each assignment, even when the value stays the same, so listeners may hear RV_END
   * twice in a row.
   */
  set isShowing(showing: boolean) {
    this.showing = showing;
    EventManager.instance.emit(showing ? AdEvent.RV_START : AdEvent.RV_END);
  }

  /** Ads are made for one player; another needs others. */
  forget(): void {
    // The next get makes new ads with the userId of that moment, so set the new id before asking
    // for one.
    this.units.clear();
  }

  setCustomData(data: Record<string, unknown>): void {
    this.customData = data;
    for (const ad of this.units.all()) ad.setCustomData?.(data);
  }

  get(slot?: number): FullScreenAd | null {
    return this.units.get(slot, adUnitId => {
      const ad = vq.createRewardedVideoAd({ adUnitId, userId: this.userId });
      if (ad) this.listen(ad, adUnitId, slot);
      return ad;
    });
  }

  private listen(ad: FullScreenAd, unit: string, slot?: number): void {
    // An ad made after setCustomData was called would otherwise lack the data.
    if (this.customData) ad.setCustomData?.(this.customData);
    ad.onLoad(() => Logger.d('RewardedVideoAd onLoad'));
    ad.onError(({ errCode, errMsg }) => {
      Logger.d('RewardedVideoAd onError');
      RLog.error('激励错误,errCode=', errCode, 'errMsg=', errMsg);
    });
    ad.onClick?.(() => {
      if (!this.countsClick) return;
      this.countsClick = false;
      AdModel.instance.clickTimes += 1;
    });
    ad.onClose(result => {
      // The request is looked up at the close and not when the listener is attached, since one ad
      // serves many requests.
      const pending = this.requests.get(unit);
      // A close without a result counts as leaving early.
      if (result?.isEnded) this.watched(result, pending);
      else this.left(pending);
      // Comes after the request has been answered, and does nothing while preloading is turned
      // off.
      this.preload(slot);
    });
  }

  /**
   * RV_END goes out before the caller gets the reward. Without a pending request the video is
   * still counted and reported, but the game server is not told and nobody is answered.
   */
  private watched(result: AdClosed, pending?: Pending): void {
    const { name = '', reportName = '' } = pending ?? {};
    this.isShowing = false;
    // An ecpm of 0 or none is replaced by AdConfig.minECpm, so the same fallback reaches the
    // counters, the statistics and the caller.
    const ecpm = result.ecpm || AdConfig.minECpm;
    this.count(ecpm);
    const model = AdModel.instance;
    model.reportRewardedVideoAd(reportName, ecpm);
    report(name, '观看完成', { ecpm });
    // Read after the model has counted this video: with 4 watched before, num is 5.
    vq.onEvent('rv_ad', { name, num: model.rewardedVideoTimes });
    reportEnd(name, '观看完成');
    if (!pending) return;
    void OrvgameHttp.instance.checkVideoReport(true);
    pending.watched({ ecpm });
  }

  private left(pending?: Pending): void {
    const name = pending?.name ?? '';
    this.isShowing = false;
    report(name, '中途退出', '');
    reportEnd(name, '中途退出');
    if (!pending) return;
    // Not awaited, so the player's answer does not depend on how fast the server replies.
    void OrvgameHttp.instance.checkVideoReport(false);
    pending.failed(refusal('看完视频，才能获取奖励', LEFT_EARLY));
  }

  /** Counts the video for the player. */
  count(ecpm: number): void {
    LoginModel.instance.addAd({ ecpm });
  }

  preload(slot?: number, withStatistics = false): void {
    const unit = this.units.unitOf(slot);
    const ad = this.units.known(slot);
    // A unit that is already loading is left alone, so repeated calls start one load. The ad must
    // have been made by get before.
    if (!this.preloads || !ad || this.states.get(unit) === AdStatus.LOAD_LOADING) return;
    this.states.set(unit, AdStatus.LOAD_LOADING);
    const start = clock.uptime();
    // Builds the handler for one outcome; the time is taken when the handler runs, so it covers
    // the whole load. Both outcomes are given to then, so a failed load is recorded as a state and
    // not left unhandled.
    const ended = (state: AdStatus, status: string) => () => {
      this.states.set(unit, state);
      const value = String(clock.uptime() - start);
      if (withStatistics) onCustomEvent({ module: '统计', type: '激励预加载', value, des: { status } });
    };
    ad.load().then(ended(AdStatus.LOAD_SUCCESS, '加载成功'), ended(AdStatus.LOAD_FAIL, '加载失败'));
  }

  async has(slot?: number): Promise<unknown> {
    const ad = this.units.known(slot);
    if (ad) return ad.load();
    // As with interstitials, the ad is made for a later call and this one is refused.
    this.get(slot);
    throw refusal('没有创建激励');
  }

  /** Succeeds when the player has watched to the end. */
  async show(request: VideoRequest): Promise<{ ecpm: number }> {
    this.isShowing = true;
    // Testers get the reward on any channel without seeing an ad. The video is counted with an
    // ecpm of 0, and AdModel records nothing.
    if (LoginModel.instance.isTest) {
      this.isShowing = false;
      this.count(0);
      return { ecpm: 0 };
    }
    // The defaults build on each other: 'revive' serves as name, scene id and report name, while
    // {name: 'a', sceneId: 'b'} is recorded under 'b'.
    const {
      name,
      adId,
      sceneId = name,
      reportName = sceneId,
    } = typeof request === 'string' ? { name: request } : request;
    const unit = this.units.unitOf(adId);
    const ad = this.get(adId);
    if (!ad) return this.refuse('视频出了小差，请稍后再试');
    // With this load type the player never waits for a load to begin: unless the last preload
    // succeeded, one is asked for and the request is refused.
    if (AdConfig.loadType === 1 && this.states.get(unit) !== AdStatus.LOAD_SUCCESS) {
      this.preload(adId);
      return this.refuse('正在加载中,请稍等片刻');
    }
    return new Promise((watched, failed) => {
      // Filed before playing, since the close listener gives the answer; play itself can only
      // reject.
      this.requests.set(unit, { name, reportName, watched, failed });
      report(name, '开始加载', { preloadType: this.states.get(unit) });
      this.play(ad, name, sceneId).catch(failed);
    });
  }

  /**
   * Lowers the flag that show raised, which also emits RV_END to match the RV_START.
   */
  private refuse(errMsg: string): never {
    this.isShowing = false;
    throw refusal(errMsg);
  }

  private async play(ad: FullScreenAd, name: string, sceneId: string): Promise<void> {
    const start = clock.uptime();
    const time = () => clock.uptime() - start;
    await ad.load().catch(error => {
      // Reading the count first resets it on a new day, so this adds to today's failures.
      AdModel.instance.noAdTimes += 1;
      this.isShowing = false;
      report(name, '加载失败', { time: time(), reason: '加载失败' });
      reportEnd(name, '加载失败');
      throw adError(error, '视频加载失败，请稍后再试');
    });
    this.countsClick = true;
    report(name, '加载成功', { time: time() });
    const result = await ad.show({ sceneId }).catch(error => {
      this.isShowing = false;
      report(name, '显示失败', { time: time() });
      reportEnd(name, '显示失败');
      throw adError(error, '视频展示失败，请稍后再试');
    });
    // Reached when the host's show succeeds, which does not mean that the video was watched; the
    // reward still hangs on the close.
    if (AdModel.instance.reportShowAd) VQHttp.instance.reportShowAdInfo(result?.ecpm ?? 0);
  }
}
