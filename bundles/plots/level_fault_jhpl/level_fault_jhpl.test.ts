import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { choose } from '../../levelCom/script/told/testing.ts';
import prefab from './prefab/level_fault_jhpl.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await until(() => get('goAlong').isActive);
});
afterEach(() => expect(errors).toEqual([]));

async function find(...ids: number[]): Promise<void> {
  for (const id of ids) {
    await canTouch();
    await until(() => get(`fault_${id}`).isActive);
    await tap(`fault_${id}`);
  }
}

async function findOutWhoHeIs(): Promise<void> {
  await choose('btn_wlx');
  await until(() => get('camp').isActive);
  await find(1, 2, 3);
  await tap('node_xxj');
  await run(0.2);
  await tap('node_fault_6');
  await run(0.2);
  expect([get('node_xj2').active, get('node_xxj').active, get('fault_5').active]).toEqual([false, false, true]);
  await find(5, 4);
  await until(() => get('river').isActive);
  await find(7, 8, 9, 10, 11);
  await drag('node_xz_box', 'sk_role4');
  await find(12, 13, 14, 15, 16);
  await until(() => get('trust').isActive);
}

test.each([
  { answer: 'btn_xxns', ends: isWon },
  { answer: 'btn_xxsy', ends: isLost },
])('three hunts, and then $answer', async ({ answer, ends }) => {
  await findOutWhoHeIs();
  await choose(answer);
  await until(ends);
});

test('whoever follows the song is lost', async () => {
  await choose('btn_wyq');
  await until(isLost);
});
