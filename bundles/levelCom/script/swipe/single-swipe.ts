/** A swipe that works a single time; a level adds it to a node and says by `setMoveData` what it waits for. */
import { register, type TouchEvent } from '#engine';
import { log } from '#engine/log';
import { giveWay } from '#game/input/give-way';
import { TouchListener } from '../touch-component.ts';
import { along, DirectionType, wayOf } from './directions.ts';

export const SlipDirection = { 上: 0, 下: 1, 左: 2, 右: 3 } as const;
export type SlipDirection = (typeof SlipDirection)[keyof typeof SlipDirection];

const ways = [DirectionType.Up, DirectionType.Down, DirectionType.Left, DirectionType.Right] as const;

export interface MoveData {
  slipDirection: SlipDirection;
  moveNeedDis?: number;
  callSuccess: (() => void) | null;
}

export class jw_touchMove extends TouchListener {
  slipDirection: SlipDirection = SlipDirection.上;
  /** The finger has to go further than this. */
  moveNeedDis = 25;
  callSuccess: (() => void) | null = null;

  private moveDis = 0;
  private isFnish = false;

  override onLoad(): void {
    this.listen();
  }

  setMoveData({ slipDirection, moveNeedDis = this.moveNeedDis, callSuccess }: MoveData): void {
    this.slipDirection = slipDirection;
    this.moveNeedDis = moveNeedDis;
    this.callSuccess = callSuccess;
  }

  protected override myToucheStart(): void {
    this.moveDis = 0;
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (this.isFnish) return;
    this.moveDis += along(ways[this.slipDirection], event.delta);
    if (this.moveDis <= this.moveNeedDis) return;
    log('滑动操作', this.slipDirection);
    this.isFnish = true;
    this.callSuccess?.();
  }

  protected myTouchEnd(): void {
    if (this.isFnish) this.stopListening();
    else void giveWay(this.node, wayOf[ways[this.slipDirection]]);
  }
}
register({ jw_touchMove });
