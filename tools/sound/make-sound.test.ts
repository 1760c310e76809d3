import { expect, test } from 'vitest';
import { type EffectName, effect, effects, type MoodName, moods, say, tune } from '#art/sound/index';
import { makeEffect } from './effect.ts';
import { level, loudness } from './loudness.ts';
import { makeSound } from './make-sound.ts';
import { readable } from './reading.ts';
import { RATE } from './samples.ts';
import { speak } from './speech.ts';
import { playTune } from './tune.ts';

const peakOf = (samples: Float32Array) => samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);

test('a line becomes a small file, the same each time, also when lines are made side by side', async () => {
  const line = say('girl', '快看那里，墙上有一只猫');
  const [first, other, again] = await Promise.all([line, say('boss', '别动'), line].map(makeSound));
  expect(again!.mp3).toEqual(first!.mp3);
  expect(other!.mp3).not.toEqual(first!.mp3);
  expect(first!.seconds).toBeGreaterThan(1.5);
  expect(first!.seconds).toBeLessThan(4);
  expect(first!.mp3.length).toBeLessThan(20_000);
});

test('a line without anything to say is a fault of its declaration', async () => {
  await expect(speak(say('man', '……'))).rejects.toThrow('Nothing to speak in "……"');
});

test.each([
  ['凶手是谁', "[[S;j'ong55]]手是谁"],
  ['哈哈~（小声）', '哈哈 小声'],
  ['等等——别走…', '等等，别走，'],
  ['打了50%的折', '打了百分之50的折'],
])('%s is read as %s', (text, read) => {
  expect(readable(text)).toBe(read);
});

test('every effect has its loudness, without clipping', () => {
  const faulty = (Object.keys(effects) as EffectName[]).filter(name => {
    const wish = -19 + (effect(name).recipe.level ?? 0);
    const samples = level(makeEffect(effect(name)), wish);
    // Single hard knocks lose a little to the limiter.
    return !(Math.abs(loudness(samples) - wish) < 2.5 && peakOf(samples) < 0.95);
  });
  expect(faulty).toEqual([]);
});

test('every mood plays on without a seam', () => {
  const faulty = (Object.keys(moods) as MoodName[]).filter(mood => {
    const samples = playTune(tune({ mood, seed: 5, seconds: 8 }));
    const steps = samples.map((sample, i) => Math.abs(sample - samples.at(i - 1)!));
    return !(steps[0]! <= peakOf(steps.subarray(1)));
  });
  expect(faulty).toEqual([]);
});

test('a repeating effect keeps its beat, and one that lasts never fades between its turns', () => {
  expect(makeEffect(effect('clock', { loop: true })).length / RATE).toBe(4);
  const wind = makeEffect(effect('wind', { loop: true }));
  const [end, start] = [wind.subarray(-RATE / 4), wind.subarray(0, RATE / 4)];
  expect(loudness(end)).toBeGreaterThan(loudness(wind) - 6);
  expect(loudness(start)).toBeGreaterThan(loudness(wind) - 6);
});
