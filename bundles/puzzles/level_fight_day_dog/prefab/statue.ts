/** A stone dog beside the way. It has something to say to everybody who comes back. */
import { Component, register } from '#engine';
import { GameUtil, TextLabel } from '#kit';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

const SECONDS_A_SIGN = 0.15;
/** The bubble over the statue. It slides as far as it must to be read. */
const BUBBLE = { x: 10, margin: 12 };

const teasing = [
  () => '哎哟哟，你怎么又回来了',
  () => '你是想我了吗，老回来看我',
  () => '我都睡一觉了，怎么你还一直在原地没动过',
  (times: number) => `这是你第${times}次回到这了`,
];

export class fight_day_dxg extends Component {
  private _isCollider = false;
  private _colliderCout = 0;
  private _level!: level_fight_day_dog;

  init(level: level_fight_day_dog): void {
    this._level = level;
  }

  reset(): void {
    this._isCollider = false;
    this._colliderCout = 0;
    this.bubble.active = false;
  }

  private get bubble() {
    return this.node.child('bubble')!;
  }

  private keepInSight(): void {
    const { bubble } = this;
    const { left, right } = this._level.sight;
    const before = bubble.width * bubble.anchorX;
    const least = left + BUBBLE.margin + before - this.node.x;
    const most = right - BUBBLE.margin - (bubble.width - before) - this.node.x;
    // Words without anybody who says them are a riddle: they leave with the statue.
    const isInSight = left < this.node.x && this.node.x < right;
    bubble.x = isInSight ? Math.min(Math.max(BUBBLE.x, least), most) : BUBBLE.x;
  }

  checkCollider(): void {
    this.keepInSight();
    const wasThere = this._isCollider;
    this._isCollider = this.node.worldBox().intersects(this._level.dogBox);
    if (wasThere || !this._isCollider) return;
    // After the first time it speaks to those who come back.
    if (this._colliderCout && this._level.dogSpeed >= 0) return;
    this._colliderCout++;
    this.showTalkMsg();
  }

  showTalkMsg(): void {
    this.bubble.active = true;
    const typewriter = this.bubble.child('lab_dx_msg')!.getComponent(TextLabel)!;
    typewriter.clear();
    typewriter.reset();
    typewriter.setText(this.words(), SECONDS_A_SIGN);
  }

  private words(): string {
    if (this._colliderCout === 1) return '前方一百米就会有骨头了汪~';
    if (this._colliderCout === 2) return '如果我没记错这是你第二次回到这了';
    const choice = Math.floor(GameUtil.IntRange(100, 499) / 100) - 1;
    return teasing[choice]!(this._colliderCout);
  }
}
register({ fight_day_dxg });
