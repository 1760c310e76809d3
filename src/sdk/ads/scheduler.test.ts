import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setErrorReporter } from '#engine/events';
import type { HostKey } from '../hosts/keys.ts';
import type { AdHabits, Ending } from '../testing/fake-ad.ts';
import { Publisher, sampleAdConfig } from '../testing/publisher.ts';
import { APP_KEY, startOn } from '../testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

const hostsWithAds: HostKey[] = ['wx', 'tt', 'qq', 'qg', 'vo', 'mz', 'bd'];
const results: Record<Ending, number> = { watched: 0, closed: 1, failed: 2 };
const VIDEO = 'home_mfzs';

describe('a rewarded video', () => {
  it.each(hostsWithAds)('pays on %s who watches it to the end, time and again', async key => {
    let ending: Ending = 'watched';
    const { sdk, run, adResults } = await startOn(key, { ads: { play: async () => ending } });
    for (ending of ['watched', 'closed', 'watched', 'failed', 'watched'] as const) {
      const before = adResults().length;
      expect(sdk.adManager.openAd(VIDEO)).toBe(true);
      await run(40);
      expect(adResults().slice(before)).toEqual([
        expect.objectContaining({ adName: VIDEO, adResult: results[ending] }),
      ]);
    }
  });

  it.each(hostsWithAds)('on %s comes whichever unit is drawn', async key => {
    const publisher = new Publisher(APP_KEY);
    publisher.adConfig = {
      ...sampleAdConfig,
      adSource: ['one', 'other'].map((code, sid) => ({ sid, code, ecpm: 1, type: 'video' })),
      strategys: [{ name: 'video_rate', sids: [0, 1], rates: [50, 50] }],
      adPositions: [{ name: VIDEO, strategy: 'video_rate' }],
    };
    let draw = 0.1;
    const { sdk, run, adResults } = await startOn(key, { publisher, random: () => draw });
    for (draw of [0.9, 0.1, 0.1, 0.9]) {
      sdk.adManager.openAd(VIDEO);
      await run(5);
    }
    expect(adResults().map(({ adResult }) => adResult)).toEqual([0, 0, 0, 0]);
  });

  const habits: [string, Partial<AdHabits>][] = [
    ['cannot load', { load: 'fails' }],
    ['says nothing of its load', { load: 'silent' }],
    ['refuses to show', { show: 'rejects' }],
    ['gives no promises', { promises: false }],
    ['gives no promises and cannot load', { promises: false, load: 'fails' }],
    ['gives no promises and refuses to show', { promises: false, show: 'rejects' }],
    ['loads alone', { loadsAlone: true }],
    ['takes long', { loadTime: 60_000 }],
  ];
  it.each(habits)('is answered once wherever the host %s', async (_what, ads) => {
    for (const position of [VIDEO, 'pause']) {
      for (const key of hostsWithAds) {
        const { sdk, run, adResults } = await startOn(key, { ads });
        const hasAd = key !== 'bd' || position === VIDEO;
        for (const round of [1, 2, 3]) {
          const isAccepted = sdk.adManager.openAd(position);
          await run(90);
          expect([key, position, isAccepted, adResults().length]).toEqual([key, position, hasAd, hasAd ? round : 0]);
        }
      }
    }
  });

  it('is answered once when the host reports everything twice', async () => {
    let end: (ending: Ending) => void = () => {};
    const play = () => new Promise<Ending>(resolve => (end = resolve));
    const { sdk, host, run, adResults } = await startOn('wx', { ads: { play } });
    sdk.adManager.openAd(VIDEO);
    await run(1);
    const ad = host.ads.at(-1)!;
    ad.emit('load');
    end('watched');
    await run(1);
    ad.emit('close', { isEnded: false });
    ad.emit('error', {});
    expect(ad.shows).toBe(1);
    expect(adResults().map(({ adResult }) => adResult)).toEqual([0]);
  });

  it('counts as watched when the host closes it without a word', async () => {
    const { sdk, host, run, adResults } = await startOn('wx', { ads: { play: () => new Promise(() => {}) } });
    sdk.adManager.openAd(VIDEO);
    await run(1);
    host.ads.at(-1)!.emit('close');
    expect(adResults()[0].adResult).toBe(0);
  });

  it.each(hostsWithAds)('pays on %s though the host fails to clear up behind it', async key => {
    const report = setErrorReporter(() => {});
    const { sdk, host, run, adResults } = await startOn(key, { ads: { loadTime: 1000 } });
    sdk.adManager.openAd(VIDEO);
    host.ads.at(-1)!.destroy = () => {
      throw new Error('host');
    };
    await run(5);
    expect(adResults().map(({ adResult }) => adResult)).toEqual([0]);
    setErrorReporter(report);
  });

  it.each(hostsWithAds)('can be had again on %s after one whose end was never reported', async key => {
    let play: AdHabits['play'] = () => new Promise(() => {});
    const { sdk, run, adResults } = await startOn(key, { ads: { play: (...ad) => play(...ad) } });
    sdk.adManager.openAd(VIDEO);
    await run(15);
    play = async () => 'watched';
    expect(sdk.adManager.openAd(VIDEO)).toBe(true);
    await run(5);
    expect(adResults().map(({ adResult }) => adResult)).toEqual([0]);
  });

  it.each([{ load: 'fails' }, { load: 'silent' }, { show: 'rejects' }] as const)(
    'can be had after %j, where the host knows only one',
    async first => {
      const { sdk, host, run, adResults } = await startOn('vo', { ads: first });
      for (const habits of [first, { load: 'loads', show: 'opens' }] as const) {
        for (const ad of host.ads) Object.assign(ad.habits, habits);
        sdk.adManager.openAd(VIDEO);
        await run(90);
      }
      expect(adResults().map(({ adResult }) => adResult)).toEqual([2, 0]);
    },
  );

  it('is refused while another request waits for the only one', async () => {
    const { sdk, run, adResults } = await startOn('qq', { ads: { play: () => new Promise(() => {}) } });
    expect([sdk.adManager.openAd(VIDEO), sdk.adManager.openAd(VIDEO)]).toEqual([true, false]);
    await run(100);
    expect(adResults()).toEqual([]);
  });
});

