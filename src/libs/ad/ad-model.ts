/** What the player has seen of ads. The counters travel with the player's data; the pacing stays on the device. */
import { ModelBase } from '../core/model-base.ts';
import * as SqlUtil from '../utils/sql-util.ts';
import { getTime, isSameDay } from '../utils/time-util.ts';
import { AdConfig } from './ad-config.ts';

export const AdEvent = {
  UPDATE: 'AD_UPDATE',
  /** the argument of an interstitial request */
  SHOW_INTERSTITIAL_AD: 'AD_SHOW_INTERSTITIAL_AD',
  RV_START: 'AD_RV_START',
  RV_END: 'AD_RV_END',
  CHANGE_UN_OPERATION: 'AD_CHANGE_UN_OPERATION',
} as const;

/**
 * Loading is 0 and therefore falsy, so compare with === to tell it from a unit that has no state
 * yet.
 */
export const AdStatus = { LOAD_LOADING: 0, LOAD_SUCCESS: 1, LOAD_FAIL: 2 } as const;
export type AdStatus = (typeof AdStatus)[keyof typeof AdStatus];

type Counters = Record<string, number>;

const EVENT_TIMES_KEY = 'local_interstitial_event_times';
const NEXT_TIMES_KEY = 'local_interstitial_next_times';
const VIDEO_PREFIX = 'videoDP';
const VIEW_PREFIX = 'viewDP';
const REWARD_PREFIX = 'rv';

/**
 * The counters are saved flat among the other fields, and the prefix is what finds them again:
 * from {videoDPAdShow: 3, noAdTimes: 1} the prefix videoDP keeps {videoDPAdShow: 3}.
 */
const withPrefix = (record: object, prefix: string): Counters =>
  Object.fromEntries(Object.entries(record).filter(([name]) => name.startsWith(prefix)));

export class AdModel extends ModelBase {
  private static made: AdModel | undefined;
  static get instance(): AdModel {
    AdModel.made ??= new AdModel();
    return AdModel.made;
  }

  /** Reports each rewarded video to the game server. */
  reportShowAd = false;
  /** Milliseconds for which the game server wants no ads. */
  forbidAdTime = 0;

  private _noAdTimes = 0;
  private _timestamp = 0;
  private _clickTimes = 0;
  private _interstitialAdTimes = 0;
  private _nativeAdTimes = 0;
  private _rewardedVideoTimes = 0;
  private _rewardedVideoECpm = 0;
  private _rewardedVideoECpmMax = 0;
  private _rewardedVideoECpmMin = 0;

  private rewardedNames: string[] = [];
  private rewardCounters: Counters = {};
  private videoCounters: Counters = {};
  private viewCounters: Counters = {};
  private eventTimes: Counters = {};
  private nextTimes: Counters = {};

  /**
   * Restores two kinds of data: the counters out of the player's saved record, and the pacing maps
   * out of SqlUtil, which replace whatever was in memory.
   */
  override initData(saved: { rewardedVideoList?: string } & Record<string, unknown>): void {
    super.initData(saved);
    Object.assign(this.videoCounters, withPrefix(saved, VIDEO_PREFIX));
    Object.assign(this.viewCounters, withPrefix(saved, VIEW_PREFIX));
    Object.assign(this.rewardCounters, withPrefix(saved, REWARD_PREFIX));
    // An empty list is saved as an empty text, which split would turn into a list with one empty
    // name; the check prevents that.
    if (saved.rewardedVideoList) this.rewardedNames = saved.rewardedVideoList.split(',');
    this.eventTimes = SqlUtil.getUserData<Counters>(EVENT_TIMES_KEY, {}) ?? {};
    this.nextTimes = SqlUtil.getUserData<Counters>(NEXT_TIMES_KEY, {}) ?? {};
  }

  /**
   * The counter maps are spread beside the fixed fields, so a counter must not bear the name of
   * one of them, and it needs its prefix to be found again by initData. The names are joined with
   * commas, so a name that contains one comes back as two.
   */
  save(now = false): void {
    this.saveData(
      'ad',
      {
        noAdTimes: this._noAdTimes,
        timestamp: this._timestamp,
        clickTimes: this._clickTimes,
        interstitialAdTimes: this._interstitialAdTimes,
        nativeAdTimes: this._nativeAdTimes,
        rewardedVideoTimes: this._rewardedVideoTimes,
        rewardedVideoECpm: this._rewardedVideoECpm,
        rewardedVideoECpmMax: this._rewardedVideoECpmMax,
        rewardedVideoECpmMin: this._rewardedVideoECpmMin,
        rewardedVideoList: this.rewardedNames.join(','),
        ...this.videoCounters,
        ...this.viewCounters,
        ...this.rewardCounters,
      },
      now,
    );
  }

