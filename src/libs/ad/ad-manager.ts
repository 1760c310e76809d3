/** The framework's own ads, over the objects that the host makes. Every failure is {errCode, errMsg}. */
import { callSafely } from '../core/settle.ts';
import type { BannerAd, ContentPage, ContentVideo, FrameRect, FullScreenAd, PlacedAd } from '../facade/types.ts';
import { InterstitialPacing } from './interstitial-pacing.ts';
import { type InterstitialRequest, Interstitials } from './interstitials.ts';
import { PlacedAds } from './placed-ads.ts';
import { RewardedVideos, type VideoRequest } from './rewarded-videos.ts';

/**
 * Paced interstitials have no caller waiting for them, so their refusals end here instead of as
 * unhandled rejections. By then Interstitials.show has already put its showing flag back.
 */
const ignore = (): void => {};

/**
 * Callers reach the ads through this one object, which hands the work to four helpers. The pacing
 * gets two callbacks instead of the helpers themselves, so it decides when an ad comes but not how
 * it is made.
 */
export class AdManager {
  private static made: AdManager | undefined;
  static get instance(): AdManager {
    AdManager.made ??= new AdManager();
    return AdManager.made;
  }

  private readonly placed = new PlacedAds();
  private readonly interstitials = new Interstitials();
  private readonly videos = new RewardedVideos();
  private readonly pacing = new InterstitialPacing({
    // Either kind blocks the other: a paced interstitial must not open over a rewarded video, nor
    // over an interstitial that is still loading.
    isBusy: () => this.videos.isShowing || this.interstitials.isShowing,
    show: request => void this.interstitials.show(request).catch(ignore),
  });

  /** After each login. Makes the player's full-screen ads and starts to load them. */
  init(userId: string | number | undefined): void {
    const { videos, interstitials } = this;
    const id = String(userId ?? '');
    // Rewarded videos are made with the player's id, so a change of player drops them before the
    // new id is set and the loop below makes new ones. Ids are compared as text: 42 and '42' are
    // the same player, whose ads are kept.
    if (id !== videos.userId) videos.forget();
    videos.userId = id;
    videos.preloads = true;
    for (const slot of interstitials.slots) {
      // The ad has to be made first, because preload works on known ads and does nothing for a
      // slot without one.
      interstitials.get(slot);
      interstitials.preload(slot);
    }
    for (const slot of videos.slots) {
      videos.get(slot);
      videos.preload(slot, true);
    }
  }

  get userId(): string {
    return this.videos.userId;
  }

  /** Whether ads load before they are asked for. */
  get preloadAd(): boolean {
    // The flag lives in the rewarded videos but governs both kinds: preloadInterstitialAd checks
    // it here, and RewardedVideos.preload checks it for itself.
    return this.videos.preloads;
  }
  set preloadAd(preloads: boolean) {
    this.videos.preloads = preloads;
  }

  // ---- interstitials by themselves

  enterGame(): void {
    callSafely(() => this.pacing.enterGame());
  }
  skipReward(): void {
    this.checkInterstitial('SkipReward');
  }
  /** Pages and popups ask as they open, and do so whatever is wrong with the strategy. */
  checkInterstitial(event: string): void {
    callSafely(() => this.pacing.onEvent(event));
  }
  /**
   * Any touch starts the count of idle seconds again, but an interstitial can follow only when the
   * finger is lifted.
   */
  checkOperation(touchEnded = false): void {
    this.pacing.onTouch(touchEnded);
  }
  checkUnOperation(): void {
    this.pacing.onSecond();
  }

  // ---- ads that lie on the screen

  getBannerAd(slot: number, style: FrameRect): BannerAd | null {
    return this.placed.banner(slot, style);
  }
  getNativeAd(slot: number, style: FrameRect): PlacedAd | null {
    return this.placed.native(slot, style);
  }
  getViewDPAd(slot: number, style: FrameRect): ContentPage | null {
    return this.placed.contentPage(slot, style);
  }
  getVideoDPAd(slot: number, style: FrameRect): ContentVideo | null {
    return this.placed.contentVideo(slot, style);
  }

  // ---- interstitials on request

  createInterstitialAd(slot?: number): FullScreenAd | null {
    return this.interstitials.get(slot);
  }
  preloadInterstitialAd(slot?: number): void {
    if (this.preloadAd) this.interstitials.preload(slot);
  }
  hasInterstitialAd(slot?: number): Promise<unknown> {
    return this.interstitials.has(slot);
  }
  /**
   * Gives true at once in test mode, and otherwise nothing, once the ad has been closed.
   */
  showInterstitialAd(request: InterstitialRequest): Promise<true | void> {
    return this.interstitials.show(request);
  }

  // ---- rewarded videos

  get isRewardedVideoAdShowing(): boolean {
    return this.videos.isShowing;
  }
  set isRewardedVideoAdShowing(showing: boolean) {
    // Setting this also emits RV_START or RV_END and holds back paced interstitials while it is
    // true.
    this.videos.isShowing = showing;
  }
  setCustomData(data: Record<string, unknown>): void {
    this.videos.setCustomData(data);
  }
  createRewardedVideoAd(slot?: number): FullScreenAd | null {
    return this.videos.get(slot);
  }
  preloadRewardedVideoAd(slot?: number, withStatistics?: boolean): void {
    this.videos.preload(slot, withStatistics);
  }
  hasRewardedVideoAd(slot?: number): Promise<unknown> {
    return this.videos.has(slot);
  }
  showRewardedVideoAd(request: VideoRequest): Promise<{ ecpm: number }> {
    return this.videos.show(request);
  }
  /**
   * Adds to the login model's count alone; the counters and the list of names in AdModel stay as
   * they are.
   */
  addRewardedVideoAd(ecpm: number): void {
    this.videos.count(ecpm);
  }
}
