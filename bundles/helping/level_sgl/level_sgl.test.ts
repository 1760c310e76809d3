import { expect, test } from 'vitest';
import { Label } from '#engine';
import { errors, get, run, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isWon, playLevel } from '#game/testing';
import { usePiece } from '../../levelCom/script/told/testing.ts';
import { order, words as spoken } from './fruit.ts';
import prefab from './prefab/level_sgl.tsx';

const words = (who: string) => get(`talkNode/${who}/msg`).getComponent(Label)!.text;

test('every fruit has a word about its place; when all are in, the basket goes to the picnic by itself', async () => {
  await playLevel(prefab);
  await canTouch();
  await usePiece('icon1', 'bgNode/icon2');
  await run(0.2);
  expect([get('bgNode/icon1/figure').active, words('child')]).toEqual([false, '不是这儿，看看影子！']);

  for (const { name } of order) {
    await usePiece(name, `bgNode/${name}`);
    expect([get(`bgNode/${name}/figure`).active, words('fruit').replace('\n', '')]).toEqual([true, spoken[name]!.text]);
  }
  expect([levelScreen().isWinKept, isWon()]).toEqual([true, false]);
  await until(isWon);
  expect(get('hamper').x).toBeGreaterThan(500);
  expect(errors).toEqual([]);
});
