/**
 * Smaller signs hide in a large one: each is made of some of its strokes. The player picks strokes and hands them in; a sign
 * that was not found yet gets the next slot, and the last one that is asked for wins. The prefab has `<StrokePieces>` and
 * `<StrokeAnswers>`.
 */
import { Label, Node, type Point, ref, register, stopTweens, type TouchEvent, tween } from '#engine';
import { levelBase } from '#game';
import { FindWordStokeItem } from './stroke-piece.ts';
import { pictureOf, type StrokeSign } from './stroke-sign.ts';

const VERDICT_SECONDS = 0.5;
const POP_SECONDS = 0.2;

/** A thumb that lands beside the ink still means the stroke: first what lies under it counts, then what is near. */
const reaches = [0, 10, 20, 30];
const DIRECTIONS = 8;

function around({ x, y }: Point, reach: number): Point[] {
  if (!reach) return [{ x, y }];
  return Array.from({ length: DIRECTIONS }, (_, index) => {
    const angle = (index * 2 * Math.PI) / DIRECTIONS;
    return { x: x + reach * Math.cos(angle), y: y + reach * Math.sin(angle) };
  });
}

export class jw_level_zzry extends levelBase {
  node_fault_bg!: Node;
  /** Its children are the slots of the answers. */
  container = ref(Node);
  /** Its child "click" holds the pieces and takes the taps. */
  wordContainer = ref(Node);
  gou = ref(Node);
  x = ref(Node);
  pinyin = ref(Label);
  resetNode = ref(Node);
  geted_img = ref(Node);

  protected config!: StrokeSign;
  protected _curAnswers: string[] = [];
  private _ids: number[] = [];
  private _answers: string[][] = [];
  private _rightWords: string[] = [];
  private _rightPinYin: string[] = [];
  private _canClick = true;

  // ---- the start

  /** Fills `config`. */
  initLevelCfg(): void {}

  override initOne(): void {
    Object.assign(this.geted_img, { active: false, scale: 0 });
    this.initLevelCfg();
    this._rightWords = this.config.idiomRes.split('、');
    this._rightPinYin = this.config.topic.split('、');
    this._answers = this.config.AnswerArr.map(choices => choices.map(keyOf));
    this.resetNode.on('touchend', this.reset, this);
    this.wordContainer.child('click')!.on('touchend', this.selectStoke, this);
  }

  override init(): void {
    const map = this.initMap(this.node_fault_bg);
    map.banMove(true);
    map.banScale(true);
    this.reset();
  }

  private get pieces(): FindWordStokeItem[] {
    return this.wordContainer.getComponentsInChildren(FindWordStokeItem);
  }

  // ---- the strokes

  /** Beside the sign there is nothing to miss. */
  override errClick(point: Point): void {
    this.react(point);
  }

  selectStoke({ location }: TouchEvent): void {
    if (!this._canClick) return;
    const piece = this.pieceAt(location);
    if (!piece) return;
    piece.isSelected = !piece.isSelected;
    this._ids = this._ids.filter(id => id !== piece.ownId);
    if (piece.isSelected) this._ids.push(piece.ownId);
    this.resetNode.active = true;
    void this.playEffect('bi');
  }

  private pieceAt(point: Point): FindWordStokeItem | undefined {
    for (const reach of reaches) {
      const places = around(point, reach);
      const piece = this.pieces.find(one => places.some(place => one.hasInkAt(place)));
      if (piece) return piece;
    }
    return undefined;
  }

  reset(): void {
    this._ids = [];
    for (const piece of this.pieces) piece.isSelected = false;
    for (const node of [this.resetNode, this.gou, this.x, this.pinyin.node]) node.active = false;
  }

  // ---- the verdict

  check(): void {
    const key = keyOf(this._ids);
    const index = this._answers.findIndex(choices => choices.includes(key));
    const word = this._rightWords[index];
    if (!word) this.refuse();
    else if (this._curAnswers.includes(word)) this.showGeted(word);
    else this.accept(word, this._rightPinYin[index]!);
  }

  private accept(word: string, pinyin: string): void {
    const slot = this.container.children[this._curAnswers.length]!;
    this._curAnswers.push(word);
    this.pinyin.text = pinyin;
    this.pinyin.node.active = true;
    this.showVerdict(this.gou);
    this.showHit(slot.worldPosition());
    void this.setImg(slot.child('Char')!, pictureOf(this.config, word), this.getLevelBundleName());
    void this.playEffect('right');
    this._canClick = false;
    const isLast = this._curAnswers.length === this.config.wordNum;
    if (isLast) this.keepWin();
    this.onFound(word);
    if (isLast) this.allFound();
    else this.scheduleOnce(() => this.goOn(true), VERDICT_SECONDS);
  }

  private refuse(): void {
    this.gou.active = false;
    this.pinyin.node.active = false;
    this.showVerdict(this.x);
    this._canClick = false;
    void this.playEffect('error');
    this.onRefused(!this._ids.length);
    this.scheduleOnce(() => this.goOn(false), VERDICT_SECONDS);
  }

  private goOn(canReset: boolean): void {
    this.reset();
    this.resetNode.active = canReset;
    this._canClick = true;
  }

  private showVerdict(mark: Node): void {
    mark.active = true;
    tween(mark).set({ scale: 0.4 }).to(POP_SECONDS, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private showGeted(word: string): void {
    this.reset();
    this.unschedule(this.hideGetedImg);
    this.onFoundAgain(word);
    stopTweens(this.geted_img);
    Object.assign(this.geted_img, { active: true, scale: 0 });
    tween(this.geted_img)
      .to(POP_SECONDS, { scale: 1 }, { easing: 'backOut' })
      .call(() => this.scheduleOnce(this.hideGetedImg, VERDICT_SECONDS))
      .start();
  }

  readonly hideGetedImg = (): void => {
    tween(this.geted_img).to(POP_SECONDS, { scale: 0 }).set({ active: false }).start();
  };

  // ---- what a level can add

  protected onFound(_word: string): void {}
  protected onFoundAgain(_word: string): void {}
  protected onRefused(_isBlank: boolean): void {}

  protected allFound(): void {
    this.gameWin();
  }

  // ---- buttons

  onBtnSubmit(): void {
    if (this._canClick) this.check();
  }

  onBtnAgain(): void {
    if (this._canClick) this.reset();
  }

  onBtnReset(): void {
    this.reset();
  }

  // ---- hints

  override isFound(id: number): boolean {
    return this._curAnswers.includes(this._rightWords[id - 1]!);
  }

  override nextAnswer(): string {
    const next = this._rightWords.findIndex(word => !this._curAnswers.includes(word));
    return next < 0 ? '' : `${this._rightWords[next]}（${this._rightPinYin[next]}）`;
  }
}
register({ jw_level_zzry });

const keyOf = (ids: readonly number[]): string => [...ids].sort((a, b) => a - b).join();
