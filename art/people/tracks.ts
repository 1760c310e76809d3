/*
 * Turns the moments of a motion, and the joints worked out for each of them, into keys for every
 * bone and channel that leaves its rest. Single channels can also be set from outside, and all end
 * up in one table that is handed out as the bones of an animation. Moments and joints are matched
 * by index, so both lists must have the same length and order.
 */
import type { EasingName } from '#engine/easing';
import type { Key, SkeletonAnimation } from '#engine/skeleton/data';
import type { BoneName, Channel, Joints } from './bones.ts';
import type { Pose } from './pose.ts';
import { type Moment, round } from './timeline.ts';

/** The movements of the bones, in design units; bones that keep their place at rest have none. */
export class Tracks {
  private readonly tracks: Partial<Record<BoneName, Partial<Record<Channel, Key[]>>>> = {};

  constructor(
    private readonly rest: Required<Joints>,
    private readonly scale: number,
  ) {}

  set(bone: BoneName, channel: Channel, keys: Key[]): void {
    // The bone's other channels are kept, but an earlier track of the same channel is replaced, so
    // the last call wins.
    this.tracks[bone] = { ...this.tracks[bone], [channel]: keys };
  }

  /** Forearms and hands arrive a little after the arm that carries them. */
  follow(moments: Moment<Pose>[], joints: Required<Joints>[]): void {
    for (const bone of Object.keys(this.rest) as BoneName[]) {
      const lag = /^lowerArm/.test(bone) ? 0.3 : 0;
      const channels = new Set(joints.flatMap(joint => Object.keys(joint[bone]) as Channel[]));
      for (const channel of channels) {
        const isLength = channel === 'x' || channel === 'y';
        const isScale = channel.startsWith('scale');
        const atRest = isScale ? 1 : 0;
        const valueIn = (all: Required<Joints>) => round((all[bone][channel] ?? atRest) * (isLength ? this.scale : 1));
        const values = joints.map(valueIn);
        if (values.every(value => value === valueIn(this.rest))) continue;
        // A value that never changes but differs from rest needs just one key at 0.
        if (values.every(value => value === values[0])) this.set(bone, channel, [[0, values[0]!]]);
        else
          this.set(
            bone,
            channel,
            values.map((value, i) => {
              // A foot that turns round is hardly seen from its narrow side.
              const turnsRound = isScale && value * values[i - 1]! < 0;
              // At the first index there is no value before it; the product is then NaN, which is
              // not below 0, so the moment's own easing holds.
              return key(moments, i, value, lag, turnsRound ? 'expoInOut' : undefined);
            }),
          );
      }
    }
  }

  result(): SkeletonAnimation['bones'] {
    return this.tracks;
  }
}

function key(
  moments: Moment<Pose>[],
  index: number,
  value: number,
  lag: number,
  ease: EasingName = moments[index]!.ease,
): Key {
  const { seconds } = moments[index]!;
  const next = moments[index + 1];
  // A gap of 0.1 s with a lag of 0.3 gives 0.03 s, while a gap of 0.5 s would give 0.15 and is
  // held at 0.07. The first and last keys are never late, so the track still starts and ends with
  // the motion.
  const late = index > 0 && next ? Math.min(0.07, (next.seconds - seconds) * lag) : 0;
  return index === 0 ? [0, value] : [round(seconds + late), value, ease];
}
