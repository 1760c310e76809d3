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

// A development page opened with "?ads" draws ads that must be watched, closed or missed.
if (import.meta.env?.DEV && new URLSearchParams(globalThis.location?.search).has('ads')) {
  import('./dev/ad-overlay.ts').then(overlay => {
    ads = overlay.adOverlay;
    areShown = true;
  });
}
