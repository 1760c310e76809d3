import { afterEach, beforeEach, expect, test } from 'vitest';
import { G_Playinfo, property } from '#core';
import { seededRandom } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { levelScreen, openLevel } from '#game';
import { isWon, startGame, toasts } from '#game/testing';
import type { level_watersort as Level } from './prefab/level_watersort.ts';
import prefab from './prefab/level_watersort.tsx';
import { vessel as Vessel } from './prefab/vessel.ts';
import { solve } from './rules/solve.ts';

beforeEach(() => startGame({ level_watersort: { prefab } }));
afterEach(() => {
  expect(errors).toEqual([]);
});

const tubes = (): Vessel[] => get('contents').getComponentsInChildren(Vessel);
/** From the bottom up, without the empty tubes at the end. */
const units = () =>
  tubes()
    .map(({ colours }) => colours.join(''))
    .join('|')
    .replace(/\|+$/, '');
const level = () => levelScreen().level as Level;
const stock = () => [property.cur_back, property.cur_pipe].map(id => G_Playinfo.getData(id));

async function open(number?: number): Promise<void> {
  G_Playinfo.setData(property.cur_back, 5);
  G_Playinfo.setData(property.cur_pipe, 1);
  await openLevel('level_watersort', number);
  await until(() => level() && tubes().length, 'the tubes');
  await run(0.9);
}

/** Two taps, without waiting for the water. */
async function pour(from: number, to: number): Promise<void> {
  await tap(tubes()[from]!.node);
  await tap(tubes()[to]!.node);
}

const settled = () => until(() => tubes().every(({ isMove, isAdd }) => !isMove && !isAdd), 'still water', 10);

/** Puts these units into the tubes, from the bottom up. */
function fill(...contents: string[]): void {
  for (const [index, tube] of tubes().entries()) {
    tube.init([...(contents[index] ?? '')].map(colour => ({ colour: Number(colour), tint: new Float32Array(3) })));
  }
}

test('a hand shows the first pour, which wins; the next level is there at once', async () => {
  await open();
  const [first, second] = tubes();
  const handAt = () => Math.round(get('guideFinger').x);
  const over = (tube: Vessel) => Math.round(get('level_watersort').toLocal(tube.node.worldPosition()).x);
  expect(handAt()).toBe(over(first!));
  await tap(first!.node);
  expect(handAt()).toBe(over(second!));
  await tap(second!.node);
  expect(get('guideFinger').active).toBe(false);
  await until(isWon, 'the win', 5);
  expect(G_Playinfo.getData(property.obj_level)[10001]).toEqual({ curLevelIndex: 2 });
});

test('a puzzle is solved by taps, as fast as tubes are free; whoever leaves after the last one has won', async () => {
  await open(40);
  const way = solve(tubes().map(({ colours }) => colours))!;
  for (const [from, to] of way) {
    await until(() => !tubes()[from]!.isMove && !tubes()[from]!.isAdd && !tubes()[to]!.isMove, 'a free tube', 10);
    await pour(from, to);
  }
  expect([isWon(), G_Playinfo.getData(property.obj_level)[10001]]).toEqual([false, { curLevelIndex: 41 }]);
  await until(isWon, 'the win', 10);
  await tap(tubes()[0]!.node);
  expect(tubes()[0]!.carried.isStill).toBe(true);
});

test('what does not fit is refused, and told', async () => {
  await open(50);
  fill('12', '2222', '1');
  await pour(0, 2);
  await pour(0, 1);
  await pour(0, 0);
  expect(toasts).toEqual(['相同颜色才能倒入', '试管已经满了']);
  await tap(tubes()[3]!.node);
  await tap(tubes()[4]!.node);
  expect(units()).toBe('12|2222|1');
  // Only as much as there is room for.
  fill('1222', '322');
  await pour(0, 1);
  await settled();
  expect(units()).toBe('122|3222');
});

test('a tube that pours does not answer, and does not turn the next tap into a pour', async () => {
  await open(50);
  fill('11', '', '1', '23');
  await pour(0, 1);
  await tap(tubes()[0]!.node);
  await settled();
  await tap(tubes()[2]!.node);
  await run(0.2);
  await tap(tubes()[3]!.node);
  await settled();
  expect([units(), toasts]).toEqual(['|11|1|23', ['相同颜色才能倒入']]);
});

test('undo takes back pours that met in one tube', async () => {
  await open(50);
  fill('311', '12', '4');
  // The second one is shorter, and arrives first: colours mix.
  await pour(0, 3);
  await pour(2, 3);
  expect(level().clickRecall()).toBe(false);
  await settled();
  expect(tubes()[3]!.colours.sort()).toEqual([1, 1, 4]);
  await tap('btn_back');
  expect(units()).toBe('3|12|4|11');
  await tap('btn_back');
  expect(units()).toBe('311|12|4');
  await tap('btn_back');
  expect([toasts.at(-1), stock()]).toEqual(['无法再后退', [3, 1]]);
});

test('a full tube that is undone loses its star', async () => {
  await open(50);
  fill('122', '22');
  await pour(0, 1);
  await until(() => get('starSp').active, 'the star', 5);
  await tap('btn_back');
  await settled();
  await run(0.1);
  expect([units(), get('starSp').active]).toEqual(['122|22', false]);
});

test('a hasty undo waits for the pour that it takes back', async () => {
  await open(50);
  fill('12', '1');
  await pour(0, 2);
  await tap('btn_back');
  await tap('btn_back');
  await settled();
  await run(0.1);
  expect([units(), toasts.at(-1), stock()]).toEqual(['12|1', '后退一步', [4, 1]]);
});

test('whoever cannot pour any more is told, and shown undo', async () => {
  await open(50);
  const count = tubes().length;
  fill('12', ...Array<string>(count - 2).fill('1213'));
  await pour(0, count - 1);
  await settled();
  await run(0.1);
  expect([get('node_stuck').active, toasts.at(-1)]).toEqual([true, '倒不动啦，后退或加管试试']);
  await tap('btn_back');
  expect(get('node_stuck').active).toBe(false);
});

test('two wild thumbs spill nothing, and all they did can be undone', async () => {
  await open(50);
  const before = units();
  const chance = seededRandom(5);
  for (let touch = 0; touch < 200; touch++) {
    await tap(tubes()[Math.floor(chance() * tubes().length)]!.node);
    if (chance() < 0.1) level().clickRecall();
  }
  await run(20);
  expect([...units().replaceAll('|', '')].sort()).toEqual([...before.replaceAll('|', '')].sort());
  while (level().clickRecall()) await run(0.1);
  await run(1);
  const standing = tubes().filter(({ look, home }) => Math.hypot(look.x - home.x, look.y - home.y) < 1);
  expect(standing.length).toBeGreaterThanOrEqual(tubes().length - 1);
  expect(units()).toBe(before);
});

test('a tube is paid for when it is there', async () => {
  await open(50);
  const count = tubes().length;
  fill('1', '1', '22');
  await pour(0, 1);
  await tap('btn_pipe');
  expect([tubes().length, stock()[1]]).toEqual([count, 1]);
  await settled();
  await run(0.1);
  await tap('btn_pipe');
  expect([tubes().length, stock()[1], toasts.at(-1)]).toEqual([count + 1, 0, '每关只能加一个试管']);
  await tap('btn_reset');
  expect(units()).toBe('1|1|22');
});

test('beyond the table puzzles are dealt, and can be won', async () => {
  await open(900);
  const dealt = tubes().map(({ colours }) => colours);
  expect([9, 11]).toContain(dealt.length);
  expect(solve(dealt)).not.toBeNull();
});
