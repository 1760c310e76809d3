/*
 * Taps the pile's sticks in and out of turn and checks, after set times, which sticks, dogs and
 * emoji are active.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap } from '#engine/play';
import page from '../prefab/rod_game.tsx';
import { playPage } from '../testing.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

/**
 * Each tap waits for the one before, so the order given is the order played.
 */
const pull = (...indexes: number[]) =>
  indexes.reduce(async (last, index) => last.then(() => tap(`rod_${index}`)), Promise.resolve());
const isThere = (name: string) => get(name).active;

test('ten sticks from the top down, as fast as one can tap; each dog runs after its own', async () => {
  await pull(9);
  await run(0.1);
  expect(isThere('dog0')).toBe(true);
  // 1.3 seconds in all: the stick needs 1, its dog 0.2 for the lift and 1 to run.
  await run(1.2);
  expect([isThere('rod_9'), isThere('dog0'), isThere('dog1')]).toEqual([false, false, true]);
  await pull(7, 8, 6, 5, 3, 4, 2, 1, 0);
  // Stick 0 has been tapped but is still flying.
  expect(isThere('emoji')).toBe(false);
  await run(2);
  expect(['dog1', 'dog2', 'rod_0', 'emoji'].map(isThere)).toEqual([false, false, false, true]);
});

test('a stick with another on it shakes, and is where it was however often it is tapped', async () => {
  const rest = get('rod_8').position;
  await pull(8, 8, 8);
  expect(get('rod_8').position).not.toEqual(rest);
  await run(0.3);
  expect(get('rod_8').position).toEqual(rest);
  // 8 is free as soon as 9 is tapped, not when it has landed.
  await pull(9, 8);
  await run(1.2);
  expect(isThere('rod_8')).toBe(false);
});
