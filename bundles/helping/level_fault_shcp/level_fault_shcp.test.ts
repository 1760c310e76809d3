import { expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { playLevel } from '#game/testing';
import prefab from './prefab/level_fault_shcp.tsx';

test('a dish is asked for its home, and talked about there; then the dishes are counted again', async () => {
  await playLevel(prefab);
  const below = () => get('foundCount').getComponent(Label)!.text;
  const dish = get('dragHandEndRoot/icon18').children[0]!;
  await tap(dish);
  expect(below()).toBe('辣子鸡的老家是哪儿？');
  await tap('bgNode/icon18');
  expect(below()).toMatch('重庆的盘子');
  await run(1.5);
  await drag(dish, 'bgNode/icon18');
  await run(1.5);
  expect(below()).toMatch('一块鸡');
  await run(1.5);
  expect(below()).toBe('已摆好 1/28');
  expect(errors).toEqual([]);
});
