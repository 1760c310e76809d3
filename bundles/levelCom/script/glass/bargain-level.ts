/**
 * Somebody praises what he sells, and only a magnifying glass shows what is wrong with it. Each flaw takes its part off
 * the price, and he finds an excuse for it. Together they are worth the whole price: the deal is won when none is left.
 */
import type { Speaker } from '#art/sound/cast';
import type { SpokenLine } from '#art/sound/lines';
import type { Remark } from '#art/sound/remarks';
import { Event_key, G } from '#core';
import { Label, Node, type Point, ref, tween } from '#engine';
import { type Beat, closingSeconds } from '#game';
import { NumScrollEffect } from '../small/num-scroll-effect.ts';
import { Warning } from '../warning.ts';
import { GlassLevel } from './glass-level.ts';
import { foundSpotAt, spotAt } from './spots.ts';

/** With the seller's excuse. */
export interface Flaw extends Remark {
  price: number;
  /** Of the seller; "liuhan" when left out. */
  pose?: string;
}

interface SellerLines {
  /** His praise, before he hands over the glass; left out, the player has it at once. */
  kaitou?: SpokenLine;
  /** That every flaw counts: when he hands over the glass, and whenever he is tapped. */
  guize: SpokenLine;
  /** To whom takes the bare eye for a flaw that only the glass shows. */
  looksFine: SpokenLine;
  won: SpokenLine;
  lost: SpokenLine;
}

const ROLL_SECONDS = 1.5;

export abstract class BargainLevel extends GlassLevel {
  /** By id, from 1. */
  abstract findItemCfg: Record<number, Flaw>;
  abstract lines: SellerLines;
  /** Whoever speaks has a figure and a bubble of that name. */
  abstract speaker: Speaker;
  /** What he asks for. */
  abstract needMoney: number;
  /** At this price he gives in. */
  lowestPrice = 0;
  /** By the id of a flaw: what he says when it is the only one left, and he fears for it. */
  lastWords: Record<number, SpokenLine> = {};

  currMoney = 0;
  /** Ids of the flaws that are still to be found. */
  private readonly left = new Set<number>();

  moneyLbl = ref(NumScrollEffect);
  floorPrice = ref(Label);
  foundCount = ref(Label);
  /** The deal. */
  sbulimeBtn = ref(Node);

  // ---- the start

  override initOne(): void {
    this.moneyLbl.init();
    this.glass.init();
    this.steerFromPicture();
    this.pinchThroughGlass();
    this.figureOf(this.speaker)!.node.on('touchend', () => this.speak(this.lines.guize));
  }

  override init(): void {
    this.initMap(this.node_fault_bg, true);
    this.hideTalk();
    this.currMoney = this.needMoney;
    this.moneyLbl.playAnim(this.needMoney, 0);
    this.floorPrice.text = '???';
    for (const id of Object.keys(this.findItemCfg)) this.left.add(Number(id));
    this.showCount();
    this.magnifyingGlassView.active = false;
    this.beat(async beat => {
      if (this.lines.kaitou) await beat.say(this.lines.kaitou);
      this.magnifyingGlassView.active = true;
      this.speak(this.lines.guize);
    });
  }

  private showCount(): void {
    const all = Object.keys(this.findItemCfg).length;
    this.foundCount.text = `${all - this.left.size}/${all}`;
  }

  override isFound(id: number): boolean {
    return !this.left.has(id);
  }

  override lastStep(): Node | null {
    return this.left.size ? null : this.sbulimeBtn;
  }

  protected isLast(id: number): boolean {
    return this.left.size === 1 && this.left.has(id);
  }

  // ---- flaws

  protected override findUnderGlass(point: Point): boolean {
    const spot = spotAt(this.magnifyingGlassBgClickRoot, point, id => this.canFind(id));
    if (spot && this.isSecondTap(point, spot)) return this.excuseAgain(this.magnifyingGlassBgClickRoot, point);
    if (spot) this.find(Number(spot.name), spot);
    return !!spot || this.react(point) || this.excuseAgain(this.magnifyingGlassBgClickRoot, point);
  }

