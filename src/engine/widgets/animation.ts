/**
 * Plays named clips over the node and what lies below it: places, turns, opacity.
 *
 *     <Animation clips={{ fall: { seconds: 1, tracks: { 'lamp/cord': { angle: [[0, 0], [1, -90, 'bounceOut']] } } } }} />
 */
import { Component } from '../component.ts';
import type { EasingName } from '../easing.ts';
import { Events, reportError } from '../events.ts';
import type { Node } from '../node.ts';
import { register } from '../registry.ts';
import { Track } from '../track.ts';

/** A value at a moment, and the easing by which it is reached from the key before. */
export type ClipKey = [seconds: number, value: number, easing?: EasingName];

type Change = (node: Node, value: number) => void;

/** What a clip can change. Written out one by one: setting a property by its name takes many times as long. */
const changes = {
  x: (node, x) => {
    node.x = x;
  },
  y: (node, y) => {
    node.y = y;
  },
  angle: (node, angle) => {
    node.angle = angle;
  },
  scale: (node, scale) => {
    node.scale = scale;
  },
  scaleX: (node, scale) => {
    node.scaleX = scale;
  },
  scaleY: (node, scale) => {
    node.scaleY = scale;
  },
  width: (node, width) => {
    node.width = width;
  },
  height: (node, height) => {
    node.height = height;
  },
  opacity: (node, opacity) => {
    node.opacity = opacity;
  },
} satisfies Record<string, Change>;
type Changed = keyof typeof changes;

export type ClipTracks = { [K in Changed]?: ClipKey[] } & {
  active?: [seconds: number, active: boolean][];
};

export interface AnimationClip {
  seconds: number;
  loop?: boolean;
  speed?: number;
  /** By the path of a node below; "" is the animation's own. */
  tracks: Record<string, ClipTracks>;
}

export class Animation extends Component {
  clips: Record<string, AnimationClip> = {};

  /** Played whenever the node is shown. */
  plays = '';

  /** Times the clip's own speed; 0 holds it. */
  speed = 1;

  /**
   * "finished" with the clip's name when it has ended by itself, "lastFrame" at the end of each round too.
   * A clip that is replaced or stopped emits neither.
   */
  readonly events = new Events();

  private name = '';
  private time = 0;

  /** The clip now playing, or "". */
  get current(): string {
    return this.name;
  }

  override onEnable(): void {
    if (this.plays) this.play(this.plays);
  }

  /**
   * From the start, in place of what plays now; without a name, the first clip. One that does not exist is reported and
   * finishes at once, so that nobody waits for it in vain.
   */
  play(name = this.plays || Object.keys(this.clips)[0]!): void {
    if (!this.clips[name]) {
      reportError(new Error(`"${this.node.path}" has no clip "${name}". It has ${Object.keys(this.clips).join(', ')}`));
      return this.scheduleOnce(() => this.events.emit('finished', name));
    }
    this.sample(name, 0);
    this.name = name;
    this.time = 0;
  }

  /** Seconds of one round as it would play now; 0 for an unknown name. */
  durationOf(name: string): number {
    const clip = this.clips[name];
    return clip ? clip.seconds / (this.speed * (clip.speed ?? 1)) : 0;
  }

  /** Leaves everything as it is. */
  stop(): void {
    this.name = '';
  }

  override update(seconds: number): void {
    const clip = this.clips[this.name];
    if (!clip) return;
    const { name } = this;
    this.time += seconds * this.speed * (clip.speed ?? 1);
    // Sums of frame times fall a hair short of round numbers.
    const ended = this.time > clip.seconds - 1e-6;
    if (ended && clip.loop) this.time %= clip.seconds;
    this.sample(name, this.time);
    if (!ended) return;
    if (!clip.loop) this.name = '';
    this.events.emit('lastFrame', name);
    if (!clip.loop) this.events.emit('finished', name);
  }

  /** Puts everything where the clip has it at that moment. */
  sample(name: string, seconds: number): void {
    for (const part of partsOf(this.clips[name]!)) {
      const node = this.nodeAt(part.path);
      if (node) this.pose(node, part, seconds);
    }
  }

  private readonly known = new Map<string, Node>();

  /** The same node as in the frame before, unless that has left its place. */
  private nodeAt(path: string): Node | null {
    if (!path) return this.node;
    const known = this.known.get(path);
    if (known?.isBelow(this.node)) return known;
    const node = this.node.child(path);
    if (node) this.known.set(path, node);
    return node;
  }

  private pose(node: Node, { numbers, active }: ClipPart, seconds: number): void {
    for (const { change, track } of numbers) change(node, track.at(seconds));
    if (active) node.active = latest(active, seconds)[1];
  }
}
register({ Animation });

/** The last key that has come; before the first one, that. */
function latest<K extends [number, ...unknown[]]>(keys: K[], seconds: number): K {
  const next = keys.findIndex(([time]) => time > seconds + 1e-6);
  return keys.at(next === -1 ? -1 : Math.max(0, next - 1))!;
}

/** What a clip does to one node. */
interface ClipPart extends Pick<ClipTracks, 'active'> {
  path: string;
  numbers: { change: Change; track: Track }[];
}

const parts = new WeakMap<AnimationClip, ClipPart[]>();

function partsOf(clip: AnimationClip): ClipPart[] {
  const known = parts.get(clip) ?? readParts(clip);
  parts.set(clip, known);
  return known;
}

const readParts = ({ tracks }: AnimationClip): ClipPart[] =>
  Object.entries(tracks).map(([path, { active, ...keys }]) => ({
    path,
    active,
    numbers: (Object.keys(changes) as Changed[]).flatMap(name =>
      keys[name] ? { change: changes[name], track: new Track(keys[name]) } : [],
    ),
  }));
