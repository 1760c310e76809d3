/** What ads take of the screen's lower edge, in units of the design: nothing to tap may lie there. */
import { system, view } from '#engine';
import { browserShowsAds } from './browser-ads.ts';

const BANNER = 160;

/** So many device pixels above the lower edge a feed ad begins: a third of the screen, and less of the sharper ones. */
export function feedAdHeight(): number {
  const { frameWidth, frameHeight, devicePixels, designWidth } = view;
  return Math.min(frameHeight * devicePixels, (frameHeight / frameWidth) * designWidth) / 3;
}

const hasAds = (): boolean => !system.isBrowser || browserShowsAds();

export const adRoom = {
  banner: (): number => (hasAds() ? BANNER : 0),
  /** The mini-game hosts have none. */
  feed: (): number => (hasAds() && !system.isHost ? feedAdHeight() / view.deviceRatio : 0),
};
