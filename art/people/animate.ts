/** From poses over time to the tracks of a skeleton, and the small movements that nobody writes down. */
import { easing } from '#engine/easing';
import type { Key, SkeletonAnimation } from '#engine/skeleton/data';
import { type BoneName, type Channel, type Joints, jointsOf, round } from './bones.ts';
import type { Build } from './build.ts';
import type { Cast } from './cast.ts';
import { signs } from './face.tsx';
import { type Face, faces } from './faces.ts';
import { type Motion, type MotionName, motions } from './motions.ts';
import { handOf, over, type Pose } from './pose.ts';
import type { Layer } from './wardrobe.tsx';

/** A motion of the library, one of the level's own, or several joined: a posture, a feeling, talk. */
export type MotionList = MotionName | Motion | readonly (MotionName | Motion)[];

export function combine(always: Motion, list: MotionList): Motion {
  const names = (Array.isArray(list) ? list : [list]) as readonly (MotionName | Motion)[];
  const joined = [always, ...names.map(one => (typeof one === 'string' ? (motions[one] as Motion) : one))];
  const given = joined.map(motion =>
    Object.fromEntries(Object.entries(motion).filter(([, value]) => value !== undefined)),
  );
  return { ...Object.assign({}, ...given), pose: over(...joined.map(motion => motion.pose ?? {})) };
}

interface Moment {
  seconds: number;
  pose: Pose;
  ease: string;
}

const STILL_SECONDS = 3.2;

export function animate(build: Build, scale: number, motion: Motion, rest: Pose, cast: Cast): SkeletonAnimation {
  const moments = momentsOf(motion);
  const seconds = round(moments.at(-1)!.seconds || motion.seconds || STILL_SECONDS);
  const tracks = new Tracks(jointsOf(build, rest), scale);
  const joints = moments.map(moment => jointsOf(build, moment.pose));
  tracks.follow(moments, joints);
  if (motion.breath !== 0) breathe(tracks, seconds, motion.breath ?? 1);
  swingMane(tracks, moments, seconds);
  const events = Object.entries(motion.events ?? {}).map(([name, at]): [number, string] => [at, name]);
  return {
    seconds,
    bones: tracks.result(),
    slots: picturesOver(moments, motion, seconds, cast),
    ...(events.length && { events: events.sort(([one], [other]) => one - other) }),
  };
}

/** A round comes back to its first pose at the end; what happens once stays in its last one. */
function momentsOf({ pose = {}, steps = [], once }: Motion): Moment[] {
  let seconds = 0;
  const moments = steps.map(([duration, step, ease = 'sineInOut'], index): Moment => {
    if (index > 0) seconds += duration;
    return { seconds: round(seconds), pose: over(pose, step), ease };
  });
  if (!moments.length) return [{ seconds: 0, pose, ease: 'linear' }];
  const [[back, , ease = 'sineInOut']] = steps as [NonNullable<(typeof steps)[0]>];
  if (!once) moments.push({ ...moments[0]!, seconds: round(seconds + back), ease });
  return moments;
}

class Tracks {
  private readonly tracks: Partial<Record<BoneName, Partial<Record<Channel, Key[]>>>> = {};

  constructor(
    private readonly rest: Required<Joints>,
    private readonly scale: number,
  ) {}

  set(bone: BoneName, channel: Channel, keys: Key[]): void {
    this.tracks[bone] = { ...this.tracks[bone], [channel]: keys };
  }

  /** Forearms and hands arrive a little after the arm that carries them. */
  follow(moments: Moment[], joints: Required<Joints>[]): void {
    for (const bone of Object.keys(this.rest) as BoneName[]) {
      const lag = /^lowerArm/.test(bone) ? 0.3 : 0;
      const channels = new Set(joints.flatMap(joint => Object.keys(joint[bone]) as Channel[]));
      for (const channel of channels) {
        const isLength = channel === 'x' || channel === 'y';
        const atRest = channel.startsWith('scale') ? 1 : 0;
        const valueIn = (all: Required<Joints>) => round((all[bone][channel] ?? atRest) * (isLength ? this.scale : 1));
        const values = joints.map(valueIn);
        if (values.every(value => value === valueIn(this.rest))) continue;
        if (values.every(value => value === values[0])) this.set(bone, channel, [[0, values[0]!]]);
        else
          this.set(
            bone,
            channel,
            values.map((value, i) => key(moments, i, value, lag)),
          );
      }
    }
  }

