/**
 * Sentences hide in a board of characters. The finger spells one from neighbour to neighbour; it blinks away, what lay above
 * falls down, and empty columns close up. The last sentence wins. The prefab has a `<FallingBoard>`; the test of
 * `bundles/words/level_lstc` proves that no order of clearing blocks its board.
 */
import { Node, type Point, ref, register, type Touch, type TouchEvent } from '#engine';
import { levelBase } from '#game';
import { placesPassed } from '../finger-way.ts';
import { chainsOf } from './chains.ts';
import { areBeside, areNextTo, type Board, closedUp, fallen, SIDE } from './falling.ts';
import { hzlxxc_world } from './falling-cell.ts';

export interface FallingSentences {
  /** The rows, joined by "#"; their characters are joined by ",". */
  charStr: string;
  /** Joined by ",". */
  sentence: string;
}

const CLEARING_SECONDS = 0.35;
/** For each place that a character moves. */
const STEP_SECONDS = 0.15;

const keyOf = (slot: number): string => `${Math.floor(slot / SIDE)}_${slot % SIDE}`;

export class hzlxxc extends levelBase {
  node_fault_bg!: Node;
  /** Its children are the 64 slots; it takes the touches. */
  gridRoot = ref(Node);
  /** Its children are the characters, which stand over the slots. */
  worldRoot = ref(Node);

  remoteLevelCfg!: FallingSentences;
  /** What is still on the board, by row and column. */
  wordMap = new Map<string, hzlxxc_world>();
  /** The slots of the present swipe. */
  findIndexArray: number[] = [];
  sentenceArray: string[] = [];
  sentenceArrayTip: string[] = [];

  private finger: Touch | null = null;

  // ---- the start

  /** Fills `remoteLevelCfg`. */
  initLevelCfg(): void {}

  override initOne(): void {
    this.initLevelCfg();
    const root = this.gridRoot;
    for (const move of ['touchstart', 'touchmove']) root.on(move, this.follow, this);
    for (const end of ['touchend', 'touchcancel'])
      root.on(end, ({ touch }) => touch === this.finger && this.sublimeAnswer());
  }

  override init(): void {
    super.init();
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    this.sentenceArray = this.remoteLevelCfg.sentence.split(',');
    this.sentenceArrayTip = [...this.sentenceArray];
    this.resetWorld();
  }

  resetWorld(): void {
    this.wordMap.clear();
    const characters = this.remoteLevelCfg.charStr.split('#').flatMap(row => row.split(','));
    for (const [slot, character] of characters.entries()) {
      const cell = this.worldRoot.children[slot]!.getComponent(hzlxxc_world)!;
      cell.setChar(character);
      this.put(cell, slot);
      Object.assign(cell.node, this.placeOf(slot));
    }
  }

  private put(cell: hzlxxc_world, slot: number): void {
    Object.assign(cell, { row: Math.floor(slot / SIDE), col: slot % SIDE });
    this.wordMap.set(keyOf(slot), cell);
  }

  private placeOf(slot: number): Point {
    const { x, y } = this.gridRoot.children[slot]!;
    return { x, y };
  }

  // ---- what is where

  findWorldComByIndex(slot: number): hzlxxc_world | null {
    return this.wordMap.get(keyOf(slot)) ?? null;
  }

  private get board(): Board<hzlxxc_world> {
    return this.gridRoot.children.map((_, slot) => this.findWorldComByIndex(slot));
  }

  // ---- a swipe

  /** Beside the board there is nothing to miss. */
  override errClick(): void {}

  /** The board follows the finger that has begun to spell. Others may rest on it. */
  private follow({ location, delta, touch, touches }: TouchEvent): void {
    // A second finger may have lain there since before the last sentence.
    if (this.isInputClosed) return;
    if (!this.finger || !touches.includes(this.finger)) this.finger = touch;
    if (touch !== this.finger) return;
    const from = { x: location.x - delta.x, y: location.y - delta.y };
    for (const place of placesPassed(from, location, 20)) this.pass(place);
  }

