import { expect, test, vi } from 'vitest';
import type { ShareMessage } from '../facade/types.ts';
import { startApp } from '../testing/start-app.ts';

test("shares carry the player's id, with a title and a picture of the server's", async () => {
  const shareAppMessage = vi.fn();
  const onShareAppMessage = vi.fn<(provide: () => ShareMessage) => void>();
  const host = { shareAppMessage, onShareAppMessage };
  const { ShareUtil, VQConfig } = await startApp({ host, config: { remoteUrl: 'https://files.test/' } });
  ShareUtil.init(7);
  ShareUtil.share();
  expect([onShareAppMessage.mock.calls, shareAppMessage.mock.lastCall]).toEqual([[], [{ query: 'invite=7' }]]);

  VQConfig.share = { open: true, title: ['来玩'], imageUrl: ['__URL__a.png?__URL__'] };
  ShareUtil.init(7);
  const drawn = { title: '来玩', imageUrl: 'https://files.test/share/a.png?__URL__', query: 'invite=7' };
  expect(onShareAppMessage.mock.lastCall![0]()).toEqual(drawn);
  ShareUtil.share('', 'own.png');
  expect(shareAppMessage.mock.lastCall).toEqual([{ ...drawn, imageUrl: 'own.png' }]);
});

test.each([
  [undefined, []],
  ['5', []],
  ['8', [{ inviterUserId: '8' }]],
])('a player with id 5 who came through an invitation of %s', async (invite, sent) => {
  const query: Record<string, string> = invite ? { invite } : {};
  const host = { getLaunchOptionsSync: () => ({ query }) };
  const { ShareUtil, LoginModel, VQHttp } = await startApp({ host });
  LoginModel.instance.initData({ uid: 5 });
  const req = vi.spyOn(VQHttp.instance, 'req').mockImplementation(({ ended }) => ended!());
  expect(await ShareUtil.bindInviter()).toBeNull();
  expect(req.mock.calls.map(([{ data }]) => data)).toEqual(sent);
});
