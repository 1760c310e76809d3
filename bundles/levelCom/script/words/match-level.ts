/**
 * Two columns of cards, and each on the left has its partner on the right. The finger draws a line from one to the other,
 * or taps both. A wrong pair comes apart, and somebody says why it was wrong; the last right one wins. The prefab has
 * `<MatchColumns>`; the pairs, and all that is said about them, are a row in `pair-rows.ts`.
 */
import { G } from '#core';
import { Animation, Label, Node, type Point, ref, register, type TouchEvent, tween } from '#engine';
import { GameUtil } from '../game-util/index.ts';
import { wenvoCfg } from './grids.ts';
import { jw_lxcc_item } from './match-card.ts';
import { MatchStage } from './match-stage.ts';
import type { PairRow } from './pairs.ts';

const FADE_SECONDS = 0.5;
const WRONG_SECONDS = 1;

export class jw_level_lxcc extends MatchStage {
  /** Which row of `wenvoCfg.lxccCfg` it shows. */
  row = 3;
  /** The things in the picture are what the right column names, and its guests say the left: a tap on one means its card. */
  showsAnswers = false;
  node_fault_bg!: Node;
  leftNode = ref(Node);
  rigthNode = ref(Node);
  foundCount = ref(Label);

  protected lineColorList = ['#b47272', '#aa72b4', '#7453b1', '#545f9f', '#547b9f', '#5da8a9', '#98b767', '#b7b667'];
  /** Clips for a right pair that nobody comments, and for a wrong one. */
  protected sounds = { right: '胜利音效', wrong: '落' };

  /** Pressed last in its column, and not judged yet. */
  protected leftItem: jw_lxcc_item | null = null;
  protected rightItem: jw_lxcc_item | null = null;
  private readonly joined = new Set<number>();
  /** On the left. */
  private readonly heard = new Set<number>();

  getConfigIndex(): number {
    return this.row;
  }

  get levelInfo(): PairRow {
    return wenvoCfg.lxccCfg[this.getConfigIndex()]!;
  }

  get fnishIndex(): number {
    return this.joined.size;
  }

  get fnishCount(): number {
    return this.levelInfo.left.txtDes.length;
  }

  // ---- the start

  override initOne(): void {
    for (const column of [this.leftNode, this.rigthNode]) {
      for (const card of cardsOf(column)) this.listenTo(card);
      for (const [place, { node }] of GameUtil.shuffle(cardsOf(column)).entries()) node.siblingIndex = place;
      tween(column).set({ opacity: 0 }).delay(0.1).to(FADE_SECONDS, { opacity: 255 }).start();
    }
  }

  private listenTo(card: jw_lxcc_item): void {
    const unlessJoined = (act: (event: TouchEvent) => void) => (event: TouchEvent) => {
      event.stop();
      if (!card.isFinish) act(event);
    };
    const release = unlessJoined(event => this.release(card, event));
    card.node.on(
      'touchstart',
      unlessJoined(() => this.press(card)),
    );
    card.node.on(
      'touchmove',
      unlessJoined(({ location }) => this.follow(card, location)),
    );
    card.node.on('touchend', release);
    card.node.on('touchcancel', release);
  }

  override init(): void {
    G.audio.stopMusic();
    const map = this.initMap(this.node_fault_bg, false);
    // A larger picture would have no card in it whole.
    map.banMove(true);
    map.banScale(true);
    this.showCount();
    this.open();
  }

  private showCount(): void {
    this.foundCount.text = `已配对 ${this.fnishIndex}/${this.fnishCount}`;
  }

  // ---- the finger

  protected press(card: jw_lxcc_item): void {
    this.show(card);
    this.select(card);
  }

  override errClick(point: Point): void {
    const thing = this.freeCard(this.rigthNode, index => this.thingOf(index), point);
    const guest = this.freeCard(this.leftNode, index => this.guestOf(index), point);
    if (thing) this.handOver(thing);
    else if (guest) this.press(guest);
    else if (!this.react(point)) super.errClick(point);
  }

  /** Whose picture is touched there. */
  private freeCard(column: Node, pictureOf: (index: number) => Node | null, point: Point): jw_lxcc_item | undefined {
    if (!this.showsAnswers) return undefined;
    return cardsOf(column).find(({ index, isFinish }) => {
      const picture = pictureOf(index);
      return !isFinish && !!picture && this.isHit(picture, point);
    });
  }

  /** Whoever still waits after a wrong thing gets the next one. */
  private handOver(thing: jw_lxcc_item): void {
    this.leftItem ??= cardsOf(this.leftNode).find(one => !one.isFinish && this.guestOf(one.index)?.active) ?? null;
    this.press(thing);
  }

  private thingOf(index: number): Node | null {
    return this.node.find(`thing_${index + 1}`);
  }

  private follow(card: jw_lxcc_item, finger: Point): void {
    const isOutside = !card.isUnder(finger);
    if (isOutside) card.drawLine(finger, this.getLineColor(card.index));
    else card.clearLine();
    for (const other of this.partnersOf(card)) {
      if (isOutside && other.isUnder(finger)) this.light(other);
      else if (other !== this.leftItem && other !== this.rightItem) other.hideClick();
    }
  }

