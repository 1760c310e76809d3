import { afterEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { SongTime } from './song-time.ts';

const FRAME = 1 / 59;
const heard = vi.spyOn(G.audio, 'musicHeard', 'get');
const moved = vi.spyOn(G.audio, 'moveMusicTo');
afterEach(() => void vi.clearAllMocks());

/** Frames of a phone that draws as many pictures a second; the game makes up for at most three frames with each. */
function play(song: SongTime, pictures: number, latency = 0): void {
  for (let picture = 1; picture <= pictures * 10; picture++) {
    heard.mockReturnValue(picture / pictures - latency);
    for (let frame = 0; frame < Math.min(3, 59 / pictures); frame++) song.pass(FRAME);
  }
}

test.each([
  [59, 0],
  [15, 0],
  [59, 0.1],
])('with %d pictures a second, and %d s to the ear, the notes stay with the sound', (pictures, latency) => {
  const song = new SongTime();
  play(song, pictures, latency);
  expect(Math.abs(song.seconds - (10 - latency))).toBeLessThan(0.02);
  expect(moved).not.toHaveBeenCalled();
});

test('after a standstill the music goes back to what was shown last', () => {
  const song = new SongTime();
  heard.mockReturnValue(0.4);
  song.pass(FRAME);
  expect(moved).toHaveBeenCalledWith(0);
  expect(song.seconds).toBeCloseTo(FRAME);
});

test('without sound the frames count', () => {
  const song = new SongTime();
  heard.mockReturnValue(null);
  for (let frame = 0; frame < 59; frame++) song.pass(FRAME);
  expect(song.seconds).toBeCloseTo(1);
});
