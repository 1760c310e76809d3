/** Ads for the browser of a developer: they cover the game, take their time, and can be refused. */
import type { AdListener } from '../ad/manager.ts';
import type { Ads } from '../browser-ads.ts';

const VIDEO = 'home_mfzs';
const BANNER = 'banner';
const VIDEO_SECONDS = 5;

const panel = `position:fixed; z-index:9999; display:flex; gap:12px; align-items:center; justify-content:center;
  font:16px sans-serif; color:#fff; background:#203040;`;
const places = {
  full: 'inset:0;flex-direction:column;',
  banner: 'left:0;right:0;bottom:0;height:60px;',
  feed: 'left:5%;right:5%;bottom:70px;height:180px;border-radius:12px;',
};

/** Ads on the screen, by position. */
const shown = new Map<string, HTMLElement>();
let nextVideoMissing = false;

function show(position: string, place: keyof typeof places, text: string): HTMLElement {
  close(position);
  const ad = document.createElement('div');
  ad.style.cssText = panel + places[place];
  ad.append(text);
  document.body.append(ad);
  shown.set(position, ad);
  return ad;
}

function close(position: string): void {
  shown.get(position)?.remove();
  shown.delete(position);
}

function addButton(ad: HTMLElement, text: string, press: () => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.textContent = text;
  button.onclick = press;
  ad.append(button);
  return button;
}

function showVideo(listener?: AdListener): void {
  const ad = show(VIDEO, 'full', '测试视频');
  const end = (watched: boolean): void => {
    close(VIDEO);
    listener?.(watched, {});
  };
  const reward = addButton(ad, `${VIDEO_SECONDS} 秒后可领取奖励`, () => end(true));
  reward.disabled = true;
  setTimeout(() => {
    reward.disabled = false;
    reward.textContent = '领取奖励';
  }, VIDEO_SECONDS * 1000);
  addButton(ad, '提前关闭', () => end(false));
  addButton(ad, '关闭，下一次没有广告', () => {
    nextVideoMissing = true;
    end(false);
  });
}

function showInterstitial(position: string, listener?: AdListener): void {
  const ad = show(position, 'full', `测试插屏 ${position}`);
  addButton(ad, '关闭', () => {
    close(position);
    listener?.(true, {});
  });
}

export const adOverlay: Ads = {
  isAdReady() {
    const ready = !nextVideoMissing;
    nextVideoMissing = false;
    return ready;
  },
  openAd(position, listener) {
    if (position === VIDEO) showVideo(listener);
    else if (position === BANNER) show(position, 'banner', '测试横幅');
    else showInterstitial(position, listener);
  },
  openYsAd(position) {
    show(position, 'feed', '测试信息流广告');
  },
  closeAd: close,
};
