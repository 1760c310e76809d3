/** The winter comes in through every hole of a cabin. Whoever closes them, feeds her and dresses her gets her warm. */
import { Animation, Node, ref, register, type Skeleton } from '#engine';
import {
  type Beat,
  type Drop,
  GameUtil,
  HelpLevel,
  popIn,
  type Rule,
  SceneLight,
  type SpokenLine,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

/** What comes in there, and how much better she feels behind a board. */
const holes = {
  roof: { lets: 'snow_roof', mood: 2 },
  win: { lets: 'snow_win', mood: 1 },
  toilet: { lets: 'spray', mood: 0 },
};
type Hole = keyof typeof holes;
const allHoles = Object.keys(holes) as Hole[];

const THUNDER_SECONDS = 1.4;
const ROASTING_SECONDS = 1;
const SMELL_SECONDS = 1;
const DREAM_SECONDS = 2;
/** After the toilet was boarded up, and after that. */
const SECONDS_UNTIL_NEED = 2;
const SECONDS_OF_NEED = 6;

export class ColdCabin extends HelpLevel {
  light = ref(SceneLight);
  throughRoof = ref(Node);

  sk_girl!: Skeleton;
  snowCap = ref(Node);
  breath = ref(Node);
  ice = ref(Node);
  fetPat = ref(Node);
  sk_mosquito!: Skeleton;
  mosquitoRect = ref(Node);
  atHearth = ref(Node);

  plug = ref(Animation);
  puddle = ref(Node);
  drift = ref(Node);
  accident = ref(Node);

  van_1 = ref(Node);
  van_2 = ref(Node);
  hongShu = ref(Node);
  hongShu2 = ref(Node);
  fireHongShu = ref(Node);
  fireNode2 = ref(Node);

  chuiziAnim = ref(Node);
  maojinAnim = ref(Node);
  waterAnim = ref(Node);
  sheetAnim = ref(Node);

  isHeShui = false;
  isFed = false;
  isErase = false;
  isClothes = false;
  isSocks = false;
  /** By the wine: everything seems well to her. */
  isMerry = false;
  /** The toilet has been boarded up: from then on it is too late. */
  waitWc = false;

  override drops: Drop[] = [
    { prop: 'bucket', on: 'girlRect', does: () => this.splash() },
    { prop: 'wine', on: 'girlRect', once: true, does: (_, beat) => this.drownSorrow(beat) },
    { prop: 'wine', on: 'girlRect', says: lines.buhe },
    { prop: 'thermos', on: 'girlRect', once: true, does: (_, beat) => this.drink(beat) },
    { prop: 'thermos', on: 'girlRect', says: lines.heguo },

    ...this.atHoles('board', hole => ({
      when: () => this.isOpen(hole),
      does: (_, beat) => this.boardUp(hole, beat),
    })),
    ...this.atHoles('hammer', hole => ({
      when: () => this.boardOn(hole).active,
      once: true,
      does: (_, beat) => this.knockOff(hole, beat),
    })),
    ...this.atHoles('hammer', hole => ({ when: () => this.boardOn(hole).active, says: lines.qiaobudong })),
    { prop: 'hammer', on: 'van_1', when: () => this.van_1.active, does: (jar, beat) => this.breakJar(jar, beat) },
    { prop: 'hammer', on: 'girlRect', says: lines.chuizi },
    ...this.atHoles('paper', hole => ({
      when: () => this.isOpen(hole) && !this.sheetAnim.active,
      once: true,
      does: () => this.aside(beat => this.paste(hole, beat)),
    })),
    ...this.atHoles('paper', hole => ({ when: () => this.isOpen(hole), says: lines.zhihu })),
    { prop: 'paper', on: 'girlRect', says: lines.duzhu, when: () => this.waitWc },
    { prop: 'paper', on: 'girlRect', says: lines.meiyou },

    { prop: 'plunger', on: 'toilet', when: () => this.isOpen('toilet'), does: (_, beat) => this.plugToilet(beat) },
    { prop: 'plunger', on: 'toilet', when: () => this.boardOn('toilet').active, says: lines.gengji },

    // Paper keeps the snow out for a moment only.
    { prop: 'matches', on: 'fireplace', when: () => this.isSnowing || this.sheetAnim.active, says: lines.chuimie },
    { prop: 'matches', on: 'fireplace', once: true, does: () => this.aside(beat => this.lightFire(beat)) },
    { prop: 'matches', on: 'girlRect', says: lines.huochai },
    { prop: 'hongShu', on: 'pot', does: () => this.cook() },
    { prop: 'hongShu', on: 'girlRect', says: lines.sheng },
    { prop: 'fireHongShu', on: 'girlRect', does: () => this.aside(beat => this.eat(beat)) },

    { prop: 'towel', on: 'girlRect', once: true, does: () => this.aside(beat => this.dry(beat)) },
    { prop: 'socks', on: 'girlRect', once: true, does: () => this.aside(beat => this.putOnSocks(beat)) },
    { prop: 'clothes', on: 'girlRect', once: true, does: () => this.dress() },
    { prop: 'towel', on: 'girlRect', says: lines.ganle },
    { prop: 'socks', on: 'girlRect', says: lines.chuanle },
    { prop: 'clothes', on: 'girlRect', says: lines.chuanle },
  ];

  override misfits: Record<string, SpokenLine> = {
    hammer: lines.luanqiao,
    thermos: lines.shui,
    bucket: lines.liangshui,
    paper: lines.caozhi,
    wine: lines.jiu,
    board: lines.muban,
    plunger: lines.saizi,
    matches: lines.shenghuo,
    towel: lines.maojin,
    clothes: lines.chuan,
    socks: lines.chuan,
  };

  override taps: Rule[] = [
    { on: 'mosquitoRect', says: lines.wenzi },
    { on: 'girlRect', does: () => this.wish && this.speak(this.wish) },
    {
      on: 'toilet',
      when: () => this.isOpen('toilet'),
      does: () => this.speak(this.waitWc ? lines.penzhe : lines.bienao),
    },
    { on: 'toilet', when: () => this.boardOn('toilet').active, says: lines.cesuo },
    { on: 'toilet', when: () => this.plug.node.active, says: lines.bieba },
    { on: 'van_1', when: () => this.van_1.active, says: lines.guanzi },
    { on: 'fireplace', when: () => !this.fireNode2.active, says: lines.luzi },
    { on: 'pot', when: () => !this.hongShu2.active, says: lines.guozi },
    { on: ['roof', 'win'], when: () => this.isSnowing, says: lines.fengda },
  ];

  protected override tapProp(prop: Node): void {
    if (prop.name === 'hongShu') this.speak(lines.yingde);
    if (prop.name === 'fireHongShu') this.speak(lines.haoxiang);
  }

  private atHoles(prop: string, row: (hole: Hole) => Omit<Drop, 'prop' | 'on'>): Drop[] {
    return allHoles.map(hole => ({ prop, on: hole, ...row(hole) }));
  }

  override init(): void {
    super.init();
    this.sk_girl.follow('head', this.snowCap);
    this.sk_girl.follow('head', this.breath);
    this.sk_mosquito.follow('body', this.mosquitoRect);
    void this.playEffect('chandou', 'chandou', true);
    void this.playEffect('xiaxue', 'xiaxue', true);
  }

  protected override async tell(story: Beat): Promise<void> {
    void story.sound('shandian');
    void this.light.flash();
    await story.wait(THUNDER_SECONDS);
    this.speak(lines.kaichang);
    this.showHow('board', this.node.find('roof')!);
  }

  // ---- how she is

  /** What she would like next, if anything is left. */
  private get wish(): SpokenLine | null {
    if (this.waitWc) return lines.cesuo;
    if (!this.isHeShui) return lines.keshui;
    if (!this.isFed) return lines.duzi;
    if (!this.isErase) return lines.shitou;
    if (!this.isClothes) return lines.shuiyi;
    if (!this.isSocks) return lines.jiao;
    if (this.isSnowing) return lines.fengda;
    return this.isOpen('toilet') ? lines.penshui : null;
  }

  private get idle(): string {
    if (this.waitWc) return 'biezhu';
    if (this.isClothes) return this.isErase ? 'daiji01' : 'daiji04';
    return this.isErase || this.fireNode2.active ? 'doudong01' : 'doudong03';
  }

  private warmUp(points: number, line: SpokenLine | null): void {
    this.isMerry = false;
    this.sk_girl.skin = ['', 'socks', 'warm', 'warmSocks'][Number(this.isSocks) + 2 * Number(this.isClothes)]!;
    this.sk_girl.play(this.idle);
    this.addMoodNum(points);
    if (line) this.speak(line);
  }

  override addMoodNum(points: number): void {
    super.addMoodNum(points);
    if (points > 0) void this.playEffect('xiao');
    if (this.mood.isFull) this.sitByFire();
  }

  // ---- the holes

  private get isSnowing(): boolean {
    return this.streamOf('roof').active || this.streamOf('win').active;
  }

  private streamOf = (hole: Hole) => this.node.find(holes[hole].lets)!;
  private boardOn = (hole: Hole) => this.node.find(hole)!.find('board')!;

  /** Neither boarded up nor plugged. */
  private isOpen(hole: Hole): boolean {
    return this.streamOf(hole).active;
  }

  private open(hole: Hole, isOpen = true): void {
    const wasSnowing = this.isSnowing;
    this.streamOf(hole).active = isOpen;
    this.throughRoof.active = this.isOpen('roof');
    if (this.isSnowing === wasSnowing) return;
    // What still leaks then is the toilet.
    this.misfits.board = wasSnowing ? lines.bienao : lines.muban;
    if (wasSnowing) this.stopEffect('xiaxue', 'xiaxue');
    else void this.playEffect('xiaxue', 'xiaxue', true);
  }

  private async boardUp(hole: Hole, beat: Beat): Promise<void> {
    const board = this.boardOn(hole);
    board.active = true;
    void beat.sound('muban');
    await beat.play(board.getComponent(Animation)!, 'nail');
    this.open(hole, false);
    if (hole === 'toilet') this.needToilet();
    else this.warmUp(holes[hole].mood, lines.dingzhu);
  }

  private async knockOff(hole: Hole, beat: Beat): Promise<void> {
    const board = this.boardOn(hole);
    await this.strike(beat, board);
    board.active = false;
    this.open(hole);
    if (hole === 'toilet') return this.burstOut();
    this.addMoodNum(-holes[hole].mood);
    this.speak(lines.fengda);
  }

  /** What was held back leaves nobody a seat. */
  private burstOut(): void {
    this.streamOf('toilet').scale = 1.5;
    this.speak(lines.wanla);
  }

  private async strike(beat: Beat, place: Node): Promise<void> {
    void beat.sound('muban');
    await useTool(beat, this.chuiziAnim, place);
  }

  private async paste(hole: Hole, beat: Beat): Promise<void> {
    this.open(hole, false);
    void beat.sound('po');
    await useTool(beat, this.sheetAnim, this.node.find(hole)!);
    this.open(hole);
    this.speak(lines.zhihu);
  }

  private async plugToilet(beat: Beat): Promise<void> {
    this.open('toilet', false);
    this.plug.node.active = true;
    void beat.sound('sai');
    await beat.play(this.plug, 'sai');
    this.puddle.active = false;
    this.warmUp(1, this.waitWc ? lines.biebuzhu : lines.saizhu);
  }

  /** Even if the boards come off again. */
  private needToilet(): void {
    this.waitWc = true;
    this.speak(lines.wanle);
    this.aside(async beat => {
      await beat.wait(SECONDS_UNTIL_NEED);
      this.sk_girl.play(this.idle);
      this.speak(lines.cesuo);
      await beat.wait(SECONDS_OF_NEED);
      this.ending(async end => {
        this.accident.active = true;
        void popIn(this.accident);
        await end.say(lines.laibuji);
        this.gameLose();
      });
    });
  }

  // ---- fire and food

  private async lightFire(beat: Beat): Promise<void> {
    this.fireNode2.active = true;
    void beat.sound('huo');
    void this.light.turn('hearth');
    this.breath.active = false;
    this.sk_girl.play(this.idle);
    this.speak(lines.shengle);
    this.roast();
    await beat.move(this.drift, 0.8, { scaleY: 0, opacity: 0 });
  }

  private async breakJar(jar: Node, beat: Beat): Promise<void> {
    void beat.sound('poguanzi');
    await useTool(beat, this.chuiziAnim, jar);
    this.van_1.active = false;
    this.van_2.active = true;
    this.hongShu.active = true;
  }

  private cook(): void {
    this.hongShu.active = false;
    this.hongShu2.active = true;
    this.roast();
  }

  private roast(): void {
    if (!this.fireNode2.active || !this.hongShu2.active) return;
    this.aside(async beat => {
      await beat.wait(ROASTING_SECONDS);
      this.hongShu2.active = false;
      this.fireHongShu.active = true;
      void beat.sound('zhengque');
    });
  }

  private async eat(beat: Beat): Promise<void> {
    this.isMerry = false;
    this.fireHongShu.active = false;
    void beat.sound('chi');
    await beat.play(this.sk_girl, 'chi');
    this.isFed = true;
    this.warmUp(1, lines.haochi);
  }

  // ---- what she is given

  private async drink(beat: Beat): Promise<void> {
    if (!this.waitWc && this.mood.points === this.mood.target - 1) this.keepWin();
    this.isMerry = false;
    void beat.sound('he');
    await beat.play(this.sk_girl, 'he');
    this.isHeShui = true;
    this.warmUp(1, this.wish);
  }

  private async drownSorrow(beat: Beat): Promise<void> {
    void beat.sound('he');
    await beat.play(this.sk_girl, 'hejiu', 'zui');
    this.isMerry = true;
    this.aside(dream => this.dream(dream));
  }

  /** For a while everything seems well; who is given something better meanwhile has nothing to moan about. */
  private async dream(beat: Beat): Promise<void> {
    this.mood.show(0.9, 0.5);
    await beat.wait(DREAM_SECONDS);
    this.mood.show();
    if (!this.isMerry || this.isEnding) return;
    this.isMerry = false;
    this.hush();
    this.sk_girl.play(this.idle);
    this.speak(lines.chou);
  }

  private async dry(beat: Beat): Promise<void> {
    await useTool(beat, this.maojinAnim, this.snowCap);
    this.snowCap.active = false;
    this.isErase = true;
    this.warmUp(1, lines.gan);
  }

  /** Worn for days: no mosquito can stand them. */
  private async putOnSocks(beat: Beat): Promise<void> {
    this.isSocks = true;
    this.fetPat.active = true;
    this.warmUp(1, lines.wazi);
    await beat.wait(SMELL_SECONDS);
    await beat.play(this.sk_mosquito, 'yun');
    this.sk_mosquito.node.active = false;
    this.fetPat.active = false;
  }

  private dress(): void {
    this.isClothes = true;
    this.stopEffect('chandou', 'chandou');
    this.warmUp(2, lines.yifu);
  }

  // ---- the ends

  private splash(): void {
    this.cancelBeats();
    this.ending(async beat => {
      void beat.sound('poshui');
      await useTool(beat, this.waterAnim, this.snowCap);
      this.sk_girl.play('bingdong');
      this.ice.active = true;
      await beat.move(this.ice, 0.5, { opacity: 255 });
      await beat.wait(1.2);
      this.gameLose();
    });
  }

  private sitByFire(): void {
    this.cancelBeats();
    this.keepWin();
    this.ending(async beat => {
      await beat.wait(1.2);
      this.sk_girl.play('huanhu');
      this.fetPat.active = false;
      this.sk_mosquito.node.active = true;
      GameUtil.nodeToNodePos(this.sk_mosquito.node, this.atHearth);
      this.sk_mosquito.play('kaohuo');
      await beat.wait(1);
      await beat.say(lines.wancheng);
      this.gameWin(1);
    });
  }
}
register({ ColdCabin });
