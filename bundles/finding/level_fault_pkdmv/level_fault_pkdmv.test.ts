import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, type Node } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, listen, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_pkdmv.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const owed = () => Number(get('moneyLbl').getComponent(Label)!.text);
const takes = async (...things: (string | Node)[]) => {
  for (const thing of things) {
    await tap(thing);
    await canTouch();
  }
};
/** All but what becomes of the stockings and the coin. */
const sellRoom = async () => {
  await takes('pigRect', 'toilet', 'upBodyRect', 'window', 'bed', 'heater', 'bowl', 'ligthRect', 'cleaner');
  await drag('hammerNode', 'normalFloor');
  await canTouch();
};
const sellCoin = async () => {
  await takes('straw');
  await drag('keyNode', 'closedBox');
  await canTouch();
  await tap('coin');
};

test('twelve things pay the rent to the last coin', async () => {
  await sellRoom();
  await drag('tea', 'siwa');
  await canTouch();
  expect(owed()).toBe(1);
  await sellCoin();
  await until(isWon);
  expect(owed()).toBe(0);
});

test('stockings without tea leave too much to pay', async () => {
  await tap('siwa');
  expect(owed()).toBe(100000);
  await listen();
  await takes('siwa');
  await drag('tea', 'bowl');
  await sellRoom();
  await sellCoin();
  await until(isLost);
  expect(owed()).toBe(1481);
});

test('what lies behind something else is taken after it, and a thing only once', async () => {
  await tap(get('coin').worldPosition());
  const { x, y } = get('toilet').worldBox();
  await tap({ x: x + 6, y: y + 60 });
  await run(3);
  expect(owed()).toBe(100000);
  await tap('pigRect');
  await tap('toilet');
  await canTouch();
  expect(owed()).toBe(75000);
});

test('a tap cuts short all that is said about a thing, and takes nothing', async () => {
  await tap('pigRect');
  await until(() => get('girlTalk').isActive);
  await run(0.6);
  await tap('bowl');
  await run(0.1);
  expect([levelScreen().level!.isInputClosed, get('bowl').isActive]).toEqual([false, true]);
});

// A second tap on the thing itself only meant to take it.
test.each([
  ['bowl', false],
  ['pigRect', true],
])('after a hasty tap on %s, what is said about the pig is heard out: %s', async (thing, isHeardOut) => {
  const { x, y } = get(thing).worldBox();
  await tap('pigRect');
  await run(0.4);
  await tap({ x: x + 20, y: y + 20 });
  await until(() => get('girlTalk').isActive);
  await run(0.7);
  expect([levelScreen().level!.isInputClosed, get('bowl').isActive]).toEqual([isHeardOut, true]);
});