describe('openings', () => {
  it('are refused with nothing to show', async () => {
    const early = await startOn('wx', { isStarted: false });
    expect(early.sdk.adManager.openAd(VIDEO)).toBe(false);
    const { sdk } = await startOn('bd');
    const fallback = await startOn('win');
    expect([
      sdk.adManager.openAd('no such position'),
      sdk.adManager.openAd('pause'),
      fallback.sdk.adManager.openAd(VIDEO),
      fallback.sdk.adManager.openAd('pause'),
    ]).toEqual([false, false, false, false]);
  });

  it('keep the gap of their kind, and a video also holds up interstitials', async () => {
    const { sdk, run } = await startOn('wx');
    sdk.data.adConfig = { limit: { videoInterval: 30, plaqueInterval: 60 } };
    sdk.adManager.openAd(VIDEO);
    await run(1);
    const accepted = async (position: string, seconds: number) => {
      vi.setSystemTime(sdk.data.videoInterval + seconds * 1000);
      return !sdk.adManager.isInterval(position);
    };
    expect([await accepted(VIDEO, 30), await accepted(VIDEO, 31)]).toEqual([false, true]);
    // The clock was set back.
    expect(await accepted(VIDEO, -3600)).toBe(true);
    expect([await accepted('pause', 60), await accepted('pause', 61)]).toEqual([false, true]);
    sdk.data.adConfig = { limit: { videoInterval: -1 } };
    expect(await accepted(VIDEO, 0)).toBe(true);
  });

  it('follow the levels of their position', async () => {
    const { sdk } = await startOn('wx');
    const allowed = (rule: object) => {
      sdk.data.initPositionConfig({ adPositions: [{ name: 'p', extraparam: { ...rule } }] });
      return [-1, 2, 3, 4, 5, 9, 11].filter(level => sdk.adManager.isAdBeOpenInLevel('p', level));
    };
    expect(allowed({ startLv: 3, lvInterval: 2, endLv: 10 })).toEqual([3, 5, 9]);
    expect(allowed({ startLv: 3, lvInterval: 2 })).toEqual([3, 5, 9, 11]);
    expect(allowed({ endLv: 4 })).toEqual([2, 3, 4, 5, 9, 11]);
  });
});

describe('the banner', () => {
  it('closed on its way never appears', async () => {
    const { sdk, host, run } = await startOn('wx', { ads: { loadTime: 2000 } });
    sdk.adManager.openAd('banner');
    sdk.adManager.openAd('banner');
    expect(host.ads).toHaveLength(1);
    sdk.adManager.closeAd('banner');
    await run(60);
    expect([host.ads[0].shows, host.ads[0].isDestroyed, sdk.ad.showBanner]).toEqual([0, true, undefined]);
    sdk.adManager.openAd('banner');
    await run(5);
    expect(host.ads[1].shows).toBe(1);
  });

  it('asked for during the pause after a failure is there only once', async () => {
    const { sdk, host, options, run } = await startOn('wx', { ads: { load: 'fails' } });
    sdk.adManager.openAd('banner');
    await run(5);
    Object.assign(options.ads, { load: 'loads', loadTime: 20_000 });
    sdk.adManager.openAd('banner');
    await run(60);
    expect(host.ads.map(ad => ad.shows)).toEqual([0, 1]);
  });

  it('tries each placement, then pauses and starts anew', async () => {
    const { sdk, host, options, run } = await startOn('wx');
    options.ads.load = 'fails';
    const codes = ['low', 'high', 'middle'];
    const table = sdk.data.loadAdConfig({
      adSource: codes.map((code, sid) => ({ sid, code, ecpm: [5, 9, 7][sid] })),
      strategys: [{ name: 'banner_waterfall', sids: [0, 1, 2] }],
    });
    sdk.data.sortWaterfallPlacements(table);
    sdk.data.adData = { wechat: table };
    sdk.adManager.openAd('banner');
    await run(10);
    const tried = () => host.ads.map(ad => ad.options.adUnitId);
    expect(tried()).toEqual(['high', 'middle', 'low']);
    await run(16);
    expect(tried().slice(3)).toEqual(['high', 'middle', 'low']);
  });
});
