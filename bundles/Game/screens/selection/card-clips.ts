/** How four cards move over the table. */
import type { AnimationClip, ClipTracks } from '#engine';

export const cardPlaces: readonly [x: number, y: number][] = [
  [-172, 154],
  [172, 154],
  [-172, -154],
  [172, -154],
];

const TURN = 0.12;
const FLIGHT = 0.3;
/** Between two cards. */
const PACE = 0.07;

type Moves = (place: readonly [x: number, y: number], index: number) => { card: ClipTracks; back?: ClipTracks };

/** `numbers` are the cards' own, from 1. */
function clip(seconds: number, moves: Moves, loop = false): AnimationClip {
  const tracks = cardPlaces.flatMap((place, index) => {
    const { card, back } = moves(place, index);
    const name = `btn_cell_${index + 1}`;
    return [[name, card], ...(back ? [[`${name}/back`, back]] : [])] as [string, ClipTracks][];
  });
  return { seconds, loop, tracks: Object.fromEntries(tracks) };
}

/** Where a card lies in the heap. */
const heap = (index: number) => ({ x: index * 6 - 9, y: index * 4 - 6, angle: index * 7 - 10 });

export const cardClips: Record<string, AnimationClip> = {
  ani_xiPai_idle: clip(
    4,
    ([x, y], index) => {
      const at = 0.5 + index * 0.8;
      const angle: ClipTracks['angle'] = [
        [at, 0],
        [at + 0.15, 2.5],
        [at + 0.4, -2.5],
        [at + 0.6, 0],
      ];
      return { card: { x: [[0, x]], y: [[0, y]], angle, scaleX: [[0, 1]] }, back: { active: [[0, false]] } };
    },
    true,
  ),

  /** Turned over, and onto one heap. */
  ani_xiPai_start: clip(2 * TURN + FLIGHT + 3 * PACE, ([x, y], index) => {
    const leaves = 2 * TURN + index * PACE;
    const lies = heap(index);
    return {
      card: {
        scaleX: [
          [0, 1],
          [TURN, 0],
          [2 * TURN, 1],
        ],
        x: [
          [leaves, x],
          [leaves + FLIGHT, lies.x, 'quadInOut'],
        ],
        y: [
          [leaves, y],
          [leaves + FLIGHT, lies.y, 'quadInOut'],
        ],
        angle: [
          [leaves, 0],
          [leaves + FLIGHT, lies.angle],
        ],
      },
      back: {
        active: [
          [0, false],
          [TURN, true],
        ],
      },
    };
  }),

  /** Back to their places, and open again. */
  ani_xiPai_end: clip(2 * TURN + FLIGHT + 3 * PACE, ([x, y], index) => {
    const leaves = index * PACE;
    const turns = leaves + FLIGHT;
    const lies = heap(index);
    return {
      card: {
        x: [
          [leaves, lies.x],
          [turns, x, 'backOut'],
        ],
        y: [
          [leaves, lies.y],
          [turns, y, 'backOut'],
        ],
        angle: [
          [leaves, lies.angle],
          [turns, 0],
        ],
        scaleX: [
          [turns, 1],
          [turns + TURN, 0],
          [turns + 2 * TURN, 1],
        ],
      },
      back: {
        active: [
          [0, true],
          [turns + TURN, false],
        ],
      },
    };
  }),
};
