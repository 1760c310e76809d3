import { expect, test } from 'vitest';
import { errors, get, run } from '#engine/play';
import { isWon, playLevel, textOf } from '#game/testing';
import { usePiece } from '../../levelCom/script/told/testing.ts';
import { family } from './family.ts';
import prefab from './prefab/level_fs.tsx';

const seat = (name: string) => get(`bgNode/${name}`);
const isThere = (name: string) => seat(name).child('figure')!.active;
const invite = (name: string, to = name) => usePiece(name, `bgNode/${to}`);

test('whoever has none of his own up there calls for them; with one of them he is pulled up', async () => {
  await playLevel(prefab);
  await invite('4');
  expect([isThere('4'), textOf('talkNode/4/msg')]).toEqual([false, expect.stringContaining('你奶奶')]);
  await invite('1', '2');
  expect(isThere('1')).toBe(false);
  await run(0.4);
  await invite('1');
  await invite('10');
  expect([isThere('1'), isThere('10'), textOf('foundCount')]).toEqual([true, true, '已上树 2/17']);
  expect(errors).toEqual([]);
});

test('the last one makes the tree crack, and the photo is taken', async () => {
  await playLevel(prefab);
  const waiting = new Set(Object.keys(family));
  while (waiting.size) {
    const before = waiting.size;
    for (const name of waiting) {
      await invite(name);
      if (isThere(name)) waiting.delete(name);
    }
    expect(waiting.size).toBeLessThan(before);
  }
  expect(isWon()).toBe(false);
  await run(20);
  expect(get('tree').angle).toBeLessThan(0);
  expect(isWon()).toBe(true);
  expect(errors).toEqual([]);
});
