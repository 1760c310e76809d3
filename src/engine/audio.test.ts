import { beforeEach, expect, test } from 'vitest';
import { AudioClip } from './assets/audio-clip.ts';
import { AudioPlayer, audio } from './audio.ts';

const clip = (seconds: number) => new AudioClip(`${seconds} s`, seconds);

beforeEach(() => audio.stopAll());

test('an effect tells its end once, after its own length; one that is stopped or repeats does not', () => {
  const player = new AudioPlayer();
  const ended: string[] = [];
  player.playEffect(clip(1), false, () => ended.push('short'));
  player.playEffect(clip(2), false, () => ended.push('long'));
  player.playEffect(clip(1), false, () => ended.push('stopped')).stop();
  const endless = player.playEffect(clip(1), true, () => ended.push('endless'));

  audio.advance(0.9);
  expect(ended).toEqual([]);
  audio.advance(0.2);
  expect(ended).toEqual(['short']);
  audio.advance(5);
  expect(ended).toEqual(['short', 'long']);
  expect(endless.isPlaying).toBe(true);
});

test('a pause takes no time off a sound', () => {
  const player = new AudioPlayer();
  const effect = player.playEffect(clip(1));
  audio.advance(0.5);
  effect.pause();
  audio.advance(5);
  effect.resume();
  audio.advance(0.4);
  expect(effect.isAlive).toBe(true);
  audio.advance(0.2);
  expect(effect.isAlive).toBe(false);
});

test('two services share one music, and neither stops the other by its own silence', () => {
  const [game, framework] = [new AudioPlayer(), new AudioPlayer()];
  game.playMusic(clip(30));
  framework.playMusic(clip(20));
  expect([game.isMusicPlaying, framework.isMusicPlaying]).toEqual([false, true]);

  game.stopMusic();
  game.resumeMusic();
  expect([game.isMusicPlaying, framework.isMusicPlaying]).toEqual([false, true]);
});

test('all effects stop, the music goes on', () => {
  const [game, framework] = [new AudioPlayer(), new AudioPlayer()];
  game.playMusic(clip(30));
  const effects = [game.playEffect(clip(3)), framework.playEffect(clip(3), true)];
  audio.stopAllEffects();
  expect(effects.map(effect => effect.isAlive)).toEqual([false, false]);
  expect(game.isMusicPlaying).toBe(true);
});
