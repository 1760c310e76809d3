/** A build that names a game server, against one on this machine. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameServer } from '#libs/testing/game-server';
import { newPhone, restart, startApp } from './app.ts';

vi.setConfig({ testTimeout: 120_000 });

let server: GameServer;
beforeEach(async () => {
  server = await new GameServer().start();
  vi.stubEnv('VITE_GAME_SERVER', server.url);
  const login = ({ success }: { success(result: object): void }) => success({ code: 'player' });
  vi.stubGlobal('vq', { login });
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
