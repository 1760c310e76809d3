/**
 * Grandmother turns eighty and comes home to an empty house: 520 guests are hiding in it. Each place that is found adds
 * its people to the counter.
 */
import {
  Animation,
  cloneNode,
  frameRefs,
  Label,
  Node,
  type Point,
  ref,
  register,
  ScrollView,
  Skeleton,
  type SpriteFrame,
  tween,
} from '#engine';
import { flights } from '#game';
import {
  closingSeconds,
  findListRules,
  type ListSlot,
  levelBase,
  NodeDragComNew,
  type SpokenLine,
  scrollToFind,
  slotsIn,
  ToucheDirectionExtension,
} from '#kit';
import { addRoleCfg, findItemCfg, lines, wonders } from '../lines.ts';
import { nestedImage, nestedWomen } from '../nested.ts';

const PHONE = 7;
const COMPUTER = 8;
const CARD = 9;
const WOMAN = 10;
const AIR_MAN = 11;
const DISGUISED = 12;

const AIR_MAN_SIZE = { width: 285, height: 414 };
const REMARK_AFTER = 0.4;
/** So high her guests lift the grandmother. */
const LIFTED = 100;
/** Where the hammer strikes. */
const ON_DESK: Point = { x: -142, y: -158 };
const ON_FLOOR: Point = { x: -84, y: -445 };

const rules = { ...findListRules, scrollsFrom: 4 };

export class Plorq_Level98 extends levelBase {
  override reactions: Record<string, SpokenLine> = wonders;
  findItemCfg = findItemCfg;
  addRoleCfg = addRoleCfg;
  /** Below "image/image/". */
  findItemImgPath: Record<number, string> = {
    1: 'role_03',
    2: 'role_02',
    3: 'role-chuanghu',
    4: 'diban-role',
    5: 'role-guizi',
    6: 'role-cesuo',
    [PHONE]: 'txl',
    [COMPUTER]: 'wj',
    [CARD]: 'ico/ico_9',
    [AIR_MAN]: 'q',
    [DISGUISED]: 'role_05',
  };
  /** All that flies into the list or is shown there. */
  images = frameRefs();

  touchMask = ref(Node);
  findGridNode = ref(Node);
  ScrollView = ref(ScrollView);
  /** People found, of all. */
  lab_findNum!: Label;
  flyRoot = ref(Node);
  node_fault_bg!: Node;

  phoneNode = ref(Node);
  compulteNode = ref(Node);
  /** What is looked at from near. */
  itemUI = ref(Node);

  role_1 = ref(Node);
  role_2 = ref(Node);
  role_3 = ref(Node);
  role_4 = ref(Node);
  role_5 = ref(Node);
  role_6 = ref(Node);
  role_12 = ref(Node);
  /** One inside the other: the last child is the outermost. */
  role_10 = ref(Node);
  role_11 = ref(Skeleton);
  /** Where the pump works, and where he is tapped once he stands. */
  role11_Rect = ref(Node);
  role11_Rect2 = ref(Node);

  role2_zhuozi = ref(Node);
  role4_diban = ref(Node);
  role3_chuanglian = ref(Node);
  role3_chuanglian_pic = ref(Node);
  role5_men = ref(Node);
  role6_men = ref(Node);
  role12_touch = ref(Node);
  yifuTouchRect = ref(Node);
  yifuCard = ref(Node);

  hummerNode = ref(Node);
  chuiziAnim = ref(Animation);
  dqtRect = ref(Node);
  party = ref(Node);
  sk_oldWoman!: Skeleton;
  /** Covers on their way out. */
  leaving = ref(Node);

  needRoleNum = 520;
  curRoleNum = 0;
  role10ClickCount = 0;
  role10GridIndex = -1;
  isClick10 = false;
  findCount = 0;
  findIdMap: Record<number, true> = {};

  // ---- the start

  override initOne(): void {
    for (const swipe of this.swipes) swipe.init(() => true, this);
    for (const tool of this.tools) tool.init(() => true, this);
    this.ScrollView.scrollToOffset({ x: 0, y: 0 }, 0.1);
  }

  private get swipes(): ToucheDirectionExtension[] {
    const covers = [this.yifuTouchRect, this.role12_touch, this.role3_chuanglian];
    return covers.map(cover => cover.getComponent(ToucheDirectionExtension)!);
  }

  private get tools(): NodeDragComNew[] {
    return [this.hummerNode, this.dqtRect].map(tool => tool.getComponent(NodeDragComNew)!);
  }

  private get slots(): ListSlot[] {
    return slotsIn(this.findGridNode);
  }

