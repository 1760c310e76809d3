/** Which decision has lost a story, and what the player had done before it. */
import type { levelBase } from '#game';
import type { PlayedTouch } from './played-touches.ts';

export interface Decision {
  /** Number of the story's turn that it belongs to. */
  turn: number;
  before: PlayedTouch[];
  /** Only one touch in that turn was wrong. */
  isDeed?: boolean;
  /** What the level keeps of the turn: see `workToKeep`. */
  work?: unknown;
}

const beginningOf = (turn: number, played: readonly PlayedTouch[]): Decision => ({
  turn,
  before: played.filter(({ begun }) => begun < turn),
});

/** Null for a level that takes no turns and keeps nothing. */
export function lostDecision(level: levelBase, played: readonly PlayedTouch[], isTimeUp: boolean): Decision | null {
  const { turns } = level;
  const work = level.workToKeep();
  if (work) return { ...beginningOf(turns.begun, played), work };
  if (!turns.begun) return null;
  if (turns.fatal) return beginningOf(turns.fatal, played);
  if (isTimeUp) return beginningOf(turns.presentNumber || turns.begun, played);
  // Whatever was done after a fatal deed was done in vain.
  const done = turns.fatalFrame ? played.filter(({ since }) => since <= turns.fatalFrame) : played;
  const last = done.at(-1);
  // He has done nothing when something had to be done.
  if (!last || last.begun < turns.begun) return beginningOf(turns.begun, played);
  if (!last.turn || turns.canGoOnIn(last.turn)) return { turn: last.begun, before: done.slice(0, -1), isDeed: true };
  return beginningOf(last.turn, played);
}

/** So many turns earlier, but not before the given one, or so many deeds. */
export function farther(decision: Decision, steps: number, first = 1): Decision {
  const { turn, before, isDeed } = decision;
  if (steps <= 0 || !before.length) return decision;
  if (!isDeed) return beginningOf(Math.max(first, turn - steps), before);
  const left = Math.max(0, before.length - steps);
  return { turn: before[left]!.begun, before: before.slice(0, left) };
}
