import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import { levelScreen } from '#kit';
import { TitleCell } from './prefab/cell.ts';
import prefab from './prefab/level_ptdsj.tsx';
import { dragItemCfg, levelCfg, offsetOf, rigthCfg, titles } from './programme.ts';

const [right, printed] = [rigthCfg, levelCfg].map(rows => rows.map(row => row.split(',')));
const blanks = right!.flatMap((row, r) =>
  row.flatMap((letter, c) => (letter && !printed![r]![c] ? [`${r}_${c}`] : [])),
);
const letterAt = (cell: string) => right![offsetOf(cell)[0]]![offsetOf(cell)[1]]!;

/** Where the whole piece fits, letter by letter. */
const homesOf = ({ letters, places }: (typeof dragItemCfg)[number]): string[][] =>
  blanks
    .map(cell =>
      places.map(place => `${offsetOf(cell)[0] + offsetOf(place)[0]}_${offsetOf(cell)[1] + offsetOf(place)[1]}`),
    )
    .filter(cells => cells.every((cell, index) => blanks.includes(cell) && letterAt(cell) === letters[index]));

test('each piece has one place, which its first letter tells, and together they fill the programme', () => {
  const homes = dragItemCfg.map(homesOf);
  expect(homes.map(({ length }) => length)).toEqual(dragItemCfg.map(() => 1));
  expect(homes.flat(2).sort()).toEqual([...blanks].sort());
  const same = ({ letters }: (typeof dragItemCfg)[number]) => blanks.filter(cell => letterAt(cell) === letters[0]);
  expect(dragItemCfg.map(piece => same(piece).length)).toEqual(dragItemCfg.map(() => 1));
  const wrong = right!.flatMap((row, r) => row.filter((letter, c) => printed![r]![c] && printed![r]![c] !== letter));
  expect(wrong).toEqual([]);
  expect(titles.reduce((sum, { text }) => sum + text.length, 0)).toBe(right!.flat().filter(Boolean).length);
});

beforeEach(() => playLevel(prefab));
afterEach(() => expect(errors).toEqual([]));

/** So that its first letter comes to lie there. */
async function put(piece: number, cell = homesOf(dragItemCfg[piece]!)[0]![0]!): Promise<void> {
  await canTouch();
  const first = get(`node_dragRoot/${piece}/letters`).children[0]!;
  const { x, y } = get(`node_item_root/${cell}`).worldPosition();
  await drag(`node_dragRoot/${piece}`, { x: x - first.x, y: y - first.y - 90 });
}

const wordAt = (cell: string) => get(`node_item_root/${cell}`).getComponent(TitleCell)!.word;

test('every piece in its place: the titles are played, and the last one wins', async () => {
  for (const piece of dragItemCfg.keys()) await put(piece);
  await until(isWon);
});

test('a piece that does not belong there goes back to its slot; the answer names the next title that is missing', async () => {
  await put(3, '8_1');
  await run(0.5);
  expect([wordAt('8_1'), get('node_dragRoot/3').active]).toEqual(['', true]);
  await put(3);
  expect([wordAt('8_1'), get('node_dragRoot/3').active]).toEqual(['宝', false]);
  expect(levelScreen().level!.nextAnswer()).toContain(titles[0]!.text);
});
