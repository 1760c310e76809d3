import { expect, test } from 'vitest';
import { choose } from '#bundles/levelCom/script/told/testing';
import { Label } from '#engine';
import { errors, get, until } from '#engine/play';
import { isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_qtqs.tsx';

const isOver = () => isWon() || isLost();

/** By the buttons: the first or the second each time. */
test.each([
  { buttons: '211', scenes: 's2 s3 s8 s9 s10', ending: 2 },
  { buttons: '212', scenes: 's2 s3 s8 s11 s12', ending: 3 },
  { buttons: '221', scenes: 's2 s3 s4 s5 s6 s7', ending: 1 },
  { buttons: '222', scenes: 's2 s3 s4 s5 s7', ending: 1 },
  { buttons: '12', scenes: 's18 s3 s4 s13 s21', ending: 1 },
  { buttons: '11111', scenes: 's18 s3 s8 s9 s15 s19 s16', ending: 5 },
  { buttons: '11112', scenes: 's18 s3 s8 s9 s15 s19 s17', ending: 6 },
  { buttons: '1112', scenes: 's18 s3 s8 s9 s15 s12', ending: 2 },
  { buttons: '1121', scenes: 's18 s3 s8 s11 s20 s14', ending: 4 },
  { buttons: '1122', scenes: 's18 s3 s8 s11 s20 s14', ending: 4 },
])('$buttons leads to ending $ending', async ({ buttons, scenes, ending }) => {
  await playLevel(prefab);
  const seen = new Set<string>();
  const look = () => {
    seen.add(get('bgRoot').children.find(({ active }) => active)!.name);
    return false;
  };
  for (const button of buttons) {
    await until(() => look() || get('btn').isActive, 'a question');
    await choose(`btn/btn${button}`);
  }
  await until(() => look() || isOver(), 'the end');
  expect([...seen].join(' ')).toBe(`k1 k2 k3 s1 ${scenes}`);
  expect(get('end_str2').getComponent(Label)!.text).toBe(`达成结局${ending}`);
  expect(isWon()).toBe(ending > 4);
  expect(errors).toEqual([]);
});
