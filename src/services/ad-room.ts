/** What ads take of the screen's lower edge, in units of the design: nothing to tap may lie there. */
import { system, view } from '#engine';
import { Events } from '#engine/events';
import { askSafely } from '#libs/core/settle';
import { browserShowsAds } from './browser-ads.ts';

/** In the native apps, and wherever nobody knows. */
const BANNER = 160;

/** The hosts make their banners in their own sizes: some lie as high as a fifth of a short phone. */
function bannerHeight(): number {
  const reach = system.isHost ? askSafely(() => rksdk.ad.bannerReach(), undefined) : undefined;
  return reach ? reach * view.visibleHeight : BANNER;
}

/** So many device pixels above the lower edge a feed ad begins: a third of the screen, and less of the sharper ones. */
export function feedAdHeight(): number {
  const { frameWidth, frameHeight, devicePixels, designWidth } = view;
  return Math.min(frameHeight * devicePixels, (frameHeight / frameWidth) * designWidth) / 3;
}

const hasAds = (): boolean => !system.isBrowser || browserShowsAds();

export const adRoom = {
  banner: (): number => (hasAds() ? bannerHeight() : 0),
  /** The mini-game hosts have none. */
  feed: (): number => (hasAds() && !system.isHost ? feedAdHeight() / view.deviceRatio : 0),
};

/** "change" when a host's banner has turned out higher or lower. */
export const adRoomEvents = new Events();
