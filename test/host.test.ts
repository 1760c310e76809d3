/** The game's own road to ads and switches, through the SDK, on a pretended host. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { APP_KEY, startOn } from '../src/sdk/testing/start.ts';
import { startServices } from '../src/services/testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each(['wx', 'tt', 'qq', 'qg', 'vo', 'mz', 'bd'] as const)('on %s a video pays who watches it', async key => {
  const { GameLogic, settings } = await startServices('wechat');
  let ending: 'watched' | 'closed' = 'closed';
  const { sdk, publisher, run } = await startOn(key, {
    isStarted: false,
    ads: { play: async () => ending },
    hear: (callback, ...args) => {
      const managers = globalThis as unknown as Record<string, Record<string, (...args: unknown[]) => void>>;
      managers[callback === 'VideoCallBack' ? 'ADManager' : 'CoreManager'][callback](...args);
    },
  });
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
  expect(results).toEqual([false, true, 'noVideo', true]);
});
