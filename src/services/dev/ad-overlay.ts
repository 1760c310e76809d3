/** Ads for the browser of a developer: they are drawn over the game and end as whoever sits before it decides. */
import { view } from '#engine/view';
import { createPageStage } from '#libs/devhost/page-stage';
import { vq } from '#libs/facade/vq';
import type { Ads } from '../browser-ads.ts';

const VIDEO = 'home_mfzs';
const BANNER = 'banner';

const stage = createPageStage(document.querySelector<HTMLCanvasElement>('#game')!);
/** Ads that lie on the screen, by position. */
const placed = new Map<string, ReturnType<typeof stage.place>>();
/** A video that fails to show leaves none for the next request. */
let videoIsReady = true;

/** Across the screen; both lengths are parts of its height. */
function place(position: string, kind: 'banner' | 'native', top: number, height: number): void {
  closeAd(position);
  const { windowWidth, windowHeight } = vq.getSystemInfoSync();
  const rect = { left: 0, top: top * windowHeight, width: windowWidth, height: height * windowHeight };
  const placard = stage.place(kind, rect);
  placard.show();
  placed.set(position, placard);
}

function closeAd(position: string): void {
  placed.get(position)?.hide();
  placed.delete(position);
}

export const adOverlay: Ads = {
  isAdReady() {
    const ready = videoIsReady;
    videoIsReady = true;
    return ready;
  },
  async openAd(position, listener) {
    if (position === BANNER) return place(position, 'banner', 0.92, 0.08);
    const isVideo = position === VIDEO;
    const outcome = await stage.play(isVideo ? 'rewarded' : 'interstitial', position);
    if (isVideo) videoIsReady = outcome !== 'failed';
    listener?.(outcome === 'watched', {});
  },
  openYsAd(position, _width, _height, _x, y) {
    const top = y / (view.frameHeight * view.devicePixels);
    place(position, 'native', top, 1 - top);
  },
  closeAd,
};
