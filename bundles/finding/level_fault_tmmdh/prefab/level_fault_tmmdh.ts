/** She takes what is hers and goes. Whatever it is, he knows what his mother thinks of it. */
import { Animation, Node, ref, register, type Skeleton, tween } from '#engine';
import {
  Answers,
  type Beat,
  type Drop,
  inScene,
  NodeDragComNew,
  type Rule,
  type SpokenLine,
  sell,
  ToldLevel,
} from '#kit';
import { lines, things } from '../lines.ts';

const DEED = 3;
const NECKLACE = 5;
const TEETH = 6;
const TV = 7;
const LEATHER = 9;
const CEILING = 12;
const SAVINGS = 13;
const WIRE_BALL = 14;
const WALNUT = 15;
const ANTIQUE = 16;

/** Of her suitcase, empty and full. */
const SUITCASE = { empty: 0.75, full: 1.25 };
/** To the left. */
const DOOR = -560;
const LEAVE_SECONDS = 2.6;
/** Nothing lies higher up than at their feet, or under the button in the corner. */
const [RIGHT, FLOOR] = inScene()(596, 720);

export class Plorq_Level43 extends ToldLevel {
  sk_mama!: Skeleton;
  sk_erzi!: Skeleton;
  sk_nv!: Skeleton;
  suitcase = ref(Node);

  wardrobeClose = ref(Node);
  wardrobeOpen = ref(Node);
  necklace = ref(Node);
  goldTeeth = ref(Node);
  /** Where they were. */
  gap = ref(Node);
  tvUI = ref(Node);
  sofaNew = ref(Node);
  tianhuaban = ref(Node);
  switchOn = ref(Node);
  /** The room without light. */
  lightClose = ref(Node);
  /** What the light shows in the ceiling. */
  lightOpen = ref(Node);
  walnut = ref(Node);
  wireBall = ref(NodeDragComNew);
  scissors = ref(Node);
  poshui = ref(Animation);

  private readonly flat = sell(things, {
    from: 400000,
    opening: [lines.lihun, lines.shieryang],
    onFind: () => this.pack(),
  });
  private readonly answers = new Answers(this);
  private isLight = false;
  private hasSeenLight = false;

  override missSounds = false;
  override reachesHidden = false;
  override taps: Rule[] = [
    { on: 'nvRect', does: () => this.answers.give(...this.advice) },
    { on: 'lighterNode', once: true, says: lines.bieDahuoji },
    { on: 'lighterNode', takes: 1, does: () => void this.playEffect('switch') },
    { on: 'moneyBag', takes: 4 },
    { on: 'computer', takes: 11 },
    { on: 'bankCard', once: true, says: lines.bieKa },
    { on: 'bankCard', takes: 18 },
    { on: 'antique', takes: ANTIQUE },
    { on: ['walnut', 'wireBall'], once: true, says: lines.shuashua },
    { on: 'walnut', takes: WALNUT },
    { on: 'wireBall', takes: WIRE_BALL },
    { on: 'teethRect', takes: TEETH, whole: 'goldTeeth', does: () => this.showThings('gap') },
    { on: 'necklaceRect', takes: NECKLACE, whole: 'necklace' },
    { on: 'fangChanZheng', once: true, says: lines.fangben },
    { on: 'fangChanZheng', takes: DEED, does: () => this.closeWardrobe() },
    { on: 'wardrobeClose', when: () => !this.flat.isFound(DEED), does: () => this.openWardrobe() },
    { on: 'lightSwitch', when: () => this.tianhuaban.active, does: () => this.turnLight() },
    { on: 'tianhuaban', takes: SAVINGS, when: () => this.isLight },
    { on: 'tianhuaban', once: true, says: lines.kaideng },
    { on: 'tianhuaban', takes: CEILING },
    { on: 'tv', does: (tv, beat) => this.watchNews(tv, beat), finds: TV },
    { on: 'ps5', takes: 8 },
    { on: 'photo', takes: 10 },
    { on: 'xieGui', takes: 2 },
    { on: 'suitcase', says: lines.xiangzi },
    { on: 'carpet', takes: 17 },
  ];
  override drops: Drop[] = [
    { prop: 'scissors', on: 'sofaNew', does: () => this.cutLeather(), finds: LEATHER },
    { prop: 'scissors', on: 'mamaRect', says: lines.gangtang },
    { prop: 'wireBall', on: 'walnut', does: () => this.scrub() },
    { prop: 'wireBall', on: 'mamaRect', says: lines.meitianshua },
    { prop: 'waterNode', on: ['mamaRect', 'erziRect'], does: (who, beat) => this.splash(who, beat) },
  ];
  override reactions = {
    erziRect: lines.wujiazhibao,
    mamaRect: lines.meinv,
    sofaNew: lines.banbudong,
    lightSwitch: lines.dengne,
    waterNode: lines.jieqi,
    scissors: lines.zhenpi,
  };

  protected override async tell(story: Beat): Promise<void> {
    this.sk_mama.follow('face', this.goldTeeth);
    this.sk_mama.follow('face', this.gap);
    this.sk_mama.follow('torso', this.necklace);
    await story.turn(this.flat);
    this.ending(end => (this.flat.isPaid ? this.moveOut(end) : this.sigh(end)));
  }

