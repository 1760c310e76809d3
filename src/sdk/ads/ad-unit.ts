import { callSafely } from '#libs/core/settle';
import type { BannerSize, HostAd } from '../host.ts';
import type { Rksdk } from '../rksdk.ts';

export type AdListener = (result?: unknown) => void;
type AdEvent = 'onClose' | 'onError' | 'onLoad' | 'onOpenFail' | 'onOpenSuccess' | 'onLoadFail' | 'onLoadSuccess';

/** What the host's ad tells. */
interface AdEvents {
  onClose?(result?: { isEnded?: boolean }): void;
  onError?(error: unknown): void;
  onLoad?(result?: unknown): void;
  onResize?(size: BannerSize): void;
}

/** Whether the host can clear up behind its ad is no concern of who has watched it. */
export const letGo = (ad: HostAd | undefined): void => callSafely(() => ad?.destroy?.());

/**
 * An ad of the host, with the few who want to hear of it. A class of a host makes the host's ad in its `ctor` step,
 * which runs when the unit's fields stand.
 */
export abstract class AdUnit {
  loadSucceed?: boolean;
  onCloseCallback?: AdListener;
  onErrorCallback?: AdListener;
  onLoadCallback?: AdListener;
  onOpenFailCallback?: AdListener;
  onOpenSuccessCallback?: AdListener;
  onLoadFailCallback?: AdListener;
  onLoadSuccessCallback?: AdListener;
  /** Whether a listener goes once it has been called. */
  protected readonly tellsOnce: boolean = false;

  constructor(protected readonly sdk: Rksdk) {}

  protected abstract get hostAd(): HostAd | undefined;

  /** Until the unit lets its ad go: some hosts hand out the same one again, and then it speaks to the next unit. */
  protected hear(events: AdEvents): void {
    const ad = this.hostAd;
    for (const [event, listener] of Object.entries(events) as [keyof AdEvents, (told: unknown) => void][])
      ad?.[event]?.((told: unknown) => {
        if (this.hostAd === ad) listener(told);
      });
  }

  isLoaded(): boolean {
    return this.loadSucceed === true;
  }

  onClose(listener?: AdListener): void {
    this.onCloseCallback = listener;
  }
  offClose(): void {
    this.onCloseCallback = undefined;
  }
  onError(listener?: AdListener): void {
    this.onErrorCallback = listener;
  }
  offError(): void {
    this.onErrorCallback = undefined;
  }
  onLoad(listener?: AdListener): void {
    this.onLoadCallback = listener;
  }
  offLoad(): void {
    this.onLoadCallback = undefined;
  }
  onOpenFail(listener?: AdListener): void {
    this.onOpenFailCallback = listener;
  }
  onOpenSuccess(listener?: AdListener): void {
    this.onOpenSuccessCallback = listener;
  }
  onLoadFail(listener?: AdListener): void {
    this.onLoadFailCallback = listener;
  }
  onLoadSuccess(listener?: AdListener): void {
    this.onLoadSuccessCallback = listener;
  }

  protected offAll(): void {
    this.offClose();
    this.offError();
    this.offLoad();
  }

  /** The listener is taken out before it is called, so that it may set the next one. */
  protected tell(event: AdEvent, ...result: [unknown?]): void {
    const listener = this[`${event}Callback`];
    if (this.tellsOnce) this[`${event}Callback`] = undefined;
    callSafely(listener, ...result);
  }

  /** Reports a show, with what the scheduler knew about the ad. */
  protected reportShowed(event: string, cache: 'adVideoReportCache' | 'adPlaqueReportCache' | 'adBannerReportCache') {
    const { data, rkCommonFunc } = this.sdk;
    rkCommonFunc.tjSendCustomEvent(event, data[cache]);
    data[cache] = null;
  }
}
