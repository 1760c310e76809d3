/** Turns made of other turns. */
import { isTimeHeld, type Turn } from '#game';
import type { ToldLevel } from './told-level.ts';

type AnyTurn<T> = Turn<T, ToldLevel>;
/** Nothing that a turn can have is forgotten. */
type Whole<T> = { [Part in keyof Required<T>]: T[Part] };

/**
 * Null when the time was up first; then the turn is taken back. It begins once what is said has been heard. Scenes, popups
 * and turns within this one hold it.
 */
export const within = <T>(seconds: number, turn: AnyTurn<T>, onSecond?: (left: number) => void): AnyTurn<T | null> =>
  either(turn, timeUp(seconds, onSecond));

function timeUp(seconds: number, onSecond: (left: number) => void = () => {}): AnyTurn<null> {
  let toHear = 0;
  let left = seconds;
  let end: (answer: null) => void;
  return {
    begin(level, done) {
      end = done;
      toHear = level.secondsToHear;
    },
    pass(passed) {
      if (isTimeHeld()) return;
      toHear -= passed;
      if (toHear > 0) return;
      const before = Math.ceil(left);
      left -= passed;
      if (left <= 0) end(null);
      else if (Math.ceil(left) < before) onSecond(Math.ceil(left));
    },
  };
}

/** Both at once. The first that is done takes the other back. */
export function either<A, B>(one: AnyTurn<A>, other: AnyTurn<B>): Whole<AnyTurn<A | B>> {
  const both = [one, other];
  const judge = both.find(turn => turn.miss);
  return {
    hint: one.hint ?? other.hint,
    isSearch: both.some(turn => turn.isSearch),
    isCrowded: both.some(turn => turn.isCrowded),
    begin(level, done) {
      for (const turn of both) turn.begin(level, done);
    },
    tap: point => both.some(turn => turn.tap?.(point)),
    drop: thing => both.some(turn => turn.drop?.(thing)),
    refuse(thing) {
      for (const turn of both) turn.refuse?.(thing);
    },
    miss: judge && (point => judge.miss!(point)),
    hurry(event) {
      for (const turn of both) turn.hurry?.(event);
    },
    pass(seconds) {
      for (const turn of both) turn.pass?.(seconds);
    },
    left: () => both.flatMap(turn => turn.left?.() ?? []),
    isFound: id => both.some(turn => turn.isFound?.(id)),
    nudge: () => one.nudge?.() || other.nudge?.() || '',
    async close(beat) {
      for (const turn of both) await turn.close?.(beat);
    },
  };
}