  // ---- what is touched

  private openWardrobe(): void {
    this.wardrobeClose.active = false;
    void this.playEffect('guizi');
    this.showThings('wardrobeOpen', 'fangChanZheng');
    this.speak(lines.meixieni);
  }

  private closeWardrobe(): void {
    this.wardrobeOpen.active = false;
    this.wardrobeClose.active = true;
  }

  /** Against the light everybody sees what he keeps up there. */
  private turnLight(): void {
    void this.playEffect('switch');
    this.isLight = !this.isLight;
    this.switchOn.active = this.isLight;
    this.lightOpen.active = this.isLight;
    this.lightClose.active = !this.isLight;
    if (!this.isLight || this.hasSeenLight) return;
    this.hasSeenLight = true;
    this.speak(lines.bieshangkan);
  }

  private async watchNews(tv: Node, beat: Beat): Promise<void> {
    this.tvUI.active = true;
    void beat.sound('baodao');
    await beat.linger(this.lengthOf('baodao') + 0.5);
    this.tvUI.active = tv.active = false;
  }

  /** She knows the flat, and whispers. */
  private get advice(): SpokenLine[] {
    const advice: [SpokenLine, boolean][] = [
      [lines.haipa, true],
      [lines.kaideng, !this.isLight && this.tianhuaban.active],
      [lines.shuashua, this.walnut.active && this.wireBall.node.active],
      [lines.zhenpi, this.sofaNew.active],
      [lines.jinguang, this.goldTeeth.active],
      [lines.fangben, !this.flat.isFound(DEED)],
    ];
    return advice.filter(([, isUseful]) => isUseful).map(([line]) => line);
  }

  // ---- tools

  /** Under the dirt of centuries it is worth something. */
  private scrub(): void {
    void this.playEffect('bianxin');
    this.wireBall.node.active = this.walnut.active = false;
    this.showThings('antique');
    this.showHit(this.walnut.worldPosition());
  }

  /** The wire ball stays where it falls. */
  override dragPropEnd(prop: Node): void {
    super.dragPropEnd(prop);
    const isInSight = this.node_fault_bg.parent!.worldBox().contains(prop.worldPosition());
    if (prop === this.wireBall.node && prop.active && isInSight) this.fall(this.wireBall);
  }

  private fall(ball: NodeDragComNew): void {
    const { x, y } = ball.defaultParent!.toLocal(ball.node.worldPosition());
    ball.initPos = { x: Math.min(x, RIGHT), y: Math.min(y, FLOOR) };
    if (x > RIGHT || y > FLOOR) this.beat(beat => beat.move(ball.node, 0.4, ball.initPos, { easing: 'bounceOut' }));
  }

  private cutLeather(): void {
    void this.playEffect('jian');
    this.scissors.active = this.sofaNew.active = false;
    this.showThings('sofaOld');
  }

  private async splash(who: Node, beat: Beat): Promise<void> {
    const isMother = who.name === 'mamaRect';
    const { node } = this.poshui;
    node.parent!.position = { x: who.x, y: who.y + who.height / 4 };
    node.active = true;
    void beat.sound('poshui01');
    await beat.play(this.poshui, 'poshui');
    node.active = false;
    if (isMother) this.sk_mama.play('poshui');
    await beat.say(isMother ? { ...lines.poshui, pose: 'shuohua' } : lines.poshui);
    this.refreshMama();
  }

  // ---- finds

  private pack(): void {
    this.refreshMama();
    const share = this.flat.found.size / this.flat.goal;
    const scale = SUITCASE.empty + (SUITCASE.full - SUITCASE.empty) * share;
    tween(this.suitcase).to(0.5, { scale }, { easing: 'backOut' }).start();
  }

  /** She feels for what is missing. */
  private refreshMama(): void {
    const { necklace, goldTeeth } = this;
    if (goldTeeth.active) this.sk_mama.play(necklace.active ? 'daiji01' : 'daiji04');
    else this.sk_mama.play(necklace.active ? 'daiji02' : 'daiji03');
  }

  // ---- the end

  /** He is left with nothing to quote. */
  private async moveOut(end: Beat): Promise<void> {
    void end.move(this.suitcase, LEAVE_SECONDS, { x: DOOR });
    for (const who of [this.sk_nv, this.sk_mama]) this.leave(who, end);
    await end.say(lines.woyezou);
    this.speak(lines.womane);
    this.gameWin(2);
  }

  private leave(who: Skeleton, end: Beat): void {
    who.play('zou');
    who.node.scaleX = -1;
    void end.move(who.node, LEAVE_SECONDS, { x: DOOR });
  }

  private async sigh(end: Beat): Promise<void> {
    await end.say(lines.nengnai);
    await end.say(this.mistake);
    this.gameLose(0.5);
  }

  /** The dearest thing that she has left behind. */
  private get mistake(): SpokenLine {
    const dear: [number, SpokenLine][] = [
      [TEETH, lines.jinguang],
      [TV, lines.weiban],
      [SAVINGS, lines.weikaideng],
      [ANTIQUE, lines.weishua],
    ];
    return dear.find(([id]) => !this.flat.isFound(id))?.[1] ?? lines.pianyihuo;
  }
}
register({ Plorq_Level43 });
