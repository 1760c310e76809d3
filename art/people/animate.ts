/** From motions to the tracks of a skeleton. */
import type { SkeletonAnimation } from '#engine/skeleton/data';
import { named } from '../unknown-name.ts';
import { jointsOf } from './bones.ts';
import type { Build } from './build.ts';
import type { Cast } from './cast.ts';
import { type Motion, type MotionName, motions } from './motions.ts';
import { picturesOver } from './pictures-over.ts';
import { over, type Pose } from './pose.ts';
import { breathe, swingMane } from './small-movements.ts';
import { round, timeline } from './timeline.ts';
import { Tracks } from './tracks.ts';

/** A motion of the library, one of the level's own, or several joined: a posture, a feeling, talk. */
export type MotionList = MotionName | Motion | readonly (MotionName | Motion)[];

/** Poses lie over each other; of all the rest the later motion's counts. */
export function combine(always: Motion, list: MotionList): Motion {
  const names = (Array.isArray(list) ? list : [list]) as readonly (MotionName | Motion)[];
  const joined = [
    always,
    ...names.map((one): Motion => (typeof one === 'string' ? named('motion', motions, one) : one)),
  ];
  // Object.assign takes each field whole from the last motion that has it, so the steps or events
  // of two motions never mix; only poses are merged. With breath 1 in `always` and 0 in the list,
  // 0 counts.
  return { ...Object.assign({}, ...joined), pose: over(...joined.map(motion => motion.pose ?? {})) };
}

const STILL_SECONDS = 3.2;

export function animate(build: Build, scale: number, motion: Motion, rest: Pose, cast: Cast): SkeletonAnimation {
  const { pose = {}, steps = [], once, breath = 1 } = motion;
  // Without steps one empty state at 0 stands in, so that the pose has a moment to lie under and
  // `at(-1)` below finds one.
  const moments = timeline(steps.length ? steps : [[0, {}]], once || !steps.length).map(moment => ({
    ...moment,
    state: over(pose, moment.state),
  }));
  // `||` and not `??`, as a last moment at 0 has to fall through to the motion's own length, or to
  // 3.2.
  const seconds = moments.at(-1)!.seconds || round(motion.seconds ?? STILL_SECONDS);
  const joints = moments.map(moment => jointsOf(build, moment.state));
  const tracks = new Tracks(jointsOf(build, rest), scale);
  // All three write to the same tracks, so the result is read only after them.
  tracks.follow(moments, joints);
  if (breath) breathe(tracks, seconds, breath);
  swingMane(tracks, moments, !once);
  // Turned from name and time to time and name, then sorted below; an empty list adds no key.
  const events = Object.entries(motion.events ?? {}).map(([name, at]): [number, string] => [at, name]);
  return {
    seconds,
    bones: tracks.result(),
    slots: picturesOver(moments, motion, seconds, cast),
    ...(events.length && { events: events.sort(([one], [other]) => one - other) }),
  };
}
