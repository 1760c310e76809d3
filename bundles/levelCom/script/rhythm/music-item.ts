/** A note on its way to the hit line, which lies at 0. */
import { Component, Label, Node, ref, refs, register, stopTweens, tween } from '#engine';
import type { RhythmLevel } from './rhythm-level.ts';

/** Who plays by himself hits it here. */
const AUTO_HIT = 25;
const MISSED = -40;
const GONE = -100;

export class MusicItem extends Component {
  /** The number of its kind, which is that of its button. */
  lb = ref(Label);
  /** A picture for each kind. */
  typeNode = refs(Node);

  isMove = false;
  speed = 100;
  type = 0;
  /** It was hit or missed. */
  isCheck = false;
  isZiDong = false;
  levelPan!: RhythmLevel;

  init(speed: number, kind: number, level: RhythmLevel): void {
    Object.assign(this, { speed, type: kind, levelPan: level, isMove: false, isCheck: false, isZiDong: false });
    this.node.active = true;
    this.node.angle = 0;
    this.lb.text = String(kind);
    this.showKind(kind);
  }

  protected showKind(kind: number): void {
    for (const [index, picture] of this.typeNode.entries()) picture.active = index === kind - 1;
  }

  shakeHead(): void {
    stopTweens(this.node);
    tween(this.node).to(0.05, { angle: 20 }).to(0.08, { angle: -20 }).to(0.08, { angle: 0 }).start();
  }

  setMove(on: boolean): void {
    this.isMove = on;
  }
  setCheck(on: boolean): void {
    this.isCheck = on;
  }
  setZiDong(on: boolean): void {
    this.isZiDong = on;
  }

  /** Nobody sees it any more. */
  setState(): void {
    this.isMove = false;
    this.node.active = false;
  }

  /** By then the level knows how far the song has come. */
  override lateUpdate(): void {
    if (!this.isMove) return;
    this.node.x -= this.speed * this.levelPan.passed;
    if (!this.isCheck && this.node.x <= (this.isZiDong ? AUTO_HIT : MISSED)) this.arrive();
    if (this.node.x <= GONE) this.setState();
  }

  private arrive(): void {
    if (this.isZiDong) this.levelPan.itemZiDong(this, this.type);
    else {
      this.isCheck = true;
      this.levelPan.itemMoveOver();
    }
  }
}
register({ MusicItem });
