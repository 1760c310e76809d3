import { expect, test } from 'vitest';
import { count, doubtAll, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { Skeleton } from '#engine';
import { errors, get, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_xqxa.tsx';

test('love comes out of a belly, and goes back to the sofa', async () => {
  await playLevel(prefab);
  await placeAll(1);
  await tap('1/clickRoot/0');
  expect(count(), 'the tap has only cut the line short').toBe('可疑点：0/2');
  for (const scene of [1, 2, 3]) {
    if (scene > 1) await placeAll(scene);
    await canTouch();
    await doubtAll(scene);
  }
  await placeAll(4);
  await canTouch();
  expect(count()).toBe('可疑点：0/3');
  await tapDoubts(4);
  await until(isWon, 'the win');
  expect(get('love').position).toEqual(get('gap').position);
  expect(get('4/弟媳/figure/sk_弟媳').getComponent(Skeleton)!.skin).toBe('');
  expect(errors).toEqual([]);
});
