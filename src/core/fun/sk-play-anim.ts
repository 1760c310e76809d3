import type { Skeleton, TrackEntry } from '#engine';

/** Starts an animation at the speed at which it takes `duration` seconds, or at its own when there is none. */
export function playWithin(skeleton: Skeleton, name: string, loop: boolean, duration = 0): TrackEntry | null {
  const length = skeleton.durationOf(name);
  // A name that the skeleton does not know has no length, and must not bring the figure to a standstill.
  skeleton.timeScale = duration && length ? length / duration : 1;
  return skeleton.play(name, loop);
}

/** Plays once, in `duration` seconds when one is given. The listener receives how many rounds were completed. */
export function skPlayAnim(
  skeleton: Skeleton,
  name: string,
  duration = 0,
  onComplete?: (rounds: number) => void,
): TrackEntry | null {
  const entry = playWithin(skeleton, name, false, duration);
  entry?.on('complete', () => {
    // Before the listener, which may start the next animation at a speed of its own.
    skeleton.timeScale = 1;
    onComplete?.(entry.completions);
  });
  return entry;
}
