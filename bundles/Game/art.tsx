/** Drawings and figures of the screens. */
import { figure, type Move, type Picture, person, picture, type SkeletonSource } from '#art';
import { avatars } from './art/avatars.tsx';
import { screenFigures } from './art/figures.ts';
import { levelCards } from './art/level-card.tsx';
import { modePictures } from './art/modes.tsx';

const HOUSE_HEIGHT = 375;

/** A place on a ring round the prize, and how it twinkles there. */
const ring = (turn: number, radius: number): [x: number, y: number] => {
  const angle = (turn * Math.PI) / 180;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius];
};

const sparks = {
  a: { size: 74, at: ring(20, 210) },
  b: { size: 48, at: ring(75, 190) },
  c: { size: 82, at: ring(135, 215) },
  d: { size: 52, at: ring(190, 205) },
  e: { size: 64, at: ring(235, 190) },
  f: { size: 46, at: ring(305, 200) },
};
type Spark = keyof typeof sparks;

const ofEach = (move: (spark: (typeof sparks)[Spark], index: number) => Move) =>
  Object.fromEntries(Object.entries(sparks).map(([name, spark], index) => [name, move(spark, index)])) as Record<
    Spark,
    Move
  >;

/** Out of the prize and to its place on the ring. */
const burst = ofEach(({ size, at: [x, y] }) => ({
  once: true,
  steps: [
    [0, { at: [-x / size, -y / size], scale: 0 }],
    [0.5, {}, 'backOut'],
  ],
}));

const twinkle = ofEach((_, index) => ({
  steps: [
    [0.5 + index * 0.06, { scale: 0.55, angle: -12 }, 'sineInOut'],
    [0.5 + index * 0.06, { angle: 12 }, 'sineInOut'],
  ],
}));

/** Each is loaded when somebody with that face turns up. */
export const alone = ['avatar'];

export const skeletons = {
  ...screenFigures,
  girl: person({ look: 'girl', height: HOUSE_HEIGHT, animations: { idle: 'idle', talk: 'talkHappy', wave: 'wave' } }),
  boy: person({
    look: 'boy',
    height: HOUSE_HEIGHT * 1.02,
    animations: { idle: ['idle', 'glad'] },
    holds: { art: 'magnifying-glass-tilted-left', size: 26 },
  }),
  dog: figure({ parts: { dog: { art: 'dog', size: 118 } }, animations: { idle: 'breathe', hop: 'hop' } }),
  searcher: person({ look: 'girl', height: 230, animations: { run: 'run' } }),
  reward: figure({
    parts: Object.fromEntries(
      Object.entries(sparks).map(([name, { size, at }]) => [
        name,
        { art: 'glowing-star', size, at, joint: [0.5, 0.5] },
      ]),
    ) as Record<Spark, { art: 'glowing-star'; size: number; at: [number, number]; joint: [number, number] }>,
    animations: { animation: burst, loop: twinkle },
  }),
} satisfies Record<string, SkeletonSource>;

export default {
  ...avatars,
  ...levelCards,
  ...modePictures,
  /** Over a lost level. */
  night: picture(8, 8, <rect width="8" height="8" fill="#171c3d" />),
  'red-dot': picture(
    26,
    26,
    <g>
      <circle cx="13" cy="13" r="13" fill="#fff" />
      <circle cx="13" cy="13" r="9.5" fill="#ee4a45" />
    </g>,
  ),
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
