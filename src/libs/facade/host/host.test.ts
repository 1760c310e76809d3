import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { UserInfoTap, Vq } from '../types.ts';

beforeEach(() => {
  vi.resetModules();
});
afterEach(() => {
  vi.unstubAllGlobals();
});

async function adapterOn(host: object) {
  vi.stubGlobal('tt', host);
  const { createAdapter } = await import('./index.ts');
  return createAdapter({} as Vq) as Vq;
}

test('what the host can ask its player is asked there', async () => {
  const names = ['authorize', 'getUserInfo', 'joinGroup'] as const;
  const host = Object.fromEntries(names.map(name => [name, vi.fn()]));
  const adapter = await adapterOn(host);
  for (const name of names) {
    const options = { groupid: '1', scope: 'scope.userInfo', success() {} };
    adapter[name](options);
    expect(host[name]).toHaveBeenCalledExactlyOnceWith(options);
  }
  expect(adapter.openSetting).toBeUndefined();
});

test.each([
  [{ userInfo: { nickName: 'Ann' }, errMsg: 'getUserInfo:ok' }, 0],
  [{ errMsg: 'getUserInfo:fail auth deny' }, -1],
])("a tap on the host's button with %j has the code %i", async (result, errCode) => {
  const button = { onTap: (listener: (result: object) => void) => listener(result), hide: vi.fn() };
  const createUserInfoButton = vi.fn(() => button);
  const adapter = await adapterOn({ createUserInfoButton });
  const style = { left: 1, top: 2, width: 3, height: 4 };
  const overlay = adapter.createUserInfoButton({ style })!;
  expect(createUserInfoButton).toHaveBeenCalledWith({ type: 'text', text: '', style });
  const taps: UserInfoTap[] = [];
  overlay.onTap(tap => taps.push(tap));
  expect(taps).toEqual([{ ...result, errCode }]);
  overlay.hide();
  expect(button.hide).toHaveBeenCalledOnce();
});
