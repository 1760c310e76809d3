import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setErrorReporter } from '#engine/events';
import { MemoryStore } from '#engine/storage';
import type { PaymentEnding } from '../testing/fake-host.ts';
import { Publisher } from '../testing/publisher.ts';
import { APP_KEY, startOn } from '../testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

type Seller = [host: 'wx' | 'tt', platform: string];
const sellers: Seller[] = [
  ['wx', 'android'],
  ['wx', 'ios'],
  ['tt', 'android'],
];

const GIVEN = 'what the game has given';

/**
 * A phone, the player's money and the publisher. All outlive the app, which can be killed after any of its steps: a
 * write, a request that has arrived, a payment, an answer to the game.
 */
class World {
  store = new MemoryStore();
  readonly publisher = new Publisher(APP_KEY);
  payments = 0;
  payment: PaymentEnding = 'pays';
  /** Steps that the running app has left. */
  private stepsLeft = 0;

  constructor(private readonly seller: Seller) {}

  get isDead(): boolean {
    return this.stepsLeft <= 0;
  }
  private step<T>(act: () => T): T | undefined {
    return this.stepsLeft-- > 0 ? act() : undefined;
  }

  private start(steps: number) {
    const [key, platform] = this.seller;
    const { store, publisher, payment } = this;
    this.stepsLeft = steps;
    return startOn(key, {
      platform,
      payment,
      store: {
        getItem: item => store.getItem(item),
        setItem: (item, text) => void this.step(() => store.setItem(item, text)),
      },
      send: async (url, body) => {
        const reply = this.step(() => publisher.answer(url, body));
        // The dead hear nothing.
        return this.isDead ? new Promise(() => {}) : reply;
      },
      paid: money =>
        void this.step(() => {
          this.payments++;
          publisher.take(money);
        }),
      hear: (callback, _payId, word, _userData, orderId) => {
        if (callback === 'PayCheckCallBack' && word === 'Paysuccess') this.give(String(orderId));
      },
    });
  }

  get given(): string[] {
    return JSON.parse(this.store.getItem(GIVEN) ?? '[]');
  }
  /** A game keeps the orders that it has served with the goods, and serves none twice. */
  private give(orderId: string): void {
    const given = new Set([...this.given, orderId]);
    this.step(() => this.store.setItem(GIVEN, JSON.stringify([...given])));
  }

  /** The words that the game heard about its purchase. */
  async buy(steps = Number.POSITIVE_INFINITY): Promise<unknown[]> {
    const { sdk, host, run, answers } = await this.start(steps);
    sdk.pay.orderPay(7, 60, '', '', '', '', '', 'mine');
    await run(3);
    host.comeBack();
    await run(20);
    vi.clearAllTimers();
    return answers.filter(([name]) => name === 'PayCheckCallBack').map(([, , word]) => word);
  }

  /** Another start, at which the game gives what is still due. */
  async startAgain(steps = Number.POSITIVE_INFINITY): Promise<void> {
    const { sdk, run } = await this.start(steps);
    await run(20);
    const list = sdk.pay.getLostTradeInfoList().replace(/[[\]]/g, '');
    const records = list ? list.split(',') : [];
    expect(records).toEqual([...new Set(records)]);
    for (const record of records) {
      const [orderId] = record.split('#');
      this.give(orderId);
      sdk.pay.clearTradeInfoList(orderId);
    }
    vi.clearAllTimers();
  }
}

