import { expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import type { ShareMessage } from '../facade/types.ts';
import type { UserLogin } from '../model/login-model.ts';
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

const player = { uid: 5, loginToken: 'token' };
const guest = { uid: 1 };

test.each<[string, { invite?: string; login?: UserLogin; counts?: boolean; isServerAway?: boolean }[], number]>([
  ['nobody invited', [{}], 0],
  ['used their own invitation', [{ invite: '5' }], 0],
  ['came through a friend, twice', [{ invite: '8' }, { invite: '8' }], 1],
  ['came while the server was away', [{ invite: '8', isServerAway: true }, { counts: false }], 1],
  ['came before they had an account', [{ invite: '8', login: guest }, {}], 1],
  ['only looked like a new player', [{ invite: '8', login: guest }, { counts: false }, {}], 0],
])('somebody who %s counts as invited as often as they should', async (_who, starts, times) => {
  const device = new MemoryStore();
  const told: unknown[] = [];
  for (const { invite, login = player, counts, isServerAway } of starts) {
    const host = { getLaunchOptionsSync: () => ({ query: (invite ? { invite } : {}) as Record<string, string> }) };
    const { ShareUtil, LoginModel, VQHttp } = await startApp({ device, host });
    LoginModel.instance.initData(login);
    vi.spyOn(VQHttp.instance, 'req').mockImplementation(({ data, success, ended }) => {
      if (!isServerAway) {
        told.push(data);
        success!({});
      }
      ended!();
    });
    await ShareUtil.bindInviter(counts);
  }
  expect(told).toEqual(Array(times).fill({ inviterUserId: '8' }));
});
