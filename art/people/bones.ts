/** The joints of a person, and where each of them is in a pose. */
import type { BoneData, BoneTracks } from '#engine/skeleton/data';
import { ankle, armDrop, type Build, foreshortened, heightOf, hipShare } from './build.ts';
import type { LegPose, Pose } from './pose.ts';
import { type Reach, reachFor } from './reach.ts';
import { round } from './timeline.ts';

export type Channel = keyof BoneTracks;
export type BoneName = keyof typeof parents;
/** Values of the bones that the pose moves; the rest stays as in the bone's data. */
export type Joints = Partial<Record<BoneName, Partial<Record<Channel, number>>>>;

/** The left arm and leg hang on a mirrored bone, so that both sides share their pictures and angles. */
const parents = {
  figure: '',
  shadow: 'figure',
  hips: 'figure',
  torso: 'hips',
  head: 'torso',
  hair: 'head',
  mane: 'head',
  face: 'head',
  above: 'head',
  charm: 'hair',
  shoulderL: 'torso',
  shoulderR: 'torso',
  upperArmL: 'shoulderL',
  upperArmR: 'shoulderR',
  sleeveL: 'upperArmL',
  sleeveR: 'upperArmR',
  lowerArmL: 'upperArmL',
  lowerArmR: 'upperArmR',
  handL: 'lowerArmL',
  handR: 'lowerArmR',
  heldL: 'handL',
  heldR: 'handR',
  hipL: 'hips',
  hipR: 'hips',
  thighL: 'hipL',
  thighR: 'hipR',
  shinL: 'thighL',
  shinR: 'thighR',
  footL: 'shinL',
  footR: 'shinR',
};

const sides = ['L', 'R'] as const;
const relaxed = { arm: [9, -8], leg: [2, 0] } as const;

/** Where the mane hangs from, above the joint of the head, in the avatars' units. */
export const maneJoint = 180;
/** And how far up the middle of the face is, around which upright signs stand. */
export const faceCentre = 160;

/** And a charm on the forehead. */
export const charmJoint = 296;

export function jointsOf(build: Build, pose: Pose): Required<Joints> {
  const { turn = 0, lean = 0, tilt = 0, roll = 0, stretch = 0, look = [0, 0], at = [0, 0] } = pose;
  const height = heightOf(build);
  const head = build.head;
  const faceX = Math.max(-1.3, Math.min(1.3, turn + look[0]));
  const isLying = Math.abs(roll) > 45;
  const shade = isLying ? 3.3 : 1 - Math.min(0.5, at[1] / 30);
  const narrow = 1 - 0.45 * Math.abs(turn);
  const joints = {
    figure: {},
    shadow: { scaleX: pose.aloft ? 0 : shade },
    hips: {
      x: (at[0] * height) / 100 + Math.sin((roll * Math.PI) / 180) * -height * 0.16,
      y: (at[1] * height) / 100 + hipHeight(build, pose),
      angle: -roll,
      scaleX: 1 - stretch * 0.7,
      scaleY: 1 + stretch,
    },
    torso: { angle: -lean, scaleX: 1 - 0.08 * Math.abs(turn) },
    head: { y: build.torso + build.neck, angle: -tilt },
    face: { x: faceX * 30 * head, y: look[1] * 20 * head },
    hair: { x: faceX * 9 * head, y: look[1] * 7 * head },
    mane: { x: -faceX * 12 * head, y: maneJoint * head },
    above: { y: faceCentre * head, angle: lean + tilt + roll },
    charm: { y: charmJoint * head, angle: lean * 0.6 + tilt, scaleY: 1 - 0.62 * (pose.blown ?? 0) },
  } as Required<Joints>;
  for (const side of sides) {
    const mirror = side === 'L' ? -1 : 1;
    const { shoulder, elbow, seen } = armOf(build, pose, side);
    const [hip, knee] = legOf(pose, side);
    // Legs that point at us hang straight down from the knee, wherever the knee is.
    const shin = pose.sit ? knee - hip : knee;
    // Feet stay flat on the floor until the leg is lifted far behind. Who squats has bent knees, but stands on both.
    const most = pose.legsInFront ? 60 : 32;
    const flat = isLying ? 0 : -Math.max(-most, Math.min(most, hip + shin));
    joints[`shoulder${side}`] = {
      x: mirror * build.shoulder * (1 - 0.2 * Math.abs(turn)) * (1 - 0.8 * (pose.ahead ?? 0)),
      y: build.torso - armDrop,
      scaleX: mirror,
    };
    joints[`upperArm${side}`] = { angle: shoulder };
    joints[`sleeve${side}`] = { scaleY: seen };
    joints[`lowerArm${side}`] = { y: -build.upperArm * seen, angle: elbow };
    joints[`hand${side}`] = { y: -build.lowerArm };
    // Undoes the turns above it, so that what is held stays upright.
    const palm = 26;
    joints[`held${side}`] = { y: -palm, angle: -(shoulder + elbow) + mirror * (lean + roll), scaleX: mirror };
    joints[`hip${side}`] = { x: mirror * build.hem * hipShare * narrow, scaleX: mirror };
    joints[`thigh${side}`] = { angle: hip };
    joints[`shin${side}`] = { y: -build.thigh * (pose.sit ? foreshortened : 1), angle: shin };
    // Both feet point where the figure goes.
    joints[`foot${side}`] = { y: -build.shin, angle: flat, scaleX: turn * mirror < -0.3 ? -1 : 1 };
  }
  return joints;
}