describe('a purchase', () => {
  it.each(sellers)('on %s, %s is delivered once, whenever the app dies', async (...seller) => {
    let steps = 0;
    let world: World;
    const payments: number[] = [];
    do {
      world = new World(seller);
      await world.buy(++steps);
      const { isDead } = world;
      payments.push(world.payments);
      await world.startAgain();
      await world.startAgain();
      expect([steps, world.given.length]).toEqual([steps, world.payments]);
      expect(world.store.getItem('ny_pay_params') ?? '{}').toBe('{}');
      if (!isDead) break;
    } while (steps < 100);
    // It died before the payment as well as after.
    expect(payments.indexOf(1)).toBeGreaterThan(10);
    expect(payments.length - payments.indexOf(1)).toBeGreaterThan(5);
  });

  const recoveries: [...Seller, phone: string][] = [
    ['wx', 'android', 'the same phone'],
    ['wx', 'ios', 'the same phone'],
    ['tt', 'android', 'the same phone'],
    ['wx', 'ios', 'another phone'],
    ['tt', 'android', 'another phone'],
  ];
  it.each(recoveries)(
    'on %s, %s is delivered once on %s when the next start dies, too',
    async (key, platform, phone) => {
      let lived = 0;
      let payments = 0;
      while (!payments) {
        const trial = new World([key, platform]);
        await trial.buy(++lived);
        ({ payments } = trial);
      }
      for (let steps = 1; ; steps++) {
        const next = new World([key, platform]);
        // The host still says that it has the money, then the first start is over.
        await next.buy(lived + 1);
        if (phone === 'another phone') next.store = new MemoryStore();
        await next.startAgain(steps);
        const { isDead } = next;
        await next.startAgain();
        await next.startAgain();
        expect([steps, next.given]).toEqual([steps, ['order1']]);
        if (!isDead) return expect(steps).toBeGreaterThan(10);
      }
    },
  );

  it.each(sellers)('on %s, %s ends with one word', async (...seller) => {
    const words = { pays: 'Paysuccess', cancels: 'Paycancel', fails: 'Payfail' } as const;
    for (const [payment, word] of Object.entries(words)) {
      const world = new World(seller);
      world.payment = payment as PaymentEnding;
      expect([payment, await world.buy()]).toEqual([payment, [word]]);
      expect(world.store.getItem('ny_pay_params')).toBe('{}');
    }
  });
});

