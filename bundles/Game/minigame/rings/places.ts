/** Where everything lies. y points up. */
import { degreesToRadians } from '#engine';
import { gameCfg } from './rules.ts';

export const FlyDir = {
  Up: 0,
  Down: 1,
  Left: 2,
  Right: 3,
  Left_Up: 4,
  Left_Down: 5,
  Right_Up: 6,
  Right_Down: 7,
} as const;
export type FlyDir = (typeof FlyDir)[keyof typeof FlyDir];

export const thickness = 24;

export interface RingPlace {
  at: readonly [x: number, y: number];
  radius: number;
  flies: FlyDir;
  /** Where its gap is while its angle is 0. The baskets, which have a cat in them, have none. */
  gap?: number;
  /** Its angle at the start. */
  starts?: number;
}

export const ringPlaces: readonly RingPlace[] = [
  { at: [236, -340], radius: 72, gap: -11, starts: 250, flies: FlyDir.Right_Down },
  { at: [-236, -340], radius: 72, gap: -37, starts: 20, flies: FlyDir.Left_Down },
  { at: [-240, 326], radius: 84, gap: -14, starts: 130, flies: FlyDir.Left_Up },
  { at: [0, -300], radius: 118, gap: -22, starts: 290, flies: FlyDir.Down },
  { at: [240, 326], radius: 84, gap: -33, starts: 90, flies: FlyDir.Right_Up },
  { at: [0, -11], radius: 141, gap: -24, starts: 112, flies: FlyDir.Up },
  { at: [0, 284], radius: 126, gap: -26, starts: 118, flies: FlyDir.Up },
  { at: [190, -172], radius: 147, flies: FlyDir.Right },
  { at: [190, 150], radius: 147, flies: FlyDir.Right },
  { at: [-190, 150], radius: 147, flies: FlyDir.Left },
  { at: [-190, -172], radius: 147, flies: FlyDir.Left },
];

/** On a ring's line, so many degrees round from its right. */
export function placeOn(id: number, degrees: number): [x: number, y: number] {
  const { at, radius } = ringPlaces[id]!;
  const turn = degreesToRadians(degrees);
  return [at[0] + radius * Math.cos(turn), at[1] + radius * Math.sin(turn)];
}

export interface PawPlace {
  cat: number;
  ring: number;
  /** Of the ring, when its gap lies under the paw. */
  angle: number;
  at: [x: number, y: number];
  /** Where it reaches, from the middle of its basket. */
  reaches: number;
}

/** A cat has a paw on each ring that keeps it from going. */
export const pawPlaces: readonly PawPlace[] = gameCfg.flatMap(({ id_other_angle: held }, cat) =>
  (held?.id ?? []).map((ring, index) => {
    const angle = held!.angle[index]!;
    const [x, y] = placeOn(ring, ringPlaces[ring]!.gap! + angle);
    const [catX, catY] = ringPlaces[cat]!.at;
    return { cat, ring, angle, at: [x, y], reaches: (Math.atan2(y - catY, x - catX) * 180) / Math.PI };
  }),
);
