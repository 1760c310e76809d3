/**
 * A child visits the father, who works far from home and says that all is well. Whatever is found to the contrary, he
 * has an answer to. Then it is time to part.
 */
import { G } from '#core';
import { Node, type Point, ref, register, Skeleton, stopTweens, tween } from '#engine';
import { FindListLevel, findListRules } from '#game';
import { PolygonCollider, ToucheDirection } from '#levelCom';
import { farewell, greeting, presentHint, secrets } from '../lines.ts';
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
const VOICE = 'voice';

export class Plorq_Level56 extends FindListLevel {
  override findItemCfg = secrets;
  override findRules = {
    ...findListRules,
    taps: 'picture' as const,
    miss: { costsTime: false },
    countsAfter: 0,
    scrollsFrom: 4,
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
    this.bg2WaitTime = 0;

    void this.playEffect('wan', undefined, true);
    this.touchMask.active = true;
    this.say(greeting.text, greeting.seconds, 'zhangda');
  }

  // ---- the father speaks

  /** Until then he moves with it; a new line takes the place of the one before. */
  private say(text: string, seconds: number, clip: string): void {
    this.stopEffect('', VOICE);
    void this.playEffect(clip, VOICE);
    this.showTalkMsg('role_1', text, seconds);
    this.playRoleSpeakAnim();
    this.unschedule(this.endLine);
    this.scheduleOnce(this.endLine, seconds);
  }

  private endLine(): void {
    this.playRoleIdleAnim();
    this.sk_child.play('daiji');
    this.touchMask.active = this.isAllFound;
  }

  private get isAllFound(): boolean {
    return this.findCount >= this.clickParentRoot.children.length;
  }

  playRoleIdleAnim(): void {
    this.gongrenSk.play(this.legRect.active ? 'daiji01' : 'daiji02');
  }

  playRoleSpeakAnim(): void {
    this.gongrenSk.play(this.legRect.active ? 'shuohua01' : 'shuohua02');
  }

  // ---- taps

  override checkBoxCollider(_node: Node, point: Point): void {
    const isDecided =
      this.rollUpTrouser(point) ||
      this.openLocker(point) ||
      this.openDiary(point) ||
      this.depart(point) ||
      this.findAt(point);
    if (!isDecided) this.miss(point);
  }

  private rollUpTrouser(point: Point): boolean {
    if (!this.isHit(this.legRect, point)) return false;
    this.legRect.active = false;
    void this.playEffect('kujiao');
    this.playRoleIdleAnim();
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
    this.touchMask.active = true;
    this.bg2WaitTime = secrets[ALLOWANCE]!.seconds;
    this.reveal(ALLOWANCE, this.diaryNode);
  }

  protected override canFind(id: number): boolean {
    if (this.findIdMap[id] || id === ALLOWANCE) return false;
    if (id === LEG) return !this.legRect.active;
    if (id === TABLET) return this.isOpenGift;
    return id !== TICKET || this.openGuiZi.opacity > 0;
  }

  protected override isHit(node: Node, point: Point): boolean {
    const outline = node.getComponent(PolygonCollider);
    return outline ? node.active && outline.contains(point) : super.isHit(node, point);
  }

  // ---- the present

  touchGiftEnd(): void {
    this.isOpenGift = true;
    this.touchMask.active = true;
    void this.playEffect('guizi');
    stopTweens(this.giftNode);
    tween(this.giftNode)
      .to(0.3, { x: GIFT_SLIDES_TO })
      .call(() => {
        this.giftNode.active = false;
        this.touchMask.active = false;
        this.giftOpenNode.active = true;
      })
      .start();
  }

  private tapGift(): void {
    if (!this.isOpenGift) this.say(presentHint, 2.5, 'liwu');
  }

  // ---- finds

  /** Some of them he has to feel or to think of first. */
  protected override find(id: number, from: Node): void {
    const wait = id === DINNER ? this.growl() : id === NIGHT_SHIFT ? this.think() : 0;
    this.bg2WaitTime = secrets[id]!.seconds + wait;
    if (!wait) return this.reveal(id, from);
    this.touchMask.active = true;
    this.unschedule(this.endLine);
    this.scheduleOnce(() => this.reveal(id, from), wait);
  }

  private reveal(id: number, from: Node): void {
    this.eSk.node.active = false;
    super.find(id, from);
    this.sk_child.play('gandong');
    const { reply, seconds } = secrets[id]!;
    this.say(reply, seconds, `${id}`);
  }

  private quieten(): void {
    this.stopEffect('', VOICE);
    this.node.find('talkNode')!.active = false;
    this.playRoleIdleAnim();
  }

  private growl(): number {
    this.quieten();
    void this.playEffect('gu');
    this.eSk.node.active = true;
    this.eSk.play('ziti01', false)?.on('complete', () => this.eSk.play('ziti02'));
    return GROWL_SECONDS;
  }

  private think(): number {
    this.quieten();
    this.qiPao.active = true;
    tween(this.qiPao).set({ scale: 0 }).to(0.15, { scale: 1 }).start();
    void this.playEffect('shangban');
    return THOUGHT_SECONDS;
  }

  // ---- the way home

  /** Nobody who has found everything can still run out of time. */
  protected override allFound(): void {
    this.touchMask.active = true;
    this.pauseTime();
    this.scheduleOnce(() => this.goToStation(), this.bg2WaitTime + 0.5);
  }

  private goToStation(): void {
    this.blackAnim.active = true;
    tween(this.blackAnim)
      .set({ opacity: 0 })
      .to(0.3, { opacity: 255 })
      .call(() => this.showStation())
      .delay(0.5)
      .to(0.5, { opacity: 0 })
      .set({ active: false })
      .call(() => this.sayFarewell())
      .start();
  }

  private showStation(): void {
    this.resetMap(this.node_fault_bg);
    this.bg2Node.active = true;
    this.node_wave.active = false;
    this.trainMove.reset();
    void G.audio.playMusic('audio/bgm2', this.getLevelId());
  }

  private sayFarewell(): void {
    const { text, seconds } = farewell;
    void this.playEffect('dushu', VOICE);
    this.showTalkMsg('role_2', text, seconds, () => {
      this.touchMask.active = false;
      this.node_wave.active = true;
    });
  }

  /** He runs along for as long as there is a platform. */
  private depart(point: Point): boolean {
    if (!this.bg2Node.active || !this.isHit(this.renwuRect, point)) return false;
    this.touchMask.active = true;
    this.node_wave.active = false;
    this.trainMove.startMove();
    void this.playEffect('huoche');
    const { node } = this.sk_father;
    this.sk_father.play('zhui');
    tween(node)
      .to(3, { x: node.x + 520 })
      .start();
    this.scheduleOnce(() => this.cry(), BRAVE_SECONDS);
    return true;
  }

  private cry(): void {
    void this.playEffect('ku');
    this.sk_traveller.play('ku');
    this.scheduleOnce(() => this.gameWin(), CRY_SECONDS);
  }
}
register({ Plorq_Level56 });
