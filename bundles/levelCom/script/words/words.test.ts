import { expect, test, vi } from 'vitest';
import { G } from '#core';
import { Label, touches } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { isWon, playLevel } from '#game/testing';
import { levelScreen } from '#kit';
import proverbs from '../../../words/level_wlrg/prefab/level_wlrg.tsx';
import idioms from '../../../words/level_wlrg2/prefab/level_wlrg2.tsx';
import { chainsOf } from './chains.ts';
import { sizeOf, wenvoCfg } from './grids.ts';

test.each(Object.keys(wenvoCfg.hxlcCfg))('grid %s is filled by its answers, each in one place only', key => {
  const grid = wenvoCfg.hxlcCfg[Number(key)]!;
  const [rows, columns] = sizeOf(grid);
  const cells = grid.sort.split('-');
  const chains = grid.answer.map(answer => chainsOf(answer, cells, columns));
  expect(chains.map(found => found.length)).toEqual(grid.answer.map(() => 1));
  const used = chains.flat(2).sort((one, other) => one - other);
  expect(used).toEqual(Array.from({ length: rows * columns }, (_, cell) => cell));
});

test('no answer stands in two grids', () => {
  const answers = Object.values(wenvoCfg.hxlcCfg).flatMap(({ answer }) => answer);
  expect(answers.filter((answer, index) => answers.indexOf(answer) < index)).toEqual([]);
});

/** From cell to cell, as a finger goes. */
async function spell(answer: string, grid: number): Promise<void> {
  const { sort, size } = wenvoCfg.hxlcCfg[grid]!;
  const [chain] = chainsOf(answer, sort.split('-'), sizeOf({ size } as never)[1]);
  const places = chain!.map(cell => get(`worldTagRoot/${cell}`).worldPosition());
  touches.down(1, places[0]!.x - 2, places[0]!.y);
  for (const { x, y } of places) touches.move(1, x, y);
  await run(0.1);
  touches.up(1, places.at(-1)!.x, places.at(-1)!.y);
  await run(0.1);
}

const found = () => get('foundCount').getComponent(Label)!.text;
const isFree = (cell: number) => !get(`worldTagRoot/${cell}/kuang`).active;

test('every answer is spelled with the finger; the last one wins', async () => {
  await playLevel(idioms);
  const { answer } = wenvoCfg.hxlcCfg[19]!;
  for (const idiom of answer.slice(1)) await spell(idiom, 19);
  expect(found()).toBe('已找到 15/16');
  expect(isWon()).toBe(false);
  await spell(answer[0]!, 19);
  await run(4);
  expect(isWon()).toBe(true);
  expect(errors).toEqual([]);
});

test('a wrong word lets its cells go, and the ear speaks what is still wanted', async () => {
  await playLevel(proverbs);
  await run(1);
  const [first, second] = [get('worldTagRoot/0').worldPosition(), get('worldTagRoot/1').worldPosition()];
  touches.down(1, first.x, first.y);
  touches.move(1, second.x, second.y);
  await run(0.1);
  expect([isFree(0), isFree(1), isFree(2)]).toEqual([false, false, true]);
  touches.up(1, second.x, second.y);
  await run(0.5);
  expect([isFree(0), isFree(1)]).toEqual([true, true]);

  await tap('clickSoundNode');
  expect(get('playNode').active).toBe(true);
  await run(5);
  expect(get('playNode').active).toBe(false);
  expect(errors).toEqual([]);
});

test('a finger that has gone too far goes back, and the word counts, whatever a thumb does that rests on the board', async () => {
  await playLevel(idioms);
  const resting = get('worldTagRoot/60').worldPosition();
  touches.down(2, resting.x, resting.y);
  // 亡羊补牢 stands in the cells 5, 13, 14, 6.
  const places = [5, 4, 5, 13, 21, 13, 14, 6].map(cell => get(`worldTagRoot/${cell}`).worldPosition());
  touches.down(1, places[0]!.x - 2, places[0]!.y);
  for (const { x, y } of places) {
    touches.move(1, x, y);
    await run(0.1);
    touches.move(2, resting.x + (x % 40), resting.y);
  }
  touches.up(2, resting.x, resting.y);
  expect([isFree(4), isFree(21), isFree(13)]).toEqual([true, true, false]);
  touches.up(1, places.at(-1)!.x, places.at(-1)!.y);
  await run(0.1);
  expect(found()).toBe('已找到 1/16');
});

test('the answer tells the next word that is missing, and where it begins', async () => {
  await playLevel(idioms);
  const { answer } = wenvoCfg.hxlcCfg[19]!;
  const told = () => levelScreen().level!.nextAnswer();
  expect(told()).toContain(answer[0]);
  await spell(answer[0]!, 19);
  expect([told().includes(answer[1]!), answer.filter(word => told().includes(word)).length]).toEqual([true, 1]);
});

test('the ear never speaks what was found before its turn', async () => {
  await playLevel(proverbs);
  const { answer } = wenvoCfg.hxlcCfg[8]!;
  await spell(answer[1]!, 8);
  await run(4);
  const spoken = vi.spyOn(G.audio, 'playEffect');
  await tap('clickSoundNode');
  expect(spoken).toHaveBeenCalledWith(`audio/${answer[0]}`, 'level_wlrg', expect.anything());
});
