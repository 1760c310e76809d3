import { expect, test } from 'vitest';
import { errors, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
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
