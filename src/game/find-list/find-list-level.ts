/**
 * A scene in which a set of odd things is found. Each find is circled, its icon flies into the list, and the full list
 * wins. A level of this kind is a prefab with the nodes named below, a table of names, and what its scene does by itself:
 *
 *     class Attic extends FindListLevel {
 *       override findItemCfg = { 1: '会飞的拖鞋', 2: '倒着走的钟' };
 *       override findRules = { ...findListRules, taps: 'picture' as const };
 *     }
 *
 * docs/adding-a-level.md tells how to make one.
 */
import type { Speaker } from '#art/sound/cast';
import type { SpokenLine } from '#art/sound/lines';
import type { Remark } from '#art/sound/remarks';
import { frameRefs, Label, Node, type Point, type Rect, ref, ScrollView } from '#engine';
import { nearest } from '../input/nearest.ts';
import { levelBase } from '../level/level-base.ts';
import { levelScreen } from '../level/level-screen.ts';
import { circle } from '../parts/circle.ts';
import { type ListSlot, slotsIn } from '../parts/find-slot.ts';
import { moveFound } from '../parts/move-found.ts';
import { toastScreen } from '../screens/toast-screen.ts';
import { type Flight, icon } from './flights.ts';
import { findListRules, scrollToFind } from './rules.ts';

/** The sound of a find comes first. */
const REMARK_AFTER = 0.4;
/** A thumb that taps twice means one find. */
const SAME_TAP_SECONDS = 1;

export interface FoundThing extends Partial<Remark> {
  /** In the list. */
  name: string;
  /** Of the find; "zhengque" when left out. */
  sound?: string;
  /** Seconds from the find to the remark. */
  remarkAfter?: number;
  /** Of who remarks it; "jingxia" when left out. */
  pose?: string;
  /** What is said to a tap on it while it cannot be found yet. */
  early?: SpokenLine;
}

/** A name for the list, alone or with what is heard when the thing is found. */
export type FindItem = string | FoundThing;

export abstract class FindListLevel extends levelBase {
  /** Over everything: keeps touches away while it is on. */
  touchMask = ref(Node);
  /** Its children are the slots of the list. */
  findGridNode = ref(Node);
  scrollView = ref(ScrollView);
  /** The icon of thing 1 is the first. */
  icoTextures = frameRefs();
  /** What flies into the list, where that is not the icon. */
  flyingPictures = frameRefs();
  /** Its children are the hit nodes, named by the ids of their things. */
  clickParentRoot = ref(Node);
  /** Icons fly here. */
  topLayer = ref(Node);
  /** Shows how many are found. */
  foundCount = ref(Label);

  node_fault_bg!: Node;

  /** By id, from 1. */
  abstract findItemCfg: Record<number, FindItem>;
  findRules = findListRules;
  /** How a found thing gets into the list: see flights.ts. */
  flight: Flight = icon;

  /** Makes the remarks that are nobody else's. */
  speaker: Speaker = 'girl';

  /** False where the player can still lose with a full list. */
  protected readonly isWonByFinds: boolean = true;

  findIdMap: Record<number, true> = {};
  /** Things whose answer has begun: what falls, opens or was just found. A further tap on them costs nothing. */
  protected readonly underWay = new Set<number>();
  findCount = 0;

  // ---- the start

  /** A level adds its drags and the other things that take taps. */
  override initOne(): void {
    if (this.findRules.taps !== 'spots') return;
    for (const spot of this.clickParentRoot.children) this.initClick(spot);
    for (const name of Object.keys(this.reactions)) this.initClick(this.node.find(name)!);
  }

  /** A level adds the start of its scene. */
  override init(): void {
    this.initMap(this.node_fault_bg, this.findRules.errorClick);
    this.hideTalk();
    this.showCount();
  }

  protected get slots(): ListSlot[] {
    return slotsIn(this.findGridNode);
  }

  protected get goal(): number {
    return this.findRules.goal ?? this.clickParentRoot.children.length;
  }

  protected showCount(): void {
    this.foundCount.text = `已找到 ${this.findCount}/${this.goal}`;
  }

  // ---- taps

  override normalClick(node: Node, point: Point): boolean {
    this.checkBoxCollider(node, point);
    return true;
  }

  override errClick(point: Point): void {
    if (this.findRules.taps === 'picture') this.checkBoxCollider(this.node_fault_bg, point);
    else super.errClick(point);
  }

  /** Decides what a tap does, by its place alone. A level puts the tests of its own before or after `findAt`. */
  checkBoxCollider(_node: Node, point: Point): void {
    if (!this.findAt(point) && !this.react(point)) this.miss(point);
  }

  /** False when no thing there can be found now. Where hit nodes overlap, the finger means what it is nearer to. */
  protected findAt(point: Point): boolean {
    const there = this.clickParentRoot.children.filter(
      child => this.isHit(child, point) && this.canFind(Number(child.name)),
    );
    const spot = nearest(there, point);
    const isTappedTwice = !!spot && this.underWay.has(Number(spot.name));
    const hidden = isTappedTwice
      ? undefined
      : nearest(
          there.filter(({ name }) => !this.findIdMap[Number(name)]),
          point,
        );
    if (hidden) this.find(Number(hidden.name), hidden);
    return !!hidden;
  }

