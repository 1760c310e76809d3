/** The people of the home screen, and what belongs to the screens around it. */
import {
  Cloud,
  figure,
  libraryPicture,
  type Motion,
  type Move,
  motions,
  type Picture,
  person,
  picture,
  type SkeletonSource,
} from '#art';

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

/** She holds the glass before her, whatever her legs do. */
const search: Motion = {
  ...motions.run,
  steps: motions.run.steps!.map(([seconds, pose], index) => [
    seconds,
    { ...pose, right: [index % 2 ? 62 : 70, 34, 'fist'] },
  ]),
  holds: { art: 'magnifying-glass-tilted-left', size: 30, angle: 10, at: [3, 4] },
};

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
  searcher: person({
    look: 'girl',
    height: 370,
    animations: { run: search },
  }),
  /** Show how to zoom. */
  fingers: figure({
    parts: { left: { art: finger, at: [-50, -60] }, right: { art: finger, at: [50, -60] } },
    animations: {
      shouzhi01: { left: slide(-0.8), right: slide(0.8) },
      shouzhi02: { left: slide(0.4), right: slide(-0.4) },
    },
  }),
} satisfies Record<string, SkeletonSource>;

const loop = 'M60 34C44 12 12 12 12 34s32 22 48 0 48-22 48 0-32 22-48 0z';

export const homePictures = {
  cloud: picture(250, 120, <Cloud x={122} y={78} scale={1} colour="#ffffff" />),
  endless: picture(
    120,
    68,
    <g fill="none" stroke-linejoin="round">
      <path d={loop} stroke="#fff" stroke-width="23" />
      <path d={loop} stroke="#5b3a29" stroke-width="17" />
      <path d={loop} stroke="#ffc23c" stroke-width="10" />
    </g>,
  ),
  /** On buttons that the player has never tapped. */
  'red-dot': picture(
    26,
    26,
    <g>
      <circle cx="13" cy="13" r="13" fill="#fff" />
      <circle cx="13" cy="13" r="9.5" fill="#ee4a45" />
    </g>,
  ),
} satisfies Record<string, Picture>;
