import type { Animation, Skeleton, TrackEntry } from '#engine';

/** Once at the figure's present speed. The listener receives how many rounds were completed. */
export function skPlayAnimEndCall(
  skeleton: Skeleton,
  name: string,
  onComplete?: (rounds: number) => void,
): TrackEntry | null {
  const entry = skeleton.play(name, false);
  entry?.on('complete', () => onComplete?.(entry.completions));
  return entry;
}

/** For ever. The listener is called after that many rounds, and after each further one. */
export function skPlayAnimLoop(
  skeleton: Skeleton,
  name: string,
  rounds = 1,
  onRounds?: (rounds: number) => void,
): TrackEntry | null {
  const entry = skeleton.play(name, true);
  entry?.on('complete', () => {
    if (entry.completions >= rounds) onRounds?.(rounds);
  });
  return entry;
}

/** Calls back at each moment that the animation names so. */
export function setSkEventListener(
  _skeleton: Skeleton,
  entry: TrackEntry,
  eventName: string,
  receiver: unknown,
  listener: () => void,
): void {
  entry.on('event', name => {
    if (name === eventName) listener.call(receiver);
  });
}

/** From its start. Whoever waited for the end of the clip before is forgotten. */
export function playAnim(animation: Animation, clip: string, onFinished?: () => void): void {
  animation.play(clip);
  animation.events.off('finished');
  if (onFinished) animation.events.once('finished', () => onFinished());
}

/** The same; settles as soon as the clip has started. */
export async function playAnim1(animation: Animation, clip: string, onFinished?: () => void): Promise<void> {
  playAnim(animation, clip, onFinished);
}

/** Calls back once, when a clip that goes round has done so `times` times. */
export function playAnimLoop(animation: Animation, clip: string, times: number, onRounds: () => void): void {
  animation.play(clip);
  animation.events.off('lastFrame');
  let rounds = 0;
  const count = () => {
    rounds += 1;
    if (rounds !== times) return;
    animation.events.off('lastFrame', count);
    onRounds();
  };
  animation.events.on('lastFrame', count);
}
