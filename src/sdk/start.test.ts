import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setErrorReporter } from '#engine/events';
import { MemoryStore } from '#engine/storage';
import { openCodeOf } from './data/identity.ts';
import type { HostGlobal, Scope } from './host.ts';
import { hostKeys } from './hosts/keys.ts';
import { defineSdk } from './index.ts';
import { realSurroundings } from './surroundings.ts';
import { APP_KEY, startOn } from './testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

describe('the start', () => {
  it.each(hostKeys)('on %s finds the host, the player and the ads', async key => {
    const { sdk, lines, publisher } = await startOn(key);
    await vi.advanceTimersByTimeAsync(5000);
    expect(lines[0]).toBe(`RKSDK : rksdk 版本:v4.8.8,pt=${key}`);
    expect(sdk.data.openid).not.toBe('');
    expect(sdk.data.isEmptyData()).toBe(false);
    expect(publisher.records.map(({ eventid }) => eventid).sort()).toEqual(['init', 'login']);
  });

  const failures: [string, unknown][] = [
    [
      'throws',
      () => {
        throw new Error('host');
      },
    ],
    ['is missing', undefined],
    ['says nothing', () => {}],
  ];
  const startFunctions = [
    'getLaunchOptionsSync',
    'getSystemInfoSync',
    'getAccountInfoSync',
    'getLocalIPAddress',
    'canIUse',
    'login',
    'getNetworkType',
  ];
  it.each(failures)('brings ads and open orders wherever one function of the host %s', async (_what, failure) => {
    const report = setErrorReporter(() => {});
    for (const key of ['wx', 'tt'] as const) {
      for (const name of startFunctions) {
        const store = new MemoryStore();
        const info = { order_id: '312', pay_id: '7', user_data: 'mine', gift_price: '60' };
        store.setItem('ny_pay_params', JSON.stringify({ 312: { info, isPaid: true } }));
        const { sdk, publisher, adResults, run } = await startOn(key, { store, oddities: { [name]: failure } });
        await run(30);
        sdk.adManager.openAd('home_mfzs');
        await run(5);
        const logins = publisher.records.filter(({ eventid }) => eventid === 'login');
        expect([key, name, sdk.pay.getLostTradeInfoList(), adResults()[0]?.adResult, logins.length]).toEqual([
          ...[key, name, '[312#7#mine]', 0, 1],
        ]);
      }
    }
    setErrorReporter(report);
  });

  it('takes the host that brings the others along for itself', () => {
    const host = {} as HostGlobal;
    const detected = (scope: Scope) => {
      const sdk = defineSdk({ ...realSurroundings(), scope, post: async () => null });
      vi.spyOn(sdk, 'initByPt').mockImplementation(() => {});
      sdk.init('p', 'k', '', '');
      return vi.mocked(sdk.initByPt).mock.calls[0][1];
    };
    const quickGame = { getProvider: () => 'VivO' } as HostGlobal;
    expect([
      detected({ wx: host, qq: host }),
      detected({ wx: host, tt: host }),
      detected({ tt: host }),
      detected({ qg: quickGame, mz_jsb: null }),
      detected({ qg: quickGame }),
      detected({ qg: host, swan: host }),
      detected({}),
    ]).toEqual(['qq', 'tt', 'tt', 'mz', 'vo', 'qg', 'win']);
  });

  it('offers what the host has, and keeps its own names', async () => {
    const { sdk, host } = await startOn('wx');
    expect(sdk.setGameSystemUrl).toBe(sdk.wx.setGameSystemUrl);
    expect(sdk.pay.orderPay).toBeTypeOf('function');
    expect(sdk.callFunc('rksdk.core.getOpenCode')).toBe(sdk.data.openCode);
    expect(sdk.callFunc('core.getOpenCode')).toBe(sdk.data.openCode);
    expect(sdk.callFunc('core.nothing.there')).toBe('error');
    sdk.callFunc('installShortcut', 'first', 'second');
    expect(host.calls.at(-1)).toEqual(['installShortcut', 'first']);
  });

  it('sends nothing without a project', () => {
    const post = vi.fn(async () => null);
    const sdk = defineSdk({ ...realSurroundings(), scope: {}, post });
    sdk.init('', '', '', '');
    sdk.core.useCDKey('x');
    expect([sdk.getProvider(), post.mock.calls.length]).toEqual([undefined, 0]);
  });

  it('keeps login codes, keys and signatures out of the log', async () => {
    const { sdk, lines, publisher, run } = await startOn('wx', { platform: 'ios', isSessionValid: false });
    sdk.setGameSystemUrl('https://accounts.example');
    sdk.gameSystemLogin(1, 2, 3, '');
    sdk.setUserInteractiveStorage('[]');
    sdk.getUserInteractiveStorage('[]');
    sdk.pay.queryOrder('1');
    sdk.pay.getLostOrder();
    sdk.pay.orderPay(7, 60, '');
    await run(5);
    const signatures = publisher.requests.map(({ record }) => String(record.sign ?? '')).filter(Boolean);
    expect(signatures.length).toBeGreaterThan(5);
    const log = lines.join('\n');
    const decoded = log.replace(/[A-Za-z0-9+/=]{40,}/g, text => Buffer.from(text, 'base64').toString());
    for (const secret of [APP_KEY, 'js_code', 'login-code', ...signatures]) expect(decoded).not.toContain(secret);
  });
});

