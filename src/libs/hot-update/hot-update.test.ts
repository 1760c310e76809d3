import { createSign, generateKeyPairSync } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { AppShell, FileServer, type Files, release } from '../testing/app-shell.ts';
import { startApp } from '../testing/start-app.ts';
import { compareVersion, parseManifest } from './manifest.ts';

const old = { 'index.html': 'old page', 'assets/same.js': 'same', 'assets/old.js': 'old code' };
const next = { 'index.html': 'new page', 'assets/same.js': 'same', 'assets/new.js': 'new code' };

let shell: AppShell;
let remote: FileServer;
let device: MemoryStore;
beforeEach(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  device = new MemoryStore();
  shell = await new AppShell().start();
  remote = await new FileServer().start();
  shell.put('/', release('1.0.0.5', old));
});
afterEach(async () => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  await Promise.all([shell.stop(), remote.stop()]);
});

/** Opens the packaged page, which may go on to another, and tells which page then runs. */
async function open({ updateKey, reachesHome = true }: { updateKey?: string; reachesHome?: boolean } = {}) {
  const page = {
    href: `${shell.url}/index.html`,
    search: '',
    replace(address: string) {
      this.href = address;
    },
  };
  vi.stubGlobal('location', page);
  const enter = () => startApp({ device, host: { ...shell.host, restartGame }, config: { updateKey } });
  const restartGame = vi.fn();
  let app = await enter();
  if (await app.openNewestVersion()) app = await enter();
  expect(await app.openNewestVersion()).toBe(false);
  if (reachesHome) app.keepVersion();
  const here = new URL('.', page.href).pathname;
  const manifest = shell.textOf(`${here}project.manifest`);
  const noRoom = vi.fn();
  return {
    version: parseManifest(manifest)!.version,
    folder: here,
    noRoom,
    clock: app.clock,
    /** What the update comes to. */
    async update(): Promise<string> {
      const updates = app.HotUpdateManager.instance;
      return new Promise(resolve => {
        restartGame.mockImplementation(() => resolve('restart'));
        const ends: string[] = [];
        const [success, fail] = ['success', 'fail'].map(end => () => void ends.push(end));
        updates.init({ manifest, success, fail, noRoom, complete: () => resolve(ends.join()) });
        void updates.checkUpdate(`${remote.url}/v1`);
      });
    },
  };
}

/** Every file that the running version's manifest names is there, as it says. */
function expectWhole({ version, folder }: { version: string; folder: string }): void {
  const files: Files = version === '1.0.0.5' ? old : next;
  for (const [name, content] of Object.entries(files)) expect(shell.textOf(folder + name)).toBe(content);
}

test('a newer version is fetched, without what has not changed, and the next start runs it', async () => {
  remote.put('/v1/', release('1.0.0.6', next));
  expect(await (await open()).update()).toBe('restart');
  expect(remote.asked.filter(path => path.includes('same'))).toEqual([]);
  const app = await open();
  expect(app.version).toBe('1.0.0.6');
  expectWhole(app);
  expect(await app.update()).toBe('success');

  // It makes room for the next but one, and gives way to a package that is newer.
  remote.put('/v1/', release('1.0.0.10', next));
  expect(await app.update()).toBe('restart');
  const later = await open();
  expect([later.version, later.folder === app.folder]).toEqual(['1.0.0.10', false]);
  shell.put('/', release('1.0.1.0', old));
  expect([(await open()).folder, shell.written]).toEqual(['/', []]);
});

test('an update that breaks off is taken up again, and three more rounds are made for a file', async () => {
  remote.put('/v1/', release('1.0.0.6', next));
  remote.broken.push(...Array(4).fill('new.js'));
  expect(await (await open()).update()).toBe('fail');
  expect((await open()).version).toBe('1.0.0.5');
  remote.asked.length = 0;
  remote.broken.push(...Array(3).fill('new.js'));
  expect(await (await open()).update()).toBe('restart');
  expect(remote.asked.filter(path => path.endsWith('index.html'))).toEqual([]);
  expectWhole(await open());
});

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
const ourKey = publicKey.export({ type: 'spki', format: 'pem' }) as string;
const signed = (files: Files): Files => {
  const signature = createSign('sha256').update(files['project.manifest']!).sign(privateKey, 'base64');
  return { ...files, 'project.manifest.sig': signature };
};
const newer = release('1.0.0.6', next);

test.each<[string, Files, string, string?]>([
  ['an older version', release('1.0.0.4', next), 'success'],
  [
    'an older version under a newer number',
    { ...newer, ...release('1.0.0.4', next), 'version.manifest': newer['version.manifest']! },
    'success',
  ],
  ['a damaged file', { ...newer, 'assets/new.js': 'bad code' }, 'fail'],
  ['a file outside of the game', release('1.0.0.6', { ...next, '../../evil.js': 'evil' }), 'fail'],
  ['half a manifest', { ...newer, 'project.manifest': String(newer['project.manifest']).slice(0, 99) }, 'fail'],
  ['nothing', {}, 'fail'],
  ['a version without a page', release('1.0.0.6', { 'assets/new.js': 'new code' }), 'fail'],
  ['no signature', newer, 'fail', ourKey],
  [
    'the signature of another manifest',
    { ...newer, 'project.manifest.sig': signed(release('1.0.0.7', next))['project.manifest.sig']! },
    'fail',
    ourKey,
  ],
  ['our signature', signed(newer), 'restart', ourKey],
])('a server that offers %s', async (_case, files, end, key) => {
  remote.put('/v1/', files);
  expect(await (await open({ updateKey: key })).update()).toBe(end);
  const app = await open({ updateKey: key });
  expect(app.version).toBe(end === 'restart' ? '1.0.0.6' : '1.0.0.5');
  expectWhole(app);
});

