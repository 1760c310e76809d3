import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Element } from '#engine/jsx-runtime';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { isWon, playLevel, textOf } from '#game/testing';
import { levelScreen } from '#kit';
import market from '../../../words/level_dndg/prefab/level_dndg.tsx';
import relatives from '../../../words/level_gnjr/prefab/level_gnjr.tsx';
import sayings from '../../../words/level_lpdpy/prefab/level_lpdpy.tsx';
import meanings from '../../../words/level_wmdg/prefab/level_wmdg.tsx';
import { wenvoCfg } from './grids.ts';
import { jw_lxcc_item } from './match-card.ts';

const rows = [...wenvoCfg.lxccCfg, ...wenvoCfg.lxxcCfg].map((row, index) => [index, row] as const);

test.each(rows)('row %i: each card has one partner and its own words, and none of them tells the answer', (_, row) => {
  const { left, right, overSound, errorSound } = row;
  const heard = left.txtDes.map((text, index) => `${text}: ${left.soundFile[index]}`);
  for (const texts of [heard, right.txtDes, [...left.soundFile, ...overSound, ...errorSound]])
    expect(new Set(texts).size).toBe(texts.length);
  const count = left.txtDes.length;
  expect(right.txtDes).toHaveLength(count);
  for (const said of [left.soundFile, overSound, errorSound]) expect([0, count]).toContain(said.length);
  const answers = right.txtDes.filter(
    (answer, index) => left.soundFile[index]?.includes(answer) || errorSound[index]?.includes(answer),
  );
  // Pairs are joined in any order.
  const ofOthers = right.txtDes.filter((answer, index) =>
    overSound.some((words, pair) => pair !== index && words.includes(answer)),
  );
  expect([answers, ofOthers]).toEqual([[], []]);
});

const levels: [string, Element][] = [
  ['level_dndg', market],
  ['level_lpdpy', sayings],
  ['level_wmdg', meanings],
  ['level_gnjr', relatives],
];

test.each(levels)('%s: a line for each pair, and the last one wins', async (_, prefab) => {
  await playLevel(prefab);
  await run(1);
  const count = get('leftNode').children.length;
  for (let index = 0; index < count; index++) {
    expect(isWon()).toBe(false);
    const [from, to] = index % 2 ? ['rigthNode', 'leftNode'] : ['leftNode', 'rigthNode'];
    await drag(`${from}/${index}`, `${to}/${index}`);
  }
  expect(textOf('foundCount')).toBe(`已配对 ${count}/${count}`);
  await until(isWon);
});

const isFree = (card: string) => !get(card).getComponent(jw_lxcc_item)!.isFinish;
const isChosen = (card: string) => get(`${card}/chosen`).active;

beforeEach(async () => {
  await playLevel(market);
  await run(1);
});
afterEach(() => expect(errors).toEqual([]));

test('two taps join partners, whichever comes first; one more in the same column only changes the choice', async () => {
  await tap('leftNode/0');
  await tap('leftNode/1');
  expect([isChosen('leftNode/0'), isChosen('leftNode/1')]).toEqual([false, true]);
  await tap('rigthNode/1');
  expect(textOf('foundCount')).toContain('1/');
  await tap('rigthNode/3');
  await tap('leftNode/3');
  expect(textOf('foundCount')).toContain('2/');
});

test('a wrong pair is held for a second, hears why, and comes apart', async () => {
  await drag('leftNode/0', 'rigthNode/2');
  expect([isFree('leftNode/0'), get('leftNode/0/error').active]).toEqual([false, true]);
  expect(textOf('talkNode/guest/msg').replace('\n', '')).toBe(wenvoCfg.lxccCfg[3]!.errorSound[0]);
  await tap('rigthNode/0');
  await run(1);
  expect([isFree('leftNode/0'), isFree('rigthNode/2'), get('leftNode/0/error').active]).toEqual([true, true, false]);
  await tap('leftNode/0');
  expect(textOf('foundCount')).toContain('1/');
});

test('a line that ends nowhere judges nothing; the answer tells the next pair that is missing', async () => {
  await drag('leftNode/0', 'foundCount');
  expect([isFree('leftNode/0'), isChosen('leftNode/0')]).toEqual([true, true]);
  await tap('rigthNode/0');
  const { left, right } = wenvoCfg.lxccCfg[3]!;
  expect(levelScreen().level!.nextAnswer()).toBe(`${left.soundFile[1]}\n\n${right.txtDes[1]}`);
});

test('relatives are judged when the finger leaves, and wrong ones are free at once', async () => {
  await playLevel(relatives);
  await run(1);
  await tap('rigthNode/4');
  await tap('leftNode/3');
  expect([isChosen('leftNode/3'), isChosen('rigthNode/4')]).toEqual([false, false]);
  await tap('leftNode/4');
  await tap('rigthNode/4');
  expect(textOf('foundCount')).toContain('1/');
});

test('of cards that read alike, each is heard before a tap judges it', async () => {
  await playLevel(meanings);
  await run(1);
  await tap('rigthNode/2');
  await tap('leftNode/2');
  expect([isChosen('leftNode/2'), isFree('leftNode/2')]).toEqual([true, true]);
  await tap('leftNode/2');
  expect(isFree('leftNode/2')).toBe(false);
});

test('a vegetable in the crates is as good as its name', async () => {
  await tap('leftNode/3');
  await tap('thing_4/thing');
  expect(isFree('rigthNode/3')).toBe(false);
});

test('who waits after a wrong vegetable gets the next one that is touched, and says again what he wants', async () => {
  await tap('leftNode/3');
  await tap('thing_5/thing');
  await run(1.5);
  await tap('thing_4/thing');
  expect(isFree('leftNode/3')).toBe(false);
  await tap('leftNode/2');
  await drag('leftNode/2', 'rigthNode/6');
  await run(1.5);
  await tap('guest_3/sk_guest');
  expect(isChosen('leftNode/2')).toBe(true);
});
