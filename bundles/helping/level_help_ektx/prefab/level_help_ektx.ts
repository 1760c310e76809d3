/** A girl on a raft that leaks, between wasps and a crocodile. Who makes the river safe can throw her a ring. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import { type Beat, type Drop, GameUtil, HelpLevel, popIn, type Rule, type SpokenLine, useTool } from '#kit';
import { lines } from '../lines.ts';

/** Below the water, but for the eyes. */
const LURKING = -70;
const BURNING_SECONDS = 1.5;

export class CrocodileRiver extends HelpLevel {
  sk_girl!: Skeleton;
  weeds = ref(Node);
  ringOn = ref(Node);
  balloonInHand = ref(Node);
  shore = ref(Node);
  liana = ref(Animation);

  shipRoot = ref(Node);
  ship = ref(Node);
  badShip = ref(Node);
  logs = ref(Node);

  eyuRoot = ref(Node);
  sk_eyu!: Skeleton;
  atBranch = ref(Node);
  hungChicken = ref(Node);

  mfPat = ref(Node);
  roleFaceRect = ref(Node);
  mfwRect = ref(Node);
  mfwFirePat = ref(Node);
  leftFire = ref(Node);

  threeSk = ref(Node);
  plantSk = ref(Node);
  dragPlant = ref(Node);
  sk_monkey!: Skeleton;
  coconut = ref(Node);

  axeAnim = ref(Node);
  hammerAnim = ref(Node);
  jiandaoAnim = ref(Node);
  scjSk = ref(Node);

  /** Nothing holds her any more, and she has seen who is there. */
  isUseJianDao = false;
  eYuIsLeave = false;
  isKillInsect = false;
  isRepairShip = false;

  override drops: Drop[] = [
    { prop: 'ring', on: 'sk_girl', when: () => this.isSafe, does: () => this.swimAshore() },
    { prop: 'scissors', on: 'roleRect', when: () => !this.isUseJianDao, does: (_, beat) => this.cutFree(beat) },
    { prop: 'scissors', on: 'plantRect', when: () => this.plantSk.active, says: lines.jianbudong },
    { prop: 'board', on: 'badShip', when: () => !this.isRepairShip, does: () => this.mendRaft() },
    { prop: 'spray', on: 'mfwRect', when: () => !this.isKillInsect, does: (_, beat) => this.spray(beat) },

    { prop: 'chicken', on: 'roleRect', does: () => this.overeat() },
    { prop: 'chicken', on: 'branchNode', when: () => this.isUseJianDao, does: (_, beat) => this.feed(beat) },
    { prop: 'chicken', on: 'branchNode', says: lines.zaole },
    { prop: 'chicken', on: 'eyuRect', when: () => this.isUseJianDao, does: () => this.eyuAtkRole() },
    { prop: 'balloon', on: 'roleRect', when: () => this.isUseJianDao, does: () => this.flyAway() },
    { prop: 'dragPlant', on: 'roleRect', when: () => this.isUseJianDao, does: () => this.swing() },

    { prop: 'matches', on: 'mfwRect', does: () => this.burnNest() },
    { prop: 'matches', on: 'leftThree', does: () => this.burnTree() },

    { prop: 'axe', on: 'threeRect', does: place => this.fellTree(place) },
    { prop: 'axe', on: 'plantRect', when: () => this.plantSk.active, does: (place, beat) => this.cutVine(place, beat) },
    { prop: 'hammer', on: 'monkeyNode', does: place => this.annoyMonkey(place) },
    ...this.blows('axe'),
    ...this.blows('hammer'),
  ];

  override misfits: HelpLevel['misfits'] = {
    balloon: lines.qiqiu,
    axe: lines.futou,
    chicken: lines.jitui,
    matches: lines.huo,
    hammer: lines.chuizi,
    scissors: lines.jiandao,
    board: lines.muban,
    spray: lines.penwu,
    dragPlant: lines.tengman,
  };

  override taps: Rule[] = [
    { on: 'mfwRect', once: true, when: () => !this.isKillInsect, says: lines.biepeng },
    { on: 'mfwRect', once: true, when: () => this.isKillInsect, says: lines.haiyou },
    { on: 'mfwRect', does: () => this.ending(end => this.sting(end)) },
    { on: 'sk_girl', says: lines.help1 },
    { on: 'eyuRect', when: () => !this.eYuIsLeave, does: () => this.growl() },
  ];

  override reactions = {
    monkeyNode: lines.houzi,
    badShip: lines.loushui,
    branchNode: lines.shuzhi,
    plantRect: lines.tengtiao,
    threeRect: lines.dashu,
    leftThree: lines.shuye,
  };

