/*
 * Loses whole levels on purpose, tries again and compares where the player then stands with what
 * he had before. Each test begins a level, plays it to its loss and waits for that loss before the
 * retry, since the way back starts from what was noted then. What is read right after the retry is
 * the state that the replayed touches have led to, or a fresh beginning where they could not.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { findClues, choose as press } from '#bundles/levelCom/script/told/testing';
import type { Element } from '#engine/jsx-runtime';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isShown, isWon, openLevelAt, playLevel, textOf, tryAgain } from '#game/testing';
import { CountdownBar, Search } from '#levelCom';
import alibis from '../../helping/level_fault_lpcg/prefab/level_fault_lpcg.tsx';
import plumbing from '../../helping/level_help_mvscs/prefab/level_help_mvscs.tsx';
import submarine from '../../plots/level_fault_qtqs/prefab/level_fault_qtqs.tsx';
import { inGorge } from '../../stories/level_fault_chjy/lines.ts';
import gorge from '../../stories/level_fault_chjy/prefab/level_fault_chjy.tsx';

afterEach(() => expect(errors).toEqual([]));

async function begin(prefab: Element): Promise<number> {
  const { row } = await playLevel(prefab);
  await canTouch();
  return row.id;
}

/**
 * Gives a promise, not a yes or no: without await the retry would come before the loss.
 */
const isLost = () => until(() => isShown('levelLost2'), 'the loss');

test('whoever has lost by his last decision stands before it again, with all that he had found, however often', async () => {
  await begin(gorge);
  await drag('clickBao', 'thing_2');
  await findClues('crash', inGorge, async id => {
    await run(0.6);
    if (id === 3) await tap('ui_show_baogao');
  });
  // The way back goes as many steps farther as there were losses beyond PATIENCE, so with 3 - 2 =
  // 1 the third round is the first that can lead back a turn. Even then the search has to stay
  // done.
  for (let losses = 1; losses <= 3; losses++) {
    await press('tips/chemen');
    await isLost();
    await tryAgain();
    expect([get('tips').isActive, get('baoOpen').active]).toEqual([true, true]);
  }
  // The right choice still wins, so the level that played by itself can be played to its end.
  await press('tips/wifeBtn');
  await until(isWon);
});

test('where the same touches lead elsewhere than before, the player begins anew', async () => {
  await begin(gorge);
  await drag('clickBao', 'thing_2');
  await findClues('crash', inGorge, async id => {
    await run(0.6);
    if (id === 3) await tap('ui_show_baogao');
  });
  await press('tips/chemen');
  await isLost();

  // Set on the prototype, it also reaches the search of the new level, and only after the loss, so
  // that the first play was real. The real tap does not run during the replay, the count of things
  // left cannot match, and the standstill ends in a new beginning.
  const hard = vi.spyOn(Search.prototype, 'tap').mockReturnValue(true);
  await tryAgain();
  // From here on the player searches with the real method again.
  hard.mockRestore();
  expect([get('baoOpen').active, get('clickBao').active]).toEqual([false, true]);
  await canTouch();
});

test('a decision that nothing can make good comes again, however late the loss; who leaves begins anew', async () => {
  const id = await begin(submarine);
  // Each button waits for its question, and the last one has to lose the level, because the loss
  // is awaited at the end.
  const answer = async (...buttons: string[]) => {
    for (const button of buttons) {
      await until(() => get('btn').isActive, 'a question');
      await press(`btn/${button}`);
    }
    await isLost();
  };
  await answer('btn2', 'btn1', 'btn1');
  await tryAgain();
  expect(textOf('btn/question')).toBe('要制止他们吗？');

  await answer('btn1', 'btn2');
  levelScreen().closeLevelGame('home');
  await run(1);
  // It has to be the same level: the loss of another one is forgotten in any case, and the check
  // would prove nothing.
  await openLevelAt(id);
  expect([levelScreen().level!.turns.begun, get('node_way_back').active]).toEqual([1, false]);
});

test('whoever was too slow has all of the time again', async () => {
  await begin(alibis);
  for (const friend of ['sk_roleC', 'sk_roleB']) {
    await run(5);
    await tap(friend);
  }
  await isLost();
  await tryAgain();
  // The bar is looked up after the retry, so it is that of the new level and not the one that ran
  // out.
  expect(levelScreen().level!.node.getComponentInChildren(CountdownBar)!.left).toBeGreaterThan(18);
});

test('one wrong tool undoes nothing of what had helped', async () => {
  await begin(plumbing);
  await does('slap > sk_pig', 'newspaper > windowRect', 'tape > windowRect');
  const before = mood();
  await act('plunger > toilet1Rect');
  await isLost();
  await tryAgain();
  // A mood above 0 is asked for as well, or else two zeros would pass as equal.
  expect([before > 0, mood()]).toEqual([true, before]);
});

test('who was too slow with one thing has lost nothing of what had helped before it', async () => {
  await begin(plumbing);
  await does('slap > sk_pig', 'plunger > toilet0');
  const before = mood();
  await does('newspaper > windowRect', 'cork > sk_pig');
  await isLost();
  await tryAgain();
  // The newspaper was used after the mood was taken, so it is not part of what is kept and has to
  // be there again.
  expect([before, mood(), get('newspaper').active]).toEqual([2, 2, true]);
});
