/** What the level screen and the input components call on a level. Each can be overridden; all have a use as they are. */
import { Event_key, G } from '#core';
import { isTap, type Node, type Point, type TouchEvent } from '#engine';
import type { levelDrag } from '../input/level-drag.ts';
import { levelMap } from '../input/level-map.ts';
import type { levelPzlDrag } from '../input/level-pzl-drag.ts';
import type { Script } from './beat.ts';
import { LevelActing } from './level-acting.ts';
import { levelScreen } from './level-screen.ts';

export abstract class LevelHooks extends LevelActing {
  /** The picture that can be moved and zoomed; set by `initMap`. */
  mapNode: Node | null = null;
  /** A tap on it that finds nothing sounds wrong; set by `initMap` too. */
  protected playsError = false;

  // ---- life

  /** No touch reaches a new level for so long: by then, whoever has hammered on "next level" has stopped. */
  readonly settlingSeconds: number = 0.8;

  /** Once, before `init`. An own version that does not call this one leaves the level without music. */
  override initOne(): void {
    this.playBGM();
  }

  /** The last scene is seen whole. */
  override ending(script: Script): void {
    const map = this.mapNode?.getComponent(levelMap);
    map?.banScale(true);
    map?.resetScale();
    super.ending(script);
  }

  /** The level's node was taken off the screen. */
  override onHide(): void {
    this.cancelBeats();
    this.unscheduleAll();
    this.silenceForGood();
  }

  /** The player has left for another app, and come back. */
  event_on_hide(): void {}
  event_on_show(): void {}

  override onEnable(): void {
    G.event.on(Event_key.event_on_hide, this.event_on_hide, this);
    G.event.on(Event_key.event_on_show, this.event_on_show, this);
  }

  override onDisable(): void {
    super.onDisable();
    G.event.off(Event_key.event_on_hide, this.event_on_hide, this);
    G.event.off(Event_key.event_on_show, this.event_on_show, this);
  }

  // ---- taps and drags; points are world points

  /** A tap on a node with `initClick`. What it answers is not read. */
  normalClick(_node: Node, _point: Point): boolean | void {}

  private hasSlipped = false;

  /** A thumb that slips as it taps may find something, but is not wrong. */
  tapPicture(event: TouchEvent): void {
    this.hasSlipped = !isTap(event);
    this.errClick(event.startLocation);
    this.hasSlipped = false;
  }

  /** A tap on the bare map: a miss, which costs time. */
  errClick(point: Point): void {
    if (this.tapWords(point) || this.isStillHasty(point)) return;
    if (this.hasSlipped) return this.showMiss(point);
    if (this.playsError) this.soundWrong();
    levelScreen().subTime(point);
  }

  /** A drag that began on the bare map, and nothing has followed it. */
  dragInVain(_point: Point): void {}

  dragStart(_node: Node): void {}

  /** How the node may follow the finger: see `MoveCode`. */
  dragMove(_name: string, _point: Point): number {
    return 1;
  }

  /** True sends the node back to where it came from; false leaves it where it was dropped. */
  dragResetPos(_drag: levelDrag): boolean {
    return true;
  }

  dragPzlStart(_button: levelPzlDrag): void {}
  dragPzlMove(_button: levelPzlDrag): void {}
  dragPzlEnd(_button: levelPzlDrag): void {}
  dragPzlClick(_button: levelPzlDrag): void {}
  dragPzlDbcllick(_button: levelPzlDrag): void {}

  // ---- hints

  /** A hand of its own shows what to do: the one at the hint button waits. */
  isShowingHow = false;

  /** What the player looks at from near, or did last. */
  closeUp: Node | null = null;

  /** What comes next can wait until that is put away. */
  get isReading(): boolean {
    return !!this.closeUp?.isActive;
  }

  /** What was found needs no hint any more. */
  isFound(_id: number): boolean {
    return false;
  }

  /** In words, where the answer is given step by step. */
  nextAnswer(): string {
    return '';
  }

  /** All that is left to touch when there is nothing more to hint at. */
  lastStep(): Node | null {
    return null;
  }

  // ---- the clock

  /** It ends only when the time is up: the clock runs on after a win that is kept. */
  readonly endsWithTime: boolean = false;

  /** Every frame while it runs, with the seconds left. */
  timeUpDate(_seconds: number): void {}

  /** The time is up. True offers the player more of it; false leaves the end to the level. */
  timeOver(): boolean {
    return true;
  }

  passTimeEnvet(): void {}
  recoverTimeEvent(): void {}

  // ---- buttons of the level screen

  playMapScaleAnim(big: boolean): void {
    this.mapNode?.getComponent(levelMap)?.playScaleAnim(big);
  }

  /** What is still on its way arrives first: undo, reset and one more tube wait for that. */
  async comeToRest(): Promise<void> {}

  clickReset(): void {}

  /** Undo; false when there is nothing to take back. */
  clickRecall(): boolean {
    return true;
  }

  /** One more tube; false when there is no place for it now. */
  clickAdd(): boolean {
    return false;
  }

  /** False when each difference that is left is marked already. */
  hasDiffTip(): boolean {
    return false;
  }

  /** Marks one more difference; true when all are marked. */
  showDiffTip(): boolean {
    return false;
  }
}
