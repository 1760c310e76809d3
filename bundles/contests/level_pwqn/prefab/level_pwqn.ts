/** A hut is made tight, dry and warm for a mother and her daughter; nothing warms a mother like twenty-eight points of a hundred. */
import { Animation, Node, ref, register, type Skeleton, stopTweens, tween } from '#engine';
import {
  type Beat,
  closingSeconds,
  type Drop,
  GoalBoard,
  type Rule,
  SceneLight,
  type SpokenLine,
  ToldLevel,
  useTool,
} from '#kit';
import { lines } from '../lines.ts';

/** What each good deed adds to the thermometer, of 1. */
const WARMER = 0.11;
const COLD = 0.12;

export class jw_level_pwqn extends ToldLevel {
  override missSounds = false;

  light = ref(SceneLight);
  /** Where the wind comes in: by the window, by the door. */
  ch_feng = ref(Node);
  m_feng = ref(Node);
  chtz_ani = ref(Animation);
  chsj_ani = ref(Animation);
  ch_ban = ref(Node);
  ch_po = ref(Node);
  m_jiao = ref(Node);
  m_po = ref(Node);

  sk_woman!: Skeleton;
  sk_child!: Skeleton;
  bing = ref(Node);
  jiaopen = ref(Node);
  reqi = ref(Node);
  /** Steam from her head. */
  nuqi = ref(Node);

  shitou = ref(Node);
  dimian_shi = ref(Node);
  cd_shi = ref(Node);
  mucai = ref(Node);
  huoguang = ref(Node);
  pen = ref(Node);

  cz = ref(Node);
  yundou_ani = ref(Node);

  wenduji = ref(Node);
  wenduji_pro = ref(Node);
  wenduji_ani = ref(Node);

  goals = ref(GoalBoard);

  curStep = 1;
  ism = false;
  isch = false;
  isps = false;
  ischahuo = false;
  isyungan = false;
  isgaitanzi = false;
  ispaojiao = false;

  private warmth = COLD;

  override drops: Drop[] = [
    { prop: '胶带', on: 'm_box', when: () => !this.ism, does: (_, beat) => this.tapeDoor(beat) },
    { prop: '木板', on: 'ch_box', when: () => !this.isch, does: (_, beat) => this.boardUp(beat) },
    {
      prop: '木板',
      on: 'zl_box',
      when: () => this.curStep === 2 && !this.ischahuo,
      does: (_, beat) => this.addWood(beat),
    },
    { prop: '锤子', on: 'psk_box', when: () => this.curStep === 2 && !this.isps, does: (_, beat) => this.drain(beat) },
    { prop: '锤子', on: 'ch_box', does: place => this.smash(place, this.ch_po, this.ch_feng, 'pwqn_木板击碎') },
    { prop: '锤子', on: 'm_box', does: place => this.smash(place, this.m_po, this.m_feng, 'pwqn_木门击碎') },
    { prop: '火柴', on: 'zl_box', when: () => this.curStep === 3, does: (_, beat) => this.lightFire(beat) },
    {
      prop: '洗脚盆',
      on: ['zt_box', 'zl_box'],
      when: () => this.curStep === 4,
      does: (_, beat) => this.heatWater(beat),
    },
    { prop: '洗脚盆', on: 'nvzhu_box', when: () => !this.ispaojiao, does: () => this.coldBath() },
    { prop: 'pen', on: 'nvzhu_box', does: () => this.hotBath() },
    {
      prop: '熨斗',
      on: 'cd_box',
      when: () => this.curStep > 1 && !this.isyungan,
      does: (_, beat) => this.ironSheet(beat),
    },
    { prop: '毯子', on: 'ch_box', when: () => !this.isch, does: (_, beat) => this.blowAway(beat, this.chtz_ani) },
    {
      prop: '毯子',
      on: ['nvzhu_box', 'nvhai_box'],
      when: () => this.isyungan && !this.isgaitanzi,
      does: () => this.cover(),
    },
    { prop: '试卷', on: 'ch_box', when: () => !this.isch, does: (_, beat) => this.blowAway(beat, this.chsj_ani) },
    { prop: '试卷', on: 'nvzhu_box', when: () => this.curStep === 6 && this.isgaitanzi, does: () => this.showMarks() },

    // Good ideas that come too early.
    { prop: '木板', on: 'zl_box', when: () => this.curStep === 1, says: lines.xianfeng },
    { prop: '锤子', on: 'psk_box', when: () => this.curStep === 1, says: lines.xianfeng },
    { prop: '熨斗', on: 'cd_box', when: () => this.curStep === 1, says: lines.xianfeng },
    { prop: '火柴', on: 'zl_box', when: () => !this.ischahuo, says: lines.meichai },
    { prop: '火柴', on: 'zl_box', when: () => this.curStep === 2, says: lines.shixia },
    { prop: '洗脚盆', on: ['zt_box', 'zl_box'], when: () => this.curStep < 4, says: lines.meihuo },
    { prop: '毯子', on: ['nvzhu_box', 'nvhai_box'], when: () => !this.isyungan, says: lines.shichuangdan },
    { prop: '试卷', on: 'nvzhu_box', when: () => this.curStep === 6, says: lines.xiangai },
    { prop: '试卷', on: 'nvzhu_box', says: lines.shoujiang },
  ];

