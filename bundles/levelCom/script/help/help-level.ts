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
 * Things that lie in the scene are dragged like those of the tray when they hold a `<Draggable />`.
 */
import { Node, type Rect, ref } from '#engine';
import type { Beat } from '#game';
import { ToldLevel } from '../told/told-level.ts';
import { risingFrom } from './gain.ts';
import { intoTray } from './into-tray.ts';
import { MoodMeter } from './mood-meter.ts';
import { showHow } from './show-how.ts';

export abstract class HelpLevel extends ToldLevel {
  /** Its children are the slots, named like their props. */
  tray = ref(Node);
  mood = ref(MoodMeter);

  // ---- what comes of it

  addMoodNum(points: number): void {
    this.mood.add(points);
  }

  /** What was in the tray becomes another prop: it flies to its slot from that place in the scene. */
  async exchange(beat: Beat, old: string, prop: string, from: Node): Promise<void> {
    this.tray.child(old)!.active = false;
    await intoTray(beat, this.tray.child(prop)!, from);
  }

  /** Nobody talks over what has just been won. */
  protected override keepFree(): Rect[] {
    return [...super.keepFree(), ...risingFrom(this.mood.gain)];
  }

  // ---- for those who are new here

  showHow(prop: string, place: Node): void {
    showHow(this, this.tray.child(prop)!.child(prop)!, place);
  }
}
