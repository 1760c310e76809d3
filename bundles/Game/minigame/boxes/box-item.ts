/** A box that leaves in one direction only, and only when nothing stands in its way. */
import { log } from '#core';
import { Component, Rect, register, type TouchEvent, tween } from '#engine';
import { giveWay, settle } from '#game';
import { pageOf } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { letFingerHold } from '../shared/let-finger-hold.ts';
import { type Direction, swipeDirection, ways } from '../shared/swipe-direction.ts';
import type { MoveBoxGame } from './move-box-game.ts';

/** A swipe goes at least so far, sideways as well as up or down. */
const LEAST = 3;
/** How far ahead the way has to be free, and how far the box slides until it is gone. */
const SIGHT = 500;
const WAY = 300;
const LEAVING_SECONDS = 1;

export class BoxItem extends Component {
  direction: Direction = 'left';

  private isMove = false;

  override onLoad(): void {
    letFingerHold(this);
  }

  private get game(): MoveBoxGame {
    return pageOf(this.node) as MoveBoxGame;
  }

  letGo({ location, startLocation, isShutOut }: TouchEvent): void {
    if (isShutOut) return;
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y];
    const direction = swipeDirection(dx, dy);
    if (Math.abs(dx) < LEAST && Math.abs(dy) < LEAST) return this.refuse('up', '别戳它，用手滑！');
    if (Math.abs(dx) < LEAST || Math.abs(dy) < LEAST) return this.refuse(direction, '太直啦，斜一点滑！');
    log(direction);
    if (direction === this.direction) this.enableMove();
    else this.refuse(direction, '看箭头，不是那边！');
  }

  enableMove(): void {
    const { blocker } = this;
    if (!blocker) return void this.leave();
    log('检测到有物体存在');
    this.refuse(this.direction, '前面还有猫挡着呢！');
    void giveWay(blocker.node);
  }

  /** The nearest in the way. Whoever is on the way out already makes room. */
  private get blocker(): BoxItem | undefined {
    const { x, y } = this.node.worldPosition();
    const way = ways[this.direction];
    const [endX, endY] = [x + way.x * SIGHT, y + way.y * SIGHT];
    const ray = new Rect(Math.min(x, endX), Math.min(y, endY), Math.abs(endX - x), Math.abs(endY - y));
    const distance = ({ node }: BoxItem) => Math.hypot(node.x - this.node.x, node.y - this.node.y);
    return this.node
      .parent!.children.map(node => node.getComponent(BoxItem)!)
      .filter(other => other !== this && !other.isMove && other.node.worldBox().intersects(ray))
      .sort((one, other) => distance(one) - distance(other))[0];
  }

  private refuse(direction: Direction, reason: string): void {
    hear('thud');
    void giveWay(this.node, ways[direction]);
    this.game.say(reason);
  }

  private async leave(): Promise<void> {
    this.isMove = true;
    hear('meow');
    const { node, game } = this;
    game.hand.active = false;
    game.say('猫走，快递留下！');
    node.events.targetOff(this);
    settle(node);
    const way = ways[this.direction];
    const there = { x: node.x + way.x * WAY, y: node.y + way.y * WAY, opacity: 0 };
    if (!(await tween(node).to(LEAVING_SECONDS, there, { easing: 'fade' }).run())) return;
    node.destroy();
    game.events.emit('box_move_end');
  }
}
register({ BoxItem });