  private pass(point: Point): void {
    const slot = this.gridRoot.children.findIndex(child => child.worldBox().contains(point));
    if (slot < 0) return;
    const swipe = this.findIndexArray;
    if (slot === swipe.at(-2)) this.light(swipe.pop()!, false);
    else if (
      !swipe.includes(slot) &&
      (!swipe.length || areNextTo(slot, swipe.at(-1)!)) &&
      this.findWorldComByIndex(slot)
    ) {
      swipe.push(slot);
      this.light(slot, true);
    }
  }

  private light(slot: number, isOn: boolean): void {
    this.findWorldComByIndex(slot)!.selectBg.active = isOn;
    void this.playEffect('滑动音效');
  }

  // ---- the verdict

  sublimeAnswer(): void {
    this.finger = null;
    // The next swipe may begin while this one is still judged.
    const cells = this.findIndexArray.splice(0).map(slot => this.findWorldComByIndex(slot)!);
    const spelled = cells.map(({ char }) => char).join('');
    this.log(`合成的句子是:${spelled}`);
    if (this.sentenceArray.includes(spelled)) this.clear(spelled, cells);
    else {
      void this.playEffect('失败音效');
      for (const { selectBg } of cells) selectBg.active = false;
      this.onMissed(spelled);
    }
  }

  private clear(sentence: string, cells: hzlxxc_world[]): void {
    this.checkRemoveTip(this.sentenceArrayTip.indexOf(sentence));
    void this.playEffect('胜利音效');
    this.showHit(cells.at(-1)!.node.worldPosition());
    this.setLockOS(true);
    this.sentenceArray = this.sentenceArray.filter(other => other !== sentence);
    for (const cell of cells) {
      cell.playHideAnim();
      this.wordMap.delete(`${cell.row}_${cell.col}`);
    }
    if (this.sentenceArray.length) {
      this.scheduleOnce(() => this.settle(), CLEARING_SECONDS);
      this.onCleared(sentence);
    } else {
      this.keepWin();
      this.allCleared(sentence);
    }
  }

  checkRemoveTip(position: number): void {
    this.removeTip(position + 1);
  }

  private settle(): void {
    const falling = this.rearrange(fallen(this.board));
    this.scheduleOnce(() => {
      const closing = this.rearrange(closedUp(this.board));
      this.scheduleOnce(() => this.setLockOS(false), closing);
    }, falling);
  }

  /** Everybody glides to the new place. Tells how long the farthest way takes. */
  private rearrange(next: Board<hzlxxc_world>): number {
    this.wordMap.clear();
    const ways = next.map((cell, slot) => {
      if (!cell) return 0;
      const way = Math.abs(Math.floor(slot / SIDE) - cell.row) + Math.abs((slot % SIDE) - cell.col);
      this.put(cell, slot);
      if (way) cell.playMoveAnim(this.placeOf(slot), way * STEP_SECONDS);
      return way;
    });
    return Math.max(...ways) * STEP_SECONDS;
  }

  // ---- what a level can add

  protected onCleared(_sentence: string): void {}

  protected onMissed(_spelled: string): void {}

  protected allCleared(_sentence: string): void {
    this.gameWin();
  }

  // ---- hints

  override isFound(id: number): boolean {
    return !this.sentenceArray.includes(this.sentenceArrayTip[id - 1]!);
  }

  /** One that can be spelled as the board lies now. */
  override nextAnswer(): string {
    const characters = this.board.map(cell => cell?.char ?? null);
    for (const sentence of this.sentenceArray) {
      const [start] = chainsOf(sentence, characters, SIDE, areBeside)[0] ?? [];
      if (start !== undefined)
        return `${sentence}\n\n从第${Math.floor(start / SIDE) + 1}排第${(start % SIDE) + 1}个字开始`;
    }
    return '';
  }
}
register({ hzlxxc });
