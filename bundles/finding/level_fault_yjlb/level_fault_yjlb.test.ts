import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, type Node, type Point } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import prefab from './prefab/level_fault_yjlb.tsx';

let row: ShippedLevel;

beforeEach(async () => {
  ({ row } = await playLevel(prefab));
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const owed = () => Number(get('moneyLbl').getComponent(Label)!.text);
const takes = async (...things: (string | Node | Point)[]) => {
  for (const thing of things) {
    await tap(thing);
    await canTouch();
  }
};
/** Although somebody warns. */
const insistsOn = async (thing: string) => {
  await tap(thing);
  await listen();
  await takes(thing);
};
const drags = async (thing: string, to: string) => {
  await drag(thing, to);
  await canTouch();
};
const swipe = async (thing: string) => {
  const { x, y } = get(thing).worldPosition();
  await drag({ x, y }, { x: x + 80, y });
};
/** All that is worth something but the spare one. */
const sellMost = async () => {
  await takes('bankCard', 'clothes', 'watch', 'daSaoClothes', 'ADRect', 'waimaiRect', 'boxClose');
  await drags('wrenchNode', 'carAllNode');
  await takes('cheMen', 'front', 'yiZi_ZD', 'cheDing');
  await drags('mabuDrag', 'titleRect');
  await tap('bg2');
};

test('the car, the furs and a little pressure pay for the petrol', async () => {
  await swipe('daSaoRect');
  await run(2);
  expect(owed()).toBe(100000);
  await sellMost();
  await canTouch();
  expect(owed()).toBe(5000);
  await tap('beiTai');
  await run(2);
  expect(owed()).toBe(5000);
  // She hides it: a swipe at either of them will do.
  await swipe('daSaoRect');
  await until(isWon);
  expect(owed()).toBe(0);
});

test('a lucky ticket costs the game; shut in time it costs nothing', async () => {
  await insistsOn('guaGuaLeRect');
  await takes('paper');
  expect(get('guaGuaLe').isActive).toBe(false);
  await takes('guaGuaLeRect');
  const { x, y, right, top } = get('scratchNode').worldBox();
  for (let line = y + 10; line < top; line += 34) await drag({ x: x + 6, y: line }, { x: right, y: line }, 0.6);
  await until(() => owed() === 200000);
  await canTouch();
  expect(await secondsLost(() => tap('guaGuaLeRect'))).toBe(0);
  await sellMost();
  await until(isLost);
});

test('a tap on nothing costs time, one on what is not ready yet does not', async () => {
  expect(await secondsLost(() => tap('carAllNode'))).toBe(0);
  const { centerX, top } = get('daSaoRect').worldBox();
  expect(await secondsLost(() => tap({ x: centerX, y: top - 30 }))).toBe(0);
  await takes('boxClose');
  await drags('wrenchNode', 'carAllNode');
  const { right, centerY } = get('tub').worldBox();
  expect(await secondsLost(() => tap({ x: right - 12, y: centerY }))).toBe(0);
  expect(get('foundCount').getComponent(Label)!.text).toBe('已找到 0/12');
  const ground = get('scene').toWorld({ x: 100, y: -440 });
  expect(await secondsLost(() => tap(ground))).toBe(row.subTime);
});

test('what is drawn in front is taken, and not what lies behind it', async () => {
  const { right, centerY } = get('scooter').worldBox();
  await takes({ x: right - 4, y: centerY });
  expect(owed()).toBe(95000);
  await takes('daSaoClothes');
  await insistsOn('bottle');
  expect(owed()).toBe(64920);
});
