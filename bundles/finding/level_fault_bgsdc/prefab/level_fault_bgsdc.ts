/** An office in which the sayings of working life are taken at their word. */
import { type Component, Node, type Point, ref, register, Skeleton, stopTweens, tween } from '#engine';
import { flights } from '#game';
import { FindListLevel, findListRules, type ListSlot, NodeDragComNew, type SpokenLine, ToucheDirection } from '#kit';
import { lines, reactions, remarks } from '../lines.ts';

const ROLL = 3;
const DOVE = 4;
const PIE = 5;
const DONKEY = 6;
const SQUID = 7;
const OIL_CAKE = 8;

const CUSTOMER_SPEAKS = 1;
/** From a find in its slot until the player goes on. */
const PAUSE = 0.3;
const LAST_ARRIVES = 0.95;
const LID_SHUT = 46;

export class Plorq_Level54 extends FindListLevel {
  override findItemCfg: Record<number, string> = {
    1: '业绩的蛋',
    2: '摸到的鱼',
    [ROLL]: '同事的卷',
    [DOVE]: '客户的鸽',
    [PIE]: '老板的饼',
    [DONKEY]: '秘制犟驴',
    [SQUID]: '炒鱿鱼',
    [OIL_CAKE]: '蒸的油饼',
  };
  override findRules = {
    ...findListRules,
    taps: 'picture' as const,
    goal: 8,
    miss: { costsTime: false },
    countsAfter: 0,
  };
  override flight = flights.popUp;
  override reactions = reactions;

  bossSk = ref(Skeleton);
  bossRect = ref(Node);
  memgNanSk = ref(Skeleton);
  memgNanRect = ref(Node);
  girlSk = ref(Skeleton);
  girlRect = ref(Node);
  girlCompute = ref(Node);
  compultePop = ref(Node);
  pingmuNode = ref(Node);
  pingmuNodeTouch = ref(Node);
  wenjianNode = ref(Node);
  labaNode = ref(Node);
  /** What holds the loudspeaker among the blossoms. */
  labaHuaNode = ref(Node);
  /** What the new work makes of him. */
  donkeyEars = ref(Node);
  load = ref(Node);
  /** Over her head, once she is awake. */
  awake = ref(Node);
  /** Of her steamer. */
  lid = ref(Node);

  touchPingmuComplete = false;

  // ---- the start

  override initOne(): void {
    this.compultePop.on('touchend', () => this.closeMessage());
    for (const part of this.touchParts) part.init(() => true, this);
  }

  override init(): void {
    super.init();
    for (const part of this.touchParts) part.reset();
    for (const node of [this.compultePop, this.donkeyEars, this.load, this.awake]) node.active = false;
    this.memgNanSk.follow('head', this.donkeyEars);
    this.memgNanSk.follow('torso', this.load);
    this.touchPingmuComplete = false;
    void this.setImg(this.pingmuNode, 'image/image/pingmu2', this.getLevelId());
    this.memgNanSk.play('fuwocheng01');
    this.girlSk.play('shuijiao');
    void this.playEffect('jianpan', undefined, true);
    this.tell(lines.boss_1);
  }

  private get touchParts(): (ToucheDirection | NodeDragComNew)[] {
    const part = <T extends Component>(node: Node, type: abstract new () => T) => node.getComponent(type)!;
    return [
      part(this.pingmuNodeTouch, ToucheDirection),
      part(this.wenjianNode, NodeDragComNew),
      part(this.labaNode, NodeDragComNew),
    ];
  }

  // ---- people

  protected override figureOf(who: string): Skeleton {
    return { role_boss: this.bossSk, mengnan: this.memgNanSk, nv: this.girlSk }[who]!;
  }

  /** Nothing can be touched meanwhile. */
  private tell(line: SpokenLine, found = 0): void {
    this.beat(async beat => {
      await beat.say(line);
      if (found) this.addFindItem(found);
    });
  }

  // ---- taps

  override checkBoxCollider(_node: Node, point: Point): void {
    void this.playEffect('click');
    if (this.isHit(this.bossRect, point)) this.tell(lines.boss_2);
    else if (!this.itemIsFindById(DOVE) && this.isHit(this.girlCompute, point)) this.openMessage();
    else if (!this.askGirl(point) && !this.findAt(point) && !this.lookIntoSteamer(point) && !this.react(point)) {
      this.miss(point);
    }
  }

  itemIsFindById(id: number): boolean {
    return !!this.findIdMap[id];
  }

