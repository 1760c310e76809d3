import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isShown, isWon, playLevel } from '#game/testing';
import { inRoom, onBoyfriend, onFriend } from './lines.ts';
import prefab from './prefab/level_fault_hsyx.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function choose(button: string) {
  await canTouch();
  await run(0.5);
  await tap(button);
}

async function findAll(scene: string, clues: number[]) {
  for (const id of clues) {
    await canTouch();
    await tap(`${scene}/clickParentRoot/${id}`);
    if (id === 1) await tap('cameraCloseUp');
    if (id === 14) await pull();
  }
}

async function pull() {
  const { x, y } = get('fish').worldPosition();
  await drag({ x, y }, { x, y: y - 90 });
}

async function toTheLastQuestion() {
  await choose('whereTo/hotel');
  await findAll('hotel', inRoom);
  await findAll('deck', onFriend);
  await findAll('deck', onBoyfriend);
}

test('whoever stays at the hotel, doubts both and looks at the yacht, comes home', async () => {
  await toTheLastQuestion();
  await choose('whomToTrust/yacht');
  await run(1);
  expect([get('deck').isActive, get('apparitions').isActive]).toEqual([true, false]);
  await until(isWon);
});

test.each(['him', 'her'])('whoever trusts %s is lost', async whom => {
  await toTheLastQuestion();
  await choose(`whomToTrust/${whom}`);
  await until(() => isShown('levelLost2'));
});

test('things answer while they are there, and the fish in his mouth as well', async () => {
  const said = () => get('voiceOver/msg').getComponent(Label)!.text;
  await canTouch();
  const board = get('weatherBoard').worldPosition();
  await choose('whereTo/hotel');
  await canTouch();
  await tap('hotelClock');
  expect(said()).toContain('五点');
  await tap(board);
  expect(said()).toContain('五点');
  await findAll('hotel', inRoom);
  await canTouch();
  await tap('yachtClock');
  expect(said()).toContain('三点');
  await findAll('deck', onFriend);
  await canTouch();
  await tap('fish');
  expect(get('deck/talkNode/youth/msg').getComponent(Label)!.text).toContain('唔');
});

test('whoever reads the weather board, and sails all the same, is lost', async () => {
  await canTouch();
  await run(0.5);
  await tap('weatherBoard');
  expect(get('voiceOver/msg').getComponent(Label)!.text).toContain('雷雨');
  await choose('whereTo/sea');
  await until(() => isShown('levelLost2'));
});
