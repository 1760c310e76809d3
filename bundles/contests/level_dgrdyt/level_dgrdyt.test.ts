import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import { findReply, reply } from '../../levelCom/script/duel/testing.ts';
import levels from '../../Res/Config/json/ConfigFightLevel.json';
import { dh_level } from './dialog.ts';
import prefab from './prefab/level_dgrdyt.tsx';

const messages = dh_level.flatMap(({ dh }) => dh);
const posted = () => get('dh_layout').children.map(({ name }) => name);

beforeEach(() => playLevel(prefab));
afterEach(() => expect(errors).toEqual([]));

test('each message has one right reply, a bubble for every line, and a hint that spoils nothing', () => {
  const lines = [
    ...messages.flatMap(({ dx, zj }) => [dx, ...zj]),
    ...dh_level.flatMap(({ thanks, farewell }) => [thanks, farewell]),
  ];
  expect(new Set(lines).size).toBe(lines.length);
  expect(messages.filter(({ zj, answer }) => !zj.includes(answer))).toEqual([]);
  const hints = levels.find(({ levelId }) => levelId === 'level_dgrdyt')!.videoTip!.split('||');
  expect(hints).toHaveLength(messages.length);
  expect(messages.filter(({ answer }, index) => hints[index]!.includes(answer))).toEqual([]);
});

test('twelve right replies win; the newest is always seen, and each chat begins empty', async () => {
  for (const { dx, answer } of messages.slice(0, 7)) {
    await canTouch();
    expect(posted().at(-1)).toBe(dx);
    await reply(true);
    expect(posted().at(-1)).toBe(answer);
  }
  await run(0.3);
  const { y, height } = get('dh_layout');
  expect(height).toBeGreaterThan(420);
  expect(y).toBe(height - 390);
  await canTouch();
  expect([textOf('ltdx_name'), posted(), get('dh_layout').y]).toEqual(['老妈', [messages[7]!.dx], 0]);
  for (const _ of messages.slice(7)) await reply(true);
  expect(levelScreen().isWinKept).toBe(true);
  await until(isWon);
});

test('one wrong reply loses, and a hasty thumb answers once', async () => {
  const wrong = `replies/${await findReply(false)}`;
  const place = get(wrong).worldPosition();
  await tap(wrong);
  await tap(place);
  await until(isLost);
  expect(posted()).toHaveLength(3);
});
