/**
 * Plays the animations of a jointed figure.
 *
 *     <Skeleton data="girl" animation="daiji" />
 *
 *     girl.play('jingxia', false).on('complete', () => girl.play('daiji'));
 */
import { reportError } from '../events.ts';
import type { Point } from '../geometry.ts';
import { log } from '../log.ts';
import type { Node } from '../node.ts';
import { skeletonRef } from '../references.ts';
import { register } from '../registry.ts';
import { tween } from '../tween.ts';
import { Drawing } from '../widgets/drawing.ts';
import { properties } from '../widgets/properties.ts';
import type { SkeletonData } from './data.ts';
import { FigureView } from './figure-view.ts';
import { Pose } from './pose.ts';
import { nothing, rigOf } from './rig.ts';
import { TrackEntry } from './track-entry.ts';

/** One animation grows out of the pose of the one before for so long. */
const FADE_SECONDS = 0.1;

export class Skeleton extends Drawing {
  /** Played from the start; a new value is played at once. */
  declare animation: string;
  declare skin: string;

  /** Whether `animation` goes round. */
  loop = true;
  /** Speed of the whole figure; 0 holds its pose. */
  timeScale = 1;
  paused = false;

  private figure = skeletonRef();
  private pose: Pose | null = null;
  private view: FigureView | null = null;
  private entry: TrackEntry | null = null;
  private fade = 1;
  private isPosed = false;
  private readonly followers = new Map<Node, number>();

  get data(): SkeletonData | null {
    return this.figure;
  }
  set data(data: SkeletonData | null) {
    if (data === this.figure) return;
    this.entry?.replace();
    this.entry = null;
    this.figure = data;
    this.pose = null;
    this.view = null;
    this.redraw();
    if (this.isFilled) this.playDefault();
  }

  override onFilled(): void {
    this.playDefault();
  }

  override onChange(property: string): void {
    if (property === 'animation') this.playDefault();
    if (property === 'skin') this.view = null;
    this.redraw();
  }

  private playDefault(): void {
    if (this.figure && this.animation) this.play(this.animation, this.loop);
  }

  /** What plays now, or what a single play has ended with; "" when nothing was played. */
  get current(): string {
    return this.entry?.name ?? '';
  }
  get track(): TrackEntry | null {
    return this.entry;
  }

  /**
   * From the start, in place of what plays now. A name that the figure does not know is reported and changes nothing; it
   * tells "complete" at once, so that nobody waits for it in vain.
   */
  play(name: string, loop = true): TrackEntry {
    const animation = this.figure && rigOf(this.figure).animation(name);
    if (!animation) return this.refuse(name);
    this.fade = 1;
    if (this.isRunning && this.entry) {
      this.present()?.remember();
      this.fade = 0;
    }
    this.entry?.replace();
    this.entry = new TrackEntry(animation, loop);
    this.changed();
    return this.entry;
  }

  private refuse(name: string): TrackEntry {
    const known = Object.keys(this.figure?.animations ?? {}).join(', ') || 'none';
    reportError(new Error(`"${this.node.path}" has no animation "${name}". It has ${known}`));
    const entry = new TrackEntry(nothing(name), false);
    tween(this)
      .call(() => entry.advance(0))
      .start();
    return entry;
  }

  /** Ends the play without its "complete"; the figure keeps its pose. */
  clear(): void {
    this.present();
    this.entry?.replace();
    this.entry = null;
  }

  /** Seconds at normal speed; 0 for an unknown name. */
  durationOf(name: string): number {
    return (this.figure && rigOf(this.figure).animation(name)?.seconds) ?? 0;
  }

  /** Seconds from the start of that animation to its event; to its end when it has no such event. */
  momentOf(name: string, event: string): number {
    const animation = this.figure && rigOf(this.figure).animation(name);
    return animation?.events.find(([, told]) => told === event)?.[0] ?? this.durationOf(name);
  }

  override update(seconds: number): void {
    if (!this.entry || this.paused) return;
    const isStill = this.fade >= 1 && (this.timeScale === 0 || this.entry.isDone);
    if (isStill) return;
    this.fade = Math.min(1, this.fade + seconds / FADE_SECONDS);
    this.entry.advance(seconds * Math.max(0, this.timeScale));
    this.changed();
  }

  private changed(): void {
    this.isPosed = false;
    this.redraw();
    if (this.followers.size) this.placeFollowers();
  }

  /** How it stands now; worked out only when somebody looks. */
  present(): Pose | null {
    if (!this.figure) return null;
    this.pose ??= new Pose(rigOf(this.figure));
    if (!this.isPosed && this.entry) this.pose.set(this.entry.animation, this.entry.time, this.fade);
    this.isPosed = true;
    return this.pose;
  }

  draw(): void {
    const pose = this.present();
    if (!pose) return this.show(null);
    this.view ??= new FigureView(rigOf(this.figure!), this.skin);
    this.show(this.view.container);
    this.view.update(pose, () => this.isMirrored());
  }

  private isMirrored(): boolean {
    const { a, b, c, d } = this.node.worldTransform();
    return a * d < b * c;
  }

  /** Where a bone is now, in the node's own space; null when the figure has none of that name. */
  placeOf(bone: string): Point | null {
    const index = this.figure ? rigOf(this.figure).bone(bone) : -1;
    const pose = index < 0 ? null : this.present();
    return pose?.transform(index).apply({ x: 0, y: 0 }) ?? null;
  }

  /** Where it is in a moment, when the animation that has just begun has taken over from the one before. */
  placeSoon(bone: string): Point | null {
    const { fade } = this;
    this.fade = 1;
    this.isPosed = false;
    const place = this.placeOf(bone);
    this.fade = fade;
    this.isPosed = false;
    return place;
  }

  /** Whether a joint of it is no further than that from a place of the world. */
  isNear(place: Point, distance: number): boolean {
    const joints = this.present()?.matrices ?? [];
    const { x, y } = this.node.toLocal(place);
    for (let joint = 4; joint < joints.length; joint += 6) {
      if (Math.hypot(joints[joint]! - x, joints[joint + 1]! - y) < distance) return true;
    }
    return false;
  }

  /** A child of the figure's node goes with a bone, until it gets another parent: something held, a touch area on the head. */
  follow(bone: string, child: Node): void {
    const index = this.figure ? rigOf(this.figure).bone(bone) : -1;
    if (index < 0) return log(`"${this.node.path}" has no bone "${bone}"`);
    this.followers.set(child, index);
    this.placeFollowers();
  }

  /** What somebody has on him: each child goes with the bone whose name it bears. */
  followAll(): void {
    for (const child of this.node.children) this.follow(child.name, child);
  }

  private placeFollowers(): void {
    const pose = this.present();
    for (const [child, bone] of this.followers) {
      if (!pose || child.parent !== this.node) this.followers.delete(child);
      else {
        const { c, d, tx, ty } = pose.transform(bone);
        child.setPosition(tx, ty);
        child.angle = (Math.atan2(-c, d) * 180) / Math.PI;
      }
    }
  }
}
properties(Skeleton, { animation: '', skin: '' });
register({ Skeleton });
