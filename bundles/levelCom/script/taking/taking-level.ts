/**
 * A level in which things leave the scene: a tap takes them, or opens what lies before them. The level tells
 * this in a table. What is drawn in front takes the tap; of several rows for one thing, the first that fits decides:
 *
 *     override takings: Taking[] = [
 *       { thing: 'pig', id: 2 },
 *       { thing: 'toilet', id: 1, when: () => !this.pig.active },
 *       { thing: 'straw', does: () => this.show(this.key) },
 *     ];
 *
 * Tools that are dragged have a table too; their `dragEndEvents` are "use". `work` shows them at it.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Animation, type Node, type Point, type Rect } from '#engine';
import { isCovered, type Script } from '#game';
import { NodeDragComNew } from '../drag/drag-and-return.ts';
import { type Drop, dropped, nodeOf } from '../drops.ts';
import { TouchComponent } from '../touch-component.ts';
import { Warnings } from '../warnings.ts';
import { FindListLevel } from './find-list-level.ts';

export interface Taking {
  /** Name of the node, which disappears. */
  thing: string;
  /** Name of the node that takes the tap, where that is not the thing itself. */
  at?: string;
  /** In the list. What only opens or starts something has none. */
  id?: number;
  when?: () => boolean;
  /** The thing stays where it is. */
  stays?: boolean;
  /** What somebody says at the first tap, where the thing is worth more in another way. Only a later one takes it. */
  warning?: SpokenLine;
  does?: () => void;
}

export abstract class TakingLevel extends FindListLevel {
  abstract takings: Taking[];
  drops: Drop[] = [];

  override init(): void {
    super.init();
    for (const { node } of this.node.getComponentsInChildren(TouchComponent)) {
      node.touchArea = place => node.localBox().contains(place) && !this.isBehindThings(node, node.toWorld(place));
    }
  }

  /** What is dragged or swiped there is not reached through a thing that can be taken. */
  private isBehindThings(tool: Node, point: Point): boolean {
    return isCovered(
      tool,
      this.openTakings.map(({ place }) => place),
      point,
    );
  }

  private get openTakings(): (Taking & { place: Node })[] {
    const open = this.takings.filter(taking => this.isOpen(taking));
    return open.map(taking => ({ ...taking, place: this.thing(taking.at ?? taking.thing) }));
  }

  /** Whoever stands before a thing and has something to say keeps the finger from it. */
  override checkBoxCollider(node: Node, point: Point): void {
    const open = this.openTakings;
    const meant = this.meantBy(point, [...open.map(({ place }) => place), ...this.answering]);
    const taking = open.find(({ place }) => place === meant);
    if (taking) this.take(taking);
    else super.checkBoxCollider(node, point);
  }

  /** The same without a tap: somebody was handed the thing, or it was turned. False when nothing comes of it now. */
  protected takeThing(name: string): boolean {
    const taking = this.takings.find(taking => taking.thing === name && this.isOpen(taking));
    if (taking) this.take(taking);
    return !!taking;
  }

  private isOpen({ thing, id = 0, when }: Taking): boolean {
    return this.thing(thing).isActive && !this.findIdMap[id] && (when?.() ?? true);
  }

  protected thing(name: string): Node {
    return nodeOf(this.node, name);
  }

  placeOf(name: string): Node {
    return this.thing(name);
  }

  private readonly warnings = new Warnings(this);

  /** The first time it says the warning instead. */
  protected isWarned(warning: SpokenLine): boolean {
    return this.warnings.isHeard(warning);
  }

  /** By speaker: how often each has answered. */
  private readonly answersGiven = new Map<string, number>();
  /** Who is still at it; whoever is asked meanwhile takes over. */
  private answeringWho = '';

  /** Whoever is touched again has something else to say, one line after the other. */
  protected answer(lines: readonly SpokenLine[]): void {
    const { speaker, who = speaker } = lines[0]!;
    if (this.answeringWho === who) return;
    const count = this.answersGiven.get(who) ?? 0;
    this.answersGiven.set(who, count + 1);
    this.answeringWho = who;
    const isDone = () => {
      if (this.answeringWho === who) this.answeringWho = '';
    };
    this.scheduleOnce(isDone, this.speak(lines[count % lines.length]!));
  }

  protected warningOf({ warning }: Taking): SpokenLine | undefined {
    return warning;
  }

  private take(taking: Taking): void {
    const { thing, id, stays, does } = taking;
    const warning = this.warningOf(taking);
    if (warning && !this.isWarned(warning)) return;
    const node = this.thing(thing);
    if (!stays) node.active = false;
    does?.();
    if (id) this.find(id, node);
  }

  protected override keepFree(): Rect[] {
    const things = this.takings.filter(({ id, when }) => id && (when?.() ?? true)).map(({ thing, at = thing }) => at);
    const left = [...things, ...this.drops.map(({ prop }) => prop)].map(name => this.thing(name));
    return [...super.keepFree(), ...left.filter(({ isActive }) => isActive).map(thing => thing.worldBox())];
  }

  /** A tool was let go. One that was only tapped can be taken, or has an answer among the `reactions`. */
  use(tool: Node): void {
    const drag = tool.getComponent(NodeDragComNew);
    if (drag?.wasShutOut) return;
    if (drag?.isWhereItWas && (this.takeThing(tool.name) || this.comment(tool))) return;
    if (!dropped(this.drops, tool, this)) this.showMiss(tool.worldPosition());
  }

  private comment({ name }: Node): boolean {
    const line = this.reactions[name];
    if (line) this.speak(line);
    return !!line;
  }

  /** The tool plays a clip over the place; then it is back where it hangs, and the rest follows. */
  protected work(tool: Node, place: Node, rest: Script, clip = 'work'): void {
    const drag = tool.getComponent(NodeDragComNew)!;
    drag.isTrigger = true;
    tool.position = tool.parent!.toLocal(place.worldPosition());
    this.beat(async beat => {
      await beat.play(tool.getComponent(Animation)!, clip);
      drag.reset();
      await rest(beat);
    });
  }
}
