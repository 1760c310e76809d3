/** Skeleton data made ready for playing: names become indexes, once for all figures that share the data. */
import { Track } from '../track.ts';
import { type SkeletonAnimation, SkeletonData } from './data.ts';

/** What a bone is made of, in this order. */
export const CHANNELS = ['x', 'y', 'angle', 'scaleX', 'scaleY'] as const;
export const ANGLE = 2;

export class Rig {
  /** For each bone its parent's index, or -1. */
  readonly parents: Int16Array;
  /** The channels of all bones at rest, bone after bone. */
  readonly rest: Float32Array;
  private readonly boneIndexes: Map<string, number>;
  private readonly animations = new Map<string, Animation>();

  constructor(readonly data: SkeletonData) {
    this.boneIndexes = new Map(data.bones.map((bone, index) => [bone.name, index]));
    this.parents = Int16Array.from(data.bones, bone => (bone.parent ? this.bone(bone.parent) : -1));
    this.rest = Float32Array.from(
      data.bones.flatMap(({ x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }) => [x, y, angle, scaleX, scaleY]),
    );
  }

  /** -1 when there is none of that name. */
  bone(name: string): number {
    return this.boneIndexes.get(name) ?? -1;
  }

  animation(name: string): Animation | null {
    const known = this.animations.get(name);
    if (known) return known;
    const source = Object.hasOwn(this.data.animations, name) ? this.data.animations[name] : undefined;
    if (!source) return null;
    const animation = new Animation(name, source, this);
    this.animations.set(name, animation);
    return animation;
  }
}

/** An animation that takes no time and moves nobody. */
export const nothing = (name: string): Animation =>
  new Animation(name, { seconds: 0 }, rigOf(new SkeletonData([], [], {})));

const rigs = new WeakMap<SkeletonData, Rig>();

export function rigOf(data: SkeletonData): Rig {
  const rig = rigs.get(data) ?? new Rig(data);
  rigs.set(data, rig);
  return rig;
}

export class Animation {
  readonly seconds: number;
  readonly events: readonly (readonly [seconds: number, name: string])[];
  private readonly tracks: { channel: number; track: Track }[] = [];
  private readonly slots: { slot: number; keys: [seconds: number, picture: string][] }[];

  constructor(
    readonly name: string,
    { seconds, bones = {}, slots = {}, events = [] }: SkeletonAnimation,
    rig: Rig,
  ) {
    this.seconds = seconds;
    this.events = events;
    for (const [bone, tracks] of Object.entries(bones)) {
      const first = rig.bone(bone) * CHANNELS.length;
      for (const [channel, name] of CHANNELS.entries()) {
        const keys = tracks[name];
        if (first >= 0 && keys?.length) this.tracks.push({ channel: first + channel, track: new Track(keys) });
      }
    }
    this.slots = Object.entries(slots).map(([name, keys]) => ({
      slot: rig.data.slots.findIndex(slot => slot.name === name),
      keys,
    }));
  }

  /** Writes the bones' channels at a moment over what `values` holds. */
  pose(time: number, values: Float32Array): void {
    for (const { channel, track } of this.tracks) values[channel] = track.at(time);
  }

  /** Writes which picture each slot shows. */
  dress(time: number, pictures: string[]): void {
    for (const { slot, keys } of this.slots) {
      let index = keys.length - 1;
      while (index > 0 && keys[index]![0] > time) index -= 1;
      if (slot >= 0 && keys[index]) pictures[slot] = keys[index]![1];
    }
  }
}
