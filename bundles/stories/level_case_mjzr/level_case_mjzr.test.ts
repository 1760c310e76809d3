import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel, textOf } from '#game/testing';
import { choose, findClues } from '../../levelCom/script/told/testing.ts';
import { first, second, wanted } from './lines.ts';
import prefab from './prefab/level_case_mjzr.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

async function lookAtScreen() {
  await canTouch();
  await tap('computer');
  await canTouch();
}

test.each([
  { answer: 'yes', toTheFirst: 'no' },
  { answer: 'no', toTheFirst: 'yes' },
])('whatever he decides, both are caught: $answer', async ({ answer, toTheFirst }) => {
  await lookAtScreen();
  await findClues('screen', wanted);
  await findClues('hall', first);
  await choose(`letIn/${toTheFirst}`);
  await findClues('hall', second);
  await choose(`letIn/${answer}`);
  await until(() => get('office').isActive);
  expect([get('inCell').active, get('coat').active]).toEqual([true, false]);
  await until(isWon);
});

test('the face is seen once all else is found, and clues of the next visitor are not there yet', async () => {
  await lookAtScreen();
  await tap('screen/clickParentRoot/6');
  expect(textOf('foundCount')).toBe('已找到 0/6');
  await findClues('screen', wanted);
  await canTouch();
  await tap('hall/clickParentRoot/16');
  expect(textOf('foundCount')).toBe('已找到 0/5');
});
