import { expect, test, vi } from 'vitest';
import { system } from '#engine';
import { type DouyinHost, PlatformTT } from './platform-tt.ts';
import { PlatformWX, type WeChatHost } from './platform-wx.ts';

test.each([
  ['WeChat', (host: object) => new PlatformWX(host as WeChatHost)],
  ['Douyin', (host: object) => new PlatformTT(host as DouyinHost)],
])('what %s says of the foreground reaches all that save and sound, once', (_name, platform) => {
  const host = { onShow: vi.fn(), onHide: vi.fn() };
  const heard: string[] = [];
  for (const event of ['hide', 'show']) system.events.on(event, () => heard.push(event));
  platform(host).init();
  const [[hide], [show]] = [host.onHide.mock.calls[0]!, host.onShow.mock.calls[0]!];
  hide();
  hide();
  show({});
  expect(heard).toEqual(['hide', 'show']);
});

test('a host that knows no timeline shares with friends all the same', () => {
  const host = { showShareMenu: vi.fn(), onShareAppMessage: vi.fn() };
  new PlatformWX(host as unknown as WeChatHost).initShareMenu();
  expect(host.onShareAppMessage).toHaveBeenCalled();
});
