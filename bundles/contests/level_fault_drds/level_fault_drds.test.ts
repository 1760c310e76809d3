import { afterEach, expect, test } from 'vitest';
import { errors, get, until } from '#engine/play';
import { levelScreen } from '#game';
import { isLost, isWon, playLevel } from '#game/testing';
import { livesOf, reply } from '../../levelCom/script/duel/testing.ts';
import prefab from './prefab/level_fault_drds.tsx';
import { questionCfg } from './quarrels.ts';

afterEach(() => expect(errors).toEqual([]));

const stars = () => get('stars').children.filter(({ active }) => active).length;

test('each opponent quarrels once, and two lost quarrels are forgiven', async () => {
  await playLevel(prefab);
  for (let quarrel = 1; quarrel <= 10; quarrel++) {
    expect(levelScreen().isWinKept).toBe(false);
    await reply(quarrel !== 3 && quarrel !== 10);
  }
  // Whoever leaves before the last pillow has flown has won.
  expect(levelScreen().isWinKept).toBe(true);
  await until(isWon);
  expect([livesOf('node_hp'), stars()]).toEqual([1, 8]);
});

test('the third lost quarrel is one too many, even if it is the last', async () => {
  await playLevel(prefab);
  for (let quarrel = 1; quarrel <= 10; quarrel++) await reply(quarrel > 2 && quarrel < 10);
  await until(isLost);
  expect(isWon()).toBe(false);
});

/** Whether two signs that follow each other in one text do so in the other. */
function echoes(text: string, heard: string): boolean {
  const pairs = (words: string) =>
    words.split(/[，。！？…、]+/).flatMap(part => [...part].slice(1).map((sign, i) => part[i] + sign));
  return pairs(text).some(pair => pairs(heard).includes(pair));
}

test('only the right retort gives the opponent his own words back', () => {
  const wrong = Object.values(questionCfg).flatMap(({ enemyMsg, msg, rightIndex }) =>
    msg.filter((retort, index) => echoes(retort, enemyMsg) !== (index === rightIndex)),
  );
  expect(wrong).toEqual([]);
});