describe('the player', () => {
  it('stays who he is on hosts that know him, and is new at each start on others', async () => {
    const starts = async (key: 'wx' | 'qg') => {
      const store = new MemoryStore();
      const first = await startOn(key, { store });
      const second = await startOn(key, { store, random: () => 0.9 });
      const exchanges = second.publisher.requests.filter(({ path }) => path.includes('Token'));
      return { first: first.sdk.data, second: second.sdk.data, exchanges: exchanges.length };
    };
    const known = await starts('wx');
    expect(known.second).toMatchObject({
      openid: 'the player',
      ptOpenid: known.first.ptOpenid,
      usercode: 'usercode',
    });
    expect(known.exchanges).toBe(0);
    const generated = await starts('qg');
    expect(generated.first.openid).toMatch(/^[0-9a-f]{32}$/);
    expect(generated.second.openid).not.toBe(generated.first.openid);
    expect(generated.second.openCode).toBe(generated.first.openCode);
  });

  it('gets an identity of our own when the exchange fails', async () => {
    const { sdk, publisher } = await startOn('wx', { isStarted: false });
    publisher.replies.set('/wxCodeToken/v2', { error: 1 });
    sdk.init('project', APP_KEY, '', '');
    await vi.advanceTimersByTimeAsync(1000);
    const { openid, ptOpenid, usercode, openCode } = sdk.data;
    expect([ptOpenid, usercode]).toEqual([openid, openCode]);
    expect(openid).toHaveLength(32);
  });

  it('gets one, too, on a host that logs in at each start and for once does not', async () => {
    const store = new MemoryStore();
    await startOn('qq', { store });
    const login = ({ fail }: { fail(error: object): void }) => fail({});
    const { openid, getItem } = (await startOn('qq', { store, oddities: { login } })).sdk.data;
    expect([openid.length, getItem('rksdkPtOpenid', '')]).toEqual([32, 'the player']);
  });

  it.each(['wx', 'tt', 'qq', 'bd'] as const)('is known on %s however late the host says who he is', async key => {
    const store = new MemoryStore();
    let answer = () => {};
    const login = ({ success }: { success(result: { code: string }): void }) => {
      answer = () => success({ code: 'login-code' });
    };
    const { sdk, publisher, run } = await startOn(key, { store, oddities: { login } });
    await run(30);
    const invented = sdk.data.openid;
    expect(invented).toHaveLength(32);
    answer();
    answer();
    await run(5);
    const { openid, ptOpenid } = sdk.data;
    const logins = publisher.records.filter(({ eventid }) => eventid === 'login').map(record => record.openid);
    expect([openid, ptOpenid, logins]).toEqual(['the player', 'the player', [invented, 'the player']]);
    expect((await startOn(key, { store })).sdk.data.openid).toBe('the player');
  });

  it('has a code made of his identity', () => {
    expect(['abc', 'abcdefghi'].map(openCodeOf)).toEqual(['26499', '162245271']);
  });
});

describe('answers', () => {
  it('reach a game of another engine as one text', async () => {
    const SendMessage = vi.fn();
    const scope = { GameGlobal: { unityNamespace: {}, Module: { SendMessage } } };
    const sdk = defineSdk({ ...realSurroundings(), platform: undefined, scope });
    sdk.answerGame('CDKeyCallBack', '200', '100', 'ok');
    sdk.answerGame('NavigateToMiniProgramCallBack', 'fail', '{}');
    sdk.answerGame('OrderCheckCallBack', '1', 'query', '{}');
    expect(SendMessage.mock.calls).toEqual([
      ['CoreManager', 'CDKeyCallBack', '100#200#ok'],
      ['CoreManager', 'NavigateToMiniProgramCallBack', 'fail#{}'],
      ['PayManager', 'OrderCheckCallBack', '1#query#{}'],
    ]);
  });
});

describe('the timer', () => {
  it('goes on after a task that fails, and pauses single ones', async () => {
    const { sdk, run } = await startOn('win');
    const report = setErrorReporter(() => {});
    const [other, again] = [vi.fn(), vi.fn()];
    sdk.timer.restart('other', 2, other);
    sdk.timer.restart('fails', 1, () => {
      throw new Error('task');
    });
    const paused = sdk.timer.restart('again', 10, again, true);
    await run(4);
    paused.pause();
    await run(20);
    paused.resume();
    await run(5);
    expect([other.mock.calls.length, again.mock.calls.length]).toEqual([1, 0]);
    await run(1);
    expect(again).toHaveBeenCalledOnce();
    expect(sdk.timer.haveTargetTask('fails')).toBe(false);
    setErrorReporter(report);
  });
});