  override misfits = {
    胶带: lines.jiaodai,
    木板: lines.muban,
    锤子: lines.chuizi,
    火柴: lines.huochai,
    洗脚盆: lines.pen,
    熨斗: lines.yundou,
    毯子: lines.maotan,
    试卷: lines.shijuan,
    pen: lines.reshui,
  };

  override taps: Rule[] = [
    {
      on: ['nvzhu_box', 'nvhai_box', 'ch_box', 'm_box', 'psk_box', 'zl_box', 'cd_box'],
      does: () => this.speak(this.wish),
    },
  ];

  override init(): void {
    super.init();
    this.showWarmth(0);
    void this.playEffect('feng', 'feng', true);
    this.speak(lines.kaitou);
  }

  // ---- how they are

  /** What would do them good next. */
  private get wish(): SpokenLine {
    if (this.curStep === 1) return lines.men;
    if (this.curStep === 2) return this.missing;
    if (this.curStep === 3) return lines.huo;
    if (!this.isyungan) return lines.chuangdan;
    if (!this.isgaitanzi) return lines.tanzi;
    return { 4: lines.pao, 5: lines.reshui }[this.curStep] ?? lines.fenshu;
  }

  /** Before a fire can be lit. */
  private get missing(): SpokenLine {
    if (this.isps) return lines.meichai;
    return this.ischahuo ? lines.shixia : lines.shui;
  }

  private changeWenduji(): void {
    void this.playEffect('pwqn_女孩笑');
    this.warmth = Math.min(1, this.warmth + WARMER);
    this.showWarmth(0.22);
    const pose = this.isgaitanzi || this.ispaojiao ? 'nuan' : this.curStep > 1 ? 'haoxie' : 'daiji';
    for (const figure of [this.sk_woman, this.sk_child]) {
      figure.skin = this.isgaitanzi ? 'tanzi' : '';
      figure.play(pose);
    }
  }

  private showWarmth(seconds: number): void {
    stopTweens(this.wenduji_pro);
    tween(this.wenduji_pro).to(seconds, { scaleY: this.warmth }).start();
  }

  // ---- tight

  private async tapeDoor(beat: Beat): Promise<void> {
    this.m_jiao.active = true;
    void beat.sound('pwqn_撕胶带');
    await beat.wait(0.4);
    this.ism = true;
    await this.nsBGtween(beat, this.m_feng);
  }

  private async boardUp(beat: Beat): Promise<void> {
    this.ch_ban.active = true;
    void beat.sound('pwqn_封木板');
    await beat.play(this.ch_ban.getComponent(Animation)!, 'nail');
    this.isch = true;
    if (!this.ism) this.speak(lines.dinglao);
    await this.nsBGtween(beat, this.ch_feng);
  }

  /** With the second of the two no wind comes in any more. */
  private async nsBGtween(beat: Beat, wind: Node): Promise<void> {
    const isTight = this.ism && this.isch;
    if (isTight) this.stopEffect('feng', 'feng');
    await beat.move(wind, 0.4, { opacity: 0 });
    wind.active = false;
    if (isTight) {
      this.curStep = 2;
      this.goals.reach('feng');
      this.speak(lines.fengzhu);
    }
    this.changeWenduji();
  }

  private async blowAway(beat: Beat, thing: Animation): Promise<void> {
    thing.node.active = true;
    void beat.wait(1.8).then(() => beat.sound('pwqn_吹飞'));
    await beat.play(thing, 'fly');
    thing.node.active = false;
  }

  // ---- dry

