/** How the dog stands, crouches, flies and is hurt. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

const calm = { angle: keys([0, 0]) };

export const dogClips: Record<string, AnimationClip> = {
  ani_dog_normal: {
    seconds: 0.9,
    loop: true,
    tracks: {
      tail: { angle: keys([0, -14], [0.22, 16], [0.45, -14], [0.68, 16], [0.9, -14]) },
      head: { y: keys([0, 92], [0.45, 95, 'sineInOut'], [0.9, 92, 'sineInOut']), ...calm },
      ear: { angle: keys([0, 0], [0.45, 5], [0.9, 0]) },
      legBack: calm,
      legBack2: calm,
      legFront: calm,
      legFront2: calm,
    },
  },
  ani_dog_power: {
    seconds: 0.2,
    loop: true,
    tracks: {
      tail: { angle: keys([0, 30], [0.1, 44], [0.2, 30]) },
      head: { y: keys([0, 84], [0.1, 86], [0.2, 84]), angle: keys([0, 8]) },
      ear: { angle: keys([0, -24]) },
    },
  },
  ani_dog_jump: {
    seconds: 0.6,
    tracks: {
      legFront: { angle: keys([0, 0], [0.12, 74, 'quadOut'], [0.45, 60], [0.6, 0]) },
      legFront2: { angle: keys([0, 0], [0.12, 58, 'quadOut'], [0.45, 46], [0.6, 0]) },
      legBack: { angle: keys([0, -20], [0.12, -78, 'quadOut'], [0.45, -40], [0.6, 0]) },
      legBack2: { angle: keys([0, -10], [0.12, -62, 'quadOut'], [0.45, -30], [0.6, 0]) },
      head: { angle: keys([0, 0], [0.15, 14], [0.6, 0]), y: keys([0, 92]) },
      ear: { angle: keys([0, 0], [0.2, -46], [0.6, 0]) },
      tail: { angle: keys([0, 10], [0.6, -20]) },
    },
  },
  ani_dog_zha: {
    seconds: 0.5,
    loop: true,
    tracks: {
      legFront: { angle: keys([0, 50], [0.12, -30], [0.25, 50], [0.38, -30], [0.5, 50]) },
      legFront2: { angle: keys([0, -30], [0.12, 50], [0.25, -30], [0.38, 50], [0.5, -30]) },
      legBack: { angle: keys([0, 40], [0.12, -40], [0.25, 40], [0.38, -40], [0.5, 40]) },
      legBack2: { angle: keys([0, -40], [0.12, 40], [0.25, -40], [0.38, 40], [0.5, -40]) },
      head: { angle: keys([0, 20], [0.25, 30], [0.5, 20]), y: keys([0, 96]) },
      ear: { angle: keys([0, 60], [0.25, 30], [0.5, 60]) },
      tail: { angle: keys([0, 60]) },
    },
  },
};