test('whatever the write at which the phone dies, the game starts with one whole version, and updates in the end', async () => {
  remote.put('/v1/', newer);
  const versions = new Set<string>();
  for (let writes = 0; !versions.has('1.0.0.6'); writes++) {
    shell.writesLeft = writes;
    const isDead = vi.waitFor(() => expect(shell.writesLeft).toBeLessThan(0), { timeout: 5000 });
    await Promise.race([(await open()).update(), isDead]);
    const app = await open();
    expectWhole(app);
    versions.add(app.version);
  }
  expect([...versions]).toEqual(['1.0.0.5', '1.0.0.6']);
});

test('a version that is closed before it reaches the home screen has another chance', async () => {
  remote.put('/v1/', newer);
  expect(await (await open()).update()).toBe('restart');
  for (const reachesHome of [false, true, false, false]) expect((await open({ reachesHome })).version).toBe('1.0.0.6');
});

test('a version that does not reach the home screen makes way for the one before, and does not come back', async () => {
  for (const version of ['1.0.0.6', '1.0.0.7']) {
    remote.put('/v1/', release(version, next));
    expect(await (await open()).update()).toBe('restart');
    if (version === '1.0.0.6') await open();
  }
  await open({ reachesHome: false });
  const broken = await open({ reachesHome: false });
  remote.put('/v1/', release('1.0.0.8', next));
  // The one before stays where it is until this one has proven itself.
  expect([broken.version, await broken.update()]).toEqual(['1.0.0.7', 'success']);
  remote.put('/v1/', release('1.0.0.7', next));
  const before = await open();
  expect([before.version, await before.update()]).toEqual(['1.0.0.6', 'success']);
  expectWhole(await open());
  remote.put('/v1/', release('1.0.0.8', next));
  expect(await (await open()).update()).toBe('restart');
  expect((await open()).version).toBe('1.0.0.8');
});

test('nobody waits for a server that falls silent: what it still sends is for the next start', async () => {
  remote.put('/v1/', newer);
  remote.silent.push('new.js');
  const app = await open();
  const update = app.update();
  await vi.waitFor(() => expect(remote.asked.join()).toContain('new.js'));
  app.clock.advance(10_000);
  expect(await update).toBe('fail');
  remote.speak();
  await vi.waitFor(() => expect(shell.written.join()).toContain('project.manifest'));
  expect((await open()).version).toBe('1.0.0.6');
});

test('a server that stays silent is asked again at the next start', async () => {
  remote.put('/v1/', newer);
  remote.silent.push('.js', '.html');
  const app = await open();
  void app.update();
  await vi.waitFor(() => expect(remote.asked.join()).toContain('new.js'));
  const asked = [...remote.asked];
  app.clock.advance(60_000);
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(remote.asked).toEqual(asked);
  remote.speak();
  expect(await (await open()).update()).toBe('restart');
});

test('a full phone fetches nothing twice, is left as it was, and says so once', async () => {
  const big = { ...next, 'assets/new.js': 'new code'.repeat(1000) };
  remote.put('/v1/', release('1.0.0.6', big));
  shell.room = 1000;
  const told: number[] = [];
  for (let start = 0; start < 2; start++) {
    remote.asked.length = 0;
    const app = await open();
    expect([app.version, await app.update()]).toEqual(['1.0.0.5', 'fail']);
    expect(new Set(remote.asked).size).toBe(remote.asked.length);
    expect(shell.written).toEqual([]);
    told.push(app.noRoom.mock.calls.length);
  }
  expect(told).toEqual([1, 0]);
  shell.room = 100_000;
  expect(await (await open()).update()).toBe('restart');
});

test('an address that is not secure is never asked', async () => {
  const app = await open();
  const { HotUpdateManager } = await startApp({ device, host: shell.host });
  const fail = vi.fn();
  HotUpdateManager.instance.init({ manifest: shell.textOf('/project.manifest'), fail });
  const ask = vi.spyOn(globalThis, 'fetch');
  await HotUpdateManager.instance.checkUpdate('http://files.test/v1');
  expect([fail.mock.calls.length, ask.mock.calls, app.version]).toEqual([1, [], '1.0.0.5']);
});

test.each([
  ['1.0.10.0', '1.0.9.9', 1],
  ['1.0.0.5', '1.0.0.5', 0],
  ['1.0', '1.0.0.1', 0],
  ['1.0.0.9', '1.0.0.10', -1],
])('version %s beside %s', (first, second, sign) => {
  expect(Math.sign(compareVersion(first, second))).toBe(sign);
});
