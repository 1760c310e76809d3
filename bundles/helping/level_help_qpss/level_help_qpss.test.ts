import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does } from '#bundles/levelCom/script/help/testing';
import { drag, errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { GoalBoard, Purse } from '#kit';
import prefab from './prefab/level_help_qpss.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const money = () => get('moneyLeft').getComponent(Purse)!.amount;
const has = (goal: string) => get('goals').getComponent(GoalBoard)!.has(goal);

async function rubHead(): Promise<void> {
  const { x, y } = get('roleHead1').worldPosition();
  const sides = [1, -1, 1, -1, 1, -1].map(side => ({ x: x + side * 60, y }));
  await drag('roleHead1', sides[0]!, 0.2, ...sides.slice(1));
  await canTouch();
}

test('who thinks pays for nothing', async () => {
  await does('scissors > wire');
  const left = money();
  await does('rawPan > tower', 'pan > youthRect');
  expect(has('eat')).toBe(false);
  await does('computer', 'pan > youthRect', 'cable > dadRect');
  await rubHead();
  await does('hose > wall', 'drill > wall');
  expect(has('cool')).toBe(false);
  expect(isWon()).toBe(false);
  await act('hose > hole');
  await until(isWon);
  expect(money()).toBe(left);
});

test('two wishes can be paid for, a third one puts the lights out', async () => {
  await does('scissors > wire', 'noodles > youthRect', 'kettle > bowl', 'bowl > youthRect');
  expect(has('eat')).toBe(false);
  const before = money();
  await does('kettle', 'kettle > bowl', 'bowl > youthRect', 'remote > airConditioner');
  expect(has('eat') && has('cool')).toBe(true);
  expect(money()).toBe(before - 70);
  await does('cable > kidRect');
  expect(money()).toBe(before - 70);
  await act('cable > kidRect');
  await until(isLost);
  expect(has('charge')).toBe(false);
});

test('on a small phone, too, what is paid can be read as it rises', async () => {
  await act('kettle');
  const paid = get('moneyLeft').children.find(({ name, active }) => name === 'moneyChange' && active)!;
  await run(1);
  expect(paid.worldBoxWithChildren().top).toBeLessThan(get('scene').worldBox().top);
});

test('money melts away to nothing; then nothing can be bought', async () => {
  await run(100);
  expect(money()).toBe(0);
  expect(isLost()).toBe(false);
  await act('kettle');
  await until(isLost);
  expect(get('kettleSteam').active).toBe(false);
});

test.each([['hammer > wall'], ['rose > youthRect']])('%s ends it', async step => {
  await act(step);
  await until(isLost);
});
