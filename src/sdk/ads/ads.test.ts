import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { HostAd } from '../host.ts';
import type { HostKey } from '../hosts/keys.ts';
import { startOn } from '../testing/start.ts';
import type { BannerOptions } from './options.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

describe('banners', () => {
  it.each<[HostKey, BannerOptions, object]>([
    ['wx', {}, { adIntervals: 30, style: { left: 0, top: 724, width: 390, height: 120 } }],
    ['wx', { adIntervals: 5 }, { adIntervals: 30 }],
    ['wx', { adIntervals: '45.5' }, { adIntervals: 45 }],
    ['tt', {}, { adIntervals: 30, style: { left: 95, top: 731.5, width: 200 } }],
    ['qq', { percentage: 0.5 }, { style: { left: 45, top: 771, width: 300, realWidth: 300 } }],
    ['qq', { style: { left: 1 } }, { percentage: 1, style: { left: 1 } }],
    ['vo', {}, { posId: 'unit', adIntervals: 20, style: {} }],
    ['bd', { appSid: 'sid' }, { appSid: 'sid', adIntervals: 30 }],
  ])('on %s with %j are made from %j', async (key, options, record) => {
    const { sdk, host } = await startOn(key);
    new sdk.units.Banner[key]({ adUnitId: 'unit', ...options });
    const made = host.ads.filter(ad => ad.kind === 'banner').at(-1)!;
    expect({ ...made.options, style: options.style ?? made.options.style }).toMatchObject(record);
  });

  it.each([
    ['wx', 120],
    ['tt', 112.5],
    ['vo', undefined],
  ] as const)('say how much of the screen to keep free: on %s as asked for, then as made', async (key, asked) => {
    const { sdk, host, run } = await startOn(key, { screen: { width: 360, height: 640 }, ads: { load: 'silent' } });
    const heard: unknown[] = [];
    sdk.ad.onBannerReach = () => heard.push(sdk.ad.bannerReach());
    expect(sdk.ad.bannerReach()).toBe(asked && 1 - (640 - asked) / 640);
    sdk.adManager.openAd('banner');
    await run(5);
    host.ads.find(ad => ad.kind === 'banner')!.emit('resize', { width: 300, height: 86 });
    expect(heard).toEqual(asked ? [expect.closeTo(86 / 640, 2)] : []);
  });

  it('that the host does not refresh are replaced, but not while they are hidden', async () => {
    const { sdk, host, run } = await startOn('qq');
    const banner = sdk.ad.openBanner({ adUnitId: 'unit', adIntervals: 5 })!;
    const made = () => host.ads.filter(ad => ad.kind === 'banner').length;
    await run(10);
    expect(made()).toBe(2);
    banner.hide();
    await run(60);
    expect(made()).toBe(2);
    banner.showDr();
    await run(10);
    expect(made()).toBe(3);
    sdk.ad.destroyBanner();
    await run(60);
    expect(made()).toBe(3);
  });

  it('keep ten seconds apart on the host that wants it so', async () => {
    const { sdk, host, run } = await startOn('vo');
    const shows = () => host.ads.filter(ad => ad.kind === 'banner').map(ad => ad.shows);
    sdk.ad.openBanner({ adUnitId: 'unit' });
    await run(4.5);
    sdk.ad.openBanner({ adUnitId: 'unit' });
    await run(5);
    expect(shows()).toEqual([1, 0]);
    await run(1);
    expect(shows()).toEqual([1, 1]);
  });

  it.each(['destroy', 'hide'] as const)('stay away after %s, however late the host answers', async leave => {
    const { sdk, host, run } = await startOn('vo');
    // The first is about to open, the second waits for its turn.
    for (const shows of [[1], [1, 0]]) {
      sdk.ad.openBanner({ adUnitId: 'unit' })![leave]();
      await run(60);
      expect(host.ads.filter(ad => ad.kind === 'banner').map(ad => ad.shows)).toEqual(shows);
      sdk.BannerVoLogic.remberCDate();
    }
  });

  it('wait for the end of the first minute on the host that forbids them', async () => {
    const { sdk, host, run } = await startOn('qg');
    expect(sdk.ad.openBanner()).toBeUndefined();
    await run(50);
    const banners = () => host.ads.filter(ad => ad.kind === 'banner');
    expect(banners()).toEqual([]);
    await run(10);
    expect(banners().map(ad => ad.shows)).toEqual([1]);
  });
});

