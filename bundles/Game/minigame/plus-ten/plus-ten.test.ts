/*
 * Plays the page by dragging cells, letting time run and reading what the nodes then show. Each
 * test gets a fresh page and must leave the list of errors empty. The order of the pairs given to
 * merge matters, as a later pair may need lids that an earlier one took off or gaps that it left.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { touches } from '#engine';
import { drag, errors, get, run, tap } from '#engine/play';
import { textOf } from '#game/testing';
import game from '../prefab/plusTen_game.tsx';
import { playPage } from '../testing.ts';

beforeEach(async () => void (await playPage(game)));
afterEach(() => expect(errors).toEqual([]));

const cell = (index: number) => get('gridRoot').children[index]!;

/** Cells by their places in the grid, row by row. */
async function merge(...pairs: [dragged: number, target: number][]): Promise<void> {
  for (const [dragged, target] of pairs) await drag(cell(dragged), cell(target), 0.1);
  // Gives the last pair time to end: a refused copy needs 0.3 seconds to get back, and a win or
  // loss shows only after the effect.
  await run(0.6);
}

/**
 * A lifted cell has its green hidden while white is still on, so both are asked.
 */
const openCells = () =>
  get('gridRoot')
    .children.map((node, index) => (node.child('green')!.active && node.child('green/white')!.active ? index : -1))
    .filter(index => index >= 0);

test('all 56 can be cleared; then the cat is awake', async () => {
  await merge([16, 17], [15, 18], [11, 25], [24, 26], [10, 31], [23, 27], [9, 30], [29, 32], [33, 19], [13, 12]);
  await merge([5, 4], [6, 20], [36, 22], [21, 14], [7, 8], [0, 1], [2, 3], [38, 39], [40, 47], [41, 48], [34, 55]);
  await merge([46, 53], [54, 52], [37, 44], [43, 45], [51, 50], [49, 42]);
  // 27 pairs are gone by now, 54 of the 56 cells.
  expect([textOf('left'), get('win').active]).toEqual(['还剩 2 笼', false]);
  await merge([28, 35]);
  expect([get('win').active, get('lose').active, get('touchMask').active]).toEqual([true, false, true]);
});

test('what lies around the second of a pair opens, and a bun reaches over gaps', async () => {
  // Cell 15 meets 16 first, 3 and 2, so the drag is refused and nothing opens.
  await merge([15, 18]);
  expect(openCells()).toEqual([15, 16, 17, 18]);
  // Cell 16 is the second one, so the lids at 8, 9, 10, 22, 23 and 24 come off. The gap it leaves
  // lets 15 reach 18 next.
  await merge([17, 16]);
  expect(openCells()).toEqual([8, 9, 10, 15, 18, 22, 23, 24]);
  await merge([15, 18]);
  expect(openCells()).toEqual([8, 9, 10, 11, 12, 19, 22, 23, 24, 25, 26]);
});

test('the lids that will come off rattle while the bun is still in hand', async () => {
  const [from, to] = [cell(16).worldPosition(), cell(17).worldPosition()];
  touches.down(1, from.x, from.y);
  touches.move(1, (from.x + to.x) / 2, from.y);
  await run(0.1);
  // A lid that is just rattling stands a little above its place.
  const rattling = get('gridRoot').children.flatMap((node, index) => (node.child('green')!.y > 0 ? [index] : []));
  expect(rattling).toEqual([9, 10, 11, 23, 24, 25]);
  touches.cancelAll();
});

test('a wrong sum is told, and a hasty second finger finds everything in its place', async () => {
  // No time runs after this drag, so the copy is still sliding when the next merge grips cell 16.
  await drag(cell(15), cell(16), 0.1);
  expect([get('erro').active, textOf('why')]).toEqual([true, '3+2=5']);
  await merge([16, 17]);
  expect([get('erro').active, get('moveItem').active]).toEqual([false, false]);
  expect(openCells()).toContain(15);
});

test('without a pair left the game is lost, and begins anew', async () => {
  await merge([17, 16], [18, 15], [7, 8], [0, 1]);
  expect(get('lose').active).toBe(false);
  await merge([14, 21]);
  // Five pairs have gone, which leaves 46 of 56.
  expect([get('lose').active, textOf('lose/says')]).toEqual([true, '还剩 46 笼，凑不出10了']);
  await tap('btnOk');
  expect([get('lose').active, get('touchMask').active, textOf('left')]).toEqual([false, false, '还剩 56 笼']);
  expect(openCells()).toEqual([15, 16, 17, 18]);
});
