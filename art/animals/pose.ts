/** How an animal stands at one moment: heights and feet, not angles, so that every motion fits every animal. */
import type { FaceName } from '../people/faces.ts';

export interface AnimalPose {
  /** Height of hips and shoulders: 1 stands, 0 lies on the belly. */
  hips?: number;
  chest?: number;
  /** Away from its place, in hundredths of the leg: forward and up. */
  at?: readonly [x: number, y: number];
  /** Degrees forward from where the neck is at rest. */
  neck?: number;
  /** 1 has the nose on the floor; the chest sinks as far as the neck is too short. */
  down?: number;
  /** Of the head, in degrees. */
  tilt?: number;
  /** Where the face points, -1 to 1: forward and up. */
  look?: readonly [x: number, y: number];
  /** Degrees: up is more than 0. */
  ears?: number;
  tail?: number;
  /** How far the feet are ahead of their places, in hundredths of the leg. */
  fore?: number;
  hind?: number;
  /** Thicker, or with less than 0 thinner. */
  stretch?: number;
  face?: FaceName;
}

/** A pose in numbers, so that two can be mixed. */
export interface Stance {
  hips: number;
  chest: number;
  x: number;
  y: number;
  neck: number;
  down: number;
  tilt: number;
  lookX: number;
  lookY: number;
  ears: number;
  tail: number;
  fore: number;
  hind: number;
  stretch: number;
}

export const stanceOf = ({ at = [0, 0], look = [0, 0], ...pose }: AnimalPose): Stance => ({
  hips: pose.hips ?? 1,
  chest: pose.chest ?? 1,
  x: at[0],
  y: at[1],
  neck: pose.neck ?? 0,
  down: pose.down ?? 0,
  tilt: pose.tilt ?? 0,
  lookX: look[0],
  lookY: look[1],
  ears: pose.ears ?? 0,
  tail: pose.tail ?? 0,
  fore: pose.fore ?? 0,
  hind: pose.hind ?? 0,
  stretch: pose.stretch ?? 0,
});

export function mixStances(from: Stance, to: Stance, share: number): Stance {
  const mixed = { ...from };
  for (const key of Object.keys(from) as (keyof Stance)[]) mixed[key] += (to[key] - from[key]) * share;
  return mixed;
}