  /** False for what is not there yet, and for what is found in another way than by a tap on its hit node. */
  protected canFind(_id: number): boolean {
    return true;
  }

  /** The second tap of a hasty thumb is not meant for what lies behind the find. */
  protected override react(point: Point): boolean {
    return this.thingsAt(point).some(id => this.underWay.has(id)) || super.react(point);
  }

  protected thingsAt(point: Point): number[] {
    return this.clickParentRoot.children.filter(spot => this.isHit(spot, point)).map(spot => Number(spot.name));
  }

  /** Says so where the thing is right, but cannot be found yet; that may still be a miss. */
  protected miss(point: Point): void {
    const there = this.thingsAt(point);
    if (there.some(id => this.underWay.has(id)) || (!there.length && this.tapWords(point))) return;
    const early = there.find(id => !this.findIdMap[id]);
    if (early) this.tooEarly(early, point);
    else if (there.length) toastScreen()?.showMoneyTip('已经找到啦', point);
    const { taps, errorClick, miss } = this.findRules;
    const { costsTime, sound } = miss;
    if (taps === 'picture' && errorClick) this.soundWrong();
    if (sound) void this.playEffect(sound);
    if (costsTime) levelScreen().subTime(point);
    else this.showMiss(point);
  }

  private tooEarly(id: number, point: Point): void {
    const { early } = this.item(id);
    if (early) this.speak(early);
    else toastScreen()?.showMoneyTip('还差一步…', point);
  }

  // ---- finds

  /** With its sound; the icon starts from the node. */
  find(id: number, from: Node): void {
    void this.playEffect(this.item(id).sound ?? 'zhengque');
    this.addFindItem(id, from);
  }

  protected item(id: number): FoundThing {
    const item = this.findItemCfg[id]!;
    return typeof item === 'string' ? { name: item } : item;
  }

  addFindItem(id: number, from: Node): void {
    if (this.findIdMap[id] || this.isComplete()) return;
    this.findIdMap[id] = true;
    if (this.isComplete()) this.touchMask.active = true;
    this.underWay.add(id);
    this.scheduleOnce(() => this.underWay.delete(id), SAME_TAP_SECONDS);
    this.showHit((this.clickParentRoot.child(`${id}`) ?? from).worldPosition());
    this.circle(id);
    this.scrollList(id);
    this.scheduleOnce(() => this.count(id, from), this.findRules.countsAfter);
    this.onFind(id);
  }

  /**
   * What the scene does about it: the thing itself moves, and somebody makes the remark "audio/3".
   */
  protected onFind(id: number): void {
    moveFound(this.node_fault_bg, id);
    const { remark: text, speaker = this.speaker, pose = 'jingxia', clip = `${id}`, remarkAfter } = this.item(id);
    if (text) this.scheduleOnce(() => this.speak({ text, speaker, pose, clip }), remarkAfter ?? REMARK_AFTER);
  }

  /** Seconds from the find to the end of what is said about it. */
  protected remarkEnds(id: number): number {
    const { remark, clip = `${id}`, remarkAfter = REMARK_AFTER } = this.item(id);
    return remark ? remarkAfter + this.lengthOf(clip) : 0;
  }

  private async count(id: number, from: Node): Promise<void> {
    const slot = this.slotFor(id);
    this.findCount++;
    this.showCount();
    const isLast = this.findCount >= this.goal;
    const { name } = this.item(id);
    const picture = this.flyingPictures[id - 1] ?? this.icoTextures[id - 1] ?? null;
    const arrival = this.whileOpen(this.flight({ id, name, picture, from, slot, layer: this.topLayer }));
    if (isLast && this.isWonByFinds) this.keepWin();
    if (isLast) this.allFound();
    await arrival;
    slot.show(name, this.icoTextures[id - 1]);
    this.onArrival(id);
  }

  // ---- what a level can do in its own way

  override isFound(id: number): boolean {
    return !!this.findIdMap[id];
  }

  /** Everything that wins is found, counted or not. */
  protected isComplete(): boolean {
    return Object.keys(this.findIdMap).length >= this.goal;
  }

  /** Marks the thing in the scene. */
  protected circle(id: number): void {
    const spot = this.clickParentRoot.child(`${id}`);
    if (spot) circle(spot);
  }

  protected override keepFree(): Rect[] {
    const hidden = this.clickParentRoot.children.filter(
      ({ name, isActive }) => isActive && !this.findIdMap[Number(name)],
    );
    return [...super.keepFree(), ...hidden.map(spot => spot.worldBox())];
  }

  /** The next free one. */
  protected slotFor(_id: number): ListSlot {
    return this.slots[this.findCount]!;
  }

  /** Brings the slot into view that the find will take. */
  protected scrollList(_id: number): void {
    scrollToFind(this.scrollView, this.findCount + 1, this.findRules);
  }

  /** The thing has come into the list. */
  protected onArrival(_id: number): void {}

  /** The last find is counted. */
  protected allFound(): void {
    const { after, delay } = this.findRules.win;
    this.ending(async beat => {
      await beat.wait(after);
      this.gameWin(delay);
    });
  }
}