  /** A hurried thumb means what it has just found, not what lies behind that. */
  private isSecondTap(point: Point, behind: Node): boolean {
    const { children } = this.magnifyingGlassBgClickRoot;
    const found = foundSpotAt(this.magnifyingGlassBgClickRoot, point);
    return this.isTalking && !!found && children.indexOf(found) < children.indexOf(behind);
  }

  /** False for what still has to be laid bare. */
  protected canFind(_id: number): boolean {
    return true;
  }

  protected find(id: number, from: Node): void {
    this.circleTwins(id);
    this.showHit(from.worldPosition());
    this.addFindCount(id);
    this.moneyTip(`-${this.findItemCfg[id]!.price}`, from);
    this.onFind(id);
    this.excuse(id);
  }

  addFindCount(id: number): void {
    this.left.delete(id);
    this.showCount();
    this.currMoney -= this.findItemCfg[id]!.price;
    void this.playEffect('get');
    this.moneyLbl.playAnim(this.currMoney, ROLL_SECONDS);
    if (!this.left.size) this.leadToDeal();
  }

  /** There is nothing left to search for, nor to hint at. */
  private leadToDeal(): void {
    G.event.emit(Event_key.update_tip);
    tween(this.sbulimeBtn).to(0.35, { scale: 1.12 }).to(0.35, { scale: 1 }).forever().start();
  }

  /** What the scene does about it. */
  protected onFind(id: number): void {
    this.moveTwins(id);
  }

  /** Tells the seconds. */
  protected excuse(id: number): number {
    // He was sure of himself until half of the price was gone.
    if (this.currMoney * 2 < this.needMoney) this.figureOf(this.speaker)?.play('jinzhang');
    const seconds = this.speakOf(id);
    this.aside(beat => this.fearForLast(beat, seconds));
    return seconds;
  }

  private speakOf(id: number): number {
    const { remark: text, pose = 'liuhan' } = this.findItemCfg[id]!;
    return this.speak({ text, pose, speaker: this.speaker, clip: `${id}` });
  }

  private async fearForLast(beat: Beat, seconds: number): Promise<void> {
    const [last = 0] = this.left;
    const words = this.lastWords[last];
    if (!words || !this.isLast(last)) return;
    await beat.wait(seconds);
    if (this.isLast(last) && !this.isInputClosed) this.speak(words);
  }

  /** What was found is no miss: he says it once more, unless he is still at it. */
  private excuseAgain(spots: Node, point: Point): boolean {
    const spot = foundSpotAt(spots, point);
    if (!spot) return false;
    if (this.isTalking) this.showMiss(point);
    else this.speakOf(Number(spot.name));
    return true;
  }

  /** The bare eye finds nothing. */
  protected override touchBeside(point: Point): boolean {
    if (!spotAt(this.normalBgClickRoot, point)) return this.excuseAgain(this.normalBgClickRoot, point);
    this.speak(this.lines.looksFine);
    return true;
  }

  override errClick(point: Point): void {
    if (this.touchBeside(point)) return;
    if (this.left.size) super.errClick(point);
    else this.showMiss(point);
  }

  // ---- the deal

  private warning: Warning | null = null;

  /** The button, at any time. Whoever would pay too much hears the rule first. */
  deal(): void {
    if (!this.sbulimeBtn.active) return;
    if (this.currMoney > this.lowestPrice && !this.knowsRule()) return;
    this.sbulimeBtn.active = false;
    this.floorPrice.text = `${this.lowestPrice}`;
    const isBargain = this.currMoney <= this.lowestPrice;
    this.ending(async beat => {
      if (isBargain) this.keepWin();
      await this.shakeHands(beat);
      await (isBargain ? this.giveIn(beat) : this.cashIn(beat));
      if (isBargain) this.gameWin(closingSeconds);
      else this.gameLose();
    });
  }

  /** The first time it is said instead. */
  private knowsRule(): boolean {
    const { guize } = this.lines;
    if (this.warning) return this.warning.isHeard(guize, this);
    this.speak(guize);
    this.warning = new Warning();
    return false;
  }

  /** Before anybody knows who has won. */
  protected async shakeHands(_beat: Beat): Promise<void> {}

  protected async giveIn(beat: Beat): Promise<void> {
    await beat.say(this.lines.won);
  }

  protected async cashIn(beat: Beat): Promise<void> {
    await beat.say(this.lines.lost);
  }
}
