/** Stars that burst out of a prize and then twinkle round it. */
import { figure, type Move } from '#art';

/**
 * `turn` is in degrees and `radius` is the distance from the middle. The keys name both the parts
 * and their moves, and their order gives the index that `twinkle` counts with.
 */
const sparks = {
  a: { size: 74, turn: 20, radius: 210 },
  b: { size: 48, turn: 75, radius: 190 },
  c: { size: 82, turn: 135, radius: 215 },
  d: { size: 52, turn: 190, radius: 205 },
  e: { size: 64, turn: 235, radius: 190 },
  f: { size: 46, turn: 305, radius: 200 },
};
type Spark = keyof typeof sparks;

const forEach = <Made>(make: (spark: (typeof sparks)[Spark], index: number) => Made) =>
  Object.fromEntries(Object.entries(sparks).map(([name, spark], index) => [name, make(spark, index)])) as Record<
    Spark,
    Made
  >;

/**
 * Star `a`, with turn 20 and radius 210, rests at about [197, 72].
 */
function placeOf({ turn, radius }: (typeof sparks)[Spark]): [x: number, y: number] {
  const angle = (turn * Math.PI) / 180;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius];
}

const burst = forEach((spark): Move => {
  const [x, y] = placeOf(spark);
  // The way back to the middle is divided by the star's size: for `a` that is -197 / 74, about
  // -2.7.
  return {
    once: true,
    steps: [
      [0, { at: [-x / spark.size, -y / spark.size], scale: 0 }],
      [0.5, {}, 'backOut'],
    ],
  };
});

const twinkle = forEach((_, index): Move => {
  // From 0.5 for `a` to 0.8 for `f`, so that the stars fall out of step.
  const seconds = 0.5 + index * 0.06;
  return {
    steps: [
      [seconds, { scale: 0.55, angle: -12 }],
      [seconds, { angle: 12 }],
    ],
  };
});

export const reward = figure({
  parts: forEach(spark => ({
    art: 'glowing-star' as const,
    size: spark.size,
    at: placeOf(spark),
    joint: [0.5, 0.5] as const,
  })),
  animations: { animation: burst, loop: twinkle },
});
