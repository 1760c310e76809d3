/** The game's road to ads and switches, and a shop's to payments, through the SDK on a pretended host. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Publisher } from '../src/sdk/testing/publisher.ts';
import { APP_KEY, startOn } from '../src/sdk/testing/start.ts';
import { startServices } from '../src/services/testing/start.ts';

/** What the SDK answers reaches the services by the names of their managers. */
const toServices =
  (managerOf: (callback: string) => string) =>
  (callback: string, ...args: unknown[]): void => {
    // The manager is looked up when a callback arrives, not when the test starts, so it only has
    // to be a global by then. Calling through the manager keeps it as `this` for the method.
    const managers = globalThis as unknown as Record<string, Record<string, (...args: unknown[]) => void>>;
    managers[managerOf(callback)][callback](...args);
  };

beforeEach(() => {
  // The clock begins at the same moment in each test, so times that the code stores or compares do
  // not depend on the day of the run.
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each(['wx', 'tt', 'qq', 'qg', 'vo', 'mz', 'bd'] as const)('on %s a video pays who watches it', async key => {
  const { GameLogic, settings } = await startServices('wechat');
  // `play` reads this variable each time it is called, so assigning it changes how the next video
  // ends, without a new host.
  let ending: 'watched' | 'closed' = 'closed';
  const { sdk, publisher, run } = await startOn(key, {
    isStarted: false,
    ads: { play: async () => ending },
    hear: toServices(callback => (callback === 'VideoCallBack' ? 'ADManager' : 'CoreManager')),
  });
  // The value goes out as text, and after `init` the game is expected to hold it as the number 30.
  publisher.parameters = { tzcp: '30' };
  vi.stubGlobal('rksdk', sdk);
  Object.assign(settings, { projectId: 'project', appKey: APP_KEY });
  GameLogic.init();
  await run(2);
  expect(GameLogic.tzcp).toBe(30);

  const results: unknown[] = [];
  const watch = async () => {
    GameLogic.showVideo(result => results.push(result));
    await run(5);
  };
  await watch();
  ending = 'watched';
  await watch();
  // One that is refused takes nothing from the next.
  sdk.data.videoInterval = sdk.tools.timeStamp();
  GameLogic.showVideo(result => results.push(result));
  await run(5);
  await watch();
  // In order: closed early, watched to the end, refused because `videoInterval` was just set to
  // the present, and watched again, since `ending` is still 'watched'.
  expect(results).toEqual([false, true, 'noVideo', true]);
});

test.each([
  ['wx', 'android'],
  ['wx', 'ios'],
  ['tt', 'android'],
] as const)(
  'on %s, %s each buyer hears of his purchase, also when the line breaks between two',
  async (key, platform) => {
    const { PayManager } = await startServices('wechat');
    const publisher = new Publisher(APP_KEY);
    let isLost = true;
    const send = async (url: string, body?: string) => {
      // The publisher handles the request before the line can break. A lost reply therefore leaves
      // the purchase worked on at the publisher while the caller sees only an error.
      const reply = publisher.answer(url, body);
      if (isLost && /consume|virtual/.test(url)) throw new Error('offline');
      return reply;
    };
    const { sdk, host, run } = await startOn(key, { platform, publisher, send, hear: toServices(() => 'PayManager') });
    vi.stubGlobal('rksdk', sdk);
    const answers: unknown[] = [];
    const buy = async (payId: number) => {
      PayManager.Instance.orderPay5(payId, 60, '', '', '', '', '', 'mine', 0, 0, 0, (isPaid, record) =>
        answers.push([payId, isPaid, JSON.parse(record).payId]),
      );
      await run(1);
      host.comeBack();
      await run(30);
    };
    await buy(7);
    expect(answers).toEqual([]);
    isLost = false;
    await buy(8);
    // The first buyer hears only now, during the second purchase. Sorting lets the two answers
    // come in either order, and `payId` is text because it is read from the record.
    expect(answers.sort()).toEqual([
      [7, true, '7'],
      [8, true, '8'],
    ]);
    expect([publisher.balance, PayManager.Instance.getLostTradeInfoList()]).toEqual([0, '']);
  },
);
