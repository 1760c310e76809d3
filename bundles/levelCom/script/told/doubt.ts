/**
 * The player taps what is doubtful about the picture, and something is thought of it:
 *
 *     await story.turn(doubt(['他为什么一直看表？', '这杯茶没有人动过']));
 *
 * The scene has a `<Spot>` in its `<Doubts>` for each of them, counted from 0.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Label, type Node, type Point, type Rect, Skeleton } from '#engine';
import { type Beat, circle, frontmost, type Turn } from '#game';
import { nodeOf } from '../drops.ts';
import { Caption } from '../story/caption.ts';
import { lookCloser, uncover } from './look-closer.ts';
import { readingSeconds } from './reading.ts';
import type { ToldLevel } from './told-level.ts';

/** Where words alone are not enough. */
export interface Doubtful {
  /** On the paper. */
  thought?: string;
  /** Aloud, by somebody in the picture. */
  says?: SpokenLine;
  /** Name of a `<CloseUp>` that shows it from near. */
  closeUp?: string;
  /** Name of what lies over it, until a tap takes that away. */
  under?: string;
  /** Found together with it. */
  with?: number;
}

/** By the names of their spots; a list counts from 0. */
export type DoubtTable = Readonly<Record<number, string | Doubtful>>;

/** From the last find to the ending. */
const ENDS_AFTER = 1.5;

/** So far from a joint may be what it holds. */
const HELD = 70;

interface More {
  /** What is thought of people and things that only look so, by the names of their nodes: suspecting them costs nothing. */
  innocent?: Readonly<Record<string, string>>;
  onFind?: (id: number) => void;
  /** Before that, while it is still looked at from near. */
  onSeen?: (id: number) => void;
  /** Stands before the count. */
  caption?: string;
  sound?: string;
  hint?: number;
  /** The ending follows soon: the last thought can be read meanwhile. */
  isLast?: boolean;
}

export class Doubt implements Turn<void, ToldLevel> {
  readonly hint?: number;
  readonly isSearch = true;
  private readonly found = new Set<Node>();
  private readonly uncovered = new Set<string>();
  /** Until the last remark was heard or read. */
  private lastSeconds = 0;
  private level!: ToldLevel;
  private done!: (answer: void) => void;

  constructor(
    private readonly doubts: DoubtTable,
    private readonly more: More = {},
  ) {
    this.hint = more.hint;
  }

  private get total(): number {
    return Object.keys(this.doubts).length;
  }

  private rowOf({ name }: Node): Doubtful {
    const row = this.doubts[Number(name)]!;
    return typeof row === 'string' ? { thought: row } : row;
  }

  private get points(): Node[] {
    return nodeOf(this.level.scene, 'clickRoot').children;
  }

  private get counter(): Label {
    return nodeOf(this.level.node, 'doubtfulPointLabel').getComponent(Label)!;
  }

  private get thought(): Caption {
    return nodeOf(this.level.node, 'toastLabel').getComponent(Caption)!;
  }

  begin(level: ToldLevel, done: (answer: void) => void): void {
    this.level = level;
    this.done = done;
    for (const point of this.points) point.opacity = 0;
    this.show(true);
    this.showCount();
  }

  private show(on: boolean): void {
    nodeOf(this.level.scene, 'clickRoot').active = on;
    this.counter.node.active = on;
  }

  private showCount(): void {
    this.counter.text = `${this.more.caption ?? '可疑点：'}${this.found.size}/${this.total}`;
  }

  tap(at: Point): boolean {
    const there = this.points.filter(point => isAt(point, at));
    // Where two overlap, the one that is still missing is meant.
    const point = there.find(point => !this.found.has(point)) ?? there[0];
    if (point) this.touch(point);
    return !!point || this.excuse(at);
  }

  private touch(point: Node): void {
    const { closeUp, under } = this.rowOf(point);
    if (under && !this.uncovered.has(under)) return this.uncover(under);
    this.more.onSeen?.(Number(point.name));
    if (closeUp) lookCloser(this.level, closeUp, () => this.find(point));
    else this.find(point);
  }

  private uncover(name: string): void {
    this.uncovered.add(name);
    uncover(this.level, name);
  }

  /** Who has closed a letter too soon can read it again. */
  private find(point: Node): void {
    if (this.found.has(point)) return this.remark(point);
    const other = this.points.find(({ name }) => name === `${this.rowOf(point).with}`);
    this.count(point);
    if (other) this.count(other);
    this.level.showHit(point.worldPosition());
    void this.level.playEffect(this.more.sound ?? 'quan');
    this.remark(point);
    this.showCount();
    if (this.found.size === this.total) this.done();
  }

  private count(point: Node): void {
    this.found.add(point);
    circle(point);
    this.more.onFind?.(Number(point.name));
  }

  private remark(point: Node): void {
    const { thought = '', says } = this.rowOf(point);
    this.lastSeconds = Math.max(thought ? readingSeconds(thought) : 0, says ? this.level.speak(says) : 0);
    if (thought) this.think(thought);
    else this.thought.hide();
  }

  private excuse(at: Point): boolean {
    const { innocent = {} } = this.more;
    const things = Object.keys(innocent).flatMap(name => this.level.placeOf(name) ?? []);
    const meant = frontmost(
      things.filter(thing => isOn(thing, at)),
      at,
    );
    if (!meant) return false;
    this.level.showMiss(at);
    this.think(innocent[meant.name]!);
    return true;
  }

  private think(text: string): void {
    this.thought.say(text, readingSeconds(text));
  }

  isFound(id: number): boolean {
    return this.points.some(point => point.name === `${id}` && this.found.has(point));
  }

  left(): Rect[] {
    return this.points.filter(point => point.active && !this.found.has(point)).map(point => point.worldBox());
  }

  async close(beat: Beat): Promise<void> {
    const { isLast } = this.more;
    await beat.linger(isLast ? ENDS_AFTER : this.lastSeconds);
    if (!isLast) this.thought.hide();
    this.show(false);
  }
}

/** What is long or bent has children "also", which count as the point itself. One that is not shown waits for its time. */
const isAt = (point: Node, at: Point): boolean =>
  point.active &&
  (point.worldBox().contains(at) || point.children.some(part => part.name === 'also' && part.worldBox().contains(at)));

/** People are wider than their places: they swing bags, and hold out cups. */
function isOn(thing: Node, at: Point): boolean {
  const figures = thing.getComponentsInChildren(Skeleton).filter(({ node }) => node.isActive);
  return thing.worldBoxWithChildren().contains(at) || figures.some(figure => figure.isNear(at, HELD));
}

export const doubt = (doubts: DoubtTable, more?: More): Doubt => new Doubt(doubts, more);
