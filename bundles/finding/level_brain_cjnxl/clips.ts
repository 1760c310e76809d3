import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Into the house, out of it again, and a little bow. */
export const door: Clips = {
  inDoorAnim: {
    seconds: 0.5,
    tracks: { '': { scale: keys([0, 1], [0.5, 0.78, 'sineIn']), opacity: keys([0, 255], [0.3, 255], [0.5, 0]) } },
  },
  outDoorAnim: {
    seconds: 0.5,
    tracks: { '': { scale: keys([0, 0.78], [0.5, 1, 'sineOut']), opacity: keys([0, 0], [0.2, 255]) } },
  },
  CanKao: { seconds: 0.3, tracks: { '': { scaleY: keys([0, 1], [0.1, 0.94], [0.3, 1, 'backOut']) } } },
};

/** Somebody else, all of a sudden. */
export const change: Clips = {
  CanKao: {
    seconds: 0.4,
    tracks: {
      '': {
        scaleX: keys([0, 0.3], [0.4, 1, 'backOut']),
        scaleY: keys([0, 1.15], [0.15, 1.15], [0.4, 1, 'backOut']),
      },
    },
  },
};

/** The red thread ties itself, and is gone. */
export const thread: Clips = {
  animation: {
    seconds: 1.4,
    tracks: {
      '': {
        scale: keys([0, 0.2], [0.35, 1.15, 'backOut'], [0.6, 1], [0.8, 1.1], [1, 1], [1.4, 1.3]),
        opacity: keys([0, 255], [1, 255], [1.4, 0]),
      },
    },
  },
};
