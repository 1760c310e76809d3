/** A tile with one part of a sign. It lies on the board, in the tray, or aside. */
import { Component, Node, type Point, random, ref, register, Sprite, stopTweens, tween } from '#engine';
import type { Part } from '../rules.ts';
import type { TileBoard } from './tile-board.ts';

const PRESSED = 1.2;
/** Seconds, times five for the press and times six for the release. */
const clickSpeed = 0.02;

/** Tweens of one tile that must not end each other. */
export const motion = { way: 1, press: 2 } as const;

export class level_tarvu_word extends Component implements Part {
  /** Lies over a tile that cannot be taken. */
  maskBg = ref(Node);
  greenKuang = ref(Node);
  ico = ref(Sprite);

  wordId = '';
  icoPath = '';
  localPos: Point = { x: 0, y: 0 };
  /** Where an undo puts it back. */
  lastParent!: Node;
  /** 1 while other tiles lie on it. */
  localStt: 0 | 1 = 0;
  /** Those that can lie on it. */
  innIdxMap: level_tarvu_word[] = [];

  private level!: TileBoard;

  onInit(level: TileBoard, part: { id: string; name: string }, place: Point): void {
    Object.assign(this, { level, wordId: part.id, icoPath: part.name, localPos: place });
    this.lastParent = this.node.parent!;
    this.node.on('touchstart', this.press, this);
    this.node.on('touchend', this.take, this);
    this.node.on('touchcancel', this.release, this);
    this.setBg();
    this.hideTip();
    this.startAni();
  }

  /** In the tray, or on its way there. It must not catch the next tap, which is for what it flies over. */
  get isfly(): boolean {
    return this.node.letsTouchesThrough;
  }
  set isfly(flies: boolean) {
    this.node.letsTouchesThrough = flies;
  }

  setBg(): void {
    this.node.name = this.icoPath;
    this.level.setWorldImg(this.ico, this.icoPath);
  }

  // ---- over and under others

  get isOnBoard(): boolean {
    return this.isValid && !this.isfly && !this.level.nodeIsExNode(this.node);
  }

  checkIsGai(): void {
    if (this.isOnBoard) this.changeGaiStt(this.innIdxMap.some(tile => tile.isOnBoard) ? 1 : 0);
  }

  changeGaiStt(state: 0 | 1): void {
    this.localStt = state;
    this.maskBg.active = state === 1;
  }

  // ---- the finger

  private press(): void {
    if (this.isfly) return;
    if (this.localStt === 0) this.swell(PRESSED, clickSpeed * 5);
    else this.refuse();
  }

  private release(): void {
    if (!this.isfly && this.localStt === 0) this.swell(1, clickSpeed * 6);
  }

  private take(): void {
    if (this.isfly || this.localStt === 1) return;
    this.release();
    this.level.addWordInPanel(this);
  }

  private swell(scale: number, seconds: number): void {
    stopTweens(this.node, motion.press);
    tween(this.node).tag(motion.press).to(seconds, { scale }).start();
  }

  /** It shivers under those that hold it down. */
  private refuse(): void {
    stopTweens(this.node, motion.press);
    tween(this.node).tag(motion.press).to(0.05, { angle: 5 }).to(0.1, { angle: -5 }).to(0.06, { angle: 0 }).start();
  }

  // ---- flights

  flyTo({ x, y }: Point, seconds: number): void {
    stopTweens(this.node, motion.way);
    tween(this.node).tag(motion.way).to(seconds, { x, y }, { easing: 'quadOut' }).start();
  }

  startAni(): void {
    this.maskBg.active = false;
    this.node.setPosition(0, 0);
    tween(this.node)
      .tag(motion.way)
      .delay(0.5 + random())
      .to(0.2, this.localPos)
      .start();
  }

  /** Into the middle, where it takes its new part, and back. */
  randAni(): void {
    stopTweens(this.node, motion.way);
    tween(this.node)
      .tag(motion.way)
      .to(0.2, { x: 0, y: 0 })
      .call(() => this.setBg())
      .delay(0.15)
      .to(0.4, this.localPos, { easing: 'quadOut' })
      .start();
  }

  // ---- hints

  playTipAnim(): void {
    this.greenKuang.active = true;
  }

  hideTip(): void {
    this.greenKuang.active = false;
  }
}
register({ level_tarvu_word });
