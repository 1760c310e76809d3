/** Ads for development: they take their time to load, and whoever sits before the screen decides how they end. */
import { clock } from '#engine/clock';
import { callSafely } from '../core/settle.ts';
import type { AdClosed, BannerAd, FrameRect, FullScreenAd, HostError, VqFunctions } from '../facade/types.ts';

export type Outcome = 'watched' | 'closed' | 'failed';

export interface Placard {
  move(place: FrameRect): void;
  show(): void;
  hide(): void;
}

/** Where the ads appear. */
export interface AdStage {
  /** Covers the screen until the outcome is chosen. */
  play(kind: 'interstitial' | 'rewarded' | 'payment', name: string): Promise<Outcome>;
  /** Something hidden that can be shown at a place, measured in the host's window. */
  place(kind: 'banner' | 'native', place: FrameRect): Placard;
}

const LOADING_TIME = 800;
const ECPM = 30;
const noAd: HostError = { errCode: 1004, errMsg: '没有合适的广告' };

class DevFullScreenAd implements FullScreenAd {
  private readonly loadListeners: (() => void)[] = [];
  private readonly errorListeners: ((error: HostError) => void)[] = [];
  private readonly closeListeners: ((result: AdClosed) => void)[] = [];

  constructor(private readonly play: () => Promise<Outcome>) {}

  async load(): Promise<void> {
    await clock.wait(LOADING_TIME);
    for (const listener of this.loadListeners) callSafely(listener);
  }

  /** Settles when the ad is over: rejected when it failed, else after the close listeners ran. */
  async show(): Promise<{ ecpm: number }> {
    const outcome = await this.play();
    if (outcome === 'failed') {
      for (const listener of this.errorListeners) callSafely(listener, noAd);
      throw noAd;
    }
    const result = { isEnded: outcome === 'watched', ecpm: ECPM };
    for (const listener of this.closeListeners) callSafely(listener, result);
    return { ecpm: ECPM };
  }

  onLoad(listener: () => void): void {
    this.loadListeners.push(listener);
  }
  onError(listener: (error: HostError) => void): void {
    this.errorListeners.push(listener);
  }
  onClose(listener: (result: AdClosed) => void): void {
    this.closeListeners.push(listener);
  }
}

/** Callers move the ad by writing `top` and `left` of its style. */
function placedAd(stage: AdStage, kind: 'banner' | 'native', place: FrameRect): BannerAd {
  const placard = stage.place(kind, place);
  const style = new Proxy(
    { ...place },
    {
      set(rect, side, value) {
        Object.assign(rect, { [side]: value });
        placard.move(rect);
        return true;
      },
    },
  );
  return { style, show: () => placard.show(), hide: () => placard.hide(), onError() {}, onResize() {} };
}

type AdFactories = Pick<
  VqFunctions,
  'createBannerAd' | 'createNativeAd' | 'createInterstitialAd' | 'createRewardedVideoAd'
>;

export const createDevAds = (stage: AdStage): AdFactories => ({
  createBannerAd: ({ style }) => placedAd(stage, 'banner', style),
  createNativeAd: ({ style }) => placedAd(stage, 'native', style),
  createInterstitialAd: ({ adUnitId }) => new DevFullScreenAd(() => stage.play('interstitial', adUnitId)),
  createRewardedVideoAd: ({ adUnitId }) => new DevFullScreenAd(() => stage.play('rewarded', adUnitId)),
});
