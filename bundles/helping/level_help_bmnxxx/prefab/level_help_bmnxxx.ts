/** She only wanted a bath. The water froze, the heater is out, the pipe leaks, and somebody looks in at the window. */
import { Animation, Node, Particles, ref, register, type Skeleton, tween } from '#engine';
import {
  type Beat,
  closingSeconds,
  type Drop,
  GameUtil,
  HelpLevel,
  type Rule,
  ShakeCompoent,
  type SpokenLine,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

const BLOWS = 3;
const WASHES = 2;
/** Her place from head to toe. */
const STANDING = { y: 198, height: 396 };

export class Plorq_Level24 extends HelpLevel {
  sk_woman!: Skeleton;
  /** As much of her as is above the water. */
  girlRect = ref(Node);
  /** On the mat. */
  girlRoot2 = ref(Node);
  besideMat = ref(Node);
  /** Her bubble. */
  woman = ref(Node);

  watcher = ref(Animation);
  shade = ref(Node);
  dog = ref(Node);
  dogInLove = ref(Node);
  mao = ref(Animation);
  shownPhoto = ref(Node);
  windowClose = ref(Node);
  windowOpen = ref(Node);
  windowBreak = ref(Node);
  snow = ref(Node);

  bathtubNode = ref(Node);
  bathtubBreakNode = ref(Node);
  iceBack = ref(Node);
  iceFront = ref(Node);
  hotAir = ref(Node);

  flowerShowerNode = ref(Node);
  flowerShowerBadNode = ref(Node);
  batherAnim = ref(Animation);
  warmth = ref(Node);
  cold = ref(Node);
  talk80 = ref(Animation);

  rightToiletOpen = ref(Node);
  soapNode = ref(Node);
  soapPlace = ref(Node);
  brush = ref(Node);
  foamyBrush = ref(Node);

  hammerAnim = ref(Node);
  hotWater = ref(Node);
  toiletBrushSk = ref(Node);
  toiletBrushAnim = ref(Node);
  jzyPat = ref(Node);
  whirl = ref(Node);
  vibrationAnim = ref(ShakeCompoent);

  isWatched = true;
  isWarm = false;
  private isHammering = false;
  isOutBathtub = false;
  girlClearCount = 0;

  private readonly canWash = () => !this.isWatched && this.flowerShowerNode.active;
  /** After a wash with gel alone. */
  private readonly lacksFoam = () => this.girlClearCount > 0 && this.brush.active;

  override drops: Drop[] = [
    { prop: 'thermos', on: ['iceFront', 'girlRect'], when: () => this.iceFront.active, does: () => this.meltIce() },
    { prop: 'thermos', on: 'rightToilet', when: () => this.rightToiletOpen.active, does: bowl => this.pour(bowl) },
    { prop: 'thermos', on: 'leftToilet', does: bowl => this.pour(bowl) },

    { prop: 'hammer', on: 'bathtubRect', does: tub => this.crackTub(tub) },
    { prop: 'hammer', on: 'windowKuang', when: () => this.windowClose.active, does: pane => this.smashWindow(pane) },
    { prop: 'hammer', on: 'heaterRect', when: () => !this.isWarm, does: lamps => this.repairHeater(lamps) },
    { prop: 'hammer', on: ['rightToilet', 'leftToilet'], does: toilet => this.smashToilet(toilet) },

    { prop: 'gum', on: 'faucetLeakingRect', does: () => this.refuseGum() },
    { prop: 'gum', on: 'girlRect', does: () => this.chewGum() },
    { prop: 'chewedGum', on: 'faucetLeakingRect', once: true, does: () => this.repairShower() },

    { prop: 'photo', on: 'windowKuang', when: () => this.windowOpen.active, once: true, does: () => this.lureDog() },
    { prop: 'photo', on: 'windowKuang', when: () => this.isWatched, says: lines.gezhe },

    { prop: 'suds', on: 'girlRect', when: () => this.isWatched, says: lines.bugan },
    { prop: 'suds', on: 'girlRect', when: () => this.isOutBathtub, does: () => this.speak(this.wish) },
    { prop: 'suds', on: 'girlRect', when: this.canWash, once: true, does: () => this.wash() },
    { prop: 'suds', on: 'girlRect', when: this.canWash, says: lines.shuazi },
    { prop: 'suds', on: 'girlRect', says: lines.meishui },
    { prop: 'suds', on: ['brush', 'rightToilet'], when: this.lacksFoam, says: lines.matongpao },
    { prop: 'suds', on: 'leftToilet', when: this.lacksFoam, says: lines.meipao },

    { prop: 'brush', on: 'rightToilet', when: () => this.rightToiletOpen.active, does: bowl => this.scrubToilet(bowl) },
    { prop: 'brush', on: 'rightToilet', says: lines.gaizhe },
    { prop: 'brush', on: 'leftToilet', says: lines.meipao },
    // Deep in the bath before her, the foam is meant.
    { prop: 'brush', on: 'bathtubRect', says: lines.matongpao },
    { prop: 'brush', on: 'girlRect', says: lines.ganshua },
    { prop: 'brush', on: 'foam', says: lines.matongpao },
    { prop: 'foamyBrush', on: 'girlRect', when: () => this.isWatched, says: lines.bugan },
    { prop: 'foamyBrush', on: 'girlRect', when: () => this.canScrub(), does: () => this.scrubGirl() },
    { prop: 'foamyBrush', on: 'girlRect', says: lines.bgj },
    { prop: 'soapNode', on: 'girlRect', when: () => this.isWatched, says: lines.bugan },
    { prop: 'soapNode', on: 'girlRect', does: () => this.slip() },

    { prop: 'clothes', on: 'girlRect', when: () => !this.isOutBathtub, says: lines.huanmei },
    { prop: 'clothes', on: 'girlRect', when: () => this.isWarm, does: () => this.dress() },
    { prop: 'clothes', on: 'girlRect', says: lines.ybh },
  ];

  override taps: Rule[] = [
    { on: 'rightToiletClose', does: lid => this.openLid(lid) },
    { on: 'mat', when: () => !this.isOutBathtub, says: lines.dianzi },
    { on: ['girlRect', 'mat'], does: () => this.speak(this.wish) },
    { on: 'windowKuang', when: () => this.isWatched, does: () => this.turnWindow() },
    { on: 'heaterRect', when: () => !this.isWarm, says: lines.qiaoqiao },
    { on: 'faucetLeakingRect', when: () => !this.flowerShowerNode.active, says: lines.loushui },
  ];

  override misfits: HelpLevel['misfits'] = {
    thermos: lines.reshui,
    photo: lines.maozhao,
    gum: lines.meichi,
    chewedGum: lines.nianhu,
    hammer: lines.chuizi,
    suds: lines.muyulu,
    clothes: lines.geiwo,
    brush: lines.zhanpao,
    foamyBrush: lines.paopao,
    soapNode: lines.feizao,
  };

  override reactions = {
    leftToilet: lines.bingzuo,
    flowerShowerNode: lines.youshui,
    heaterRect: lines.yuba,
  };

  override init(): void {
    super.init();
    this.speak(lines.jiuming);
    this.showHow('thermos', this.iceFront);
  }

  /** What she would like next. */
  private get wish(): SpokenLine {
    if (this.isOutBathtub) return this.isWarm ? lines.cyf : lines.ybh;
    if (this.isWatched) return lines.bugan;
    if (this.iceFront.active) return lines.jiaodong;
    if (!this.flowerShowerNode.active) return lines.loushui;
    if (!this.girlClearCount) return lines.xxz;
    return this.isBrushed ? lines.muyulu : lines.shuazi;
  }

  private get isBrushed(): boolean {
    return !this.brush.active && !this.foamyBrush.active;
  }

  /** The cold leaves the room with every step, and most of it when the heater works. */
  override addMoodNum(points: number): void {
    super.addMoodNum(points);
    const { points: reached, target } = this.mood;
    const share = (1 - reached / target) * (this.isWarm ? 0.3 : 1);
    tween(this.cold)
      .to(1, { opacity: 255 * share })
      .start();
    void this.playEffect('zhengque');
  }

  // ---- the window

  private turnWindow(): void {
    const opens = this.windowClose.active;
    this.beat(async beat => {
      void beat.sound('shan');
      this.showWindow(opens);
      if (opens) {
        await beat.play(this.watcher, 'windowRoleExit', 'peep');
        this.speak(lines.erha);
      } else await beat.play(this.watcher, 'windowRoleEnter', 'windowRole');
    });
  }

  private showWindow(isOpen: boolean): void {
    this.windowOpen.active = isOpen;
    this.windowClose.active = !isOpen;
    this.dog.active = isOpen;
    this.shade.active = !isOpen;
  }

  private lureDog(): void {
    this.beat(async beat => {
      this.shownPhoto.active = true;
      void beat.sound('miao');
      await beat.wait(0.5);
      this.fallInLove();
      this.mao.node.active = true;
      void beat.play(this.mao, 'pass');
      void beat.sound('wang');
      await beat.play(this.watcher, 'chase');
      this.shownPhoto.active = false;
      this.mao.node.active = false;
      this.isWatched = false;
      this.addMoodNum(10);
      this.speak(lines.xxz);
    });
  }

  private fallInLove(): void {
    this.dog.active = false;
    this.dogInLove.active = true;
  }

  private smashWindow(pane: Node): void {
    this.ending(async beat => {
      await this.strike(beat, pane);
      this.windowClose.active = false;
      this.windowBreak.active = true;
      this.shade.active = false;
      this.snow.active = true;
      void beat.sound('feng');
      this.sk_woman.skin = 'frozen';
      await beat.say(lines.ds);
      this.gameLose();
    });
  }

  // ---- the hammer

  protected override canLift({ name }: Node): boolean {
    return name !== 'hammer' || !this.isHammering;
  }

  private keepHammer(isAtWork: boolean): void {
    this.isHammering = isAtWork;
    this.tray.child('hammer')!.opacity = isAtWork ? 90 : 255;
  }

  private async strike(beat: Beat, place: Node, sound = 'za'): Promise<void> {
    void beat.sound('chui');
    await useTool(beat, this.hammerAnim, place);
    this.vibrationAnim.shaker(1.5);
    void beat.sound(sound);
  }

  /** It takes a while, and nothing else has to wait for it. */
  private repairHeater(lamps: Node): void {
    this.keepHammer(true);
    this.aside(async beat => {
      for (let blow = 0; blow < BLOWS; blow++) {
        await this.strike(beat, lamps, '80');
        this.talk80.node.active = true;
        await beat.play(this.talk80, 'pop');
        await beat.wait(0.3);
        this.talk80.node.active = false;
      }
      this.keepHammer(false);
      if (this.isEnding) return;
      this.isWarm = true;
      this.warmth.active = true;
      void beat.sound('deng');
      void beat.move(this.warmth, 0.8, { opacity: 255 });
      await beat.play(this.batherAnim, 'yubaNormalAnim');
      this.addMoodNum(5);
      this.speak(lines.yuba);
    });
  }

  private crackTub(tub: Node): void {
    this.ending(async beat => {
      await this.strike(beat, tub);
      this.bathtubNode.active = false;
      this.bathtubBreakNode.active = true;
      await this.mournOver(beat, lines.yugang);
    });
  }

  private smashToilet(toilet: Node): void {
    this.ending(async beat => {
      await this.strike(beat, toilet);
      for (const state of toilet.children) state.active = state.name === 'bad';
      await this.mournOver(beat, lines.zamatong);
    });
  }

  private async mournOver(beat: Beat, loss: SpokenLine): Promise<void> {
    void beat.sound('pen');
    await beat.say(loss);
    this.gameLose();
  }

  // ---- water

  private meltIce(): void {
    delete this.misfits.thermos;
    this.beat(async beat => {
      void beat.sound('daoshui');
      await useTool(beat, this.hotWater, this.iceFront);
      void beat.move(this.iceBack, 0.9, { opacity: 0 });
      await beat.move(this.iceFront, 0.9, { opacity: 0 });
      this.iceBack.active = false;
      this.iceFront.active = false;
      this.hotAir.active = true;
      this.sk_woman.play('leng');
      this.addMoodNum(5);
      this.speak(lines.nuanhuo);
    });
  }

  private pour(bowl: Node): void {
    this.beat(async beat => {
      void beat.sound('daoshui');
      await useTool(beat, this.hotWater, bowl);
    });
  }

  private chewGum(): void {
    this.beat(async beat => {
      await beat.say(lines.jiao);
      await this.exchange(beat, 'gum', 'chewedGum', this.sk_woman.node.child('mouth')!);
    });
  }

  private refuseGum(): void {
    this.beat(async beat => {
      await beat.say(lines.buduiyong);
      this.speak(lines.meichi);
    });
  }

  private repairShower(): void {
    this.beat(async beat => {
      this.flowerShowerBadNode.active = false;
      this.flowerShowerNode.active = true;
      void beat.sound('pen');
      this.addMoodNum(5);
      this.speak(lines.youshui);
    });
  }

  // ---- the toilet, and what comes out of it

  private openLid(lid: Node): void {
    lid.active = false;
    this.rightToiletOpen.active = true;
    this.beat(async beat => {
      void beat.sound('matong');
      this.soapNode.active = true;
      void beat.sound('fei');
      const { x, y } = this.soapNode;
      this.soapNode.setPosition(x, y - 110);
      await beat.move(this.soapNode, 0.45, { y }, { easing: 'backOut' });
      this.speak(lines.feizao);
    });
  }

  private scrubToilet(bowl: Node): void {
    this.brush.active = false;
    this.beat(async beat => {
      void beat.sound('xi');
      await useTool(beat, this.toiletBrushSk, bowl);
      this.foamyBrush.active = true;
    });
  }

  // ---- washing

  private canScrub(): boolean {
    return this.hotAir.active && this.flowerShowerNode.active;
  }

  private wash(): void {
    delete this.misfits.suds;
    this.beat(async beat => {
      this.jzyPat.active = true;
      this.jzyPat.getComponent(Particles)!.restart();
      void beat.sound('zd');
      await beat.play(this.sk_woman, 'xizao', 'leng');
      this.jzyPat.active = false;
      await this.girlOutBathtub(beat);
    });
  }

  private scrubGirl(): void {
    this.foamyBrush.active = false;
    this.beat(async beat => {
      void beat.sound('shua');
      this.sk_woman.play('cuobei');
      await useTool(beat, this.toiletBrushAnim, this.sk_woman.node.child('mouth')!);
      this.sk_woman.play('leng');
      this.addMoodNum(10);
      await this.girlOutBathtub(beat);
    });
  }

  /** After a wash. */
  private async girlOutBathtub(beat: Beat): Promise<void> {
    this.girlClearCount++;
    if (this.girlClearCount < WASHES) {
      this.speak(lines.bbw);
      return;
    }
    const girl = this.sk_woman.node;
    await beat.say(lines.ganjing);
    await beat.move(girl, 0.2, { opacity: 0 });
    girl.setParent(this.girlRoot2);
    Object.assign(this.girlRect, STANDING);
    GameUtil.nodeToNodePos(this.woman, this.besideMat);
    this.sk_woman.skin = 'robe';
    this.sk_woman.play('fadou');
    this.isOutBathtub = true;
    await beat.move(girl, 0.2, { opacity: 255 });
    // Whoever brings the clothes while she still asks for them is right.
    this.speak(this.wish);
  }

  private slip(): void {
    this.ending(async beat => {
      this.sk_woman.node.setParent(this.girlRoot2);
      await beat.say(lines.caizhe);
      void beat.sound('shuai');
      await beat.play(this.sk_woman, 'shuaijiao');
      this.gameLose();
    });
  }

  // ---- the end

  private dress(): void {
    this.keepWin();
    this.ending(async beat => {
      this.whirl.active = true;
      void beat.sound('zhuan');
      this.sk_woman.play('longjuanfeng');
      await beat.wait(1.5);
      this.sk_woman.skin = 'dressed';
      this.addMoodNum(15);
      this.sk_woman.play('yifu');
      await beat.move(this.whirl, 0.4, { opacity: 0 });
      this.mao.node.active = true;
      void beat.play(this.mao, 'comeBack');
      void beat.play(this.watcher, 'comeBack');
      void beat.sound('wang');
      await beat.wait(1.4);
      this.speak(lines.xiexie);
      this.gameWin(closingSeconds);
    });
  }
}
register({ Plorq_Level24 });
