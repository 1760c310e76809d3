import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does } from '#bundles/levelCom/script/help/testing';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_jhxw.tsx';

const quiets = ['桃木 > ch_box', '狗血 > m_box', '墨斗 > gc_box'];
const rice = '糯米 > jss_box';
const sword = '银剑 > xxg_box';
const television = '锤子 > dsj_box';
const charm = '符纸 > jz_box';
const music = '磁带 > syj_box';

async function takeOffShoes(): Promise<void> {
  const { x, y } = get('xz_box').worldPosition();
  await drag('xz_box', { x, y: y - 120 });
  await run(0.1);
  await canTouch();
}

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});
afterEach(() => expect(errors).toEqual([]));

test('whoever comes is seen off with what he fears, and comes back for the music', async () => {
  await does(...quiets, rice, sword, television, charm);
  await act(music);
  await until(isWon);
});

test('shoes off and a small zombie help as well, in another order', async () => {
  await does('墨斗 > gc_box', '狗血 > m_box', '桃木 > ch_box', rice);
  await tap('xz_box');
  expect(get('talkNode/girl/msg').getComponent(Label)!.text).toContain('脱鞋');
  await takeOffShoes();
  expect(get('sk_xxg').active).toBe(false);
  await does('锤子 > gc_box', charm);
  await act(music);
  await until(isWon);
});

test.each(['锤子 > ch_box', '锤子 > gc_box'])('%s lets in what was kept out', async mistake => {
  await act(mistake);
  await until(isLost);
});

test('who is left alone with her fear faints, also while help is under way', async () => {
  await does(...quiets);
  await run(41);
  expect(isLost()).toBe(false);
  await act(rice);
  await until(isLost);
  await run(5);
  expect(get('sk_xxg').active).toBe(false);
});

test('whoever strikes the window in her last second has lost all the same', async () => {
  await does(...quiets);
  await run(41);
  await act('锤子 > ch_box');
  await until(isLost);
});
