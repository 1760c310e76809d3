/**
 * Answers hidden in a grid of characters. The finger spells them from cell to cell; found ones keep their colour, and the
 * last one wins. Where there is a button to listen, it speaks the next phrase that is wanted.
 */
import { G } from '#core';
import {
  Animation,
  Label,
  Layout,
  Node,
  type Point,
  ref,
  register,
  Skeleton,
  type Touch,
  type TouchEvent,
  tween,
} from '#engine';
import { levelBase } from '#game';
import { winWithFinale } from '../finale.ts';
import { placesPassed } from '../finger-way.ts';
import { GameUtil } from '../game-util/index.ts';
import { chainsOf } from './chains.ts';
import { type Grid, sizeOf, wenvoCfg } from './grids.ts';
import { jw_WorldTag1 } from './word-cell.ts';

const CELL = 80;
const GAP = { x: 6, y: 5.2 };
const BELOW = 15.3;

const FADE_SECONDS = 0.65;
const WRONG_SECONDS = 0.3;
/** Until the win, where the last answer is not spoken. */
const PAUSE = 2;

/** Grids whose answers share one clip in place of their own. */
const oneClip = new Set([11, 12, 14, 15, 16, 17, 18, 19]);
/** In this grid found cells disappear. */
const HIDING = 15;

/** What the cells of a grid take up. */
function roomFor(grid: Grid): [width: number, height: number] {
  const [rows, columns] = sizeOf(grid);
  return [CELL * columns + GAP.x * (columns - 1), CELL * rows + GAP.y * (rows - 1) + BELOW];
}

export class jw_Level1 extends levelBase {
  /** Which of the grids it shows. */
  grid = 8;

  node_fault_bg!: Node;

  /** Its children are the cells, row by row. */
  worldTagRoot = ref(Node);

  foundCount = ref(Label);

  private corlorList: string[] = [];
  private useColorIndex = 0;
  private currSelectWorld: jw_WorldTag1[] = [];
  private finger: Touch | null = null;
  private readonly rightIndexMap = new Set<number>();

  setLevelId(): number {
    return this.grid;
  }

  private get levelInfo(): Grid {
    return wenvoCfg.hxlcCfg[this.setLevelId()]!;
  }

  /** Answers found so far. */
  get answerIndex(): number {
    return this.rightIndexMap.size;
  }

  // ---- the start

  override initOne(): void {
    const root = this.worldTagRoot;
    root.setSize(...roomFor(this.levelInfo));
    root.on('touchstart', ({ location }) => this.cells.find(cell => cell.isUnder(location))?.dip());
    root.on('touchmove', this.follow, this);
    for (const end of ['touchend', 'touchcancel'])
      root.on(end, ({ touch }) => touch === this.finger && this.checkAnswer());
    for (const name of ['clickSoundNode', 'reader']) this.node.find(name)?.on('touchend', this.listen, this);
  }

  override init(): void {
    super.init();
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    G.audio.stopMusic();
    this.corlorList = GameUtil.shuffle([...wenvoCfg.colorData]);
    this.useColorIndex = 0;
    this.rightIndexMap.clear();
    this.currSelectWorld = [];
    this.initGirdRender();
    this.showCount();
  }

  private showCount(): void {
    this.foundCount.text = `已找到 ${this.answerIndex}/${this.levelInfo.answer.length}`;
  }

  private get cells(): jw_WorldTag1[] {
    return this.worldTagRoot.children.map(child => child.getComponent(jw_WorldTag1)!);
  }

  initGirdRender(): void {
    const texts = this.levelInfo.sort.split('-');
    for (const [index, cell] of this.cells.entries()) cell.init(texts[index]!);
    const layout = this.worldTagRoot.getComponent(Layout)!;
    layout.arrange();
    // The others keep their places when found ones disappear.
    layout.enabled = this.setLevelId() !== HIDING;
    tween(this.worldTagRoot).set({ opacity: 0 }).to(FADE_SECONDS, { opacity: 255 }).start();
  }

  // ---- a swipe

  /** Beside the board there is nothing to miss. */
  override errClick(): void {}

  getColorTexture(): string {
    return this.corlorList[this.useColorIndex]!;
  }

  /** The board follows the finger that has begun to spell. Others may rest on it. */
  private follow({ location, delta, touch, touches }: TouchEvent): void {
    if (!this.finger || !touches.includes(this.finger)) this.finger = touch;
    if (touch !== this.finger) return;
    const from = { x: location.x - delta.x, y: location.y - delta.y };
    for (const place of placesPassed(from, location, CELL / 2)) this.select(place);
  }

  /** Whoever has gone too far goes back: the last cell is let go. */
  private select(point: Point): void {
    if (this.currSelectWorld.at(-2)?.isUnder(point)) this.currSelectWorld.pop()!.reset();
    const cell = this.cells.reverse().find(cell => !cell.isCheckComplete && cell.isUnder(point));
    if (!cell) return;
    cell.setColorImage(this.getColorTexture());
    this.currSelectWorld.push(cell);
  }

