/** One place of a fault: a tap on it finds the fault. It never moves. */
import { G } from '#core';
import { register, type TouchEvent } from '#engine';
import type { LevelFaults } from '../level/level-faults.ts';
import type { SlotResult } from '../level/level-screen.ts';
import { levelDrag } from './level-drag.ts';

const FREE = 0;
const WAITING = 1;
const FOUND = 2;
const DONE = 3;

export class levelFault extends levelDrag {
  private _flag: number = FREE;

  /** 0 of no level yet, 1 waits for a tap, 2 found, 3 its slot is filled. */
  get flag(): number {
    return this._flag;
  }

  override bindLevel(level: LevelFaults): void {
    super.bindLevel(level);
    this._flag = WAITING;
  }

  /** Any finger may tap. */
  protected override isMeant(): boolean {
    return true;
  }

  protected override touchMove(event: TouchEvent): void {
    this.isStill(event);
  }

  protected override touchEnd(event: TouchEvent): void {
    if (this._press && this.faultClick()) event.stop();
    this._press = false;
    this.lower();
  }

  /** True when the tap counts. Refused, it goes on to the map, and the place can be tapped again. */
  faultClick(skipCheck = false): boolean {
    if (this._flag !== WAITING) return false;
    if (!skipCheck && !this._level.checkFaultClick(this.node.name)) return false;
    void G.audio.playEffect('correctClick', 'game');
    this._flag = FOUND;
    this._level.faultClick(this.node, slot => this.faultMoveEnd(slot));
    return true;
  }

  triggerFaultClick(skipCheck = false): void {
    this.faultClick(skipCheck);
  }

  faultMoveEnd(slot: SlotResult): void {
    this._flag = DONE;
    this._level.setBottomFaultNode(this.node.name, slot);
    this._level.faultMoveEnd(this.node.name);
  }
}
register({ levelFault });
