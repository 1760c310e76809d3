/**
 * Somebody is in trouble, and a tray is full of things that may help or make it worse. What can be done is a table of
 * `drops` and one of `taps`; whatever stands in neither is answered by itself:
 *
 *     override drops: Drop[] = [
 *       { prop: 'coat', on: 'girl', once: true, does: () => this.dress() },
 *       { prop: 'hammer', on: 'heater', when: () => !this.isWarm, does: () => this.repair() },
 *     ];
 *     override taps: Rule[] = [{ on: 'window', does: () => this.openWindow() }];
 *     override misfits = { hammer: lines.ouch };
 *
 * Things that lie in the scene are dragged like those of the tray: their `dragEndEvents` are "dragPropEnd" as well.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Node, type Point, type Rect, ref } from '#engine';
import { type Beat, levelBase } from '#game';
import { LiftedDrag } from '../drag/lifted-drag.ts';
import { NodeDragComNew1 } from '../drag/tray-drag.ts';
import { type Drop, dropped, nodeOf, placeIn, type Rule, tapped } from '../drops.ts';
import { GameUtil } from '../game-util/index.ts';
import { MoodMeter } from './mood-meter.ts';
import { showHow } from './show-how.ts';

export abstract class HelpLevel extends levelBase {
  abstract drops: Drop[];
  taps: Rule[] = [];
  /** What is said when the prop of that name is let go where it is no use. */
  misfits: Record<string, SpokenLine> = {};

  /** Its children are the slots, named like their props. */
  tray = ref(Node);
  mood = ref(MoodMeter);

  node_fault_bg!: Node;

  override initOne(): void {
    super.initOne();
    for (const drag of this.node.getComponentsInChildren(LiftedDrag)) drag.init();
  }

  override init(): void {
    super.init();
    this.initMap(this.node_fault_bg, true);
  }

  placeOf(name: string): Node {
    return nodeOf(this.node, name);
  }

  // ---- what the player does

  /** A prop was let go. One out of the tray is back there at once when it is of use, or else glides back. */
  dragPropEnd(prop: Node): void {
    const drag = prop.getComponent(LiftedDrag)!;
    if (drag.isWhereItWas) return;
    if (!dropped(this.drops, prop, this)) this.refuse(prop);
    else if (drag instanceof NodeDragComNew1) drag.isTrigger = true;
  }

  private refuse(prop: Node): void {
    const place = placeIn(this.node_fault_bg.parent!, prop);
    if (!place) return;
    this.showMiss(place);
    const answer = this.misfits[prop.name];
    if (answer) this.speak(answer);
  }

  override errClick(point: Point): void {
    if (!tapped(this.taps, point, this) && !this.react(point)) super.errClick(point);
  }

  /** What the player may touch next is not covered by words. */
  protected override keepFree(): Rect[] {
    const places = this.taps.filter(({ when }) => when?.() !== false).flatMap(({ on }) => on);
    const seen = places.map(name => this.node.find(name)!).filter(({ isActive }) => isActive);
    return [...super.keepFree(), ...seen.map(place => place.worldBox())];
  }

  // ---- what comes of it

  addMoodNum(points: number): void {
    this.mood.add(points);
  }

  /** What was in the tray becomes another prop: it flies to its slot from that place in the scene. */
  async exchange(beat: Beat, old: string, prop: string, from: Node): Promise<void> {
    const slot = this.tray.child(prop)!;
    const drag = slot.getComponentInChildren(LiftedDrag)!;
    this.tray.child(old)!.active = false;
    slot.active = true;
    drag.node.setParent(drag.dragParent);
    GameUtil.nodeToNodePos(drag.node, from);
    // Until the slots have moved up.
    await beat.wait(0.1);
    await beat.move(drag.node, 0.5, GameUtil.node2NodePos(drag.node, slot), { easing: 'sineInOut' });
    drag.reset();
  }

  // ---- for those who are new here

  showHow(prop: string, place: Node): void {
    showHow(this, this.tray.child(prop)!.child(prop)!, place);
  }
}