describe('a payment', () => {
  const mobiles = [
    ['wx', 'requestMidasPayment'],
    ['tt', 'requestGamePayment'],
  ] as const;
  const settlements = ['/pay/order/v1/consume', '/xyx/virtual/pay'];
  type Started = Awaited<ReturnType<typeof startOn>>;
  const buy = async ({ sdk, run }: Started, payId: number, seconds = 20) => {
    sdk.pay.orderPay(payId, 60, '', '', '', '', '', 'mine');
    await run(seconds);
  };
  /** Which purchase ended how. */
  const heard = ({ answers }: Started) =>
    answers.filter(([name]) => name === 'PayCheckCallBack').map(([, payId, word]) => `${payId} ${word}`);

  const reports: [reports: ('success' | 'fail')[], word: string, lost: string][] = [
    [['success', 'success'], 'Paysuccess', ''],
    [['success', 'fail'], 'Paysuccess', ''],
    [['fail', 'success', 'success'], 'Payfail', '[order1#7#mine]'],
  ];
  it.each(mobiles)('that %s reports twice pays once, and takes nothing from the next buyer', async (key, name) => {
    for (const [words, word, lost] of reports) {
      const started = await startOn(key);
      const { sdk, host, publisher } = started;
      const request = host[name];
      host[name] = payment => {
        publisher.take({ orderId: payment.customId, quantity: payment.buyQuantity });
        for (const word of words) payment[word]!({});
      };
      await buy(started, 7);
      host[name] = request;
      await buy(started, 8);
      expect([words, ...heard(started)]).toEqual([words, `7 ${word}`, '8 Paysuccess']);
      expect([publisher.balance, sdk.pay.getLostTradeInfoList(), sdk.pay.getLocalOrders()]).toEqual([0, lost, '']);
    }
  });

  it.each(mobiles)('on %s stays open as long as a gateway answers for the service, the screen does not', async key => {
    const started = await startOn(key);
    const { sdk, host, publisher, run } = started;
    for (const path of settlements) publisher.replies.set(path, '<html>502 Bad Gateway</html>');
    await buy(started, 7);
    expect([heard(started), sdk.pay.getLocalOrders()]).toEqual([[], expect.stringContaining('order1')]);
    expect(host.calls.at(-1)![0]).toBe('hideLoading');
    for (const path of settlements) publisher.replies.delete(path);
    await run(5);
    expect(heard(started)).toEqual(['7 Paysuccess']);
  });

  it.each(sellers)(
    'on %s, %s has failed when the service refuses it, with a code or without',
    async (key, platform) => {
      for (const refusal of [{ code: 500 }, { code: '200' }, { message: '拒绝' }]) {
        const started = await startOn(key, { platform });
        const { sdk, host, publisher, run } = started;
        for (const path of settlements) publisher.replies.set(path, refusal);
        await buy(started, 7, 1);
        host.comeBack();
        await run(20);
        const isPaid = key === 'wx' && platform === 'android' && refusal.code === '200';
        const asked = publisher.requests.filter(({ path }) => settlements.includes(path));
        expect([refusal, heard(started), asked.length, sdk.pay.getLocalOrders()]).toEqual([
          ...[refusal, [isPaid ? '7 Paysuccess' : '7 Payfail'], 1, ''],
        ]);
      }
    },
  );

  it.each(sellers)(
    'on %s, %s keeps the game shut until it is decided, or nobody can tell when',
    async (key, platform) => {
      const publisher = new Publisher(APP_KEY);
      let isDead = false;
      const send = async (url: string, body?: string) => {
        const isSettled = settlements.some(path => url.includes(path));
        if (isSettled) await new Promise(resolve => setTimeout(resolve, 5000));
        if (isSettled && isDead) throw new Error('offline');
        return publisher.answer(url, body);
      };
      const started = await startOn(key, { platform, publisher, send });
      const { host, run } = started;
      const state = () => [...heard(started), host.calls.filter(([name]) => name.endsWith('Loading')).at(-1)![0]];
      await buy(started, 7, 0.5);
      host.comeBack();
      await run(4);
      expect(state()).toEqual(['showLoading']);
      await run(5);
      expect(state()).toEqual(['7 Paysuccess', 'hideLoading']);

      isDead = true;
      await buy(started, 8, 0.5);
      host.comeBack();
      await run(15);
      expect(state()).toEqual(['7 Paysuccess', 'showLoading']);
      await run(10);
      expect(state()).toEqual(['7 Paysuccess', 'hideLoading']);

      // The next purchase is on its way when the line is back.
      isDead = false;
      started.options.pay = () => new Promise(() => {});
      await buy(started, 9, 15);
      expect(state()).toEqual(['7 Paysuccess', '8 Paysuccess', 'showLoading']);
    },
  );

  it.each(mobiles)('is not asked for on %s when the device has no room for the order', async (key, name) => {
    const started = await startOn(key, { store: { getItem: () => null, setItem: () => false } });
    const request = vi.spyOn(started.host, name);
    await buy(started, 7);
    expect([heard(started), request.mock.calls]).toEqual([['7 Payfail'], []]);
  });

  it.each(mobiles)('that cannot be asked for on %s has failed', async (key, name) => {
    const report = setErrorReporter(() => {});
    const started = await startOn(key, { oddities: { [name]: undefined } });
    await buy(started, 7);
    expect(heard(started)).toEqual(['7 Payfail']);
    setErrorReporter(report);
  });

  it('is taken from nobody whom the host does not know, which is asked once more after a start without a line', async () => {
    const publisher = new Publisher(APP_KEY);
    let isKnown = false;
    const send = async (url: string, body?: string) => {
      if (url.includes('/wxCodeToken/') && !isKnown) throw new Error('offline');
      return publisher.answer(url, body);
    };
    const started = await startOn('wx', { publisher, send });
    const request = vi.spyOn(started.host, 'requestMidasPayment');
    await buy(started, 7);
    expect([heard(started), request.mock.calls]).toEqual([['7 Payfail'], []]);
    isKnown = true;
    await buy(started, 8);
    expect(heard(started)).toEqual(['7 Payfail', '8 Paysuccess']);
  });

  it.each([
    ['the start’s login hangs', [undefined, 0]],
    ['its own login hangs', [4, undefined]],
  ])('finds the player, who stays known, when %s', async (_what, delays) => {
    const store = new MemoryStore();
    const login = ({ success }: { success(result: object): void }) => {
      const delay = delays.shift();
      if (delay !== undefined) setTimeout(() => success({ code: 'login-code' }), delay * 1000);
    };
    const started = await startOn('wx', { store, oddities: { login } });
    await buy(started, 7, 10);
    const after = heard(started);
    await started.run(30);
    const next = await startOn('wx', { store });
    const logins = started.publisher.records.filter(
      record => record.eventid === 'login' && record.openid === 'the player',
    );
    expect([after, logins.length, started.sdk.data.openid, next.sdk.data.openid]).toEqual([
      ['7 Paysuccess'],
      1,
      'the player',
      'the player',
    ]);
  });

  it('is not refused because the answer about an earlier one was lost, whose next try took its money', async () => {
    const publisher = new Publisher(APP_KEY);
    let isLost = false;
    const send = async (url: string, body?: string) => {
      if (url.includes('pay_item=8')) await new Promise(resolve => setTimeout(resolve, 3000));
      const reply = publisher.answer(url, body);
      if (isLost || !url.includes('pay_item=7')) return reply;
      isLost = true;
      throw new Error('offline');
    };
    const started = await startOn('wx', { publisher, send });
    await buy(started, 7, 1);
    await buy(started, 8);
    expect(heard(started)).toEqual(['7 Paysuccess', '8 Paysuccess']);
  });

  it.each([
    ['wx', 'ios', 'a list with it'],
    ['tt', 'android', 'a list with it'],
    ['tt', 'android', 'no list'],
  ] as const)(
    'on %s, %s is settled by its purchase alone, also when the start gets %s late',
    async (key, platform, got) => {
      const publisher = new Publisher(APP_KEY);
      const send = async (url: string, body?: string) => {
        const isList = url.includes('/shipped');
        if (isList) await new Promise(resolve => setTimeout(resolve, 4000));
        if (isList && got === 'no list') throw new Error('offline');
        const reply = publisher.answer(url, body);
        if (url.includes('/consume')) await new Promise(resolve => setTimeout(resolve, 4000));
        return reply;
      };
      const started = await startOn(key, { platform, publisher, send });
      await buy(started, 7, 1);
      started.host.comeBack();
      await started.run(20);
      const asked = publisher.requests.filter(({ path }) => path.endsWith('/consume'));
      expect([heard(started), asked.length, started.sdk.pay.getLostTradeInfoList()]).toEqual([['7 Paysuccess'], 1, '']);
    },
  );

  it('is delivered once, also when it is done with before the start gets the list of paid ones', async () => {
    const publisher = new Publisher(APP_KEY);
    const wait = (seconds: number) => new Promise(resolve => setTimeout(resolve, seconds * 1000));
    const send = async (url: string, body?: string) => {
      // The list is that of the moment in which the first has been paid.
      if (url.includes('/shipped')) await wait(2.5);
      const reply = publisher.answer(url, body);
      await wait(url.includes('/shipped') ? 3 : url.includes('/consume') ? 0.9 : 0);
      return reply;
    };
    const started = await startOn('tt', { publisher, send });
    await buy(started, 7, 2.4);
    await buy(started, 8, 30);
    expect([heard(started), started.sdk.pay.getLostTradeInfoList()]).toEqual([['7 Paysuccess', '8 Paysuccess'], '']);
  });

  it.each(mobiles)('on %s does not wait for an old order that cannot be settled', async key => {
    for (const seconds of [0, 1, 2, 3]) {
      const store = new MemoryStore();
      const info = { order_id: 'old', pay_id: '1', user_data: '', gift_price: '60' };
      store.setItem('ny_pay_params', JSON.stringify({ old: { info } }));
      const publisher = new Publisher(APP_KEY);
      const tries: string[] = [];
      const send = async (url: string, body?: string) => {
        const reply = publisher.answer(url, body);
        const { path, record } = publisher.requests.at(-1)!;
        if (!/consume|virtual/.test(path)) return reply;
        const isOld = record.transactionId === 'old' || record.pay_item === '1';
        tries.push(isOld ? 'old' : 'new');
        if (isOld) await new Promise(resolve => setTimeout(resolve, 1500));
        if (isOld || tries.filter(order => order === 'new').length === 1) throw new Error('offline');
        return reply;
      };
      const started = await startOn(key, { store, publisher, send });
      await started.run(seconds);
      await buy(started, 7);
      expect([seconds, heard(started)]).toEqual([seconds, ['7 Paysuccess']]);
      expect(tries.at(-1)).toBe('old');
    }
  });
});

