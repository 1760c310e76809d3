/*
 * Makes, loads and shows full-screen interstitials, with one host ad for each unit id. A request
 * first loads the ad, then shows it, and settles only when the host reports the close. That report
 * comes through a listener attached when the ad was made, so the request waits in a map under its
 * unit until the listener finds it. The showing flag spans the whole time and is put back on close
 * or on any failure. Asking for a slot whose ad does not exist yet makes the ad but refuses that
 * one request.
 */
import { clock } from '#engine/clock';
import type { FullScreenAd } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import { onCustomEvent } from '../utils/vq-util.ts';
import { adError, refusal } from './ad-error.ts';
import { AdModel } from './ad-model.ts';
import { inTestMode } from './test-mode.ts';
import { UnitAds } from './unit-ads.ts';

/** A text is the name alone. */
export type InterstitialRequest =
  | string
  | {
      /** For the statistics. */
      name: string;
      /** The slot. */
      adId?: number;
      /** For the host; the name when left out. */
      sceneId?: string;
    };

const report = (type: string, value: string, des: unknown): void => onCustomEvent({ module: '插屏', type, value, des });

export class Interstitials {
  /** From the request until the ad is closed or has failed. */
  isShowing = false;

  /**
   * Slots that share a unit share the ad, which is why the requests below are filed by unit and
   * not by slot.
   */
  private readonly units = new UnitAds<FullScreenAd>('interstitialAdUnitIds');
  /** The last request of each unit. */
  private readonly requests = new Map<string, { name: string; closed(): void }>();

  get slots(): number[] {
    return this.units.slots;
  }

  /**
   * The listeners are attached inside the callback, which runs just for a new ad; attached outside
   * it, they would pile up with each call and count one close several times.
   */
  get(slot?: number): FullScreenAd | null {
    return this.units.get(slot, adUnitId => {
      const ad = vq.createInterstitialAd({ adUnitId });
      ad?.onLoad(() => Logger.d('InterstitialAd onLoad'));
      ad?.onError(() => Logger.d('InterstitialAd onError'));
      ad?.onClose(() => this.closed(adUnitId));
      return ad;
    });
  }

  /**
   * The flag is lowered before the request is answered, so whoever waited can ask for another ad.
   * A close without a request is still counted, with an empty name.
   */
  private closed(unit: string): void {
    const request = this.requests.get(unit);
    const name = request?.name ?? '';
    AdModel.instance.interstitialAdTimes += 1;
    this.isShowing = false;
    report(name, '关闭', '');
    vq.onEvent('is_ad', { name });
    request?.closed();
  }

  /**
   * A failure is dropped here because play loads again and reports its own failure.
   */
  preload(slot?: number): void {
    this.units
      .known(slot)
      ?.load()
      .catch(() => {});
  }

  async has(slot?: number): Promise<unknown> {
    const ad = this.units.known(slot);
    if (ad) return ad.load();
    // Makes the ad for a later call; this one is refused all the same.
    this.get(slot);
    throw refusal('还未创建插屏');
  }

  /** Settles when the player has closed the ad. */
  async show(request: InterstitialRequest): Promise<true | void> {
    if (inTestMode()) return true;
    // Raised before loading, so that the pacing sees a request that is still on its way.
    this.isShowing = true;
    try {
      // The await is needed: with a bare return a rejection would pass by the catch, and the flag
      // would stay true.
      return await this.play(request);
    } catch (error) {
      this.isShowing = false;
      throw error;
    }
  }

  private async play(request: InterstitialRequest): Promise<void> {
    // The text 'shop' gives the name 'shop', the first slot and the scene id 'shop'.
    const { name, adId, sceneId = name } = typeof request === 'string' ? { name: request } : request;
    const ad = this.units.known(adId);
    if (!ad) {
      this.get(adId);
      throw refusal('还没有创建插屏');
    }
    // Filed before the ad is loaded and shown, so that the close listener finds the request
    // however soon the player closes the ad.
    const close = new Promise<void>(closed => this.requests.set(this.units.unitOf(adId), { name, closed }));
    const start = clock.uptime();
    const time = () => ({ time: clock.uptime() - start });
    await ad.load().catch(error => {
      report(name, '加载失败', time());
      throw adError(error, '插屏加载失败，请稍后再试');
    });
    report(name, '加载成功', time());
    await ad.show({ sceneId }).catch(error => {
      throw adError(error, '插屏展示失败，请稍后再试');
    });
    // The host's show may settle while the ad is still open, so the caller waits for the close as
    // well.
    return close;
  }
}