  /** What an axe and a hammer do alike. */
  private blows(prop: 'axe' | 'hammer'): Drop[] {
    return [
      { prop, on: 'shipRect', when: () => !this.isRepairShip, does: place => this.smashRaft(prop, place) },
      { prop, on: 'shipRect', does: (place, beat) => this.breakRaft(prop, place, beat) },
      { prop, on: 'mfwRect', does: place => this.hitNest(prop, place) },
      {
        prop,
        on: 'eyuRect',
        when: () => !this.eYuIsLeave,
        does: (place, beat) => this.hitCrocodile(prop, place, beat),
      },
    ];
  }

  private async strike(beat: Beat, prop: 'axe' | 'hammer', place: Node): Promise<void> {
    void beat.sound('za');
    await useTool(beat, this[`${prop}Anim`], place);
  }

  override init(): void {
    super.init();
    this.sk_girl.follow('torso', this.ringOn);
    this.sk_girl.follow('handR', this.balloonInHand);
    this.sk_eyu.node.y = LURKING;
    void this.playEffect('mf', 'mf', true);
  }

  protected override async tell(story: Beat): Promise<void> {
    await story.say(lines.help0);
    this.speak(lines.chan);
    this.showHow('scissors', this.weeds);
  }

  override addMoodNum(points: number): void {
    super.addMoodNum(points);
    if (points > 0) void this.playEffect('kaixin');
  }

  // ---- she

  private get isSafe(): boolean {
    return this.isKillInsect && this.eYuIsLeave && this.isRepairShip;
  }

  private async cutFree(beat: Beat): Promise<void> {
    void beat.sound('jiandao');
    await useTool(beat, this.jiandaoAnim, this.weeds);
    this.weeds.active = false;
    await beat.play(this.sk_girl, 'eyu02', 'haipa');
    this.isUseJianDao = true;
    this.addMoodNum(1);
    void this.playEffect('haipa', 'haipa', true);
    await this.surface(beat);
    this.speak(lines.help1);
  }

  /** The ring answers wherever it is let go. */
  protected override refuse(prop: Node): void {
    if (prop.name === 'ring') this.speak(lines.bugan);
    else super.refuse(prop);
  }

  protected override tapProp(prop: Node): void {
    if (prop.name === 'ring') this.speak(lines.bugan);
  }

  private swimAshore(): void {
    this.keepWin();
    this.ending(async beat => {
      const { node } = this.sk_girl;
      this.ringOn.active = true;
      this.sk_girl.play('youyong');
      void beat.sound('dj');
      await beat.move(node, 2, GameUtil.node2NodePos(node, this.shore));
      this.sk_girl.play('shangan');
      // Until she stands: her words belong above her.
      await beat.wait(0.4);
      this.addMoodNum(this.mood.target - this.mood.points);
      await beat.say(lines.shangan);
      this.gameWin(0.5);
    });
  }

  // ---- the raft

  private mendRaft(): void {
    this.showRaft(true);
    void this.playEffect('za');
    this.speak(lines.xuxiu);
    this.addMoodNum(1);
  }

  private showRaft(isWhole: boolean): void {
    this.isRepairShip = isWhole;
    this.ship.active = isWhole;
    this.badShip.active = !isWhole;
  }

  private async breakRaft(prop: 'axe' | 'hammer', place: Node, beat: Beat): Promise<void> {
    await this.strike(beat, prop, place);
    this.showRaft(false);
    this.speak(lines.loushui);
    this.addMoodNum(-1);
  }

  private smashRaft(prop: 'axe' | 'hammer', place: Node): void {
    this.ending(async beat => {
      await this.strike(beat, prop, place);
      await this.wreck(beat, lines.sanjia);
    });
  }

  /** Nothing is left of the raft but its logs. */
  private wreck(beat: Beat, cry: SpokenLine): Promise<void> {
    this.ship.active = false;
    this.badShip.active = false;
    this.logs.active = true;
    return this.sink(beat, cry);
  }

  /** What she cries tells why. */
  private async sink(beat: Beat, cry?: SpokenLine): Promise<void> {
    this.sk_girl.play('jingxia');
    await (cry ? beat.say(cry) : beat.wait(0.5));
    void beat.sound('dj');
    await beat.move(this.shipRoot, 1.1, { y: this.shipRoot.y - 120, opacity: 0 }, { easing: 'quadIn' });
    this.gameLose(0.5);
  }

  // ---- the crocodile

  private surface(beat: Beat): Promise<void> {
    return beat.move(this.sk_eyu.node, 0.4, { y: 0 }, { easing: 'backOut' });
  }

  private growl(): void {
    void this.playEffect('yeshou');
    this.aside(beat => beat.play(this.sk_eyu, 'jiao', 'daiji'));
  }

