/**
 * What a `TakingLevel` does about its finds: each goes into the list under the scene, and somebody may have a word to say
 * about it. What lies in the scene as it is has a `<Spot>`, and is found where it lies.
 */
import type { Speaker } from '#art/sound/cast';
import { frameRefs, Label, Node, type Point, type Rect, ref, ScrollView } from '#engine';
import {
  circle,
  type FoundThing,
  flights,
  type ListSlot,
  levelBase,
  levelScreen,
  moveFound,
  scrollToFind,
  slotsIn,
} from '#game';
import { nearest } from '#game/input/nearest';
import { toastScreen } from '#game/screens/toast-screen';

export interface FindListRules {
  /** Finds that fill the list. */
  goal: number;
  /** A tap in vain sounds wrong, and costs what the level's row says. */
  missCosts?: boolean;
  /** The first find that scrolls the list. */
  scrollsFrom?: number;
}

/** Until a find is counted. */
const COUNTS_AFTER = 0.1;
/** The sound of a find comes first. */
const REMARK_AFTER = 0.4;
/** A thumb that taps twice means one find. */
const SAME_TAP_SECONDS = 1;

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
  abstract findItemCfg: Record<number, FoundThing>;
  abstract findRules: FindListRules;
  /** How a found thing gets into the list: see flights.ts. */
  flight: typeof flights.popUp = flights.icon;

  /** Makes the remarks that are nobody else's. */
  speaker: Speaker = 'girl';

  findIdMap: Record<number, true> = {};
  /** Things whose answer has begun: what falls, opens or was just found. A further tap on them costs nothing. */
  protected readonly underWay = new Set<number>();
  findCount = 0;

  // ---- the start

  /** A level adds its drags and the other things that take taps. */
  override initOne(): void {}

  /** A level adds the start of its scene. */
  override init(): void {
    this.initMap(this.node_fault_bg);
    this.hideTalk();
    this.showCount();
  }

  protected get slots(): ListSlot[] {
    return slotsIn(this.findGridNode);
  }

  protected get goal(): number {
    return this.findRules.goal;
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
    this.checkBoxCollider(this.node_fault_bg, point);
  }

  /** Decides what a tap does, by its place alone. A level puts the tests of its own before it. */
  checkBoxCollider(_node: Node, point: Point): void {
    if (!this.findAt(point) && !this.react(point)) this.miss(point);
  }

  /** False when no thing there can be found now. Where hit nodes overlap, the finger means what it is nearer to. */
  private findAt(point: Point): boolean {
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

  private thingsAt(point: Point): number[] {
    return this.clickParentRoot.children.filter(spot => this.isHit(spot, point)).map(spot => Number(spot.name));
  }

  /** Says so where the thing is right, but cannot be found yet; that may still be a miss. */
  protected miss(point: Point): void {
    const there = this.thingsAt(point);
    if (there.some(id => this.underWay.has(id)) || (!there.length && this.tapWords(point))) return;
    const early = there.find(id => !this.findIdMap[id]);
    if (early) this.tooEarly(early, point);
    else if (there.length) toastScreen()?.showMoneyTip('已经找到啦', point);
    if (!this.findRules.missCosts) return this.showMiss(point);
    this.soundWrong();
    levelScreen().subTime(point);
  }

  private tooEarly(id: number, point: Point): void {
    const { early } = this.findItemCfg[id]!;
    if (early) this.speak(early);
    else toastScreen()?.showMoneyTip('还差一步…', point);
  }

  // ---- finds

  /** With its sound; the icon starts from the node. */
  find(id: number, from: Node): void {
    void this.playEffect(this.findItemCfg[id]!.sound ?? 'zhengque');
    this.addFindItem(id, from);
  }

  addFindItem(id: number, from: Node): void {
    if (this.findIdMap[id] || this.isComplete()) return;
    this.findIdMap[id] = true;
    if (this.isComplete()) this.touchMask.active = true;
    this.underWay.add(id);
    this.scheduleOnce(() => this.underWay.delete(id), SAME_TAP_SECONDS);
    this.showHit((this.clickParentRoot.child(`${id}`) ?? from).worldPosition());
    this.circle(id);
    scrollToFind(this.scrollView, this.findCount + 1, this.findRules.scrollsFrom);
    this.scheduleOnce(() => this.count(id, from), COUNTS_AFTER);
    this.onFind(id);
  }

  /**
   * What the scene does about it: the thing itself moves, and somebody makes the remark "audio/3".
   */
  protected onFind(id: number): void {
    moveFound(this.node_fault_bg, id);
    const thing = this.findItemCfg[id]!;
    const { remark: text, speaker = this.speaker, pose = 'jingxia', clip = `${id}`, remarkAfter } = thing;
    if (text) this.scheduleOnce(() => this.speak({ text, speaker, pose, clip }), remarkAfter ?? REMARK_AFTER);
  }

  /** Seconds from the find to the end of what is said about it. */
  protected remarkEnds(id: number): number {
    const { remark, clip = `${id}`, remarkAfter = REMARK_AFTER } = this.findItemCfg[id]!;
    return remark ? remarkAfter + this.lengthOf(clip) : 0;
  }

  private async count(id: number, from: Node): Promise<void> {
    const slot = this.slotFor(id);
    this.findCount++;
    this.showCount();
    const { name } = this.findItemCfg[id]!;
    const picture = this.flyingPictures[id - 1] ?? this.icoTextures[id - 1] ?? null;
    const arrival = this.whileOpen(this.flight({ id, name, picture, from, slot, layer: this.topLayer }));
    if (this.findCount >= this.goal) this.allFound();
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

  /** The thing has come into the list. */
  protected onArrival(_id: number): void {}

  /** The last find is counted. */
  protected allFound(): void {
    this.keepWin();
  }
}
