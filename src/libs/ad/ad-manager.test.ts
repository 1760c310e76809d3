import { beforeEach, expect, test, vi } from 'vitest';
import type { AdClosed, FullScreenAd } from '../facade/types.ts';
import { startApp } from '../testing/start-app.ts';

/** A host whose ads load at once and wait on the screen until the test closes them. */
function fakeHost() {
  const ads: { unit: string; ad: FullScreenAd; close(result?: AdClosed): void; click(): void }[] = [];
  const shown: string[] = [];
  const create = ({ adUnitId: unit }: { adUnitId: string }): FullScreenAd => {
    const closes: ((result: AdClosed) => void)[] = [];
    let click = () => {};
    const ad: FullScreenAd = {
      load: vi.fn(async () => {}),
      show: vi.fn(async options => void shown.push(`${unit} ${options?.sceneId}`)),
      onLoad() {},
      onError() {},
      onClose: listener => void closes.push(listener),
      onClick(listener) {
        click = listener;
      },
      setCustomData: vi.fn(),
    };
    const close = (result: AdClosed) => {
      for (const listener of closes) listener(result);
    };
    ads.push({ unit, ad, close, click: () => click() });
    return ad;
  };
  return { ads, shown, host: { createInterstitialAd: create, createRewardedVideoAd: create } };
}

const settle = () => new Promise(setImmediate);

async function start() {
  const fake = fakeHost();
  vi.stubGlobal('gamePlatform', 'android');
  const app = await startApp({ host: { ...fake.host, getChannel: () => 'shop' } });
  const units = { interstitialAdUnitIds: ['i0', 'i1', 'i2'], rewardedVideoAdUnitIds: ['v'] };
  app.SqlUtil.initUserId(5);
  app.LoginModel.instance.initData({ uid: 5, loginToken: 't', adId: units });
  const manager = app.AdManager.instance;
  manager.init(5);
  await settle();
  return { ...app, ...fake, manager, find: (unit: string) => fake.ads.find(ad => ad.unit === unit)! };
}
let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  app = await start();
});

/** Closes whatever came, and tells which slots it was. */
async function interstitials(): Promise<string[]> {
  app.clock.advance(0);
  await settle();
  const came = app.shown.splice(0).map(text => text.split(' ')[0]!);
  for (const unit of came) app.find(unit).close({ isEnded: true });
  return came;
}

test.each([
  [{ times: [3, 6, 10], interval: [5, 5] }, [3, 6, 10, 15, 20]],
  [{ times: [2, 3] }, [2, 3]],
  [{ interval: [4, 4], adId: 1 }, [4, 8, 12, 16, 20]],
  [{}, []],
])('events with the rule %o bring an interstitial at %o', async (rule, expected) => {
  app.AdConfig.interstitial.win = rule as (typeof app.AdConfig.interstitial)[string];
  const came: number[] = [];
  for (let count = 1; count <= 20; count++) {
    app.manager.checkInterstitial('win');
    if ((await interstitials()).length) came.push(count);
  }
  expect(came).toEqual(expected);
  expect(app.AdModel.instance.interstitialAdTimes).toBe(expected.length);
});

test('events are not counted while an ad is on the screen', async () => {
  app.AdConfig.interstitial.win = { interval: [2, 2] };
  void app.manager.showInterstitialAd('shop');
  app.manager.checkInterstitial('win');
  await interstitials();
  app.manager.checkInterstitial('win');
  expect(await interstitials()).toEqual([]);
  app.manager.checkInterstitial('win');
  expect(await interstitials()).toEqual(['i0']);
});

test('playing long brings interstitials from each slot in turn, resting long others', async () => {
  const rule = { switch: true, interval: [30, 30] as [number, number], adIds: [1, 2] };
  Object.assign(app.AdConfig, { operation: rule, unOperation: rule });
  const touchAfter = async (seconds: number, ended = true) => {
    app.clock.advance(seconds * 1000);
    app.manager.checkOperation(ended);
    return interstitials();
  };
  expect(await touchAfter(60)).toEqual([]);
  app.manager.enterGame();
  expect(await touchAfter(29)).toEqual([]);
  expect(await touchAfter(2, false)).toEqual([]);
  expect([await touchAfter(0), await touchAfter(30), await touchAfter(30)]).toEqual([['i1'], ['i2'], ['i1']]);

  for (let second = 1; second <= 30; second++) app.manager.checkUnOperation();
  expect(await interstitials()).toEqual([]);
  app.manager.checkUnOperation();
  expect(await interstitials()).toEqual(['i1']);
});

test.each<[AdClosed | undefined, unknown, number]>([
  [{ isEnded: true, ecpm: 30 }, { ecpm: 30 }, 30],
  [{ isEnded: true }, { ecpm: 10 }, 10],
  [{ isEnded: false, ecpm: 30 }, { errCode: -100, errMsg: '看完视频，才能获取奖励' }, 0],
  [undefined, { errCode: -100, errMsg: '看完视频，才能获取奖励' }, 0],
])('a video closed with %o', async (result, answer, ecpm) => {
  const request = app.manager.showRewardedVideoAd({ name: 'hint', reportName: 'rvHint' }).catch(error => error);
  expect(app.manager.isRewardedVideoAdShowing).toBe(true);
  await settle();
  const { close, click, ad } = app.find('v');
  click();
  click();
  close(result);
  expect(await request).toEqual(answer);
  const { rewardedVideoTimes, clickTimes } = app.AdModel.instance;
  expect([rewardedVideoTimes, clickTimes, app.LoginModel.instance.ecpmSum]).toEqual([ecpm ? 1 : 0, 1, ecpm]);
  expect([app.manager.isRewardedVideoAdShowing, app.shown]).toEqual([false, ['v hint']]);
  // Before the first request, for it, and for the next one.
  expect(ad.load).toHaveBeenCalledTimes(3);
});

test.each([
  [undefined, { errCode: -1, errMsg: '视频加载失败，请稍后再试' }],
  ['满了', { errCode: -1, errMsg: '满了' }],
  [
    { errCode: 1004, errMsg: '没有广告' },
    { errCode: 1004, errMsg: '没有广告' },
  ],
])('a video that does not load for %o', async (reason, error) => {
  vi.mocked(app.find('v').ad.load).mockRejectedValueOnce(reason);
  await expect(app.manager.showRewardedVideoAd('hint')).rejects.toEqual(error);
  expect([app.manager.isRewardedVideoAdShowing, app.AdModel.instance.noAdTimes]).toEqual([false, 1]);
});

test('where videos have to be ready, one that still loads is refused', async () => {
  app.AdConfig.loadType = 1;
  vi.mocked(app.find('v').ad.load).mockReturnValue(new Promise(() => {}));
  app.manager.preloadRewardedVideoAd(0);
  await expect(app.manager.showRewardedVideoAd('hint')).rejects.toMatchObject({ errMsg: '正在加载中,请稍等片刻' });
  expect(app.shown).toEqual([]);
});

test('testers get their reward without a video, and no interstitials on test channels', async () => {
  app.LoginModel.instance._isTest = true;
  expect(await app.manager.showRewardedVideoAd('hint')).toEqual({ ecpm: 0 });
  app.vq.getChannel = () => 'webDebug';
  expect(await app.manager.showInterstitialAd('shop')).toBe(true);
  expect([app.shown, app.manager.getBannerAd(0, { left: 0, top: 0, width: 1, height: 1 })]).toEqual([[], null]);
});
