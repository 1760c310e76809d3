import { expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import { levelScreen } from '#kit';
import type { Plorq_Level72 as Diary } from './prefab/level_fault_hhrj.ts';
import prefab from './prefab/level_fault_hhrj.tsx';

const diary = () => levelScreen().level as Diary;
const inTray = (piece: string) => get(`dragHandEndRoot/${piece}/${piece}`);
const isOffered = (piece: string) => inTray(piece).parent!.active;

/** Onto what bears that name on the open page. */
async function put(piece: string, on = piece): Promise<void> {
  await until(() => isOffered(piece) && !diary().isInputClosed, piece, 30);
  await drag(inTray(piece), diary().placeOf(on)!);
  // What has been refused glides back.
  if (isOffered(piece)) await run(0.4);
}

const reach = (page: string) => until(() => diary().scene.name === page && !get('turningPage').active, page, 60);

test('a week is drawn, and turns out otherwise than it is written', async () => {
  await playLevel(prefab);
  await reach('mon');
  for (const who of ['dad', 'mom', 'boy']) await put(who);
  await reach('tue');
  await put('xia', 'boy');
  expect(isOffered('xia')).toBe(true);
  await put('boy');
  // Between him and the shadow of his mother, but nearer to him.
  const { x, y } = diary().placeOf('boy')!.worldPosition();
  await drag(inTray('xia'), { x: x + 50, y: y + 100 });
  expect(isOffered('xia')).toBe(false);
  for (const who of ['dad', 'mom', 'chushi']) await put(who);
  await reach('wed');
  await put('shit', 's3_boy_01');
  expect(isOffered('shit')).toBe(true);
  await put('shit', 'youqitong');
  await put('shit1', 's3_boy_01');
  await put('maojin', 's3_boy_01');
  expect(isOffered('maojin')).toBe(true);
  await put('maojin', 'hai');
  await put('maojin1', 's3_boy_01');
  await reach('thu');
  await put('pijiu', 's4_place');
  await put('s4_boy', 'chuang');
  await reach('fri');
  await canTouch();
  await tap('secen5Door');
  await put('p5_suo', 'secen5Door');
  await reach('youxi');
  await canTouch();
  await tap('youxi/sk_dad');
  await reach('sat');
  await put('cai1', 'boy');
  expect(get('toastLabel/words').getComponent(Label)!.text).toContain('先把人都放进画面');
  for (const who of ['boy', 'dad']) await put(who);
  for (const dish of ['cai3', 'cai1', 'cai4', 'cai2']) await put(dish, 'boy');
  await reach('luan');
  await put('laba', 's7_laba');
  await reach('sun');
  await put('boy', 'role_son_shadow');
  expect(isWon()).toBe(false);
  await put('dad', 'role_dad_shadow');
  await until(isWon, 'the win', 60);
  expect(errors).toEqual([]);
});
