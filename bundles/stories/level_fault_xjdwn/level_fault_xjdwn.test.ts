import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { findClues, usePiece } from '../../levelCom/script/told/testing.ts';
import { clues, result1, result2 } from './lines.ts';
import prefab from './prefab/level_fault_xjdwn.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

const { 12: _dinner, ...toFind } = clues;
const NEAR = [1, 2, 6, 9, 10, 11];
const IN_DRAWERS = [5, 7];

async function findAll() {
  await findClues('home', toFind, async id => {
    // Nobody reads, or pulls out a drawer, faster than this.
    await run(0.6);
    if (NEAR.includes(id)) await tap(`ui_show${id}`);
    if (IN_DRAWERS.includes(id)) await tap(`home/clickParentRoot/${id}`);
  });
  await until(() => get('uiNode').isActive);
  await canTouch();
}

const say = (id: number, cell: number) => usePiece(`${id}`, `uiGridRoot/cell_${cell}`, 'clues');

async function persuadeWith(ids: readonly number[]) {
  for (const [index, id] of ids.entries()) await say(id, index + 1);
  await run(0.6);
  await tap('uiOkBtn');
}

test.each([
  { chosen: result1.slice(0, 4), ends: 'morning', win: true },
  { chosen: result2.slice(0, 4), ends: 'dinner', win: true },
  { chosen: [1, 2, 3, 4], ends: 'sea', win: false },
  { chosen: [2], ends: 'sea', win: false },
])('four clues that agree persuade her: $chosen leads to $ends', async ({ chosen, ends, win }) => {
  await findAll();
  await persuadeWith(chosen);
  await until(() => get(ends).isActive);
  await until(win ? isWon : isLost);
});

test('a cell takes the later clue, the earlier one comes back; so does one that is tapped there', async () => {
  await findAll();
  const inTray = () => [1, 2, 3].filter(id => get('clues').child(`${id}`)!.active);
  await say(1, 2);
  await say(2, 2);
  expect(inTray()).toEqual([1, 3]);
  await tap('uiGridRoot/cell_2');
  expect(inTray()).toEqual([1, 2, 3]);
  await tap('clues/3/3');
  expect([inTray(), textOf('uiOkBtn/label')]).toEqual([[1, 2], '算了，随她吧']);
});

test('a swipe along the tray chooses nothing', async () => {
  await findAll();
  await drag('clues/4/4', 'clues/2/2');
  expect(get('clues').child('4')!.active).toBe(true);
});
