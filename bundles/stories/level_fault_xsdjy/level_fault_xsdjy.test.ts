import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { inCorridor, inRoom } from './lines.ts';
import prefab from './prefab/level_fault_xsdjy.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await until(() => get('campus').isActive);
  await touch('paizhao');
  await until(() => get('corridor').isActive);
  await findClues('corridor', inCorridor, async id => {
    await run(0.6);
    if (id === 2 || id === 5) await tap(`ui_show_${id}`);
    if (id === 4) await tap('bowen');
  });
  for (let walk = 0; walk < 3; walk++) await touch('ui_show_jt');
});
afterEach(() => expect(errors).toEqual([]));

async function touch(name: string) {
  await until(() => get(name).isActive);
  await canTouch();
  await run(0.6);
  await tap(name);
}

test.each([
  { way: 'btn_shangLou', back: 'sk_boy', gone: 'pan' },
  { way: 'btn_xiaLou', back: 'sk_youth', gone: 'zhang' },
])('whoever takes the stairs has won, and the other one was never there: $way', async ({ way, back, gone }) => {
  await touch('ui_show_jt');
  await until(() => get('room').isActive);
  await findClues('room', inRoom);
  await choose(`btnNode/${way}`);
  await until(() => get('classroom').isActive);
  expect(get(`atSchool/${back}`).isActive).toBe(true);
  await touch('sceneEndPhone');
  await until(isWon);
  expect(get(`sceneEndRole/${gone}`).opacity).toBe(0);
});

test('whoever picks up the shuttlecock stays below', async () => {
  await touch('scene_yumaoqiu_2');
  await until(() => get('caught').active);
  await until(isLost);
});