describe('orders', () => {
  const open = { info: { order_id: '312', pay_id: '7', user_data: 'mine', gift_price: '60' } };

  it('that are settled reach the game without a connection', async () => {
    const store = new MemoryStore();
    store.setItem('ny_pay_params', JSON.stringify({ 312: { ...open, isPaid: true }, 12: open }));
    const { sdk } = await startOn('tt', { store, send: () => Promise.reject(new Error('offline')) });
    expect(sdk.pay.getLostTradeInfoList()).toBe('[312#7#mine]');
    for (const other of ['12', '', '7']) sdk.pay.clearTradeInfoList(other);
    expect(sdk.pay.getLostTradeInfoList()).toBe('[312#7#mine]');
    sdk.pay.clearTradeInfoList('312');
    expect(sdk.pay.getLostTradeInfoList()).toBe('');
    expect(JSON.parse(sdk.pay.getLocalOrders())).toEqual({ 12: expect.objectContaining(open) });
  });

  it('that were paid for are settled before all that may not have been, however often it takes', async () => {
    const store = new MemoryStore();
    const ofId = (order_id: string) => ({ info: { ...open.info, order_id } });
    const kept = { unpaid: ofId('unpaid'), paid: { ...ofId('paid'), isCharged: true } };
    store.setItem('ny_pay_params', JSON.stringify(kept));
    const publisher = new Publisher(APP_KEY);
    publisher.take({ quantity: 6 });
    let failures = 3;
    const send = async (url: string, body?: string) => {
      if (url.includes('/xyx/virtual/pay') && failures-- > 0) throw new Error('offline');
      return publisher.answer(url, body);
    };
    const { sdk, run } = await startOn('wx', { store, publisher, send });
    await run(20);
    expect([sdk.pay.getLostTradeInfoList(), sdk.pay.getLocalOrders()]).toEqual(['[paid#7#mine]', '']);
  });

  it('are answered with a status, by the rule of their kind', async () => {
    const { sdk, publisher, answers, run } = await startOn('wx', { platform: 'ios' });
    const check = async (path: string, reply: unknown, ask: () => void) => {
      publisher.replies.set(`/pay/order/v1/${path}`, reply);
      ask();
      await run(1);
      const [status, kind, payload] = String(answers.at(-1)![1]).split('#');
      return [status, kind, atob(payload)];
    };
    const paid = { code: 200, isConsume: false, tradeState: 'SUCCESS' };
    const generate = () => sdk.pay.getTradeOrder(7, 60, '');
    const query = () => sdk.pay.queryOrder('312');
    expect([
      await check('generate', { code: 200, transactionId: '312' }, generate),
      await check('generate', { code: '200' }, generate),
      await check('generate', {}, generate),
      await check('generate', '<html>502 Bad Gateway</html>', generate),
      await check('generate', undefined, generate),
      await check('query', paid, query),
      await check('query', { ...paid, isConsume: 'false' }, query),
      (await check('query', paid, () => sdk.pay.queryOrder(''))).slice(0, 2),
      (await check('shipped', { code: 200, list: [] }, () => sdk.pay.getLostOrder())).slice(0, 2),
    ]).toEqual([
      ['1', 'generate', '312'],
      ['0', 'generate', '{"code":"200"}'],
      ['0', 'generate', '{}'],
      ['-1', 'generate', '"<html>502 Bad Gateway</html>"'],
      ['-1', 'generate', expect.stringContaining('errMsg')],
      ['1', 'query', JSON.stringify(paid)],
      ['0', 'query', expect.anything()],
      ['0', 'query'],
      ['1', 'shipped'],
    ]);
  });

  it.each([
    ['1', { code: 200 }, ''],
    ['0', { code: 500 }, ''],
    ['0', {}, ''],
    ['-1', '<html>502 Bad Gateway</html>', expect.stringContaining('312')],
  ])('that are consumed with status %s by %j leave %j', async (status, reply, left) => {
    const { sdk, publisher, answers, run } = await startOn('tt', { platform: 'ios' });
    sdk.pay.saveData(open.info);
    publisher.replies.set('/pay/order/v1/consume', reply);
    sdk.pay.consumeOrder('312');
    await run(1);
    expect([String(answers.at(-1)![1]).split('#')[0], sdk.pay.getLocalOrders()]).toEqual([status, left]);
  });

  it('cannot be bought on one host with one system, which hears so at once', async () => {
    const { sdk, host, answers, run } = await startOn('tt', { platform: 'ios' });
    sdk.pay.orderPay(7, 60, '', '', '', '', '', 'mine');
    await run(1);
    expect(answers.at(-1)).toEqual(['PayCheckCallBack', '7', 'Payfail', 'mine', 'order1']);
    expect(host.calls.at(-1)![0]).toBe('hideLoading');
  });
});
