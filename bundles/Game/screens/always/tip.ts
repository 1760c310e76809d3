/** Short messages, rising prices and flying rewards, over all but the loading cover. It is always open. */
import { G, UIView, viewType } from '#core';
import { Label, type Node, type Point, register, stopTweens, tween } from '#engine';
import type { ToastScreen } from '#game';
import { GameLogic } from '#services';
import { NodePool } from './node-pool.ts';

/** Where a message starts, how far it rises, and how much higher it makes room for the next. */
const START = 332;
const RISE = 100;
const ROW = 82;
const RISE_SECONDS = 0.5;
/** Tag of that movement. */
const RISING = 1;

const READING_SECONDS = 1;
const SECONDS_PER_LETTER = 0.04;
const FADE_SECONDS = 0.2;
/** Between a text and the edge of the screen. */
const EDGE = 16;
/** An amount is read at a glance, words are not. */
const WORDS = /\p{L}{3}/u;

const FLIGHT_SECONDS = 0.4;
const FLIGHT_GAP = 0.05;

const isCovered = (): boolean => !!G.viewMsg.getViewIsShowById('loading') || GameLogic.isInterrupted;

export class tip extends UIView implements ToastScreen {
  override viewType = viewType.tip;

  node_tip!: Node;
  node_money_tip!: Node;
  node_vit_tip!: Node;
  node_tip_tip!: Node;

  private pools!: Record<'msg' | 'money' | 'vit' | 'tip', NodePool>;
  /** Messages on the screen, the latest first. */
  private readonly messages: Node[] = [];

  override initOne(): void {
    // Popups that hold the game still have something to say as well.
    this.node.ignoresPause = true;
    this.pools = {
      msg: new NodePool(this.node_tip),
      money: new NodePool(this.node_money_tip),
      vit: new NodePool(this.node_vit_tip),
      tip: new NodePool(this.node_tip_tip),
    };
  }

  /** With a delay it has time, and waits until it can be read. */
  async showTip(message: string | number, delay = 0): Promise<void> {
    if (!message) return;
    if (delay) await this.sleep(delay);
    while (delay && isCovered()) await this.sleep();
    const text = String(message);
    const node = this.pools.msg.take(this.node, { x: 0, y: START });
    this.setLab(node, text);
    this.messages.unshift(node);
    this.raiseMessages();
    node.opacity = 255;
    await tween(node)
      .delay(READING_SECONDS + text.length * SECONDS_PER_LETTER)
      .to(FADE_SECONDS, { opacity: 0 })
      .run();
    this.messages.splice(this.messages.indexOf(node), 1);
    this.pools.msg.giveBack(node);
  }

  /** Each is lifted out of the way of those that came after it. */
  private raiseMessages(): void {
    for (const [later, node] of this.messages.entries()) {
      stopTweens(node, RISING);
      tween(node)
        .tag(RISING)
        .to(RISE_SECONDS, { y: START + RISE + later * ROW }, { easing: 'quadOut' })
        .start();
    }
  }

  async showMoneyTip(text: string | number, place: Point): Promise<void> {
    const node = this.pools.money.take(this.node, this.node.toLocal(place));
    this.setLab(node, text);
    this.keepInside(node, String(text));
    const stays = WORDS.test(String(text)) ? READING_SECONDS : 0;
    await tween(node).by(RISE_SECONDS, { y: RISE }).delay(stays).run();
    this.pools.money.giveBack(node);
  }

  /** Words over something at the edge are not cut off. */
  private keepInside(node: Node, text: string): void {
    const room = (this.node.width - text.length * node.child('label')!.getComponent(Label)!.size) / 2 - EDGE;
    if (room > 0) node.x = Math.min(room, Math.max(-room, node.x));
  }

  /** Rewards fly on. */
  clearWords(): void {
    const words = [this.node_tip.name, this.node_money_tip.name];
    for (const node of [...this.node.children]) if (words.includes(node.name)) stopTweens(node);
  }

  showVitTip(start: Point, target: Point, count: number): void {
    this.fly(this.pools.vit, start, target, count);
  }

  showTipTip(start: Point, target: Point, count: number): void {
    this.fly(this.pools.tip, start, target, count);
  }

  private fly(pool: NodePool, start: Point, target: Point, count: number): void {
    const end = this.node.toLocal(target);
    for (let turn = 0; turn < count; turn++) {
      this.scheduleOnce(async () => {
        const node = pool.take(this.node, start);
        await tween(node).to(FLIGHT_SECONDS, end, { easing: 'sineIn' }).run();
        pool.giveBack(node);
      }, FLIGHT_GAP * turn);
    }
  }

  setLab(node: Node, text: string | number): void {
    node.getComponentInChildren(Label)!.text = String(text);
    node.active = true;
  }
}
register({ tip });
