import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does } from '#bundles/levelCom/script/help/testing';
import { errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_pwqn.tsx';

const seals = ['木板 > ch_box', '胶带 > m_box'];
const heats = ['木板 > zl_box', '锤子 > psk_box', '火柴 > zl_box', '洗脚盆 > zt_box', 'pen > nvzhu_box'];
const covers = ['熨斗 > cd_box', '毯子 > nvhai_box'];

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});
afterEach(() => expect(errors).toEqual([]));

test('tight, dry, warm and covered, she is shown the marks', async () => {
  await does(...seals, ...heats);
  await does('毯子 > nvzhu_box', '试卷 > nvzhu_box', ...covers);
  expect(isWon()).toBe(false);
  await act('试卷 > nvzhu_box');
  await until(isWon);
});

test('what is hung in the window blows away, and a fire has to wait for a dry floor', async () => {
  await does('毯子 > ch_box', '试卷 > ch_box', '胶带 > m_box', '木板 > ch_box', '木板 > zl_box', '火柴 > zl_box');
  expect(get('huoguang').active).toBe(false);
  await does('锤子 > psk_box', '火柴 > zl_box');
  expect(get('huoguang').active).toBe(true);
});

test.each([
  ['锤子 > ch_box', ['ch_feng']],
  ['锤子 > m_box', ['m_feng']],
  ['洗脚盆 > nvzhu_box', []],
])('%s lets them freeze, in the wind of %j', async (mistake, winds) => {
  await does(...seals);
  await act(mistake);
  await until(isLost);
  expect(['ch_feng', 'm_feng'].filter(wind => get(wind).active)).toEqual(winds);
  await run(5);
  expect(isWon()).toBe(false);
});
