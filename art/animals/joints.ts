/** Where each bone of an animal is. Legs and neck find their angles by themselves, ears and tail come a little later. */
import { type Leg, legs, type Step } from './gait.ts';
import type { Animal } from './kinds.ts';
import type { Stance } from './pose.ts';

export type Channel = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY';
export type Joints = Record<string, Partial<Record<Channel, number>>>;

export const TAIL_PIECES = 7;
const tailPieces = Array.from({ length: TAIL_PIECES }, (_, i) => i);

/** Parts of a leg above its ankle, as shares of that length. */
export const share = { thigh: 0.37, shin: 0.4, heel: 0.26, fore: 0.505, arm: 0.505 };
export const ankleOf = ({ limb }: Animal) => limb * 0.9;

export const isFore = (leg: Leg) => leg.endsWith('Fore');
export const isFar = (leg: string) => leg.startsWith('far');

/** Of every bone its parent. */
export const parents: Record<string, string> = {
  figure: '',
  shadow: 'figure',
  body: 'figure',
  trunk: 'body',
  ...Object.fromEntries(tailPieces.map(i => [`tail${i}`, i ? `tail${i - 1}` : 'body'])),
  ...Object.fromEntries(
    legs.flatMap(leg => {
      const chain = isFore(leg) ? ['fore', 'arm', 'paw'] : ['thigh', 'shin', 'heel', 'paw'];
      return chain.map((part, i) => [`${part}-${leg}`, i ? `${chain[i - 1]}-${leg}` : 'body']);
    }),
  ),
  neck: 'body',
  head: 'neck',
  face: 'head',
  muzzle: 'head',
  earL: 'head',
  earR: 'head',
  above: 'head',
};