function armOf(build: Build, pose: Pose, side: 'L' | 'R'): Reach {
  const arm = (side === 'L' ? pose.left : pose.right) ?? relaxed.arm;
  if (typeof arm[0] === 'string') return reachFor(build, arm[0]);
  return { shoulder: arm[0], elbow: arm[1] as number, seen: 1 };
}

const legOf = (pose: Pose, side: 'L' | 'R'): LegPose => (side === 'L' ? pose.leftLeg : pose.rightLeg) ?? relaxed.leg;

/** Whichever foot reaches lower stands on the floor; who lies rests on his side. */
function hipHeight(build: Build, pose: Pose): number {
  const { roll = 0 } = pose;
  const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180);
  const reach = sides.map(side => {
    const [hip, knee] = legOf(pose, side);
    if (pose.sit) return build.thigh * foreshortened * cos(hip) + build.shin * cos(knee);
    return build.thigh * cos(hip) + Math.max(0, build.shin * cos(hip + knee));
  });
  const standing = ankle + Math.max(...reach, build.hem * 0.4);
  const lying = build.head * 172;
  const share = Math.min(1, Math.abs(roll) / 90);
  return standing + (lying - standing) * share ** 1.5;
}

/** The figure at rest, `scale` design units to one of its own. */
export function bonesOf(build: Build, rest: Pose, scale: number, mirrored: boolean): BoneData[] {
  const joints = jointsOf(build, rest);
  return Object.entries(parents).map(([name, parent]) => ({
    name,
    ...(parent && { parent }),
    ...scaled(joints[name as BoneName], scale),
    ...(name === 'figure' && mirrored && { scaleX: -1 }),
    ...((name === 'above' || name === 'charm') && { isReadable: true }),
  }));
}

export function scaled(joint: Partial<Record<Channel, number>>, scale: number): Partial<Record<Channel, number>> {
  const result: Partial<Record<Channel, number>> = {};
  for (const [channel, value] of Object.entries(joint) as [Channel, number][]) {
    const atRest = channel.startsWith('scale') ? 1 : 0;
    const shown = round(channel === 'x' || channel === 'y' ? value * scale : value);
    if (shown !== atRest) result[channel] = shown;
  }
  return result;
}