describe('ads kind by kind', () => {
  it('are loaded ahead again and again until one is there', async () => {
    for (const [key, seconds] of [
      ['qq', 15],
      ['vo', 10],
      ['mz', 30],
    ] as const) {
      const { sdk, host, options, run } = await startOn(key);
      const tries = () => host.ads.filter(ad => ad.kind === 'interstitial').length;
      options.ads.load = 'fails';
      sdk.ad.preloadInterstitial();
      await run(seconds - 2);
      expect([key, tries()]).toEqual([key, 1]);
      options.ads.load = 'loads';
      await run(5);
      expect([key, tries(), sdk.ad.preLoadInterstitialSingle?.isLoaded()]).toEqual([key, 2, true]);
      const close = vi.fn();
      sdk.ad.openInterstitial({ close });
      await run(1);
      expect(close).toHaveBeenCalledOnce();
    }
  });

  it('are not loaded without end where the host tells of every load', async () => {
    const { sdk, host } = await startOn('qg');
    const interstitial = new sdk.units.Interstitial.qg({ adUnitId: 'i' });
    const ad = host.ads.at(-1)!;
    const load = vi.spyOn(ad, 'load').mockImplementation(() => void (load.mock.calls.length < 9 && ad.emit('load')));
    interstitial.load();
    expect(load).toHaveBeenCalledTimes(2);
  });

  it.each(['wx', 'vo'] as const)('are not asked for where the host loads them by itself: on %s', async key => {
    const { sdk, host } = await startOn(key);
    const interstitial = new sdk.units.Interstitial[key]({ adUnitId: 'i' });
    interstitial.laterInit();
    const ad = host.ads.at(-1)!;
    const load = vi.spyOn(ad, 'load');
    ad.emit('load');
    expect(load).not.toHaveBeenCalled();
  });

  it('have no box where the host has none', async () => {
    const { sdk } = await startOn('wx');
    const fail = vi.fn();
    const box = new sdk.units.Box.wx({ fail });
    expect([box.load(), box.isLoaded()]).toEqual([null, false]);
    box.show();
    expect(fail).toHaveBeenCalledExactlyOnceWith({ errMsg: '该平台不支持盒子广告' });
  });

  it('count as watched without a host, where a native sample stands in', async () => {
    const { sdk } = await startOn('win');
    const close = vi.fn();
    sdk.ad.openRewardedVideo({ close });
    expect(close).toHaveBeenCalledExactlyOnceWith({ isEnded: true });
    const native = new sdk.units.NativeAd.win({});
    expect([native.isLoaded(), native.getData()]).toEqual([true, expect.objectContaining({ code: 0 })]);
  });

  it('are reported once each, also where the host hands out one video for all', async () => {
    const { sdk, host, publisher, adResults, run } = await startOn('tt');
    const make = host.createRewardedVideoAd;
    let only: HostAd | undefined;
    host.createRewardedVideoAd = options => (only ??= Object.assign(make(options)!, { destroy: undefined }));
    for (let round = 0; round < 3; round++) {
      sdk.adManager.openAd('home_mfzs');
      await run(5);
    }
    const records = publisher.records.filter(({ eventid }) => eventid === 'showVideo');
    expect([adResults().length, records.length]).toEqual([3, 3]);
  });

  it('report a native ad to its host once it is there', async () => {
    const { sdk, host, run } = await startOn('qg');
    const native = new sdk.units.NativeAd.qg({ adUnitId: 'n' });
    const ad = host.ads.at(-1)!;
    const reportAdShow = vi.fn();
    Object.assign(ad, { reportAdShow });
    native.show();
    ad.emit('load', { adList: [{ adId: 'A' }] });
    native.show();
    await run(1);
    expect(reportAdShow).toHaveBeenCalledExactlyOnceWith({ adId: 'A' });
  });
});

describe('classes', () => {
  it('are made of members on top of others', async () => {
    const { sdk } = await startOn('win');
    const Plain = sdk.Class.extend({
      ctor(name: string) {
        this.name = name;
      },
      greet(mark: string) {
        return this.name + mark;
      },
    });
    const Polite = Plain.extend({
      greet(mark: string) {
        return `Dear ${this._super(mark)}`;
      },
    });
    const Insistent = Polite.extend({
      greet() {
        return this._super('!') + this._super('?');
      },
    });
    type Greeter = { greet(mark: string): string };
    const greetings = [Plain, Polite, Insistent].map(Kind => (new Kind('Ann') as unknown as Greeter).greet('.'));
    expect(greetings).toEqual(['Ann.', 'Dear Ann.', 'Dear Ann!Dear Ann?']);
  });

  it('of ads are there for each kind, on an ad of the host', async () => {
    const { sdk, host, run } = await startOn('qq', { ads: { loadsAlone: true } });
    const make = () => host.createAppBox({});
    const { Banner, Box, Interstitial, NativeAd, RewardedVideo } = sdk;
    const box = new Box(make());
    const units = [box, ...[Banner, Interstitial, NativeAd, RewardedVideo].map(Kind => new Kind(make()))];
    expect(units.map(unit => unit.isLoaded())).toEqual([false, false, false, false, false]);
    box.load();
    await run(1);
    expect(units.map(unit => unit.isLoaded())).toEqual([true, true, true, true, true]);
  });

  it('of ads do as games change them, whoever calls the member', async () => {
    const { sdk, host, run } = await startOn('qq', { ads: { load: 'fails' } });
    const { Interstitial, InterstitialQq } = sdk as typeof sdk & { InterstitialQq: typeof sdk.Interstitial };
    const onceMore = {
      getTimes(this: { _super(): number }) {
        return this._super() - 2;
      },
    };
    const units = [
      new (Interstitial.extend(onceMore))(host.createInterstitialAd({})),
      new (InterstitialQq.extend(onceMore))({ adUnitId: 'unit' }),
    ] as unknown as { load(): void }[];
    expect(host.ads.at(-1)!.options).toEqual({ adUnitId: 'unit' });
    for (const [index, ad] of host.ads.slice(-2).entries()) {
      const load = vi.spyOn(ad, 'load');
      units[index].load();
      await run(9);
      expect(load).toHaveBeenCalledTimes(2);
    }
  });
});
