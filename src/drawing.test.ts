import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { bundleWith } from '#core/testing/load-tables';
import { bundles, connection } from '#engine';
import { tellOfDrawing } from './drawing.ts';

/** What the page's card says. */
let notice: string | null = null;
/** The server's answers, each of which the test gives. */
let answers: { resolve: (value?: unknown) => void; reject: (reason: Error) => void }[] = [];

beforeEach(() => {
  vi.useFakeTimers();
  notice = null;
  answers = [];
  const firstAid = {
    showNotice: ({ text }: { text: string }) => {
      notice = text;
    },
    hideNotice: () => {
      notice = null;
    },
  };
  vi.stubGlobal('window', { firstAid });
  vi.stubGlobal('document', { querySelector: () => notice && { textContent: notice } });
  vi.stubGlobal('fetch', () => new Promise((resolve, reject) => answers.push({ resolve, reject })));
  connection.tell = isWaiting => {
    notice = isWaiting ? 'the connection' : null;
  };
  tellOfDrawing();
});
afterEach(() => {
  bundles.untilMade = null;
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a level that is still drawn opens when it is, however long that takes', async () => {
  bundles.provide({ level_x: async () => bundleWith({}) });
  let isHere = false;
  void bundles.load('level_x').then(() => {
    isHere = true;
  });
  await vi.advanceTimersByTimeAsync(300_000);
  expect([isHere, notice]).toEqual([false, '正在绘制……']);
  answers[0]!.resolve();
  await vi.advanceTimersByTimeAsync(0);
  expect([isHere, notice]).toEqual([true, null]);
});

test('the connection is to blame only when the server does not answer', async () => {
  connection.tell(true);
  answers[0]!.resolve();
  await vi.advanceTimersByTimeAsync(0);
  expect(notice).toBe('正在绘制……');
  connection.tell(true);
  answers[1]!.reject(new Error('refused'));
  await vi.advanceTimersByTimeAsync(0);
  expect(notice).toBe('the connection');
  // An answer that comes when nobody waits any more says nothing.
  connection.tell(true);
  connection.tell(false);
  answers[2]!.resolve();
  await vi.advanceTimersByTimeAsync(0);
  expect(notice).toBeNull();
});
