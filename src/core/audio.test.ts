import { beforeEach, expect, test, vi } from 'vitest';
import { AudioPlayer, bundles, MemoryStore, storage } from '#engine';
import { GameAudio } from './audio.ts';
import { G_Res } from './res.ts';
import { bundleWith } from './testing/load-tables.ts';

const clip = { seconds: 2, pack: 0, at: 0, bytes: 0 };
const started = vi.spyOn(AudioPlayer.prototype, 'playEffect');
const music = vi.spyOn(AudioPlayer.prototype, 'playMusic');
let audio: GameAudio;

beforeEach(async () => {
  storage.use(new MemoryStore());
  bundles.provide({
    Game: async () => bundleWith({ sounds: { 'Audio/bgm': clip, 'Audio/win': clip } }),
    level_x: async () => bundleWith({ sounds: { 'audio/bgm': clip, 'audio/hello': clip } }),
  });
  G_Res.init();
  await Promise.all([G_Res.loadBundle('game'), G_Res.loadBundle('level_x')]);
  audio = new GameAudio();
  audio.init();
  vi.clearAllMocks();
});

const musicPlayed = () => music.mock.calls.map(([clip]) => clip.name);

test('a clip is found by its name, or in a level by its path', async () => {
  expect(await audio.playEffect('win', 'game')).toBe(2);
  expect(await audio.playEffect('audio/hello', 'level_x')).toBe(2);
  expect(await audio.playEffect('audio/gone', 'level_x')).toBe(0);
});

test('switched off, music is silent, even when there is no successor', () => {
  audio.playMusic('bgm', 'game');
  audio.playMusic('audio/gone', 'level_x');
  const player = music.mock.contexts[0] as AudioPlayer;
  expect(player.isMusicPlaying).toBe(true);
  audio.setMusic(true);
  expect(player.isMusicPlaying).toBe(false);
});

test('music asked for while it is off starts when it is switched on, also by the next start', () => {
  audio.setMusic(true);
  audio.save();
  audio = new GameAudio();
  audio.init();
  audio.playMusic('bgm', 'game');
  expect(musicPlayed()).toEqual([]);
  audio.setMusic(false);
  expect(musicPlayed()).toEqual(['Audio/bgm']);
});

test('a running loop goes on, any other effect starts again', async () => {
  for (let times = 0; times < 2; times++) {
    await audio.playEffect('win', 'game', { key: 'loop', isLoop: true });
    await audio.playEffect('win', 'game');
  }
  expect(started).toHaveBeenCalledTimes(3);
  expect(started.mock.results[1]!.value.isAlive).toBe(false);
  expect(started.mock.results[2]!.value.isAlive).toBe(true);
});

test('a sound asked for just before all others stop is heard', async () => {
  await audio.playEffect('audio/hello', 'level_x', { flag: 'level_x', key: 'one' });
  const next = audio.playEffect('audio/hello', 'level_x', { flag: 'level_x', key: 'two' });
  audio.stopEffectByFlag('level_x');
  await next;
  expect(started.mock.results.map(({ value }) => value.isAlive)).toEqual([false, true]);
});

test('a closed level is silent: what plays stops, and what was just asked for never starts', async () => {
  await audio.playEffect('audio/hello', 'level_x', { flag: 'level_x', key: 'one' });
  const late = audio.playEffect('audio/hello', 'level_x', { flag: 'level_x', key: 'two' });
  audio.banEffectByFlag('level_x');
  expect(await audio.playEffect('audio/hello', 'level_x', { flag: 'level_x' })).toBeUndefined();
  audio.unBanEffectByFlag('level_x');
  await late;
  expect(started).toHaveBeenCalledTimes(1);
  expect(started.mock.results[0]!.value.isAlive).toBe(false);
  expect(await audio.playEffect('audio/hello', 'level_x', { flag: 'level_x' })).toBe(2);
});
