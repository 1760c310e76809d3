/** Coins that burst out of a place and fly to another. */

import { node2NodePos } from '#core/fun/places';
import { Component, cloneNode, Node, ref, register, tween } from '#engine';
import { IntRange } from '../game-util/numbers.ts';
import { getCirclePoint } from '../game-util/shapes.ts';

const BURST_SECONDS = 0.15;
const PAUSE_SECONDS = 0.15;

export class FlyCoinCom extends Component {
  /** Holds the coins; its anchor is where they come from. */
  centerNode = ref(Node);
  targetNode = ref(Node);
  /** The coin, which is copied. */
  coinNode = ref(Node);

  playFlyCoinAnim(radius: number, count: number, flyTime: number): void {
    for (let index = 0; index < count; index++) this.flyOne(radius, flyTime);
  }

  private flyOne(radius: number, flyTime: number): void {
    const coin = this.centerNode.addChild(cloneNode(this.coinNode));
    coin.setPosition(0, 0);
    coin.active = true;
    tween(coin)
      .to(BURST_SECONDS, getCirclePoint(radius, IntRange(0, 360)))
      .delay(PAUSE_SECONDS)
      .to(flyTime, node2NodePos(coin, this.targetNode))
      .call(() => coin.destroy())
      .start();
  }
}
register({ FlyCoinCom });
