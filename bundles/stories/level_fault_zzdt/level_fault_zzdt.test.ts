import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import type { Clues } from '#kit';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { lines, onLady, onRider, onTraveller } from './lines.ts';
import prefab from './prefab/level_fault_zzdt.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

const queue: [scene: string, clues: Clues][] = [
  ['evening', onRider],
  ['night', onTraveller],
  ['midnight', onLady],
];

async function letIn(count: number) {
  for (const [scene, clues] of queue.slice(0, count)) {
    await check(scene, clues);
    await choose('btnNode/pass');
  }
}

async function check(scene: string, clues: Clues) {
  await until(() => get(scene).isActive);
  await findClues(scene, clues, async id => {
    // A box that is opened, and something in a pocket.
    if (id !== 5 && id !== 6) return;
    await canTouch();
    await run(0.6);
    if (id === 6) expect(textOf('foundCount'), 'it has only been pulled out').toBe('已找到 0/5');
    await tap(`${scene}/clickParentRoot/${id}`);
  });
}

test.each([
  { calls: true, news: 'caught' },
  { calls: false, news: 'away' },
])('whoever lets all three pass has won, and catches him by telephone: $calls', async ({ calls, news }) => {
  await letIn(3);
  await until(() => get('voiceOver').isActive && textOf('voiceOver/msg') === lines.xiaban.text);
  await canTouch();
  if (calls) await tap('dianhuaNode');
  await until(() => get(news).active);
  await until(isWon);
});

test.each([
  { before: 0, news: 'chaos' },
  { before: 2, news: 'escape' },
])('whoever stops one of them has lost: after $before', async ({ before, news }) => {
  await letIn(before);
  await check(...queue[before]!);
  await choose('btnNode/notPass');
  await until(() => get(news).active);
  await until(isLost);
});

test('whoever wants to call while a passenger still leaves is told to wait', async () => {
  await letIn(1);
  await canTouch();
  await tap('dianhuaNode');
  expect([get('evening').isActive, textOf('voiceOver/msg')]).toEqual([true, lines.xianbie.text]);
});
