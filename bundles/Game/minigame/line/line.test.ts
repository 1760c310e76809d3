/*
 * Plays the sinking hook with simulated touches, lets time run, and reads the nodes by name. Each
 * test begins on a page of its own; afterwards the touches are cancelled, so that no finger stays
 * down for the next test, and no error may have been gathered.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { touches } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import page from '../prefab/draw_game.tsx';
import { playPage } from '../testing.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => {
  touches.cancelAll();
  expect(errors).toEqual([]);
});

const panels = () => ['win', 'lose'].map(name => get(name).active);
const isOver = () => panels().includes(true);

test('a hook that nobody steers hits a rock once there was time to read, and the next try begins at the top', async () => {
  const top = get('img').position;
  await run(3);
  expect(isOver()).toBe(false);
  await until(isOver, 'the rock', 3);
  expect(panels()).toEqual([false, true]);
  const end = get('img').position;
  await run(0.5);
  expect(get('img').position).toEqual(end);
  await tap('btnOk');
  expect(panels()).toEqual([false, false]);
  // The hook sinks 5 units in a frame, so this leaves room for seven frames since the restart.
  expect(top.y - get('img').y).toBeLessThan(40);
});

test('whoever looks ahead reaches the ground', async () => {
  const middle = get('draw_game').worldPosition();
  touches.down(1, middle.x, middle.y);
  // Where to be sideways for each rock in turn; a rock counts until the hook is 80 units below it,
  // and after the last one the middle will do.
  const room = [0, 0, 200, 60, -60];
  const isAhead = (_: number, index: number) => get(`shitou${index + 1}`).y - 80 < get('img').y;
  await until(() => {
    const way = (room.find(isAhead) ?? 0) - get('img').x;
    // Twice the gap, cut to 220: with 200 to go the finger stands at 220, which moves the hook 6.6
    // units in a frame.
    touches.move(1, middle.x + Math.max(-220, Math.min(220, way * 2)), middle.y);
    return isOver();
  }, 'the end');
  expect(panels()).toEqual([true, false]);
});

test('the finger steers from where it comes down, and with each move, also back there', async () => {
  const { x, y } = get('draw_game').worldPosition();
  touches.down(1, x - 60, y);
  await run(0.1);
  expect(get('buoy').x).toBe(-60);
  touches.move(1, x + 100, y);
  await run(0.1);
  touches.move(1, x + 5, y);
  await run(0.1);
  expect(get('buoy').x).toBe(5);
});

test('the buoy stays where a finger has left it, as the drift does, and begins in the middle again', async () => {
  const { x, y } = get('draw_game').worldPosition();
  touches.down(1, x, y);
  touches.move(1, x + 150, y);
  touches.up(1, x + 150, y);
  await run(0.2);
  // At 150 the hook drifts 4.5 units in a frame, so it passes 30 in the seventh.
  expect([get('buoy').x, get('img').x > 30]).toEqual([150, true]);
  await until(isOver, 'the wall', 3);
  await tap('btnOk');
  expect(get('buoy').x).toBe(0);
});
