import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, until } from '#engine/play';
import { levelScreen } from '#game';
import { isLost, isWon, playLevel, textOf } from '#game/testing';
import { findReply, reply } from '../../levelCom/script/duel/testing.ts';
import prefab from './prefab/level_full_drds2.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

const shownNotes = () =>
  get('notes')
    .children.filter(({ active }) => active)
    .map(({ name }) => name);

test('relatives come in their order, and all sit at the table in the end', async () => {
  const notes = [];
  for (let dumpling = 0; dumpling < 9; dumpling++) {
    await findReply(true);
    notes.push(...shownNotes());
    await reply(true);
  }
  expect([...new Set(notes)]).toEqual(['node_note_1', 'node_note_2', 'node_note_3']);
  await until(isWon);
  const table = get('table').siblingIndex;
  expect([1, 2, 3].filter(id => get(`sk_role_${id}`).siblingIndex > table)).toEqual([]);
});

test('three wrong replies are too much to wear', async () => {
  await findReply(true);
  expect(textOf('talkNode/role_1/msg')).toContain('什么东西越洗越脏');
  const right = levelScreen().level!.nextAnswer();
  await reply(false);
  await until(() => textOf('talkNode/role/msg') === right, 'what would have been right', 6);
  for (let pair = 1; pair < 3; pair++) await reply(false);
  await until(isLost);
});
