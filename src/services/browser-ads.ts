import type { ADManager } from './ad/manager.ts';

/** What the game asks of ads. */
export type Ads = Pick<ADManager, 'isAdReady' | 'openAd' | 'openYsAd' | 'closeAd'>;

/** In a browser every ad is ready and counts as watched at once. */
let ads: Ads = {
  isAdReady: () => true,
  openAd: (_position, listener) => listener?.(true, {}),
  openYsAd: () => {},
  closeAd: () => {},
};

export const browserAds = (): Ads => ads;

let areShown = false;
export const browserShowsAds = (): boolean => areShown;

/** From here on they are shown, and must be watched, closed or missed. */
export function showBrowserAds(shown: Ads): void {
  ads = shown;
  areShown = true;
}
