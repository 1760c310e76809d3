import { clock } from '#engine/clock';
import { system } from '#engine/system';
import { callSafely } from '../../core/settle.ts';
import type { AdClosed, FullScreenAd } from '../types.ts';

const noAd = (): Promise<never> => new Promise((_, reject) => clock.setTimeout(reject));

/** What stands in for an ad where no shell supplies any: in a browser it plays its part, elsewhere it never shows. */
function defaultAd(present: (close: (result: AdClosed) => void) => void): FullScreenAd {
  const closeListeners: ((result: AdClosed) => void)[] = [];
  const close = (result: AdClosed) => {
    for (const listener of closeListeners) callSafely(listener, result);
  };
  return {
    load: () => Promise.resolve(),
    async show() {
      if (!system.isBrowser) return noAd();
      present(close);
    },
    onClose: listener => void closeListeners.push(listener),
    onLoad() {},
    onError() {},
    onClick() {},
    setCustomData() {},
  };
}

export const defaultInterstitial = (): FullScreenAd =>
  defaultAd(close => void clock.setTimeout(() => close({ isEnded: true }), 0.2));

/** The close listeners run before anything that waits for `show`. */
export const defaultRewardedVideo = (): FullScreenAd => ({
  ...defaultAd(close => close({ isEnded: confirm('广告是否成功'), ecpm: 0 })),
  load: () => (system.isBrowser ? Promise.resolve() : noAd()),
});
