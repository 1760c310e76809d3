import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { Platform } from '#engine';
import { deliver } from '../pattern/answers.ts';
import { FakeShell } from '../testing/fake-shell.ts';
import { installSdkStandIn } from '../testing/sdk-stand-in.ts';
import { base64, logged, startServices } from '../testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const paid = { code: 200, isConsume: 'false', tradeState: 'SUCCESS', payId: '9' };
const TRADE = 'T20240101000001';

/** A pay server that gives the scripted answers in turn, the last one for good. */
function payServer(...answers: (object | string | number | Error)[]) {
  const requests: { url: string; body: string }[] = [];
  vi.stubGlobal('fetch', async (url: string, { body }: { body: string }) => {
    const answer = answers[Math.min(requests.length, answers.length - 1)];
    requests.push({ url, body });
    if (answer instanceof Error) throw answer;
    if (typeof answer === 'number') return new Response(null, { status: answer });
    return new Response(typeof answer === 'string' ? answer : JSON.stringify(answer));
  });
  return requests;
}

async function buy(platform: Platform, ...results: string[]) {
  const shell = new FakeShell();
  Object.assign(shell.results, { getAppid: '42', getAppKey: 's3cret', getHostUrl: 'https://pay.example/query' });
  Object.assign(shell.results, { GetAppid: '42' });
  vi.stubGlobal('nativeShell', shell);
  const { PayManager, settings } = await startServices(platform);
  const pay = PayManager.Instance;
  const listener = vi.fn();
  pay.orderPay2(7, 'u1', listener);
  for (const result of results) pay.GetPayCallBack('', base64(result));
  return { pay, listener, shell, settings };
}

describe('a purchase in the native apps', () => {
  it('ends at once when the player cancels', async () => {
    const requests = payServer(paid);
    const { listener } = await buy('android', '7#Paycancel#u1');
    expect(listener).toHaveBeenCalledExactlyOnceWith(2, '7', 'u1', '');
    await vi.advanceTimersByTimeAsync(20_000);
    expect(requests).toEqual([]);
  });

  it.each([
    ['Payfail', paid, 1, '9'],
    ['Paysuccess', { ...paid, isConsume: false }, 0, '9'],
    ['Paysuccess', { ...paid, tradeState: 'NOTPAY' }, 0, '9'],
    ['Paysuccess', { code: 500, payId: '9' }, 0, '7'],
  ])('told as %s is decided by the pay server: %j', async (word, answer, status, payId) => {
    payServer(answer);
    const { listener } = await buy('android', `7#${word}#u1#${TRADE}`);
    await vi.advanceTimersByTimeAsync(2999);
    expect(listener).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(20_000);
    expect(listener).toHaveBeenCalledExactlyOnceWith(status, payId, 'u1', TRADE);
  });

  it.each([[new Error('offline')], [204], [500], ['<html>']])(
    'ends as a network error after five queries without a use: %s',
    async answer => {
      const requests = payServer(answer);
      const { pay, listener } = await buy('android', `7#Paysuccess#u1#${TRADE}`);
      await vi.advanceTimersByTimeAsync(60_000);
      expect(requests).toHaveLength(5);
      expect(listener).toHaveBeenCalledExactlyOnceWith(-1, '7', 'u1', TRADE);

      // The shell may now report the same order again.
      const again = vi.fn();
      pay.orderPay1(7, again);
      payServer(paid);
      pay.GetPayCallBack('', base64(`7#Paysuccess#u1#${TRADE}`));
      await vi.advanceTimersByTimeAsync(4000);
      expect(again).toHaveBeenCalledExactlyOnceWith(1, '9', 'u1', TRADE);
    },
  );

  it('survives one failed query, and a result that the shell repeats', async () => {
    const requests = payServer(new Error('offline'), paid);
    const result = `7#Paysuccess#u1#${TRADE}`;
    const { listener } = await buy('android', result, result);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(requests).toHaveLength(2);
    expect(listener).toHaveBeenCalledExactlyOnceWith(1, '9', 'u1', TRADE);
  });

  it('answers the second purchase that a listener starts inside its own answer', async () => {
    const { pay } = await buy('android');
    const second = vi.fn();
    pay.orderPay1(8, () => pay.orderPay1(9, second));
    pay.GetPayCallBack('', base64('8#Paycancel#'));
    pay.GetPayCallBack('', base64('9#Paycancel#'));
    expect(second).toHaveBeenCalledExactlyOnceWith(2, '9', '', '');
  });

  it('is asked about with a signed request that gives no key away', async () => {
    const requests = payServer(paid);
    await buy('android', `7#Paysuccess#u1#${TRADE}`);
    await vi.advanceTimersByTimeAsync(4000);
    const [{ url, body }] = requests;
    expect(url).toBe('https://pay.example/query');
    const record = JSON.parse(Buffer.from(body.replace(/^value=/, ''), 'base64').toString());
    expect(Object.keys(record)).toEqual(['appid', 'transactionId', 'nonceStr', 'sign']);
    expect(record.nonceStr).toMatch(/^[A-HJKMNP-TW-Za-fhijkmnprstw-z0-9]{25}$/);
    expect(record.sign).toMatch(/^[0-9A-F]{32}$/);
    expect(body + logged()).not.toContain('s3cret');
    expect(logged()).not.toContain(record.sign);
  });

  it('gets its answer on iOS too, where the shell names no pay host', async () => {
    const requests = payServer(paid);
    const { listener, settings } = await buy('iphone', `7#Paysuccess#u1#${TRADE}`);
    settings.hosts.c = 'https://c.example';
    await vi.advanceTimersByTimeAsync(4000);
    expect(listener).toHaveBeenCalledExactlyOnceWith(1, '9', 'u1', TRADE);
    expect(requests[0].url).toBe('https://c.example/pay/queryOrder/v3?value=');
    expect(JSON.parse(requests[0].body)).toMatchObject({ appId: '42', transactionId: TRADE });
  });

  it('leaves restored orders to their own listener, which stays', async () => {
    const { pay, listener, shell } = await buy('android', '7#Paycancel#u1');
    const restored = vi.fn();
    pay.setInventoryCallBack(restored);
    expect(shell.last?.name).toBe('replenishmentPayOrder()V');
    pay.GetPayCallBack('', base64('8#Paysuccess#u2#T1'));
    pay.GetPayCallBack('', base64('9#Paysuccess#u3#T2'));
    expect(restored.mock.calls).toEqual([
      [1, '8', 'u2', 'T1'],
      [1, '9', 'u3', 'T2'],
    ]);
    expect(listener).toHaveBeenCalledOnce();
  });
});

