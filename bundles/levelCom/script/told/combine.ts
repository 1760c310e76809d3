/** Turns made of other turns. */
import type { Turn } from '#game';
import type { ToldLevel } from './told-level.ts';

type AnyTurn<T> = Turn<T, ToldLevel>;

/**
 * Null when the time was up first; then the turn is taken back. It begins once what is said has been heard. Scenes, popups
 * and turns within this one hold it.
 */
export function within<T>(
  seconds: number,
  turn: AnyTurn<T>,
  onSecond: (left: number) => void = () => {},
): AnyTurn<T | null> {
  let toHear = 0;
  let left = seconds;
  let end: (answer: null) => void;
  return {
    ...alike(turn),
    begin(level, done) {
      end = done;
      toHear = level.secondsToHear;
      turn.begin(level, done);
    },
    pass(passed) {
      turn.pass?.(passed);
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
export const either = <A, B>(one: AnyTurn<A>, other: AnyTurn<B>): AnyTurn<A | B> => ({
  hint: one.hint ?? other.hint,
  begin(level, done) {
    one.begin(level, done);
    other.begin(level, done);
  },
  tap: point => !!one.tap?.(point) || !!other.tap?.(point),
  drop: thing => !!one.drop?.(thing) || !!other.drop?.(thing),
  pass(seconds) {
    one.pass?.(seconds);
    other.pass?.(seconds);
  },
  miss: one.miss || other.miss ? point => (one.miss ? one.miss(point) : other.miss!(point)) : undefined,
  left: () => [...(one.left?.() ?? []), ...(other.left?.() ?? [])],
  isFound: id => !!one.isFound?.(id) || !!other.isFound?.(id),
  async close(beat) {
    await one.close?.(beat);
    await other.close?.(beat);
  },
});

/** The methods of a class would not be copied by `...`. */
const alike = <T>(turn: AnyTurn<T>): Omit<AnyTurn<T>, 'begin'> => ({
  hint: turn.hint,
  tap: point => !!turn.tap?.(point),
  drop: thing => !!turn.drop?.(thing),
  miss: turn.miss && (point => turn.miss!(point)),
  left: () => turn.left?.() ?? [],
  isFound: id => !!turn.isFound?.(id),
  close: beat => turn.close?.(beat),
});
