import { expect, test } from 'vitest';
import { count, doubtAll } from '#bundles/levelCom/script/story/testing';
import { choose } from '#bundles/levelCom/script/told/testing';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_nsl.tsx';

async function driveIntoMud(): Promise<void> {
  await playLevel(prefab);
  await canTouch();
  await doubtAll(1);
}

async function plugWindow(): Promise<void> {
  const lid = get('ctClickSize').worldPosition();
  await drag(lid, { x: lid.x, y: lid.y - 80 });
  await drag('waziClickSize', 'hole');
  await canTouch();
}

async function reachBackSeat(): Promise<void> {
  await driveIntoMud();
  await plugWindow();
  await doubtAll(2);
  await tap('jt');
  await canTouch();
  expect(count()).toBe('可疑点：0/2');
  await doubtAll(3);
}

test('a scarf on a pipe is seen from the air', async () => {
  await reachBackSeat();
  await drag('jiaobu', 'window');
  expect(get('pipe02').active, 'a scarf alone is too short').toBe(false);
  await drag('jiaobu', 'pipe01');
  await drag('pipe02', 'window');
  await run(30);
  expect(isWon()).toBe(true);
  expect(errors).toEqual([]);
});

test.each(['btn_1', 'btn_2'])('neither leaving nor waiting helps: %s', async button => {
  await reachBackSeat();
  await choose(`selectUI/${button}`);
  await until(isLost, 'the end');
  expect(errors).toEqual([]);
});

test('water rises for a minute each time', async () => {
  await driveIntoMud();
  await run(55);
  expect(isLost()).toBe(false);
  await run(10);
  expect(isLost()).toBe(true);
  expect(errors).toEqual([]);
});

test('whoever cannot decide has waited', async () => {
  await reachBackSeat();
  await run(62);
  expect(get('CGNode').active).toBe(true);
  await until(isLost, 'the end');
  expect(errors).toEqual([]);
});
