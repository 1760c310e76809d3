import type { Skeleton, TrackEntry } from '#engine';

/** Plays once, in `duration` seconds when one is given. The listener receives how many rounds were completed. */
export function skPlayAnim(
  skeleton: Skeleton,
  name: string,
  duration = 0,
  onComplete?: (rounds: number) => void,
): TrackEntry | null {
  skeleton.timeScale = duration ? skeleton.durationOf(name) / duration : 1;
  const entry = skeleton.play(name, false);
  entry?.on('complete', () => {
    // Before the listener, which may start the next animation at a speed of its own.
    skeleton.timeScale = 1;
    onComplete?.(entry.completions);
  });
  return entry;
}
