import { describe, expect, test, vi } from 'vitest';
import { startApp } from '../testing/start-app.ts';

describe('the account', () => {
  test('tells the days since it was made and counts watched videos', async () => {
    const { LoginModel, clock } = await startApp();
    const account = LoginModel.instance;
    clock.freeze(new Date(2024, 2, 5, 12).getTime());
    account.initData({ uid: 5, isNew: true, createAt: new Date(2024, 2, 4, 23, 59).getTime() / 1000 });
    for (const ecpm of [0, 30, 10]) account.addAd({ ecpm });
    expect(account).toMatchObject({
      uid: 5,
      isNew: true,
      regDay: 1,
      videoNum: 3,
      ecpmSum: 40,
      ecpmMax: 30,
      ecpmMin: 10,
    });
  });

  test.each([
    ['18 today', '110101200603054321', true],
    ['18 tomorrow', '110101200603064321', false],
    ['a card without a birth date', '110101060305432', true],
    ['no card', '', false],
  ])('%s', async (_case, cardNo, adult) => {
    const { LoginModel, clock } = await startApp();
    clock.freeze(new Date(2024, 2, 5, 12).getTime());
    LoginModel.instance.cardNo = cardNo;
    expect(LoginModel.instance.isAdult).toBe(adult);
  });

  test('a test build keeps no login', async () => {
    const { LoginModel, SqlUtil, vq } = await startApp({ host: { getChannel: () => 'gmLite' } });
    vq.testLoginCode = 'tester';
    LoginModel.instance.initData({ uid: 5, loginToken: 'token' });
    expect([SqlUtil.get('login_uid'), LoginModel.instance.isTest]).toEqual([null, true]);
  });

  test('new tags are announced, the same list is not', async () => {
    const { LoginModel, LoginEvent, EventManager } = await startApp();
    const heard = vi.fn();
    EventManager.instance.on(LoginEvent.USER_TAGS, heard);
    const tags = [1];
    for (const next of [tags, tags, [1]]) LoginModel.instance.userTags = next;
    expect(heard).toHaveBeenCalledTimes(2);
  });
});

test.each([
  [1, [], false],
  [0, [], true],
  [1, ['web'], true],
  [0, ['web'], false],
])('real names by type %d and list %j: %s', async (type, channel, needed) => {
  const { AuthenticationConfig, needsAuthentication } = await startApp();
  Object.assign(AuthenticationConfig, { type, channel });
  expect(needsAuthentication('web')).toBe(needed);
});

describe("the player's ads", () => {
  test('come back from what was saved', async () => {
    const { AdModel, EventManager, ModelBase, SqlUtil } = await startApp();
    SqlUtil.initUserId(1);
    const saved = vi.fn();
    EventManager.instance.on(ModelBase.SAVE_NET_DATA, saved);
    const ads = AdModel.instance;
    for (const [name, ecpm] of [
      ['rvHint', 0],
      ['other', 30],
      ['rvHint', 40],
    ] as const)
      ads.reportRewardedVideoAd(name, ecpm);
    ads.addViewDPInfoByName('viewDPShow', 3);
    ads.addInterstitialEventTimes('EnterGame', true);
    const [key, record] = saved.mock.lastCall!;
    expect([key, record]).toEqual([
      'ad',
      expect.objectContaining({
        rvHint: 2,
        viewDPShow: 3,
        rewardedVideoList: 'rvHint,other,rvHint',
        rewardedVideoECpmMin: 30,
      }),
    ]);

    const next = new AdModel();
    next.initData(record);
    next.save();
    expect(saved.mock.lastCall![1]).toEqual(record);
    expect(next.getInterstitialEventTimes('EnterGame')).toBe(1);
  });

  test('failed loads are forgotten overnight', async () => {
    const { AdModel, clock } = await startApp();
    AdModel.instance.noAdTimes += 1;
    expect(AdModel.instance.noAdTimes).toBe(1);
    clock.advance(86_400_000);
    expect(AdModel.instance.noAdTimes).toBe(0);
  });
});
