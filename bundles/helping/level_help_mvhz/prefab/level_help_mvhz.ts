/** A hungry girl, her pig on a fountain, and a hut that nobody could sleep in. Whoever puts it right can tuck them in. */
import { Animation, Node, ref, register, Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  GameUtil,
  HelpLevel,
  NodeDragComNew,
  popIn,
  type Rule,
  SceneLight,
  type SpokenLine,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

/** What the pig does beside the toilet and in its bath: while nothing happens, at bad food, and on somebody's finger. */
const pigs = {
  shivering: { idles: 'zhu_fadou', refuses: 'zhu_yaotou', hangs: 'zhu_gua_n' },
  bathing: { idles: 'zhu_paozao', refuses: 'zhu_paozao_yaotou', hangs: 'zhu_gua' },
};

const WARM_ENOUGH = 5;

export class PigHut extends HelpLevel {
  light = ref(SceneLight);

  sk_girl!: Skeleton;
  plaster = ref(Node);
  greatGrandma = ref(Node);

  pigOnToilet = ref(Node);
  pigRoot = ref(NodeDragComNew);
  sk_pig!: Skeleton;
  besideToilet = ref(Node);
  mupen = ref(Node);
  pigInArms = ref(Node);
  tiedPig = ref(Node);

  penshi = ref(Node);
  matongStone = ref(Node);
  nibaNode = ref(Node);
  boards = ref(Node);

  moguRect = ref(Node);
  dirt = ref(Node);
  fireNode = ref(Node);
  wenziNode = ref(Node);
  wenziMeet = ref(Node);

  inBed = ref(Node);
  beiziNode = ref(Node);
  thick = ref(Node);
  caoNode = ref(Node);

  chuiziAni = ref(Node);
  maojinAni = ref(Node);
  towelTry = ref(Animation);
  boardTry = ref(Animation);
  stoneAni = ref(Animation);

  pigStt: 'onToilet' | 'shivering' | 'bathing' | 'asleep' = 'onToilet';
  /** Meals that the girl has had: there are two. */
  hungryCount = 0;
  pigiseatMeet = false;
  pigsaodi = false;

  override drops: Drop[] = [
    { prop: 'towel', on: 'moguRect', when: () => this.dirt.active, does: (_, beat) => this.wipeMushroom(beat) },
    ...this.holds('towel', 'windowsRect', lines.chuizou),
    ...this.holds('towel', 'matongRect', lines.chongzou),
    ...this.holds('board', 'windowsRect', lines.diaole),
    ...this.holds('board', 'matongRect', lines.chongzou),

    { prop: 'hammer', on: 'girlRect', when: () => this.plaster.active, does: (_, beat) => this.knockPlasterOff(beat) },
    { prop: 'hammer', on: 'matongRect', when: () => this.isSpraying, does: toilet => this.smash(toilet) },
    { prop: 'hammer', on: 'windowsRect', when: () => this.isDraughty, does: (_, beat) => this.boardUp(beat) },
    { prop: 'hammer', on: 'girlRect', says: lines.qiao },

    {
      prop: 'stone',
      on: 'windowsRect',
      when: () => this.isDraughty,
      once: true,
      does: (_, beat) => this.throwOut(beat),
    },
    { prop: 'stone', on: 'windowsRect', when: () => this.isDraughty, says: lines.shitou },
    { prop: 'stone', on: 'matongRect', when: () => this.isSpraying, does: (_, beat) => this.plug(beat) },

    ...['food', 'moguRect', 'wenziMeet', 'broom'].map(prop => ({
      prop,
      on: 'pigOnToilet',
      when: () => this.pigStt === 'onToilet',
      says: lines.du,
    })),
    { prop: 'food', on: 'girlRect', once: true, does: (_, beat) => this.eat(beat, lines.haochi) },
    { prop: 'food', on: 'girlRect', says: lines.baole },
    { prop: 'food', on: 'pigRect', when: () => this.isPigFree, does: (_, beat) => this.refuseFood(beat) },
    { prop: 'moguRect', on: 'girlRect', when: () => this.dirt.active, does: () => this.seeGreatGrandma() },
    { prop: 'moguRect', on: 'girlRect', does: (_, beat) => this.eatMushroom(beat) },
    { prop: 'moguRect', on: 'pigRect', when: () => this.isPigFree, does: (_, beat) => this.refuseFood(beat) },

    { prop: 'matches', on: 'fireMainNode', when: () => !this.fireNode.active, does: (_, beat) => this.lightFire(beat) },
    {
      prop: 'plate',
      on: 'wenziNode',
      when: () => this.wenziNode.active,
      does: (_, beat) => this.catchMosquitoes(beat),
    },
    { prop: 'fullPlate', on: 'fireMainNode', when: () => this.fireNode.active, does: (_, beat) => this.roast(beat) },
    { prop: 'fullPlate', on: 'fireMainNode', says: lines.huo },
    { prop: 'fullPlate', on: 'girlRect', says: lines.exin },
    { prop: 'wenziMeet', on: 'pigRect', when: () => this.isPigFree, does: (_, beat) => this.feedPig(beat) },
    { prop: 'wenziMeet', on: 'girlRect', says: lines.exin },

    { prop: 'tub', on: 'pigRect', when: () => this.pigStt === 'shivering', does: () => this.bathe() },
    { prop: 'broom', on: 'girlRect', once: true, says: lines.budong },
    { prop: 'broom', on: 'pigRect', when: () => this.isPigFree && !this.pigsaodi, does: (_, beat) => this.sweep(beat) },

    { prop: 'pigRoot', on: 'grill', does: () => this.tieToGrill() },
    { prop: 'pigRoot', on: ['bed', 'girlRect'], when: () => this.isSleepy, does: () => this.embrace() },
    { prop: 'pigRoot', on: ['bed', 'girlRect'], says: lines.meikun },
    { prop: 'quilt', on: ['bed', 'girlRect'], when: () => this.isEmbrace, does: () => this.cover() },
    { prop: 'quilt', on: ['bed', 'girlRect'], when: () => this.isSleepy, says: lines.bao },
    { prop: 'quilt', on: ['bed', 'girlRect'], when: () => !this.isEmbrace, says: lines.meikun },
    { prop: 'caoNode', on: ['bed', 'girlRect'], when: () => this.beiziNode.active, does: () => this.stuffQuilt() },
  ];

  override misfits: HelpLevel['misfits'] = {
    quilt: lines.beizi,
    towel: lines.maojin,
    hammer: lines.chuizi,
    stone: lines.shitou,
    matches: lines.huochai,
    tub: lines.zaopen,
    plate: lines.panzi,
    fullPlate: lines.xiankao,
    broom: lines.saozhou,
    board: lines.muban,
    wenziMeet: lines.zuidiao,
    caoNode: lines.ruanhuo,
    mg1: lines.xiaomogu,
    mg2: lines.xiaomogu,
  };

  override taps: Rule[] = [
    { on: 'girlRect', does: () => this.wish && this.speak(this.wish) },
    { on: 'pigOnToilet', does: () => this.grunt() },
    { on: 'bed', when: () => !this.isEmbrace, does: () => this.speak(this.isSleepy ? lines.bao : lines.meikun) },
    { on: 'matongRect', when: () => this.isSpraying, says: lines.du },
    { on: 'windowsRect', when: () => this.isDraughty, says: lines.feng },
    { on: 'nibaNode', says: lines.nibu },
  ];

  override reactions = { wenziNode: lines.wenzi, fireMainNode: lines.kaozhu };

  override init(): void {
    super.init();
    this.sk_girl.follow('shinR', this.plaster);
    void this.playEffect('feng', 'feng', true);
  }

  protected override async tell(story: Beat): Promise<void> {
    void story.sound('zhujiao');
    await story.say(lines.kaichang);
    this.showHow('food', this.sk_girl.node);
  }

  // ---- how she is

  private get isSleepy(): boolean {
    return this.mood.points === this.mood.target - 1 && !this.isEmbrace;
  }

  private get idle(): string {
    if (this.isSleepy) return 'Idle_kun';
    if (this.plaster.active) return 'Idle_shigao';
    return this.mood.points < WARM_ENOUGH ? 'Idle' : 'Idle_nuan';
  }

  /** What she would like next. Asleep, she has no wishes. */
  private get wish(): SpokenLine | null {
    if (this.isEmbrace) return null;
    if (this.isSleepy) return lines.bao;
    if (this.hungryCount < 2) return lines.e;
    if (!this.pigiseatMeet) return lines.zhue;
    if (this.plaster.active) return lines.shigao;
    if (this.isDraughty) return lines.feng;
    if (this.pigStt === 'shivering') return lines.leng;
    return this.pigsaodi ? lines.huo : lines.nibu;
  }

  /** Asleep, she has an answer all the same. */
  override speak(line: SpokenLine): number {
    return super.speak(this.isEmbrace ? { ...line, pose: 'shuijiao' } : line);
  }

  private better(line: SpokenLine): void {
    this.addMoodNum(1);
    void this.playEffect('xiao');
    this.sk_girl.play(this.idle);
    this.speak(this.isSleepy ? lines.kun : line);
  }

  private async eat(beat: Beat, line: SpokenLine): Promise<void> {
    void beat.sound('chi');
    await beat.play(this.sk_girl, 'chi');
    this.hungryCount++;
    this.better(line);
  }

  private eatMushroom(beat: Beat): Promise<void> {
    this.moguRect.active = false;
    return this.eat(beat, lines.mogu);
  }

  private async knockPlasterOff(beat: Beat): Promise<void> {
    void beat.sound('shigao');
    await useTool(beat, this.chuiziAni, this.plaster);
    this.plaster.active = false;
    this.better(lines.chai);
  }

  // ---- the hut

  private get isDraughty(): boolean {
    return !this.boards.active;
  }

  private get isSpraying(): boolean {
    return !this.matongStone.active;
  }

  /** For a moment, before the draught or the fountain takes it. Who tries again only hears why not. */
  private holds(prop: 'towel' | 'board', on: 'windowsRect' | 'matongRect', says: SpokenLine): Drop[] {
    const isAtWindow = on === 'windowsRect';
    const when = () => (isAtWindow ? this.isDraughty : this.isSpraying);
    const does = async (place: Node, beat: Beat) => {
      void beat.sound('po');
      await this.show(beat, this[`${prop}Try`], isAtWindow ? 'atWindow' : 'onToilet', place);
      this.speak(says);
    };
    return [
      { prop, on, when, once: true, does },
      { prop, on, when, does: () => this.speak(says) },
    ];
  }

  private async show(beat: Beat, thing: Animation, clip: string, place: Node): Promise<void> {
    GameUtil.nodeToNodePos(thing.node, place);
    thing.node.active = true;
    await beat.play(thing, clip);
    thing.node.active = false;
  }

  private async boardUp(beat: Beat): Promise<void> {
    void beat.sound('chuimutou');
    this.boards.active = true;
    delete this.misfits.board;
    void popIn(this.boards);
    await useTool(beat, this.chuiziAni, this.boards);
    this.stopEffect('feng', 'feng');
    this.better(lines.dingzhu);
  }

  /** Somebody stands there. */
  private async throwOut(beat: Beat): Promise<void> {
    await this.show(beat, this.stoneAni, 'out', this.boards);
    await beat.say(lines.shui);
    void beat.sound('muban');
    await this.show(beat, this.stoneAni, 'back', this.boards);
  }

  private async wipeMushroom(beat: Beat): Promise<void> {
    void beat.sound('po');
    await useTool(beat, this.maojinAni, this.moguRect);
    this.dirt.active = false;
    delete this.misfits.towel;
    this.speak(lines.ganjing);
  }

  // ---- the fire

  private async lightFire(beat: Beat): Promise<void> {
    this.fireNode.active = true;
    void beat.sound('huo');
    void this.light.turn('hearth');
    if (this.pigStt !== 'shivering') return this.enjoyFire();
    await beat.wait(1);
    await this.sneeze(beat);
  }

  private isfired = false;

  private enjoyFire(): void {
    if (this.isfired) return;
    this.isfired = true;
    this.better(lines.nuanhuo);
  }

  private async sneeze(beat: Beat): Promise<void> {
    void beat.sound('penti');
    await beat.play(this.sk_pig, 'zhu_dapinti', 'zhu_fadou');
    await beat.move(this.fireNode, 0.2, { scale: 0 });
    this.fireNode.active = false;
    this.fireNode.scale = 1;
    void this.light.turn('evening');
    this.speak(lines.pengti);
  }

  private async catchMosquitoes(beat: Beat): Promise<void> {
    void beat.sound('muban');
    this.wenziNode.active = false;
    await this.exchange(beat, 'plate', 'fullPlate', this.wenziNode);
  }

  private async roast(beat: Beat): Promise<void> {
    void beat.sound('kao');
    await this.exchange(beat, 'fullPlate', 'plate', this.fireNode);
    this.wenziMeet.active = true;
  }

  // ---- the pig

  /** On the fountain it is another figure. */
  protected override figureOf(who: string): Skeleton | null {
    const isAloft = who === 'pig' && this.pigStt === 'onToilet';
    return isAloft ? this.pigOnToilet.getComponentInChildren(Skeleton) : super.figureOf(who);
  }

  private get isPigFree(): boolean {
    return this.pigStt === 'shivering' || this.pigStt === 'bathing';
  }

  private get pig() {
    return this.pigStt === 'bathing' ? pigs.bathing : pigs.shivering;
  }

  private get isEmbrace(): boolean {
    return this.pigStt === 'asleep';
  }

  private async plug(beat: Beat): Promise<void> {
    const { node } = this.pigRoot;
    this.matongStone.active = true;
    delete this.misfits.stone;
    this.misfits.tub = lines.leng;
    this.penshi.active = false;
    this.pigStt = 'shivering';
    this.pigOnToilet.active = false;
    node.active = true;
    void beat.sound('zhuxiao');
    await beat.move(node, 0.5, GameUtil.node2NodePos(node, this.besideToilet), { easing: 'bounceOut' });
    this.pigRoot.initPos = node.position;
    this.better(lines.duzhu);
    if (this.fireNode.active) await this.sneeze(beat);
  }

  private bathe(): void {
    this.pigStt = 'bathing';
    this.mupen.active = true;
    this.sk_pig.play('zhu_paozao');
    void this.playEffect('zhuxiao');
    this.better(lines.paozao);
  }

  private async refuseFood(beat: Beat): Promise<void> {
    void beat.sound('zhuxiao');
    const { refuses, idles } = this.pig;
    await beat.play(this.sk_pig, refuses, idles);
    this.speak(lines.zuidiao);
  }

  private async feedPig(beat: Beat): Promise<void> {
    this.wenziMeet.active = false;
    this.pigiseatMeet = true;
    void beat.sound('zhuchi');
    await beat.play(this.sk_pig, 'zhu_chi', this.pig.idles);
    this.better(lines.xiang);
  }

  private async sweep(beat: Beat): Promise<void> {
    this.pigsaodi = true;
    this.mupen.active = false;
    void beat.sound('saodi');
    void beat.move(this.nibaNode, 1.4, { opacity: 0 });
    await beat.play(this.sk_pig, 'zhu_saodi', this.pig.idles);
    this.nibaNode.active = false;
    this.mupen.active = this.pigStt === 'bathing';
    this.better(lines.saodi);
  }

  private grunt(): void {
    void this.playEffect('zhuchi');
    this.showTalkMsg('pig', '×&%￥#@');
  }

  /** On the player's finger. */
  liftPig(): void {
    this.sk_pig.play(this.pig.hangs);
  }

  override dragPropEnd(prop: Node): void {
    super.dragPropEnd(prop);
    if (prop === this.pigRoot.node) this.sk_pig.play(this.pig.idles);
  }

  protected override tapProp(prop: Node): void {
    if (prop === this.pigRoot.node) this.grunt();
    else if (prop === this.moguRect) this.speak(this.dirt.active ? lines.ni : lines.ganjing);
    else super.tapProp(prop);
  }

  // ---- good night

  private embrace(): void {
    this.pigStt = 'asleep';
    this.pigRoot.node.active = false;
    GameUtil.nodeToNodePos(this.sk_girl.node, this.inBed);
    this.sk_girl.node.scale = this.inBed.scale;
    this.sk_girl.play('shuijiao');
    this.pigInArms.active = true;
  }

  private cover(): void {
    this.beiziNode.active = true;
    delete this.misfits.quilt;
    this.speak(lines.beibao);
  }

  private stuffQuilt(): void {
    this.caoNode.active = false;
    this.thick.active = true;
    this.keepWin();
    this.ending(async beat => {
      this.addMoodNum(1);
      void beat.sound('xiao');
      await popIn(this.thick);
      await beat.say(lines.wanan);
      this.gameWin();
    });
  }

  // ---- bad ends

  private seeGreatGrandma(): void {
    this.ending(async beat => {
      this.greatGrandma.active = true;
      void beat.move(this.greatGrandma, 1, { opacity: 190 });
      await beat.say(lines.tainai);
      this.gameLose();
    });
  }

  private smash(toilet: Node): void {
    this.ending(async beat => {
      void beat.sound('chuimutou');
      await useTool(beat, this.chuiziAni, toilet);
      void beat.sound('pen');
      void beat.sound('zhujiao');
      this.sk_girl.play('jingxia');
      void beat.move(this.penshi, 0.5, { scale: 3.4 }, { easing: 'backOut' });
      await beat.move(this.pigOnToilet, 0.6, { y: this.pigOnToilet.y + 700 }, { easing: 'quadOut' });
      await beat.wait(0.8);
      this.gameLose();
    });
  }

  private tieToGrill(): void {
    this.ending(async beat => {
      this.pigRoot.node.active = false;
      this.fireNode.active = false;
      this.tiedPig.active = true;
      void beat.sound('shengqi');
      await beat.say(lines.buzhun);
      this.gameLose();
    });
  }
}
register({ PigHut });
