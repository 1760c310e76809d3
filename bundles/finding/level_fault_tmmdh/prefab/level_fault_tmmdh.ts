/** She takes what is hers and goes. Whatever it is, he knows what his mother thinks of it. */
import { Animation, Node, ref, register, type Skeleton, tween } from '#engine';
import { type Beat, type Drop, NodeDragCom_34, NodeDragComNew, PricedLevel, type SpokenLine, type Taking } from '#kit';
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

export class Plorq_Level43 extends PricedLevel {
  override findItemCfg = things;
  override needMoney = 400000;

  sk_mama!: Skeleton;
  sk_erzi!: Skeleton;
  sk_nv!: Skeleton;
  suitcase = ref(Node);

  wardrobeClose = ref(Node);
  wardrobeOpen = ref(Node);
  fangChanZheng = ref(Node);
  necklace = ref(Node);
  goldTeeth = ref(Node);
  /** Where they were. */
  gap = ref(Node);
  tv = ref(Node);
  tvUI = ref(Node);
  sofaNew = ref(Node);
  sofaOld = ref(Node);
  tianhuaban = ref(Node);
  switchOn = ref(Node);
  /** The room without light. */
  lightClose = ref(Node);
  /** What the light shows in the ceiling. */
  lightOpen = ref(Node);
  walnut = ref(Node);
  antique = ref(Node);
  wireBall = ref(NodeDragCom_34);
  waterNode = ref(NodeDragComNew);
  scissors = ref(NodeDragComNew);
  poshui = ref(Animation);

  isLight = false;
  private hasSeenLight = false;

  override takings: Taking[] = [
    { thing: 'nvRect', stays: true, does: () => this.askWife() },
    { thing: 'lighterNode', id: 1, does: () => void this.playEffect('switch') },
    { thing: 'moneyBag', id: 4 },
    { thing: 'computer', id: 11 },
    { thing: 'bankCard', id: 18 },
    { thing: 'antique', id: ANTIQUE },
    { thing: 'walnut', id: WALNUT },
    { thing: 'goldTeeth', at: 'teethRect', id: TEETH, does: () => this.show(this.gap) },
    { thing: 'necklace', at: 'necklaceRect', id: NECKLACE },
    { thing: 'fangChanZheng', id: DEED, does: () => this.closeWardrobe() },
    { thing: 'wardrobeClose', when: () => !this.itemIsFindById(DEED), does: () => this.openWardrobe() },
    { thing: 'lightSwitch', stays: true, when: () => this.tianhuaban.active, does: () => this.turnLight() },
    { thing: 'tianhuaban', id: SAVINGS, when: () => this.isLight },
    { thing: 'tianhuaban', id: CEILING },
    { thing: 'tv', stays: true, does: () => this.watchNews() },
    { thing: 'ps5', id: 8 },
    { thing: 'photo', id: 10 },
    { thing: 'xieGui', id: 2 },
    { thing: 'suitcase', stays: true, does: () => void this.speak(lines.xiangzi) },
    { thing: 'carpet', id: 17 },
  ];

  override drops: Drop[] = [
    { prop: 'scissors', on: 'sofaNew', does: () => this.cutLeather() },
    { prop: 'scissors', on: 'mamaRect', does: () => void this.speak(lines.gangtang) },
    { prop: 'wireBall', on: 'walnut', when: () => this.walnut.active, does: () => this.scrub() },
    { prop: 'wireBall', on: 'mamaRect', does: () => void this.speak(lines.meitianshua) },
    { prop: 'waterNode', on: ['mamaRect', 'erziRect'], does: who => this.splash(who) },
  ];

  override reactions = {
    erziRect: lines.wujiazhibao,
    mamaRect: lines.meinv,
    sofaNew: lines.banbudong,
    lightSwitch: lines.dengne,
    waterNode: lines.jieqi,
    scissors: lines.zhenpi,
  };

  // ---- the start

  override initOne(): void {
    super.initOne();
    for (const tool of [this.scissors, this.waterNode, this.wireBall]) tool.init();
  }

  override init(): void {
    super.init();
    this.playBGM();
    this.sk_mama.follow('face', this.goldTeeth);
    this.sk_mama.follow('face', this.gap);
    this.sk_mama.follow('torso', this.necklace);
    this.open(lines.lihun, lines.shieryang);
  }

