/** Movements that nobody writes down: breath, and hair that follows the head. */
import { easing } from '#engine/easing';
import type { Key } from '#engine/skeleton/data';
import type { Pose } from './pose.ts';
import { type Moment, round } from './timeline.ts';
import type { Tracks } from './tracks.ts';

/** The chest rises, the shoulders open a little and sink again. */
export function breathe(tracks: Tracks, seconds: number, depth: number): void {
  const breaths = Math.max(1, Math.round(seconds / 2.6));
  const wave = (low: number, high: number): Key[] =>
    Array.from({ length: breaths * 2 + 1 }, (_, i) => [
      round((seconds * i) / breaths / 2),
      i % 2 ? high : low,
      'sineInOut',
    ]);
  tracks.set('torso', 'scaleY', wave(1, 1 + 0.011 * depth));
  tracks.set('shoulderR', 'angle', wave(0, 1.2 * depth));
  tracks.set('shoulderL', 'angle', wave(0, -1.2 * depth));
}

const SAMPLES_PER_SECOND = 12;

/** Long hair hangs on a spring: it lags behind the head and swings out. */
export function swingMane(tracks: Tracks, moments: Moment<Pose>[], isRound: boolean): void {
  const seconds = moments.at(-1)!.seconds;
  if (!seconds) return;
  const leanAt = (time: number) => {
    const next = Math.max(
      1,
      moments.findIndex(moment => moment.seconds >= time),
    );
    const [from, to] = [moments[next - 1]!, moments[next] ?? moments.at(-1)!];
    const progress = easing(to.ease)((time - from.seconds) / (to.seconds - from.seconds || 1));
    return leanOf(from.state) + (leanOf(to.state) - leanOf(from.state)) * progress;
  };
  const count = Math.max(2, Math.round(seconds * SAMPLES_PER_SECOND));
  const step = seconds / count;
  let swing = 0;
  let speed = 0;
  const keys: Key[] = [];
  // A round is run twice, so that its end meets its beginning.
  for (let i = isRound ? -count : 0; i <= count; i++) {
    const time = (((i + count) % count) * seconds) / count;
    const hang = Math.max(-12, Math.min(12, leanAt(i === count ? seconds : time) * 0.7));
    for (let part = 0; part < 4; part++) {
      speed += ((hang - swing) * 90 - speed * 9) * (step / 4);
      swing += speed * (step / 4);
    }
    if (i >= 0) keys.push([round(i * step), Math.round(swing * 10) / 10]);
  }
  if (isRound) keys[keys.length - 1]![1] = keys[0]![1];
  if (keys.some(([, value]) => Math.abs(value) > 0.6)) tracks.set('mane', 'angle', keys);
}

const leanOf = ({ lean = 0, tilt = 0, roll = 0 }: Pose) => lean + tilt + roll * 0.1;
