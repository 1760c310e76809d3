import type { EasingName } from '#engine/easing';

/** How long it takes to get there, what it is like then, and how the way is eased. */
export type Step<State> = readonly [seconds: number, state: State, easing?: EasingName];

export interface Moment<State> {
  seconds: number;
  state: State;
  ease: EasingName;
}

/**
 * When each state is reached. The first one is where it all begins: its seconds are the way back to it at the end of a
 * round, and count for nothing in what happens `once` and then stays.
 */
export function timeline<State>(steps: readonly Step<State>[], once = false): Moment<State>[] {
  let seconds = 0;
  const moments = steps.map(([duration, state, ease = 'sineInOut'], index): Moment<State> => {
    if (index > 0) seconds += duration;
    return { seconds: round(seconds), state, ease };
  });
  const [first] = steps;
  if (first && !once)
    moments.push({ seconds: round(seconds + first[0]), state: first[1], ease: first[2] ?? 'sineInOut' });
  return moments;
}

/** Hundredths are fine enough for angles, lengths and seconds. */
export const round = (value: number): number => Math.round(value * 100) / 100;
