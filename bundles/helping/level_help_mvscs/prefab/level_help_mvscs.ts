/** She has to go, at once. But a pig sits there and reads, the window is open, and the floor is a disgrace. */
import { Animation, Node, ref, register, ScrollView, type Skeleton } from '#engine';
import {
  type Beat,
  CountdownBar,
  type Drop,
  GameUtil,
  giveWay,
  HelpLevel,
  NodeDragComNew,
  Opening,
  popIn,
  type Rule,
  type SpokenLine,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

/** Until the wind takes a newspaper that nobody has taped. */
const PAPER_SECONDS = 5;
const DUCKED_SECONDS = 2;

const allProps = ['tape', 'curtain', 'slap', 'cork', 'hammer', 'tissue', 'tea', 'swatter', 'toothbrush', 'dirtyBrush'];

export class OccupiedToilet extends HelpLevel {
  override missSounds = false;
  girlRoot = ref(NodeDragComNew);
  /** Where she sits, once she may. */
  layer1 = ref(Node);
  yulianNode = ref(Opening);

  sk_pig!: Skeleton;
  mouth = ref(Node);
  pigFlight = ref(Animation);
  pigInAir = ref(Node);
  pigFangPiEffect = ref(Node);
  corkInPig = ref(Node);
  sk_repairer!: Skeleton;
  pengFenSk = ref(Node);
  flood = ref(Node);

  btNode = ref(Node);
  newspaper = ref(Node);
  paperDownAnim = ref(Animation);
  paperSk = ref(Animation);
  taped = ref(Node);
  /** Until the wind has it. */
  timeLeft = ref(CountdownBar);

  sk_cockroach!: Skeleton;
  /** Where it has run to. */
  prey = ref(Node);
  stains = ref(Node);

  slapAnim = ref(Node);
  hammerAnim = ref(Node);
  batAnim = ref(Node);
  yashuaAnim = ref(Node);

  isPigFly = false;
  pigIsOk = false;
  isToiletRepair = false;
  isWindowRepair = false;
  isClearGround = false;
  isGrilSquat = false;
  isUsePaper = false;
  btIsAnim = false;

  override drops: Drop[] = [
    { prop: 'newspaper', on: 'windowRect', does: () => this.hangPaper() },
    {
      prop: 'tape',
      on: 'windowRect',
      when: () => this.paperSk.node.active && !this.isWindowRepair,
      does: (_, beat) => this.tapePaper(beat),
    },
    { prop: 'tape', on: 'sk_pig', when: () => this.isLeaking, does: () => this.burst() },

    { prop: 'slap', on: 'girlRoot', when: () => !this.isGrilSquat, says: lines.taoyan },
    { prop: 'slap', on: 'sk_pig', when: () => !this.isPigFly, does: (_, beat) => this.slapPig(beat) },
    { prop: 'cork', on: 'sk_pig', when: () => this.isLeaking, does: (_, beat) => this.plugPig(beat) },
    { prop: 'tea', on: 'sk_pig', when: () => !this.isPigFly, does: () => this.giveTea('pig') },
    { prop: 'tea', on: 'girlRoot', when: () => !this.isGrilSquat, does: () => this.giveTea('girl') },

    { prop: 'cork', on: 'toilet1Rect', when: () => this.isSpraying, does: toilet => this.flushRoom(toilet) },
    { prop: 'plunger', on: 'toilet1Rect', when: () => this.isSpraying, does: toilet => this.flushRoom(toilet) },
    { prop: 'plunger', on: 'toilet0', when: () => this.isSpraying, does: (_, beat) => this.repair(beat) },
    // He is the right one, but has nothing to do yet.
    { prop: 'plunger', on: 'toilet0', does: () => {} },
    { prop: 'plunger', on: 'girlRoot', when: () => !this.isGrilSquat, says: lines.buhuixiu },
    { prop: 'hammer', on: 'toilet1Rect', when: () => this.isPigFly, does: toilet => this.smash(toilet) },
    { prop: 'hammer', on: 'toilet2Rect', does: toilet => this.smash(toilet) },

    {
      prop: 'swatter',
      on: 'cockroachRun',
      when: () => this.sk_cockroach.node.active,
      does: (_, beat) => this.swat(beat),
    },
    { prop: 'toothbrush', on: 'floor', does: (floor, beat) => this.scrub(floor, beat) },
    { prop: 'toothbrush', on: 'girlRoot', says: lines.buxiangshuaya },
    { prop: 'dirtyBrush', on: 'girlRoot', says: lines.buxiangshuaya },

    { prop: 'girlRoot', on: 'toilet1Rect', does: (_, beat) => this.sitDown(beat) },
    { prop: 'tissue', on: 'girlRect1', when: () => this.isGrilSquat, does: () => this.givePaper() },
    { prop: 'tissue', on: 'girlRoot', when: () => !this.isGrilSquat, says: lines.bangwonazhe },
    { prop: 'curtain', on: 'girlRect1', when: () => this.isUsePaper, does: (_, beat) => this.drawCurtain(beat) },
    { prop: 'curtain', on: 'girlRect1', when: () => this.isGrilSquat, says: lines.weisz },

    ...allProps.map(prop => ({ prop, on: 'toilet0', says: lines.biedaraowo })),
  ];

  override misfits: HelpLevel['misfits'] = {
    tape: lines.jiaodai,
    curtain: lines.lianzi,
    slap: lines.bazhang,
    cork: lines.saizi,
    hammer: lines.chuizi,
    tissue: lines.caozhi,
    plunger: lines.chuozi,
    tea: lines.cha,
    swatter: lines.paizi,
    toothbrush: lines.yashua,
    dirtyBrush: lines.zangshua,
    newspaper: lines.baozhi,
  };

  override taps: Rule[] = [
    { on: 'outside', when: () => !this.paperSk.node.active, does: () => this.duck() },
    { on: 'sk_pig', when: () => !this.isPigFly, says: lines.zhanzhe },
    { on: 'sk_pig', when: () => this.isLeaking, says: lines.louqi },
    { on: 'toilet1Rect', when: () => this.isSpraying, says: lines.baoguan },
    { on: 'toilet1Rect', when: () => this.isPigFly && !this.isGrilSquat, does: () => this.askForLift() },
    {
      on: 'girlRect1',
      when: () => this.isGrilSquat,
      does: () => this.speak(this.isUsePaper ? lines.kanzhe : lines.weisz),
    },
  ];

  override reactions = {
    cockroachRun: lines.zhanglang,
    stains: lines.diban,
    toilet0: lines.biedaraowo,
    toilet2Rect: lines.tingyong,
  };

  override init(): void {
    super.init();
    this.sk_pig.follow('head', this.mouth);
    this.sk_cockroach.follow('body', this.prey);
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.biebuzh);
    this.showHow('slap', this.sk_pig.node);
  }

  override addMoodNum(points: number): void {
    super.addMoodNum(points);
    if (this.mood.isFull) this.relieve();
  }

  // ---- the pig

  private get isLeaking(): boolean {
    return this.isPigFly && !this.pigIsOk;
  }

  /** What it sat on is not tight either. */
  private async slapPig(beat: Beat): Promise<void> {
    await useTool(beat, this.slapAnim, this.sk_pig.node);
    void beat.sound('dazhu');
    void beat.sound('zhu');
    void beat.play(this.sk_pig, 'beida02');
    this.paperDownAnim.node.active = true;
    await beat.play(this.paperDownAnim, 'paperAnim');
    this.paperDownAnim.node.active = false;
    this.newspaper.active = true;

    this.isPigFly = true;
    this.sk_pig.play('daiji02');
    this.pigFangPiEffect.active = true;
    this.pengFenSk.active = true;
    void beat.sound('fanpi');
    const { node } = this.pigFlight;
    await beat.move(node, 0.9, GameUtil.node2NodePos(node, this.pigInAir), { easing: 'backOut' });
    this.addMoodNum(1);
    await beat.say(lines.baoguan);
  }

  private async plugPig(beat: Beat): Promise<void> {
    this.pigIsOk = true;
    delete this.misfits.cork;
    this.pigFangPiEffect.active = false;
    this.corkInPig.active = true;
    void beat.sound('musai');
    this.sk_pig.play('daiji01');
    await popIn(this.corkInPig);
    this.better(lines.guai);
  }

  private better(line: SpokenLine): void {
    this.speak(line);
    this.addMoodNum(1);
  }

  // ---- toilets

  private get isSpraying(): boolean {
    return this.isPigFly && !this.isToiletRepair;
  }

  private async repair(beat: Beat): Promise<void> {
    void beat.sound('xiumato');
    await beat.play(this.sk_repairer, 'matong01', 'banshou01');
    this.isToiletRepair = true;
    delete this.misfits.plunger;
    await beat.move(this.pengFenSk, 0.4, { scaleY: 0 });
    this.pengFenSk.active = false;
    this.better(lines.xiuhao);
  }

  // ---- window and floor

  private hangPaper(): void {
    this.newspaper.active = false;
    this.paperSk.node.active = true;
    this.paperSk.play('baozhi02');
    this.speak(lines.feng);
    // The tape is its second prop, and there is no time to look for it.
    this.tray.parent!.getComponent(ScrollView)!.scrollToPercent({ x: 0 }, 0.3);
    this.timeLeft.run(PAPER_SECONDS, () => this.ending(end => this.blowAway(end)));
  }

  private async tapePaper(beat: Beat): Promise<void> {
    this.timeLeft.stop();
    this.timeLeft.node.active = false;
    this.isWindowRepair = true;
    void beat.sound('jiaobu');
    this.taped.active = true;
    await beat.play(this.paperSk, 'baozhi04');
    this.speak(lines.zhanzhu);
    this.addMoodNum(2);
  }

  /** Whoever looks in is shy as well. */
  private duck(): void {
    if (this.btIsAnim) return;
    this.btIsAnim = true;
    const { y } = this.btNode;
    this.aside(async beat => {
      await beat.move(this.btNode, 0.1, { y: y - 170 });
      await beat.wait(DUCKED_SECONDS);
      await beat.move(this.btNode, 0.5, { y });
      this.btIsAnim = false;
    });
  }

  private async swat(beat: Beat): Promise<void> {
    void beat.sound('cangyingpai');
    this.sk_cockroach.paused = true;
    await useTool(beat, this.batAnim, this.prey);
    void beat.sound('paizi');
    GameUtil.nodeToNodePos(this.sk_cockroach.node, this.prey);
    this.sk_cockroach.paused = false;
    await beat.play(this.sk_cockroach, 'siwang01');
    this.sk_cockroach.node.active = false;
    this.better(lines.pai);
  }

  private async scrub(floor: Node, beat: Beat): Promise<void> {
    this.isClearGround = true;
    void beat.sound('yashua');
    await useTool(beat, this.yashuaAnim, floor);
    await beat.move(this.stains, 0.4, { opacity: 0 });
    this.stains.active = false;
    this.better(lines.shua);
    await this.exchange(beat, 'toothbrush', 'dirtyBrush', floor);
  }

  // ---- she

  /** She does not get up to talk. */
  override speak(line: SpokenLine): number {
    const isHers = line.speaker === 'girl' && !line.who;
    return super.speak(isHers && this.isGrilSquat ? { ...line, pose: 'zuoshuo' } : line);
  }

  /** The toilet is free, but she does not go there by herself: she moves, to be dragged. */
  private askForLift(): void {
    this.speak(lines.biebuzh);
    void giveWay(this.girlRoot.node);
  }

  /** On somebody's finger. */
  lift(): void {
    this.figureOf('girl')!.play('ti');
  }

  override dragPropEnd(prop: Node): void {
    if (prop === this.girlRoot.node) this.figureOf('girl')!.play('zhanli01');
    super.dragPropEnd(prop);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.girlRoot.node) this.speak(lines.biebuzh);
    if (prop === this.newspaper) this.speak(lines.baozhi);
  }

  /** Why she would rather not sit there. */
  private get objection(): SpokenLine | null {
    if (!this.isWindowRepair) return lines.waimainyour;
    if (this.sk_cockroach.node.active) return lines.zhanglang;
    return this.soilsToilet ? lines.taizangle : null;
  }

  private get soilsToilet(): SpokenLine | null {
    if (!this.isClearGround) return lines.diban;
    if (!this.isToiletRepair) return lines.baoguan;
    return this.pigIsOk ? null : lines.louqi;
  }

  private async sitDown(beat: Beat): Promise<void> {
    const { objection, soilsToilet } = this;
    if (objection) {
      // Her words come from where she stands.
      this.girlRoot.reset();
      await beat.say(objection);
      if (objection === lines.taizangle) await beat.say(soilsToilet!);
      return;
    }
    this.isGrilSquat = true;
    Object.assign(this.misfits, { tissue: lines.weisz, curtain: lines.weisz });
    this.girlRoot.node.active = false;
    this.layer1.active = true;
    this.speak(lines.kanzhe);
  }

  private givePaper(): void {
    this.figureOf('girl')!.play('zuo02');
    if (this.isUsePaper) this.speak(lines.duolai);
    this.isUsePaper = true;
    delete this.misfits.tissue;
    this.misfits.curtain = lines.kanzhe;
    this.addMoodNum(1);
  }

  private async drawCurtain(beat: Beat): Promise<void> {
    this.yulianNode.node.active = true;
    void beat.sound('lianzi');
    await this.yulianNode.shut();
    this.addMoodNum(2);
  }

  private relieve(): void {
    this.keepWin();
    this.ending(async beat => {
      void beat.sound('chongshui');
      await beat.wait(1);
      await beat.say(lines.shufu);
      this.gameWin();
    });
  }

  // ---- too late

  private async blowAway(end: Beat): Promise<void> {
    void end.sound('fnegchui');
    await end.play(this.paperSk, 'baozhi03');
    this.paperSk.node.active = false;
    await end.say(lines.laibuji);
    this.gameLose();
  }

  private burst(): void {
    this.ending(async beat => {
      this.sk_pig.play('daiji03');
      this.pigFangPiEffect.active = false;
      await beat.move(this.sk_pig.node, 1, { scale: 1.4 });
      this.pigFangPiEffect.active = true;
      void beat.sound('fanpi');
      await beat.play(this.pigFlight, 'daiji03_ddiao');
      this.gameLose();
    });
  }

  private giveTea(who: 'pig' | 'girl'): void {
    this.ending(async beat => {
      void beat.sound('kaisail');
      if (who === 'pig') this.sk_pig.play('pen02');
      await beat.wait(0.6);
      void beat.sound('fanpi');
      await beat.say(who === 'pig' ? lines.meiwanle : lines.laibuji);
      this.gameLose();
    });
  }

  private flushRoom(toilet: Node): void {
    this.ending(async beat => {
      void beat.sound('musai');
      await beat.move(this.pengFenSk, 0.4, { scaleY: 0.2 });
      await this.floodFrom(beat, toilet);
    });
  }

  private smash(toilet: Node): void {
    this.ending(async beat => {
      void beat.sound('dazhu');
      await useTool(beat, this.hammerAnim, toilet);
      void beat.sound('matonbaozha');
      await this.floodFrom(beat, toilet);
    });
  }

  private async floodFrom(beat: Beat, toilet: Node): Promise<void> {
    void beat.sound('pen');
    this.figureOf('girl')!.play('daiji02');
    GameUtil.nodeToNodePos(this.flood, toilet);
    this.flood.active = true;
    this.flood.scale = 0.3;
    await beat.move(this.flood, 0.7, { scale: 3.2 }, { easing: 'backOut' });
    await beat.wait(0.8);
    this.gameLose();
  }
}
register({ OccupiedToilet });
