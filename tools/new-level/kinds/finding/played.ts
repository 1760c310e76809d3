import { expect, test } from 'vitest';
import { errors, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_example.tsx';

test('three finds win', async () => {
  await playLevel(prefab);
  for (const id of [1, 2, 3]) {
    await canTouch();
    await tap(`clickParentRoot/${id}`);
  }
  await until(isWon);
  expect(errors).toEqual([]);
});

test('whoever finds nothing in time, and wants no more of it, has lost', async () => {
  const { row, screen } = await playLevel(prefab);
  await run(row.time);
  screen.gameLose();
  await until(isLost);
});
