import { expect, test } from 'vitest';
import { count, doubtAll, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { errors, get, until } from '#engine/play';
import { isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_jcr.tsx';

test('the helper takes the place of the friend, and the soup stays in the family', async () => {
  await playLevel(prefab);
  for (const scene of [1, 2]) {
    await placeAll(scene);
    await doubtAll(scene);
  }
  await placeAll(3, { guimi1: 'guimi' });
  expect(count()).toBe('可疑点：0/3');
  await doubtAll(3);
  await placeAll(4, { guimi1: 'guimi' });
  await tapDoubts(4);
  await until(isWon, 'the win');
  expect(get('night').opacity).toBe(0);
  expect(errors).toEqual([]);
});
