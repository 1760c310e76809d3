import { IDBFactory } from 'fake-indexeddb';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { startApp } from '../testing/start-app.ts';

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.stubGlobal('indexedDB', new IDBFactory());
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** The answers of a call, in the order in which they came. */
const answersOf = (call: (options: object) => void): Promise<unknown[]> =>
  new Promise(resolve => {
    const answers: unknown[] = [];
    call({
      success: (result: unknown) => answers.push('success', result),
      fail: () => answers.push('fail'),
      complete: () => resolve(answers),
    });
  });

test("a host adapter's entries stand; what it lacks is filled in", async () => {
  const getChannel = () => 'gmLite';
  const { vq } = await startApp({ host: { getChannel, testLoginCode: 'left over' } });
  expect(vq.getChannel).toBe(getChannel);
  expect(vq.testLoginCode).toBeNull();
  expect(vq.getDMPConfig()).toBe(0);
  expect(vq.request).toBeUndefined();
});

test('a browser profile logs in with one code for good', async () => {
  const [, first] = await answersOf((await startApp()).vq.login);
  const [, later] = await answersOf((await startApp()).vq.login);
  expect(first).toEqual({ code: expect.stringMatching(/^web_[0-9a-z]+$/) });
  expect(later).toEqual(first);
});

test('a browser without a database refuses the login, once', async () => {
  vi.stubGlobal('indexedDB', undefined);
  expect(await answersOf((await startApp()).vq.login)).toEqual(['fail']);
});

test.each([true, false])('a rewarded video in the browser is what the player says it is: %s', async answer => {
  vi.stubGlobal('confirm', () => answer);
  const video = (await startApp()).vq.createRewardedVideoAd({ adUnitId: '' })!;
  const order: unknown[] = [];
  video.onClose(result => order.push(result));
  await video.show().then(() => order.push('shown'));
  expect(order).toEqual([{ isEnded: answer, ecpm: 0 }, 'shown']);
});

test('outside a browser ads refuse to show', async () => {
  vi.stubGlobal('gamePlatform', 'android');
  const { vq, clock } = await startApp();
  const closed = vi.fn();
  for (const ad of [vq.createRewardedVideoAd({ adUnitId: '' })!, vq.createInterstitialAd({ adUnitId: '' })!]) {
    ad.onClose(closed);
    const showing = ad.show();
    clock.advance(0);
    await expect(showing).rejects.toBeUndefined();
  }
  expect(closed).not.toHaveBeenCalled();
});

test('a device that ran a test build forgets that login', async () => {
  const device = new MemoryStore();
  const testBuild = await startApp({ device });
  testBuild.SqlUtil.set('login_uid', 5);
  testBuild.SqlUtil.set('login_token', 'secret');
  device.setItem('test', '1');
  const { SqlUtil } = await startApp({ device });
  expect([SqlUtil.get('login_uid'), SqlUtil.get('login_token'), device.getItem('test')]).toEqual([null, null, null]);
});

test('the first look at the frame size holds', async () => {
  const { vq, view } = await startApp();
  const { getSystemInfoSync } = vq;
  view.setFrame(360, 640);
  expect(getSystemInfoSync().windowWidth).toBe(360);
  view.setFrame(900, 640);
  expect(getSystemInfoSync().windowWidth).toBe(360);
});
