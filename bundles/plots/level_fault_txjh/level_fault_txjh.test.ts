import { expect, test } from 'vitest';
import { count, doubtAll, placeAll, tapDoubts } from '#bundles/levelCom/script/story/testing';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_txjh.tsx';

test('what clothes lie on counts when they are moved, and the class has eaten its money', async () => {
  await playLevel(prefab);
  for (const scene of [1, 2, 3]) {
    await placeAll(scene);
    await doubtAll(scene);
  }
  await placeAll(4);
  await canTouch();
  await tap('bgRoot/4/clickRoot/2');
  expect(count()).toBe('可疑点:0/3');
  expect([get('bg4_yifu1').active, get('bg4_yifu2').active]).toEqual([false, true]);
  await doubtAll(4);

  await placeAll(5);
  await tapDoubts(5);
  await until(() => get('album').active, 'the photo', 30);
  await run(1);
  // Nobody's remark lies over it.
  await tap('bgRoot/5/xiaomei');
  expect([isWon(), get('toastLabel').active]).toEqual([false, false]);
  await until(isWon, 'the win');
  expect(errors).toEqual([]);
});
