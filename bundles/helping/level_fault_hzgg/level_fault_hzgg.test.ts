import { expect, test } from 'vitest';
import { errors, get, run, tap } from '#engine/play';
import { isWon, playLevel, textOf } from '#game/testing';
import { usePiece } from '../../levelCom/script/told/testing.ts';
import { neighbours } from './neighbours.ts';
import prefab from './prefab/level_fault_hzgg.tsx';

const card = (name: string) => get(`dragHandEndRoot/${name}/${name}`);
const isThere = (name: string) => get(`bgNode/${name}`).child('figure')!.active;
const cast = (name: string, as = name) => usePiece(name, `bgNode/${as}`);

test('who waits for somebody says so; a wrong role and a tap tell what people are good at', async () => {
  await playLevel(prefab);
  await cast('zh');
  expect([isThere('zh'), textOf('talkNode/zh/msg')]).toEqual([false, expect.stringContaining('皇上还没坐下')]);
  await cast('lf', 'cy');
  expect([isThere('lf'), textOf('foundCount')]).toEqual([false, expect.stringContaining('剪刀')]);
  await run(3);
  await tap(card('xzw'));
  expect(textOf('foundCount')).toContain('考第一');
  await cast('xzw');
  expect(isThere('xzw')).toBe(true);
  expect(errors).toEqual([]);
});

test('at five everybody has to run, and the oldest takes the throne', async () => {
  await playLevel(prefab);
  const waiting = new Set(Object.keys(neighbours));
  while (waiting.size) {
    const before = waiting.size;
    for (const name of waiting) {
      await cast(name);
      if (isThere(name)) waiting.delete(name);
    }
    expect(waiting.size).toBeLessThan(before);
  }
  await run(24);
  expect([get('sk_yz').active, get('sk_wag').active, isWon()]).toEqual([false, true, true]);
  expect(errors).toEqual([]);
});
