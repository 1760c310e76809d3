/**
 * Things that are worth something. Each find moves a counter and is judged aloud; the twelfth one decides, by the amount
 * alone. Until somebody has spoken, nothing else can be taken.
 */
import type { SpokenLine } from '#art/sound/lines';
import { Label, ref } from '#engine';
import { type Beat, type FindSlot, type FoundThing, flights } from '#game';
import { NumScrollEffect } from '../small/num-scroll-effect.ts';
import { TakingLevel, takingRules } from './taking-level.ts';

export interface PricedThing extends FoundThing {
  price: number;
  /** What is said of it, one after the other. */
  says: SpokenLine[];
}

const ROLL_SECONDS = 1.5;

export abstract class PricedLevel extends TakingLevel {
  abstract override findItemCfg: Record<number, PricedThing>;
  override findRules = { ...takingRules, goal: 12 };
  override flight = flights.popUp;

  /** What the counter shows at the start. */
  abstract needMoney: number;
  currMoney = 0;
  moneyLbl = ref(NumScrollEffect);

  isOver = false;
  private taken!: FindSlot;

  override initOne(): void {
    super.initOne();
    this.moneyLbl.init();
  }

  override init(): void {
    super.init();
    this.isOver = false;
    this.currMoney = this.needMoney;
    this.moneyLbl.playAnim(this.currMoney, 0);
    for (const slot of this.slots) this.writePrice(slot, '');
  }

  private writePrice(slot: FindSlot, price: string): void {
    slot.node.child('price')!.getComponent(Label)!.text = price;
  }

  // ---- a find

  protected override onFind(id: number): void {
    super.onFind(id);
    this.touchMask.active = true;
    this.currMoney = this.amountAfter(this.findItemCfg[id]!.price);
    this.moneyLbl.playAnim(this.currMoney, ROLL_SECONDS);
  }

  /** A debt: what is handed over pays it off. */
  protected amountAfter(price: number): number {
    return this.currMoney - price;
  }

  protected override slotFor(id: number): FindSlot {
    this.taken = super.slotFor(id);
    return this.taken;
  }

  protected override onArrival(id: number): void {
    this.writePrice(this.taken, `${this.findItemCfg[id]!.price}`);
    this.beat(async beat => {
      await this.judge(id, beat);
      this.checkWin();
    });
  }

  /** What is said and done about the find. */
  protected async judge(id: number, beat: Beat): Promise<void> {
    for (const line of this.findItemCfg[id]!.says) await beat.say(line);
  }

  // ---- the end

  /** It comes after the last judgement, not after the last find. */
  protected override allFound(): void {}

  itemIsFindById(id: number): boolean {
    return !!this.findIdMap[id];
  }

  checkWin(): void {
    if (this.isOver) return;
    if (this.findCount < this.goal) {
      this.touchMask.active = false;
      return;
    }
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
