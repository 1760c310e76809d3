/** Units of hosts that do not do as their kind does. */
import { isPromise } from '../host.ts';
import { log } from '../log.ts';
import { Interstitial } from './interstitial.ts';
import { NativeAd } from './native-ad.ts';
import { RewardedVideo } from './rewarded-video.ts';
import { sampleNativeAd } from './sample-native-ad.ts';

/** A load that failed is not tried again. */
export class OneTryInterstitial extends Interstitial {
  override getTimes(): number {
    return 0;
  }
}

/** The host loads its ad by itself, and tells when it is there. */
export class WaitingInterstitial extends Interstitial {
  override load(): void {}
  protected override loadAgain(): void {}
}

/** Made late, loaded by the host, and never let go. */
export class VivoInterstitial extends OneTryInterstitial {
  /** Makes the host's ad. */
  make?: () => void;

  override laterInit(): void {
    this.make?.();
  }
  override load(): void {
    log('load 在 vivo 上不生效');
  }
  protected override loadAgain(): void {}
  override destroy(): void {
    log('destroy 在 vivo 上不生效');
  }
}

/** The host reports a failed load to whoever asked for it, not by an event. */
export class VivoNativeAd extends NativeAd {
  override initOnListener(): void {
    log('NativeAdVo initOnListener');
    this.hear({
      onLoad: result => {
        log('NativeAdVo onLoad');
        this.loaded(result);
      },
    });
  }

  override load(): null {
    log('NativeAdVo load');
    const loading = this.ptNative?.load?.();
    if (isPromise(loading)) {
      loading.catch(error => {
        log('NativeAdVo load catch');
        this.lost();
        this.excuteLoadFailCallFunc(error);
      });
    }
    return null;
  }
}

/** Without a host there is a sample to lay out the game with. */
export class SampleNativeAd extends NativeAd {
  override loadSucceed = true;
  override loadData: unknown = sampleNativeAd();
}

export class QuickGameVideo extends RewardedVideo {
  override getLoadErrorReTime(): number {
    return 15;
  }
}

/** The host knows one video, and loads it anew by itself, but for one that has failed. */
export class VivoVideo extends QuickGameVideo {
  override get waitsToBeAsked(): boolean {
    return this.errorObj !== undefined;
  }

  /** One that it could not show is still there: then only the answer tells of it, no event. */
  override load(): unknown {
    const loading = super.load();
    if (isPromise(loading))
      loading.then(
        () => this.isLoaded() || this.loaded(),
        () => {},
      );
    return loading;
  }

  override destroy(): boolean {
    this.loadSucceed = false;
    log('destroy 在 vivo 上不生效, 重新创建视频单例，将会返回默认单例~');
    return false;
  }
}
