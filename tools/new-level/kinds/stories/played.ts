import { expect, test } from 'vitest';
import { choose, findClues } from '#bundles/levelCom/script/told/testing';
import { errors, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { inHut } from './lines.ts';
import prefab from './prefab/level_example.tsx';

test.each([
  { answer: 'no', end: isWon },
  { answer: 'yes', end: isLost },
])('two clues tell whether to drink: $answer', async ({ answer, end }) => {
  await playLevel(prefab);
  await canTouch();
  await findClues('hut', inHut);
  await choose(`drinkTea/${answer}`);
  await until(end);
  expect(errors).toEqual([]);
});