export interface Moment {
  stance: Stance;
  feet: Record<Leg, Step>;
  /** How it stood so many seconds ago. */
  before: (seconds: number) => Stance;
  /** How much the chest has swollen. */
  breath: number;
  /** By how much each piece of the tail is later than the one before. */
  lag: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const degrees = (radians: number) => (radians * 180) / Math.PI;
const within = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

export function jointsOf(animal: Animal, moment: Moment): Joints {
  const frame = frameOf(animal, moment.stance);
  return {
    ...bodyOf(animal, moment, frame),
    ...Object.assign({}, ...legs.map(leg => legOf(animal, moment, frame, leg))),
    ...headOf(animal, moment, frame),
    ...tailOf(animal, moment, frame),
  };
}

interface Frame {
  hips: readonly [x: number, y: number];
  chest: readonly [x: number, y: number];
  /** Of the trunk, as it is bent, and as a share of its own. */
  length: number;
  curled: number;
  /** Of the trunk, in radians. */
  pitch: number;
  /** Of the neck from upright, in degrees. */
  neck: number;
  /** Of the floor under a jump. */
  up: number;
}

/** Steeper than this nobody sits. */
const STEEPEST = radians(56);

/** How far it reaches below the middle of the skull. */
function chinOf({ face: { skull, muzzle, beard, nose } }: Animal): number {
  if (nose === 'jaws') return muzzle[2] + muzzle[1] * 1.1;
  return skull[1] / 2 + (beard ? 70 : 0);
}

function frameOf(animal: Animal, { hips, chest, down, ...stance }: Stance): Frame {
  const [straight, hipRadius, chestRadius] = animal.trunk;
  const up = (stance.y * animal.legs) / 100;
  const heightOf = (radius: number, height: number) => radius * 0.94 + (animal.legs - radius * 0.94) * height + up;
  const hipsY = heightOf(hipRadius, hips);

  const [neckLength, neckLean] = animal.neck;
  const rise = chestRadius * 0.2;
  const upright = Math.cos(radians(neckLean)) * neckLength;
  const standing = heightOf(chestRadius, chest);
  const onFloor = chinOf(animal) * animal.head * 0.94 + up;
  const headY = standing + rise + upright + (onFloor - standing - rise - upright) * down;
  const lacking = Math.max(0, standing + rise - 0.9 * neckLength - headY);
  const chestY = Math.max(chestRadius * 0.94 + up, standing - lacking);
  const neck = degrees(Math.acos(within((headY - chestY - rise) / neckLength, -0.98, 0.98)));

  // Who sits has a round back.
  const needed = Math.abs(chestY - hipsY) / Math.sin(STEEPEST) / straight;
  const curled = Math.max(1 - 0.3 * within(chest - hips, 0, 1), Math.min(1.15, needed));
  const length = straight * curled;
  const pitch = Math.asin(within((chestY - hipsY) / length, -0.96, 0.96));
  const chestX = straight / 2 + (stance.x * animal.legs) / 100;
  const hipsX = chestX - Math.cos(pitch) * length;
  return { hips: [hipsX, hipsY], chest: [chestX, chestY], length, curled, pitch, neck, up };
}

function bodyOf(_: Animal, { stance, breath }: Moment, { hips, chest, curled, pitch, up }: Frame): Joints {
  return {
    body: { x: hips[0], y: hips[1], angle: degrees(pitch) },
    trunk: { scaleY: 1 + breath + stance.stretch, scaleX: curled * (1 - stance.stretch * 0.5) },
    shadow: {
      x: (hips[0] + chest[0]) / 2,
      scaleX: (1 - Math.min(0.45, up / 500)) * (0.3 + 0.7 * Math.cos(pitch)),
    },
  };
}

function legOf(animal: Animal, { stance, feet }: Moment, { hips, chest, length, pitch, up }: Frame, leg: Leg): Joints {
  const [straight] = animal.trunk;
  const ankle = ankleOf(animal);
  const long = animal.legs - ankle;
  const percent = animal.legs / 100;
  const [stepX, stepY] = feet[leg];
  const far = isFar(leg) ? straight * 0.09 : 0;
  const ahead = (isFore(leg) ? stance.fore : stance.hind) * (isFar(leg) ? 0.7 : 1);
  const [jointX, jointY] = isFore(leg) ? chest : hips;
  const place = isFore(leg) ? straight / 2 + stance.x * percent : hips[0];
  const across = place + (ahead + stepX) * percent - jointX;
  const down = ankle + up + stepY * percent - jointY;
  // A lifted foot hangs.
  const hangs = Math.min(60, stepY * 1.6);
  if (isFore(leg)) {
    const [upper, lower] = reach(across, down, share.fore * long, share.arm * long);
    return {
      [`fore-${leg}`]: { x: length + far, angle: degrees(upper - pitch) },
      [`arm-${leg}`]: { y: -share.fore * long, angle: degrees(lower - upper) },
      [`paw-${leg}`]: { y: -share.arm * long, angle: degrees(-lower) - hangs },
    };
  }
  // Thigh and heel stay parallel, the shin joins them.
  const [upper, lower] = reach(across, down, (share.thigh + share.heel) * long, share.shin * long);
  return {
    [`thigh-${leg}`]: { x: far, angle: degrees(upper - pitch) },
    [`shin-${leg}`]: { y: -share.thigh * long, angle: degrees(lower - upper) },
    [`heel-${leg}`]: { y: -share.shin * long, angle: degrees(upper - lower) },
    [`paw-${leg}`]: { y: -share.heel * long, angle: degrees(-upper) - hangs },
  };
}

/** Angles from hanging of two joined pieces that end there, the knee forward. */
function reach(x: number, y: number, upper: number, lower: number): [number, number] {
  const distance = within(Math.hypot(x, y), Math.abs(upper - lower) + 1, upper + lower - 0.5);
  const towards = Math.atan2(x, -y);
  const corner = (one: number, other: number) =>
    Math.acos(within((one ** 2 + distance ** 2 - other ** 2) / (2 * one * distance), -1, 1));
  return [towards + corner(upper, lower), towards - corner(lower, upper)];
}

const EAR_DELAY = 0.09;
/** How high the head is, roughly. */
const heightOfHead = ({ chest, y, neck, down }: Stance) => chest * 100 + y - neck * 0.9 - down * 70;

function headOf(animal: Animal, { stance, before }: Moment, { length, pitch, neck }: Frame): Joints {
  const { head: size, trunk, neck: neckShape, face } = animal;
  const lean = neck + stance.neck;
  // The body is seen from the side, the face looks half towards us.
  const look = within(0.55 + stance.lookX, -1.2, 1.2);
  const gaze = stance.lookY - 0.9 * stance.down;
  const joints: Joints = {
    neck: { x: length + trunk[2] * 0.1, y: trunk[2] * 0.2, angle: -lean - degrees(pitch) },
    head: { y: neckShape[0], angle: lean - stance.tilt },
    face: { x: look * 20 * size, y: gaze * 18 * size },
    muzzle: { x: look * 38 * size, y: gaze * 30 * size },
    above: { angle: stance.tilt },
  };
  if (!face.ears) return joints;
  const { at, lean: earLean, kind } = face.ears;
  const drag = within((heightOfHead(before(EAR_DELAY)) - heightOfHead(stance)) * 0.9, -34, 34);
  // Hanging ears must not turn over the eyes.
  const angle =
    kind === 'hanging' ? earLean + Math.max(-5, stance.ears + drag) * 1.3 : stance.ears + drag * 0.5 - earLean;
  for (const side of [1, -1]) {
    joints[side > 0 ? 'earR' : 'earL'] = {
      x: (side * at[0] - look * 9) * size,
      y: (-at[1] - gaze * 6) * size,
      angle: side * angle,
      scaleX: side,
    };
  }
  return joints;
}

function tailOf({ trunk, tail }: Animal, { before, lag }: Moment, { hips, pitch }: Frame): Joints {
  const [, radius] = trunk;
  const [x, y] = [-radius * 0.78, radius * 0.42];
  const wag = tailPieces.map(i => before(i * lag).tail);
  const piece = tail.length / TAIL_PIECES;
  const joints: Joints = {};
  let height = hips[1] + Math.sin(pitch) * x + Math.cos(pitch) * y;
  let above = degrees(pitch);
  let turned = above * 0.25 - tail.lean - wag[0]!;
  for (const i of tailPieces) {
    if (i) {
      const bend = tail.bend[0] + (tail.bend[1] * (i - 1)) / (TAIL_PIECES - 2);
      turned -= (bend * 4) / (TAIL_PIECES - 1) + (wag[i]! - wag[i - 1]!) * 1.2 + wag[i]! * 0.13;
    }
    // It lies on the floor instead of going through it.
    const flattest = degrees(Math.acos(within((tail.thick - height) / piece, -1, 1)));
    turned = Math.min(turned, flattest);
    joints[`tail${i}`] = { ...(i ? { y: piece } : { x, y }), angle: turned - above };
    height += Math.cos(radians(turned)) * piece;
    above = turned;
  }
  return joints;
}
