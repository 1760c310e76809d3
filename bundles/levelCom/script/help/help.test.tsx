import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Label, Node, register } from '#engine';
import { errors, get, run } from '#engine/play';
import { openLevelAt, startGame } from '#game/testing';
import { CountdownBar, levelBase, Purse } from '#kit';
import { GameLogic } from '#services';
import { MoneyLeft, TimeLeft } from '../../parts/help.tsx';

class Flat extends levelBase {}
register({ Flat });

const prefab = (
  <Node name="flat" size={[750, 1334]}>
    <Flat />
    <TimeLeft text="老公到家" />
    <MoneyLeft text="剩余电费：" />
  </Node>
);

let level: levelBase;

beforeEach(async () => {
  await startGame({ level_flat: { prefab, time: 300 } });
  level = (await openLevelAt(1)).level!;
  errors.length = 0;
});
afterEach(() => expect(errors).toEqual([]));

test('the time for a task waits while a scene plays, and is up once', async () => {
  const time = get('timeLeft').getComponent(CountdownBar)!;
  const timeUp = vi.fn();
  const seconds: number[] = [];
  time.onSecond = left => seconds.push(left);
  time.run(3, timeUp);
  await run(1.1);
  level.beat(beat => beat.wait(5));
  await run(5.1);
  expect([seconds, timeUp.mock.calls.length]).toEqual([[2], 0]);
  await run(4);
  expect([seconds, timeUp.mock.calls.length]).toEqual([[2, 1, 0], 1]);
});

test('a task that is done in time stops its countdown', async () => {
  const time = get('timeLeft').getComponent(CountdownBar)!;
  const timeUp = vi.fn();
  time.run(3, timeUp);
  await run(2);
  time.stop();
  await run(4);
  expect(timeUp).not.toHaveBeenCalled();
});

test('money melts away without debts, and not in a pause; a price can make some', async () => {
  const purse = get('moneyLeft').getComponent(Purse)!;
  const shown = () => get('moneyLeft/amount').getComponent(Label)!.text;
  purse.open(43, 1);
  await run(2.1);
  expect(shown()).toBe('41');
  level.pauseTime();
  await run(5);
  level.recoverTime();
  expect(shown()).toBe('41');
  expect(purse.pay(40)).toBe(true);
  await run(3);
  expect(shown()).toBe('0');
  expect(purse.pay(20)).toBe(false);
  await run(2);
  expect(shown()).toBe('-20');
  purse.earn(1000);
  await run(2);
  expect(shown()).toBe('980');
});

test('under an interstitial neither time nor money runs out, not even time that never waits else', async () => {
  const isInterrupted = vi.spyOn(GameLogic, 'isInterrupted', 'get').mockReturnValue(true);
  const purse = get('moneyLeft').getComponent(Purse)!;
  const timeUp = vi.fn();
  purse.open(43, 1);
  const time = get('timeLeft').getComponent(CountdownBar)!;
  time.neverWaits = true;
  time.run(3, timeUp);
  await run(5);
  expect([purse.amount, timeUp.mock.calls.length]).toEqual([43, 0]);
  isInterrupted.mockRestore();
  await run(3.1);
  expect([purse.amount, timeUp.mock.calls.length]).toEqual([40, 1]);
});
