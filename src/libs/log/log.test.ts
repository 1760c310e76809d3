import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startApp } from '../testing/start-app.ts';

let log: ReturnType<typeof vi.spyOn>;
let warn: ReturnType<typeof vi.spyOn>;
let error: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 2, 5, 14, 2, 9, 45) });
  const levels = ['debug', 'warn', 'error'] as const;
  [log, warn, error] = levels.map(level => vi.spyOn(console, level).mockImplementation(() => {}));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.restoreAllMocks();
});

test('a line tells the time, the calling site and the message', async () => {
  const { Logger } = await startApp();
  class Shop {
    buy() {
      Logger.e('%s costs %d', 'hint', 5.5, { left: 1 });
    }
  }
  new Shop().buy();
  expect(error.mock.calls[0]![2]).toMatch(/^\[14:02:09:045\]\(Shop->buy:\d+\):hint costs 5 \{"left":1\}$/);

  vi.stubGlobal('Error', class {});
  Logger.w('100%s');
  vi.unstubAllGlobals();
  expect(warn.mock.calls[0]![2]).toBe('[14:02:09:045]:100%s');
});

test.each([
  [true, 1],
  [false, 0],
])("the host's debug switch %s, as the first call found it, decides on info lines", async (debug, lines) => {
  const host = { isDebug: () => debug };
  const { Logger, vq } = await startApp({ host });
  Logger.d('fills the switch');
  vq.isDebug = () => !debug;
  for (const level of [Logger.v, Logger.d, Logger.i, Logger.w, Logger.e]) level('line');
  expect(log).toHaveBeenCalledTimes(lines);
  expect(warn).toHaveBeenCalledOnce();
  expect(error).toHaveBeenCalledOnce();
});

test('players hear of errors alone', async () => {
  vi.stubEnv('DEV', false);
  const { Logger, RLog } = await startApp({ host: { isDebug: () => true } });
  RLog.init();
  for (const level of [Logger.v, Logger.d, Logger.i, Logger.w, RLog.debug, RLog.info, RLog.warn]) level('line');
  expect([log, warn, error].map(({ mock }) => mock.calls)).toEqual([[], [], []]);
  for (const level of [Logger.e, RLog.error]) level('line');
  expect([log, warn, error].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 2]);
});

test("RLog hands everything to the host's log, once there is one", async () => {
  const sink = { debug: vi.fn(), info: vi.fn(), warn: vi.fn(), error: vi.fn(), setFilterMsg: vi.fn() };
  const { RLog } = await startApp({ host: { getRealtimeLogManager: () => sink } });
  RLog.info('too early');
  RLog.init();
  RLog.info('route', 5);
  RLog.setFilterMsg(5);
  RLog.addFilterMsg('text');
  expect(sink.info.mock.calls).toEqual([['route', 5]]);
  expect(sink.setFilterMsg).not.toHaveBeenCalled();
});
