import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { startOn } from '../testing/start.ts';
import type { AdConfig } from './ad-config.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Three ads under one strategy. */
async function adsOf(name: string, rates: number[], draws: number[] = []) {
  const { sdk, publisher } = await startOn('wx', { isStarted: false, random: () => (draws.shift() ?? 1) - 0.05 });
  const codes = ['five', 'nine', 'seven'];
  publisher.adConfig = {
    code: 200,
    adSource: codes.map((code, sid) => ({ sid, code, ecpm: [5, 9, 7][sid] })),
    strategys: [{ name, sids: [0, 'gone', 1, 2], rates }],
  };
  sdk.initByPt('app', 'wx');
  await vi.advanceTimersByTimeAsync(1000);
  return sdk.data;
}

it('the best paid ad comes first where the strategy says so, and banners go through them all', async () => {
  const video = await adsOf('video_waterfall', []);
  expect([video.getPtRewardedVideoAdId(), video.getPtRewardedVideoAdId()]).toEqual(['nine', 'nine']);
  expect([video.getPtInterstitialAdId(), video.getPtBannerAdId()]).toEqual(['', '']);
  const banner = await adsOf('banner_waterfall', []);
  expect([1, 2, 3, 4].map(() => banner.getPtBannerAdId())).toEqual(['nine', 'seven', 'five', 'nine']);
});

it('weights count in steps of ten percent', async () => {
  const draws = [0.1, 0.2, 0.3, 0.6, 0.7, 1];
  const plaque = await adsOf('plaque_rate', [25, 35], draws);
  expect([1, 2, 3, 4, 5, 6].map(() => plaque.getPtInterstitialAdId())).toEqual([
    'five',
    'five',
    'nine',
    'nine',
    'five',
    'five',
  ]);
});

it('a banner that was drawn takes its weight along', async () => {
  const banner = await adsOf('banner_rate', [50, 30, 20], [0.6, 0.6]);
  expect([1, 2, 3].map(() => banner.getPtBannerAdId())).toEqual(['nine', 'seven', 'five']);
  expect(banner.bannerConfig).toMatchObject({ placements: [], rates: [] });
});

it('the last good configuration serves a start without a connection', async () => {
  const store = new MemoryStore();
  await startOn('wx', { store });
  const send = () => Promise.reject(new Error('offline'));
  const idOf = async (preset?: AdConfig, kept = store) => {
    const { sdk } = await startOn('wx', { store: kept, send, isStarted: false });
    sdk.data.adConfig = preset && JSON.stringify(preset);
    sdk.initByPt('app', 'wx');
    await vi.advanceTimersByTimeAsync(1000);
    return sdk.data.getPtRewardedVideoAdId();
  };
  const preset = { adSource: [{ sid: 1, code: 'preset' }], strategys: [{ name: 'video', sids: [1] }] };
  expect([await idOf(preset), await idOf(preset, new MemoryStore()), await idOf(undefined, new MemoryStore())]).toEqual(
    ['unit-video', 'preset', ''],
  );
});

it('a configuration of the wrong shape leaves the game without ads, not without a start', async () => {
  for (const junk of [
    { strategys: 'x' },
    { strategys: [null, { name: 3, sids: 7 }, { name: 'video_rate', rates: {} }] },
  ]) {
    const { sdk, publisher } = await startOn('qg', { isStarted: false });
    publisher.adConfig = { code: 200, adPositions: [{ name: 'home_mfzs' }], ...junk } as unknown as AdConfig;
    sdk.initByPt('app', 'qg');
    await vi.advanceTimersByTimeAsync(61_000);
    expect([sdk.data.getPtRewardedVideoAdId(), sdk.adManager.openAd('home_mfzs')]).toEqual(['', false]);
    // The window of the host's first minute only ends when its ads were started.
    expect(sdk.qg.isAdLimitEnd).toBe(false);
  }
});