  /** Videos that failed to load today. */
  get noAdTimes(): number {
    // The count belongs to the day of the timestamp, and the first read on another day starts it
    // at 0. This matters for += 1, which reads before it writes: with 7 failures yesterday,
    // today's first failure reads 0 and stores 1.
    if (!isSameDay(getTime(), this._timestamp)) {
      this._timestamp = getTime();
      this._noAdTimes = 0;
    }
    return this._noAdTimes;
  }
  set noAdTimes(times: number) {
    this._noAdTimes = times;
    // Stamps the count with the current time, so that the next read on the same day does not reset
    // it.
    this._timestamp = getTime();
    this.save(true);
  }

  get clickTimes(): number {
    return this._clickTimes;
  }
  /**
   * Like the other setters here, this saves on each assignment, so += 1 is enough to count and
   * store.
   */
  set clickTimes(times: number) {
    this._clickTimes = times;
    this.save(true);
  }

  get interstitialAdTimes(): number {
    return this._interstitialAdTimes;
  }
  set interstitialAdTimes(times: number) {
    this._interstitialAdTimes = times;
    this.save(true);
  }

  get nativeAdTimes(): number {
    return this._nativeAdTimes;
  }
  set nativeAdTimes(times: number) {
    this._nativeAdTimes = times;
    this.save(true);
  }

  get rewardedVideoTimes(): number {
    return this._rewardedVideoTimes;
  }

  /** Counts a video watched to the end. A lowest value of 0 stands for none yet. */
  reportRewardedVideoAd(name: string, ecpm = 0): void {
    // Names without the reward prefix get no counter of their own, yet they still go into the
    // totals and the list below.
    if (name.startsWith(REWARD_PREFIX)) this.rewardCounters[name] = (this.rewardCounters[name] ?? 0) + 1;
    this._rewardedVideoTimes += 1;
    this._rewardedVideoECpm += ecpm;
    this._rewardedVideoECpmMax = Math.max(this._rewardedVideoECpmMax, ecpm);
    const lowest = this._rewardedVideoECpmMin;
    // For values of 30, 20 and 50 in turn, the lowest goes from 0 to 30, then to 20, and stays
    // there, while the sum reaches 100 and the highest 50.
    if (lowest === 0 || ecpm < lowest) this._rewardedVideoECpmMin = ecpm;
    // The list keeps the first names up to AdConfig.videoAdNum; later videos still raise the
    // counters.
    if (this.rewardedNames.length < AdConfig.videoAdNum) this.rewardedNames.push(name);
    this.save(true);
  }

  addVideoDPInfoByName(name: string, amount = 1): void {
    // The read puts a missing counter at 0 first, so the sum is a number even for a name that was
    // never counted.
    this.videoCounters[name] = this.getVideoDPInfoByName(name) + amount;
    this.save();
  }
  getVideoDPInfoByName(name: string): number {
    this.videoCounters[name] ??= 0;
    return this.videoCounters[name];
  }

  addViewDPInfoByName(name: string, amount = 1): void {
    this.viewCounters[name] = this.getViewDPInfoByName(name) + amount;
    this.save();
  }
  /**
   * Reading a name that has no counter creates one at 0, and the next save writes it along with
   * the others.
   */
  getViewDPInfoByName(name: string): number {
    this.viewCounters[name] ??= 0;
    return this.viewCounters[name];
  }

  /** How often the event has occurred. */
  getInterstitialEventTimes(event: string): number {
    return this.eventTimes[event] ?? 0;
  }
  /**
   * Returns the count with this event included. Without persist the new count stays in memory;
   * with it the whole map is written, including counts of other events that were raised without
   * it.
   */
  addInterstitialEventTimes(event: string, persist = false): number {
    this.eventTimes[event] = this.getInterstitialEventTimes(event) + 1;
    if (persist) SqlUtil.setUserData(EVENT_TIMES_KEY, this.eventTimes);
    return this.eventTimes[event];
  }

  /** The count of the event at which its next interstitial is due. */
  getInterstitialNextTimes(event: string): number | undefined {
    // Undefined for an event that has no target yet; the pacing then takes the first of the rule's
    // fixed counts, or draws one.
    return this.nextTimes[event];
  }
  setInterstitialNextTimes(event: string, times: number, persist = false): void {
    this.nextTimes[event] = times;
    if (persist) SqlUtil.setUserData(NEXT_TIMES_KEY, this.nextTimes);
  }
}
