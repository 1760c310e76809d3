import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Fault, TestServer } from '../testing/http-server.ts';
import { manualClock } from '../testing/manual-clock.ts';
import { HttpHelper } from './http-helper.ts';
import { HttpManager, type HttpRequest } from './http-manager.ts';

class Echo extends TestServer {
  protected answer(route: string, body: string, { method }: { method?: string }) {
    return { method, route, body };
  }
}

let server: Echo;
let clock: ReturnType<typeof manualClock>;
beforeEach(async () => {
  server = await new Echo().start();
  clock = manualClock();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  await server.stop();
});

function send(request: Omit<HttpRequest, 'url'>): unknown[] {
  const calls: unknown[] = [];
  HttpManager.instance.request({
    url: `${server.url}route`,
    success: text => calls.push(JSON.parse(text)),
    fail: error => calls.push(error.message),
    complete: () => calls.push('complete'),
    ...request,
  });
  return calls;
}

test.each([
  [{ data: 'text' }, { method: 'POST', body: 'text' }],
  [
    { data: 'text', method: 'GET' },
    { method: 'GET', body: '' },
  ],
] as const)('a request %j arrives with its body only when posted', async (request, seen) => {
  const calls = send(request);
  await clock.until(() => calls.length === 2);
  expect(calls).toEqual([{ route: 'route', ...seen }, 'complete']);
});

test.each<Fault>(['error', 'break'])('one "%s" is made good by the second attempt, a second later', async fault => {
  server.fail(fault);
  const start = Date.now();
  const calls = send({});
  await clock.until(() => calls.length === 2, 10);
  expect(calls).toEqual([expect.objectContaining({ route: 'route' }), 'complete']);
  expect(server.count).toBe(2);
  expect(Date.now() - start).toBeGreaterThanOrEqual(1000);
});

test('a server that never answers ends in one failure after two attempts', async () => {
  server.fail('stall', 'stall');
  const calls = send({});
  await clock.until(() => server.count === 1);
  await clock.advance(3000);
  await clock.advance(1000);
  await clock.until(() => server.count === 2);
  expect(calls).toEqual([]);
  await clock.advance(3000);
  expect(calls).toEqual(['网路请求失败，请检查网络状态', 'complete']);
});

test('a query carries signs that mean something in addresses', async () => {
  const callback = vi.fn();
  HttpHelper.sendRequest('GET', `${server.url}report`, { b: '1&admin=1#', a: '关' }, undefined, callback);
  await clock.until(() => callback.mock.calls.length);
  expect(callback.mock.calls).toEqual([[{ method: 'GET', route: 'report?a=关&b=1&admin=1#', body: '' }]]);
});

test.each<[Fault, object]>([
  ['garbage', { code: 404 }],
  ['break', { code: 404 }],
  ['empty', {}],
  ['error', { code: 255 }],
  ['stall', { code: 255 }],
])('a JSON request that meets "%s" is answered once', async (fault, answer) => {
  server.fail(fault);
  const callback = vi.fn();
  HttpHelper.sendRequest('POST', server.url, {}, undefined, callback);
  await clock.until(() => server.count === 1);
  if ('code' in answer && answer.code === 255) await clock.advance(50_000);
  await clock.until(() => callback.mock.calls.length);
  await clock.advance(60_000);
  expect(callback.mock.calls).toEqual([[answer]]);
});
