/** Finds the angles of an arm whose hand goes to a place on the body, whatever the body's measures are. */
import { armDrop, type Build, headJoint } from './build.ts';

/** Outward from the middle of the body and up from the hips. */
type Place = readonly [x: number, y: number];

const onFace = ({ head, torso, neck }: Build, x: number, y: number): Place => [
  (x - headJoint.x) * head,
  torso + neck + (headJoint.y - y) * head,
];

const spots = {
  head: build => onFace(build, 500, 130),
  forehead: build => onFace(build, 440, 320),
  eyes: build => onFace(build, 470, 436),
  ear: build => onFace(build, 590, 460),
  cheek: build => onFace(build, 520, 506),
  mouth: build => onFace(build, 412, 536),
  chin: build => onFace(build, 404, 600),
  chest: ({ torso }) => [34, torso * 0.72],
  belly: ({ torso }) => [36, torso * 0.4],
  middle: ({ torso }) => [8, torso * 0.62],
  hip: ({ waist, hem, torso }) => [Math.max(waist, hem) * 0.98, torso * 0.3],
  lap: ({ hem }) => [hem * 0.5, 6],
} satisfies Record<string, (build: Build) => Place>;

export type Spot = keyof typeof spots;

export interface Reach {
  shoulder: number;
  elbow: number;
  /** How much of the upper arm is seen: it points at us where a hand is near its own shoulder. */
  seen: number;
}

const PALM = 24;
/** A raised forearm leans inward by this much. */
const LEAN = (16 * Math.PI) / 180;

export function reachFor(build: Build, spot: Spot): Reach {
  const [x, y] = spots[spot](build);
  const [across, up] = [x - build.shoulder, y - build.torso + armDrop];
  const upper = build.upperArm;
  const lower = build.lowerArm + PALM;
  let elbow = { x: across + lower * Math.sin(LEAN), y: up - lower * Math.cos(LEAN) };
  if (Math.hypot(elbow.x, elbow.y) > upper) elbow = bent(across, up, upper, lower);
  const shoulder = fromHanging(elbow.x, elbow.y);
  const forearm = fromHanging(across - elbow.x, up - elbow.y);
  const seen = Math.max(0.25, Math.hypot(elbow.x, elbow.y) / upper);
  return { shoulder, elbow: turnWithin(forearm - shoulder), seen: Math.min(1, seen) };
}

/** The elbow of two full lengths, on the outer side. */
function bent(x: number, y: number, upper: number, lower: number) {
  const distance = Math.min(Math.hypot(x, y), upper + lower - 1);
  const along = Math.min(1, Math.max(-1, (upper ** 2 + distance ** 2 - lower ** 2) / (2 * upper * distance)));
  const angle = Math.atan2(x, -y) + Math.acos(along);
  return { x: upper * Math.sin(angle), y: -upper * Math.cos(angle) };
}

const fromHanging = (x: number, y: number) => (Math.atan2(x, -y) * 180) / Math.PI;
const turnWithin = (degrees: number) => degrees - 360 * Math.round(degrees / 360);