  /** As often as it likes. */
  private async feed(beat: Beat): Promise<void> {
    this.hungChicken.active = true;
    this.sk_eyu.play('daiji');
    await beat.move(this.eyuRoot, 1, GameUtil.node2NodePos(this.eyuRoot, this.atBranch));
    void beat.sound('yeshou');
    await beat.moment(this.sk_eyu, 'yao', 'hit', 'daiji');
    this.hungChicken.active = false;
    void beat.sound('chi');
    await beat.say(lines.meiwei);
    await beat.move(this.eyuRoot, 0.8, { x: this.eyuRoot.x + 460 }, { easing: 'sineIn' });
    this.eYuIsLeave = true;
    delete this.misfits.chicken;
    this.stopEffect('haipa', 'haipa');
    this.sk_girl.play('fangxin');
    this.speak(lines.zoule);
    this.addMoodNum(1);
  }

  private async hitCrocodile(prop: 'axe' | 'hammer', place: Node, beat: Beat): Promise<void> {
    void this.surface(beat);
    await this.strike(beat, prop, place);
    this.speak(lines.tietou);
  }

  eyuAtkRole(): void {
    this.ending(async beat => {
      this.sk_girl.play('haipa');
      void beat.sound('yeshou');
      await beat.say(lines.kaiwei);
      await beat.move(this.eyuRoot, 0.3, { scale: 1.5 });
      await beat.move(this.eyuRoot, 0.3, { x: this.eyuRoot.x - 120 });
      await beat.moment(this.sk_eyu, 'yao', 'hit');
      await this.sink(beat);
    });
  }

  // ---- the wasps

  private async spray(beat: Beat): Promise<void> {
    void beat.sound('penwu');
    await useTool(beat, this.scjSk, this.mfwRect);
    await beat.move(this.mfPat, 0.8, { opacity: 0 });
    this.stopEffect('mf', 'mf');
    this.mfPat.active = false;
    this.isKillInsect = true;
    this.speak(lines.shale);
    this.addMoodNum(2);
  }

  private async sting(beat: Beat): Promise<void> {
    this.mfPat.active = true;
    this.mfPat.opacity = 255;
    await beat.move(this.mfPat, 1, GameUtil.node2NodePos(this.mfPat, this.roleFaceRect));
    await this.sink(beat, this.isKillInsect ? lines.guoran : lines.zheren);
  }

  private hitNest(prop: 'axe' | 'hammer', place: Node): void {
    this.ending(async beat => {
      await this.strike(beat, prop, place);
      await this.sting(beat);
    });
  }

  private burnNest(): void {
    this.ending(async beat => {
      this.mfwFirePat.active = true;
      void beat.sound('huoyan');
      await beat.wait(BURNING_SECONDS);
      await this.sting(beat);
    });
  }

  // ---- what else can go wrong on a river

  private burnTree(): void {
    this.ending(async beat => {
      this.leftFire.active = true;
      void popIn(this.leftFire);
      void beat.sound('huoyan');
      await beat.say(lines.zhaohuo);
      this.gameLose();
    });
  }

  private overeat(): void {
    this.ending(async beat => {
      void beat.sound('chi');
      await beat.play(this.sk_girl, 'chibang01');
      void beat.move(this.sk_girl.node, 0.6, { scaleX: 1.5 }, { easing: 'backOut' });
      await beat.say(lines.hao);
      await this.sink(beat);
    });
  }

  private flyAway(): void {
    this.ending(async beat => {
      const { node } = this.sk_girl;
      this.balloonInHand.active = true;
      this.sk_girl.play('qiqiu');
      void beat.sound('piao');
      await beat.move(node, 2.4, { y: node.y + 900 }, { easing: 'quadIn' });
      this.gameLose(0.5);
    });
  }

  private swing(): void {
    this.ending(async beat => {
      this.dragPlant.active = false;
      this.sk_girl.node.active = false;
      this.liana.node.active = true;
      void beat.sound('piao');
      await beat.play(this.liana, 'tengman');
      await beat.say(lines.bushihou);
      this.gameLose(0.5);
    });
  }

  private async cutVine(place: Node, beat: Beat): Promise<void> {
    await this.strike(beat, 'axe', place);
    this.plantSk.active = false;
    this.dragPlant.active = true;
  }

  private fellTree(place: Node): void {
    this.ending(async beat => {
      await this.strike(beat, 'axe', place);
      void beat.sound('shu');
      this.sk_girl.play('jingxia');
      await beat.move(this.threeSk, 0.9, { angle: 62 }, { easing: 'quadIn' });
      await this.wreck(beat, lines.zaxialai);
    });
  }

  /** It has good aim. */
  private annoyMonkey(place: Node): void {
    this.ending(async beat => {
      await this.strike(beat, 'hammer', place);
      await beat.play(this.sk_monkey, 'beida');
      void beat.sound('houzi');
      void beat.play(this.sk_monkey, 'liekai03', 'liekai02');
      await beat.wait(0.5);
      this.coconut.active = true;
      await beat.move(this.coconut, 0.5, GameUtil.node2NodePos(this.coconut, this.shipRoot));
      this.coconut.active = false;
      void beat.sound('za');
      await this.wreck(beat, lines.sanjia);
    });
  }
}
register({ CrocodileRiver });