describe('request signature', () => {
  it('covers non-empty texts in the order of their codes', async () => {
    vi.stubGlobal('nativeShell', Object.assign(new FakeShell(), { results: { getAppKey: 'KEY' } }));
    const { Define } = await startServices('android');
    const sign = Define.Tool.genSign({ transactionId: 'T1', appid: '42', nonceStr: '', timestamp: 5, Zone: 'z' });
    const { createHash } = await import('node:crypto');
    const digest = createHash('md5').update('Zone=z&appid=42&transactionId=T1&key=KEY').digest('hex');
    expect(sign).toBe(digest.toUpperCase());
  });
});

describe('orders on the hosts', () => {
  it('come back from the publisher SDK as a confirmed record', async () => {
    installSdkStandIn();
    const { PayManager } = await startServices('wechat');
    const listener = vi.fn();
    PayManager.Instance.orderPay5(7, 100, 'd', 'g', 't', 'l', 'k', 'u1', 0, 0, 0, listener);
    await vi.advanceTimersByTimeAsync(10);
    const record = '{"payId":"7","status":"Paysuccess","orderId":"order","userData":"u1"}';
    expect(listener).toHaveBeenCalledExactlyOnceWith(true, record);
  });

  it('that are settled late take nothing from the next buyer', async () => {
    installSdkStandIn({ ads: {}, payment: 'Payfail' });
    const { PayManager } = await startServices('wechat');
    const [first, second] = [vi.fn(), vi.fn()];
    const buy = (payId: number, listener: () => void) =>
      PayManager.Instance.orderPay5(payId, 100, 'd', 'g', 't', 'l', 'k', 'u1', 0, 0, 0, listener);
    buy(7, first);
    buy(8, second);
    deliver('PayManager', 'PayCheckCallBack', '8', 'Paysuccess', 'u1', 'order');
    expect(second).toHaveBeenCalledExactlyOnceWith(true, expect.stringContaining('"payId":"8"'));
    await vi.advanceTimersByTimeAsync(10);
    expect(first).toHaveBeenCalledExactlyOnceWith(false, expect.stringContaining('"payId":"7"'));
    expect(second).toHaveBeenCalledOnce();
  });

  it('are checked one kind beside the other', async () => {
    installSdkStandIn();
    const { PayManager } = await startServices('wechat');
    const pay = PayManager.Instance;
    const [consume, query] = [vi.fn(), vi.fn()];
    pay.consumeOrder('o', consume);
    pay.queryOrder('o', query);
    deliver('PayManager', 'OrderCheckCallBack', '-1#query#');
    deliver('PayManager', 'OrderCheckCallBack', 'unknown');
    expect(query).toHaveBeenCalledExactlyOnceWith(-1, '');
    await vi.advanceTimersByTimeAsync(10);
    expect(consume).toHaveBeenCalledExactlyOnceWith(1, '{"code":200}');
  });
});