  override init(): void {
    this.initMap(this.node_fault_bg, false);
    this.findIdMap = {};
    for (const part of [...this.swipes, ...this.tools]) part.reset();
    const covers = [this.role2_zhuozi, this.role3_chuanglian_pic, this.role4_diban, this.role5_men, this.role6_men];
    for (const node of [this.phoneNode, this.compulteNode, this.role11_Rect, ...covers]) node.active = true;
    const later = [this.touchMask, this.itemUI, this.role_12, this.chuiziAnim.node, this.role11_Rect2, this.yifuCard];
    for (const node of [...later, this.party]) node.active = false;
    this.hideTalk();
    this.role_11.play('daiji01');
    for (const slot of this.slots) {
      slot.clear();
      numberOf(slot).text = '';
    }
    this.findCount = 0;
    this.isClick10 = false;
    this.role10GridIndex = -1;
    this.role10ClickCount = 0;
    this.showNextRole10();
    this.curRoleNum = 0;
    this.refrehsFindNum();
  }

  refrehsFindNum(): void {
    this.lab_findNum.text = `${this.curRoleNum}/${this.needRoleNum}`;
  }

  // ---- taps

  override errClick(point: Point): void {
    this.checkBoxCollider(point);
  }

  /** The first that is there and can be seen. */
  checkBoxCollider(point: Point): void {
    const places: [Node, () => void, isOpen?: boolean][] = [
      [this.phoneNode, () => this.showFindItemUI(PHONE)],
      [this.role_1, () => this.addFindItem(1, this.role_1)],
      [this.compulteNode, () => this.showFindItemUI(COMPUTER)],
      [this.role11_Rect2, () => this.findAirMan()],
      [this.role_2, () => this.addFindItem(2, this.role_2), !this.role2_zhuozi.active],
      [this.role_3, () => this.addFindItem(3, this.role_3), !this.role3_chuanglian.active],
      [this.role_4, () => this.addFindItem(4, this.role_4), !this.role4_diban.active],
      [this.role5_men, () => this.openDoor(this.role5_men)],
      [this.role_5, () => this.addFindItem(5, this.role_5)],
      [this.role6_men, () => this.openDoor(this.role6_men)],
      [this.role_6, () => this.addFindItem(6, this.role_6)],
      [this.role_12, () => this.addFindItem(DISGUISED, this.role_12)],
    ];
    const found = places.find(([node, , isOpen = true]) => isOpen && this.isHit(node, point));
    if (found) {
      found[0].active = false;
      found[1]();
    } else if (this.nextWoman && this.isHit(this.role_10, point)) this.findWoman(this.nextWoman);
    else if (this.isHit(this.yifuCard, point)) {
      this.yifuCard.active = false;
      this.addFindItem(CARD, this.yifuCard);
    } else if (!this.react(point)) this.showMiss(point);
  }

  /** At what wants to be pulled away. */
  wonder({ name }: Node): void {
    this.speak(this.reactions[name]!);
  }

  private findAirMan(): void {
    this.role_11.node.active = false;
    this.addFindItem(AIR_MAN, this.role_11.node, false);
  }

  showFindItemUI(id: number): void {
    const { itemUI } = this;
    itemUI.active = true;
    for (const other of [PHONE, COMPUTER]) itemUI.child(`${other}`)!.active = other === id;
    itemUI.once('touchend', () => {
      itemUI.active = false;
      this.addFindItem(id, itemUI.child(`${id}`)!);
    });
  }

  override isFound(id: number): boolean {
    return id === WOMAN ? !this.nextWoman : !!this.findIdMap[id];
  }

  // ---- the woman

  private get nextWoman(): Node | undefined {
    return this.role_10.children[this.role_10.children.length - this.role10ClickCount - 1];
  }

  private findWoman(woman: Node): void {
    this.role10ClickCount++;
    this.addFindItem(WOMAN, woman);
    this.showNextRole10();
  }

  showNextRole10(): void {
    const { nextWoman } = this;
    for (const woman of this.role_10.children) woman.active = woman === nextWoman;
    if (nextWoman) tween(nextWoman).set({ scaleY: 0.86 }).to(0.25, { scaleY: 1 }, { easing: 'backOut' }).start();
  }

  // ---- covers

  /** It no longer counts, but is still seen as it goes. */
  private takeAway(cover: Node, way: { x?: number; y?: number; scaleX?: number; scaleY?: number }): void {
    cover.active = false;
    const look = this.leaving.addChild(cloneNode(cover.child('look')!));
    look.position = this.leaving.toLocal(cover.worldPosition());
    const { x = 0, y = 0, ...shape } = way;
    tween(look)
      .to(0.35, { x: look.x + x, y: look.y + y, ...shape, opacity: 60 }, { easing: 'sineIn' })
      .call(() => look.destroy())
      .start();
  }

  private openDoor(door: Node): void {
    this.takeAway(door, { x: -door.width / 2, scaleX: 0.1 });
    void this.playEffect('men');
  }

  yifuTouchRectEnd(): void {
    if (!this.yifuTouchRect.active) return;
    this.takeAway(this.yifuTouchRect, { y: 90 });
    this.yifuCard.active = true;
  }

