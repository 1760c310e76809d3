/** Which picture each layer of a person shows, moment by moment. */
import type { SkeletonAnimation } from '#engine/skeleton/data';
import type { Cast } from './cast.ts';
import { showFace } from './expression.ts';
import { faces } from './faces.ts';
import type { Motion } from './motions.ts';
import { handOf, type Pose } from './pose.ts';
import type { Moment } from './timeline.ts';
import type { Layer } from './wardrobe.tsx';

type Shows = NonNullable<SkeletonAnimation['slots']>;
/** From that second on. */
export type Show = (time: number, layer: Layer, name: string) => void;

export function picturesOver(moments: Moment<Pose>[], motion: Motion, seconds: number, cast: Cast): Shows {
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
const spansOf = (moments: Moment<Pose>[], seconds: number): Span[] =>
  moments.length === 1
    ? [{ pose: moments[0]!.state, from: 0, to: seconds }]
    : moments.slice(1).map(({ state: pose, seconds: to }, index) => ({ pose, from: moments[index]!.seconds, to }));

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
