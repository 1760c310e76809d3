/** A flat at night in which twelve things are wrong. Some of them show only after a touch. */
import { Animation, Node, type Point, type Rect, ref, register, tween } from '#engine';
import { closingSeconds, FindListLevel, findListRules, GameUtil, NodeDragComNew, ToucheDirectionExtension } from '#kit';
import { lines, oddThings } from '../lines.ts';

/** Things that take more than a tap on their hit node. */
const TV_NEWS = 3;
const DOLL = 7;
const TEA = 8;
const FALLING = 12;

const CHANGE_SECONDS = 3;
const FULL_CUP = 58;
const SIP = 25;

export class Plorq_Level27 extends FindListLevel {
  override findItemCfg = oddThings;
  override reactions = { cat: lines.mao, clock: lines.zhong, painting: lines.hua };
  override findRules = { ...findListRules, win: { after: 0.5, delay: closingSeconds } };

  fenglingAnim = ref(Animation);
  /** Holds the doll's three poses. */
  wawaRoot = ref(Node);
  /** As high as the tea in the cup. */
  milkTeaMask = ref(Node);
  yaokongqqi = ref(Node);
  /** Where the remote control works. */
  tvRect = ref(Node);
  /** The picture on the screen. */
  tv1 = ref(Node);
  phoneRect = ref(Node);
  phoneView = ref(Node);
  phoneViewMask = ref(Node);
  chuanglianNode = ref(Node);
  zhuiLouAnim = ref(Animation);

  node_night!: Node;

  private wawaIndex = 0;

  private get remote(): NodeDragComNew {
    return this.yaokongqqi.getComponent(NodeDragComNew)!;
  }

  // ---- the start

  override initOne(): void {
    super.initOne();
    this.phoneViewMask.on('touchend', () => {
      this.phoneView.active = false;
    });
    this.remote.init(() => !this.tv1.active, this);
    const swipe = this.clickParentRoot.child(`${FALLING}`)!.getComponent(ToucheDirectionExtension)!;
    swipe.init(() => this.chuanglianNode.active && !this.touchMask.active, this);
    for (const node of [this.phoneRect, ...this.wawaRoot.children]) this.initClick(node);
  }

  override init(): void {
    super.init();
    this.remote.reset();
    this.chuanglianNode.active = true;
    this.zhuiLouAnim.node.active = false;
    this.tv1.active = false;
    this.phoneView.active = false;
    this.fenglingAnim.play('fengLingAnim');

    this.wawaIndex = 0;
    this.wawaChange();
    this.schedule(this.wawaChange, CHANGE_SECONDS);
    this.milkTeaMask.height = FULL_CUP;
    this.schedule(this.milkTeaChange, CHANGE_SECONDS);

    void this.playEffect('ye', undefined, true);
    this.speak(lines.kaitou);
  }

  /** The doll takes its next pose. */
  wawaChange(): void {
    this.wawaIndex++;
    const { children } = this.wawaRoot;
    for (const [index, pose] of children.entries()) pose.active = index === this.wawaIndex % children.length;
  }

  /** Somebody takes a sip; an empty cup is full again. */
  milkTeaChange(): void {
    const mask = this.milkTeaMask;
    if (mask.height === 0) mask.height = FULL_CUP;
    tween(mask)
      .to(0.5, { height: Math.max(0, mask.height - SIP) })
      .start();
  }

  // ---- taps

  override checkBoxCollider(_node: Node, point: Point): void {
    const isDecided =
      this.catchDoll(point) ||
      this.openPhone(point) ||
      this.findAt(point) ||
      this.openCurtain(point) ||
      this.react(point);
    if (!isDecided) this.miss(point);
  }

  protected override canFind(id: number): boolean {
    return id === TV_NEWS ? this.tv1.active : id !== FALLING;
  }

  private catchDoll(point: Point): boolean {
    const pose = this.wawaRoot.children.find(child => child.worldBox().contains(point));
    if (!pose || this.findIdMap[DOLL]) return false;
    GameUtil.nodeToNodePos(this.clickParentRoot.child(`${DOLL}`)!, pose);
    this.unschedule(this.wawaChange);
    this.find(DOLL, pose);
    return true;
  }

  private openPhone(point: Point): boolean {
    if (!this.isHit(this.phoneRect, point)) return false;
    this.phoneView.active = true;
    return true;
  }

  private openCurtain(point: Point): boolean {
    if (!this.isHit(this.chuanglianNode, point)) return false;
    this.drawCurtain();
    return true;
  }

  /** By a tap, or as one does with curtains. Something falls past the window. */
  drawCurtain(): void {
    const { chuanglianNode, zhuiLouAnim } = this;
    // A slanting swipe counts in two directions.
    if (!chuanglianNode.active) return;
    chuanglianNode.active = false;
    this.underWay.add(FALLING);
    zhuiLouAnim.node.active = true;
    zhuiLouAnim.play('zhuiLouAnim');
    zhuiLouAnim.events.once('finished', () => {
      zhuiLouAnim.node.active = false;
      this.find(FALLING, zhuiLouAnim.node.children[0]!);
    });
  }

  // ---- what the scene does

  /** The girl says what to do with the remote control, and speaks of the news: then they have to be seen. */
  protected override keepFree(): Rect[] {
    return [...super.keepFree(), this.yaokongqqi.worldBox(), this.tvRect.worldBox()];
  }

  protected override onFind(id: number): void {
    super.onFind(id);
    if (id === TEA) this.unschedule(this.milkTeaChange);
  }

  /** It gets light, and all is well. */
  protected override allFound(): void {
    super.allFound();
    tween(this.node_night).to(1, { opacity: 0 }).start();
  }

  /** The remote control was let go. */
  dragYaoKongQiEnd(node: Node): void {
    if (!node.worldBox().intersects(this.tvRect.worldBox())) return void this.speak(lines.dianshi);
    this.tv1.active = true;
    void this.playEffect('dianshiji');
  }
}
register({ Plorq_Level27 });
