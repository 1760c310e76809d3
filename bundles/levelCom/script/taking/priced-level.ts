/**
 * Things that are worth something. Each find moves a counter and is judged aloud; the twelfth one decides, by the amount
 * alone. Until somebody has spoken, nothing else can be taken. A tap cuts him short. What keeps the sum from coming out is a
 * `spoiler`: somebody warns before it is taken, and names it afterwards. The prefab has a `<PricedList>`.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Label, type Node, type Point, type Rect, ref, type TouchEvent } from '#engine';
import { type Beat, flights, type ListSlot } from '#game';
import { hearHaste } from '#game/input/haste';
import { NumScrollEffect } from '../small/num-scroll-effect.ts';
import type { FindListRules } from './find-list-level.ts';
import type { PricedThing } from './priced-thing.ts';
import { type Taking, TakingLevel } from './taking-level.ts';

export const pricedRules: FindListRules = { goal: 12 };

const ROLL_SECONDS = 1.5;
/** The tap of somebody who is in a hurry anyway; an earlier one was meant for the thing. */
const HEARD_SECONDS = 0.5;

export abstract class PricedLevel extends TakingLevel {
  abstract override findItemCfg: Record<number, PricedThing>;
  override findRules = pricedRules;

  /** What the counter shows at the start. */
  abstract needMoney: number;
  /** Stands behind each price. */
  unit = '元';
  currMoney = 0;
  moneyLbl = ref(NumScrollEffect);

  /** With its price, so that nobody has to work it out from the counter. */
  override flight: typeof flights.popUp = find =>
    flights.popUp({ ...find, name: `${find.name} ${this.findItemCfg[find.id]!.price}${this.unit}` });

  isOver = false;
  private taken!: ListSlot;
  /** Ends the line that can be heard. */
  private cutShort: (() => void) | null = null;
  /** Where the last thing was taken: a second tap there meant the same one. */
  private takenFrom: Rect | null = null;
  /** Somebody wanted to go on before there was a line to cut short. */
  private isHurried = false;

  override initOne(): void {
    super.initOne();
    this.moneyLbl.init();
    hearHaste(this.touchMask, event => this.hurry(event));
  }

  /** The player taps, or begins to drag something. */
  private hurry({ startLocation }: TouchEvent): void {
    if (!this.takenFrom?.contains(startLocation)) this.isHurried = true;
    this.cutShort?.();
  }

  override init(): void {
    super.init();
    this.currMoney = this.needMoney;
    this.moneyLbl.playAnim(this.currMoney, 0);
  }

  // ---- the opening

  private opening: { beat: Beat; lines: readonly SpokenLine[] } | null = null;

  /** Said beside the play, one line after the other, until the player begins or anything else is said. */
  protected open(...lines: SpokenLine[]): void {
    const beat = this.aside(async beat => {
      for (const line of lines) await beat.say(line);
    });
    this.opening = { beat, lines };
  }

  override checkBoxCollider(node: Node, point: Point): void {
    this.opening?.beat.cancel();
    super.checkBoxCollider(node, point);
  }

  override speak(line: SpokenLine): number {
    if (!this.opening?.lines.includes(line)) this.opening?.beat.cancel();
    return super.speak(line);
  }

  // ---- a find

  override addFindItem(id: number, from: Node): void {
    this.takenFrom = from.worldBoxWithChildren();
    super.addFindItem(id, from);
  }

  /** Where something has just been taken, a thumb that goes on tapping is not wrong. */
  protected override miss(point: Point): void {
    if (!this.takenFrom?.contains(point)) super.miss(point);
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    this.opening?.beat.cancel();
    this.hush();
    this.touchMask.active = true;
    const before = this.currMoney;
    this.currMoney = this.amountAfter(this.findItemCfg[id]!.price);
    this.moneyLbl.playAnim(this.currMoney, ROLL_SECONDS);
    const change = this.currMoney - before;
    this.moneyTip(`${change > 0 ? '+' : ''}${change}`, this.moneyLbl.node);
  }

  /** A debt: what is handed over pays it off. */
  protected amountAfter(price: number): number {
    return this.currMoney - price;
  }

  protected override slotFor(id: number): ListSlot {
    this.taken = super.slotFor(id);
    return this.taken;
  }

  protected override onArrival(id: number): void {
    this.taken.node.child('price')!.getComponent(Label)!.text = `${this.findItemCfg[id]!.price}`;
    // `touchMask` keeps the input closed, and hears who is in a hurry.
    this.aside(async beat => {
      await this.judge(id, beat);
      await this.regret(id, beat);
      this.checkWin();
    });
  }

  protected override warningOf(taking: Taking): SpokenLine | undefined {
    return super.warningOf(taking) ?? this.findItemCfg[taking.id ?? 0]?.spoils?.warning;
  }

  private isSpoilt = false;

  /** Nobody goes on in vain without knowing it. */
  private async regret(id: number, beat: Beat): Promise<void> {
    const { spoils } = this.findItemCfg[id]!;
    if (!spoils || this.isSpoilt || this.findCount >= this.goal) return;
    this.isSpoilt = true;
    await this.isCutShort(spoils.regret, beat);
  }

  /** What is said and done about the find. Whoever is in a hurry cuts all of it short. */
  protected async judge(id: number, beat: Beat): Promise<void> {
    for (const line of this.saidAbout(id)) if (await this.isCutShort(line, beat)) return;
  }

  /** One after the other; a level can add what else the find gives rise to. */
  protected saidAbout(id: number): SpokenLine[] {
    return this.findItemCfg[id]!.says;
  }

  private async isCutShort(line: SpokenLine, beat: Beat): Promise<boolean> {
    const hurried = new Promise<true>(resolve => {
      const cutShort = () => {
        this.hush(line);
        resolve(true);
      };
      void beat.wait(HEARD_SECONDS).then(() => {
        if (this.isHurried) cutShort();
        else this.cutShort = cutShort;
      });
    });
    const isHurried = await Promise.race([beat.say(line).then(() => false), hurried]);
    this.cutShort = null;
    this.isHurried = false;
    return isHurried;
  }

  // ---- the end

  /** It comes after the last judgement, not after the last find. */
  protected override allFound(): void {
    if (this.isPaid()) this.keepWin();
  }

  itemIsFindById(id: number): boolean {
    return !!this.findIdMap[id];
  }

  checkWin(): void {
    if (this.isOver) return;
    this.touchMask.active = this.findCount >= this.goal;
    if (!this.touchMask.active) return;
    this.isOver = true;
    if (this.isPaid()) this.won();
    else this.lost();
  }

  protected isPaid(): boolean {
    return this.currMoney <= 0;
  }

  protected won(): void {
    this.gameWin(1);
  }

  protected lost(): void {
    this.gameLose();
  }
}
