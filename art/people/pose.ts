/**
 * How a person stands at one moment. Angles are degrees: an arm or a leg that hangs down has 0 and turns away from
 * the body, and all that leans, tilts or rolls goes to the right of the picture. What a pose leaves out is at rest.
 */
import type { FaceName } from './faces.ts';
import type { HandShape } from './limbs.tsx';
import type { Spot } from './reach.ts';

/** Two angles, or a place on the body that the hand goes to. */
export type ArmPose =
  readonly [shoulder: number, elbow: number, hand?: HandShape] | readonly [hand: Spot, shape?: HandShape];
export type LegPose = readonly [hip: number, knee: number];

export interface Pose {
  /** Both at once, or each for itself: `left` and `right` are sides of the picture. */
  arms?: ArmPose;
  left?: ArmPose;
  right?: ArmPose;
  /** An arm that is drawn behind the body. */
  behind?: 'left' | 'right' | 'both';
  legs?: LegPose;
  leftLeg?: LegPose;
  rightLeg?: LegPose;
  /** On a seat: the thighs point at us. */
  sit?: boolean;
  /** Carried, on a swing, in the air: no shadow lies at the feet. */
  aloft?: boolean;
  /** Legs in front of the body, as on the floor. */
  legsInFront?: boolean;
  lean?: number;
  tilt?: number;
  /** Where the face points, -1 to 1: to the right and up. */
  look?: readonly [x: number, y: number];
  /** The whole figure, -1 to 1. */
  turn?: number;
  /** The whole figure about its hips: 90 lies. */
  roll?: number;
  /** Away from its place, in hundredths of its height. */
  at?: readonly [x: number, y: number];
  /** Taller and thinner, or with less than 0 lower and wider. */
  stretch?: number;
  face?: FaceName;
  /** Both arms stretched out before somebody who is seen from the side, 0 to 1: the shoulders come to the middle. */
  ahead?: number;
  /** How far air lifts a charm on the forehead, 0 to 1. */
  blown?: number;
}

/** A later pose replaces only what it names. `arms` counts for both sides, so it also covers an earlier `left`. */
export function over(...poses: Pose[]): Pose {
  const result: Record<string, unknown> = {};
  for (const pose of poses) {
    const { arms, legs, ...rest } = pose;
    if (arms) Object.assign(result, { left: arms, right: arms });
    if (legs) Object.assign(result, { leftLeg: legs, rightLeg: legs });
    Object.assign(result, rest);
  }
  return result as Pose;
}

export const handOf = (arm: ArmPose | undefined): HandShape =>
  (arm && ((typeof arm[0] === 'string' ? arm[1] : arm[2]) as HandShape | undefined)) ?? 'relaxed';
