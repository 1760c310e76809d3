import { afterEach, beforeEach, expect, test } from 'vitest';
import type { SpokenLine } from '#art/sound/lines';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { choose } from '../../levelCom/script/told/testing.ts';
import { lines } from './lines.ts';
import prefab from './prefab/level_7008.tsx';

const lengthOf = ({ clip }: SpokenLine) => levelScreen().level!.lengthOf(clip);

beforeEach(() => playLevel(prefab));
afterEach(() => expect(errors).toEqual([]));

async function enter(monitor: number, room: string): Promise<void> {
  await until(() => get(`node_jk_${monitor}`).isActive);
  await canTouch();
  await tap(`node_jk_${monitor}`);
  await until(() => get(room).isActive);
}

async function find(room: string, ...ids: number[]): Promise<void> {
  for (const id of ids) {
    await canTouch();
    await run(0.1);
    await tap(`${room}/node_fault/fault_${id}`);
  }
}

async function searchStorage(): Promise<void> {
  await enter(1, 'storage');
  await find('storage', 2, 3, 4);
  await drag('node_ww_box', 'storage/chair');
  await find('storage', 1, 5, 6);
}

async function searchCorridor(): Promise<void> {
  await enter(2, 'corridor');
  await find('corridor', 7, 8, 9, 10, 11);
  expect(get('corridor/node_fault/fault_12').active).toBe(false);
  await drag('node_ch_box', 'portrait');
  await find('corridor', 12);
  await until(() => get('node_btn').isActive);
  expect(textOf('node_btn/question')).toBe('外面好冷，我可以进来吗？');
}

async function comeToLastChance(): Promise<void> {
  await searchStorage();
  await searchCorridor();
  await choose('btn_bx');
  await enter(3, 'lift');
  await canTouch();
  await drag('node_dt_box', 'buttons');
  await find('lift', 13, 14, 15, 16, 17, 18);
  await until(() => get('node_btn').isActive);
  await choose('btn_bx');
  await enter(4, 'threshold');
  await canTouch();
  await tap('node_men_box');
  await find('threshold', 19, 20, 21, 22, 23, 24);
  await until(() => get('node_btn').isActive);
  await choose('btn_bx');
  await until(() => get('node_ct_box').isActive);
}

test.each([
  ['touches', () => tap('node_ct_box')],
  ['pulls', () => drag('node_ct_box', 'hub/node_ct')],
])('whoever always says no and %s the plug in time has won; time begins when its words were heard', async (_, act) => {
  await comeToLastChance();
  await run(lengthOf(lines[51]) + 4.5);
  await act();
  await until(isWon);
});

test('without power cut she comes out after five seconds', async () => {
  await comeToLastChance();
  await run(lengthOf(lines[51]) + 5.5);
  await until(isLost);
});

test('whoever says yes once has lost', async () => {
  await searchStorage();
  await searchCorridor();
  await choose('btn_ky');
  await until(() => textOf('caught/words').includes('椅子好暖和'), 'what she says');
  await until(isLost);
});
