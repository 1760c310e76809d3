/** What a page offers the game. */
import { settleOnce } from '../../core/settle.ts';
import type { Adapter, Vq } from '../types.ts';
import { defaultInterstitial, defaultRewardedVideo } from './ads.ts';
import { copyText } from './clipboard.ts';
import { deviceCode } from './device-code.ts';

export const createAdapter = (vq: Vq): Adapter => ({
  env: { USER_DATA_PATH: '' },
  login(options) {
    const { success, fail } = settleOnce(options);
    if (vq.testLoginCode) success({ code: vq.testLoginCode });
    else
      deviceCode().then(
        code => success({ code }),
        () => fail(),
      );
  },
  vibrateShort: () => void globalThis.navigator?.vibrate?.(15),
  vibrateLong: () => void globalThis.navigator?.vibrate?.(400),
  setClipboardData(options) {
    const { success, fail } = settleOnce(options);
    if (copyText(options.data)) success();
    else fail();
  },
  createInterstitialAd: defaultInterstitial,
  createRewardedVideoAd: defaultRewardedVideo,
});
