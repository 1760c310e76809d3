/**
 * A child visits the father, who works far from home and says that all is well. Whatever is found to the contrary, he
 * has an answer to. Then it is time to part.
 */
import { G } from '#core';
import { Node, type Point, ref, register, Skeleton } from '#engine';
import { type Beat, FindListLevel, findListRules, PolygonCollider, type SpokenLine, ToucheDirection } from '#kit';
import { lines, replies, secrets } from '../lines.ts';
import { TrainMove } from '../train-move.ts';

/** Things that take more than a tap on their hit node. */
const LEG = 1;
const DINNER = 4;
const ALLOWANCE = 7;
const TABLET = 8;
const NIGHT_SHIFT = 10;
const TICKET = 12;

const GROWL_SECONDS = 2;
const THOUGHT_SECONDS = 2.1;
const GIFT_SLIDES_TO = -95;
/** From the start of the train until the child cries, and from there to the end. */
const BRAVE_SECONDS = 2;
const CRY_SECONDS = 5;

export class Plorq_Level56 extends FindListLevel {
  override findItemCfg = secrets;
  override findRules = {
    ...findListRules,
    taps: 'picture' as const,
    miss: { costsTime: false },
    countsAfter: 0,
    scrollsFrom: 4,
  };
  override reactions = {
    giftNode: lines.liwu,
    fan: lines.fengshan,
    bulb: lines.deng,
    window: lines.chuanghu,
    bed: lines.chuang,
    crate: lines.muxiang,
    sk_child: lines.haizi,
    gongrenSk: lines.baba,
  };

  /** The father. */
  gongrenSk = ref(Skeleton);
  /** His empty stomach. */
  eSk = ref(Skeleton);
  /** The trouser leg over the injured leg. */
  legRect = ref(Node);
  /** The open locker; not to be seen while it is closed. */
  openGuiZi = ref(Node);
  diaryNode = ref(Node);
  diaryNodeUI = ref(Node);
  giftNode = ref(Node);
  giftOpenNode = ref(Node);
  /** What he thinks of. */
  qiPao = ref(Node);

  blackAnim = ref(Node);
  /** The second scene, on the train. */
  bg2Node = ref(Node);
  /** Where the father stands on the platform. */
  renwuRect = ref(Node);
  trainMoveNode = ref(Node);

  sk_child!: Skeleton;
  sk_traveller!: Skeleton;
  sk_father!: Skeleton;
  node_wave!: Node;

  private trainMove!: TrainMove;
  private isOpenGift = false;
  /** What he says just now. */
  private talk: Beat | null = null;
  /** From the last find until he has said what he has to say about it. */
  private bg2WaitTime = 0;

  private get gift(): ToucheDirection {
    return this.giftNode.getComponent(ToucheDirection)!;
  }

  // ---- the start

  override initOne(): void {
    super.initOne();
    this.gift.init(() => !this.isOpenGift, this);
    this.giftNode.on('touchend', () => this.tapGift());
    this.diaryNodeUI.on('touchend', () => this.closeDiary());
    this.trainMove = this.trainMoveNode.getComponent(TrainMove)!;
  }

  override init(): void {
    super.init();
    this.gift.reset();
    this.isOpenGift = false;
    this.legRect.active = true;
    this.openGuiZi.opacity = 0;
    const later = [this.diaryNodeUI, this.qiPao, this.giftOpenNode, this.bg2Node, this.blackAnim, this.eSk.node];
    for (const node of later) node.active = false;
    this.trainMove.reset();

    void this.playEffect('wan', undefined, true);
    this.talk = this.beat(beat => this.say(beat, lines.zhangda));
  }

  // ---- the father speaks

  protected override figureOf(who: string): Skeleton | null {
    return who === 'role_1' ? this.gongrenSk : null;
  }

  override speak(line: SpokenLine): number {
    return super.speak({ pose: this.legRect.active ? 'shuohua01' : 'shuohua02', ...line });
  }

  /** The child listens. */
  private async say(beat: Beat, line: SpokenLine): Promise<void> {
    await beat.say(line);
    this.sk_child.play('daiji');
  }

  playRoleIdleAnim(): void {
    this.gongrenSk.play(this.legRect.active ? 'daiji01' : 'daiji02');
  }

  // ---- taps

  override checkBoxCollider(node: Node, point: Point): void {
    if (this.bg2Node.active) return this.depart(point);
    const isDecided = this.rollUpTrouser(point) || this.openLocker(point) || this.openDiary(point);
    if (!isDecided) super.checkBoxCollider(node, point);
  }

  private rollUpTrouser(point: Point): boolean {
    if (!this.isHit(this.legRect, point)) return false;
    this.legRect.active = false;
    void this.playEffect('buliao');
    this.playRoleIdleAnim();
    this.interrupt();
    this.speak(lines.kujiao);
    return true;
  }