  result(): SkeletonAnimation['bones'] {
    return this.tracks;
  }
}

function key(moments: Moment[], index: number, value: number, lag: number): Key {
  const { seconds, ease } = moments[index]!;
  const next = moments[index + 1];
  const late = index > 0 && next ? Math.min(0.07, (next.seconds - seconds) * lag) : 0;
  return index === 0 ? [0, value] : [round(seconds + late), value, ease];
}

/** The chest rises, the shoulders open a little and sink again. */
function breathe(tracks: Tracks, seconds: number, depth: number): void {
  const breaths = Math.max(1, Math.round(seconds / 2.6));
  const wave = (low: number, high: number): Key[] =>
    Array.from({ length: breaths * 2 + 1 }, (_, i) => [
      round((seconds * i) / breaths / 2),
      i % 2 ? high : low,
      'sineInOut',
    ]);
  tracks.set('torso', 'scaleY', wave(1, 1 + 0.011 * depth));
  tracks.set('shoulderR', 'angle', wave(0, 1.2 * depth));
  tracks.set('shoulderL', 'angle', wave(0, -1.2 * depth));
}

const SAMPLES_PER_SECOND = 12;

/** Long hair hangs on a spring: it lags behind the head and swings out. */
function swingMane(tracks: Tracks, moments: Moment[], seconds: number): void {
  const last = moments.at(-1)!.seconds;
  if (!last) return;
  const leanAt = (time: number) => {
    const next = Math.max(
      1,
      moments.findIndex(moment => moment.seconds >= time),
    );
    const [from, to] = [moments[next - 1]!, moments[next] ?? moments.at(-1)!];
    const progress = easing(to.ease as 'linear')((time - from.seconds) / (to.seconds - from.seconds || 1));
    return leanOf(from.pose) + (leanOf(to.pose) - leanOf(from.pose)) * progress;
  };
  const isRound = moments[0]!.pose === moments.at(-1)!.pose;
  const count = Math.max(2, Math.round(seconds * SAMPLES_PER_SECOND));
  const step = seconds / count;
  let swing = 0;
  let speed = 0;
  const keys: Key[] = [];
  // A round is run twice, so that its end meets its beginning.
  for (let i = isRound ? -count : 0; i <= count; i++) {
    const time = (((i + count) % count) * seconds) / count;
    const hang = Math.max(-12, Math.min(12, leanAt(i === count ? seconds : time) * 0.7));
    for (let part = 0; part < 4; part++) {
      speed += ((hang - swing) * 90 - speed * 9) * (step / 4);
      swing += speed * (step / 4);
    }
    if (i >= 0) keys.push([round(i * step), Math.round(swing * 10) / 10]);
  }
  if (isRound) keys[keys.length - 1]![1] = keys[0]![1];
  if (keys.some(([, value]) => Math.abs(value) > 0.6)) tracks.set('mane', 'angle', keys);
}

const leanOf = ({ lean = 0, tilt = 0, roll = 0 }: Pose) => lean + tilt + roll * 0.1;

// ---- pictures

type Shows = NonNullable<SkeletonAnimation['slots']>;
type Show = (time: number, layer: Layer, name: string) => void;

function picturesOver(moments: Moment[], motion: Motion, seconds: number, cast: Cast): Shows {
  const slots: Shows = {};
  const show: Show = (time, layer, name) => {
    if (!slots[layer] && !name) return;
    slots[layer] ??= time > 0 ? [[0, '']] : [];
    const keys = slots[layer];
    if (keys.at(-1)?.[0] === time) keys.pop();
    if (keys.at(-1)?.[1] !== name) keys.push([time, name && cast.show(layer, name)]);
  };
  for (const { pose, from } of spansOf(moments, seconds)) {
    for (const [layer, name] of limbsOf(pose)) show(from, layer, name);
  }
  for (const { pose, from, to } of joinFaces(spansOf(moments, seconds))) {
    showFace(faces[pose.face ?? 'calm'], from, to, !!motion.talks, show);
  }
  if (motion.holds) {
    const layer = motion.holds.hand === 'left' ? 'heldL' : 'heldR';
    slots[layer] = [[0, cast.hold(layer, motion.holds)]];
  }
  return slots;
}

