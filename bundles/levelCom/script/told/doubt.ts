/**
 * The player taps what is doubtful about the picture, and something is thought of it:
 *
 *     await story.turn(doubt(['他为什么一直看表？', '这杯茶没有人动过']));
 *
 * The scene has a `<Spot>` in its `<Doubts>` for each of them, counted from 0.
 */
import { Label, type Node, type Point, type Rect, Skeleton } from '#engine';
import { type Beat, circle, type Turn } from '#game';
import { nodeOf } from '../drops.ts';
import { Caption } from '../story/caption.ts';
import { readingSeconds } from './reading.ts';
import type { ToldLevel } from './told-level.ts';

/** So far from a joint may be what it holds. */
const HELD = 70;

interface More {
  /** What is thought of people and things that only look so, by the names of their nodes: suspecting them costs nothing. */
  innocent?: Readonly<Record<string, string>>;
  onFind?: (id: number) => void;
  /** Stands before the count. */
  caption?: string;
  sound?: string;
  hint?: number;
}

export class Doubt implements Turn<void, ToldLevel> {
  readonly hint?: number;
  private readonly found = new Set<Node>();
  private last = '';
  private level!: ToldLevel;
  private done!: (answer: void) => void;

  constructor(
    private readonly remarks: readonly string[],
    private readonly more: More = {},
  ) {
    this.hint = more.hint;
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
    this.counter.text = `${this.more.caption ?? '可疑点：'}${this.found.size}/${this.remarks.length}`;
  }

  tap(at: Point): boolean {
    const there = this.points.filter(point => isAt(point, at));
    // Where two overlap, the one that is still missing is meant.
    const point = there.find(point => !this.found.has(point)) ?? there[0];
    if (point) this.touch(point);
    return !!point || this.excuse(at);
  }

  private touch(point: Node): void {
    const remark = this.remarks[Number(point.name)]!;
    this.think(remark);
    if (this.found.has(point)) return;
    this.found.add(point);
    this.last = remark;
    circle(point);
    this.level.showHit(point.worldPosition());
    void this.level.playEffect(this.more.sound ?? 'quan');
    this.showCount();
    this.more.onFind?.(Number(point.name));
    if (this.found.size === this.remarks.length) this.done();
  }

  private excuse(at: Point): boolean {
    const { innocent = {} } = this.more;
    const there = Object.keys(innocent).find(name => isOn(this.level.placeOf(name), at));
    if (!there) return false;
    this.level.showMiss(at);
    this.think(innocent[there]!);
    return true;
  }

  private think(text: string): void {
    this.thought.say(text, readingSeconds(text));
  }

  isFound(id: number): boolean {
    return this.points.some(point => point.name === `${id}` && this.found.has(point));
  }

  left(): Rect[] {
    return this.points.filter(point => !this.found.has(point)).map(point => point.worldBox());
  }

  async close(beat: Beat): Promise<void> {
    await beat.linger(readingSeconds(this.last));
    this.thought.hide();
    this.show(false);
  }
}

/** What is long or bent has children "also", which count as the point itself. */
const isAt = (point: Node, at: Point): boolean =>
  point.worldBox().contains(at) || point.children.some(part => part.name === 'also' && part.worldBox().contains(at));

/** People are wider than their places: they swing bags, and hold out cups. */
function isOn(thing: Node | null, at: Point): boolean {
  const figures = thing?.getComponentsInChildren(Skeleton).filter(({ node }) => node.isActive) ?? [];
  return !!thing?.worldBoxWithChildren().contains(at) || figures.some(figure => figure.isNear(at, HELD));
}

export const doubt = (remarks: readonly string[], more?: More): Doubt => new Doubt(remarks, more);
