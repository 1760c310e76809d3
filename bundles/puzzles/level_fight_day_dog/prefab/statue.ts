/** A stone dog beside the way. It has something to say to everybody who comes back. */
import { Component, register } from '#engine';
import { GameUtil, TextLabel } from '#kit';
import type { level_fight_day_dog } from './level_fight_day_dog.ts';

const SECONDS_A_SIGN = 0.15;
/** The bubble over the statue, and how far it may slide to be read by a dog that has flown on. */
const BUBBLE = { x: 10, furthest: 460, margin: 12 };

const teasing = [
  () => '哎哟哟，你怎么又回来了',
  () => '你是想我了吗，老回来看我',
  () => '我都睡一觉了，怎么你还一直在原地没动过',
  (times: number) => `这是你第${times}次回到这了`,
];

export class fight_day_dxg extends Component {
  private _isCollider = false;
  private _colliderCout = 0;
  /** Somebody has come by; he is told so as soon as he stands there and can read it. */
  private owesWord = false;
  private _level!: level_fight_day_dog;

  init(level: level_fight_day_dog): void {
    this._level = level;
  }

  reset(): void {
    this._isCollider = false;
    this._colliderCout = 0;
    this.owesWord = false;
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
    const x = Math.min(Math.max(BUBBLE.x, least), most);
    bubble.x = Math.abs(x) < BUBBLE.furthest ? x : BUBBLE.x;
    // Words without anybody who says them are a riddle.
    if (!this.isInSight) bubble.active = false;
  }

  private get isInSight(): boolean {
    const { left, right } = this._level.sight;
    return left < this.node.x && this.node.x < right;
  }

  checkCollider(): void {
    this.keepInSight();
    const overlaps = this.node.worldBox().intersects(this._level.dogBox);
    const begins = overlaps && !this._isCollider;
    this._isCollider = overlaps;
    if (begins && !(this._colliderCout && this._level.dogSpeed >= 0)) this.owesWord = true;
    if (!this.owesWord || !this._level.isDogStanding || !this.isInSight) return;
    this.owesWord = false;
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