  private openMessage(): void {
    this.compultePop.active = true;
    void this.playEffect('kehu');
    this.beat(beat => beat.wait(CUSTOMER_SPEAKS));
  }

  private closeMessage(): void {
    this.compultePop.active = false;
    this.addFindItem(DOVE);
    void this.playEffect('click');
  }

  /** She has slept through all the rest, and has an opinion. */
  private askGirl(point: Point): boolean {
    const isAwake = this.findCount === OIL_CAKE - 1;
    if (!isAwake || !this.isHit(this.girlRect, point)) return false;
    this.awake.active = false;
    this.tell(lines.wm, OIL_CAKE);
    return true;
  }

  /** Something is in there, but it is hers: the lid falls shut until she has spoken. */
  private lookIntoSteamer(point: Point): boolean {
    const { lid } = this;
    if (this.itemIsFindById(OIL_CAKE) || !lid.parent!.worldBoxWithChildren().contains(point)) return false;
    stopTweens(lid);
    tween(lid)
      .to(0.14, { y: LID_SHUT + 26, angle: -14 }, { easing: 'quadOut' })
      .to(0.3, { y: LID_SHUT, angle: 0 }, { easing: 'bounceOut' })
      .start();
    return true;
  }

  /** All that lie there at once. */
  protected override findAt(point: Point): boolean {
    const found = this.clickParentRoot.children
      .filter(spot => spot.worldBoxWithChildren().contains(point))
      .map(spot => Number(spot.name))
      .filter(id => !this.itemIsFindById(id) && (id !== PIE || this.touchPingmuComplete));
    for (const id of found) {
      if (id === PIE) this.tell(lines.boss_3, PIE);
      else this.addFindItem(id);
    }
    return found.length > 0;
  }

  // ---- tools

  touchPingmuCB(): void {
    if (this.touchPingmuComplete) return;
    this.touchPingmuComplete = true;
    this.pingmuNodeTouch.active = false;
    void this.playEffect('fanye');
    void this.setImg(this.pingmuNode, 'image/image/pingmu', this.getLevelId());
    stopTweens(this.pingmuNode);
    tween(this.pingmuNode).set({ x: 310 }).to(0.3, { x: 0 }, { easing: 'quadOut' }).start();
  }

  dragWenJianCb(node: Node): void {
    if (!node.worldBox().intersects(this.memgNanRect.worldBox())) return;
    node.active = false;
    this.load.active = true;
    this.memgNanSk.play('fuwocheng02');
    this.tell(lines.man, DONKEY);
  }

  dragLabaStartCb(): void {
    this.labaHuaNode.active = false;
  }

  dragLabaCb(node: Node): void {
    if (!node.worldBox().intersects(this.bossRect.worldBox())) {
      this.labaHuaNode.active = true;
      return;
    }
    node.active = false;
    this.tell(lines.boss_4, SQUID);
  }

  // ---- finds

  override addFindItem(id: number): void {
    // Until it lies in its slot.
    this.touchMask.active = true;
    super.addFindItem(id, this.node);
  }

  /** It has waited for its thing. */
  protected override slotFor(id: number): ListSlot {
    return this.slots[id - 1]!;
  }

  protected override scrollList(id: number): void {
    this.scrollView.scrollToPercent({ x: (id - 1) / (this.slots.length - 1) }, 0.1);
  }

  protected override onArrival(): void {
    void this.playEffect('show');
    this.scheduleOnce(() => this.goOn(), PAUSE);
  }

  private goOn(): void {
    if (this.isComplete()) return;
    this.touchMask.active = false;
    if (this.findCount === OIL_CAKE - 1) this.wakeGirl();
  }

  private wakeGirl(): void {
    this.girlSk.play('xinglai');
    this.awake.active = true;
    void this.playEffect('xing');
  }

  /** Time to go home. */
  protected override allFound(): void {
    this.ending(async beat => {
      await beat.wait(LAST_ARRIVES);
      void this.setImg(this.pingmuNode, 'image/image/xiaban', this.getLevelId());
      this.girlSk.play('huanhu');
      void beat.sound('xiaban');
      await beat.wait(1.5);
      this.gameWin();
    });
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === ROLL) void this.playEffect('roll');
    if (id === DONKEY) this.donkeyEars.active = true;
    const remark = remarks[id];
    if (remark) this.speak(remark);
  }
}
register({ Plorq_Level54 });
