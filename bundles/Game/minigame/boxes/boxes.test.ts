/*
 * Plays the page of boxes with real drags and checks which swipes send a box away, which are
 * refused and with what answer, and what the page shows once none is left. Boxes are found by
 * their number, and a box counts as gone when its node is. The order of the swipes matters, as a
 * box can only leave when those ahead have left or are leaving.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, find, get, run, tap } from '#engine/play';
import { textOf } from '#game/testing';
import page from '../prefab/move_game.tsx';
import type { Direction } from '../shared/swipe-direction.ts';
import { playPage } from '../testing.ts';

// A box that has left does not come back, so each test needs a page of its own.
beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

/**
 * Each swipe strays 12 to the side, since anything under 3 on either axis is refused as too
 * straight.
 */
const ways = { left: [-90, 12], right: [90, -12], up: [12, 90], down: [-12, -90] } as const;

async function swipe(index: number, direction: Direction): Promise<void> {
  const { centerX, centerY } = get(`box${index}`).worldBox();
  const [x, y] = ways[direction];
  await drag(get(`box${index}`), { x: centerX + x, y: centerY + y }, 0.05);
}

/** Whether it is gone a little later. */
async function leaves(index: number, direction: Direction): Promise<boolean> {
  await swipe(index, direction);
  // A box slides for 1 second before its node is destroyed, so a shorter wait would still find it.
  await run(1.2);
  return !find(`box${index}`);
}

test('each box leaves once its way is free, and the last one takes the smile along', async () => {
  // Box 0 goes right, as its last swipe shows, but is still blocked here; box 2 refuses left
  // because it goes up.
  expect([await leaves(0, 'right'), await leaves(2, 'left'), await leaves(2, 'up')]).toEqual([false, false, true]);
  expect([await leaves(4, 'left'), await leaves(3, 'left'), await leaves(4, 'left')]).toEqual([false, true, true]);
  // One after the other, without waiting.
  await swipe(5, 'left');
  // The box is already sliding out and has given up its listeners, so this second swipe must
  // change nothing.
  await swipe(5, 'left');
  await swipe(8, 'up');
  await swipe(7, 'right');
  await swipe(6, 'right');
  await swipe(1, 'down');
  await run(1);
  expect(get('waits').active).toBe(true);
  await swipe(0, 'right');
  await run(2);
  expect([get('boxs').children.length, get('waits').active, get('sees').isActive, get('emoji').scale]).toEqual([
    0,
    false,
    true,
    1,
  ]);
});

// Box 3 goes left. A line of -90 and 2 is too straight, as 2 is under 3, while 90 and 12 is
// slanted enough but leads right. Box 4 goes left too, where box 3 still stands.
test.each([
  ['a tap', 3, [0, 0], '别戳它，用手滑！'],
  ['a line as if drawn with a ruler', 3, [-90, 2], '太直啦，斜一点滑！'],
  ['another direction', 3, [90, 12], '看箭头，不是那边！'],
  ['somebody in the way', 4, [-90, 12], '前面还有猫挡着呢！'],
] as const)('%s moves no box, and is answered', async (_, index, [x, y], answer) => {
  const { centerX, centerY } = get(`box${index}`).worldBox();
  await drag(get(`box${index}`), { x: centerX + x, y: centerY + y }, 0.05);
  await run(1.2);
  expect([!!find(`box${index}`), textOf('says/text')]).toEqual([true, answer]);
});

test('the page can be put away', async () => {
  await tap('btnClose');
  expect(find('move_game')).toBe(null);
});
