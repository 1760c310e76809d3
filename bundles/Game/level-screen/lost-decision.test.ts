/*
 * Checks with plain data at which turn lostDecision puts a loss and how many touches it keeps
 * before it, then how farther shortens that result. One helper makes a touch for each number
 * given, the other just enough of a level for both functions to read. Nothing is played, so the
 * touches have empty ways and frame 0.
 */
import { expect, test } from 'vitest';
import type { levelBase } from '#game';
import { farther, lostDecision } from './lost-decision.ts';
import type { PlayedTouch } from './played-touches.ts';

/** The numbers of the turns that each touch was for. */
const touchesFor = (...turns: number[]): PlayedTouch[] =>
  turns.map(turn => ({ way: [], since: 0, pause: 0, begun: turn, turn, left: 0 }));

const story = (turns: { begun: number; open?: number; fatal?: number }) =>
  ({
    // Null sends lostDecision on to the turns; with work kept, it would return before it looks at
    // fatal, the clock or the last touch.
    workToKeep: () => null,
    turns: { fatal: 0, presentNumber: turns.open ?? 0, canGoOnIn: (turn: number) => turn === turns.open, ...turns },
  }) as unknown as levelBase;

// For waiting, the last touch belongs to turn 2 while 3 have begun, so turn 3 comes back with all
// three touches. For the early decision, fatal 2 outweighs the later touches and leaves only the
// one of turn 1.
test.each([
  { lostBy: 'an answer', level: story({ begun: 3 }), played: [1, 1, 2, 3, 3], turn: 3, before: 3 },
  { lostBy: 'one deed in an open turn', level: story({ begun: 3, open: 3 }), played: [1, 2, 3, 3], turn: 3, before: 3 },
  { lostBy: 'waiting', level: story({ begun: 3, open: 3 }), played: [1, 2, 2], turn: 3, before: 3 },
  { lostBy: 'an early decision', level: story({ begun: 4, fatal: 2 }), played: [1, 2, 3, 4], turn: 2, before: 1 },
  { lostBy: 'the clock', level: story({ begun: 2, open: 2 }), played: [1, 2, 2], isTimeUp: true, turn: 2, before: 1 },
])('a story that was lost by $lostBy', ({ level, played, isTimeUp = false, turn, before }) => {
  const lost = lostDecision(level, touchesFor(...played), isTimeUp)!;
  expect([lost.turn, lost.before.length]).toEqual([turn, before]);
});

// An answer goes back by turns: 3 - 1 = 2 keeps the touches before turn 2, but with 3 as the first
// turn allowed it stays at 3. A deed goes back by touches: three less one leaves two, and nine
// steps stop at none.
test('one step farther back is the turn before, unless that was a search, or the deed before', () => {
  const byAnswer = lostDecision(story({ begun: 3 }), touchesFor(1, 2, 2, 3), false)!;
  expect(farther(byAnswer, 1)).toMatchObject({ turn: 2, before: touchesFor(1) });
  expect(farther(byAnswer, 1, 3)).toMatchObject({ turn: 3, before: touchesFor(1, 2, 2) });
  const byDeed = lostDecision(story({ begun: 2, open: 2 }), touchesFor(1, 2, 2, 2), false)!;
  expect(farther(byDeed, 1)).toMatchObject({ turn: 2, before: touchesFor(1, 2) });
  expect(farther(byDeed, 9)).toMatchObject({ turn: 1, before: [] });
});
