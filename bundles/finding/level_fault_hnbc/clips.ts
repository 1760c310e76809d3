/** Nobody can keep quite still for so long. */
import type { AnimationClip, ClipKey } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** A short shiver every few seconds, each thing at a moment of its own. */
const shiver = (seconds: number, after: number, angle: number): ClipKey[] =>
  keys(
    [0, 0],
    [after, 0],
    [after + 0.07, angle],
    [after + 0.2, -angle],
    [after + 0.33, angle],
    [after + 0.46, -angle],
    [after + 0.55, 0],
    [seconds, 0],
  );
const restless = (seconds: number, after: number, angle: number): Clips => ({
  giggle: { seconds, loop: true, tracks: { '': { angle: shiver(seconds, after, angle) } } },
});

export const toiletDoor = restless(6, 1, 0.9);
export const wardrobe = restless(7, 3.4, 0.9);
export const desk = restless(5, 2, 1.2);
export const clothes = restless(6.4, 4.6, 3);
export const wallCloth = restless(4.4, 1.4, 1.4);
export const phone = restless(3, 0.6, 9);
export const curtain: Clips = { sway: swing('scaleX', 1, 0.97, 2.4) };
export const trees: Clips = { sway: swing('angle', -1.6, 1.6, 2.6) };
export const screen: Clips = { call: swing('scale', 1, 1.05, 1.6) };

/** Somebody looks out. */
export const tiles: Clips = {
  knock: {
    seconds: 4,
    loop: true,
    tracks: { '': { y: keys([0, 0], [2.4, 0], [2.48, 5], [2.6, 0], [2.75, 0], [2.83, 5], [2.95, 0], [4, 0]) } },
  },
};

/** One blow, with all his might; the place that is hit is the node's. */
export const hammer: Clips = {
  hammerAnim: {
    seconds: 0.75,
    tracks: {
      hammer: { angle: keys([0, 0], [0.35, -55, 'sineOut'], [0.47, 42, 'quadIn'], [0.75, 34]) },
      burst: {
        active: [
          [0, false],
          [0.46, true],
        ],
        scale: keys([0, 0.3], [0.46, 0.3], [0.6, 1.2, 'backOut'], [0.75, 1]),
      },
    },
  },
};

/** A banner rolls down from the landing, and everybody is there. */
export const party: Clips = {
  begin: {
    seconds: 0.6,
    tracks: {
      banner: { scaleY: keys([0, 0], [0.5, 1, 'backOut']) },
      guests: { y: keys([0, -640], [0.1, -640], [0.6, -464, 'backOut']) },
    },
  },
};
