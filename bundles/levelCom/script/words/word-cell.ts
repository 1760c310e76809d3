/** A cell of a word grid: idle, or coloured while it belongs to a swipe or to a found answer. */
import { Component, Label, type Node, type Point, register, tween } from '#engine';
import { wenvoCfg } from './grids.ts';

const idle = { colour: '#000000', opacity: 26 };

export class jw_WorldTag1 extends Component {
  /** What the cell says. */
  world = '';

  /** In the swipe, or in a found answer: it cannot be selected. */
  isCheckComplete = false;

  private get mj(): Node {
    return this.node.child('mj')!;
  }

  private get kuang(): Node {
    return this.node.child('kuang')!;
  }

  init(text: string): void {
    this.world = text;
    this.node.child('desc')!.getComponent(Label)!.text = text;
    this.reset();
  }

  isUnder(point: Point): boolean {
    return this.mj.worldBox().contains(point);
  }

  /** It gives way under the finger. */
  dip(): void {
    tween(this.node).set({ scale: 0.86 }).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
  }

  setColorImage(fill: string): void {
    if (this.isCheckComplete) return;
    this.isCheckComplete = true;
    this.mj.color = fill;
    this.mj.opacity = 255;
    this.kuang.color = wenvoCfg.colorData1[wenvoCfg.colorData.indexOf(fill)]!;
    this.kuang.active = true;
  }

  reset(): void {
    this.isCheckComplete = false;
    this.playErroAnim();
  }

  /** Looks idle again. */
  playErroAnim(): void {
    this.mj.color = idle.colour;
    this.mj.opacity = idle.opacity;
    this.kuang.active = false;
  }
}
register({ jw_WorldTag1 });
