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
import { Node, type Point, ref } from '#engine';
import { levelBase } from '#game';
import { LiftedDrag } from '../drag/lifted-drag.ts';
import { NodeDragComNew1 } from '../drag/tray-drag.ts';
import { type Drop, dropped, type Rule, tapped } from '../story/drops.ts';
import { MoodMeter } from './mood-meter.ts';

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
    this.initMap(this.node_fault_bg);
  }

  // ---- what the player does

  /** A prop was let go. One out of the tray is back there at once when it is of use, or else glides back. */
  dragPropEnd(prop: Node): void {
    const drag = prop.getComponent(LiftedDrag)!;
    if (drag.isWhereItWas) return;
    if (!dropped(this.drops, prop, this.node)) this.refuse(prop);
    else if (drag instanceof NodeDragComNew1) drag.isTrigger = true;
  }

  private refuse(prop: Node): void {
    const place = prop.worldPosition();
    if (!this.node_fault_bg.parent!.worldBox().contains(place)) return;
    this.showMiss(place);
    const answer = this.misfits[prop.name];
    if (answer) this.speak(answer);
  }

  override errClick(point: Point): void {
    if (!tapped(this.taps, point, this.node) && !this.react(point)) super.errClick(point);
  }

  // ---- what comes of it

  addMoodNum(points: number): void {
    this.mood.add(points);
    this.moneyTip(`${points > 0 ? '+' : ''}${points}`, this.mood.node);
  }

  /** The tray has that prop now, or has it no longer; the others move up. */
  offer(prop: string, isThere = true): void {
    this.tray.child(prop)!.active = isThere;
  }
}
