import type { SpriteFrame } from '../assets/sprite-frame.ts';
import { clock } from '../clock.ts';

/**
 * A jointed figure as data: bones that turn, slots that show one of several pictures, and named animations.
 * Lengths are design units with y up, angles degrees counter-clockwise; the origin is where the figure stands.
 */
export class SkeletonData {
  constructor(
    /** Parents before their children. */
    readonly bones: BoneData[],
    /** In drawing order, the rearmost first. */
    readonly slots: SlotData[],
    readonly animations: Record<string, SkeletonAnimation>,
    /** A skin replaces pictures of some slots: skin name, slot name, picture name, picture. */
    readonly skins: Record<string, Record<string, Record<string, SlotPicture>>> = {},
    readonly name = '',
    /** The bundle that holds the pictures. */
    readonly source: { frame(name: string): SpriteFrame | null } | null = null,
  ) {}

  /** A figure of the same parts under a name of its own: what is changed in one leaves the other as it is. */
  static copy(data: SkeletonData | null): SkeletonData | null {
    if (!data) return null;
    const { bones, slots, animations, skins } = JSON.parse(JSON.stringify({ ...data, source: null })) as SkeletonData;
    return new SkeletonData(bones, slots, animations, skins, `${data.name}_${clock.now()}_copy`, data.source);
  }
}

export interface BoneData {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
  /** What hangs on it can be read when the figure is mirrored as well: a question mark over a head. */
  isReadable?: boolean;
}

export interface SlotPicture {
  /** Name of the sprite frame in the bundle. */
  frame: string;
  /** Centre of the picture in the bone's space. */
  x: number;
  y: number;
  angle?: number;
  width: number;
  height: number;
}

export interface SlotData {
  name: string;
  bone: string;
  pictures: Record<string, SlotPicture>;
  /** The picture shown at rest; none when empty. */
  shows?: string;
}

/** Seconds, value, and the easing by which the value is reached from the key before. */
export type Key = [seconds: number, value: number, easing?: string];

export interface BoneTracks {
  x?: Key[];
  y?: Key[];
  angle?: Key[];
  scaleX?: Key[];
  scaleY?: Key[];
}

export interface SkeletonAnimation {
  seconds: number;
  bones?: Record<string, BoneTracks>;
  /** Which picture a slot shows from a moment on; an empty name hides it. */
  slots?: Record<string, [seconds: number, picture: string][]>;
  events?: [seconds: number, name: string][];
}
