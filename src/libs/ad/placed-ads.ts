/** Ads that lie on the screen where a node is; the node shows, hides and moves them. */
import type { BannerAd, ContentPage, ContentVideo, FrameRect, PlacedAd } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import { AdModel } from './ad-model.ts';
import { inTestMode } from './test-mode.ts';
import { UnitAds } from './unit-ads.ts';

/**
 * Gives a listener that adds 1 to one counter: 'AdShow' raises videoDPAdShow. The prefix must
 * remain videoDP, since AdModel.initData restores these counters by it.
 */
const videoCount = (name: string) => (): void => AdModel.instance.addVideoDPInfoByName(`videoDP${name}`);

/**
 * Clicks count 1 each, while an impression adds the number the host reports: a num of 3 raises the
 * counter by 3. Here too the prefix, viewDP, is what AdModel restores by.
 */
function countPage(page: ContentPage): ContentPage {
  const model = AdModel.instance;
  page.onAdClick(() => model.addViewDPInfoByName('viewDPAdClick'));
  page.onAdImpression(({ num }) => model.addViewDPInfoByName('viewDPAdImpression', num));
  page.onContentClick(() => model.addViewDPInfoByName('viewDPContent'));
  page.onContentImpression(({ num }) => model.addViewDPInfoByName('viewDPContentImpression', num));
  return page;
}

/**
 * Call this once for each new video; a second call would attach the listeners again and count
 * everything twice.
 */
function countVideo(video: ContentVideo): ContentVideo {
  video.onVideoPlay(videoCount('VideoPlay'));
  video.onVideoOver(videoCount('VideoOver'));
  video.onVideoCompletion(videoCount('VideoCompletion'));
  video.onClickAuthorName(videoCount('ClickAuthorName'));
  video.onClickAvatar(videoCount('ClickAvatar'));
  video.onClickLike(videoCount('ClickLike'));
  video.onClickComment(videoCount('ClickComment'));
  video.onAdShow(videoCount('AdShow'));
  video.onAdPlayStart(videoCount('AdPlayStart'));
  video.onAdPlayComplete(videoCount('AdPlayComplete'));
  video.onAdClicked(videoCount('AdClicked'));
  return video;
}

/**
 * Errors and changes of size are taken and dropped, so a banner that fails tells its caller
 * nothing.
 */
function silent(banner: BannerAd): BannerAd {
  banner.onError(() => {});
  banner.onResize(() => {});
  return banner;
}

/** The style counts only for an ad that is made now. */
export class PlacedAds {
  /**
   * Each kind has its own list of units and its own ads, so the same slot number in two kinds
   * means two unrelated ads.
   */
  private readonly banners = new UnitAds<BannerAd>('bannerAdUnitIds');
  private readonly natives = new UnitAds<PlacedAd>('nativeAdUnitIds');
  private readonly pages = new UnitAds<ContentPage>('viewDPUnitIds');
  private readonly videos = new UnitAds<ContentVideo>('videoDPUnitIds');

  /**
   * Callers must be ready for null, which comes both in test mode and when the host makes no
   * banner.
   */
  banner(slot: number, style: FrameRect): BannerAd | null {
    if (inTestMode()) return null;
    return this.banners.get(slot, adUnitId => {
      const banner = vq.createBannerAd({ adUnitId, style });
      // A null passes through without listeners; UnitAds then keeps nothing and asks the host
      // again at the next call.
      return banner && silent(banner);
    });
  }

  native(slot: number, style: FrameRect): PlacedAd | null {
    if (inTestMode()) return null;
    // Native ads get no listeners here, so nothing is counted for them at this point.
    return this.natives.get(slot, adUnitId => vq.createNativeAd({ adUnitId, style }));
  }

  /**
   * Unlike banners and native ads, content pages and videos are also made in test mode.
   */
  contentPage(slot: number, style: FrameRect): ContentPage | null {
    return this.pages.get(slot, adUnitId => {
      const page = vq.createViewDP({ adUnitId, style });
      return page && countPage(page);
    });
  }

  contentVideo(slot: number, style: FrameRect): ContentVideo | null {
    // The listeners go on inside the callback, so a video that is already known is returned as it
    // is and keeps its single set.
    return this.videos.get(slot, adUnitId => {
      const video = vq.createVideoDP({ adUnitId, style });
      return video && countVideo(video);
    });
  }
}
