import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { choose } from '../../levelCom/script/told/testing.ts';
import { remarks } from './lines.ts';
import prefab from './prefab/level_fault_tgnt.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  for (const id of Object.keys(remarks)) {
    await canTouch();
    await tap(`fault_${id}`);
  }
  await until(() => get('node_btn').isActive);
  await run(0.4);
});
afterEach(() => expect(errors).toEqual([]));

async function hitButton(times: number): Promise<void> {
  for (let hit = 0; hit < times; hit++) {
    await tap('node_zsd');
    await run(0.1);
  }
}

test('the button wants four quick hits; then the bar stops the car, and nobody chooses any more', async () => {
  await hitButton(3);
  expect(get('node_jdt').active).toBe(true);
  await hitButton(1);
  expect([get('node_jdt').active, get('node_btn').active]).toEqual([false, false]);
  await until(isWon);
  expect(get('node_zh').active).toBe(false);
});

test.each([
  { answer: 'btn_jns', news: '大家还在吵：到底先救谁？' },
  { answer: 'btn_jqg', news: '大家都喊：先救乞丐！' },
])('whoever answers $answer is overtaken by the car, and too late with the fourth hit', async ({ answer, news }) => {
  await hitButton(3);
  await choose(answer);
  await run(1.5);
  await hitButton(1);
  await until(() => get('tooLate').isActive);
  expect(textOf('tooLate/line_1')).toBe(news);
  await until(isLost);
});
