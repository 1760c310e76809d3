import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G } from '#core';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isShown, isWon, playLevel } from '#game/testing';
import type { Clues } from '#kit';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { inRoom, onBoyfriend, onFriend } from './lines.ts';
import prefab from './prefab/level_fault_hsyx.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

const findAll = (scene: string, clues: Clues) =>
  findClues(scene, clues, async id => {
    if (id === 1) await tap('bg1_camera_ui');
    if (id === 14) await pull();
  });

/** Whichever way. */
async function pull() {
  const { x, y } = get('bg3_touche_Role').worldPosition();
  await drag({ x, y }, { x: x + 90, y });
}

async function toTheLastQuestion() {
  await choose('bg0_selectUI/bg0_select_no');
  await findAll('hotel', inRoom);
  await findAll('deck', onFriend);
  await findAll('deck', onBoyfriend);
}

test('between two turns nobody sells the answer to the one that is over', async () => {
  await choose('bg0_selectUI/bg0_select_no');
  const askForHint = async () => {
    await tap('btn_ts');
    await run(0.5);
    return isShown('levelTip');
  };
  expect(await askForHint()).toBe(false);
  await canTouch();
  await run(0.5);
  expect(await askForHint()).toBe(true);
});

test('whoever stays at the hotel, doubts both and looks at the yacht, comes home', async () => {
  await toTheLastQuestion();
  await choose('bg3_SelectUI/bg3_btn_youting');
  await run(1);
  expect([get('deck').isActive, get('apparitions').isActive]).toEqual([true, false]);
  await until(isWon);
});

test.each(['bg3_btn_nanyou', 'bg3_btn_guimi'])('whoever trusts one of them is lost: %s', async whom => {
  await toTheLastQuestion();
  await choose(`bg3_SelectUI/${whom}`);
  await until(isLost);
});

test('things answer while they are there, and the fish in his mouth as well', async () => {
  const said = () => get('voiceOver/msg').getComponent(Label)!.text;
  await canTouch();
  const board = get('weatherBoard').worldPosition();
  await choose('bg0_selectUI/bg0_select_no');
  await canTouch();
  await tap('hotelClock');
  expect(said()).toContain('五点');
  await tap(board);
  expect(said()).toContain('五点');
  await findAll('hotel', inRoom);
  await canTouch();
  await tap('yachtClock');
  expect(said()).toContain('三点');
  await findAll('deck', onFriend);
  await canTouch();
  await tap('bg3_touche_Role');
  expect(get('deck/talkNode/youth/msg').getComponent(Label)!.text).toContain('唔');
});

test('whoever reads the weather board, and sails all the same, is lost', async () => {
  await canTouch();
  await run(0.5);
  await tap('weatherBoard');
  expect(get('voiceOver/msg').getComponent(Label)!.text).toContain('雷雨');
  await choose('bg0_selectUI/bg0_select_yes');
  await until(isLost);
});

test('a fish that has let go cannot be pulled again', async () => {
  await choose('bg0_selectUI/bg0_select_no');
  await findAll('hotel', inRoom);
  await findAll('deck', onFriend);
  await canTouch();
  await pull();
  const heard = vi.spyOn(G.audio, 'playEffect');
  await pull();
  expect(heard).not.toHaveBeenCalledWith('audio/zhengque', expect.anything(), expect.anything());
  expect(heard).not.toHaveBeenCalledWith('audio/water', expect.anything(), expect.anything());
});