  checkAnswer(): void {
    this.finger = null;
    // The next swipe may begin while this one is still judged.
    const cells = this.currSelectWorld.splice(0);
    if (!cells.length) return;
    const spelled = cells.map(cell => cell.world).join('');
    const { answer, answerOrder } = this.levelInfo;
    const isEarly = answerOrder && spelled !== answer[this.answerIndex];
    const index = this.checkRight(spelled);
    const place = cells.at(-1)!.node.worldPosition();
    if (!isEarly && index >= 0 && !this.rightIndexMap.has(index)) {
      this.showHit(place);
      void this.found(index, cells);
    } else {
      this.showMiss(place);
      this.clear(cells, !isEarly);
    }
  }

  checkRight(spelled: string): number {
    return this.levelInfo.answer.indexOf(spelled);
  }

  private clear(cells: jw_WorldTag1[], isHeard: boolean): void {
    this.setLockOS(true);
    for (const cell of cells) cell.reset();
    if (isHeard) void this.playEffect('落');
    this.scheduleOnce(() => this.setLockOS(false), WRONG_SECONDS);
  }

  private async found(index: number, cells: jw_WorldTag1[]): Promise<void> {
    this.rightIndexMap.add(index);
    this.removeTip(index + 1);
    this.showCount();
    this.useColorIndex = (this.useColorIndex + 1) % this.corlorList.length;
    if (this.setLevelId() === HIDING) for (const cell of cells) cell.node.active = false;
    const isLast = this.answerIndex === this.levelInfo.answer.length;
    if (isLast) this.setLockOS(true);
    this.onFound(index);
    this.rest();
    this.reader?.play(isLast ? 'huanhu' : 'gaoxing');
    const seconds = await this.hear(this.levelInfo.answer[index]!);
    if (isLast) winWithFinale(this, seconds + 0.5);
    else this.restAfter(seconds);
  }

  /** What the scene does about it: the node "thing_3" plays its clip "found" for the third answer, and at every tap. */
  private onFound(index: number): void {
    const thing = this.node.find(`thing_${index + 1}`);
    const play = () => thing?.getComponent(Animation)?.play('found');
    play();
    thing?.on('touchend', play);
  }

  /** Gives the seconds that the last answer needs. */
  private async hear(answer: string): Promise<number> {
    if (!this.levelInfo.sound) return PAUSE;
    if (oneClip.has(this.setLevelId())) {
      void this.playEffect('s_0');
      return PAUSE;
    }
    this.stopAllEffect();
    return (await this.playEffect(answer)) ?? 0;
  }

  /** The next one alone: the others are still to be enjoyed. */
  override nextAnswer(): string {
    const { answer, sort } = this.levelInfo;
    const next = answer[this.nextWanted];
    if (!next) return '';
    const [, columns] = sizeOf(this.levelInfo);
    const [start = 0] = chainsOf(next, sort.split('-'), columns)[0]!;
    return `${next}\n\n从第${Math.floor(start / columns) + 1}排第${(start % columns) + 1}个字开始`;
  }

  // ---- who reads the phrases aloud, and the button to listen, where there are any

  private get reader(): Skeleton | null | undefined {
    return this.node.find('reader')?.getComponent(Skeleton);
  }

  private part(name: 'playNode' | 'stopNode' | 'soundNodeDes' | 'sound1'): Node {
    return this.node.find(name)!;
  }

  private async listen(): Promise<void> {
    const { answer } = this.levelInfo;
    if (this.part('playNode').active || this.answerIndex >= answer.length) return;
    this.rest();
    this.showPlaying(true);
    this.reader?.play('shuohua');
    this.part('soundNodeDes').active = true;
    this.restAfter(await this.playEffect(answer[this.nextWanted]!));
  }

  /** The answers have their turns; one that was found before its turn leaves it to the first that is missing. */
  private get nextWanted(): number {
    const turn = this.answerIndex;
    return this.rightIndexMap.has(turn) ? this.levelInfo.answer.findIndex((_, i) => !this.rightIndexMap.has(i)) : turn;
  }

  private restAfter(seconds = 0): void {
    this.unschedule(this.rest);
    this.scheduleOnce(this.rest, seconds);
  }

  private readonly rest = (): void => {
    this.unschedule(this.rest);
    if (this.node.find('playNode')?.active) this.showPlaying(false);
    this.reader?.play('daiji');
  };

  private showPlaying(isPlaying: boolean): void {
    this.part('sound1')
      .getComponent(Animation)!
      .play(isPlaying ? 'hxlcsoundplay' : 'hxlcsoundstop');
    this.part('playNode').active = isPlaying;
    this.part('stopNode').active = !isPlaying;
  }
}
register({ jw_Level1 });