  private async drain(beat: Beat): Promise<void> {
    void beat.sound('pwqn_石头击碎');
    await useTool(beat, this.cz, this.shitou);
    await beat.move(this.shitou, 0.3, { opacity: 0, scale: 0.4 });
    this.shitou.active = false;
    void beat.sound('pwqn_排水');
    await beat.move(this.dimian_shi, 1.2, { scale: 0.1, x: this.shitou.x, y: this.shitou.y, opacity: 0 });
    this.dimian_shi.active = false;
    this.isps = true;
    this.goals.reach('shui');
    this.prepareStove();
    this.changeWenduji();
  }

  private async ironSheet(beat: Beat): Promise<void> {
    void beat.sound('pwqn_熨斗');
    void beat.move(this.cd_shi, 1.2, { opacity: 0 });
    await useTool(beat, this.yundou_ani, this.cd_shi);
    this.cd_shi.active = false;
    this.isyungan = true;
    this.changeWenduji();
  }

  // ---- warm

  private async addWood(beat: Beat): Promise<void> {
    const { y } = this.mucai;
    this.mucai.y = y + 160;
    this.mucai.active = true;
    await beat.move(this.mucai, 0.4, { y }, { easing: 'quadIn' });
    void beat.sound('pwqn_放置木材');
    this.ischahuo = true;
    this.prepareStove();
  }

  /** On a wet floor nobody lights a fire. */
  private prepareStove(): void {
    if (this.isps && this.ischahuo) this.curStep = 3;
  }

  private async lightFire(beat: Beat): Promise<void> {
    this.huoguang.active = true;
    void this.light.turn('hearth');
    void beat.sound('pwqn_木材燃烧');
    await beat.wait(0.4);
    this.curStep = 4;
    this.goals.reach('huo');
    this.changeWenduji();
  }

  private async heatWater(beat: Beat): Promise<void> {
    this.pen.opacity = 0;
    this.pen.active = true;
    await beat.move(this.pen, 0.4, { opacity: 255 });
    this.curStep = 5;
    this.speak(lines.reshui);
  }

  private hotBath(): void {
    this.pen.active = false;
    this.jiaopen.active = true;
    this.curStep = 6;
    this.ispaojiao = true;
    this.goals.reach('jiao');
    this.changeWenduji();
    this.speak(lines.paozhe);
  }

  private cover(): void {
    this.isgaitanzi = true;
    this.goals.reach('tanzi');
    this.changeWenduji();
    this.speak(lines.gaizhe);
  }

  // ---- the ends

  private smash(place: Node, breach: Node, wind: Node, sound: string): void {
    this.ending(async end => {
      await useTool(end, this.cz, place);
      void end.sound(sound);
      breach.active = true;
      await this.lenBgtween(end, wind);
    });
  }

  private async lenBgtween(end: Beat, wind: Node): Promise<void> {
    wind.active = true;
    void this.light.turn('snow', 0.4);
    this.huoguang.active = false;
    await end.move(wind, 0.4, { opacity: 255 });
    await end.say(lines.guanfeng);
    await this.freeze(end, this.sk_woman, this.sk_child);
  }

  private coldBath(): void {
    this.ending(async end => {
      this.jiaopen.active = true;
      this.reqi.active = false;
      await end.say(lines.binghe);
      await this.freeze(end, this.sk_woman);
    });
  }

  private async freeze(end: Beat, ...who: Skeleton[]): Promise<void> {
    void end.sound('pwqn_冰冻');
    for (const figure of who) {
      figure.skin = 'bing';
      figure.play('bingdong');
      this.bing.find(figure.node.name.replace('sk', 'bing'))!.active = true;
    }
    await end.wait(1.6);
    this.gameLose(0.8);
  }

  private showMarks(): void {
    this.keepWin();
    this.ending(async end => {
      this.sk_woman.play('kanjuan');
      await end.say(lines.kan);
      this.sk_woman.skin = 'hong';
      await end.say(lines.duoshao);
      void end.sound('pwqn_撕碎');
      this.sk_child.play('jingya');
      this.jiaopen.active = false;
      this.nuqi.active = true;
      void end.play(this.sk_woman, 'baozha');
      await end.move(this.wenduji, 0.3, { x: 0, y: 200, scale: 1.6 }, { easing: 'backOut' });
      this.warmth = 1;
      this.showWarmth(0.3);
      await end.wait(0.4);
      void end.sound('pwqn_体温上升爆炸');
      this.wenduji.active = false;
      this.wenduji_ani.active = true;
      await end.move(this.wenduji_ani, 0.3, { scale: 1 }, { easing: 'backOut' });
      await end.wait(0.6);
      this.wenduji_ani.active = false;
      this.speak(lines.buleng);
      this.gameWin(closingSeconds);
    });
  }
}
register({ jw_level_pwqn });