  role12TouchEnd(): void {
    if (!this.role12_touch.active) return;
    this.takeAway(this.role12_touch, { y: -90, scaleY: 0.1 });
    this.role_12.active = true;
    void this.playEffect('gun');
  }

  role3ChuanglianEnd(): void {
    if (!this.role3_chuanglian.active) return;
    this.role3_chuanglian.active = false;
    this.takeAway(this.role3_chuanglian_pic, { x: -70, scaleX: 0.12 });
    void this.playEffect('chuanglian');
  }

  // ---- tools

  private isDroppedOn(target: Node, tool: Node): boolean {
    return target.active && tool.worldBox().intersects(target.worldBox());
  }

  dragDQTEnd(pump: Node): void {
    if (!this.isDroppedOn(this.role11_Rect, pump)) return;
    pump.active = this.role11_Rect.active = false;
    this.touchMask.active = true;
    void this.playEffect('daqitong');
    this.role_11.play('daqi', false);
    this.scheduleOnce(() => {
      this.role11_Rect2.active = true;
      this.role_11.play('daiji02');
      this.touchMask.active = false;
    }, this.role_11.durationOf('daqi'));
  }

  dragHummerEnd(hammer: Node): void {
    if (this.isDroppedOn(this.role2_zhuozi, hammer)) this.smash(this.role2_zhuozi, ON_DESK, 'mutou');
    else if (this.isDroppedOn(this.role4_diban, hammer)) this.smash(this.role4_diban, ON_FLOOR, 'dimian');
  }

  private smash(cover: Node, place: Point, sound: string): void {
    const { chuiziAnim, hummerNode, touchMask } = this;
    touchMask.active = true;
    hummerNode.active = false;
    chuiziAnim.node.position = place;
    chuiziAnim.node.active = true;
    chuiziAnim.play('hammerAnim');
    chuiziAnim.events.once('finished', () => {
      chuiziAnim.node.active = false;
      this.takeAway(cover, { y: -40, scaleY: 0.2 });
      void this.playEffect(sound);
      touchMask.active = false;
      hummerNode.active = true;
    });
  }

  // ---- finds

  addFindItem(id: number, from: Node, isSized = true): void {
    const slot = this.slots[this.takeSlot(id)]!;
    scrollToFind(this.ScrollView, this.findCount, rules);
    this.findIdMap[id] = true;
    this.curRoleNum += this.addRoleCfg[id]!;
    this.refrehsFindNum();
    this.showHit(from.worldPosition());
    void this.playEffect('zhengque');
    void this.fly(id, from, isSized, slot);
    if (this.curRoleNum >= this.needRoleNum) this.celebrate();
    else this.remark(id);
  }

  /** All women share one. */
  private takeSlot(id: number): number {
    const next = Object.keys(this.findIdMap).length;
    if (id !== WOMAN) {
      this.findCount++;
      return next;
    }
    if (!this.isClick10) {
      this.isClick10 = true;
      this.findCount++;
      this.role10GridIndex = next;
    }
    return this.role10GridIndex;
  }

  private image(path: string): SpriteFrame {
    return this.images.find(({ name }) => name === `image/image/${path}`)!;
  }

  private async fly(id: number, from: Node, isSized: boolean, slot: ListSlot): Promise<void> {
    const { name } = this.findItemCfg[id]!;
    const picture = this.image(id === WOMAN ? nestedImage(this.role10ClickCount) : this.findItemImgPath[id]!);
    const size = isSized ? undefined : AIR_MAN_SIZE;
    await this.whileOpen(flights.sized({ id, name, picture, from, size, slot, layer: this.flyRoot }));
    slot.show(name, this.image(`ico/ico_${id}`));
    numberOf(slot).text = `${id === WOMAN ? this.role10ClickCount : this.addRoleCfg[id]}`;
    if (this.curRoleNum >= this.needRoleNum) this.gameWin(closingSeconds);
  }

  private remark(id: number): void {
    const isInnermost = id === WOMAN && this.role10ClickCount === nestedWomen;
    if (id === WOMAN && this.role10ClickCount > 1 && !isInnermost) return;
    this.scheduleOnce(() => {
      if (this.curRoleNum >= this.needRoleNum) return;
      if (isInnermost) this.speak(lines.daodi);
      else {
        const { remark: text } = this.findItemCfg[id]!;
        this.speak({ text, speaker: 'oldWoman', clip: `${id}`, pose: 'jingxia' });
      }
    }, REMARK_AFTER);
  }

  private celebrate(): void {
    this.keepWin();
    this.party.active = true;
    void this.playEffect('huanhu');
    const { node } = this.sk_oldWoman;
    this.sk_oldWoman.play('huanhu');
    this.ending(async beat => {
      await beat.move(node, 0.4, { y: node.y + LIFTED }, { easing: 'backOut' });
      await beat.say(lines.jieju);
    });
  }
}
register({ Plorq_Level98 });

const numberOf = (slot: ListSlot): Label => slot.node.child('num')!.getComponent(Label)!;
