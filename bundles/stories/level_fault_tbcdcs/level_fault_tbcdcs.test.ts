import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel, textOf } from '#game/testing';
import { findClues } from '../../levelCom/script/told/testing.ts';
import { atDoor, inCorridor, inToilet } from './lines.ts';
import prefab from './prefab/level_fault_tbcdcs.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

test('over the pit, through the locked door and past everything that looks alive, to somebody who is more afraid', async () => {
  await canTouch();
  await findClues('corridor', inCorridor);
  await until(() => !get('clueList').active);
  await canTouch();
  await drag('dragPlank', 'pitSp');
  await until(() => get('door').isActive);
  await findClues('door', atDoor);
  await until(() => !get('clueList').active);
  await canTouch();
  await drag('crowbar', 'lockNode');
  await until(() => get('toilet').isActive);
  await findClues('toilet', inToilet, async id => {
    await run(0.6);
    if (id === 12) await tap('baozhiUI');
    if (id === 13) await tap('jingziUI');
  });
  await until(() => get('byLight').isActive);
  expect(get('byCandle').active).toBe(false);
  await until(isWon);
});

test('every crack in the corridor counts as its old wall', async () => {
  await canTouch();
  await tap('farCrack');
  await until(() => textOf('voiceOver/msg') === inCorridor[1]!.remark);
});

test('nobody crosses before she has looked about; the plank goes back to its place', async () => {
  await canTouch();
  const { x, y } = get('dragPlank').worldPosition();
  await drag('dragPlank', 'pitSp');
  await run(0.5);
  expect([textOf('voiceOver/msg'), get('bridge').active]).toEqual([expect.stringContaining('等等'), false]);
  expect(get('dragPlank').worldPosition()).toEqual({ x, y });
});
