import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '#engine/clock';
import { type Fault, TestServer } from '../testing/http-server.ts';
import { until } from '../testing/until.ts';
import { HttpHelper } from './http-helper.ts';
import { HttpManager, type HttpRequest } from './http-manager.ts';

class Echo extends TestServer {
  answer(route: string, body: string, { method }: { method?: string }) {
    return { method, route, body };
  }
}

let server: Echo;
beforeEach(async () => {
  server = await new Echo().start();
  clock.freeze();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
});
afterEach(async () => {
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
  await until(() => calls.length === 2);
  expect(calls).toEqual([{ route: 'route', ...seen }, 'complete']);
});

test.each<Fault>(['error', 'break'])('one "%s" is made good by the second attempt, a second later', async fault => {
  server.fail(fault);
  const start = clock.now();
  const calls = send({});
  await until(
    () => calls.length === 2,
    () => clock.advance(10),
  );
  expect(calls).toEqual([expect.objectContaining({ route: 'route' }), 'complete']);
  expect(server.count).toBe(2);
  expect(clock.now() - start).toBeGreaterThanOrEqual(1000);
});

test('a server that never answers ends in one failure after two attempts', async () => {
  server.fail('stall', 'stall');
  const start = clock.now();
  const calls = send({});
  await until(
    () => calls.length === 2,
    () => clock.advance(10),
  );
  expect(calls).toEqual(['网路请求失败，请检查网络状态', 'complete']);
  expect(server.count).toBe(2);
  expect(clock.now() - start).toBeGreaterThanOrEqual(3000 + 1000 + 3000);
});

test('a query carries signs that mean something in addresses', async () => {
  const callback = vi.fn();
  HttpHelper.sendRequest('GET', `${server.url}report`, { b: '1&admin=1#', a: '关' }, undefined, callback);
  await until(() => callback.mock.calls.length);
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
  await until(() => server.count === 1);
  if ('code' in answer && answer.code === 255) clock.advance(50_000);
  await until(() => callback.mock.calls.length);
  clock.advance(60_000);
  expect(callback.mock.calls).toEqual([[answer]]);
});
