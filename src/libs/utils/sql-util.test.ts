import { createCipheriv, createHash } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { startApp } from '../testing/start-app.ts';

const md5 = (text: string) => createHash('md5').update(text).digest('hex');
let log: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  log = vi.spyOn(console, 'debug').mockImplementation(() => {});
});
afterEach(() => void vi.restoreAllMocks());

test('names and values are stored in the form that other programs can compute', async () => {
  const device = new MemoryStore();
  const { SqlUtil, vq } = await startApp({ device });
  SqlUtil.set('login_uid', 'player 关');

  const cipher = createCipheriv('aes-256-cbc', md5(vq.gameConfig.publicKey), md5('qmtrel').slice(0, 16));
  const value = cipher.update('player 关', 'utf8', 'base64') + cipher.final('base64');
  expect(device.getItem(md5('qmtrellogin_uid'))).toBe(value);
});

test.each([
  ['number', 5, 0, 5],
  ['number read as text', 5, '', '5'],
  ['number read plainly', 5, undefined, '5'],
  ['flag', true, false, true],
  ['other text as a flag', 'yes', false, false],
  ['record', { a: [1] }, {}, { a: [1] }],
  ['list', ['x'], [], ['x']],
  ['text that is no JSON', '{', { kept: 1 }, { kept: 1 }],
  ['record where a list is due', { a: 1 }, [], []],
  ['nothing', null, 7, 7],
  ['a function', () => 1, 'none', 'none'],
])('%s', async (_case, stored, fallback, expected) => {
  const { SqlUtil } = await startApp();
  SqlUtil.set('key', stored);
  expect(SqlUtil.get('key', fallback)).toEqual(expected);
});

test('a damaged item, a foreign one and a full device cost nothing else', async () => {
  const device = new MemoryStore();
  const { SqlUtil } = await startApp({ device });
  SqlUtil.set('first', 1);
  SqlUtil.set('second', 2);
  device.setItem(md5('qmtrelfirst'), 'scrawl');
  expect([SqlUtil.get('first', 0), SqlUtil.get('second', 0)]).toEqual([0, 2]);

  vi.spyOn(device, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  expect(SqlUtil.set('second', 3)).toBe(false);
  expect(SqlUtil.get('second', 0)).toBe(2);

  const other = await startApp({ device, config: { name: 'other' } });
  expect(other.SqlUtil.get('second')).toBeNull();
  expect(log).not.toHaveBeenCalled();
});

test('each user has an area of their own, which can be cleared alone', async () => {
  const device = new MemoryStore();
  const first = (await startApp({ device })).SqlUtil;
  first.setUserData('times', 1);
  expect(first.getUserData('times', 0)).toBeUndefined();
  first.initUserId(7);
  first.setUserData('times', 2);
  first.set('login_uid', 7);

  const { SqlUtil } = await startApp({ device });
  SqlUtil.initUserId(8);
  expect(SqlUtil.getUserData('times', 0)).toBe(0);
  SqlUtil.initUserId(7);
  expect(SqlUtil.getUserData('times', 0)).toBe(2);
  SqlUtil.clearUserData();
  expect([SqlUtil.getUserData('times', 0), SqlUtil.get('login_uid', 0)]).toEqual([0, 7]);
});
