/** The people of the home screen, and what belongs to the screens around it. */
import { figure, libraryPicture, type Move, type Picture, person, picture, type SkeletonSource } from '#art';

const HEIGHT = 375;

const finger = libraryPicture('pointer:hand');

/** Apart and together again, or the other way round. */
const slide = (distance: number): Move => ({
  steps: [
    [0.4, {}],
    [0.9, { at: [distance, 0] }],
    [0.3, { at: [distance, 0] }],
  ],
});

export const homeFigures = {
  girl: person({ look: 'girl', height: HEIGHT, animations: { idle: 'idle', talk: 'talkHappy' } }),
  boy: person({
    look: 'boy',
    height: HEIGHT * 1.02,
    animations: { idle: ['idle', 'glad'] },
    holds: { art: 'magnifying-glass-tilted-left', size: 26 },
  }),
  dog: figure({ parts: { dog: { art: 'dog', size: 118 } }, animations: { idle: 'breathe' } }),
  /** Runs while something loads. */
  searcher: person({ look: 'girl', height: 230, animations: { run: 'run' } }),
  /** Show how to zoom. */
  fingers: figure({
    parts: { left: { art: finger, at: [-50, -60] }, right: { art: finger, at: [50, -60] } },
    animations: {
      shouzhi01: { left: slide(-0.8), right: slide(0.8) },
      shouzhi02: { left: slide(0.4), right: slide(-0.4) },
    },
  }),
} satisfies Record<string, SkeletonSource>;

export const homePictures = {
  /** On buttons that the player has never tapped. */
  'red-dot': picture(
    26,
    26,
    <g>
      <circle cx="13" cy="13" r="13" fill="#fff" />
      <circle cx="13" cy="13" r="9.5" fill="#ee4a45" />
    </g>,
  ),
  /** Over everything while something loads. */
  cover: picture(
    8,
    8,
    <g>
      <defs>
        <linearGradient id="air" x2="0" y2="1">
          <stop stop-color="#5ab8f0" />
          <stop offset="1" stop-color="#d9f2fa" />
        </linearGradient>
      </defs>
      <rect width="8" height="8" fill="url(#air)" />
    </g>,
  ),
} satisfies Record<string, Picture>;
