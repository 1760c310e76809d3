import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AudioClip, director, EditBox, Prefab, whiteFrame } from '#engine';
import type { Element } from '#engine/jsx-runtime';
import { find, get, run, takeControl, tap } from '#engine/play';
import { AppBase, LoginModel, PopupManager, Toast, VQHttp } from '#libs';
import antiAddiction from './VQAntiAddictionPopup.tsx';
import certification from './VQCertificationPopup.tsx';
import login from './VQLoginPopup.tsx';
import tip from './VQTipPopup.tsx';

const clip = new AudioClip('click', 0.1);
const source = { frame: () => whiteFrame, skeleton: () => null, data: () => null, clip: () => clip };
const manager = PopupManager.instance;
const toasts: string[] = [];
const requests: Parameters<typeof VQHttp.instance.req>[0][] = [];

beforeAll(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  takeControl();
  AppBase.init();
  manager.init();
  const makeText = Toast.makeText;
  vi.spyOn(Toast, 'makeText').mockImplementation((parent, text, seconds) => {
    toasts.push(text);
    return makeText(parent, text, seconds);
  });
  vi.spyOn(VQHttp.instance, 'req').mockImplementation(request => void requests.push(request));
});
beforeEach(() => {
  toasts.length = 0;
  requests.length = 0;
});
afterEach(() => manager.removeAll());

async function open(name: string, tree: Element, params?: unknown): Promise<void> {
  manager.show({ name, prefab: new Prefab(name, tree, source), params });
  await run(0.5);
}
const fill = (texts: Record<string, string>) => {
  for (const [field, text] of Object.entries(texts)) get(`${field}/text`).getComponent(EditBox)!.enter(text);
};

test('a tip without a question has one button only', async () => {
  const [submit, cancel] = [vi.fn(), vi.fn()];
  await open('plain', tip, { message: '已保存', submit, cancel });
  expect(find('btn_close')!.isActive).toBe(false);
  await tap('btn_submit');
  await open('question', tip, { message: '替换吗？', needClose: true, submit, cancel });
  await tap('btn_close');
  await run(0.5);
  expect([submit.mock.calls.length, cancel.mock.calls.length, manager.popups]).toEqual([1, 1, []]);
});

test.each([
  [{ usr: 'abcd', pwd: '12345678' }, '用户名不能少于5位'],
  [{ usr: 'ab_de', pwd: '12345678' }, '用户名仅能数字和字母'],
  [{ usr: 'abcd1', pwd: '1234567' }, '密码不能小于8位'],
  [{ usr: 'abcd1', pwd: '12345678' }, null],
])('logging in with %o', async (texts, fault) => {
  const callback = vi.fn();
  await open('login', login, { callback });
  fill(texts);
  await tap('btn_confirm');
  expect(toasts).toEqual(['请先同意用户协议']);
  await tap('agree');
  await tap('btn_confirm');
  expect(toasts.slice(1)).toEqual(fault ? [fault] : []);
  expect(callback.mock.calls).toEqual(fault ? [] : [['abcd1', '12345678']]);
  expect(manager.has('login')).toBe(!!fault);
});

test('a password is changed once it was written twice, and the popup then logs in', async () => {
  await open('login', login);
  await tap('agree');
  await tap('btn_reset');
  fill({ usr: 'abcd1', pwd: '12345678', confirm: 'other' });
  await tap('btn_confirm');
  fill({ confirm: '12345678' });
  await tap('btn_confirm');
  fill({ old: 'before' });
  for (const _ of [1, 2]) await tap('btn_confirm');
  expect(toasts).toEqual(['两次输入的密码不一致', '请输入原密码']);
  expect(requests.map(({ router, data }) => [router, data])).toEqual([
    ['audit/changePassword', { username: 'abcd1', password: 'before', passwordnew: '12345678' }],
  ]);
  requests[0]!.success!({});
  requests[0]!.ended!();
  expect([find('old')!.isActive, find('btn_register')!.isActive]).toEqual([false, true]);
});

test.each([
  ['王', '110101200001011234', null],
  ['Wang', '110101200001011234', null],
  ['王小明', '11010120000101123', null],
  ['王小明', '11010120000101123x', '11010120000101123X'],
])('certification of %s, %s', async (name, card, sent) => {
  const success = vi.fn();
  await open('certification', certification, { success });
  fill({ name, card });
  for (const _ of [1, 2]) await tap('btn_next');
  expect(requests.map(({ data }) => data)).toEqual(sent ? [{ name, cardNo: sent }] : []);
  if (!sent) return expect(toasts[0]).toBe('您输入的姓名或身份证不合法。');
  requests[0]!.success!({});
  expect([success.mock.calls.length, LoginModel.instance.cardNo, manager.popups]).toEqual([1, sent, []]);
});

test('whose device the server refuses may try certification again', async () => {
  await open('certification', certification);
  fill({ name: '王小明', card: '110101200001011234' });
  await tap('btn_next');
  requests[0]!.ended!();
  await tap('btn_next');
  expect(requests).toHaveLength(2);
});

test('a minor who may not play cannot tap the notice away', async () => {
  const end = vi.spyOn(director, 'end').mockImplementation(() => {});
  await open('block', antiAddiction);
  await tap('btn_exit');
  await run(1);
  expect([end.mock.calls.length, find('VQAntiAddictionPopup')!.isActive]).toEqual([1, true]);
});
