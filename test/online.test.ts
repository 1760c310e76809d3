/** A build that names a game server, against one on this machine. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameServer } from '#libs/testing/game-server';
import { type App, newPhone, restart, startApp } from './app.ts';

vi.setConfig({ testTimeout: 120_000 });

let server: GameServer;
/** Who sent the link that opens the game. */
let invite: string;
beforeEach(async () => {
  invite = '';
  server = await new GameServer().start();
  vi.stubEnv('VITE_GAME_SERVER', server.url);
  const login = ({ success }: { success(result: object): void }) => success({ code: 'player' });
  vi.stubGlobal('vq', { login, getLaunchOptionsSync: () => ({ query: { invite } }) });
});
afterEach(async () => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  await server.stop();
});

test('progress follows the player to another phone, and play goes on when the server is gone', async () => {
  let app = await startApp();
  await app.press('home', 'btn_start');
  await app.press('levelTypeSelect', 'mode_1');
  app.engine.system.events.emit('hide');
  await vi.waitFor(() => expect(server.accounts[0]!.data.userData).toContain('"cur_vit":"\\"29\\""'));

  app = await startApp({ ...newPhone(), now: app.engine.clock.now() });
  expect([app.textOf('lab_vit'), server.accounts.length]).toEqual(['29', 1]);

  await server.stop();
  app = await restart(app);
  expect([app.textOf('lab_vit'), app.errors]).toEqual(['29', []]);
});

function pass(app: App, level: number): void {
  const { G_Playinfo, property } = app;
  G_Playinfo.getData(property.obj_level)[level] = { id: level, finish: 1 };
  G_Playinfo.save(property.obj_level);
  app.engine.system.events.emit('hide');
}

test("who plays on a second phone without a server hears that the account's progress takes its place", async () => {
  const first = await startApp();
  pass(first, 1);
  await vi.waitFor(() => expect(server.accounts[0]!.data.userData).toContain('finish'));
  server.refusedRoute = 'User/login';
  let second = await startApp({ ...newPhone(), now: first.engine.clock.now() });
  pass(second, 2);
  server.refusedRoute = '';
  second = await restart(second);
  expect(second.textOf('VQTipPopup/message')).toContain('现在用的是账号里的那份');
  expect(Object.keys(second.G_Playinfo.getData(second.property.obj_level))).toEqual(['1']);
  second = await restart(second);
  expect(second.find('VQTipPopup')).toBeNull();
});

test('what was played before there was an account goes into one that was merely opened elsewhere', async () => {
  server.refusedRoute = 'User/login';
  let first = await startApp();
  pass(first, 1);
  server.refusedRoute = '';
  const second = await startApp({ ...newPhone(), now: first.engine.clock.now() + 3_600_000 });
  second.engine.system.events.emit('hide');
  await vi.waitFor(() => expect(server.accounts[0]!.data.userData).toBeTruthy());
  first = await restart(first, 7200);
  expect(Object.keys(first.G_Playinfo.getData(first.property.obj_level))).toEqual(['1']);
});

test('levels that were passed on either of two phones are passed on both', async () => {
  const levels = ({ G_Playinfo, property }: App) => Object.keys(G_Playinfo.getData(property.obj_level)).join();
  const onServer = (level: number) =>
    vi.waitFor(() => expect(server.accounts[0]!.data.userData).toContain(`\\"id\\":${level}`));
  let first = await startApp();
  pass(first, 1);
  await onServer(1);
  let second = await startApp({ ...newPhone(), now: first.engine.clock.now() + 3_600_000 });
  pass(second, 2);
  await onServer(2);
  // The first phone goes on with its own copy, which then is the newest.
  server.refusedRoute = 'User/login';
  first = await restart(first, 7200);
  pass(first, 3);
  server.refusedRoute = '';
  first = await restart(first, 60);
  pass(first, 4);
  await onServer(4);
  second = await restart(second, 7200);
  expect([levels(first), levels(second)]).toEqual(['1,2,3,4', '1,2,3,4']);
});

test('an invited friend counts who is new or was away for a week', async () => {
  const counted = () => server.dataOf('Game/bindInviter').map(({ inviterUserId }) => inviterUserId);
  let app: App | undefined;
  for (const [day, friend, inviters] of [
    [0, '7', ['7']],
    [1, '8', ['7']],
    [8, '9', ['7', '9']],
  ] as const) {
    invite = friend;
    app = app ? await restart(app, day * 86_400) : await startApp();
    await vi.waitFor(() => expect(counted()).toEqual(inviters));
    await app.run(61);
  }
});
