/**
 * Things that are worth something are taken, one after the other. Each moves the counter of the `<PricedList>` and is judged
 * aloud. Until somebody has spoken, nothing else can be taken, unless the deal is one of `severalAtOnce`; a tap cuts all of
 * it short. The last one decides, by the amount alone:
 *
 *     private readonly rent = sell(things, { from: 100000 });
 *     await story.turn(this.rent);
 *     if (this.rent.isPaid) …
 *
 * What keeps the sum from coming out is a `spoiler`, and named once it is taken.
 */
import type { SpokenLine } from '#art/sound/lines';
import type { Node, Point, Rect, TouchEvent } from '#engine';
import type { Beat } from '#game';
import { NumScrollEffect } from '../small/num-scroll-effect.ts';
import { FindAll } from './find-all.ts';
import type { PricedThings } from './priced-thing.ts';
import type { OnFind } from './search.ts';
import type { ToldLevel } from './told-level.ts';

export interface Deal {
  /** What the counter shows at the start. */
  from: number;
  /** What it has to reach; 0 when left out, as for a debt. */
  to?: number;
  /** Things that are taken until it is decided; 12 when left out. */
  goal?: number;
  /** The next thing can be taken while the last one is still judged, of which no more is said then. */
  severalAtOnce?: boolean;
  /** Said beside the play, one after the other, until the player begins. */
  opening?: readonly SpokenLine[];
  onFind?: OnFind;
  /** Before it is judged, and after. */
  before?: (id: number, beat: Beat) => Promise<unknown>;
  after?: (id: number, beat: Beat) => Promise<unknown>;
}

export const PRICED_GOAL = 12;

const ROLL_SECONDS = 1.5;
/** The tap of somebody who is in a hurry anyway; an earlier one was meant for the thing. */
const HEARD_SECONDS = 0.5;

export class Sale extends FindAll {
  private opening!: Beat;
  private counter!: NumScrollEffect;
  private isSpoilt = false;
  /** Where the last thing was taken: a second tap there meant the same one. */
  private takenFrom: Rect | null = null;
  /** Somebody wants to go on, maybe before there is a line to cut short. */
  private isHurried = false;
  /** Of the last thing. */
  private judgement: Beat | null = null;

  constructor(
    private readonly things: PricedThings,
    private readonly deal: Deal,
  ) {
    super(things, deal.onFind);
  }

  override get goal(): number {
    return this.deal.goal ?? PRICED_GOAL;
  }

  /** A debt is paid off, anything else adds up. */
  private get way(): number {
    return Math.sign((this.deal.to ?? 0) - this.deal.from);
  }

  /** On the counter, after these. */
  private amountWith(taken: ReadonlySet<number>): number {
    return [...taken].reduce((amount, id) => amount + this.way * this.things[id]!.price, this.deal.from);
  }

  private pays(taken: ReadonlySet<number>): boolean {
    return this.way * (this.amountWith(taken) - (this.deal.to ?? 0)) >= 0;
  }

  get amount(): number {
    return this.amountWith(this.found);
  }

  get isPaid(): boolean {
    return this.pays(this.found);
  }

  protected override isWonWith(taken: ReadonlySet<number>): boolean {
    return this.pays(taken) || this.level.wins(this);
  }

  override begin(level: ToldLevel, done: (answer: void) => void): void {
    super.begin(level, done);
    this.counter = level.node.getComponentsInChildren(NumScrollEffect)[0]!;
    this.counter.init();
    this.counter.playAnim(this.amount, 0);
    this.opening = level.aside(async beat => {
      for (const line of this.deal.opening ?? []) await beat.say(line);
    });
  }

  // ---- touches

  override tap(point: Point): boolean {
    this.opening.cancel();
    return super.tap(point);
  }

  drop(): boolean {
    this.opening.cancel();
    return false;
  }

  /** Where something has just been taken, a thumb that goes on tapping is not wrong. */
  override miss(point: Point): boolean {
    return !!this.takenFrom?.contains(point) || super.miss(point);
  }

  hurry({ startLocation }: TouchEvent): void {
    if (!this.takenFrom?.contains(startLocation)) this.isHurried = true;
  }

  // ---- a find

  protected override async collect(id: number, from: Node): Promise<void> {
    this.opening.cancel();
    this.judgement?.cancel();
    this.level.hush();
    this.takenFrom = from.worldBoxWithChildren();
    this.isHurried = false;
    this.count(this.things[id]!.price);
    const script = async (beat: Beat) => {
      await super.collect(id, from);
      await this.judge(id, beat);
    };
    const goesOn = this.deal.severalAtOnce && !this.isComplete;
    this.judgement = goesOn ? this.level.aside(script) : this.level.beat(script);
  }

  private count(price: number): void {
    const change = this.way * price;
    this.counter.playAnim(this.amount, ROLL_SECONDS);
    this.level.moneyTip(`${change > 0 ? '+' : ''}${change}`, this.counter.node);
  }

  private async judge(id: number, beat: Beat): Promise<void> {
    const { before, after } = this.deal;
    await before?.(id, beat);
    await this.hear(this.things[id]!.says, beat);
    await after?.(id, beat);
    await this.regret(id, beat);
  }

  /** Nobody goes on in vain without knowing it. */
  private async regret(id: number, beat: Beat): Promise<void> {
    const { spoils } = this.things[id]!;
    if (!spoils || this.isSpoilt || this.isComplete) return;
    this.isSpoilt = true;
    await this.hear([spoils], beat);
  }

  /** Whoever is in a hurry cuts all of it short. */
  private async hear(lines: readonly SpokenLine[], beat: Beat): Promise<void> {
    for (const line of lines) {
      const said = beat.say(line);
      void beat.wait(HEARD_SECONDS).then(() => this.isHurried && beat.hurry());
      await said;
      this.isHurried = false;
      if (beat.wasHurried) return;
    }
  }
}

export const sell = (things: PricedThings, deal: Deal): Sale => new Sale(things, deal);
