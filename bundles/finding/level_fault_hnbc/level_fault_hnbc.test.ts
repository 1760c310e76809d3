import { afterEach, beforeEach, expect, test } from 'vitest';
import { G } from '#core';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { isLost, isShown, isWon, playLevel, type ShippedLevel } from '#game/testing';
import type { LevelScreen } from '#kit';
import prefab from './prefab/level_fault_hnbc.tsx';

let row: ShippedLevel;
let screen: LevelScreen;

beforeEach(async () => {
  ({ row, screen } = await playLevel(prefab));
});

afterEach(() => expect(errors).toEqual([]));

const textOf = (path: string) => get(path).getComponent(Label)!.text;
const people = () => textOf('lab_findNum');

/** As fast as a thumb can: whoever has opened a door goes on. */
async function taps(...names: string[]): Promise<void> {
  for (const name of names) await tap(name);
}

const swipe = (cover: string) => {
  const { centerX: x, centerY: y } = get(cover).worldBox();
  return drag({ x, y }, { x: x + 50, y: y + 40 });
};

/** What a tool does takes a while; the search goes on beside it. */
async function findAllButWoman(): Promise<void> {
  await drag('dqtRect', 'role11_Rect');
  await drag('hummerNode', 'role2_zhuozi');
  await taps('role_1', 'phoneNode', 'itemUI', 'compulteNode', 'itemUI');
  expect([people(), get('hummerNode').active]).toEqual(['443/520', false]);
  await until(() => get('hummerNode').active);
  await drag('hummerNode', 'role4_diban');
  await taps('role5_men', 'role_5', 'role6_men', 'role_6');
  await until(() => get('hummerNode').active && get('role11_Rect2').active);
  await taps('role11_Rect2', 'role_2', 'role_4');
  for (const cover of ['role3_chuanglian', 'role12_touch', 'yifuTouchRect']) await swipe(cover);
  await taps('role_3', 'role_12', 'yifuCard');
}

test('eleven places hold 509 people; the eleventh tap on the woman brings the last and wins', async () => {
  await findAllButWoman();
  expect(people()).toBe('509/520');
  for (let woman = 1; woman <= 10; woman++) await tap('role_10');
  await run(0.5);
  expect([people(), textOf('slot_12/name'), textOf('slot_12/num')]).toEqual(['519/520', '站着的女人', '10']);
  expect(isWon()).toBe(false);
  await tap('role_10');
  await run(2);
  expect([get('party').isActive, isWon()]).toEqual([true, false]);
  await run(1.5);
  expect(isWon()).toBe(true);
});

test('the women share one slot, wherever the next places go', async () => {
  await taps('role_10', 'role_1', 'role_10', 'phoneNode', 'itemUI');
  await run(0.5);
  expect([1, 2, 3, 4].map(slot => textOf(`slot_${slot}/num`))).toEqual(['2', '3', '400', '']);
});

test('who is still hidden cannot be found, and trying costs nothing', async () => {
  const before = screen.getTimeRange();
  await taps('role_2', 'role_3', 'role_4', 'role_12', 'yifuTouchRect', 'role11_Rect', 'role5_men', 'role6_men');
  expect(people()).toBe('0/520');
  expect(before - screen.getTimeRange()).toBeLessThan(1 / row.time);
  await taps('role_5', 'role_6');
  expect(people()).toBe('8/520');
});

test('a tool that is tapped or dropped beside its work goes back', async () => {
  const places = ['hummerNode', 'dqtRect'].map(tool => get(tool).worldPosition());
  await taps('hummerNode', 'dqtRect');
  await drag('hummerNode', 'sk_oldWoman');
  await drag('dqtRect', 'role_1');
  expect(['hummerNode', 'dqtRect'].map(tool => get(tool).worldPosition())).toEqual(places);
  expect(['role2_zhuozi', 'role4_diban'].map(cover => get(cover).active)).toEqual([true, true]);
});

test('a hint stops the clock, and then the time runs out', async () => {
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  const before = screen.getTimeRange();
  await run(5);
  expect(screen.getTimeRange()).toBe(before);
  G.viewMsg.hideView('levelTip');
  await run(row.time + 1);
  expect(isShown('levelTime')).toBe(true);
  screen.gameLose();
  await run(0.2);
  expect(isLost()).toBe(true);
});

test('grandmother answers at once, also in the middle of another remark; an inflated man needs no more air', async () => {
  await tap('role_10');
  await run(0.6);
  await tap('role2_zhuozi');
  expect(textOf('talkNode/oldWoman/msg')).toContain('锤子');
  await drag('dqtRect', 'role11_Rect');
  await until(() => get('role11_Rect2').active);
  await tap('role11_Rect2');
  await run(4);
  await until(() => !get('talkNode').active);
  await tap('role11_Rect');
  expect(get('talkNode').active).toBe(false);
});

test('a tap on what only a tool opens tells which one, and opens nothing', async () => {
  for (const [place, tool] of Object.entries({ role2_zhuozi: '锤子', role4_diban: '锤子', role11_Rect: '打打气' })) {
    await tap(place);
    await run(0.2);
    expect(textOf('talkNode/oldWoman/msg').replace('\n', '')).toContain(tool);
    await until(() => !get('talkNode').active);
  }
  expect(people()).toBe('0/520');
});
