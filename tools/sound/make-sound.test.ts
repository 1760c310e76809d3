/*
 * Runs the real synthesis and speech from the declared sounds to finished samples or mp3 bytes,
 * with nothing mocked. Most checks measure the result instead of comparing it with stored audio:
 * loudness, peaks, length and the jump between neighbouring samples. The loops over effects and
 * moods collect faulty names first, so one run reports them all.
 */
import { expect, test } from 'vitest';
import { type EffectName, effect, effects, type MoodName, moods, say, song, songClock, tune } from '#art/sound/index';
import { makeEffect } from './effect.ts';
import { level, loudness } from './loudness.ts';
import { makeSound } from './make-sound.ts';
import { readable } from './reading.ts';
import { RATE } from './samples.ts';
import { playSong } from './song.ts';
import { speak } from './speech.ts';
import { playTune } from './tune.ts';

const peakOf = (samples: Float32Array) => samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);

// The same line stands on both sides of another one, so state leaking between parallel runs would
// show as differing bytes.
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

// Each row holds the written text and what the speech program is to read; the percent sign, for
// instance, becomes words ahead of its number.
test.each([
  ['凶手是谁', "[[S;j'ong55]]手是谁"],
  ['哈哈~（小声）', '哈哈 小声'],
  ['等等——别走…', '等等，别走，'],
  ['打了50%的折', '打了百分之50的折'],
])('%s is read as %s', (text, read) => {
  expect(readable(text)).toBe(read);
});

test('every effect has its loudness, without clipping', async () => {
  const faulty: string[] = [];
  for (const name of Object.keys(effects) as EffectName[]) {
    const wish = -19 + (effect(name).recipe.level ?? 0);
    const samples = level(await makeEffect(effect(name)), wish);
    // Single hard knocks lose a little to the limiter.
    if (!(Math.abs(loudness(samples) - wish) < 2.5 && peakOf(samples) < 0.95)) faulty.push(name);
  }
  expect(faulty).toEqual([]);
});

test('every mood plays on without a seam, and so does a written melody', async () => {
  const faulty: string[] = [];
  for (const mood of Object.keys(moods) as MoodName[]) {
    for (const piece of [tune({ mood, seed: 5, seconds: 8 }), tune({ mood, melody: ["1 - 3 5 1' - - - ; 1115"] })]) {
      const samples = await playTune(piece);
      // For the first sample at(-1) wraps round to the last one, so steps[0] is the jump across
      // the seam. It may not exceed the largest jump inside the piece.
      const steps = samples.map((sample, i) => Math.abs(sample - samples.at(i - 1)!));
      if (!(steps[0]! <= peakOf(steps.subarray(1)))) faulty.push(mood);
    }
  }
  expect(faulty).toEqual([]);
});

test('the notes of a song sound at the moments of its chart', async () => {
  const moments = [0.4, 0.93, 1.21, 1.46, 2.02];
  // The first moment is step 2, and gaps are rounded to whole steps of 0.267: 0.53 seconds make
  // two. Between moments time is interpolated, so step 3 is (0.4 + 0.93) / 2 = 0.665; outside them
  // it runs on evenly, so step 0 is 0.4 - 0.534.
  const time = songClock(moments, 2, 0.267);
  expect(time.steps).toEqual([2, 4, 5, 6, 8]);
  expect([time(0), time(3), time(9)].map(at => at.toFixed(3))).toEqual(['-0.134', '0.665', '2.287']);

  const notes = time.steps.map(step => ({ at: time(step), player: 'dulcimer' as const, pitch: 74, seconds: 0.2 }));
  const samples = await playSong(song({ seconds: 3, parts: [{ loudness: -18, notes }] }));
  for (const moment of moments) {
    // Compares 10 ms from the moment on with 10 ms that end 5 ms before it. Equal lengths matter,
    // since loudness weighs such short pieces by their energy; 6 decibels more mean about four
    // times the power.
    const power = (from: number) => loudness(samples.slice(from * RATE, (from + 0.01) * RATE));
    expect(power(moment)).toBeGreaterThan(power(moment - 0.015) + 6);
  }
});

test('a repeating effect keeps its beat, and one that lasts never fades between its turns', async () => {
  expect((await makeEffect(effect('clock', { loop: true }))).length / RATE).toBe(4);
  const wind = await makeEffect(effect('wind', { loop: true }));
  // A fade at either end would make these quarter seconds much quieter than the whole.
  const [end, start] = [wind.subarray(-RATE / 4), wind.subarray(0, RATE / 4)];
  expect(loudness(end)).toBeGreaterThan(loudness(wind) - 6);
  expect(loudness(start)).toBeGreaterThan(loudness(wind) - 6);
});
