/** The people of the home screen, and what belongs to the screens around it. */
import { figure, type Picture, person, picture, type SkeletonSource } from '#art';

const HEIGHT = 375;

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