  private show(...nodes: Node[]): void {
    for (const node of nodes) node.active = true;
  }

  // ---- what is touched

  private openWardrobe(): void {
    void this.playEffect('guizi');
    this.show(this.wardrobeOpen, this.fangChanZheng);
    this.speak(lines.meixieni);
  }

  private closeWardrobe(): void {
    this.wardrobeOpen.active = false;
    this.show(this.wardrobeClose);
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

  private watchNews(): void {
    this.beat(async beat => {
      this.show(this.tvUI);
      void beat.sound('baodao');
      await beat.linger(this.lengthOf('baodao') + 0.5);
      this.tvUI.active = false;
      this.tv.active = false;
      this.find(TV, this.tv);
    });
  }

  /** She knows the flat, and whispers. */
  private askWife(): void {
    const advice: [SpokenLine, boolean][] = [
      [lines.haipa, true],
      [lines.kaideng, !this.isLight && this.tianhuaban.active],
      [lines.shuashua, this.walnut.active && this.wireBall.node.active],
      [lines.zhenpi, this.sofaNew.active],
      [lines.jinguang, this.goldTeeth.active],
      [lines.fangben, !this.itemIsFindById(DEED)],
    ];
    this.answer(advice.filter(([, isUseful]) => isUseful).map(([line]) => line));
  }

  // ---- tools

  clickWireBall(): void {
    if (this.walnut.active && !this.isWarned(lines.shuashua)) return;
    this.useUp(this.wireBall);
    this.find(WIRE_BALL, this.wireBall.node);
  }

  private useUp(tool: NodeDragCom_34 | NodeDragComNew): void {
    tool.isTrigger = true;
    tool.node.active = false;
  }

  /** Under the dirt of centuries it is worth something. */
  private scrub(): void {
    this.useUp(this.wireBall);
    void this.playEffect('bianxin');
    this.walnut.active = false;
    this.show(this.antique);
    this.showHit(this.antique.worldPosition());
  }

  private cutLeather(): void {
    this.useUp(this.scissors);
    void this.playEffect('jian');
    this.sofaNew.active = false;
    this.show(this.sofaOld);
    this.find(LEATHER, this.sofaOld);
  }

  private splash(who: Node): void {
    const isMother = who.name === 'mamaRect';
    const { node } = this.poshui;
    this.beat(async beat => {
      node.parent!.position = { x: who.x, y: who.y + who.height / 4 };
      node.active = true;
      void beat.sound('poshui01');
      await beat.play(this.poshui, 'poshui');
      node.active = false;
      if (isMother) this.sk_mama.play('poshui');
      await beat.say(isMother ? { ...lines.poshui, pose: 'shuohua' } : lines.poshui);
      this.refreshMama();
    });
  }

  // ---- finds

  protected override onFind(id: number): void {
    super.onFind(id);
    this.refreshMama();
    const share = Object.keys(this.findIdMap).length / this.goal;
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

  /** For once she has something to say to him. */
  protected override won(): void {
    this.ending(async beat => {
      await beat.say(lines.bushao);
      await beat.say(lines.dengdeng);
      await beat.say(lines.zijiguo);
      void beat.move(this.suitcase, LEAVE_SECONDS, { x: DOOR });
      void this.leave(this.sk_nv, beat);
      await this.leave(this.sk_mama, beat);
      this.sk_erzi.play('ku');
      await beat.say(lines.womane);
      super.won();
    });
  }

  private leave(who: Skeleton, beat: Beat): Promise<void> {
    who.play('zou');
    who.node.scaleX = -1;
    return beat.move(who.node, LEAVE_SECONDS, { x: DOOR });
  }

  protected override lost(): void {
    this.ending(async beat => {
      await beat.say(lines.nengnai);
      await beat.say(this.mistake);
      this.gameLose(0.5);
    });
  }

  /** The dearest thing that she has left behind. */
  private get mistake(): SpokenLine {
    const dear: [number, SpokenLine][] = [
      [TEETH, lines.jinguang],
      [TV, lines.weiban],
      [SAVINGS, lines.weikaideng],
      [ANTIQUE, lines.weishua],
    ];
    return dear.find(([id]) => !this.itemIsFindById(id))?.[1] ?? lines.pianyihuo;
  }
}
register({ Plorq_Level43 });
