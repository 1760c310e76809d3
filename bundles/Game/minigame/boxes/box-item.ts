/** A box that leaves in one direction only, and only when nothing stands in its way. */
import { log } from '#core';
import { Component, Rect, register, type TouchEvent, tween } from '#engine';
import { giveWay, settle } from '#game';
import { pageOf } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { letFingerHold } from '../shared/let-finger-hold.ts';
import { type Direction, swipeDirection, ways } from '../shared/swipe-direction.ts';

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

  letGo({ location, startLocation, isShutOut }: TouchEvent): void {
    if (isShutOut) return;
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y];
    if (Math.abs(dx) < LEAST || Math.abs(dy) < LEAST) return void giveWay(this.node);
    const direction = swipeDirection(dx, dy);
    log(direction);
    if (direction === this.direction) this.enableMove();
    else this.refuse(direction);
  }

  enableMove(): void {
    if (!this.isBlocked) return void this.leave();
    log('检测到有物体存在');
    this.refuse(this.direction);
  }

  /** Whoever is on the way out already makes room. */
  private get isBlocked(): boolean {
    const { x, y } = this.node.worldPosition();
    const way = ways[this.direction];
    const [endX, endY] = [x + way.x * SIGHT, y + way.y * SIGHT];
    const ray = new Rect(Math.min(x, endX), Math.min(y, endY), Math.abs(endX - x), Math.abs(endY - y));
    const others = this.node.parent!.children.map(node => node.getComponent(BoxItem)!);
    return others.some(other => other !== this && !other.isMove && other.node.worldBox().intersects(ray));
  }

  private refuse(direction: Direction): void {
    hear('thud');
    void giveWay(this.node, ways[direction]);
  }

  private async leave(): Promise<void> {
    this.isMove = true;
    hear('meow');
    const { node } = this;
    node.events.targetOff(this);
    settle(node);
    const { events } = pageOf(node);
    const way = ways[this.direction];
    const there = { x: node.x + way.x * WAY, y: node.y + way.y * WAY, opacity: 0 };
    if (!(await tween(node).to(LEAVING_SECONDS, there, { easing: 'fade' }).run())) return;
    node.destroy();
    events.emit('box_move_end');
  }
}
register({ BoxItem });
