/** What moves by itself. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

export const DASHES = 5;

/** How near a dash of the road is, from the horizon to under the car. */
const nearness = (place: number) => (place / DASHES) ** 2;
const DASH_SECONDS = 0.28;

/** Each dash takes the place of the one before it, over and over. */
export const road: AnimationClip = {
  seconds: DASH_SECONDS,
  loop: true,
  tracks: Object.fromEntries(
    Array.from({ length: DASHES }, (_, place) => {
      const [from, to] = [nearness(place), nearness(place + 1)];
      const way = (start: number, length: number) =>
        keys([0, start + length * from], [DASH_SECONDS, start + length * to, 'linear']);
      return [`dash${place}`, { y: way(0, -420), scale: way(0.06, 2) }];
    }),
  ),
};

const rocking = (from: number, to: number, seconds: number): AnimationClip => ({
  seconds,
  loop: true,
  tracks: {
    '': { angle: keys([0, from], [seconds * 0.55, to, 'sineInOut'], [seconds, from, 'sineInOut']) },
  },
});

/** Over the edge, and back once more. */
export const teeter = rocking(-5, -11, 3.4);
export const bend = rocking(0, -3, 2.1);
/** Before it breaks. */
export const crack = rocking(-4, -9, 0.5);

export const rapids: AnimationClip = {
  seconds: 1.6,
  loop: true,
  tracks: {
    far: { x: keys([0, -30], [0.8, 30, 'sineInOut'], [1.6, -30, 'sineInOut']) },
    near: {
      x: keys([0, 36], [0.8, -36, 'sineInOut'], [1.6, 36, 'sineInOut']),
      y: keys(
        [0, -140],
        [0.4, -130, 'sineInOut'],
        [0.8, -140, 'sineInOut'],
        [1.2, -130, 'sineInOut'],
        [1.6, -140, 'sineInOut'],
      ),
    },
  },
};
