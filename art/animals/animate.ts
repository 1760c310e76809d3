/** From an animal's motion to the tracks of its skeleton. Legs that are worked out need many keys; most are left out again. */
import { easing } from '#engine/easing';
import type { Key, SkeletonAnimation } from '#engine/skeleton/data';
import { type Provide, type Shows, showFaces, showInto } from '../people/expression.ts';
import { type Moment, round, timeline } from '../people/timeline.ts';
import { legs, type Step, stepOf } from './gait.ts';
import { type Channel, jointsOf } from './joints.ts';
import type { Animal } from './kinds.ts';
import type { AnimalMotion } from './motions.ts';
import { type AnimalPose, mixStances, type Stance, stanceOf } from './pose.ts';

/**
 * Used when neither the steps nor the motion itself give a time.
 */
const STILL_SECONDS = 3.2;
const BREATH_SECONDS = 2.6;
const TAIL_LAG = 0.035;

/**
 * Samples the whole motion at even times, has `jointsOf` work out every bone for each sample, and
 * leaves it to the recorder to drop the keys that are not needed. Faces do not go through the
 * samples; they come from the moments directly.
 */
export function animate(animal: Animal, motion: AnimalMotion, scale: number, provide: Provide): SkeletonAnimation {
  const { pose = {}, steps = [], once = false, gait, breath = 1 } = motion;
  // A motion without steps gets one empty step at 0, so there is a moment to stand in. The
  // motion's pose lies under each step, and what the step says wins.
  const moments = timeline(steps.length ? steps : [[0, {}]], once || !steps.length).map(moment => ({
    ...moment,
    state: { ...pose, ...moment.state },
  }));
  // Here `||` matters: a timeline that ends at 0 has no length of its own and must take the
  // motion's, or the phases below would all fall on time 0.
  const seconds = moments.at(-1)!.seconds || (motion.seconds ?? STILL_SECONDS);
  const stanceAt = mover(moments, seconds, once);
  // A whole number of breaths, at least one, so the chest is equally empty at both ends of a
  // round: 3.2 seconds give 3.2 / 2.6 = 1.23, so one breath.
  const breaths = Math.max(1, Math.round(seconds / BREATH_SECONDS));
  const tracks = new Recorder(scale);
  // Short motions are sampled more densely: 1 second gives 30 intervals, 3.2 seconds give 64, and
  // there is one key more than intervals.
  const count = Math.max(2, Math.round(seconds * (seconds < 1.5 ? 30 : 20)));
  for (let i = 0; i <= count; i++) {
    const phase = i / count;
    const time = phase * seconds;
    const feet = Object.fromEntries(legs.map(leg => [leg, gait ? stepOf(gait, leg, phase % 1) : [0, 0]]));
    const joints = jointsOf(animal, {
      stance: stanceAt(time),
      feet: feet as Record<(typeof legs)[number], Step>,
      before: ago => stanceAt(time - ago),
      breath: 0.011 * breath * (1 - Math.cos(phase * breaths * 2 * Math.PI)),
      lag: Math.min(TAIL_LAG, seconds * 0.056),
    });
    for (const [bone, channels] of Object.entries(joints)) tracks.add(bone, channels, time);
  }
  const slots: Shows = {};
  showFaces(moments, seconds, !!motion.talks, showInto(slots, provide));
  return {
    seconds: round(seconds),
    bones: tracks.result(),
    slots,
    events: Object.entries(motion.events ?? {}).map(([name, at]) => [at, name]),
  };
}

/** How it stands at any moment; rounds go on before their beginning. */
function mover(moments: Moment<AnimalPose>[], seconds: number, once: boolean): (time: number) => Stance {
  const stances = moments.map(({ state }) => stanceOf(state));
  return time => {
    // Ears and tail ask for times before 0. A round wraps them, so -0.1 of 3.2 seconds becomes
    // 3.1, and its very end becomes 0 again; a motion played once holds its first stance instead.
    const now = once ? Math.max(0, time) : (time + seconds) % seconds;
    const found = moments.findIndex(moment => moment.seconds >= now);
    const next = found < 0 ? moments.length - 1 : found;
    const last = Math.max(0, next - 1);
    const way = moments[next]!.seconds - moments[last]!.seconds;
    // Without a distance between the moments, as at the first one, the share is 1, which avoids
    // dividing by zero.
    const share = way ? easing(moments[next]!.ease)((now - moments[last]!.seconds) / way) : 1;
    return mixStances(stances[last]!, stances[next]!, share);
  };
}

type Tracks = Record<string, Partial<Record<Channel, Key[]>>>;

class Recorder {
  private readonly tracks: Tracks = {};

  constructor(private readonly scale: number) {}

  add(bone: string, channels: Partial<Record<Channel, number>>, time: number): void {
    this.tracks[bone] ??= {};
    const track = this.tracks[bone];
    for (const [channel, value] of Object.entries(channels) as [Channel, number][]) {
      const isLength = channel === 'x' || channel === 'y';
      track[channel] ??= [];
      track[channel].push([round(time), isLength ? value * this.scale : value, 'linear']);
    }
  }

  result(): Tracks {
    for (const channels of Object.values(this.tracks)) {
      for (const [channel, keys] of Object.entries(channels) as [Channel, Key[]][]) {
        // Must come before thinning: a jump by a full turn would look like a corner and keep keys
        // for nothing.
        if (channel === 'angle') unwind(keys);
        channels[channel] = thin(keys, channel.startsWith('scale') ? 0.003 : 0.35);
      }
    }
    return this.tracks;
  }
}

/** Takes the short way round. */
function unwind(keys: Key[]): void {
  // Compares with the key before, which is already corrected: 170 followed by -175 differs by
  // -345, so a turn is added and it becomes 185.
  for (let i = 1; i < keys.length; i++) keys[i]![1] -= 360 * Math.round((keys[i]![1] - keys[i - 1]![1]) / 360);
}

/** Without the keys that lie on the way between two others, or nearly so. */
function thin(keys: Key[], fine: number): Key[] {
  const kept = new Set([0, keys.length - 1]);
  const split = (from: number, to: number): void => {
    const [start, startValue] = keys[from]!;
    const [end, endValue] = keys[to]!;
    const off = (index: number) => {
      const [time, value] = keys[index]!;
      return Math.abs(startValue + ((endValue - startValue) * (time - start)) / (end - start) - value);
    };
    let farthest = from;
    // The first candidate must be off by more than `fine`, each later one by more than the best so
    // far. If none is, the straight line will do and the stretch is not split.
    for (let i = from + 1; i < to; i++) if (off(i) > (farthest > from ? off(farthest) : fine)) farthest = i;
    if (farthest === from) return;
    kept.add(farthest);
    split(from, farthest);
    split(farthest, to);
  };
  split(0, keys.length - 1);
  const left = keys
    .filter((_, index) => kept.has(index))
    .map(([time, value, ease]): Key => [time, precise(value), ease]);
  // A channel that never changes needs one key only; the values are compared after rounding.
  return left.length === 2 && left[0]![1] === left[1]![1] ? left.slice(0, 1) : left;
}

const precise = (value: number) => Math.round(value * 1000) / 1000;
