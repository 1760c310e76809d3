import { beforeEach, expect, test, vi } from 'vitest';
import { startApp } from '../testing/start-app.ts';

async function start() {
  const app = await startApp();
  const engine = await import('#engine');
  const sounds = Object.fromEntries(['tap', 'song'].map(name => [name, { seconds: 1, pack: 0, at: 0, bytes: 0 }]));
  const manifest = {
    pages: [],
    prefabPages: {},
    frames: {},
    sounds,
    soundPacks: [{ url: '', bytes: 0 }],
    skeletons: {},
  };
  engine.bundles.provide({ main: async () => ({ manifest, prefabs: {}, data: {} }) });
  const [tap, song] = await Promise.all(
    ['tap', 'song'].map(path => app.EngineUtil.loadAsset({ paths: path, type: engine.AudioClip })),
  );
  return { ...app, tap: tap!, song: song!, audio: app.AudioManager.instance, run: engine.loop.step.bind(engine.loop) };
}
let app: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  app = await start();
});

test("volumes are the player's own: 0 silences, and music goes on from where it was", async () => {
  const { audio, song, tap, VQHttp } = app;
  audio.playBgm(song);
  const effect = audio.playEffect(tap);
  audio.setVolume(0);
  expect([effect > 0, audio.isBgmPlaying(), audio.playEffect(tap)]).toEqual([true, false, -1]);
  audio.setBgmVolume(0.5);
  expect(audio.isBgmPlaying()).toBe(true);
  const saved = await new Promise(success => VQHttp.instance.getUserData(false, success));
  expect(saved).toMatchObject({ audio: { bgmVolume: 0.5, effectVolume: 0 } });
});

test('a clip that is played once leaves memory at its end, when stopped, and when it came too late', async () => {
  const { audio, tap } = app;
  const release = vi.spyOn(tap, 'release');
  await audio.playEffectPath('tap', '', true);
  for (let frame = 0; frame < 70; frame++) app.run();
  expect(release).toHaveBeenCalledTimes(1);
  await audio.playEffectPath('tap', '', true, true);
  audio.stopEffect('tap');
  expect(release).toHaveBeenCalledTimes(2);
  const late = Promise.all([audio.playEffectPath('tap', '', true), audio.playBgmPath('song')]);
  audio.stopAllEffect();
  await late;
  expect([release.mock.calls.length, audio.isBgmPlaying()]).toEqual([3, false]);
});

test("the game's settings move the clicks of popups, and a restart silences whatever plays", async () => {
  const { audio, tap, song } = app;
  const [{ AudioPlayer }, { G_Audio }] = await Promise.all([import('#engine'), import('#core')]);
  const volume = vi.spyOn(AudioPlayer.prototype, 'effectsVolume', 'set');
  audio.playEffect(tap);
  G_Audio.setEffectsVolume(0.2);
  audio.playEffect(tap);
  expect(volume).toHaveBeenLastCalledWith(0.2);

  const game = new AudioPlayer();
  game.playMusic(song);
  app.vq.restartGame = vi.fn();
  app.VQUtil.restartGame();
  expect([game.isMusicPlaying, vi.mocked(app.vq.restartGame).mock.calls.length]).toEqual([false, 1]);
});
