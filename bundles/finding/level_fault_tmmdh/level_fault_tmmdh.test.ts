import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_tmmdh.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const left = () => Number(get('moneyLbl').getComponent(Label)!.text);
const takes = async (...things: string[]) => {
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
const uses = async (tool: string, on: Parameters<typeof drag>[1]) => {
  await drag(tool, on);
  await canTouch();
};
const plain = ['moneyBag', 'computer', 'tv', 'ps5', 'photo', 'xieGui', 'teethRect', 'necklaceRect'];

test('with the light on and the walnut cleaned, twelve things are worth all of it', async () => {
  await takes(...plain, 'lightSwitch', 'tianhuaban');
  await uses('scissors', 'sofaNew');
  await uses('wireBall', 'walnut');
  await takes('antique');
  expect(left()).toBe(11000);
  const { x, centerY: y } = get('carpet').worldBox();
  await tap({ x: x + 100, y });
  await until(isWon);
  expect(left()).toBe(0);
});

test('who takes the ceiling in the dark is warned, and loses', async () => {
  await tap('tianhuaban');
  await tap('tianhuaban');
  expect(get('tianhuaban').isActive).toBe(true);
  await listen();
  await tap('tianhuaban');
  await until(() => get('talkNode/nv/msg').getComponent(Label)!.text.includes('吊顶没开灯'));
  await canTouch();
  await takes(...plain);
  await uses('scissors', 'sofaNew');
  await insistsOn('lighterNode');
  await tap('bankCard');
  await listen();
  await tap('bankCard');
  await until(isLost);
  expect(left()).toBeGreaterThan(0);
});

test('the deed lies in the wardrobe, and once it is gone the wardrobe stays shut', async () => {
  await takes('wardrobeClose');
  // Sooner it would be the second half of a double tap.
  await run(0.5);
  await insistsOn('fangChanZheng');
  await takes('wardrobeClose');
  expect(left()).toBe(399980);
  expect(get('wardrobeClose').isActive).toBe(true);
  expect(get('wardrobeOpen').isActive).toBe(false);
});

test('water can be thrown again and again; the wire ball is dear or cheap, but never both', async () => {
  await uses('waterNode', 'mamaRect');
  await uses('waterNode', 'erziRect');
  expect(left()).toBe(400000);
  await tap('wireBall');
  await listen();
  await takes('wireBall', 'walnut');
  expect(left()).toBe(400000 - 5 - 60);
});

test('the wire ball stays where it falls, and still cleans the walnut', async () => {
  const place = () => get('wireBall').worldPosition();
  const { x, y } = place();
  await drag('wireBall', { x: x - 200, y: y + 40 });
  expect(place().x).toBeCloseTo(x - 200);
  expect(place().y).toBeCloseTo(y + 40);
  const { right, y: bottom } = get('scene').worldBox();
  await uses('wireBall', { x: right - 50, y: bottom + 60 });
  expect(right - place().x, 'beside the button in the corner').toBeGreaterThan(130);
  await uses('wireBall', 'tv');
  expect(place().y).toBeLessThan(get('sofaNew').worldBox().y);
  await uses('wireBall', 'nvRect');
  await uses('wireBall', 'walnut');
  expect(get('antique').active).toBe(true);
});

test('whoever begins ends the quarrel, and the shortest judgement can be read', async () => {
  const words = () => (get('talkNode').isActive ? get('talkNode/mama/msg').getComponent(Label)!.text : '');
  await drag('scissors', 'sofaNew');
  await until(words);
  await run(1.9);
  expect(words()).toBe('早就想换了');
  await run(0.3);
  expect(words()).toBe('');
  await run(3);
  expect(words()).toBe('');
});
