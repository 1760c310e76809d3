/** Measures of a body, in the figure's own units: a grown-up is about 1,250 high. */
export interface Build {
  /** Size of the head; 1 is the size at which the avatars are drawn. */
  head: number;
  /** Half the distance between the shoulder joints, and half the width at the waist and the hem. */
  shoulder: number;
  waist: number;
  hem: number;
  /** From the hip joints up to the shoulder joints. */
  torso: number;
  /** From there up to the joint on which the head turns. */
  neck: number;
  upperArm: number;
  lowerArm: number;
  thigh: number;
  shin: number;
  /** Thickness of arms and legs; 1 is a slim grown-up. */
  limb: number;
}

export const builds = {
  /** All head. */
  baby: {
    head: 0.8,
    shoulder: 62,
    waist: 90,
    hem: 96,
    torso: 158,
    neck: 22,
    upperArm: 74,
    lowerArm: 64,
    thigh: 66,
    shin: 62,
    limb: 1,
  },
  child: {
    head: 0.6,
    shoulder: 70,
    waist: 78,
    hem: 86,
    torso: 236,
    neck: 48,
    upperArm: 100,
    lowerArm: 90,
    thigh: 138,
    shin: 134,
    limb: 0.84,
  },
  woman: {
    head: 0.74,
    shoulder: 84,
    waist: 74,
    hem: 94,
    torso: 290,
    neck: 62,
    upperArm: 134,
    lowerArm: 120,
    thigh: 194,
    shin: 190,
    limb: 0.84,
  },
  man: {
    head: 0.75,
    shoulder: 104,
    waist: 98,
    hem: 102,
    torso: 304,
    neck: 62,
    upperArm: 142,
    lowerArm: 128,
    thigh: 196,
    shin: 194,
    limb: 1.02,
  },
  stout: {
    head: 0.74,
    shoulder: 110,
    waist: 146,
    hem: 136,
    torso: 308,
    neck: 58,
    upperArm: 142,
    lowerArm: 124,
    thigh: 186,
    shin: 182,
    limb: 1.12,
  },
  round: {
    head: 0.76,
    shoulder: 122,
    waist: 188,
    hem: 152,
    torso: 306,
    neck: 46,
    upperArm: 140,
    lowerArm: 122,
    thigh: 168,
    shin: 164,
    limb: 1.22,
  },
  /** A pig on two legs. */
  plump: {
    head: 0.98,
    shoulder: 118,
    waist: 190,
    hem: 158,
    torso: 270,
    neck: 26,
    upperArm: 126,
    lowerArm: 108,
    thigh: 116,
    shin: 112,
    limb: 1.24,
  },
  lanky: {
    head: 0.7,
    shoulder: 92,
    waist: 78,
    hem: 84,
    torso: 318,
    neck: 74,
    upperArm: 154,
    lowerArm: 138,
    thigh: 226,
    shin: 222,
    limb: 0.86,
  },
} satisfies Record<string, Build>;

export type BuildName = keyof typeof builds;

/** From the ankle down to the floor. */
export const ankle = 34;
/** Half the distance between the hip joints, as a share of the hem. */
export const hipShare = 0.5;
/** How much of a thigh is seen when it points at us. */
export const foreshortened = 0.34;
/** The joints of the arms lie a little below the line of the shoulders. */
export const armDrop = 16;
export const armRadius = 34;
/** The joint of the head, and the top of the hair, in the space of the avatars. */
export const headJoint = { x: 384, y: 566 };
const crown = 84;

export const heightOf = (build: Build) =>
  ankle + build.shin + build.thigh + build.torso + build.neck + (headJoint.y - crown) * build.head;
