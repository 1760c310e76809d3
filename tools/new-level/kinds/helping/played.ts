import { expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { errors, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_example.tsx';

test('he sleeps when the fly is gone and he is warm', async () => {
  await playLevel(prefab);
  await canTouch();
  await does('coat > sk_oldMan');
  expect(mood()).toBe(0);
  await does('swatter > fly');
  await act('coat > sk_oldMan');
  await until(isWon);
  expect(errors).toEqual([]);
});