interface Span {
  pose: Pose;
  from: number;
  to: number;
}

/** Hands and face change as soon as the movement towards their pose begins. */
const spansOf = (moments: Moment[], seconds: number): Span[] =>
  moments.length === 1
    ? [{ pose: moments[0]!.pose, from: 0, to: seconds }]
    : moments.slice(1).map(({ pose, seconds: to }, index) => ({ pose, from: moments[index]!.seconds, to }));

function joinFaces(spans: Span[]): Span[] {
  const joined: Span[] = [];
  for (const span of spans) {
    const before = joined.at(-1);
    if (before && before.pose.face === span.pose.face) before.to = span.to;
    else joined.push({ ...span });
  }
  return joined;
}

function* limbsOf(pose: Pose): Generator<[Layer, string]> {
  const isBefore = !!(pose.sit || pose.legsInFront);
  const thigh = pose.sit ? 'lap' : isBefore ? 'thigh-covered' : 'thigh';
  yield ['torso', isBefore ? 'torso-seated' : 'torso'];
  for (const side of ['L', 'R'] as const) {
    const isBehind = pose.behind === 'both' || pose.behind === (side === 'L' ? 'left' : 'right');
    const shape = handOf(side === 'L' ? pose.left : pose.right);
    for (const [depth, isShown] of [
      ['-', isBehind],
      ['', !isBehind],
    ] as const) {
      yield [`upperArm${side}${depth}`, isShown ? 'upperArm' : ''];
      yield [`lowerArm${side}${depth}`, isShown ? 'lowerArm' : ''];
      yield [`hand${side}${depth}`, isShown ? `hand-${shape}` : ''];
    }
    for (const [depth, isShown] of [
      ['', !isBefore],
      ['+', isBefore],
    ] as const) {
      yield [`thigh${side}${depth}`, isShown ? thigh : ''];
      yield [`shin${side}${depth}`, isShown ? 'shin' : ''];
      yield [`foot${side}${depth}`, isShown ? 'foot' : ''];
    }
  }
}

/** Seconds that the lips keep a shape: uneven, as speech is. */
const syllables = [0.13, 0.1, 0.17, 0.08, 0.12, 0.1, 0.2, 0.14, 0.11, 0.09, 0.16, 0.22];
/** These stand over a head however it is turned. */
const isUpright = (sign: Face['sign']) => sign === 'stars' || sign === 'snore';
const SIGN_SECONDS = 0.22;
const BLINK_SECONDS = 0.12;
const BLINK_EVERY = 2.7;
const canBlink = new Set<Face['eyes']>(['open', 'aside', 'down', 'wide', 'narrow']);

function showFace(
  { eyes, brows, mouth, speech = ['talk', 'small'], sign }: Face,
  from: number,
  to: number,
  talks: boolean,
  show: Show,
) {
  show(from, 'brows', `brows-${brows}`);
  show(from, 'eyes', `eyes-${eyes}`);
  show(from, 'mouth', `mouth-${mouth}`);
  show(from, 'sign', '');
  show(from, 'above', '');
  if (canBlink.has(eyes)) {
    for (let time = from + 1.1; time + BLINK_SECONDS < to; time += BLINK_EVERY) {
      show(round(time), 'eyes', 'eyes-closed');
      show(round(time + BLINK_SECONDS), 'eyes', `eyes-${eyes}`);
    }
  }
  if (talks) {
    const shapes = [mouth, ...speech];
    for (let time = from, i = 0; time < to - 0.04; time += syllables[i++ % syllables.length]!) {
      show(round(time), 'mouth', `mouth-${shapes[i % shapes.length]}`);
    }
  }
  const frames = sign ? signs[sign].length : 0;
  for (let time = from, i = 0; i < frames || (frames > 1 && time < to - 0.04); time += SIGN_SECONDS, i++) {
    const layer = isUpright(sign!) ? 'above' : 'sign';
    show(round(time), layer, `${layer}-${sign}${i % frames}`);
  }
}