  private release(card: jw_lxcc_item, { location, isShutOut }: TouchEvent): void {
    card.clearLine();
    const partner = this.partnersOf(card).find(other => other.isUnder(location));
    if (isShutOut) return;
    if (partner) this.judge(card, partner);
    else this.letGo(card);
  }

  /** Over no other card: it stays chosen. */
  protected letGo(_card: jw_lxcc_item): void {}

  /** Of the other column, and still alone. */
  private partnersOf({ isLeft }: jw_lxcc_item): jw_lxcc_item[] {
    return cardsOf(isLeft > 0 ? this.rigthNode : this.leftNode).filter(({ isFinish }) => !isFinish);
  }

  /** One in each column. */
  protected show(card: jw_lxcc_item): void {
    for (const other of cardsOf(card.node.parent!)) other.hideClick();
    this.light(card);
  }

  protected light(card: jw_lxcc_item): void {
    card.showClick();
  }

  /** Cards that read alike are told apart by ear: no tap judges one that was not heard. */
  private isUnheard({ isLeft, index }: jw_lxcc_item): boolean {
    const isAlike = new Set(this.levelInfo.left.txtDes).size === 1;
    return isAlike && isLeft > 0 && !this.heard.has(index);
  }

  /** The second of a pair is judged, the first is heard. */
  protected select(card: jw_lxcc_item): void {
    const isUnheard = this.isUnheard(card);
    if (card.isLeft > 0) this.leftItem = card;
    else this.rightItem = card;
    if (this.leftItem && this.rightItem && !isUnheard) this.judge(this.leftItem, this.rightItem);
    else this.hearCard(card);
  }

  private hearCard(card: jw_lxcc_item): void {
    const { left, right } = this.levelInfo;
    const words = (card.isLeft > 0 ? left : right).soundFile[card.index];
    if (card.isLeft > 0) {
      this.heard.add(card.index);
      this.callForward(card.index);
    }
    if (!words) return;
    const seconds = this.sayWords(words);
    card.showVoice(true);
    this.scheduleOnce(this.restIcons, seconds);
  }

  private sayWords(words: string): number {
    this.unschedule(this.restIcons);
    this.restIcons();
    return this.say(words);
  }

  private readonly restIcons = (): void => {
    for (const card of cardsOf(this.leftNode)) card.showVoice(false);
  };

  // ---- pairs

  /** Of the next pair; the colours come again. */
  getLineColor(_index: number): string {
    return this.lineColorList[this.fnishIndex % this.lineColorList.length]!;
  }

  private judge(card: jw_lxcc_item, other: jw_lxcc_item): void {
    this.leftItem = null;
    this.rightItem = null;
    this.callForward(card.isLeft > 0 ? card.index : other.index);
    if (card.index === other.index) this.lxSuceesful(card, other);
    else this.lxError(card, other);
  }

  private lxSuceesful(card: jw_lxcc_item, other: jw_lxcc_item): void {
    const colour = this.getLineColor(card.index);
    card.drawLine(other.innerPoint, colour);
    for (const partner of [card, other]) partner.fnish(colour);
    this.showHit(other.innerPoint);
    this.fnish(card.index);
  }

  private fnish(index: number): void {
    this.joined.add(index);
    this.showCount();
    this.thingOf(index)?.getComponent(Animation)?.play('found');
    const seconds = this.praise(index);
    if (this.fnishIndex === this.fnishCount) this.close(seconds);
  }

  /** Tells how long somebody speaks. */
  protected praise(index: number): number {
    const { left, overSound } = this.levelInfo;
    const over = overSound[index];
    if (over) return this.sayWords(over);
    void this.playEffect(this.sounds.right);
    this.rejoice(left.soundFile[index]);
    return 0;
  }

  protected lxError(card: jw_lxcc_item, other: jw_lxcc_item): void {
    const pair = [card, other];
    for (const one of pair) {
      this.light(one);
      one.isFinish = true;
    }
    card.drawLine(other.innerPoint, this.getLineColor(card.index));
    card.showError(other.innerPoint);
    this.errorlx(card.isLeft > 0 ? card : other);
    this.scheduleOnce(() => {
      card.clearLine();
      for (const one of pair) {
        one.isFinish = false;
        one.hideClick();
      }
    }, WRONG_SECONDS);
  }

  protected errorlx({ index }: jw_lxcc_item): void {
    void this.playEffect(this.sounds.wrong);
    const { left, errorSound } = this.levelInfo;
    const why = errorSound[index] ?? left.soundFile[index];
    if (why) this.sayWords(why);
  }

  // ---- help on the way

  override isFound(id: number): boolean {
    return this.joined.has(id - 1);
  }

  override nextAnswer(): string {
    const { left, right } = this.levelInfo;
    const next = left.txtDes.findIndex((_, index) => !this.joined.has(index));
    return next < 0 ? '' : `${left.soundFile[next] ?? left.txtDes[next]}\n\n${right.txtDes[next]}`;
  }
}
register({ jw_level_lxcc });

const cardsOf = (column: Node): jw_lxcc_item[] => column.children.map(node => node.getComponent(jw_lxcc_item)!);