  private openLocker(point: Point): boolean {
    if (this.openGuiZi.opacity || !this.isHit(this.openGuiZi, point)) return false;
    this.openGuiZi.opacity = 255;
    void this.playEffect('guizi');
    return true;
  }

  private openDiary(point: Point): boolean {
    if (this.findIdMap[ALLOWANCE] || !this.isHit(this.diaryNode, point)) return false;
    this.diaryNodeUI.active = true;
    void this.playEffect('zhangben');
    return true;
  }

  private closeDiary(): void {
    this.diaryNodeUI.active = false;
    this.interrupt();
    this.bg2WaitTime = replies[ALLOWANCE]!.seconds!;
    this.talk = this.beat(beat => this.reveal(beat, ALLOWANCE, this.diaryNode));
  }

  protected override canFind(id: number): boolean {
    if (this.findIdMap[id] || id === ALLOWANCE) return false;
    if (id === LEG) return !this.legRect.active;
    if (id === TABLET) return this.isOpenGift;
    return id !== TICKET || this.openGuiZi.opacity > 0;
  }

  override isHit(node: Node, point: Point): boolean {
    const outline = node.getComponent(PolygonCollider);
    return outline ? node.active && outline.contains(point) : super.isHit(node, point);
  }

  // ---- the present

  touchGiftEnd(): void {
    this.isOpenGift = true;
    this.beat(async beat => {
      void beat.sound('guizi');
      await beat.move(this.giftNode, 0.3, { x: GIFT_SLIDES_TO });
      this.giftNode.active = false;
      this.giftOpenNode.active = true;
    });
  }

  private tapGift(): void {
    if (this.isOpenGift) return;
    this.interrupt();
    this.talk = this.aside(beat => this.say(beat, lines.liwu));
  }

  // ---- finds

  private interrupt(): void {
    this.talk?.cancel();
  }

  /** Some of them he has to feel or to think of first. */
  protected override find(id: number, from: Node): void {
    this.interrupt();
    const wait = id === DINNER ? GROWL_SECONDS : id === NIGHT_SHIFT ? THOUGHT_SECONDS : 0;
    this.bg2WaitTime = replies[id]!.seconds! + wait;
    if (!wait) {
      this.talk = this.aside(beat => this.reveal(beat, id, from));
      return;
    }
    this.talk = this.beat(async beat => {
      if (id === DINNER) this.growl(beat);
      else this.think(beat);
      await beat.wait(wait);
      await this.reveal(beat, id, from);
    });
  }

  private reveal(beat: Beat, id: number, from: Node): Promise<void> {
    this.eSk.node.active = false;
    super.find(id, from);
    this.sk_child.play('gandong');
    return this.say(beat, replies[id]!);
  }

  private growl(beat: Beat): void {
    void beat.sound('gu');
    this.eSk.node.active = true;
    void beat.play(this.eSk, 'ziti01', 'ziti02');
  }

  private think(beat: Beat): void {
    this.qiPao.active = true;
    this.qiPao.scale = 0;
    void beat.move(this.qiPao, 0.15, { scale: 1 });
    void beat.sound('shangban');
  }

  // ---- the way home

  /** Nobody who has found everything can still run out of time. */
  protected override allFound(): void {
    const { blackAnim } = this;
    this.pauseTime();
    this.beat(async beat => {
      await beat.wait(this.bg2WaitTime + 0.5);
      blackAnim.opacity = 0;
      blackAnim.active = true;
      await beat.move(blackAnim, 0.3, { opacity: 255 });
      this.showStation();
      await beat.wait(0.5);
      await beat.move(blackAnim, 0.5, { opacity: 0 });
      blackAnim.active = false;
      await beat.say(lines.dushu);
      this.touchMask.active = false;
      this.node_wave.active = true;
    });
  }

  private showStation(): void {
    this.resetMap(this.node_fault_bg);
    this.bg2Node.active = true;
    this.node_wave.active = false;
    this.trainMove.reset();
    G.audio.playMusic('audio/bgm2', this.getLevelId());
  }

  private depart(point: Point): void {
    if (!this.isHit(this.renwuRect, point)) return this.showMiss(point);
    this.node_wave.active = false;
    this.trainMove.startMove();
    const { node } = this.sk_father;
    this.ending(async beat => {
      void beat.sound('huoche');
      // He runs along for as long as there is a platform.
      this.sk_father.play('zhui');
      void beat.move(node, 3, { x: node.x + 520 });
      await beat.wait(BRAVE_SECONDS);
      void beat.sound('ku');
      this.sk_traveller.play('ku');
      await beat.wait(CRY_SECONDS);
      this.gameWin();
    });
  }
}
register({ Plorq_Level56 });
