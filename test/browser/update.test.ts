/** The built game as an installed app, which fetches its next version and goes on with it. */
import { readFileSync } from 'node:fs';
import { readdir } from 'node:fs/promises';
import { join, relative } from 'node:path';
import type { Browser, BrowserContext } from 'playwright-core';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppShell, FileServer, type Files, release } from '#libs/testing/app-shell';
import { GameServer } from '#libs/testing/game-server';
import { launchBrowser } from '#tools/play-page';
import { buildGame } from './game.ts';

vi.setConfig({ testTimeout: 240_000 });

let server: GameServer;
let remote: FileServer;
let shell: AppShell;
let browser: Browser;
beforeEach(async () => {
  server = await new GameServer().start();
  remote = await new FileServer().start();
  shell = await new AppShell().start();
  browser = await launchBrowser();
});
afterEach(async () => {
  vi.unstubAllEnvs();
  await browser.close();
  for (const each of [server, remote, shell]) await each.stop();
});

async function filesIn(folder: string): Promise<Files> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const paths = entries.filter(entry => entry.isFile()).map(entry => join(entry.parentPath, entry.name));
  // One after another: systems let a process open only so many files.
  return Object.fromEntries(paths.map(path => [relative(folder, path), readFileSync(path)]));
}

/** What an app gives to its page. */
async function addShell(phone: BrowserContext): Promise<void> {
  const { env, getFileSystemManager } = shell.host;
  await phone.exposeFunction(
    'askApp',
    (operation: 'mkdir' | 'rmdir' | 'writeFile', options: never) =>
      new Promise<void>(success => getFileSystemManager()[operation]({ ...(options as object), success } as never)),
  );
  const operation = (name: string) =>
    `${name}: ({ success, fail, ...options }) => askApp('${name}', options).then(success, fail)`;
  const content = `
    gamePlatform = 'android';
    nativeShell = { callStaticMethod: () => null };
    const files = { ${['mkdir', 'rmdir', 'writeFile'].map(operation)}, readFileSync: () => null };
    vq = { env: ${JSON.stringify(env)}, getFileSystemManager: () => files };`;
  await phone.addInitScript({ content });
}

test('an installed app goes on with its next version, also after a restart', async () => {
  vi.stubEnv('VITE_GAME_SERVER', server.url);
  vi.stubEnv('VITE_REMOTE_FILES', remote.url);
  vi.stubEnv('VITE_CLIENT_VERSION', '1.0.0.22');
  const files = await filesIn(await buildGame());
  shell.put('/', files);
  const { 'project.manifest': _, 'version.manifest': __, ...game } = files;
  const page = String(game['index.html']).replace(/<title>.*<\/title>/, '<title>1.0.1</title>');
  remote.put('/hotupdate/v1_0_1/', release('1.0.1.23', { ...game, 'index.html': page }));
  server.update = { clientVersion: '1.0.1' };

  const phone = await browser.newContext({ viewport: { width: 150, height: 267 } });
  await addShell(phone);
  for (let start = 0; start < 2; start++) {
    const app = await phone.newPage();
    app.setDefaultTimeout(180_000);
    await app.goto(`${shell.url}/index.html?driver`);
    await app.waitForFunction(() => document.title === '1.0.1' && window.driver?.screens().includes('home'));
    await app.close();
  }
  const fetched = remote.asked.filter(path => !path.endsWith('.manifest'));
  expect(fetched).toEqual(['/hotupdate/v1_0_1/index.html']);
});
