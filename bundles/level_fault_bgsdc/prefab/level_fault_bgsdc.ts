/** An office in which the sayings of working life are taken at their word. */
import { type Component, Label, Node, type Point, ref, register, Skeleton, Sprite, stopTweens, tween } from '#engine';
import { FindListLevel, findListRules } from '#game';
import { GameUtil, NodeDragComNew, ToucheDirection } from '#levelCom';
import { remarks, type Speech, speeches, type TalkType } from '../lines.ts';

const ROLL = 3;
const DOVE = 4;
const PIE = 5;
const DONKEY = 6;
const SQUID = 7;
const OIL_CAKE = 8;

const CUSTOMER_SPEAKS = 1;
const ICON_STAYS = 0.5;
const ICON_FLIES = 0.15;
const SMALL = 0.3;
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
  override findRules = { ...findListRules, taps: 'picture' as const, goal: 8, miss: { costsTime: false } };

  /** Carries a found thing's big icon. */
  flyAnim = ref(Node);
  flyIco = ref(Sprite);
  flyName = ref(Label);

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

  /** What each does while he says nothing. */
  private readonly rest: Record<TalkType, string> = { role_boss: 'daiji', mengnan: 'fuwocheng01', nv: 'shuijiao' };
  private talker: TalkType | null = null;

  // ---- the start

  override initOne(): void {
    this.compultePop.on('touchend', () => this.closeMessage());
    this.pingmuNodeTouch.on('touchend', () => this.lookBehindPage());
    for (const part of this.touchParts) part.init(() => true, this);
  }

  override init(): void {
    super.init();
    for (const part of this.touchParts) part.reset();
    for (const node of [this.flyAnim, this.compultePop, this.donkeyEars, this.load, this.awake]) node.active = false;
    this.memgNanSk.follow('head', this.donkeyEars);
    this.memgNanSk.follow('torso', this.load);
    this.touchPingmuComplete = false;
    void this.setImg(this.pingmuNode, 'image/image/pingmu2', this.getLevelId());
    for (const who of ['mengnan', 'nv'] as const) this.figure(who).play(this.rest[who]);
    void this.playEffect('jianpan', undefined, true);
    this.tell('boss_1');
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

  private figure(who: TalkType): Skeleton {
    return { role_boss: this.bossSk, mengnan: this.memgNanSk, nv: this.girlSk }[who];
  }

  /** Says it aloud; whoever speaks still breaks off. */
  private talk(clip: keyof typeof speeches, animation: string, then?: () => void): void {
    const { who, text, seconds }: Speech = speeches[clip];
    this.fallStill();
    this.stopEffect('', VOICE);
    void this.playEffect(clip, VOICE);
    this.talker = who;
    this.figure(who).play(animation);
    this.showTalkMsg(who, text, seconds, () => {
      this.fallStill();
      then?.();
    });
  }

  private fallStill(): void {
    if (this.talker) this.figure(this.talker).play(this.rest[this.talker]);
    this.talker = null;
  }

  /** Nothing can be touched meanwhile. */
  private tell(clip: keyof typeof speeches, then?: () => void, animation = TALKS[speeches[clip].who]): void {
    this.touchMask.active = true;
    this.talk(clip, animation, () => {
      this.touchMask.active = false;
      then?.();
    });
  }

  // ---- taps

  override checkBoxCollider(_node: Node, point: Point): void {
    // A finger may have been down before somebody began to speak.
    if (this.touchMask.active) return;
    void this.playEffect('click');
    if (this.isHit(this.bossRect, point)) this.tell('boss_2');
    else if (!this.itemIsFindById(DOVE) && this.isHit(this.girlCompute, point)) this.openMessage();
    else if (!this.askGirl(point) && !this.findAt(point) && !this.lookIntoSteamer(point)) this.miss(point);
  }

  itemIsFindById(id: number): boolean {
    return !!this.findIdMap[id];
  }

  private openMessage(): void {
    this.compultePop.active = true;
    this.touchMask.active = true;
    void this.playEffect('kehu');
    this.scheduleOnce(() => {
      this.touchMask.active = false;
    }, CUSTOMER_SPEAKS);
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
    this.tell('wm', () => this.addFindItem(OIL_CAKE));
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
      if (id === PIE) this.tell('boss_3', () => this.addFindItem(PIE));
      else this.addFindItem(id);
    }
    return found.length > 0;
  }

  // ---- tools

  /** A tap shows that there is another page. */
  private lookBehindPage(): void {
    if (this.touchPingmuComplete) return;
    stopTweens(this.pingmuNode);
    tween(this.pingmuNode).to(0.12, { x: -24 }, { easing: 'quadOut' }).to(0.3, { x: 0 }, { easing: 'backOut' }).start();
  }

  touchPingmuCB(): void {
    if (this.touchPingmuComplete) return;
    this.touchPingmuComplete = true;
    this.pingmuNodeTouch.active = false;
    void this.playEffect('fanye');
    void this.setImg(this.pingmuNode, 'image/image/pingmu', this.getLevelId());
    stopTweens(this.pingmuNode);
    tween(this.pingmuNode).set({ x: 310 }).to(0.3, { x: 0 }, { easing: 'quadOut' }).start();
  }

  /** A second finger may let go of something while somebody speaks: then it does not count. */
  private isDroppedOn(target: Node, dropped: Node): boolean {
    return !this.touchMask.active && dropped.worldBox().intersects(target.worldBox());
  }

  dragWenJianCb(node: Node): void {
    if (!this.isDroppedOn(this.memgNanRect, node)) return;
    node.active = false;
    this.load.active = true;
    this.rest.mengnan = 'fuwocheng02';
    this.tell('man', () => this.addFindItem(DONKEY));
  }

  dragLabaStartCb(): void {
    this.labaHuaNode.active = false;
  }

  dragLabaCb(node: Node): void {
    if (!this.isDroppedOn(this.bossRect, node)) {
      this.labaHuaNode.active = true;
      return;
    }
    node.active = false;
    this.tell('boss_4', () => this.addFindItem(SQUID), 'laba');
  }

  // ---- finds

  /** Its icon pops up large, and shrinks into the slot that has waited for it. */
  override addFindItem(id: number): void {
    if (this.findCount >= this.slots.length) return;
    this.findIdMap[id] = true;
    this.findCount++;
    this.showCount();
    this.touchMask.active = true;
    this.popUp(id);
    this.scrollView.scrollToPercent({ x: (id - 1) / (this.slots.length - 1) }, 0.1);
    this.scheduleOnce(() => this.flyToSlot(id), ICON_STAYS);
    this.onFind(id);
  }

  private nameOf(id: number): string {
    return this.findItemCfg[id]!;
  }

  private popUp(id: number): void {
    const { flyAnim, flyIco } = this;
    flyAnim.active = true;
    flyAnim.setPosition(0, 0);
    flyAnim.scale = 1;
    flyIco.frame = null;
    this.flyName.text = this.nameOf(id);
    void this.setImg(flyIco.node, `image/bigIco/${id}`, this.getLevelId());
    tween(flyIco.node).set({ scale: 0.4 }).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private flyToSlot(id: number): void {
    const slot = this.slots[id - 1]!;
    const { x, y } = GameUtil.node2NodePos(slot.icon, this.flyAnim);
    tween(this.flyAnim)
      .to(ICON_FLIES, { x, y, scale: SMALL })
      .call(() => {
        void this.playEffect('show');
        slot.show(this.nameOf(id));
        this.flyAnim.active = false;
        this.scheduleOnce(() => this.goOn(), 0.3);
      })
      .start();
  }

  private goOn(): void {
    this.touchMask.active = false;
    if (this.findCount === OIL_CAKE - 1) this.wakeGirl();
    if (this.findCount < this.slots.length) return;
    this.goHome();
    this.scheduleOnce(() => this.gameWin(), 1.5);
  }

  private goHome(): void {
    void this.setImg(this.pingmuNode, 'image/image/xiaban', this.getLevelId());
    this.girlSk.play('huanhu');
    void this.playEffect('xiaban');
  }

  private wakeGirl(): void {
    this.rest.nv = 'xinglai';
    this.girlSk.play('xinglai');
    this.awake.active = true;
    void this.playEffect('xing');
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === ROLL) void this.playEffect('roll');
    if (id === DONKEY) this.donkeyEars.active = true;
    const remark = remarks[id];
    if (remark) this.talk(remark, TALKS[speeches[remark].who]);
  }
}
register({ Plorq_Level54 });

/** One voice at a time. */
const VOICE = 'voice';
const TALKS: Record<TalkType, string> = { role_boss: 'shuohua02', mengnan: 'shuohua', nv: 'shuohua' };
